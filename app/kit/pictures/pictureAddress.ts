/**
 * The address of a picture that may be loaded: http(s), a path of our own origin, or a file of this device
 * (a blob, or a picture written out as text). Everything else counts as no picture.
 */
export function pictureAddress(value: unknown): string | undefined {
  if (typeof value !== 'string') return;
  if (value.startsWith('blob:') || value.startsWith('data:image/')) return value;
  const ours = value.startsWith('/');
  if (!ours && !/^https?:/i.test(value)) return;
  try {
    const url = new URL(value, location.origin);
    if (!ours || url.origin === location.origin) return url.href;
  } catch {
    // No address at all.
  }
}
