/*
 * Draws a film over the whole screen and leaves its running to a FilmModel, made with the page's
 * own `close` and the `reward` it was opened with. The effect calls `begin`, which starts the
 * countdown or, when the start is refused, closes the page again. The observer redraws as `left`
 * and `coins` change.
 */
import { X } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { Film } from '#/device';
import { leadsTo, openLink } from '#/features/links';
import { Button, Coin, IconButton } from '#/kit';
import { type PageProps, useModel } from '#/nav';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import { FilmModel } from './FilmModel';

export interface FilmParam {
  film: Film;
  /**
   * Answers how many coins came. That number stands after the plus sign; a 0 shows nothing.
   */
  reward: () => Promise<number>;
}

/** A short film over the whole screen. It can be left at any time; the coins come at its end. */
const FilmPage = observer(({ param: { film, reward }, close }: PageProps<FilmParam>) => {
  const model = useModel(() => new FilmModel(film, close, reward));
  useEffect(() => void model.begin(), [model]);
  // The film closes before the link opens, so the story doesn't come to lie on top of it. `left`
  // is 0 by then, so the notice about an unfinished film stays away.
  const openStory = () => {
    SensorsUtil.reportAdStatus('showThenClick');
    close();
    void openLink('story', { id: film.story, name: film.title });
  };
  // The timer goes from 15s to 1s. At 0 the coin stands alone until `reward` has answered, then +5
  // joins it if 5 came.
  return (
    <div data-theme="dark" className="relative h-full overflow-clip bg-black text-white">
      {/* Without scripts, and as a page of nowhere: it reaches nothing of the app. */}
      <iframe title={film.title} src={film.page} sandbox="" className="pointer-events-none size-full border-0" />
      <div className="safe-top absolute inset-x-0 top-0 flex items-center justify-between p-12">
        <span
          role="timer"
          className="flex h-32 min-w-44 items-center justify-center gap-6 rounded-16 bg-[#000000b3] px-12 font-medium text-14 tabular-nums"
        >
          <Coin className="size-18" />
          {model.left > 0 ? `${model.left}s` : model.coins > 0 && <span dir="ltr">+{model.coins}</span>}
        </span>
        <IconButton label={S.Close} className="size-44 rounded-22 bg-[#000000b3]" onClick={() => close()}>
          <X className="size-22" />
        </IconButton>
      </div>
      <section className="safe-bottom absolute inset-x-0 bottom-0 bg-linear-to-t from-[#000000e6] to-transparent px-24 pt-60 text-center">
        <h1 dir="auto" className="text-balance font-semibold text-26 leading-34">
          {film.title}
        </h1>
        <p dir="auto" className="mx-auto max-w-300 text-balance pt-8 text-15 text-white/85 leading-22">
          {film.hook}
        </p>
        <div className="h-92 pt-20">
          {model.left === 0 && leadsTo('story', film.story) && (
            <Button className="min-w-200 starting:opacity-0 transition-opacity duration-300" onClick={openStory}>
              {S.PlayTheStory}
            </Button>
          )}
        </div>
      </section>
    </div>
  );
});
/**
 * `show.ts` loads this module on demand and takes the page from its default export.
 */
export default FilmPage;
