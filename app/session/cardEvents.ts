import { quiet } from '#/kit';
import { callsOf } from '#/net';
import { type FeedEvent, home } from '#wire';

// The server likes to know which cards were seen and tapped.

type Card = Partial<Omit<FeedEvent, 'eventType'>>;

const SEEN = 0;
const TAPPED = 1;

const { homeEventExposure, homeEventClick } = callsOf(home);
let pending: (Card & { eventType: number })[] = [];

/** Those of one scroll go together, once nothing in view is awaited. */
export async function cardSeen(card: Card) {
  if (pending.push({ ...card, eventType: SEEN }) > 1) return;
  await quiet();
  const events = pending;
  pending = [];
  void homeEventExposure({ events });
}

export const cardTapped = (card: Card) => void homeEventClick({ events: [{ ...card, eventType: TAPPED }] });
