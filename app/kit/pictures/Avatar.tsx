/*
 * Draws a person's picture by way of `Picture`, handing it a drawn face as `instead`.
 */
import { Picture } from './Picture';

/** A person's picture: `<Avatar src={user.avatar} className="size-44 rounded-22" />` */
export function Avatar({ src, className }: { src: unknown; className: string }) {
  return <Picture src={src} className={`shrink-0 ${className}`} position="top" instead={<DefaultFace />} />;
}

/**
 * Later shapes cover earlier ones: shoulders, neck, face, then hair. The shoulders reach down to
 * 52 in a box 48 high, so its edge cuts them off flat. They take the theme's `--main`; skin and
 * hair keep fixed colours.
 */
function DefaultFace() {
  return (
    <svg viewBox="0 0 48 48" className="size-full bg-fill" aria-hidden>
      <path d="M5 52c0-12 8.5-18.5 19-18.5S43 40 43 52Z" fill="var(--main)" />
      <path d="M19.5 27h9v8.5a4.5 4.5 0 0 1-9 0Z" fill="#e0a57f" />
      <ellipse cx="24" cy="20.5" rx="8.8" ry="10.3" fill="#f2bd97" />
      <path
        d="M14.2 21c-1.5-9 3.3-14 10-14 6.5 0 11 4.6 9.6 14-1-3.8-3-6.2-5.2-7.4-4.3 2.6-10.4 2.5-14.4 7.4Z"
        fill="#4a3a46"
      />
    </svg>
  );
}
