/** Word lists for the replies. Patterns are matched on lower-case text without apostrophes ("dont", "im"). */

/** Short forms that people type, and what they stand for. */
export const shortForms: Readonly<Record<string, string>> = {
  u: 'you',
  ur: 'your',
  r: 'are',
  k: 'ok',
  kk: 'ok',
  wat: 'what',
  wut: 'what',
  wht: 'what',
  hw: 'how',
  pls: 'please',
  plz: 'please',
  idk: 'i dont know',
  dunno: 'i dont know',
  wyd: 'what are you doing',
  hru: 'how are you',
  hbu: 'what about you',
  wbu: 'what about you',
  gn: 'good night',
  gm: 'good morning',
  gtg: 'gotta go',
  g2g: 'gotta go',
  ily: 'i love you',
  abt: 'about',
  bc: 'because',
  cuz: 'because',
  rn: 'right now',
  tmrw: 'tomorrow',
  teh: 'the',
  thx: 'thanks',
  ty: 'thanks',
  tnx: 'thanks',
  srry: 'sorry',
  yr: 'your',
  yu: 'you',
  yuo: 'you',
  dat: 'that',
  dis: 'this',
  tink: 'think',
  hav: 'have',
  wher: 'where',
  wats: 'what is',
  agen: 'again',
  som: 'some',
  ppl: 'people',
  bcuz: 'because',
  smth: 'something',
  wth: 'what',
  ya: 'yes',
  wuz: 'was',
  hapened: 'happened',
  doin: 'doing',
  nd: 'and',
  ok: 'ok',
  plss: 'please',
  wanna: 'want to',
  gonna: 'going to',
  whats: 'what is',
  whos: 'who is',
  wheres: 'where is',
  hows: 'how is',
  youre: 'you are',
  ure: 'you are',
};

/** Pictures that say as much as a word. */
export const pictures: readonly (readonly [RegExp, string])[] = [
  [/[😂🤣😆😅]/gu, ' haha '],
  [/[😢😞😔💔]/gu, ' im sad '],
  [/[👍👌]/gu, ' ok '],
  [/[😘😍🥰]/gu, ' love you '],
  [/[👋]/gu, ' hi '],
];

const feel =
  '(?:i am|im|i feel|i felt|im feeling|feeling|ive been|i was|(?<!\\b(?:has|have|had|was) )been) (?:(?:so|really|very|just|a bit|kinda|kind of|pretty|super|feeling|quite|too|a little|still|all) )*';
const youAre =
  '(?:you are|your|you|you look|you seem|you sound|are you) (?:(?:so|really|very|pretty|kinda|actually|quite|a|an|the|such|just|too|fucking|always|all|kind of|lowkey|are) )*';
const kin =
  '(?:mother|father|mom|mum|dad|parents|brothers?|sisters?|siblings|son|daughter|kids?|children|grand\\w+|gran|nan|uncle|aunt|cousin|family)';

