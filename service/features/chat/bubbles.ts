import { refuse } from '../../core/refusal';
import { addCoins } from '../../store/accounts';
import type { Database } from '../../store/Database';
import { setSetting, setting } from '../../store/settings';
import { translated } from '../../texts';
import { answers } from '../feature';

const FREE = [1, 2, 6, 13];
const price = (id: number) => (id < 10 ? 30 : id < 16 ? 50 : 80);
const names =
  'Plain Violet Ink Plum Sky Amber Rose Neon Garnet Frost Honey Indigo Meadow Clover Fern Ultra Midnight Orchid Paper';
const bubbles = names.split(' ').map((name, i) => ({ id: i + 1, name }));

const owned = (db: Database, uid: number, id: number) =>
  FREE.includes(id) || setting(db, uid, `bubble ${id}`) !== undefined;

const known = (id: number) => bubbles.find(bubble => bubble.id === id) ?? refuse('There is no such bubble');

export const bubbleAnswers = answers({
  getBubbleList: ({ db, user, language }) =>
    bubbles.map(({ id, name }) => {
      const type = FREE.includes(id) ? 1 : owned(db, user.uid, id) ? 5 : 3;
      return {
        id,
        bubbleName: translated(name, language),
        bubbleType: type,
        bubbleCoins: type === 3 ? price(id) : undefined,
      };
    }),
  getUserBubble: ({ db, user }) => ({
    roleBubbleId: Number(setting(db, user.uid, 'character_bubble') ?? 1),
    myBubbleId: Number(setting(db, user.uid, 'my_bubble') ?? 1),
  }),
  roleBubbleUse({ db, user, params }) {
    const { id } = known(params.bubbleId);
    if (!owned(db, user.uid, id)) refuse('This bubble isn’t yours yet');
    setSetting(db, user.uid, params.bubbleType === 2 ? 'my_bubble' : 'character_bubble', id);
  },
  roleBubbleBuy({ db, user, params }) {
    const { id, name } = known(params.bubbleId);
    if (owned(db, user.uid, id)) return { balance: user.balance };
    return db.together(() => {
      setSetting(db, user.uid, `bubble ${id}`, 1);
      return { balance: addCoins(db, user.uid, -price(id), `Chat bubble: ${name}`) };
    });
  },
});
