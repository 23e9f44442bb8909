import './shimmer.css';

/** Holds a place while its content loads: `<Shimmer className="h-16 w-120 rounded-4" />` */
export function Shimmer({ className = 'size-38 rounded-16' }: { className?: string }) {
  return <div aria-hidden className={`shimmer ${className}`} />;
}
