interface GradientTextProps {
  children: string;
  /** From left to right, in every language. */
  colours: readonly string[];
  /** Strokes around the letters, the widest first. */
  outlines?: readonly { colour: string; width: number }[];
  className?: string;
}

/** A text filled with a run of colours, outlined if wanted. */
export function GradientText({ children, colours, outlines = [], className = '' }: GradientTextProps) {
  return (
    <span className={`inline-grid *:[grid-area:1/1] ${className}`}>
      {outlines.map(({ colour, width }) => (
        <span key={width} aria-hidden style={{ WebkitTextStroke: `calc(${width} * var(--pt)) ${colour}` }}>
          {children}
        </span>
      ))}
      <span
        className="relative bg-clip-text text-transparent"
        style={{ backgroundImage: `linear-gradient(90deg, ${colours.join()})` }}
      >
        {children}
      </span>
    </span>
  );
}
