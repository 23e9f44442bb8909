import { nav } from '#/nav';

/** Shows pictures on the whole screen, beginning with one of them. */
export async function showImagePreview(pictures: readonly string[], first = 0) {
  const { ImagePreview } = await import('./ImagePreview');
  await nav.push(close => <ImagePreview pictures={pictures} first={first} close={close} />, { over: true });
}
