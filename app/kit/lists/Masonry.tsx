import { Children, type ReactNode, useLayoutEffect, useRef } from 'react';

/** Rows below each other, or in columns of equal width, where each goes to the shortest. */
export function Masonry({ columns, className, children }: { columns: number; className: string; children: ReactNode }) {
  const grid = useRef<HTMLDivElement>(null);
  const places = useRef<Places>(undefined);

  useLayoutEffect(() => {
    if (!grid.current) return;
    places.current ??= new Places(grid.current, columns);
    places.current.update();
  });
  useLayoutEffect(() => () => places.current?.sizes.disconnect(), []);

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

/** All cells lie in one row of the grid and are pushed down to their place: the browser does widths, gaps and sides. */
class Places {
  /** The cells in their order, with their heights. */
  private placed = new Map<Element, number>();
  private ends: number[] = [];
  readonly sizes = new ResizeObserver(seen => {
    if (seen.some(({ target }) => this.placed.get(target) !== (target as HTMLElement).offsetHeight)) this.placeAll();
  });

  constructor(
    private box: HTMLElement,
    private columns: number,
  ) {}

  /** As a rule the cells that were there stay where they are, and others follow. */
  update() {
    const { children } = this.box;
    if ([...this.placed.keys()].every((cell, i) => cell === children[i])) this.placeRest();
    else this.placeAll();
  }

  private placeAll() {
    this.placed.clear();
    this.placeRest();
  }

  private placeRest() {
    if (!this.placed.size) this.ends = Array(this.columns).fill(0);
    const gap = Number.parseFloat(getComputedStyle(this.box).rowGap) || 0;
    const cells = [...this.box.children].slice(this.placed.size) as HTMLElement[];
    for (const cell of cells) this.placed.set(cell, cell.offsetHeight);
    for (const cell of cells) {
      const height = this.placed.get(cell)!;
      const column = this.ends.indexOf(Math.min(...this.ends));
      cell.style.gridArea = `1 / ${column + 1}`;
      cell.style.marginTop = `${this.ends[column]}px`;
      // Its height is known now: out of sight it costs nothing.
      cell.style.contentVisibility = 'auto';
      cell.style.containIntrinsicBlockSize = `auto ${height}px`;
      this.ends[column] += height + gap;
      this.sizes.observe(cell);
    }
  }
}
