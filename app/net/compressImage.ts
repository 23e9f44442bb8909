/** Small enough to travel, upright, and without what else the file told. Undefined when it is no picture. */
export async function compressImage(file: File): Promise<File | undefined> {
  try {
    const picture = await createImageBitmap(file);
    const scale = Math.min(1, Math.max(1920 / picture.width, 1080 / picture.height));
    const canvas = new OffscreenCanvas(Math.round(picture.width * scale), Math.round(picture.height * scale));
    const brush = canvas.getContext('2d')!;
    // What can be seen through would come out black.
    brush.fillStyle = '#fff';
    brush.fillRect(0, 0, canvas.width, canvas.height);
    brush.drawImage(picture, 0, 0, canvas.width, canvas.height);
    return new File([await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.95 })], 'picture.jpg');
  } catch {
    return undefined;
  }
}
