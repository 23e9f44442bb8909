/*
 * Stacks pictures as layers, the newest last and so on top, and fades each in once it has loaded.
 * A blurred cover fills the place until the first fade is over. A layer that has faded in drops
 * those beneath it.
 */
import { useState } from 'react';

const fills = 'absolute inset-0 size-full object-cover object-top';

/** Where the story is, and who speaks there. One picture turns into the next as soon as that is there. */
export function Scene({ picture, cover }: { picture: string; cover: string }) {
  const [layers, setLayers] = useState<readonly string[]>([]);
  const [hasBegun, setBegun] = useState(false);
  // Set while rendering, which ends because the last layer then is the picture. One that comes
  // back moves to the end instead of standing there twice, as the address is the key.
  if (picture && layers.at(-1) !== picture) setLayers([...layers.filter(other => other !== picture), picture]);
  return (
    <div className="absolute inset-0 overflow-clip" aria-hidden>
      {cover && !hasBegun && <img src={cover} alt="" className={`${fills} scale-110 blur-[14px] brightness-75`} />}
      {layers.map(src => (
        <Layer
          key={src}
          src={src}
          onCovers={() => {
            setBegun(true);
            // Newer layers still loading are kept: of a, b, c, when b covers, b and c remain.
            setLayers(all => all.slice(all.indexOf(src)));
          }}
        />
      ))}
      <div className="absolute inset-x-0 top-0 h-128 bg-linear-to-b from-[#000b] to-transparent" />
      <div className="absolute inset-x-0 bottom-0 h-160 bg-linear-to-t from-[#000c] to-transparent" />
    </div>
  );
}

function Layer({ src, onCovers }: { src: string; onCovers: () => void }) {
  const [isThere, setThere] = useState(false);
  return (
    <img
      src={src}
      alt=""
      className={`${fills} transition-opacity duration-400 ${isThere ? '' : 'opacity-0'}`}
      decoding="async"
      onLoad={() => setThere(true)}
      onTransitionEnd={onCovers}
    />
  );
}
