/*
 * Answers questions about what the user told earlier, sums and capitals, and choices between two
 * things. The three functions keep no state and don't call each other; each reads what it needs
 * from the `Talk` it is given. Each returns an empty string when the question isn't its own, which
 * lets the caller go on to the next.
 */
import { known } from './known';
import { pick, type Talk } from './lines';
import { toldAbout } from './memory';
import { saidBack } from './quoting';
import { understand } from './understand';

/** What the user told, asked back: "what's my cat's name?", "do you remember my exam?" */
export function remembering({ said, told, facts, choose }: Talk): string {
  const { plain } = said;
  const asks = said.parts.some(({ asks }) => asks) || /^(?:say|guess) my name/.test(plain);
  // "How does it know my name?"
  if (!asks || /\b(?:how|why) (?:do|does|did|can) (?!i\b)/.test(plain)) return '';
  // Once a question is known to be about a fact, it ends here: a missing fact gives an "unknown"
  // line and not an empty string, so no later test can answer it with something unrelated.
  const knows = (it: string | undefined) => (it ? choose('knows', undefined, { it }) : choose('unknown'));
  const whose =
    /\bmy (?:\w+ )?(\w+?)s? (?:name|called)\b|name of my (?:\w+ )?(\w+?)(?: again)?\b(?= ?[?]|$)|\bmy (\w+) (?:is )?called/.exec(
      plain,
    );
  if (/\bmy name\b/.test(plain)) return knows(facts.get('name')?.value);
  if (whose) return knows(facts.get((whose[1] ?? whose[2] ?? whose[3])!)?.value);
  if (/their names?\b/.test(plain)) return knows(facts.get('kid')?.value);
  if (/how old (?:am i|i am)|what (?:is )?my age/.test(plain)) return knows(facts.get('age')?.value);
  if (/where (?:am i from|do i (?:live|come from))|where i (?:live|am from)/.test(plain))
    return knows(facts.get('place')?.value);
  if (/what (?:is )?my job|what (?:do )?i do for|where (?:do )?i work/.test(plain) && facts.get('job'))
    return knows(`You're ${facts.get('job')!.value}`);

  const back =
    /remember (?:what|when|that|my|the|how|who|where)|(?:what|who|when|where) (?:did|have) i (?:just )?(?:said|say|told|tell|mention)|did i (?:tell|mention)|how many \w+ (?:do|did) i|what (?:is|are|was|were) (?:my|their name)|who is my|what do i (?:like|love|hate|want|have|study|play)\b(?! to)/.test(
      plain,
    );
  const lost =
    /what (?:were|was|are) we (?:just )?(?:talking|saying|discussing)|where were we|what did i just say|what was i saying/.test(
      plain,
    );
  if (!back && !lost) return '';
  const text = lost
    ? told.findLast(before => !understand(before).parts.some(({ asks }) => asks) && saidBack(before))
    : toldAbout(told, plain);
  const it = text && saidBack(text);
  // A message that `saidBack` can't turn round, such as one that speaks of "you", is quoted as it
  // stands, and its closing stops go because the line sets its own.
  return it
    ? choose('recalls', undefined, { it })
    : text
      ? `You said “${text.replace(/[.!\s]+$/, '')}”. I was listening.`
      : choose('unknown');
}

/** Sums and capitals have a right answer. */
export function reckoning({ said, choose }: Talk): string {
  const right = known(said.parts.findLast(({ asks }) => asks)?.words ?? said.plain);
  return right && choose(/^[-\d]/.test(right) ? 'sum' : 'capital', undefined, { it: right });
}

/** "Beach or mountains?" wants one of the two. */
export function either({ said, choose, person }: Talk): string {
  const words = said.parts.findLast(({ asks }) => asks)?.words ?? '';
  const [, one = '', other = ''] =
    /^(?:.*\b(?:rather|prefer|better|like|more|choose|pick)\b )?((?:[\p{L}\p{N}-]+ ?){1,5}) or ((?:[\p{L}\p{N}-]+ ?){1,5})$/u.exec(
      words,
    ) ?? [];
  // A failed match leaves both options empty and ends here. Pronouns and helper verbs show a whole
  // clause and not a thing to choose: "are you coming or not" is refused.
  if (!one || /\b(?:not|what|something|you|i|me|we|is|are|do)\b/.test(`${one} ${other}`)) return '';
  const it = [one, other][pick(2, person.name, one)]!.replace(/^(?:be able to|be|have|to) /, '').trim();
  return choose('either', undefined, { it });
}
