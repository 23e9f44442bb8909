import { S } from '#/texts';
import { MelvoLoop } from '../look/MelvoLoop';

/** Fills a page while its content is on the way. */
export function LoadingView() {
  return (
    <div role="status" aria-label={S.loading} className="grid h-full min-h-200 place-items-center">
      <MelvoLoop />
    </div>
  );
}
