import { useEffect, useState } from 'react';
import { AppLogo, Carousel, Picture, quiet } from '#/kit';
import { S } from '#/texts';
import './login-swiper.css';
import lighthouseKeeper from './people/lighthouse-keeper.avif';
import singer from './people/singer.avif';
import violinist from './people/violinist.avif';

/** Who waits behind the sign-in. They come with the app: nobody's first look is at a placeholder. */
const people = [singer, lighthouseKeeper, violinist];

export function LoginSwiper() {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    const leaving = new AbortController();
    void fetchPeople(leaving.signal).then(() => setReady(true));
    return () => leaving.abort();
  }, []);
  return (
    <div className="relative min-h-0 w-full flex-1">
      <Carousel className="size-full">
        {(ready ? people : people.slice(0, 1)).map(person => (
          <Picture key={person} src={person} position="top" className="login-slide size-full" />
        ))}
      </Carousel>
      <div className="pointer-events-none absolute inset-x-0 bottom-34 z-10 flex flex-col items-center gap-10 px-24 text-center">
        <AppLogo className="text-36" />
        <p className="font-medium text-16 text-ink-soft">{S.TheFansinatingAIWorld}</p>
      </div>
    </div>
  );
}

/** One after the other, while nothing else is on its way; the row moves on once all are there. */
async function fetchPeople(leaving: AbortSignal) {
  for (const person of people) {
    await quiet();
    if (leaving.aborted) return;
    const image = new Image();
    image.src = person;
    await image.decode().catch(() => {});
  }
}

/** The quiet way for languages without the carousel: the name, and one person below it. */
export function LoginLogo() {
  return (
    <div className="relative min-h-0 w-full flex-1">
      <Picture
        src={lighthouseKeeper}
        position="top"
        className="login-portrait absolute! inset-x-0 top-[20%] bottom-0"
      />
      <div className="safe-top absolute inset-x-0 top-[12%] flex justify-center">
        <AppLogo className="text-30" />
      </div>
    </div>
  );
}
