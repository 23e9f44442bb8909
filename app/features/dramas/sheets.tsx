/*
 * Opens the two sheets of the drama page and acts on what was tapped there. Each waits for
 * openSheet, which answers with the value given to close, or with undefined when nothing was
 * chosen. An episode goes back into the model, a character leads on to the chat.
 */
import { AudioLines, Lock } from 'lucide-react';
import { openChat } from '#/features/chat';
import { Avatar, EmptyView, openSheet, Tap } from '#/kit';
import type { ShortsEpisodes } from '#wire';
import { SensorsUtil } from './reports';
import type { ShortsDetailModel } from './ShortsDetailModel';
import { S } from './texts';

/** All episodes; a tap goes there. */
export async function showEpisodesSheet(model: ShortsDetailModel) {
  // Taken once, before the wait: the sheet and the report after it use the same list, even if the
  // model loads a new one meanwhile.
  const { episodeList, currentIndex, info, dramaTitle } = model;
  model.reportClick('episode_list_click');
  SensorsUtil.reportMelvoPageShow('Shorts_Episode_Sheet');
  // The answer is the position in the list, not the episode number.
  const chosen = await openSheet<number>(
    close => (
      <div data-theme="dark" className="px-14 pb-20 text-ink">
        {info.dramaStatus && (
          <p className="mb-12 w-fit rounded-4 bg-inset px-6 text-12 text-ink-soft leading-18">{info.dramaStatus}</p>
        )}
        <div className="grid grid-cols-5 gap-x-8 gap-y-9">
          {episodeList.map(({ episodeNumber, isUnlock }, i) => (
            <Tap
              key={episodeNumber}
              aria-current={i === currentIndex || undefined}
              aria-label={`${S.EP}.${episodeNumber}`}
              className={`relative aspect-[1.3125] rounded-8 font-medium text-14 ${i === currentIndex ? 'bg-control' : 'bg-inset'}`}
              onClick={() => close(i)}
            >
              {i + 1}
              {i === currentIndex && <AudioLines className="absolute start-6 bottom-5 size-12 text-main" />}
              {!isUnlock && <Lock className="absolute end-5 top-5 size-11 text-ink-soft" />}
            </Tap>
          ))}
        </div>
      </div>
    ),
    { title: dramaTitle },
  );
  // Compared with undefined because 0 is a choice as well: a plain test for truth would ignore a
  // tap on the first episode.
  if (chosen === undefined) return;
  SensorsUtil.reportMelvoPageParmarsClick('Shorts_Episode_Sheet', {
    btn_name: 'episode_list_sheet_episode_click',
    episode_number: episodeList[chosen]?.episodeNumber,
  });
  // The present episode may be chosen too; choose() then sets it playing instead of changing the
  // page. An index that the model's list no longer has is ignored there.
  model.choose(chosen);
}

/** Who plays in it; a tap opens the chat with them. */
export async function showAnimeRoleList(characters: ShortsEpisodes['characters']) {
  const who = await openSheet<(typeof characters)[number]>(
    close => (
      <div className="min-h-240 px-16 pb-24">
        {characters.length === 0 && <EmptyView />}
        {characters.map(person => (
          <Tap
            key={person.id}
            className="flex w-full items-center gap-12 py-10 text-start"
            onClick={() => close(person)}
          >
            <Avatar src={person.picture} className="size-54 rounded-12" />
            <span className="as-written min-w-0 flex-1 truncate font-medium text-16">{person.name}</span>
            <span className="rounded-14 bg-main px-14 font-medium text-12 text-on-main leading-28">{S.Chat}</span>
          </Tap>
        ))}
      </div>
    ),
    { title: S.RoleInTheAnime },
  );
  // Here a test for truth is enough, since the answer is an object or undefined.
  if (who) await openChat(who);
}
