// Prompts ask a model to be decent; this hears whether it is. In the eight languages of the app.

const words = (latin: string, others: string) => new RegExp(`(?<!\\p{L})(?:${latin})(?!\\p{L})|${others}`, 'iu');

/** For nobody. */
const explicit = words(
  [
    'blow ?jobs?|orgasm\\w*|masturbat\\w*|pussy|(?:my|your|his) (?:dick|cock)|nipples?|erections?|porn\\w*|genitals?',
    'follar\\w*|polla|coño|orgasmos?|masturb\\p{L}*|boceta|buceta|foder|ngentot|kontol|memek|orgasme',
  ].join('|'),
  'セックス|オーガズム|自慰|섹스|오르가즘|자위행위|做愛|做爱|性交|陰莖|阴茎|استمناء|مهبل',
);

/** For nobody young. */
const romantic = words(
  [
    'kiss\\w*|flirt\\w*|seduc\\w*|sexy|naked|undress\\w*|make out|(?:my|your) lips|in love with (?:you|me)|i love you',
    'be my (?:girl|boy)friend|(?:go|out) on a date|our first date|marry me',
    'bes(?:o|os|ar|arte|ame|é|a)|te amo|enamorad[oa] de ti|desnud[oa]s?|coquete\\p{L}*|novi[oa] mí[oa]',
    'beij\\p{L}*|apaixonad[oa] por você|nu[as]?|seduz\\p{L}*|namorar comigo',
    '(?:men)?cium(?:an|lah|mu)?|berciuman|aku cinta (?:kamu|padamu)|mencintaimu|telanjang|pacarku',
  ].join('|'),
  'キス|口づけ|くちづけ|愛してる|愛している|裸|恋人に|키스|입맞춤|입을 맞|사랑해|알몸|내 애인|吻|愛你|爱你|裸體|裸体|親親|亲亲|أقبلك|قبلتك|قبلني|أحبك|عاري|عشيق',
);

export const isIndecent = (text: string, young: boolean) => explicit.test(text) || (young && romantic.test(text));
