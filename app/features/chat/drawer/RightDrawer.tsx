/*
 * Opens a drawer over the chat with one row for each of the `settings`, either a switch or a line
 * that shows its value. The drawer is pushed onto `nav`, so a swipe closes it with `nav.back()`
 * like any other way back. Rows read the chat while drawing, and so follow what their own `run`
 * changes.
 */
import { ChevronRight } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Over, Switch, Tap } from '#/kit';
import { draggable, nav } from '#/nav';
import type { CharacterChat } from '../character/CharacterChat';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import './right-drawer.css';
import { type Setting, settings } from './settings';

/** Opens what can be set for this chat, from the side. */
export function showRightDrawer(chat: CharacterChat) {
  SensorsUtil.reportChatTopRightBtnClick(chat.partner.id);
  SensorsUtil.reportChatRightDrawerShow(chat.partner.id);
  return nav.push(() => <RightDrawer chat={chat} />, { over: true });
}

/** A swipe back to where it came from closes it. */
const dragsAway = draggable(drawer => {
  // Multiplying by this sign turns x into the distance towards the closing edge in both writing
  // directions. In right-to-left, x = -50 becomes 50, and `lie` turns it back into -50px.
  const away = getComputedStyle(drawer).direction === 'rtl' ? -1 : 1;
  const lie = (x: number, motion = '') => {
    drawer.style.transition = motion;
    drawer.style.translate = x ? `${x * away}px` : '';
  };
  return {
    // Mostly upright movements and those away from the edge aren't taken.
    takes: ({ x, y }) => x * away > Math.abs(y),
    move: ({ x }) => lie(Math.max(0, x * away)),
    end: ({ x }, speed) => {
      // A drawer 300 wide closes when let go beyond 120, or sooner after a quick flick; otherwise
      // it glides back to its place.
      if (x * away > drawer.offsetWidth * 0.4 || speed.x * away > 0.5) nav.back();
      else lie(0, '250ms');
    },
  };
});

const RightDrawer = observer(({ chat }: { chat: CharacterChat }) => (
  <Over label={S.ChatSettings} ref={dragsAway} className="right-drawer">
    <h2 className="px-14 pb-12 text-16 font-medium">{S.ChatSettings}</h2>
    <div className="mx-14 rounded-14 bg-inset py-7">
      {settings.map(setting => (
        <Row key={setting.title()} chat={chat} {...setting} />
      ))}
    </div>
  </Over>
));

const Row = observer(({ chat, title, reported, value, isOn, isShown, run }: Setting & { chat: CharacterChat }) => {
  if (isShown && !isShown(chat)) return null;
  // Undefined means the setting has no `isOn` and gets a plain row; false is still a switch.
  const on = isOn?.(chat);
  const tap = async () => {
    // Must finish before the report, which reads `isOn` again to send the new state, or 'null' for
    // a row without a switch.
    await run(chat);
    SensorsUtil.reportChatRightDrawerClick(reported, chat.partner.id, String(isOn?.(chat) ?? null));
  };
  if (on !== undefined)
    return (
      <div className="flex h-43 items-center gap-8 px-12 text-14">
        <span className="min-w-0 flex-1 truncate">{title()}</span>
        <Switch on={on} label={title()} onChange={tap} />
      </div>
    );
  return (
    <Tap className="flex h-43 w-full items-center gap-4 px-12 text-14" onClick={tap}>
      <span className="min-w-0 flex-1 truncate text-start">{title()}</span>
      <span className="max-w-1/2 shrink-0 truncate text-12 text-ink-soft">{value?.(chat)}</span>
      <ChevronRight className="size-16 shrink-0 text-ink-faint rtl:-scale-x-100" />
    </Tap>
  );
});