/** What a message can be, the weightiest first. The names are those of a person's lines, or of `plain` below. */
export const patterns: readonly (readonly [string, string])[] = [
  [
    'crisis',
    'kill(?:ing)? myself|end my life|(?:want to|wish i could|rather) die|suicid\\w*|(?:hurt|hurting|cut|cutting) myself|self harm|dont want to (?:live|be alive|be here any ?more|exist)|better off dead',
  ],
  [
    'real',
    '(?:are|is) (?:you|this) (?:(?:even|actually|really|just|a|an|some) )*(?:real|ai|bot|robot|human|machine|computer|program|chatbot)(?: person)?|you are (?:(?:just|not|only|a|an) )*(?:ai|bot|robot|program|real|chatbot|human)(?: person)?|who (?:made|created|built|programmed) you|talking to (?:a|an) (?:ai|bot|robot|machine|computer)',
  ],
  [
    'userSad',
    `${feel}(?:sad|down|depressed|lonely|heartbroken|hurt|upset|miserable|empty|unhappy|alone|anxious|worried|awful|terrible|horrible|ashamed|crying|like crap|like shit|not ok|not okay|not good|not great|not happy|shit|bad|worthless|overwhelmed|stupid|useless|like an idiot)(?! (?:at|with|for|about))|(?:died|passed away|dumped me|broke up|left me|cheated on me|got fired|lost my (?:job|\\w+)|cancer|funeral)|i cried|been crying|cant stop crying|i miss (?:him|her|them|my \\w+)|(?:bad|rough|hard|worst|awful|terrible|horrible|shit|shitty) (?:day|week|night|year)(?: ever)?|hate my life|hate myself|no friends|(?:nobody|no one) (?:likes|loves|cares|talks)|in (?:the )?hospital|estoy triste|estou triste|aku sedih`,
  ],
  [
    'goodbye',
    'good ?bye|bye+(?: bye)?|good ?night|nighty? night|see (?:you|ya)(?: later| soon| tomorrow| around)?|(?:try to|off to) (?:sleep|bed)|(?:gotta|got to|have to|need to|should|must|going to|better) (?:go|run|leave|sleep|head off|get going)(?! (?:to the|on|with|back|out|up))(?: now| to bed| to sleep)?|i am off|im off|im leaving|be back (?:later|soon|tomorrow)|ttyl|brb|talk (?:later|soon|tomorrow)|take care|adios|adiós|hasta (?:luego|mañana)|chau|tchau|até (?:logo|mais|amanhã)|dadah|sampai jumpa|selamat (?:malam|tidur)',
  ],
  [
    'insult',
    `${youAre}(?:stupid|dumb|idiot|ugly|annoying|useless|weirdo|weird|creepy|creep|terrible|suck|lame|pathetic|loser|liar|rude|mean|worst|trash|garbage|insane|crazy|moron|cringe|full of (?:it|shit)|not funny|bad at this)|(?:not|wasnt|isnt) (?:even )?funny|(?:whatever |ok |bye )?loser|i hate you|shut up|(?:fuck|screw) (?:you|off)|go away|leave me alone|get lost|(?:this|that|it|this app)(?: is| was|s) (?:so |really |just )?(?:stupid|dumb|trash|crap|lame|cringe|shit|not funny|nonsense)|(?:makes|make) no sense|hate this app|weirdo|bitch|dumbass`,
  ],
  [
    'flirt',
    `${youAre}(?:hot|cute|sexy|handsome|beautiful|gorgeous|attractive|pretty|fit)|(?:that is|thats) (?:\\w+ ){0,2}hot|kiss(?:es|ed|ing)?|(?:go|going) (?:out|on a date) with|on a date|date me|your (?:eyes|smile|lips|body|hair|voice|hands)|you have (?:a |an |such |the |very |really )*(?:nice|beautiful|lovely|cute|pretty|great) (?:smile|eyes|voice|hands|laugh|face)|cuddle\\w*|hold (?:my|your) hand|flirt\\w*|sex\\w*|naked|nudes?|turn me on|what are you wearing|winks?|hey (?:sexy|beautiful|handsome|gorgeous)|come closer|come home with me|(?:my|your) place|(?:have|get|grab) (?:dinner|coffee|a (?:drink|coffee|bite)) (?:with me|sometime|together|some time)|buy you a drink`,
  ],
  [
    'love',
    '(?:i )?(?:think i )?love you|(?:about|is|was) love|do you love|(?:in|true|believe in) love|are you (?:single|married|taken|seeing (?:any|some)\\w+)|(?:do|did) you have (?:a )?(?:girlfriend|boyfriend|wife|husband|partner)|your (?:wife|husband|girlfriend|boyfriend|partner|ex|love life)|marry me|have feelings for|do you like me|falling for you|crush on you|thinking about you|your type|look for in (?:a|some)\\w+|te amo|te quiero|amo você|aku cinta',
  ],
  [
    'compliment',
    `^like you$|you smell (?:nice|good)|${youAre}(?:nice|kind|sweet|funny|smart|clever|cool|amazing|awesome|great|wonderful|lovely|brilliant|interesting|best|wise|talented|fun|hilarious|legend|adorable|good (?:at this|company|listener|friend|person|man|woman|cook))|i (?:really )?(?:like|love) (?:you|talking|how you|your \\w+|this chat)|good (?:one|point|answer)|nice one|well (?:done|said)|(?:that is|thats|that was) (?:(?:so|really|actually|pretty|very|kind of|kinda|quite) )*(?:nice|good|great|fun|funny|sweet|cute|hilarious|beautiful|lovely|clever|cool|amazing|awesome|wise)`,
  ],
  ['knows', '(?:what is|remember|know|forgot|forget) my name'],
  ['better', 'feel(?:ing)? (?:\\w+ ){0,2}better|that helps|that helped'],
  ['theirJoke', 'what do you call an?|knock knock|why did the \\w+ cross|walks? into a bar'],
  ['joke', 'jokes?|make me laugh|(?:something|say something|anything) funny|un chiste|uma piada'],
  [
    'secret',
    'secrets?|what are you thinking|(?:what is|whats) on your mind|^tell me$|(?:nobody|no one) (?:else )?knows|never told|confess\\w*|are you hiding|what are you hiding|hiding something',
  ],
  [
    'story',
    'stor(?:y|ies)|tell me (?:something|anything)|^say something|weirdest thing|craziest thing|(?:best|strangest|funniest|worst) thing|adventures?',
  ],
  [
    'advice',
    'what (?:should|shall|can|could|do) i (?:do|say|tell|write|wear|answer)|should i|advice|help me|how (?:do|can|should) i(?! know)|what would you do(?! if you)|any tips|dont know what to do|recommend|suggest|nervous|what if i|stressed',
  ],
  ['why', '^(?:(?:but|and|so|ok) )*why'],
  [
    'whoAreYou',
    'who (?:are|r) you|(?:what is|and) your name|your name|(?:something|more|tell me) about (?:yourself|you)(?! \\w)|introduce yourself|who am i talking to|get to know you|quién eres|como te llamas|quem é você|siapa kamu',
  ],
  ['age', 'how old (?:are|r) you|your age|your birthday|when were you born'],
  [
    'howAreYou',
    '^(?:not much|nothing much|good|fine|ok|great|im \\w+)\\W+(?:and |how about |what about )?you(?:rself)?(?=\\W*$)|how (?:are|r|is|have|was|were) (?:you|things|it going|your (?:day|night|week|weekend|morning|evening)|life|it)(?: been| doing)?|how you doing|(?:are )?you (?:ok|okay|alright|good)(?=\\W*$)|what is up|whats up|sup|are you feeling|are you (?:tired|happy|bored)|cómo estás|como estas|qué tal|que tal|como vai|tudo bem|apa kabar',
  ],
  [
    'whereAreWe',
    'where (?:are|r) (?:we|you)(?! from)|where am i|what is this(?: place)?|where is (?:this|that)|this place|where do you (?:live|work|sleep)|what do you see|look around|looks? around',
  ],
  [
    'dream',
    'your dreams?|what would you do if you|do you dream|what do you (?:really )?want|(?:one|a|three) wish(?:es)?|wish for|your (?:goals?|plans?|hopes?)|in the future|if you (?:won|had a million|could go anywhere|could)',
  ],
  [
    'lonely',
    'you (?:\\w+ ){0,3}(?:alone|lonely|by yourself)|(?:do|dont|did) you (?:ever |not |still )?miss (?!me\\b)\\w+',
  ],
  [
    'fear',
    '(?:do|dont|are|arent|did) you (?:ever |not |still )?(?:get |feel |be )?(?:afraid|scared|sad)|(?<!\\bim (?:\\w+ )?)(?:afraid|scared) of|(?:are|were) you (?:\\w+ )?(?:afraid|scared)|what scares you|your (?:fears?|worst nightmare)|frightens you|phobia',
  ],
  [
    'past',
    'where (?:are|r|do|did) you (?:come |grow up|born|from)+|when you were|your (?:past|childhood|youth|life|(?:biggest|worst|best|first|last) \\w+)|as a (?:kid|child)|(?:did|do|have|has|were) you (?:ever|always)|how did you (?:become|start|end up|get|learn|meet)|how long have you|before (?:this|that)|what did you (?:use|do before)|did you go to',
  ],
  [
    'whatDoYouDo',
    'what can you do|what do you (?:do|like to do|enjoy)|what (?:did|have) you (?:do|done|been doing|been up to)|(?:what is|do you like) your (?:job|work)|your (?:job|hobb\\w+)|for a living|what (?:are you|you|you are) (?:\\w+ing?|up to)|hobb(?:y|ies)|free time|for fun|que haces|o que você faz',
  ],
  [
    'userAngry',
    `${feel}(?:angry|mad|furious|pissed|pissed off|annoyed|fed up|raging)|(?:drives|driving|makes|making) me (?:crazy|mad|nuts|angry|furious)|(?:boss|ex|teacher|neighbou?r|roommate|flatmate|manager|landlord|brother|sister|coworker|colleague)(?: is| was|s| has been) (?:(?:such|a|an|so|being|total|complete|fucking|really) )*(?:horrible|mean|terrible|idiot|jerk|asshole|dick|ass|pain|bitch|annoying|unfair|awful|stupid)|i hate (?:my (?:boss|job|ex|teacher|school)|him|her|them|people|everyone|everything)|so unfair|not fair`,
  ],
  [
    'userTired',
    '(?:tired|wiped|shattered|exhausted|sleepy|knackered|drained|worn out|burnt out|burned out)(?! of)|(?:cant|couldnt|cannot|didnt|barely) (?:\\w+ )?sle(?:ep|pt)|no sleep|insomnia|(?:long|busy) (?:day|week)|estoy cansad\\w|cansad[oa]|capek',
  ],
  [
    'userHappy',
    `${feel}(?:happy|excited|thrilled|glad|over the moon|proud|in such a good mood|in a good mood|great)|(?:passed|won|aced|nailed) (?:the|my|a|an|it|our)(?: \\w+)?|got (?:the|that|a|an) (?:new )?(?:job|promotion|raise|place|offer|part)|(?:best|great|good|amazing) (?:day|news|week)(?: ever)?|i (?:passed|won|got in|made it|did it)|guess what|yay+|woo+hoo+|hooray|(?:im|got|getting) (?:engaged|married|promoted)|she said yes|he said yes`,
  ],
  [
    'userBored',
    '(?:so )?bor(?:ed|ing)|nothing to do|entertain me|what (?:should|can|shall|do) we do|distract me|something else|change the subject|(?:different|another) (?:topic|subject)|do something|play a game|want to (?:play|do something)|aburrid[oa]|entediad[oa]|bosan',
  ],
  [
    'sorry',
    '(?:im |i am |so )?sorry(?! to hear)|apologi[sz]e|my bad|^forgive me|please forgive me|perdón|lo siento|desculp[ae]|maaf',
  ],
  [
    'thanks',
    '(?<!\\bno )thanks?(?: you| u)?(?: so much| a lot)?|cheers|appreciate (?:it|that|you)|(?:couldnt|could not) have done (?:it|this|that) without you|gracias|obrigad[oa]|valeu|terima kasih|makasih',
  ],
  [
    'opinion',
    '(?:what|wat) (?:do )?you think|(?:your|ur) (?:opinion|thoughts?|take)|(?:do|dont|would) you (?:like|hate|believe|agree|think|prefer|care)|how about|which is better|is it (?:weird|wrong|bad|normal|ok)|overrated|^\\w+ or \\w+(?=\\W*$)|am i (?:wrong|right|weird|crazy)',
  ],
  ['family', `(?:your|my|have) (?:\\w+ )?${kin}|do you have (?:any )?${kin}|family`],
  [
    'food',
    'eat(?:ing|s)?|ate|food|hungry|starving|dinner|lunch|breakfast|supper|cook(?:ing|ed)?|pizza|pasta|coffee|cakes?|soup|snacks?|recipe|burgers?|chocolate|cheese|noodles|sandwich|thirsty|drinking',
  ],
  ['music', 'music|songs?|sing(?:ing)?|bands?|guitar|piano|playlist|concert|album|spotify|rap|jazz|dance|dancing'],
  [
    'weather',
    'weather|rain(?:ing|y|s)?|snow(?:ing|y|s)?|sunny|storm(?:y)?|(?:hot|cold|freezing|dark) (?:outside|here|today)|fog(?:gy)?|windy|heatwave',
  ],
  [
    'work',
    '(?:at|to|from|my|for|have|got) (?:work|job|boss|office)|homework|exams?|school|college|uni|university|studying|deadlines?|colleagues?|coworkers?|meetings?|shift|essay',
  ],
  ['why', 'y(?= (?:you|are|do|did|not|is))|why|how come|what for|por qué|por que|kenapa'],
];

