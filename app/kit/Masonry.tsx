import { Children, type ReactNode, useLayoutEffect, useRef } from 'react';

/** Rows below each other, or in columns of equal width, where each goes to the shortest. */
export function Masonry({ columns, className, children }: { columns: number; className: string; children: ReactNode }) {
  const grid = useRef<HTMLDivElement>(null);

  // All cells lie in one row of the grid and are pushed down to their place: the browser does widths, gaps and sides.
  useLayoutEffect(() => {
    const box = grid.current;
    if (!box || columns < 2) return;
    const place = () => {
      const gap = Number.parseFloat(getComputedStyle(box).rowGap) || 0;
      const cells = [...box.children] as HTMLElement[];
      const heights = cells.map(cell => cell.offsetHeight);
      const ends = Array<number>(columns).fill(0);
      cells.forEach((cell, i) => {
        const column = ends.indexOf(Math.min(...ends));
        cell.style.gridArea = `1 / ${column + 1}`;
        cell.style.marginTop = `${ends[column]}px`;
        ends[column] += heights[i] + gap;
      });
    };
    place();
    const resized = new ResizeObserver(place);
    for (const cell of box.children) resized.observe(cell);
    return () => resized.disconnect();
  });

  if (columns < 2) return <div className={`flex flex-col ${className}`}>{children}</div>;
  return (
    <div
      ref={grid}
      className={`grid items-start ${className}`}
      style={{ gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))` }}
    >
      {Children.map(children, cell => (
        <div>{cell}</div>
      ))}
    </div>
  );
}
