import { observable } from 'mobx';
import { openLink } from '#/features/links';
import { loading, PagedList, toast } from '#/kit';
import { PageModel } from '#/nav';
import { appConfig, pay, userBalance } from '#/session';
import type { ChatBubbleListModelBean } from '#wire';
import { Networking } from '../calls';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import { userChatBubbleManager } from './UserChatBubbleManager';

const PAGE = 'ChatBubblesSetPage';
/** How a style comes to the user. */
const sale = { coins: 3, owned: 5, event: 6 };
/** The answer for a style that belongs to an event. */
const EVENT_ONLY = 4;

/** A style without a number is known by its place. */
export type Bubble = ChatBubbleListModelBean & { id: number };

/** Who the bubbles are for: the characters on the left, the user on the right. */
export type Side = 'role' | 'my';

const report = (button: string, more: object = {}) =>
  SensorsUtil.reportMelvoPageParmarsClick(PAGE, { btn_name: button, ...more });

/** The choice of bubbles. Trying one on costs nothing, and nothing is sent. */
export class ChatBubblesSetModel extends PageModel {
  @observable accessor side: Side = 'role';
  /** What the previews wear. */
  @observable accessor tried = { ...userChatBubbleManager.inUse };

  readonly bubbles = new PagedList<Bubble>({
    async load() {
      const { success, data } = await Networking.getBubbleList();
      return success
        ? { items: data.map((bubble, i) => ({ ...bubble, id: bubble.id ?? i + 1 })), more: false }
        : undefined;
    },
  });

  constructor() {
    super();
    SensorsUtil.reportMelvoPageShow(PAGE);
    void this.bubbles.refresh();
  }

  get selected() {
    return this.bubbles.items.find(({ id }) => id === this.tried[this.side]);
  }
  get isInUse() {
    return this.tried[this.side] === userChatBubbleManager.inUse[this.side];
  }

  turnTo(side: Side) {
    this.side = side;
    report(side);
  }

  select(id: number) {
    this.tried = { ...this.tried, [this.side]: id };
    report('select', { id });
  }

  /** Uses the style, once it is the user's. */
  async sureUse() {
    const { selected, side } = this;
    if (!selected) return;
    const { id, bubbleType, bubbleLink, bubbleCoins } = selected;
    report('use', { id });
    if (this.isInUse) return;
    if (bubbleType === sale.event) return openLink('innerUrl', bubbleLink || appConfig.inviteUrl);
    if (bubbleType === sale.coins && !(await this.buy(selected, bubbleCoins ?? 50))) return;
    const asked = Networking.roleBubbleUse({ bubbleId: id, bubbleType: side === 'role' ? 1 : 2 });
    const { success, code, msg } = await loading(asked);
    if (success) userChatBubbleManager.inUse = { ...userChatBubbleManager.inUse, [side]: id };
    else if (code === EVENT_ONLY && bubbleLink) return openLink('innerUrl', bubbleLink);
    toast(success ? S.Success : msg);
  }

  private async buy(bubble: Bubble, price: number) {
    const isAsked = userBalance.balance >= price;
    let isSure = false;
    const bought = await pay(price, { message: `${S.ConfirmToSpend} ${price} ${S.coinsToBuyThisChatBubble}` }, () => {
      isSure = true;
      return Networking.roleBubbleBuy({ bubbleId: bubble.id });
    });
    if (isAsked) report('dialogConfirm', { type: isSure ? 'sure' : 'close' });
    if (bought) this.bubbles.change(all => all.map(one => (one === bubble ? { ...one, bubbleType: sale.owned } : one)));
    return !!bought && !this.closed;
  }
}
