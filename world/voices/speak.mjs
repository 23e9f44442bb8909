// Speaks one text in a thread of its own, into a WAV file or, packed, into an MP3 of an eighth. Plain JavaScript, since a
// thread starts without the loader.
import { parentPort, workerData } from 'node:worker_threads';
import { createMp3Encoder } from 'wasm-media-encoders';

const { program, text, base, pitch, pace, tune = {}, isPacked } = workerData;

/** The few system calls that the synthesiser makes. Its only file is the sound, which it writes into memory. */
function systemFor(args, memory) {
  const written = args.map(arg => new TextEncoder().encode(`${arg}\0`));
  const folder = 3;
  const sound = 4;
  let bytes = new Uint8Array(1 << 20);
  let length = 0;
  let place = 0;

  function write(piece) {
    if (place + piece.length > bytes.length) {
      const larger = new Uint8Array((place + piece.length) * 2);
      larger.set(bytes);
      bytes = larger;
    }
    bytes.set(piece, place);
    place += piece.length;
    length = Math.max(length, place);
  }

  const done = 0;
  const calls = {
    args_sizes_get(countAt, sizeAt) {
      memory().setUint32(countAt, written.length, true);
      memory().setUint32(
        sizeAt,
        written.reduce((sum, arg) => sum + arg.length, 0),
        true,
      );
      return done;
    },
    args_get(listAt, textAt) {
      for (const [index, arg] of written.entries()) {
        memory().setUint32(listAt + index * 4, textAt, true);
        new Uint8Array(memory().buffer).set(arg, textAt);
        textAt += arg.length;
      }
      return done;
    },
    clock_time_get(_clock, _precision, at) {
      memory().setBigUint64(at, 0n, true);
      return done;
    },
    fd_prestat_get(file, at) {
      const unknown = 8;
      if (file !== folder) return unknown;
      memory().setUint32(at, 0, true);
      memory().setUint32(at + 4, 1, true);
      return done;
    },
    fd_prestat_dir_name(_file, at) {
      memory().setUint8(at, '/'.charCodeAt(0));
      return done;
    },
    fd_fdstat_get(file, at) {
      const kind = { [folder]: 3, [sound]: 4 }[file] ?? 2;
      memory().setUint32(at, kind, true);
      memory().setUint32(at + 4, 0, true);
      memory().setBigInt64(at + 8, -1n, true);
      memory().setBigInt64(at + 16, -1n, true);
      return done;
    },
    path_open(...given) {
      memory().setUint32(given.at(-1), sound, true);
      return done;
    },
    fd_seek(_file, by, from, at) {
      place = Number(by) + [0, place, length][from];
      memory().setBigUint64(at, BigInt(place), true);
      return done;
    },
    fd_write(file, piecesAt, count, at) {
      let sum = 0;
      for (let piece = 0; piece < count; piece++) {
        const start = memory().getUint32(piecesAt + piece * 8, true);
        const size = memory().getUint32(piecesAt + piece * 8 + 4, true);
        if (file === sound) write(new Uint8Array(memory().buffer, start, size));
        sum += size;
      }
      memory().setUint32(at, sum, true);
      return done;
    },
    fd_read(_file, _pieces, _count, at) {
      memory().setUint32(at, 0, true);
      return done;
    },
    fd_fdstat_set_flags: () => done,
    fd_close: () => done,
    proc_exit(code) {
      throw code;
    },
  };
  return { calls, sound: () => bytes.subarray(0, length) };
}

/** Also how high and how lively: names and values that the synthesiser knows. */
const settings = Object.entries({ duration_stretch: pitch / pace, ...tune }).flatMap(pair => [
  '--setf',
  pair.join('='),
]);
const headerLength = 44;

function say(words) {
  const system = systemFor(
    ['flite', '-voice', base, ...settings, '-t', words, '-o', '/sound.wav'],
    () => new DataView(instance.exports.memory.buffer),
  );
  const instance = new WebAssembly.Instance(program, { wasi_snapshot_preview1: system.calls });
  try {
    instance.exports._start();
  } catch (end) {
    if (end !== 0) throw new Error(`The synthesiser gave up: ${end}`);
  }
  return system.sound();
}

/** The synthesiser takes four times as long for twice as much: a long text is said in pieces that end with a sentence. */
const pieces = text.match(/^.{1,400}$|.{1,400}[.!?](?= |$)|.{1,400}(?= |$)|.{1,400}/g);
const sounds = pieces.map(say);
const sound = Buffer.concat([sounds[0], ...sounds.slice(1).map(more => more.subarray(headerLength))]);
if (sound.length <= headerLength) throw new Error('Nothing was said');
// Played a little faster or slower the whole throat changes, not the note alone: so one base voice makes many people.
const rate = Math.round(16_000 * pitch);

function written() {
  sound.writeUInt32LE(sound.length - 8, 4);
  sound.writeUInt32LE(rate, 24);
  sound.writeUInt32LE(rate * 2, 28);
  sound.writeUInt32LE(sound.length - headerLength, 40);
  return sound;
}

async function packed() {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: rate, channels: 1, bitrate: 32 });
  const samples = new Float32Array((sound.length - headerLength) >> 1);
  for (let i = 0; i < samples.length; i++) samples[i] = sound.readInt16LE(headerLength + 2 * i) / 32_768;
  const parts = [];
  for (let at = 0; at < samples.length; at += rate)
    parts.push(encoder.encode([samples.subarray(at, at + rate)]).slice());
  return Buffer.concat([...parts, encoder.finalize()]);
}

parentPort.postMessage(new Uint8Array(isPacked ? await packed() : written()));
