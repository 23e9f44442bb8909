// Listens to a recording: how high somebody speaks.

interface Sound {
  samples: Float32Array;
  rate: number;
}

const letters = (file: DataView, at: number) =>
  String.fromCharCode(...[0, 1, 2, 3].map(i => (at + i < file.byteLength ? file.getUint8(at + i) : 0)));

/** A WAV file of plain or floating numbers; its first channel. */
function fromWav(file: DataView): Sound | undefined {
  let form = { kind: 0, channels: 1, rate: 0, bits: 0 };
  for (let at = 12; at + 8 <= file.byteLength; ) {
    const name = letters(file, at);
    const size = file.getUint32(at + 4, true);
    const start = at + 8;
    if (name === 'fmt ' && start + 16 <= file.byteLength) {
      const [kind, channels] = [file.getUint16(start, true), file.getUint16(start + 2, true)];
      form = { kind, channels, rate: file.getUint32(start + 4, true), bits: file.getUint16(start + 14, true) };
    } else if (name === 'data') {
      const { kind, channels, rate, bits } = form;
      const read = {
        16: (place: number) => file.getInt16(place, true) / 2 ** 15,
        24: (place: number) => ((file.getUint16(place, true) << 8) | (file.getUint8(place + 2) << 24)) / 2 ** 31,
        32: (place: number) => (kind === 3 ? file.getFloat32(place, true) : file.getInt32(place, true) / 2 ** 31),
      }[bits];
      if (!read || !channels || !rate) return undefined;
      const step = (channels * bits) / 8;
      const length = Math.floor(Math.min(size, file.byteLength - start) / step);
      return { rate, samples: Float32Array.from({ length }, (_, i) => read(start + i * step)) };
    }
    at = start + size + (size % 2);
  }
  return undefined;
}

async function fromMp3(file: Uint8Array): Promise<Sound | undefined> {
  const { MPEGDecoder } = await import('mpg123-decoder');
  const decoder = new MPEGDecoder();
  await decoder.ready;
  try {
    const { channelData, sampleRate } = decoder.decode(file);
    return channelData[0]?.length ? { samples: channelData[0], rate: sampleRate } : undefined;
  } finally {
    decoder.free();
  }
}

/** Enough to know a voice by, and no more than that is listened to. */
const LONGEST = 12;
const RATE = 8000;
/** Samples that are looked at together, and those between two looks. */
const WINDOW = 400;
const STEP = 160;
/** A third of a second with a tone in it may be anything. */
const FEWEST = 15;
const SILENCE = 1e-5;
/** Hertz that a voice may have. */
const LOWEST = 65;
const HIGHEST = 400;

/** The same with fewer samples: a voice lies far below what is lost. */
function simpler({ samples, rate }: Sound) {
  const step = rate / RATE;
  return Float32Array.from({ length: Math.floor(Math.min(samples.length / step, LONGEST * RATE)) }, (_, i) => {
    const end = Math.max(Math.floor((i + 1) * step), Math.floor(i * step) + 1);
    const part = samples.subarray(Math.floor(i * step), end);
    return part.reduce((sum, value) => sum + value, 0) / part.length;
  });
}

const middle = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;

/** How high the voice is at one moment; none where nothing swings. */
function toneAt(samples: Float32Array, at: number): number {
  const differences: number[] = [];
  let sum = 0;
  const longest = Math.ceil(RATE / LOWEST);
  for (let lag = 1; lag <= longest; lag++) {
    let difference = 0;
    for (let i = at; i < at + WINDOW; i++) difference += (samples[i]! - samples[i + lag]!) ** 2;
    sum += difference;
    differences[lag] = sum ? (difference * lag) / sum : 1;
  }
  for (let lag = Math.floor(RATE / HIGHEST); lag < longest; lag++)
    if (differences[lag]! < 0.15 && differences[lag]! <= differences[lag + 1]!) {
      const [before, here, after] = [differences[lag - 1]!, differences[lag]!, differences[lag + 1]!];
      const bend = before - 2 * here + after;
      return RATE / (lag + (bend ? (before - after) / (2 * bend) : 0));
    }
  return 0;
}

/** How high somebody speaks most of the time, in Hertz. Nothing when nobody speaks, or the file is neither WAV nor MP3. */
export async function toneOf(file: Uint8Array): Promise<number | undefined> {
  const view = new DataView(file.buffer, file.byteOffset, file.byteLength);
  const sound = letters(view, 0) === 'RIFF' ? fromWav(view) : await fromMp3(file);
  if (!sound) return undefined;
  const samples = simpler(sound);
  const power = (at: number) => samples.subarray(at, at + WINDOW).reduce((sum, value) => sum + value * value, 0);
  const moments = Array.from({ length: Math.max(0, Math.floor(samples.length / STEP) - 4) }, (_, i) => i * STEP);
  const loudest = moments.reduce((most, at) => Math.max(most, power(at)), 0);
  if (loudest < WINDOW * SILENCE) return undefined;
  const tones = moments.filter(at => power(at) > loudest / 50).flatMap(at => toneAt(samples, at) || []);
  return tones.length < FEWEST ? undefined : middle(tones);
}
