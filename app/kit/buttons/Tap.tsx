import { observer } from 'mobx-react-lite';
import { type ComponentProps, type MouseEvent, useRef, useState } from 'react';
import { nav, useLayer } from '#/nav';

const REST = 1000;
/** A tap this long after the last one is meant, once what that one did has ended. */
const MEANT = 500;

export interface TapProps extends Omit<ComponentProps<'button'>, 'onClick'> {
  /** When it answers a promise, further taps wait for its end. */
  onClick?: (event: MouseEvent<HTMLButtonElement>) => unknown;
  /** Lets every tap through, for steps and keys; else one a second. */
  rapid?: boolean;
  /** Work goes on: no taps. */
  busy?: boolean;
}

/** Anything that answers a tap. It brings no look of its own, only the way a tap feels. */
export const Tap = observer(({ onClick, rapid, busy, className = '', ...rest }: TapProps) => {
  const { tap, working } = useTap(onClick, rapid);
  return (
    <button
      type="button"
      className={`pressable ${className}`}
      aria-busy={busy || working || undefined}
      onClick={busy ? undefined : tap}
      {...rest}
    />
  );
});

function useTap(onClick: TapProps['onClick'], rapid?: boolean) {
  const layer = useLayer();
  const latest = useRef(onClick);
  latest.current = onClick;
  const running = useRef(false);
  const [waits, setWaits] = useState(false);

  const [tap] = useState(() => {
    let restsUntil = 0;
    return async (event: MouseEvent<HTMLButtonElement>) => {
      const now = performance.now();
      if (running.current || (!rapid && now < restsUntil)) return;
      restsUntil = now + REST;
      const work = latest.current?.(event);
      if (!(work instanceof Promise)) return;
      running.current = true;
      setWaits(true);
      try {
        await work;
      } finally {
        running.current = false;
        restsUntil = now + MEANT;
        setWaits(false);
      }
    };
  });
  // A tap that opened a page or a dialog waits for its answer, which is no work to show.
  return { tap, working: waits && (!layer || nav.top === layer) };
}
