/*
 * Shows the launch picture or film across the whole frame, with the countdown of `LauncherModel`
 * on the button that skips it. The end of the countdown, that button and a tap on the picture all
 * lead to `onDismiss`; the tap also opens what the record points to.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { AppLogo, Tap } from '#/kit';
import { LoopingVideo } from '#/media';
import { useModel } from '#/nav';
import { S } from '#/texts';
import { LauncherModel } from './LauncherModel';
import { launcher } from './launcher';
import './launcher.css';

/** Lies over the main screen for a moment, once a day, and over whatever opens there meanwhile. */
export const LauncherPage = observer(({ onDismiss }: { onDismiss: () => void }) => {
  const model = useModel(() => new LauncherModel(onDismiss));
  const { record, file, countdown } = model;
  const [frame, setFrame] = useState<Element>();
  // The frame is looked up once the page is in the document. A layout effect sets it before the
  // browser paints, so the screen beneath doesn't flash up first.
  useLayoutEffect(() => setFrame(document.querySelector('.frame')!), []);
  if (!frame) return null;
  const open = () => {
    // Dismissed first, so that the picture doesn't lie over what is opened.
    onDismiss();
    launcher.open(record);
  };
  return createPortal(
    <div className="absolute inset-0 bg-page">
      <div className="absolute inset-x-0 bottom-0 grid h-137 place-items-center">
        <AppLogo className="text-32" />
      </div>
      <Tap className="launcher-picture absolute inset-0 block size-full" onClick={open}>
        {record.type === 0 ? <img src={file} alt="" /> : <LoopingVideo src={file} />}
      </Tap>
      <Tap
        className="absolute end-20 top-64 h-32 min-w-80 rounded-16 bg-main px-12 font-medium text-13 text-on-main"
        onClick={onDismiss}
      >
        {S.skip} {countdown}s
      </Tap>
    </div>,
    frame,
  );
});
