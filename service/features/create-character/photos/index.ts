import { randomUUID } from 'node:crypto';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Worker } from 'node:worker_threads';
import sharp, { type Region } from 'sharp';
import { codes } from '#wire';
import { refuse } from '../../../core/refusal';
import { answers } from '../../feature';
import { keepPicture, pictureBy } from '../pictures';
import { say } from '../texts';

/** Where the middle of a face lies and how high it is, as parts of the picture. */
interface Face {
  x: number;
  y: number;
  size: number;
  /** A guess. */
  age: number;
  gender: 'male' | 'female';
}

interface Pixels {
  pixels: Uint8Array;
  width: number;
  height: number;
}

const look = (workerData: Pixels) =>
  new Promise<Face[]>((resolve, reject) => {
    const thread = new Worker(join(fileURLToPath(import.meta.url), '../faces.mjs'), { workerData, execArgv: [] });
    thread.once('message', resolve).once('error', reject);
  });

/** Looking takes a thread and much memory: one picture after the other. */
let before: Promise<unknown> = Promise.resolve();
function findFaces(pixels: Pixels) {
  const faces = before.then(() => look(pixels));
  before = faces.catch(() => {});
  return faces;
}

/** Pixels that a side needs. */
const SMALLEST = 240;
/** A guess is wrong by some years: who seems younger than this is no adult. */
const CHILD = 12;

/** As much as fits of a picture, with a point of it where it should be. */
function around(
  picture: { width: number; height: number },
  face: Face,
  { share, ratio }: { share?: number; ratio: number },
): Region {
  const most = Math.min(picture.height, picture.width / ratio);
  const height = Math.min(most, share ? (face.size * picture.height) / share : most);
  const width = height * ratio;
  const within = (start: number, size: number, all: number) => Math.round(Math.min(Math.max(start, 0), all - size));
  return {
    left: within(face.x * picture.width - width / 2, width, picture.width),
    top: within(face.y * picture.height - height * (share ? 0.48 : 0.3), height, picture.height),
    width: Math.floor(width),
    height: Math.floor(height),
  };
}

const full = { width: 900, height: 1600 };
const small = { width: 512, height: 512 };

export const photoAnswers = answers({
  /** Cut to the face, and drawn anew: whatever else the file told, such as where it was taken, is gone. */
  async createCharacterParseImage({ db, user, uploads, params }) {
    const unusable = () => refuse(say('This picture can’t be used. Please choose another'), codes.uploadRefused);
    const file = uploads.read(user.uid, params.avatar) ?? unusable();
    const upright = await sharp(file).rotate().toColourspace('srgb').removeAlpha().toBuffer().catch(unusable);
    const picture = sharp(upright);
    const { width, height } = await picture.metadata();
    if (Math.min(width, height) < SMALLEST)
      refuse(say('This picture is too small. Please choose a larger one'), codes.uploadRefused);

    const { data, info } = await picture
      .clone()
      .resize(640, 640, { fit: 'inside' })
      .raw()
      .toBuffer({ resolveWithObject: true });
    const faces = await findFaces({ pixels: data, width: info.width, height: info.height });
    const [face] = faces.sort((one, other) => other.size - one.size);
    if (face && face.age < CHILD)
      refuse(
        say('Characters are adults, and this picture seems to show a child. Please choose another'),
        codes.uploadRefused,
      );

    const cut = async (name: string, size: typeof full, share?: number) => {
      const part = face
        ? picture
            .clone()
            .extract(around({ width, height }, face, { share, ratio: size.width / size.height }))
            .resize(size)
        : picture.clone().resize({ ...size, fit: 'cover', position: 'attention' });
      return uploads.keep(
        user.uid,
        `${uploads.folderOf(user.uid)}/${name}.webp`,
        await part.webp({ quality: 84 }).toBuffer(),
      );
    };
    const id = randomUUID();
    const photo = await cut(`person-${id}`, full);
    const avatar = await cut(`face-${id}`, small, 0.5);
    const gender = face ? ({ male: 'man', female: 'woman' } as const)[face.gender] : 'androgynous';
    keepPicture(db, user.uid, { gender, photo, face: avatar });
    return { avatar, bigAvatar: photo, sex: { man: 1, woman: 2, androgynous: 0 }[gender] };
  },

  postCheckImage({ db, user, params }) {
    pictureBy(db, user.uid, params.imageUrl);
  },
});
