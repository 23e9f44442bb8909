import { useLayoutEffect, useRef, useState } from 'react';
import { Tap } from '#/kit';
import { S } from './texts';

interface TextLineCounterProps {
  text: string;
  className: string;
  /** Whoever has just written it sees it whole. */
  whole: boolean;
}

/** A text that shows four lines until somebody wants to read on. */
export function TextLineCounter({ text, className, whole }: TextLineCounterProps) {
  const box = useRef<HTMLParagraphElement>(null);
  const [isFolded, setFolded] = useState(!whole);
  const [exceeds, setExceeds] = useState(false);
  useLayoutEffect(() => {
    const { scrollHeight, clientHeight } = box.current!;
    setExceeds(scrollHeight > clientHeight + 1);
  }, []);
  return (
    <>
      <p ref={box} className={`${className} ${isFolded ? 'line-clamp-4' : ''}`}>
        {text}
      </p>
      {isFolded && exceeds && (
        <Tap className="finger -my-6 py-6 text-(--main) text-12" onClick={() => setFolded(false)}>
          {S.melvomore}
        </Tap>
      )}
    </>
  );
}
