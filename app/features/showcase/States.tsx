/*
 * Shows the kit's views for waiting, progress, failure and emptiness. Most are still samples, with
 * toasts to prove that retry and exposure were noticed. The live one is Painting, which starts a
 * pretended job and switches between a button and a progress view.
 */
import { observer } from 'mobx-react-lite';
import {
  Button,
  CircularProgressBar,
  EmptyView,
  ExposureDetector,
  LoadingView,
  MakingView,
  making,
  Shimmer,
  TKLoadingFailScreen,
  toast,
} from '#/kit';
import { Entry } from './Entry';

export function States() {
  return (
    <>
      <Entry name="Shimmer" note="Holds a place while its content loads">
        <Shimmer />
        <Shimmer className="h-40 w-100 rounded-8" />
      </Entry>
      <Entry name="CircularProgressBar">
        <CircularProgressBar progress={0.35}>
          <span className="text-12 font-medium">35%</span>
        </CircularProgressBar>
        <CircularProgressBar progress={1} className="size-32" />
      </Entry>
      <Entry name="making, MakingView" note="It goes on when this page is left.">
        <Painting />
      </Entry>
      <Entry name="LoadingView" className="">
        <LoadingView />
      </Entry>
      <Entry name="TKLoadingFailScreen" className="">
        <TKLoadingFailScreen onRetry={() => toast('Once more')} />
      </Entry>
      <Entry name="EmptyView" className="">
        <EmptyView />
        <EmptyView kind="pool" />
      </Entry>
      <Entry name="ExposureDetector" className="">
        <ExposureDetector className="rounded-12 bg-surface p-16 text-14" onExposed={() => toast('Seen')}>
          Tells when it has been seen for the first time.
        </ExposureDetector>
      </Entry>
    </>
  );
}

/**
 * A pretended job of eight seconds. setTimeout hands its third argument to resolve, so the promise
 * ends with that success object and never rejects.
 */
const painted = () =>
  new Promise<{ success: boolean; msg: string }>(resolve => setTimeout(resolve, 8000, { success: true, msg: '' }));

const Painting = observer(() => {
  // Looked up by key rather than kept in component state, so the job doesn't hang on this
  // component staying mounted.
  const picture = making('showcase');
  // Compared with undefined because 0 is a real progress value; a plain truth test would show the
  // button again at the very start.
  if (picture.progress !== undefined) return <MakingView of={picture} />;
  // `painted` is passed, not called, so run decides when the work starts. Once there is an answer
  // the button offers another go.
  return <Button onClick={() => void picture.run(painted)}>{picture.answer ? 'Paint another' : 'Paint'}</Button>;
});
