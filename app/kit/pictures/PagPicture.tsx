/*
 * Fetches a PAG file and plays it on a canvas with libpag, whose player is loaded at first need
 * and shared by all these pictures. Each address gets its own abort signal, which ends the fetch,
 * stops late steps and destroys the view when the address changes or the picture goes. `onLoad` is
 * called once playing has begun, `onError` when something failed while the picture was still
 * wanted.
 */
import { type CSSProperties, useEffect, useRef } from 'react';

/** The player, fetched with the first animation. */
async function fetchPlayer() {
  const { PAGInit } = await import('libpag');
  return PAGInit({ locateFile: () => new URL('../../../node_modules/libpag/lib/libpag.wasm', import.meta.url).href });
}
/**
 * Keeps the promise, not its result, so that pictures starting together wait for one load.
 */
let player: ReturnType<typeof fetchPlayer> | undefined;

interface PagPictureProps {
  address: string;
  alt: string;
  className: string;
  style: CSSProperties;
  onLoad: () => void;
  onError: () => void;
}

/** Plays a PAG animation without end. */
export function PagPicture({ address, alt, onLoad, onError, ...rest }: PagPictureProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  // Keeps the callbacks out of the effect's dependencies, so that new functions from the parent
  // don't load the file again; those of the first render are used.
  const told = useRef({ onLoad, onError });

  useEffect(() => {
    const stop = new AbortController();
    const play = async () => {
      player ??= fetchPlayer().catch(error => {
        // A failed load is forgotten, so the next picture tries again; throwing it on lets those
        // already waiting fail too.
        player = undefined;
        throw error;
      });
      // The controller itself serves as the options of `fetch`, which reads its `signal`.
      const [{ PAGFile, PAGView }, answer] = await Promise.all([player, fetch(address, stop)]);
      // `fetch` doesn't reject on a status such as 404.
      if (!answer.ok) throw new Error(`${answer.status} for ${address}`);
      const file = await PAGFile.load(await answer.arrayBuffer());
      if (stop.signal.aborted || !canvas.current) return;
      canvas.current.width = file.width();
      canvas.current.height = file.height();
      const view = await PAGView.init(file, canvas.current, { useScale: false });
      if (!view) throw new Error(`Nothing can draw ${address}`);
      // A listener added after the abort is not called, so an abort that came during `init` is
      // caught by the check that follows.
      stop.signal.addEventListener('abort', () => view.destroy());
      if (stop.signal.aborted) return view.destroy();
      // For libpag, 0 means repeating without end.
      view.setRepeatCount(0);
      await view.play();
      told.current.onLoad();
    };
    play().catch(error => {
      // An abort makes the fetch reject as well, and that is no failure to report.
      if (stop.signal.aborted) return;
      console.warn('An animation could not be played', error);
      told.current.onError();
    });
    return () => stop.abort();
  }, [address]);

  return <canvas ref={canvas} aria-label={alt || undefined} {...rest} />;
}
