/** Saves a picture, sound or video, or the one at an address, to the phone. False when it could not be had. */
export async function saveToGallery(file: Blob | string, name: string): Promise<boolean> {
  try {
    const answer = typeof file === 'string' ? await fetch(file) : new Response(file);
    if (!answer.ok) return false;
    const address = URL.createObjectURL(await answer.blob());
    Object.assign(document.createElement('a'), { href: address, download: name }).click();
    setTimeout(() => URL.revokeObjectURL(address), 60_000);
    return true;
  } catch {
    return false;
  }
}