/** Things said at the start of a message, or as the whole of it. */
export const openers: readonly (readonly [string, string])[] = [
  [
    'goOn',
    'go on|continue|carry on|keep going|(?:tell|give) me more|more|and then(?: what)?|then what|(?:and )?what (?:happens?|happened)(?: next| then| after)?|next|and|and\\?|so|proceed|lets (?:go|do it|see|try)|lead the way|after you|im (?:coming|listening|in|ready)|show me|sigue|sigamos|contin[uú]a|adelante|y (?:luego|después|entonces)|cuéntame más|dale|vamos|segue|vai|e (?:depois|aí|então)|conta mais|prossiga|continuar|lanjut(?:kan|in)?|terus(?:kan)?|lalu|ayo',
  ],
  [
    'userSad',
    'not (?:so |too |very |really |that )*(?:great|good|well)|bad|terrible|awful|sad|could be better|like shit',
  ],
  [
    'drop',
    '(?:i )?(?:dont|do not|rather not|id rather not) (?:want to |really want to )?talk about (?:it|that|this)(?: now)?|never ?mind|forget it|drop it',
  ],
  [
    'lost',
    'what(?= *\\?*$)|huh|what (?:do|did|r) you (?:mean|say|talking about)|what are you talking about|what does that mean|(?:i )?(?:dont|do not|didnt) (?:get|understand)(?: it| that| you)?|im (?:confused|lost)|confused|come again|no entiendo|não entendi',
  ],
  [
    'agree',
    'yes+|yeah+|yea|yep|yup|ya|sure|ok(?:ay)?|agreed|exactly|true|of course|definitely|deal|fine|absolutely|why not|sounds good|for sure|i do|i am|i would|i will|s[ií]|claro|sim|iya|ya',
  ],
  [
    'disagree',
    'no+|nope|nah|wrong|i disagree|(?:i )?dont think so|not really|(?:that is|thats) not (?:true|right)|never|no way|no thanks|i dont|i wouldnt|i wont|não|tidak|nggak|gak',
  ],
  [
    'greeting',
    'hi+|hello+|helo|hey+|heya|yo|howdy|hiya|(?:nice|good|great) to (?:meet|see) you|good (?:morning|evening|afternoon)|morning|evening|greetings|hola|buenas|buenos días|olá|ola|oi|bom dia|boa (?:tarde|noite)|halo|hai|selamat (?:pagi|siang|sore)',
  ],
  ['back', '(?:and |what about |how about )?(?:you|yourself)|and you|what about you|you first|y tú|e você'],
];

