// Sounds and clips made on the spot, so that the showcase needs nobody's files.
import { sampleScene } from './samples';

/**
 * Samples per second. A rate carries tones up to half its value, here 4000 Hz, far above the notes
 * used.
 */
const RATE = 8000;
const NOTE_SECONDS = 0.45;

/** A few soft notes as a sound file. */
export function sampleTune(notes: number[]): string {
  // Four notes give 8000 × 0.45 × 4 = 14400 samples. Rounding removes floating-point remainders,
  // since a buffer needs a whole length.
  const length = Math.round(RATE * NOTE_SECONDS * notes.length);
  // A 44-byte WAV header, then two bytes a sample: 28844 bytes for four notes. The `true` in the
  // setters means little-endian, which WAV requires.
  const file = new DataView(new ArrayBuffer(44 + length * 2));
  const words = (at: number, text: string) => new Uint8Array(file.buffer).set(new TextEncoder().encode(text), at);
  words(0, 'RIFF');
  // Counts what follows this field, so the file size less 8.
  file.setUint32(4, 36 + length * 2, true);
  words(8, 'WAVEfmt ');
  file.setUint32(16, 16, true);
  file.setUint16(20, 1, true);
  file.setUint16(22, 1, true);
  file.setUint32(24, RATE, true);
  file.setUint32(28, RATE * 2, true);
  file.setUint16(32, 2, true);
  file.setUint16(34, 16, true);
  words(36, 'data');
  file.setUint32(40, length * 2, true);
  for (let i = 0; i < length; i++) {
    const time = i / RATE;
    const note = Math.floor(time / NOTE_SECONDS);
    // Falls from 1 to about 0.1 within each note, which makes it sound plucked and softens the
    // step to the next.
    const loudness = Math.exp(-5 * (time - note * NOTE_SECONDS));
    // The peak of 9000 stays well inside the 16-bit limit of 32767.
    file.setInt16(44 + i * 2, 9000 * loudness * Math.sin(2 * Math.PI * notes[note] * time), true);
  }
  return URL.createObjectURL(new Blob([file], { type: 'audio/wav' }));
}

/** A landscape that sways for two seconds, filmed from a canvas. */
export async function sampleClip(scene: number): Promise<string> {
  const picture = new Image(350, 450);
  picture.src = sampleScene(scene);
  // Before decoding has finished, drawImage would leave the canvas blank.
  await picture.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width: 350, height: 450 });
  const brush = canvas.getContext('2d')!;
  const film = new MediaRecorder(canvas.captureStream(24));
  const parts: Blob[] = [];
  film.ondataavailable = event => parts.push(event.data);
  const start = performance.now();
  const draw = () => {
    const turn = ((performance.now() - start) / 2000) * 2 * Math.PI;
    // Between 1.06 and 1.18, so the picture overhangs the canvas. Even with the sideways sway of
    // 12 at least 5 pixels remain, and no bare edge shows. One turn takes 2000 ms, as long as the
    // film, so the end meets the start.
    const grown = 1.12 + 0.06 * Math.sin(turn);
    const [width, height] = [350 * grown, 450 * grown];
    brush.drawImage(picture, (350 - width) / 2 + 12 * Math.cos(turn), (450 - height) / 2, width, height);
  };
  draw();
  const drawing = setInterval(draw, 40);
  film.start();
  await new Promise(resolve => setTimeout(resolve, 2000));
  // Listen first, then stop. The recorder delivers its last data before the stop event, so `parts`
  // is complete after this wait.
  const stopped = new Promise(resolve => film.addEventListener('stop', resolve));
  film.stop();
  await stopped;
  clearInterval(drawing);
  return URL.createObjectURL(new Blob(parts, { type: film.mimeType }));
}
