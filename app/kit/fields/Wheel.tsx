import { type KeyboardEvent, useLayoutEffect, useRef, useState, type WheelEvent } from 'react';
import { draggable } from '#/nav';
import './wheel.css';

/** The height of a row in pixels. */
const ROW = 36;
/** Rows drawn above and below the middle one. */
const AROUND = 4;
/** How far a flick carries, in milliseconds of its speed, and in rows at most. */
const CARRY_MS = 260;
const FARTHEST = 60;

interface WheelProps {
  /** The row in the middle. */
  at: number;
  /** The first and the last row; either may lie endlessly far. */
  rows: readonly [number, number];
  label: (row: number) => string;
  onTurn: (row: number) => void;
  className?: string;
}

/** A wheel of texts that stops at one: turned by finger, mouse, wheel or keys. */
export function Wheel({ at, rows, label, onTurn, className = '' }: WheelProps) {
  const [first, last] = rows;
  const track = useRef<HTMLDivElement>(null);
  /** The rows that may come into sight while it moves. */
  const [seen, setSeen] = useState([at, at]);
  const scrolled = useRef(0);

  const turn = (row: number) => {
    const next = Math.min(last, Math.max(first, row));
    if (next !== at) onTurn(next);
  };
  const now = useRef({ at, turn });
  now.current = { at, turn };

  const [drag] = useState(() =>
    draggable(wheel => {
      // What the wheel lies on is not dragged along.
      wheel.addEventListener('pointerdown', event => event.stopPropagation());
      const move = (row: number, transition: string) => {
        track.current!.style.transition = transition;
        track.current!.style.translate = `0 ${-row * ROW}px`;
      };
      let from = 0;
      return {
        takes: ({ x, y }) => {
          from = -Number.parseFloat(getComputedStyle(track.current!).translate.split(' ')[1] ?? '0') / ROW;
          return Math.abs(y) > Math.abs(x);
        },
        move: ({ y }) => {
          const row = from - y / ROW;
          move(row, 'none');
          setSeen([Math.round(row), Math.round(row)]);
        },
        end: ({ y }, speed) => {
          const carried = Math.min(FARTHEST, Math.max(-FARTHEST, (-speed.y * CARRY_MS) / ROW));
          const row = from - y / ROW;
          setSeen([Math.round(row), Math.round(row)]);
          const before = now.current.at;
          now.current.turn(Math.round(row + carried));
          // Let go where it was: nothing turned, so nothing else brings it back into line.
          if (before === now.current.at) move(before, '');
        },
      };
    }),
  );

  useLayoutEffect(() => {
    track.current!.style.transition = '';
    track.current!.style.translate = `0 ${-at * ROW}px`;
    // Once it has arrived, only what lies around is needed.
    const timer = setTimeout(() => setSeen([at, at]), 500);
    return () => clearTimeout(timer);
  }, [at]);

  const from = Math.max(first, Math.min(at, seen[0]) - AROUND);
  const to = Math.min(last, Math.max(at, seen[1]) + AROUND);
  const keys: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 };

  return (
    <div
      ref={drag}
      role="spinbutton"
      aria-label={label(at)}
      aria-valuenow={at}
      aria-valuetext={label(at)}
      tabIndex={0}
      className={`wheel ${className}`}
      onKeyDown={(event: KeyboardEvent) => keys[event.key] && turn(at + keys[event.key])}
      onWheel={(event: WheelEvent) => {
        scrolled.current += event.deltaY / ROW;
        const steps = Math.trunc(scrolled.current);
        scrolled.current -= steps;
        if (steps) turn(at + steps);
      }}
    >
      <div ref={track} className="wheel-track">
        {Array.from({ length: to - from + 1 }, (_, i) => from + i).map(row => (
          <div key={row} className="wheel-row" style={{ top: row * ROW }} onClick={() => turn(row)}>
            {label(row)}
          </div>
        ))}
      </div>
    </div>
  );
}
