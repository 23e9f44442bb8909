/** Tells when a page won't show inside another. A browser says so of an <object> only, and only of one that it draws. */
export function onRefusal(page: URL, tell: () => void): () => void {
  const room = document.createElement('iframe');
  // No script runs in there.
  room.setAttribute('sandbox', 'allow-same-origin');
  room.className = 'invisible fixed size-1';
  document.body.append(room);
  const inside = room.contentDocument!;
  const probe = inside.createElement('object');
  const end = () => room.remove();
  probe.onload = end;
  probe.onerror = () => {
    end();
    tell();
  };
  probe.data = page.href;
  inside.body.append(probe);
  return end;
}
