/*
 * Opens a sheet about one person of the story and waits for what it is closed with: the word for a
 * talk, one of the other stories, or nothing. The sheet itself only gives its answer through
 * onNext; what follows from it happens in the function that opened it, after the sheet is done. It
 * fetches the list of other stories by itself while it is shown.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { openChat } from '#/features/chat';
import { Button, openSheet, Picture, Shimmer, Tap } from '#/kit';
import type { RoleInfoModel, RoleInfoPageBean } from '#wire';
import { Networking } from './calls';
import { openStory } from './openStory';
import { SensorsUtil } from './reports';
import { S } from './texts';
import type { WechatRoundModel } from './WechatRoundModel';

type StoryInfo = RoleInfoPageBean['storyList'][number];
/** What the reader does next: talks with them, or reads something else in which they are. */
type Next = 'chat' | StoryInfo;

/** Who somebody in the story is, and in which others one can meet them. */
export async function showRoleInfoStoryDialog(model: WechatRoundModel, role: RoleInfoModel) {
  const next = await openSheet<Next>(close => <RoleInfoStoryDialog role={role} story={model.storyId} onNext={close} />);
  // The word must be told apart first, since whatever else is truthy here is a story to open. A
  // sheet that was put away gives neither, and nothing happens.
  if (next === 'chat') {
    SensorsUtil.reportStoriesToChatting('chat', model.storyName, role.name);
    // Whoever is met only here is talked with here.
    if (role.isOnlyHere) model.startTalk(undefined, role);
    else void openChat({ id: role.id, name: role.name, picture: role.picture });
  } else if (next) void openStory(next);
}

interface DialogProps {
  role: RoleInfoModel;
  /** The story that is read. */
  story: string;
  /**
   * Closes the sheet with the answer, so it can be given once.
   */
  onNext: (next: Next) => void;
}

const RoleInfoStoryDialog = observer(({ role, story, onNext }: DialogProps) => {
  // Three states: undefined while the service is asked, which draws three shimmers; an empty list,
  // which hides heading and row; and the stories themselves. Somebody who is only here starts with
  // the empty list, so nothing flickers in and out for them.
  const [stories, setStories] = useState<readonly StoryInfo[] | undefined>(role.isOnlyHere ? [] : undefined);
  useEffect(() => {
    // The story being read is left out. If it is the sole one in the list, the filter leaves
    // nothing and the whole section goes away.
    if (!role.isOnlyHere)
      void Networking.getRoleInfoPage({ roleId: role.id }).then(({ data }) =>
        setStories(data.storyList.filter(({ id }) => id !== story)),
      );
  }, [role, story]);
  return (
    <section className="flex flex-col gap-20 px-24 pt-12 pb-20">
      <header className="flex gap-14">
        <Picture src={role.background} position="top" className="h-145 w-99 shrink-0 rounded-12" />
        <div className="min-w-0 pt-6">
          <h2 className="truncate font-semibold text-24 leading-32">{role.name}</h2>
          <p className="as-written line-clamp-5 pt-6 text-14 text-ink-soft leading-20">{role.roleDesc}</p>
        </div>
      </header>
      {stories?.length !== 0 && (
        <div>
          <h3 className="pb-10 font-semibold text-16">{S.melvoStories}</h3>
          <div className="-mx-24 flex gap-12 overflow-x-auto px-24 scrollbar-none">
            {stories?.map(one => (
              <Tap key={one.id} className="w-100 shrink-0 text-start" onClick={() => onNext(one)}>
                <Picture src={one.picture} position="top" className="h-131 w-100 rounded-12" />
                <span className="block truncate pt-7 text-12 text-ink-soft">{one.name}</span>
              </Tap>
            )) ?? [1, 2, 3].map(i => <Shimmer key={i} className="h-160 w-100 shrink-0 rounded-12" />)}
          </div>
        </div>
      )}
      <Button onClick={() => onNext('chat')}>{S.melvoChatNow}</Button>
    </section>
  );
});