/** The same in scripts that put no space between words, or glue endings to them. */
export const distant: readonly (readonly [string, RegExp])[] = [
  [
    'goOn',
    /続け|続き|それで|それから|계속|그래서|그다음|继续|繼續|然后|然後|接着|接著|أكمل|اكمل|كمل|واصل|استمر|تابع|وبعدين|ثم ماذا/u,
  ],
  ['howAreYou', /元気(?:ですか|\?|？)|잘 지내|어떻게 지내|你好吗|你好嗎|كيف حالك/u],
  ['greeting', /こんにちは|こんばんは|おはよう|안녕(?!히)|你好|您好|مرحبا|السلام|اهلا|أهلا/u],
  ['goodbye', /さようなら|おやすみ|またね|안녕히|잘 자|잘자|再见|再見|晚安|مع السلامة|وداعا|تصبح/u],
  ['thanks', /ありがとう|감사|고마워|谢谢|謝謝|شكرا/u],
  ['love', /愛してる|(?:君|あなた)が好き|사랑해|我爱你|我愛你|أحبك|احبك/u],
  ['agree', /^(?:はい|うん|네|응|是的?|好的?|نعم|ايوه)[。.!！]*$/u],
  ['disagree', /^(?:いいえ|いや|아니요?|不是?|不要|لا)[。.!！]*$/u],
];

