// What lies of the chats on this phone: the newest messages, to be read without network, and whatever the user said that
// hasn't reached the service. Each user has a database of their own.
import { CSpKeys, done, RecordStore, removeDatabase, SharedLogger } from '#/device';

/** A message of a chat. One that the service doesn't have yet has no `messageId`, only the id under which it is sent. */
export interface KeptMessage {
  messageId: number;
  actId: string;
}

/** Everything of one chat; those without a `messageId` stand behind the others. */
const wholeChat = (characterId: string) => IDBKeyRange.bound([characterId], [characterId, []]);
const known = (characterId: string) => IDBKeyRange.bound([characterId], [characterId, '']);

const databaseOf = (uid: string) => `message_database_${uid}.db`;

export class MessageListTable {
  private readonly store: RecordStore;

  constructor(uid: string) {
    this.store = new RecordStore(databaseOf(uid), 11, 'message_list');
  }

  async ofCharacter<M extends KeptMessage>(characterId: string) {
    return (await this.run('readonly', records => done<M[]>(records.getAll(wholeChat(characterId))))) ?? [];
  }

  putItem(characterId: string, message: KeptMessage) {
    return this.run('readwrite', records => records.put(message, [characterId, message.messageId || message.actId]));
  }

  deleteOneItem(characterId: string, { messageId, actId }: KeptMessage) {
    return this.run('readwrite', records => records.delete([characterId, messageId || actId]));
  }

  /** These are the newest that the service has; what it doesn't have stays. */
  replaceKnown(characterId: string, messages: readonly KeptMessage[]) {
    return this.run('readwrite', records => {
      records.delete(known(characterId));
      for (const message of messages) records.put(message, [characterId, message.messageId]);
    });
  }

  clearCharacterChatHistory(characterId: string) {
    return this.run('readwrite', records => records.delete(wholeChat(characterId)));
  }

  /** Browsers that keep nothing, or are full, lose only this copy. */
  private async run<T>(mode: IDBTransactionMode, work: (records: IDBObjectStore) => T): Promise<T | undefined> {
    try {
      const records = await this.store.records(mode);
      const result = work(records);
      // The page may be gone in a moment.
      if (mode === 'readwrite') records.transaction.commit();
      return await result;
    } catch (error) {
      SharedLogger.debug(`MessageDB: ${error}`);
    }
  }
}

let table: { uid: string; messages: MessageListTable } | undefined;

export const MessageDB = {
  removeAllOf: (uid: string) => removeDatabase(databaseOf(uid)),
  /** The messages of whoever is signed in now. */
  get messages() {
    const { uid } = CSpKeys;
    if (table?.uid !== uid) table = { uid, messages: new MessageListTable(uid) };
    return table.messages;
  },
};
