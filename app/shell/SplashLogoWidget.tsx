import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { MelvoLoop } from '#/kit';
import { SensorsUtil } from '#/reports';
import { S } from '#/texts';
import './splash-logo.css';

const SHOWN_MS = 2000;

/** The app says its name. With `onDismiss` it makes room by itself, after two seconds. */
export const SplashLogoWidget = observer(({ onDismiss }: { onDismiss?: () => void }) => {
  const dismiss = useRef(onDismiss);
  dismiss.current = onDismiss;
  useEffect(() => {
    SensorsUtil.reportSplashLogoShow();
    const timer = setTimeout(() => dismiss.current?.(), SHOWN_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <div
      data-theme="dark"
      className="splash absolute inset-0 z-10 flex flex-col items-center bg-black text-center"
      data-leaves={onDismiss ? '' : undefined}
    >
      <div className="flex flex-1 flex-col items-center justify-center pt-40">
        <div className="splash-mark relative grid place-items-center">
          <MelvoLoop drawn={1} className="relative w-112" />
        </div>
        <p className="flex pt-18 font-semibold text-44 text-white leading-52" dir="ltr" role="img" aria-label="Melvo">
          {[...'Melvo'].map((letter, i) => (
            <span key={letter} className="splash-letter" style={{ animationDelay: `${500 + 50 * i}ms` }}>
              {letter}
            </span>
          ))}
        </p>
        <p className="splash-words px-24 pt-8 font-medium text-18 text-[#fff7c8]">{S.TheFansinatingAIWorld}</p>
      </div>
      <p className="splash-words safe-bottom px-24 font-medium text-13 text-[#fbf5d2]/60 leading-20">
        <span className="block pb-46">{S.PoweredBy}</span>
      </p>
    </div>
  );
});
