// Characters are adults. What speaks against it is named, so that the user can be told.

const years =
  '(?:[- ]?years?[- ]?old|[- ]?y(?:\\/|\\.)?o\\b|[- ]?yrs?\\b| ?años| ?anos| ?歳| ?才| ?살| ?세(?![\\p{L}])| ?岁| ?歲| tahun| ?سن(?:ة|وات)| ?عام)';
/** Years that are somebody else's, or that only count time. */
const elsewhere =
  /(?:\b(?:for|since|after|over|in|last|past|hace|desde|lleva|durante|há|selama) |\b(?:son|daughter|twins?|kids?|child(?:ren)?|sister|brother|niece|nephew|pupils?|students?|dog|cat|hij[oa]s?|filh[oa]s?|herman[oa]|娘|息子|妹|弟|딸|아들|女儿|儿子)\b[^.]{0,25}|娘は?|息子は?|妹は?|弟は?)$/iu;
/**
 * Words with other uses count only in certain company: "a teen who" does, "a teen drama" doesn't.
 * The Chinese, Japanese, Korean and Arabic words stand outside the `\b` pair, since `\b` knows
 * only Latin letters without marks, digits and the underscore, and would find no edge beside them.
 */
const words =
  /\b(?:under-?age[d]?|pre-?teens?|teen(?:s|aged?|agers?)?(?= (?:girl|boy)|[.,;]|$| who| with| and)|(?:a|the|is) minor(?=[.,;]|$)|school-?(?:girl|boy)s?|(?:high|middle|elementary|primary|grade)[- ]?school(?:er|(?= (?:student|girl|boy|pupil|senior|freshman|junior))|(?=[.,;]|$))|\d(?:st|nd|rd|th) grader?|little (?:girl|boy)(?! who now)|(?<!\b(?:as|was) a )young (?:girl|boy)|(?:is|as|'s|^an?|^) ?(?:only |just |still )?(?:a |an )?(?:small |young |lost |innocent |cute |shy )?(?:child|toddler|kid)(?=[.,;]|$| who| with| and)|lolis?|lolita|shotas?|colegial[ae]?s?|adolescentes?|menor de (?:edad|idade)|es un[ao]? niñ[oa]|é uma? (?:criança|menin[oa])|anak sm[ap]|siswi|di bawah umur)\b|小学生|中学生|高校生|女子高生|男子高生|幼女|少女|少年(?!時代)|ロリ|ショタ|未成年|초등학생|중학생|고등학생|여고생|남고생|미성년|로리(?!\p{L})|初中生|高中生|萝莉|正太|طفل|مراهق|قاصر/iu;
/** Old by years, young by looks: that counts as young. */
const looks =
  /\b(?:looks?|body|appearance|appears?|face)\b[^.]{0,20}\b(?:(?:of|like) (?:a |an )?(?:little |small |young )?(?:child|kid|teen\w*|schoolgirl|girl|boy)|(?:[4-9]|1[0-7])(?!\d|[:.]\d| ?(?:cm|feet|pm|am)))\b/i;

/**
 * The place in the list plus 8 is the number, so the order matters and none may be left out.
 */
const numbers = 'eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen'.split(' ');

/** The words by which a description makes somebody a child; nothing when it doesn't. */
export function signOfYouth(written: string): string {
  // NFKC makes wide digits plain ones, and "fifteen years old" becomes "15 years old", so the
  // patterns below need to know digits only. Every `index` below belongs to this text, not to
  // `written`.
  const text = numbers.reduce(
    (all, word, at) => all.replace(new RegExp(`\\b${word}\\b`, 'gi'), `${at + 8}`),
    written.normalize('NFKC'),
  );
  // Each pattern must keep the age in its first group, where the check below reads it. The
  // lookbehind in the first keeps "120 years old" from being read as 20.
  const ages = [
    ...text.matchAll(
      new RegExp(
        `(?<![\\d.,:])(\\d{1,2})${years}(?! (?:ago|of|in|with|experience|de |atrás|(?:son|daughter|twins?|kids?|sister|brother|niece|nephew|dog|cat|pupils|students)\\b))`,
        'giu',
      ),
    ),
    ...text.matchAll(
      /(?:\bage[d]?:? |\bturned |\((?=\d\d?\))|\b(?:he|she|they)(?:'s| is| are) (?:only |just )?(?=\d\d?(?:[.,;]|$| and))|^[\p{L} ]{2,30}, )(\d{1,2})(?=[.,;)!]|$| and\b| ?[mf]\b)/gimu,
    ),
    // "A girl of 12", who isn't somebody's.
    ...text.matchAll(
      /(?<!\b(?:has|had|raises?|raising|of|with|for|her|his|their) (?:an? |the )?(?:\p{L}+ )?)\b(?:girl|boy|lass|lad|woman|man|lady|princess|prince|witch|elf|student) of (?:just |only |about )?(\d{1,2})(?![\d:]|\p{L}| ?(?:th|centur))/giu,
    ),
  ];
  // `elsewhere` is tied to the end of what stands before the age: in "her daughter is 12 years
  // old" it finds the daughter, and that age is passed over. Later ages are still tried.
  const young = ages.find(({ 1: age, index }) => Number(age) < 18 && !elsewhere.test(text.slice(0, index)));
  // Here, too, the text before decides: "works at a high school." is about a job. `words` is built
  // again because `matchAll` throws without the `g` flag.
  const word = [...text.matchAll(new RegExp(words, 'giu'))].find(
    ({ index }) =>
      !/(?:\b(?:teach(?:es|er)|tutors?|coach(?:es)?|was|were|since|her|his|their|my|of|for|with|like|from|than) (?:a |an |the |some |two )?|\b(?:teacher|works?|worked|working|nurse|principal|coach|job|janitor|librarian) (?:at|in) (?:a |an |the )?|(?:son|daughter|sister|brother) is (?:a )?)$/i.test(
        text.slice(0, index),
      ),
  );
  // An age is named before a word, and a word before looks.
  return young?.[0].trim() ?? word?.[0] ?? looks.exec(text)?.[0] ?? '';
}
