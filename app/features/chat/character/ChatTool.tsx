/*
 * Lays the `tools` from `offers` out in four columns. Each one decides for itself whether it is
 * shown, so a hidden tool leaves no gap in the grid.
 */
import { observer } from 'mobx-react-lite';
import { Tap } from '#/kit';
import { SensorsUtil } from '../reports';
import type { CharacterChat } from './CharacterChat';
import { type Offer, tools } from './offers';

/** What can be done with the chat, below the bar. */
export const ChatTool = observer(({ chat }: { chat: CharacterChat }) => (
  <div className="grid grid-cols-4 gap-y-20 px-2 pt-10 pb-8">
    {tools.map(tool => (
      <Tool key={tool.title()} chat={chat} {...tool} />
    ))}
  </div>
));

/** Words as long as "Autoreproducción" come in smaller letters, so that they stay whole. */
const fitting = (title: string) => {
  // The longest word alone sets the size: 16 letters give 146 / 16 = 9.125, while up to 13 letters
  // would give more than 11 and are held at 11.
  const longest = Math.max(...title.split(' ').map(word => word.length));
  return `calc(var(--pt) * ${Math.min(11, 146 / longest)})`;
};

/**
 * `isShown` is asked while drawing, inside the observer, so the public and private tools change
 * places when the role does.
 */
const Tool = observer(({ chat, Icon, title, reported, isShown, run }: Offer & { chat: CharacterChat }) =>
  isShown && !isShown(chat) ? null : (
    <Tap
      className="flex flex-col items-center gap-4 text-center leading-14"
      onClick={() => {
        SensorsUtil.reportChattingSetting(reported);
        return run(chat);
      }}
    >
      <span className="grid size-52 place-items-center rounded-16 bg-surface">
        <Icon className="size-24" />
      </span>
      <span className="line-clamp-2 w-full px-2 text-balance" style={{ fontSize: fitting(title()) }}>
        {title()}
      </span>
    </Tap>
  ),
);
