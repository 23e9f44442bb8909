/*
 * Covers the screen with the logo and reports it when it mounts. The newest callback goes into a
 * ref on each render, and a timer set on mount reads it from there, while a tap calls the handler
 * directly. Nothing here hides the widget: the caller has to stop rendering it.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { MelvoLoop } from '#/kit';
import { SensorsUtil } from '#/reports';
import { S } from '#/texts';
import './splash-logo.css';

const SHOWN_MS = 2000;

/** The app says its name. With `onDismiss` it makes room by itself, after two seconds or a tap. */
export const SplashLogoWidget = observer(({ onDismiss }: { onDismiss?: () => void }) => {
  const dismiss = useRef(onDismiss);
  // The effect below keeps its first closure, and Entrance passes a new arrow at each render, so
  // the timer must look the callback up here.
  dismiss.current = onDismiss;
  useEffect(() => {
    SensorsUtil.reportSplashLogoShow();
    // Without a callback, as in SplashPage, this fires and calls nothing.
    const timer = setTimeout(() => dismiss.current?.(), SHOWN_MS);
    // A tap that unmounts the widget also stops the timer, so the callback isn't called again
    // later.
    return () => clearTimeout(timer);
  }, []);
  // The letters start 50 ms apart, M at 400 ms and o at 600 ms. A letter serves as its key because
  // none repeats in the word.
  return (
    <div
      data-theme="dark"
      className="splash absolute inset-0 z-10 bg-black text-center font-medium"
      data-leaves={onDismiss ? '' : undefined}
      onClick={onDismiss}
    >
      {/* The mark lies where the page had it before the app was there. */}
      <div className="absolute inset-x-0 top-[calc(50%-201.6*var(--pt))] flex flex-col items-center">
        <div className="splash-mark relative grid place-items-center">
          <MelvoLoop drawn={1} className="relative w-112" />
        </div>
        <p className="flex pt-18 font-semibold text-44 text-white leading-52" dir="ltr" role="img" aria-label="Melvo">
          {[...'Melvo'].map((letter, i) => (
            <span key={letter} className="splash-letter" style={{ animationDelay: `${400 + 50 * i}ms` }}>
              {letter}
            </span>
          ))}
        </p>
        <p className="splash-words px-24 pt-8 text-18 text-[#fff7c8] leading-27">{S.TheFansinatingAIWorld}</p>
      </div>
      <p className="splash-words safe-bottom absolute inset-x-24 bottom-46 text-13 text-[#fbf5d2]/60 leading-20">
        {S.PoweredBy}
      </p>
    </div>
  );
});
