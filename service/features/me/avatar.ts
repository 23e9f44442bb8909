import { randomUUID } from 'node:crypto';
import sharp from 'sharp';
import { codes } from '#wire';
import { refuse } from '../../core/refusal';
import { answers } from '../feature';
import { say } from './texts';

/** Pixels. A small file can hold a picture that takes gigabytes to open. */
const MOST = 50_000_000;

export const avatarAnswers = answers({
  /** Drawn anew in its final size, so whatever else the file held is gone. */
  async uploadAvatar({ file, uploads, user }) {
    const sent = file ?? refuse(say('There is no picture'), codes.uploadRefused);
    const picture = await sharp(await sent.arrayBuffer(), { limitInputPixels: MOST })
      .rotate()
      .resize(512, 512, { fit: 'cover' })
      .webp({ quality: 86 })
      .toBuffer()
      .catch(() => refuse(say('This picture can’t be used. Please choose another'), codes.uploadRefused));
    return { avatarUrl: uploads.keep(user.uid, `${uploads.folderOf(user.uid)}/avatar-${randomUUID()}.webp`, picture) };
  },
});
