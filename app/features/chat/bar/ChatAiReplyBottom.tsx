/*
 * Lists the suggested replies under a line with their price, or three shimmering rows until they
 * are there. The pencil passes a reply to `onEdit`, while a tap on the text sends it through the
 * bar. The list, its loading state and the price all come from the bar's suggestions, which the
 * refresh button loads anew.
 */
import { PencilLine, RotateCw, Sparkles } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { IconButton, Shimmer, Tap } from '#/kit';
import { S } from '../texts';
import type { ChatInputViewModel } from './ChatInputViewModel';

/** Ideas for an answer: to send as they are, or to change first. */
export const ChatAiReplyBottom = observer(
  ({ bar, onEdit }: { bar: ChatInputViewModel; onEdit: (reply: string) => void }) => {
    const { suggestions } = bar;
    const { isLoading, recommendBean } = suggestions;
    // Undefined draws the shimmer, an empty list the text that says so, and a filled one the rows.
    // A refresh therefore hides the old replies at once, even if the bean still holds them.
    const replies = isLoading ? undefined : recommendBean?.list;
    // A tap that lands on no button, such as one on the title or in the gap between two rows,
    // closes the panel. The icons lie inside their buttons, so `closest` finds those.
    return (
      <section
        className="px-14 pt-12 pb-10"
        onClick={event => (event.target as Element).closest('button') || bar.closeSuggestions()}
      >
        <header className="flex h-26 items-center gap-4 text-12 text-ink-soft">
          <Sparkles className="size-18 text-main" />
          <h2 className="flex-1 truncate">{S.InspirationReply}</h2>
          {!isLoading && <Price bar={bar} />}
          <IconButton
            label={S.Refresh}
            busy={isLoading}
            className={`h-26 w-32 ${isLoading ? 'opacity-40' : ''}`}
            onClick={suggestions.refresh}
          >
            <RotateCw className="size-14" />
          </IconButton>
        </header>
        <div className="mt-8 flex max-h-260 flex-col gap-10 overflow-y-auto overscroll-contain">
          {replies
            ? replies.map(reply => (
                <div
                  key={reply}
                  className="flex min-h-56 shrink-0 items-center rounded-12 bg-surface text-14 leading-20"
                >
                  <IconButton label={S.Edit} className="size-48" onClick={() => onEdit(reply)}>
                    <PencilLine className="size-18 text-main" />
                  </IconButton>
                  <Tap
                    className="min-w-0 flex-1 self-stretch py-12 pe-14 text-start"
                    onClick={() => bar.sendSuggestion(reply)}
                  >
                    <span className="line-clamp-5">
                      <bdi>{reply}</bdi>
                    </span>
                  </Tap>
                </div>
              ))
            : [1, 2, 3].map(i => <Shimmer key={i} className="h-56 shrink-0 rounded-12" />)}
          {replies?.length === 0 && (
            <p className="py-40 text-center text-14 text-ink-soft">{S.melvominePostEmptyText}</p>
          )}
        </div>
      </section>
    );
  },
);

/** Free ones first, then coins. */
const Price = observer(({ bar }: { bar: ChatInputViewModel }) => {
  // Before the first answer there is no bean. The empty object then leaves all three undefined,
  // and the next line draws nothing.
  const { coins, surplus, total } = bar.suggestions.recommendBean ?? {};
  if (!coins) return null;
  // With 5 coins, a surplus of 2 and a total of 3 the notice speaks of 2 free ones out of 3; once
  // the surplus is 0 it names the 5 coins.
  return (
    <span className="text-10 font-medium">
      {surplus === 0 ? S.ChatAIReplyNoticeCost(coins) : S.ChatAIReplyNoticeFree(surplus ?? 0, total ?? 0)}
    </span>
  );
});