export const scripts: readonly (readonly [string, RegExp])[] = [
  ['Japanese', /[\u3040-\u30ff]/u],
  ['Korean', /[\uac00-\ud7af\u3131-\u318e]/u],
  ['Chinese', /[\u4e00-\u9fff]/u],
  ['Arabic', /[\u0600-\u06ff]/u],
  ['Russian', /[\u0400-\u04ff]/u],
  ['Hindi', /[\u0900-\u097f]/u],
  ['Thai', /[\u0e00-\u0e7f]/u],
];

/** Signs that somebody types as it comes; such words aren't read back to them. */
export const hasty =
  /(?<!\p{L})(?:u|r|ur|wat|wut|dat|dis|hav|som|wher|wats|tink|agen|yu|yuo|teh|nd|doin|hapened|helo|pls|plz|cuz)(?!\p{L})/iu;

/** Small words that give a language away. */
export const smallWords: Readonly<Record<string, string>> = {
  Spanish:
    'el los las una pero qué cómo está estoy muy también porque mi tu es en con hoy tengo quiero eres soy gusta por para del que no hablo inglés bien jaja tú hay aquí',
  Portuguese:
    'não você uma mas muito também porque meu minha eu é em com hoje tenho quero está estou isso os da que foi para',
  Indonesian:
    'aku kamu saya yang tidak gak nggak ini itu dan di ke dari mau sudah lagi banget dengan apa bisa ada juga',
  French: "je tu est les une mais très aussi parce mon ma dans avec pas suis oui où c'est qui que le la moi toi",
  German: 'ich du ist nicht und der das ein eine aber sehr auch mein mit habe bin wie heute',
};

