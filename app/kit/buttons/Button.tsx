import type { ReactNode } from 'react';
import './button.css';
import { Tap, type TapProps } from './Tap';

export interface ButtonProps extends TapProps {
  kind?: 'main' | 'quiet' | 'outline' | 'danger';
  size?: 'large' | 'medium' | 'small';
  icon?: ReactNode;
  /** Looks disabled but answers taps, to say what is missing. */
  dimmed?: boolean;
}

/** A pill with a label. While its action runs, it shows so and takes no taps. */
export function Button({
  kind = 'main',
  size = 'large',
  icon,
  dimmed,
  className = '',
  children,
  ...rest
}: ButtonProps) {
  return (
    <Tap className={`button button-${kind} button-${size} ${dimmed ? 'opacity-60' : ''} ${className}`} {...rest}>
      <span className="button-label">
        {icon && <span className="button-icon">{icon}</span>}
        {children}
      </span>
      <Spinner className="button-work" />
    </Tap>
  );
}

/** A sign that can be tapped; `label` is its name for those who cannot see it. */
export function IconButton({ label, className = '', ...rest }: TapProps & { label: string }) {
  return <Tap aria-label={label} className={`icon-button ${className}`} {...rest} />;
}

export function Spinner({ className = '' }: { className?: string }) {
  return <span className={`spinner ${className}`} aria-hidden />;
}
