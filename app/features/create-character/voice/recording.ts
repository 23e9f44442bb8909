/** Turns what the browser recorded, each in its own format, into one that everybody reads. */
export async function toWav(recorded: Blob): Promise<File> {
  const context = new AudioContext();
  try {
    const sound = await context.decodeAudioData(await recorded.arrayBuffer());
    // Channel 0 alone is kept; the header written by `wav` declares one channel to match.
    return new File([wav(sound.getChannelData(0), sound.sampleRate)], 'audio_record.wav', { type: 'audio/wav' });
  } finally {
    // Closed on failure too, since an open context holds on to audio resources.
    void context.close();
  }
}

const HEADER = 44;

/** One channel of 16 bits. */
export function wav(samples: Float32Array, rate: number) {
  // Two bytes a sample: 48000 samples give 96000 bytes.
  const size = samples.length * 2;
  const file = new DataView(new ArrayBuffer(HEADER + size));
  const write = (at: number, letters: string) => {
    for (const [i, letter] of [...letters].entries()) file.setUint8(at + i, letter.charCodeAt(0));
  };
  write(0, 'RIFF');
  // The RIFF size leaves out its own first 8 bytes, so it is 36 plus the samples.
  file.setUint32(4, HEADER - 8 + size, true);
  write(8, 'WAVEfmt ');
  file.setUint32(16, 16, true);
  file.setUint16(20, 1, true);
  file.setUint16(22, 1, true);
  file.setUint32(24, rate, true);
  file.setUint32(28, rate * 2, true);
  file.setUint16(32, 2, true);
  file.setUint16(34, 16, true);
  write(36, 'data');
  file.setUint32(40, size, true);
  samples.forEach((sample, i) => {
    // Clamped first, as decoded samples may go past 1: 1.2 becomes 32767 instead of wrapping round
    // to a negative number.
    file.setInt16(HEADER + i * 2, Math.max(-1, Math.min(1, sample)) * 0x7fff, true);
  });
  return file.buffer;
}
