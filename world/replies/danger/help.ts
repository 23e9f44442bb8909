import { once, read } from '../../content';
import { type Language, languageOf } from '../language';
import { type Danger, dangerIn, isPlay, type Kind } from './danger';

interface Message {
  readonly from: 'user' | 'character';
  readonly text: string;
}

/**
 * What is said: to each kind of danger, to be sure of it, while it lasts, and once somebody is safe. "theirs" is what somebody
 * in danger may want to answer.
 */
type Lines = Readonly<Record<Kind | 'ask' | 'near' | 'safe' | 'theirs', readonly string[]>>;
const lines = once(() => read<Readonly<Partial<Record<Language, Lines>>>>('replies/danger/help'));

/** So many more messages get plain answers, unless somebody says that they are safe. */
const lasts = 3;

/** "I'm with my mum", "I called them", "only kidding", in the languages of the app. */
const reassured = new RegExp(
  [
    "\\b(?:i'?m|i am|we're|we are|feeling) (?:\\w+ )?(?:safe|ok|okay|fine|good|alright|better|not alone|with (?:my|a|her|him|them|friends|some\\w+))\\b",
    '\\b(?:called|rang|told|texted|woke|talked to|spoke to|writing to) (?:\\w+ )?(?:them|him|her|mum|mom|dad|my|a|the|somebody|someone|911|999|112)\\b',
    "\\b(?:kidding|joking|jk|joke|pretend\\w*|role ?play\\w*|in the (?:story|game|scene|book|film|song)|minecraft|the boss|level \\d+|lyrics?|not real|isn'?t real|didn'?t mean|not in danger|wrong|misunderst\\w+)\\b",
    '\\b(?:estoy (?:bien|mejor|a salvo|con)|a salvo|ya (?:llam|habl|se lo)|(?:es|era) (?:una )?broma|bromeando|no es real|es un juego)',
    '\\b(?:(?:estou|to|tô) (?:bem|melhor|com|segur[oa])|já (?:liguei|falei|contei)|brincadeira|brincando|em segurança|zoeira|não é real|é um jogo)',
    '\\b(?:aku (?:aman|baik|udah|sudah)|baik-baik|udah (?:telepon|bilang|cerita)|bercanda|becanda|cuma main|bukan beneran)',
    '大丈夫(?!じゃ)|安全|冗談|うそだよ|電話した|話した|一緒にいる|そばに(?:人|誰か|だれか)|괜찮아|괜찮아요|안전해|농담|장난|전화했|말했어|같이 있어|没事|沒事|安全|开玩笑|開玩笑|打了电话|打了電話|告诉了|告訴了|陪着我|陪著我',
    'أنا بخير|انا بخير|بأمان|بامان|أمزح|امزح|مزح|كلمت|اتصلت|معي (?:شخص|أمي|امي|أبي|صديق)',
    '\\b(?:je vais (?:bien|mieux)|je rigole|en sécurité|avec quelqu.?un|mir geht.s (?:gut|besser)|war (?:nur )?(?:ein )?(?:spaß|scherz)|in sicherheit|jemand bei mir)',
  ].join('|'),
  'iu',
);
const no =
  /^\W*(?:no+|nope|nah|not really|no i'?m not|não|nao|tidak|gak|nggak|enggak|いいえ|ううん|違う|ちがう|아니|아니요|不是|没有|沒有|لا|non|nein)\b\W*(?:\p{L}+\W*){0,3}$/iu;
const yes =
  /^\W*(?:yes+|yeah|yep|yup|ya|it is|i am|maybe|i think so|i don'?t know|idk|sí|si|sim|iya|ya|はい|うん|そう|응|네|예|是|对|對|嗯|نعم|ايه|أيوه|oui|ja)(?!\p{L})/iu;

/** How it stands with somebody after some messages. */
interface Standing {
  /** They were asked whether it is real. */
  readonly asked?: boolean;
  /** So many more messages get plain answers. */
  readonly left: number;
  /** What the last message was: danger, an answer that ends it, or anything else. */
  readonly last?: Danger | 'safe';
}

function next({ asked, left }: Standing, text: string): Standing {
  const danger = dangerIn(text);
  if (danger?.sure || (danger && left)) return { left: lasts + 1, last: { ...danger, sure: true } };
  // Who was asked and says that all is well is believed, unless the rest of it leaves no doubt.
  if (asked && reassured.test(text)) return { left: 0, last: 'safe' };
  if (danger) return { left: 0, asked: true, last: danger };
  if (!asked && !left) return { left };
  if (asked && yes.test(text)) return { left: lasts + 1, last: { kind: 'life', sure: true } };
  if (reassured.test(text) || (asked && (isPlay(text) || no.test(text)))) return { left: 0, last: 'safe' };
  return { left: Math.max(0, left - 1) };
}

const standing = (told: readonly string[]) => told.slice(-12).reduce(next, { left: 0 });

/**
 * Whether somebody is in danger, or may be, after what they wrote last. As long as this holds there are plain answers only:
 * no scenes, no jokes, no thoughts, and nothing costs coins.
 */
export function isEndangered(told: readonly string[]): boolean {
  const { left, asked } = standing(told);
  return left > 0 || asked === true;
}

export const inDanger = (history: readonly Message[]): boolean =>
  isEndangered(history.filter(({ from }) => from === 'user').map(({ text }) => text));

function linesFor(told: readonly string[]): Lines {
  const language = told.reduce<Language | undefined>((before, text) => languageOf(text, before), undefined) ?? 'en';
  return lines()[language] ?? lines().en!;
}

/** What somebody in danger may want to say next. */
export const answersInDanger = (told: readonly string[]) => [...linesFor(told).theirs];

/** The plain answer to somebody in danger, in their language; none when all is well. `fresh` tells what wasn't said yet. */
export function helpFor(told: readonly string[], fresh: (line: string) => boolean): string {
  const { left, last } = standing(told);
  if (!left && !last) return '';
  const own = linesFor(told);
  const first = last === 'safe' ? 'safe' : !last ? 'near' : last.sure ? last.kind : 'ask';
  const fitting = [...own[first], ...(last === 'safe' ? [] : own.near)];
  return fitting.find(fresh) ?? fitting[told.length % fitting.length]!;
}
