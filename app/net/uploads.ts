// What users upload, and what the server makes of it.
import { S } from '#/texts';
import { chatSettings, codes, createCharacter, type Field, text } from '#wire';
import { compressImage } from './compressImage';
import { type BaseAnalysisModel, envelope } from './envelope';
import { callsOf } from './Networking';
import { type UploadOptions, uploadFile } from './storage';

const Networking = callsOf({ ...createCharacter, ...chatSettings });

/** The upload failed for its own reason, or the file is none that can be used. */
const refused = <T>(answer: Field<T, never>, why?: BaseAnalysisModel<string>) =>
  envelope({ code: why?.code ?? codes.uploadRefused, msg: why?.msg ?? S.createCharacterParseImageFailed }, answer);

/** Uploads the picture of a character; the server cuts out its avatar. */
export async function uploadAndGenerateImage(file: File, options?: UploadOptions) {
  const { answer } = createCharacter.createCharacterParseImage;
  const picture = /\.(jpe?g|png)$/i.test(file.name) ? await compressImage(file) : undefined;
  if (!picture) return refused(answer);
  const uploaded = await uploadFile(picture, 'create_character_pick_temp', options);
  if (!uploaded.success) return refused(answer, uploaded);
  const parsed = await Networking.createCharacterParseImage({ avatar: uploaded.data }, options);
  return !parsed.success || (parsed.data.avatar && parsed.data.bigAvatar) ? parsed : refused(answer);
}

/** Makes a picture the background of the user's chat with a character. The answer's data is its address. */
export async function uploadCharacterBg(file: File, roleId: string, options?: UploadOptions) {
  const picture = await compressImage(file);
  if (!picture) return refused(text);
  const uploaded = await uploadFile(picture, 'user_defined_background', options);
  if (!uploaded.success) return uploaded;
  const set = await Networking.defineCharacterBg({ roleId, userDefinedBackground: uploaded.data }, options);
  return { ...set, data: set.success ? uploaded.data : '' };
}

/** What a recording is, by its first bytes. */
export async function getFileType(file: Blob): Promise<'mp3' | 'wav' | 'aac' | 'unknown'> {
  const bytes = new Uint8Array(await file.slice(0, 12).arrayBuffer());
  const letters = String.fromCharCode(...bytes);
  const sync = bytes[0] === 0xff ? bytes[1] : 0;
  if (letters.startsWith('ID3') || sync === 0xfb) return 'mp3';
  if (/^RIFF.{4}WAVE/s.test(letters)) return 'wav';
  return letters.startsWith('ADIF') || sync === 0xf1 || sync === 0xf9 ? 'aac' : 'unknown';
}

/** Uploads a recording; the server makes a voice of it. The answer's data is a sample's address. */
export async function uploadAndGenerateAudio(file: File, options?: UploadOptions) {
  if ((await getFileType(file)) === 'unknown') return envelope({ code: codes.uploadRefused, msg: '' }, text);
  const uploaded = await uploadFile(file, '', options);
  if (!uploaded.success) return uploaded;
  const cloned = await Networking.postCloneVoice({ voiceName: uploaded.data }, options);
  return { ...cloned, data: cloned.data.voice.audioUrl };
}
