import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Shimmer } from '../states/Shimmer';
import { PagPicture } from './PagPicture';
import { pictureAddress } from './pictureAddress';

export interface PictureProps {
  /** What a record gives as the address. Without a usable one nothing is drawn, or `instead`. */
  src: unknown;
  /** Gives the box its size and corners, so that nothing jumps: `h-120 w-80 rounded-12`. */
  className?: string;
  fit?: 'cover' | 'contain';
  /** What stays in sight of one that is cut; `upper` is where faces are in a scene. */
  position?: 'center' | 'top' | 'upper';
  /** Stands there when the picture is missing or failed. */
  instead?: ReactNode;
  /** What it shows, for those who cannot see it. */
  alt?: string;
}

/** A picture by its address, an animated one too. */
export function Picture({ src, className = 'size-full', instead, ...rest }: PictureProps) {
  const address = pictureAddress(src);
  if (!address && !instead) return null;
  return (
    <div className={`relative overflow-hidden ${className}`}>
      {address ? <Loaded key={address} address={address} instead={instead} {...rest} /> : instead}
    </div>
  );
}

type LoadedProps = Omit<PictureProps, 'src' | 'className'> & { address: string };

function Loaded({ address, fit = 'cover', position = 'center', instead = <BrokenPicture />, alt = '' }: LoadedProps) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const image = useRef<HTMLImageElement>(null);
  const known = useRef(false);

  // A picture that is already there shows at once, without placeholder and fade.
  useLayoutEffect(() => {
    const { current } = image;
    if (!current?.complete || !current.naturalWidth) return;
    current.decoding = 'sync';
    known.current = true;
    setState('ready');
  }, []);

  if (state === 'failed') return instead;
  const shared = {
    className: `absolute inset-0 size-full ${known.current ? '' : 'transition-opacity duration-300'} ${state === 'loading' ? 'opacity-0' : ''}`,
    style: { objectFit: fit, objectPosition: position === 'upper' ? '50% 38%' : position },
    onLoad: () => setState('ready'),
    onError: () => setState('failed'),
  };
  return (
    <>
      {state === 'loading' && <Shimmer className="absolute! inset-0" />}
      {/\.pag($|[?#])/i.test(address) ? (
        <PagPicture address={address} alt={alt} {...shared} />
      ) : (
        <img ref={image} src={address} alt={alt} loading="lazy" decoding="async" draggable={false} {...shared} />
      )}
    </>
  );
}

function BrokenPicture() {
  return (
    <div className="grid size-full place-items-center bg-fill">
      <svg viewBox="0 0 68 71" className="max-h-[60%] w-[40%] max-w-68 text-ink-faint" aria-hidden>
        <g fill="none" stroke="currentColor" strokeWidth="3" strokeLinecap="round" strokeLinejoin="round">
          <path d="M30 10H16a8 8 0 0 0-8 8v34a8 8 0 0 0 8 8h12l5-9-7-9 9-8-8-8 7-9Z" />
          <path d="M42 12h10a8 8 0 0 1 8 8v34a8 8 0 0 1-8 8H37l5-10-7-8 9-8-8-8 9-10Z" />
          <path d="m9 50 9-11 7 6M44 50l7-9 8 9" />
          <circle cx="18" cy="24" r="3.5" />
        </g>
      </svg>
    </div>
  );
}
