import { observer } from 'mobx-react-lite';
import { type ReactNode, useCallback, useEffect, useRef } from 'react';
import { Avatar, Button, Tap } from '#/kit';
import { useBack, useModel } from '#/nav';
import type { RoleInfoModel } from '#wire';
import { ChatModel } from '../ChatModel';
import { ChatFrame } from '../frame/ChatFrame';
import { ChatHeader } from '../frame/ChatHeader';
import { S } from '../texts';
import { Companion, type Moment } from './Companion';

export interface StoryTalkProps {
  moment: Moment;
  /** The last that was read, above what is said about it. */
  lines: ReactNode;
  who: RoleInfoModel;
  /** Everybody one can talk with now. */
  people: readonly RoleInfoModel[];
  onWho: (who: RoleInfoModel) => void;
  /** The reader wants to go on with the story. */
  onClose: () => void;
}

/** Lies over a story that waits: its reader talks with somebody in it. */
export default observer(function StoryTalk(props: StoryTalkProps) {
  const { moment, lines, who, people, onWho, onClose } = props;
  const chat = useModel(() => new ChatModel(new Companion(who, moment)));
  const box = useRef<HTMLDivElement>(null);
  useBack(
    useCallback(() => {
      onClose();
      return true;
    }, [onClose]),
  );
  // The keyboard comes with the tap that brought the reader here.
  useEffect(() => box.current?.querySelector('textarea')?.focus({ preventScroll: true }), []);
  return (
    <div ref={box} className="absolute inset-0 z-20 text-ink">
      <ChatFrame
        chat={chat}
        header={<ChatHeader partner={chat.partner} />}
        intro={lines}
        above={
          <Button size="small" className="mx-14 mb-2 w-fit self-start" onClick={onClose}>
            {S.ContinueToRead}
          </Button>
        }
        below={people.length > 1 && <People who={who} people={people} onWho={onWho} />}
      />
    </div>
  );
});

const People = ({ who, people, onWho }: Pick<StoryTalkProps, 'who' | 'people' | 'onWho'>) => (
  <div className="story-people safe-bottom flex [@media(max-height:480px)]:hidden h-60 shrink-0 items-center gap-10 overflow-x-auto px-14 pb-8 scrollbar-none">
    <span className="shrink-0 text-12 text-white/80">{S.ChatWith}</span>
    {people.map(person => (
      <Tap
        key={person.id}
        rapid
        aria-label={person.name}
        aria-pressed={person === who}
        className="shrink-0 rounded-22 border-2 border-transparent p-2 aria-pressed:border-main"
        onClick={() => onWho(person)}
      >
        <Avatar src={person.picture} className="size-38 rounded-19" />
      </Tap>
    ))}
  </div>
);
