// Finds the faces in a picture, in a thread of its own: that takes a second or two. Plain JavaScript, since a thread starts
// without the loader.
import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { parentPort, workerData } from 'node:worker_threads';

const { pixels, width, height } = workerData;

// The finder is made for browsers, and looks for one. It has a canvas of its own for what we do.
globalThis.window = globalThis;
globalThis.document = { createElement: () => ({ getContext: () => null }) };
Object.defineProperty(globalThis, 'navigator', { value: { userAgent: '' }, configurable: true });
console.warn = () => {};

const home = dirname(createRequire(import.meta.url).resolve('@vladmandic/face-api/package.json'));
const { detectAllFaces, nets, tf, TinyFaceDetectorOptions } = await import(join(home, 'dist/face-api.esm.js'));
await tf.setBackend('cpu');

async function load(net, name) {
  const parts = JSON.parse(await readFile(join(home, `model/${name}-weights_manifest.json`), 'utf8'));
  const weights = await readFile(join(home, `model/${name}.bin`));
  const all = parts.flatMap(part => part.weights);
  net.loadFromWeightMap(tf.io.decodeWeights(new Uint8Array(weights).buffer, all));
}
await load(nets.tinyFaceDetector, 'tiny_face_detector_model');
await load(nets.ageGenderNet, 'age_gender_model');

const picture = tf.tensor3d(new Uint8Array(pixels), [height, width, 3], 'int32');
const options = new TinyFaceDetectorOptions({ inputSize: 320, scoreThreshold: 0.4 });
const found = await detectAllFaces(picture, options).withAgeAndGender();
parentPort.postMessage(
  found.map(({ detection: { box }, age, gender }) => ({
    x: (box.x + box.width / 2) / width,
    y: (box.y + box.height / 2) / height,
    size: box.height / height,
    age,
    gender,
  })),
);
