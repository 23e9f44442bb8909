import { observer } from 'mobx-react-lite';
import { AppLogo, Tap } from '#/kit';
import { LoopingVideo } from '#/media';
import { useModel } from '#/nav';
import { S } from '#/texts';
import { LauncherModel } from './LauncherModel';
import { launcher } from './launcher';

/** Lies over the main screen for a moment, once a day. */
export const LauncherPage = observer(({ onDismiss }: { onDismiss: () => void }) => {
  const model = useModel(() => new LauncherModel(onDismiss));
  const { record, file, countdown } = model;
  if (!file) return null;
  const open = () => {
    onDismiss();
    launcher.open(record);
  };
  return (
    <div className="launcher absolute inset-0 z-20 bg-page">
      <div className="absolute inset-x-0 bottom-0 grid h-137 place-items-center">
        <AppLogo className="text-32" />
      </div>
      <Tap className="absolute inset-0 block size-full" onClick={open}>
        {record.type === 0 ? (
          <img src={file} alt="" className="size-full object-cover object-top" />
        ) : (
          <LoopingVideo src={file} />
        )}
      </Tap>
      <div className="safe-top absolute end-20 top-20">
        <Tap className="h-32 min-w-80 rounded-16 bg-main px-12 font-medium text-13 text-on-main" onClick={onDismiss}>
          {S.skip} {countdown}s
        </Tap>
      </div>
    </div>
  );
});
