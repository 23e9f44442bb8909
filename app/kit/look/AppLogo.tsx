import { MelvoLoop } from './MelvoLoop';

/** The app's mark beside its name. Its size follows the text's: `text-32`. */
export function AppLogo({ className = 'text-32' }: { className?: string }) {
  return (
    <span className={`inline-flex items-center gap-[0.3em] font-semibold leading-none ${className}`}>
      <MelvoLoop drawn={1} className="w-[1.25em]" />
      Melvo
    </span>
  );
}
