/*
 * Waits on a dialog that shows the stories in three columns, where a tap closes it with the story
 * that was tapped. That story is then reported and handed to openStory in place of the present
 * one.
 */
import { CloseSign, openDialog, Picture, Tap } from '#/kit';
import { type HomeCategoryItemModel, somebodyOn } from '#wire';
import { Networking } from './calls';
import { openStory } from './openStory';
import { S } from './texts';

/** Offers a few other stories to somebody who leaves; what they choose takes the place of this one. */
export async function showRecommendStories(stories: readonly HomeCategoryItemModel[]) {
  const chosen = await openDialog<HomeCategoryItemModel>(
    close => (
      <section className="relative w-335 rounded-20 bg-surface px-14 pt-24 pb-18">
        <CloseSign />
        <h2 className="px-28 pb-16 text-balance text-center font-semibold text-16 leading-22">
          {S.melvoRecommendStoriesDialogTitle}
        </h2>
        <div className="grid grid-cols-3 items-start gap-8">
          {stories.map(story => (
            <Tap key={story.objectId} className="min-w-0 text-start" onClick={() => close(story)}>
              <Picture src={story.coverImage} position="top" className="aspect-[0.76] w-full rounded-12" />
              <span className="as-written mt-6 line-clamp-2 text-12 text-ink-soft leading-16">{story.title}</span>
            </Tap>
          ))}
        </div>
      </section>
    ),
    { label: S.melvoRecommendStoriesDialogTitle },
  );
  // Closed without a choice: nothing is reported, and the present story stays.
  if (!chosen) return;
  // Neither call is waited for, so the report doesn't hold up the next story.
  void Networking.homeEventClick({ events: [{ ...chosen, eventType: 1 }] });
  // A replacement, so that going back doesn't lead to the story that was just left.
  void openStory.replace(somebodyOn(chosen));
}
