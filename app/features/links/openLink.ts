import { openOutside } from '#/device';
import { TabbarEvent } from '#/events';
import { openChat } from '#/features/chat';

/** What a record, a notification or the link that opened the app can lead to. Add a line when its page stands. */
const openers: Record<string, (target: string) => unknown> = {
  character: id => openChat({ id }),
  tab: index => /^\d+$/.test(index) && new TabbarEvent(Number(index)).fire(),
  url: openOutside,
  innerUrl: openOutside,
};

/** Follows a link; what leads nowhere does nothing. Ends when the page that it opened is closed. */
export async function openLink(kind: string, target: string) {
  if (target && Object.hasOwn(openers, kind)) await openers[kind](target);
}
