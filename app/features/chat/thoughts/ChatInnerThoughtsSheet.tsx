/*
 * Opens a sheet that follows one `ChatItemModel` through its stages: a waiting line while it
 * thinks, growing text while it arrives, and plain text once it is finished. The sheet can
 * therefore be opened before there is any content. Whoever fills the item steers what is seen, and
 * marking it as failed closes the sheet.
 */
import { HeartPulse } from 'lucide-react';
import { when } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Avatar, Button, openSheet } from '#/kit';
import { ChatText, GrowingText } from '#/kit/lines';
import type { Somebody } from '#wire';
import type { ChatItemModel } from '../ChatItemModel';
import { S } from '../texts';
import './inner-thoughts.css';

/** Shows what somebody thinks, also while they still think it. */
export const showInnerThoughts = (who: Somebody, thoughts: ChatItemModel) =>
  openSheet(close => <ChatInnerThoughtsSheet who={who} thoughts={thoughts} onClose={close} />, { dim: 0.4 });

interface SheetProps {
  who: Somebody;
  thoughts: ChatItemModel;
  onClose: () => void;
}

const ChatInnerThoughtsSheet = observer(({ who, thoughts, onClose }: SheetProps) => {
  // `when` runs `onClose` once, at once if the item has failed already. It returns its own
  // disposer, which the effect uses as cleanup, so a sheet closed by hand stops listening.
  useEffect(() => when(() => thoughts.isFail, onClose), [thoughts, onClose]);
  const { isThinking, isFinished, content } = thoughts;
  return (
    <div className="flex flex-col items-center px-20 pt-24 pb-20">
      <div className="thoughts-heart">
        <Avatar src={who.picture} className="size-60 rounded-30 border border-white" />
      </div>
      <section className="thoughts">
        <h2 className="text-center text-14 font-medium text-main">{S.SomeoneInnerMonologue(who.name ?? '')}</h2>
        <div className="selectable mt-10 min-h-0 flex-1 overflow-y-auto overscroll-contain pe-10 text-14 leading-24">
          {isThinking ? (
            <p className="thoughts-awaited">
              <HeartPulse className="size-24 text-main" />
              {S.innerThoughtsSheetSecretlyPeeking}
            </p>
          ) : isFinished ? (
            <ChatText text={content} keepBreaks />
          ) : (
            <GrowingText line={thoughts} keepBreaks />
          )}
        </div>
      </section>
      <Button className="mt-20 w-full" onClick={onClose}>
        {S.innerThoughtsSheetIGotIt}
      </Button>
    </div>
  );
});
