/**
 * Draws small landscapes as SVG text and returns them as data URLs. A row holds sky colour, land
 * colour and a height from which the sun and both hills are placed.
 */
const scenes = [
  ['#ff9a6c', '#5b2a86', 210],
  ['#7ad7f0', '#1b3a6b', 260],
  ['#ffd86f', '#c2416b', 230],
  ['#a8e6a1', '#1f5d57', 280],
  ['#e0b3ff', '#39286e', 240],
] as const;

/** A small landscape, so that the showcase needs nobody's pictures. */
export function sampleScene(at: number) {
  // Wraps round after five: 5 takes the colours of 0, though its sun stands elsewhere. A negative
  // number would find no row and throw.
  const [sky, land, sun] = scenes[at % scenes.length];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 400" preserveAspectRatio="xMidYMid slice">
    <defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="${land}"/><stop offset="1" stop-color="${sky}"/></linearGradient></defs>
    <rect width="300" height="400" fill="url(#s)"/>
    <circle cx="${80 + ((at * 47) % 150)}" cy="${sun - 60}" r="34" fill="#fff" opacity=".85"/>
    <path d="M0 ${sun + 20} 70 ${sun - 40} 130 ${sun + 10} 210 ${sun - 60} 300 ${sun + 20}V400H0Z" fill="${land}" opacity=".55"/>
    <path d="M0 ${sun + 70}Q80 ${sun} 160 ${sun + 60}T300 ${sun + 40}V400H0Z" fill="${land}"/>
  </svg>`;
  // Encoding is needed because a bare # in the colours would end the URL's data and begin a
  // fragment.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}
