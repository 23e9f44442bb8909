/** A text whose every line lies on a black ground of its own, so that it can be read over pictures. */
export function MultilineTextWithBackground({ className = '', children }: { className?: string; children: string }) {
  return (
    <p className={`leading-[2.4] text-white ${className}`}>
      <span className="rounded-4 bg-black px-8 py-4 box-decoration-clone">{children}</span>
    </p>
  );
}
