// A story as it travels: each round names the one after it, what it looks like and who can be heard.
import { type Appearance, pictureOf, placePicture, type Round, voiceOf } from '#world';
import type { Reply } from '../../core/entries';
import type { Player, Tale } from '../../store/stories';

type Rounds = Reply<'getRoundData'>;
type Told = NonNullable<Rounds['details']>[number];

/** Whoever isn't named here speaks for themselves. */
const types: Record<string, string> = { you: 'default', aside: 'default4', choice: 'option' };

/** The picture of a place, with whoever speaks there. Users' stories name theirs by its address. */
const pictureAt = ({ name }: Tale, { place, feels }: Round, speaker?: string | Appearance) =>
  place.startsWith('/') ? place : placePicture(name, place, speaker, feels);

export function roundsOf(tale: Tale, players: readonly Player[]): Rounds {
  const ways = new Map<string, number>();
  for (const { next, options = [] } of tale.rounds)
    for (const to of [next, ...options.map(({ to }) => to)]) if (to) ways.set(to, (ways.get(to) ?? 0) + 1);

  /** Each picture travels once, under a short key. */
  const keys = new Map<string, string>();
  const keyOf = (picture: string) => {
    if (!keys.has(picture)) keys.set(picture, `p${keys.size + 1}`);
    return keys.get(picture)!;
  };

  const details = tale.rounds.map((round, i): Told => {
    const { id, who, text, next = '', options = [], end = '' } = round;
    const before = tale.rounds[i - 1];
    // Whoever spoke last stays in sight until the place changes, or one may have come here another way.
    const isSame = before?.next === id && before.place === round.place && ways.get(id) === 1;
    const player = players.find(({ person }) => person.id === who);
    return {
      type: types[who] ?? 'character',
      id,
      indexId: id,
      targetId: next,
      wechatDetails: {
        text,
        nickname: player?.person.name,
        avatar: player && keyOf(pictureOf(player.look, 'avatar')),
        voice: player && voiceOf(player.person.voice ?? who, text),
        bg: player || !isSame ? keyOf(pictureAt(tale, round, player?.look)) : '',
        optionText: options.map(option => option.text),
        optionTarget: options.map(({ to }) => to),
        endTitle: end,
      },
    };
  });
  return { details, resources: Object.fromEntries([...keys].map(([url, key]) => [key, { url }])) };
}
