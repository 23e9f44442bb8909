/*
 * Draws a character's page from one RoleInfoModel, which the page creates and passes down to its
 * parts. The name is drawn from `who` at once, while the creator, the description, the signs in
 * the bar and the chat button wait for `roleInfo`, with shimmers in the meantime. A failure takes
 * the place of the text only as long as there is no `roleInfo`, and its retry calls `load` again.
 * Scrolling is watched on the main element, and the resulting flag changes both the portrait and
 * the heading of the stories.
 */
import { Ban, ChevronRight, Ellipsis, Flag, Sparkles } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import type { MouseEvent } from 'react';
import { openLink } from '#/features/links';
import {
  AppBar,
  Button,
  IconButton,
  openMenu,
  Picture,
  Shimmer,
  Tap,
  TKLoadingFailScreen,
  useScrolledPast,
} from '#/kit';
import { nav, type PageProps, useModel } from '#/nav';
import type { Somebody, StoryInfoEntityBean } from '#wire';
import { block } from '../block';
import { FollowBtn } from '../FollowBtn';
import { showCreator } from '../openPeople';
import { report } from '../report';
import { S } from '../texts';
import { RoleInfoModel } from './RoleInfoModel';
import './role-info.css';

/** Who a character is, and the stories in which they are. */
export default observer(function RoleInfoPage({ param, close }: PageProps<Somebody>) {
  const model = useModel(() => new RoleInfoModel(param));
  // The 176 equals the `pt-176` of About, the room kept free over the name, so the two numbers
  // have to change together.
  const [isPast, watch] = useScrolledPast(176);
  const { who, roleInfo, storyList, failure } = model;
  // True only once `roleInfo` is there and no story came with it. Before loading, with 0 stories,
  // it is false, so Stories can show its placeholders; loaded with 0 it is true and Stories is
  // left out; loaded with 2 it is false.
  const isAlone = !!roleInfo && !storyList.length;
  // Whoever comes from the chat goes back to it.
  const chat = () => (nav.live.at(-2)?.path === `/chat/${who.id}` ? close() : openLink('character', who));
  // `|| undefined` leaves the data attributes out altogether: React would write `false` as the
  // text "false", and a selector for the mere attribute would still match.
  return (
    <div data-theme="dark" className="relative flex h-full flex-col bg-page text-ink">
      <div className="role-portrait" data-gone={isPast || undefined} data-alone={isAlone || undefined}>
        <Picture src={who.background} position="top" />
      </div>
      <AppBar end={roleInfo && <Signs model={model} />} />
      <main className="role-words" data-alone={isAlone || undefined} onScroll={watch}>
        {failure && !roleInfo ? (
          <div className="pt-160">
            <TKLoadingFailScreen message={failure} onRetry={() => model.load()} />
          </div>
        ) : (
          <>
            <About model={model} />
            {!isAlone && <Stories model={model} isPast={isPast} />}
          </>
        )}
      </main>
      {roleInfo && (
        <footer className="safe-bottom relative shrink-0">
          <div className="px-14 pt-12 pb-14">
            <Button className="w-full" onClick={chat}>
              {S.melvoChatNow}
            </Button>
          </div>
        </footer>
      )}
    </div>
  );
});

/**
 * Of the author only an id and a name are at hand, so the sheet opens with these and CreatorModel
 * adds the picture from its own answer.
 */
const About = observer(({ model: { who, roleInfo } }: { model: RoleInfoModel }) => (
  <section className="px-14 pt-176">
    <h1 className="as-written truncate font-semibold text-24 leading-32">{who.name}</h1>
    {roleInfo ? (
      <>
        <Tap
          className="finger flex h-32 max-w-full items-center text-14 text-ink-soft"
          onClick={() => showCreator({ id: roleInfo.authorId, name: roleInfo.authorName })}
        >
          <span className="shrink-0 pe-4">{S.Creator}</span>
          <span className="as-written truncate text-main">{roleInfo.authorName}</span>
          <ChevronRight className="size-16 shrink-0 text-main rtl:-scale-x-100" />
        </Tap>
        <p className="as-written selectable line-clamp-3 text-14 text-ink-soft leading-21">{roleInfo.roleDesc}</p>
      </>
    ) : (
      <div className="flex flex-col gap-10 py-8">
        <Shimmer className="h-14 w-140 rounded-4" />
        <Shimmer className="h-14 w-full rounded-4" />
        <Shimmer className="h-14 w-240 rounded-4" />
      </div>
    )}
  </section>
));

/**
 * Placeholders go by the missing `roleInfo`, not by an empty list. The sticky heading turns opaque
 * only when `isPast`, since the rows would otherwise be seen passing beneath its words.
 */
const Stories = observer(({ model, isPast }: { model: RoleInfoModel; isPast: boolean }) => {
  const { roleInfo, storyList } = model;
  return (
    <>
      <h2
        className={`sticky top-0 z-1 mt-8 flex h-40 items-center gap-6 px-14 font-semibold text-16 ${isPast ? 'bg-page' : ''}`}
      >
        <Sparkles className="size-18 fill-main text-main" />
        {S.melvoStories}
      </h2>
      <div className="flex flex-col gap-12 px-14 pt-4 pb-24">
        {!roleInfo && [0, 1, 2].map(i => <Shimmer key={i} className="h-132 rounded-12" />)}
        {storyList.map(story => (
          <StoryRow key={story.id} story={story} />
        ))}
      </div>
    </>
  );
});

/**
 * `artCover` is optional and lies over `picture` in the same frame, fitted with `contain` so that
 * none of it is cut off.
 */
function StoryRow({ story }: { story: StoryInfoEntityBean }) {
  const { name, picture, artCover, abstract, authorName } = story;
  return (
    <Tap
      className="flex h-132 w-full gap-12 rounded-12 bg-surface p-8 ps-12 text-start"
      onClick={() => openLink('story', story)}
    >
      <span className="flex min-w-0 flex-1 flex-col py-4">
        <span className="as-written truncate font-semibold text-16 leading-22">{name}</span>
        <span className="as-written line-clamp-3 pt-4 text-12 text-ink-soft leading-18">{abstract}</span>
        <span className="as-written mt-auto truncate text-12 text-ink-faint">@{authorName}</span>
      </span>
      <span className="relative h-116 w-91 shrink-0">
        <Picture src={picture} position="top" className="size-full rounded-8" />
        {artCover && <Picture src={artCover} fit="contain" className="absolute! inset-x-0 bottom-0 h-full" />}
      </span>
    </Tap>
  );
}

/**
 * The page renders this only when `roleInfo` is there, and `roleInfo!` below rests on that.
 */
const Signs = observer(({ model: { who, roleInfo } }: { model: RoleInfoModel }) => {
  const more = async (event: MouseEvent) => {
    // `currentTarget` has to be read before anything is awaited, because it is cleared once the
    // event has been handled.
    const choice = await openMenu(event.currentTarget, [
      { id: 'report', title: S.melvoReport, icon: <Flag /> },
      { id: 'block', title: S.melvoBlock, icon: <Ban /> },
    ]);
    // With no second argument the report is about the character as a whole, not about a message or
    // a comment.
    if (choice === 'report') await report(who);
    if (choice === 'block') await block(who);
  };
  return (
    <>
      <FollowBtn who={who} following={roleInfo!.isFollowed} />
      <IconButton label={S.melvomore} onClick={more}>
        <Ellipsis className="size-24" />
      </IconButton>
    </>
  );
});
