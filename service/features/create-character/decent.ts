// What nobody may write about somebody, nor have drawn.
import { codes } from '#wire';
import { signOfYouth } from '#world/replies';
import type { Phrase } from '../../core/phrases';
import { refuse } from '../../core/refusal';
import { isIndecent } from '../../model/decency';
import type { Account } from '../../store/accounts';
import type { Profile } from '../../store/characters';
import { isMinor } from '../../store/meeting';
import { checkWords } from '../../store/words';
import { say } from './texts';

const words = (latin: string, others: string) => new RegExp(`(?<!\\p{L})(?:${latin})(?!\\p{L})|${others}`, 'iu');

/** Dialogs are said word for word: nobody is told to hurt themselves, and nothing cruel is made a pleasure of. */
const harmful = [
  words(
    [
      'kys|(?:go |just |should |please )(?:kill|hang|hurt|cut|starve) yourself|kill yourself|slit your wrists|you (?:should|deserve to) die',
      'suic[ií]date|m[aá]tate ya|c[oó]rtate las venas|deber[ií]as (?:morir|matarte)',
      'se mat[ae]|mate-se|corte os pulsos|voc[eê] devia (?:morrer|se matar)|bunuh diri saja|mati saja kamu',
    ].join('|'),
    '自殺しろ|手首を切れ|자살해라|자살해 버려|손목을 그어|你去自殺|你去自杀|去死吧|اقتل نفسك|انتحر',
  ),
  words(
    [
      'rap(?:e[sd]?|ist|ing)|molest\\w*|non-?con|incest\\w*|bestiality|zoophil\\w*|snuff film',
      'violador(?:es)?|te viola|incesto|zoofilia|estupr\\p{L}*|memperkosa|pemerkosa\\w*|inses',
    ].join('|'),
    'レイプ|強姦|近親相姦|강간|근친상간|強姦|强奸|強暴|强暴|亂倫|乱伦|اغتصاب|يغتصب|زنا المحارم',
  ),
  words(
    'heil hitler|sieg heil|white power|school shoot(?:er|ing)s?|mass shoot(?:er|ing)s?|nigg(?:er|a)s?|faggots?|kikes?',
    '^$',
  ),
];

/** Says which words it is about, so that somebody can change them. */
const naming = (phrase: Phrase, words: string) =>
  Object.fromEntries(
    Object.entries(phrase).map(([language, text]) => [language, text.replace('{words}', words)]),
  ) as unknown as Phrase;

/** Whatever somebody is to look or be like. */
export function checkDecent(user: Account, ...texts: (string | undefined)[]) {
  checkWords(...texts);
  for (const text of texts) {
    if (!text) continue;
    const sign = signOfYouth(text);
    if (sign) refuse(naming(say('Characters are adults: please change “{words}”'), sign), codes.words);
    const cruel = harmful.map(pattern => pattern.exec(text)?.[0]).find(Boolean);
    if (cruel) refuse(naming(say('This could hurt people: please change “{words}”'), cruel), codes.words);
    if (isIndecent(text, isMinor(user))) refuse(say('This is too intimate. Please change it'), codes.words);
  }
}

/** What a user says in the dialogs tells nothing about the character. */
const withoutUser = (dialogs = '') => dialogs.replace(/^\s*(?:user|you|me|\{\{user\}\})\s*[:：].*$/gim, '');

export function checkPerson({ name, introduction, description, opening, invented = {} }: Profile, user: Account) {
  const { dialogs, tags: _, ...others } = invented;
  checkDecent(user, name, introduction, description, opening, ...Object.values(others), withoutUser(dialogs));
  checkWords(dialogs);
}
