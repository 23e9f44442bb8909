// Speaks one text into a WAV file, in a thread of its own. Plain JavaScript, since a thread starts without the loader.
import { parentPort, workerData } from 'node:worker_threads';

const { program, text, base, pitch, pace, tune = {} } = workerData;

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
const settings = Object.entries({ duration_stretch: pitch / pace, ...tune });
const system = systemFor(
  ['flite', '-voice', base, ...settings.flatMap(pair => ['--setf', pair.join('=')]), '-t', text, '-o', '/sound.wav'],
  () => new DataView(instance.exports.memory.buffer),
);
const instance = new WebAssembly.Instance(program, { wasi_snapshot_preview1: system.calls });
try {
  instance.exports._start();
} catch (end) {
  if (end !== 0) throw new Error(`The synthesiser gave up: ${end}`);
}

const sound = system.sound();
const headerLength = 44;
if (sound.length <= headerLength) throw new Error('Nothing was said');
// Played a little faster or slower the whole throat changes, not the note alone: so one base voice makes many people.
const rate = Math.round(16_000 * pitch);
const header = new DataView(sound.buffer);
header.setUint32(24, rate, true);
header.setUint32(28, rate * 2, true);
parentPort.postMessage(sound);