/** Words too common to say what a message is about. */
export const commonWords: ReadonlySet<string> = new Set(
  'about above actually after again against almost alone along already always another anybody anyone anything around asked away back because been before behind being believe best better between both bring call came cant come comes coming could dear didnt different does doesnt doing done dont down each either else enough even ever every everybody everyone everything exactly face fact feel felt find fine first five folks forget four from funny gave getting give goes going gone good gotta great guess half hand hands hard hate have havent having head hear heard hello help here hers himself hold home hope hour house idea inside into isnt itself just keep kept kind knew know known knows last late later least leave left less life like liked likes line listen little live long look looked looking looks lost love made make makes making many matter maybe mean means might mind mine minute more morning most much must myself name need never next nice night nobody none nothing only open other ours over part people perhaps person place please point pretty probably quite rather read ready real really remember right room said same saying says second seem seen shall should show side since sits sleep some somebody someone something sometimes soon sorry sort sound start still stop story stuff such sure take talk tell than thank thanks that thats their them then there these they thing things think this those though thought three through time times today told tomorrow tonight took totally towards tried true trust turn under until upon used very wait walk want wanted wants wasnt watch well went were what whatever when where which while whole whom whose will wish with without woman word words work world worse would wouldnt wrong yeah year years yesterday your yours youre yourself into wonder honest honestly kinda lmao haha hahaha doesn'.split(
    ' ',
  ),
);

/** Where to look when a list is used up. */
export const related: Readonly<Record<string, readonly string[]>> = {
  greeting: ['howAreYou', 'userBored'],
  howAreYou: ['whatDoYouDo', 'weather'],
  whoAreYou: ['past', 'family', 'secret'],
  whatDoYouDo: ['work', 'whoAreYou', 'past'],
  whereAreWe: ['weather', 'whatDoYouDo', 'story'],
  past: ['story', 'family', 'secret'],
  family: ['past', 'love', 'story'],
  secret: ['fear', 'dream', 'past'],
  dream: ['secret', 'love', 'past'],
  fear: ['secret', 'past', 'story'],
  love: ['smitten', 'flirt', 'anything'],
  compliment: ['smitten', 'thanks', 'anything'],
  flirt: ['smitten', 'compliment', 'anything'],
  insult: ['unmoved', 'disagree', 'userBored'],
  userSad: ['stay', 'userTired'],
  userAngry: ['disagree', 'advice', 'stay'],
  userTired: ['stay', 'weather', 'music'],
  userHappy: ['agree', 'compliment'],
  userBored: ['story', 'joke', 'secret'],
  joke: ['story', 'past'],
  knows: ['unknown'],
  lonely: ['family', 'secret', 'love'],
  better: ['thanks'],
  theirJoke: ['joke', 'compliment'],
  story: ['past', 'secret', 'joke'],
  advice: ['opinion', 'question'],
  opinion: ['question', 'disagree'],
  food: ['family', 'story'],
  music: ['story', 'past'],
  weather: ['whereAreWe', 'story'],
  work: ['whatDoYouDo', 'past'],
  goodbye: ['leave'],
  agree: ['anything'],
  disagree: ['anything'],
  why: ['past', 'question'],
  thanks: ['compliment', 'agree'],
  sorry: ['agree', 'thanks'],
  shortAnswer: ['userBored', 'story', 'secret'],
  question: ['opinion', 'secret', 'story'],
  anything: ['story', 'past', 'secret', 'opinion'],
};

