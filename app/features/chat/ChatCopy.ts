import { compareStructural, reaction } from 'mobx';
import { MessageDB } from '#/net';
import { ChatItemModel } from './ChatItemModel';

/** How many of the newest messages can be read without network. */
const MOST = 30;
const REST_MS = 500;

/** What lies of a chat on this phone: its newest messages, and what the user said that the service doesn't have. */
export class ChatCopy {
  private readonly table = MessageDB.messages;

  constructor(private readonly partnerId: string) {}

  /** Newest first. */
  async read() {
    const rows = await this.table.ofCharacter<ReturnType<ChatItemModel['toJSON']>>(this.partnerId);
    const items = rows.map(row => new ChatItemModel({ ...row, isFinished: true, isFail: !row.messageId })).reverse();
    return { known: items.filter(item => item.messageId), unsent: items.filter(item => !item.messageId) };
  }

  /** Whatever happens from now on, it isn't lost. */
  keep(question: ChatItemModel) {
    void this.table.putItem(this.partnerId, question.toJSON());
  }

  forget(question: ChatItemModel) {
    void this.table.deleteOneItem(this.partnerId, question);
  }

  /** Keeps to what is shown. The answer ends it. */
  follow(shown: () => readonly ChatItemModel[]) {
    const newest = () =>
      shown()
        .filter(item => item.messageId && item.isFinished)
        .slice(0, MOST)
        .map(item => item.toJSON());
    let resting: ReturnType<typeof setTimeout> | undefined;
    const save = () => {
      clearTimeout(resting);
      resting = undefined;
      void this.table.replaceKnown(this.partnerId, newest());
    };
    const onChange = () => {
      resting ??= setTimeout(save, REST_MS);
    };
    const stop = reaction(newest, onChange, { equals: compareStructural });
    return () => {
      stop();
      if (resting) save();
    };
  }
}
