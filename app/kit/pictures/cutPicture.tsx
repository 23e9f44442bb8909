import { nav } from '#/nav';

/** Lets the user choose what part of a picture is seen. `proportions` are its width to its height. */
export async function cutPicture(picture: File, proportions: number) {
  const { PictureCutter } = await import('./PictureCutter');
  return nav.push<File>(close => <PictureCutter picture={picture} proportions={proportions} close={close} />, {
    over: true,
  });
}