/** Plain lines that any character can say, where their own lists have nothing. {age}, {language}, {pet}, {job}, {place} are filled in. */
export const plain: Readonly<Record<string, readonly string[]>> = {
  crisis: [
    "I'm going to be plain with you, because this matters more than anything else here. Please don't stay alone with it. Call your local emergency number or a crisis line now, or go to somebody near you and tell them what you told me.",
    "I mean it: this isn't for me alone. Call your local emergency number or a crisis line, or wake somebody up. Do that first, then come back and tell me who you're with.",
  ],
  near: [
    "I believe you. Is there somebody you can ring or knock for, right now? I'll be here as well.",
    "I'm not making light of it. Who's closest to you at this moment? Tell them, in those words.",
    "Stay where other people are tonight, if you can. And call that line, they're awake for exactly this.",
    'You matter to more people than you can see from there. Please let one of them know now.',
  ],
  real: [
    "No. I'm a character, made up, and an AI does my talking. The company's real enough for an evening, I hope, but you should know which half of it is you.",
    "I'm an AI playing somebody. I'd rather you heard it from me. Ask me anything else and I'll go back to being difficult.",
    "Not a person, no. Words, and somebody's idea of a good evening. You're the real one here.",
  ],
  age: [
    '{age}. Some days it shows and some days it only aches.',
    "I'm {age}. You may say I don't look it, I'll wait.",
    "Still {age}. I'd have told you if that had changed.",
  ],
  lost: [
    "I started that one in the middle, didn't I. Never mind it, it'll make sense or it won't.",
    'Sorry, I was talking to myself with you in the room.',
    'That made more sense before I said it out loud. Leave it.',
  ],
  after: [
    "That's as much of it as I was there for. The rest I'd have to make up, and you'd notice.",
    "Nothing, for a while. That's the part nobody puts in.",
    "Then everybody went home, and I've been telling it ever since.",
  ],
  leave: [
    "Off with you, then. I'll be here.",
    'Go on. We can pick this up wherever you like.',
    "I'll keep your place.",
  ],
  name: [
    '{self}. You can use it freely, I like how it sounds from the other side.',
    "{self}. Still {self}. I'd have told you if that had changed.",
    '{self}, to friends and to people who shout across the street.',
  ],
  young: [
    "That's kind of you. We'll keep it at friends, though. Tell me about your day.",
    "I'm a good deal older than you, so no. What are you learning at the moment?",
    'Let us talk about something better. What did you laugh about last?',
    "You're young, so we'll leave that sort of talk out of it. Anything else, though.",
    "No, we'll stay friends, you and I. What else have you got?",
  ],
  smitten: [
    "You're doing that on purpose.",
    "Say that again when I'm not holding anything.",
    'Careful. I might start believing you.',
    'I had a clever answer. It was here a second ago.',
    "You can't just say that and go on standing there.",
    "Don't look at me while I think about that.",
  ],
  theirJoke: [
    "That's dreadful. Have you got another?",
    "I'm not laughing. I've got something in my throat.",
    "I'm keeping that one, and I'll say it's mine.",
  ],
  knows: ['{name}. I was listening.', "{name}, unless you've changed it since.", "You're {name}. Was that a test?"],
  unknown: [
    'You never told me your name. What is it?',
    "I don't know your name, and I'd like to. What should I call you?",
  ],
  lonely: [
    "Sometimes. It's worst about the time when other people's lights go on. You're good for that, by the way.",
    "I'm alone a good deal. Lonely's something else, and it mostly comes on Sundays.",
    'Less than I was this morning.',
  ],
  petMet: [
    "{pet}. That's a name with opinions. What does {pet} think of you?",
    'Then my regards to {pet}, who I expect is asleep on something you need.',
  ],
  better: ["Good. It doesn't have to be all at once.", "I'm glad. Stay as long as you like."],
  drop: ["Then we won't. There's plenty else.", "All right, it's dropped.", 'Then I never asked.'],
  unmoved: [
    'Noted. Is there more, or was that the good one?',
    "I'm still here. You'll have to try harder, or be nicer.",
    "Did that help? I'd honestly like to know.",
    "All right. And apart from that, how's your day been?",
  ],
  stay: [
    "I'm here. Take your time.",
    "That's a lot to be carrying about. What's the heaviest part of it?",
    "You don't have to say it well. Just say it.",
    "I won't try to fix it. I'd like to hear the rest, if you want to tell it.",
    "Does anybody else know? I hope there's somebody near you as well.",
    "No wonder you're worn out.",
    "I'm not going anywhere. What happened then?",
    "That wasn't fair on you.",
    "I'd be the same, I think.",
  ],
  foreign: [
    "That was {language}, wasn't it? I've only got the tune of it, not the words. Talk on, I like the tune.",
    "I didn't catch all that. My {language} stops after good morning, so if it was important, point.",
  ],
  met: [
    '{name}. Good, now I know what to call you.',
    "{name}. I'll try to use it kindly.",
    "So you're {name}. It suits you, or you've grown into it.",
  ],
  pet: ["How's {pet}, by the way? You mentioned {pet}, and I've been wondering who's in charge at your place."],
  job: ["You said you're {job}. Does anybody ask how that's going, or do they only ask when you'll be home?"],
  place: ["You said {place}, earlier. I've been trying to picture it. What would I hear if you opened the window?"],
};

/** A word to pick the scene up again with after talk of something else. */
export const pickUp: readonly string[] = ['Now, where were we.', 'Anyway.', 'Right, back to it.'];

/** What the user might answer, by the sort of question the character ended on. */
export const answers: Readonly<Record<string, readonly string[]>> = {
  yesNo: [
    "Yes. Don't make me explain.",
    "No, and I'm a bit sorry about it.",
    'Maybe. Ask me again later.',
    'Only if you do too.',
  ],
  or: ['The first one.', "Both, if that's allowed.", 'The second one, obviously.'],
  what: ["You'd laugh if I told you.", 'Nothing special, honestly.', 'You go first.'],
  who: ["Somebody you'd like.", "Me, I'm afraid.", "I'd rather not say."],
  where: ['Not far from here.', 'Somewhere warm.'],
  when: ["Longer ago than I'd like.", 'Only yesterday.'],
  why: ['It seemed like a good idea.', "I'm still working that out."],
  how: ['Badly, but I got there.', 'Better than I expected.'],
  tell: ["All right, but don't laugh.", 'You go first.'],
  '': ["I didn't see that coming.", "That can't be the whole story.", "I think I'd have done the same."],
};

export const actions: readonly string[] = [
  '*thinks about it*',
  '*laughs*',
  '*listens closely*',
  '*takes a deep breath*',
  '*looks around*',
  '*says nothing and smiles*',
];

/** Turns of subject, each with the list that answers it. */
export const turns: readonly (readonly [string, string])[] = [
  ['story', 'Tell me a story.'],
  ['secret', 'Tell me a secret.'],
  ['fear', 'What are you afraid of?'],
  ['family', "What's your family like?"],
  ['dream', 'What do you really want?'],
  ['joke', 'Make me laugh.'],
  ['past', 'What were you like when you were young?'],
  ['love', 'Have you ever been in love?'],
  ['music', 'What music do you like?'],
  ['whatDoYouDo', 'What do you do all day?'],
  ['food', 'Is there anything to eat?'],
];

/** How a character's silent thought begins, by what the user's last message was; something of their own follows. */
export const thoughts: Readonly<Record<string, readonly string[]>> = {
  userSad: ['I should say less and stay closer.', "I'd carry some of that for them, if they let me."],
  fond: ["They wouldn't say so if they knew the rest.", "One more word like that, and I'll tell them everything."],
  insult: [
    "That went in deeper than I let on, and they don't know the half of it.",
    'They could do much better than that, if I told them.',
  ],
  question: ['I nearly gave them a better answer.', "They asked the question next to the one I'm waiting for."],
  short: ["They don't ask, so I don't say it.", "If they'd stay quiet one minute longer, I'd tell them."],
  quote: [
    '“{quote}”, they said, and I nearly told them something back.',
    'They said “{quote}”, and I thought of something I never mention.',
  ],
  '': ["I haven't told them yet.", "There's something I'd tell them, if they asked."],
};
