/*
 * Builds an ordered table of patterns for what people say about themselves, each compiled once at
 * import through subject(), which demands that no letter or digit touches either end of a match.
 * Patterns overlap, so position matters to a reader that stops at the first match: "my cat is
 * sick" fits both petNews and theirPet, and the narrower one stands higher. Broad patterns belong
 * near the end, where aboutThem accepts nearly any message opening with he, she or they. The input
 * must already be normalised, since the patterns spell "dont" and "cant". Where a pattern has the
 * group `it`, that holds the word found, such as "cat".
 */
import { type Subject, subject } from './subject';

/**
 * Shared by petNews and theirPet, which both put it inside the group `it`, so an animal added here
 * reaches both. The inner group is non-capturing, which leaves `it` as the only capture. Plurals
 * are captured as typed: "my cats ran away" gives "cats". In theirPet a lookahead refuses "my cat
 * food". For "my dogs food" the engine also tries the shorter "dog", which gets past that
 * lookahead, but the boundary that subject() adds then fails on the "s", so there is still no
 * match.
 */
const animal =
  '(?:dogs?|cats?|hamsters?|parrots?|rabbits?|bunny|horses?|pupp(?:y|ies)|kittens?|birds?|fish|snakes?|turtles?|tortoises?|guinea pigs?|pets?)';
/**
 * Used by theirFamily, which allows up to two words before it and an optional "s" after the
 * captured word. Words listed here without their own plural therefore still match, and "my mums
 * car" gives `it` as "mum", while "my brothers" gives "brothers", because that "s" is taken inside
 * the group. Short words may stand before longer ones that begin the same way: for "my grandma"
 * the engine tries "gran" first, the end boundary from subject() fails on the "d", and it goes on
 * to "grandma". Without that boundary the order of this list would matter.
 */
const kin =
  '(?:brothers?|sisters?|siblings|mum|mother|dad|father|parents|gran|nan|grandma|grandmother|grandpa|grandad|grandfather|grandparents|uncle|aunt|auntie|cousins?|family|nephew|niece|twin)';
/**
 * Goes into theirJob straight after "i am a" and its variants, with no group around it there, so
 * the outer brackets must stay: without them the first bar would split the whole pattern and a
 * lone "doctor" would match. Up to two words may come before the trade, as in "i am a junior
 * software developer". The last three entries accept unlisted trades by their ending, with at
 * least three characters before it: "optician" passes as "opt" plus "ician", while "twist" has
 * only two before "ist". Backslashes are doubled because this is a string, not a regex literal.
 * Nothing here is captured, so the trade is not available as `it`.
 */
const trade =
  '(?:nurse|doctor|teacher|student|chef|cook|waiter|waitress|barista|driver|engineer|developer|programmer|designer|artist|writer|musician|lawyer|accountant|electrician|plumber|carpenter|builder|mechanic|farmer|baker|hairdresser|cleaner|cashier|manager|secretary|receptionist|librarian|pilot|soldier|police officer|cop|firefighter|paramedic|vet|dentist|therapist|psychologist|scientist|researcher|architect|photographer|journalist|translator|carer|social worker|salesman|salesperson|consultant|analyst|intern|apprentice|freelancer|gardener|florist|bartender|security guard|pharmacist|midwife|professor|actor|actress|dancer|singer|model|trainer|coach|housewife|stay at home \\w+|pensioner|\\w{3,}ist|\\w{3,}ician|\\w{3,}ologist)';

/** What people tell of their own lives, the most telling first. */
export const told: readonly Subject[] = [
  subject('savedMe', /you (?:just )?(?:saved|rescued|protected) (?:me|my life|us)/),
  subject(
    'guarded',
    /i (?:dont|do not|never|cant) (?:\w+ )?trust (?:easily|people|anyone|anybody|quickly)|trust issues/,
  ),
  subject('takeMe', /take me with you|let me come(?: with you)?|i am coming with you/),
  subject('closeCall', /that was (?:so |too |very )?close|we made it|phew+|we did it|we got away/),
  subject(
    'likesHere',
    /i (?:\w+ )?like it here|(?:it is|this is|this place is) (?:so |very |really |quite )?(?:nice|quiet|beautiful|cosy|cozy|peaceful|lovely|pretty|calm)(?: here)?(?= ?$)/,
  ),
  subject(
    'needsYou',
    /need (?:your |some )?(?:advice|help|opinion)|need to (?:talk|vent|tell (?:you|someone))|have a (?:problem|question)|want to tell you/,
  ),
  subject('chilly', /i am (?:\w+ )*(?:cold|freezing|wet|soaked)(?! (?:person|hearted))/),
  subject('cameOut', /i am (?:\w+ )?(?:gay|bi|bisexual|lesbian|trans|queer|non binary|asexual)|came out (?:to|as)/),
  subject(
    'treatment',
    /(?:my|a|the|see(?:ing)?) (?:therapist|psychologist|psychiatrist|counsell?or|therapy)|antidepressants|medication|meds|rehab|sober for/,
  ),
  subject(
    'theirEx',
    /(?:saw|met|ran into|bumped into|talked to|texted|called) my ex|my exe?s (?:birthday|wedding|party|new|place)|my ex (?:\w+ )*(?:texted|called|wrote|is|was|got|has|came|wants)/,
  ),
  subject(
    'lostHome',
    /(?:lost|losing) (?:my|our) (?:flat|house|home|apartment|place)|evicted|kicked (?:me )?out|homeless|sleeping (?:on|in) (?:my|a|the) (?:\w+ )?(?:couch|sofa|car|floor)/,
  ),
  subject(
    'mishap',
    /i (?:lost|forgot|dropped|spilled|spilt|broke|burned|burnt|cracked) (?:my|the|a|it|coffee|tea|water)|my (?:\w+ )?(?:broke down|is broken|died on me|got stolen|crashed)|locked (?:myself )?out/,
  ),
  subject('wantsHappy', /i (?:just |only )?want to be (?:happy|loved|ok|normal|free|better)/),
  subject('dreamtOfYou', /dream(?:ed|t)? (?:about|of) you|dream with you/),
  subject(
    'theirBoss',
    /my (?:\w+ )?(?<it>boss|manager|supervisor|coworkers?|colleagues?|team leader|landlord|teacher|professor|neighbou?rs?|flatmates?|roommates?|housemates?)(?: \w+){0,3} (?:(?:a|an|so|such|total|complete|absolute|real|really|always|fucking|the) )*(?:dick|idiot|jerk|asshole|ass|bitch|nightmare|pain|mean|unfair|annoying|horrible|terrible|awful|rude|useless|stupid|yell(?:s|ed|ing)|shout(?:s|ed|ing)|screamed|took|stole|blames?|blamed|hates?|ignored?|ignores|complain(?:s|ed)|fired|loud|toxic|micromanages)/,
  ),
  subject(
    'silence',
    /(?:havent|have not|didnt|dont|hasnt) (?:really )?(?:talked|spoken|seen each other|talk|speak|heard from \w+)(?: \w+){0,3} (?:in|for|since) \w+/,
  ),
  subject(
    'stoodUp',
    /(?:date|he|she|they|friends?|guy|girl) (?:\w+ )?(?:cancel\w*|bailed|flaked|stood me up|didnt (?:show|come|turn up)|never (?:came|showed|turned up))|stood up(?= ?$| by)|cancel\w* on me/,
  ),
  subject(
    'wronged',
    /(?:he|she|they|someone|somebody) (?:\w+ )?(?:took (?:all )?(?:the )?credit|lied to me|stole|laughed at me|yelled at me|shouted at me|ignored me|blamed me|used me|embarrassed me|humiliated me|insulted me|bullied me|made fun of me|left me on (?:read|seen)|forgot my birthday|said (?:i was|i am))|i (?:wasnt|was not|am not|didnt get) invited|left (?:me )?out|without (?:me|telling me)|nobody (?:came|showed up|told me|asked me)/,
  ),
  subject(
    'frozen',
    /my (?:mind|head) went blank|forgot (?:everything|what to say|my lines|my words)|i (?:just |only )?(?:stood there|froze|said nothing|didnt say anything|couldnt (?:say anything|speak|move)|didnt know what to (?:say|do)|ran away|walked (?:out|away))/,
  ),
  subject(
    'undecided',
    /(?:dont|do not) know (?:what|how|if|whether|where|who|why)|(?:cant|cannot) decide|torn between|not sure (?:if|what|whether|about)|what else i would/,
  ),
  subject(
    'quitting',
    /(?:quit(?:ting)?|leave|leaving|hate|change|changing|sick of|tired of|stuck in) (?:my |this |the )(?:\w+ )?job|hand(?:ing|ed)? in my notice|resign(?:ed|ing)?|new career|i quit(?= ?$)|dont want to work there/,
  ),
  subject(
    'jobHunt',
    /job interview|interview (?:tomorrow|today|on|next|at|for)|(?:have|got|had) an? (?:job )?interview|applied for|applying for|looking for (?:a )?(?:new )?(?:job|work)|unemployed|laid off|made redundant|between jobs|no job/,
  ),
  subject('forgotDay', /i forgot (?:our|my|his|her|their|\w+s) (?:anniversary|birthday|wedding|name|appointment)/),
  subject('luck', /wish me luck|cross your fingers|fingers crossed/),
  subject(
    'failed',
    /i (?:\w+ )?(?:failed|flunked|lost (?:the|my) (?:game|match|race|bet)|messed (?:it )?up|screwed (?:it )?up|didnt (?:pass|get (?:it|in|the job))|got rejected|made a (?:stupid |big )?mistake)/,
  ),
  subject('keepsIt', /i wont tell|secrets? (?:is |are )?safe|lips are sealed|between us/),
  subject(
    'howItWent',
    /^(?:it|everything|the \w+|all) (?:went|was) (?:\w+ )?(?:ok|fine|well|good|great|alright|bad|badly|awful|terrible|amazing|nice|weird|awkward|boring|fun|hard)(?: i (?:guess|think))?/,
  ),
  subject(
    'stillHung',
    /i (?:\w+ )?(?:still|always|keep) (?:\w+ )?(?:check(?:ing)?|look(?:ing)? at|think(?:ing)? (?:about|of)|love|miss|dream(?:ing)? (?:about|of)|stalk(?:ing)?) (?:his|her|him|their|them|my ex)/,
  ),
  subject(
    'exam',
    /(?:exams?|tests?|finals|midterms?|driving test|presentation|deadline)(?= ?$| is| are| on| tomorrow| next| this| today| in| and| coming| due| season)|i (?:failed|flunked)|(?:have|got) (?:an? |my )?(?:\w+ )?(?:exams?|tests?|finals|presentation|essay|deadline)/,
  ),
  subject(
    'study',
    /i (?:am )?(?:study(?:ing)?|go(?:ing)? to (?:uni|college|school|university)|do(?:ing)? (?:my )?(?:homework|a degree|a course|a phd|my masters|my thesis))|i am (?:in|at) (?:uni|college|university|school)|homework|my (?:thesis|essay|degree|course|classes)|learning (?:\w+)/,
  ),
  subject(
    'nights',
    /night shifts?|work(?:ing)? (?:nights|late|weekends|overtime|double shifts|\w+ hours)|on (?:nights|shift)|long shift|double shift|12 hour/,
  ),
  subject(
    'theirJob',
    new RegExp(
      `i (?:am|work as|became|used to be|was) an? (?:\\w+ ){0,2}?${trade}|i work(?: \\w+)? (?:in|at|for|with|on|from) \\w+|(?:just )?(?:got (?:home|back)|finished|back|home) from work|my (?:job|work|shift)|i do (?:construction|sales|marketing|it support|logistics|admin)|at work|work was|i have work`,
    ),
  ),
  subject(
    'money',
    /i am (?:\w+ )?(?:broke|skint|poor|in debt)|cant afford|(?:my|the) (?:rent|bills?|debts?|mortgage)|no money|short of money|need money|pays the bills|too expensive/,
  ),
  subject(
    'crush',
    /(?:i (?:\w+ )?(?:like|love|fancy|met|fell for)|dating|seeing|texting|talking to) (?:(?:this|a|some) (?:cute |nice |new |really )*(?:guy|girl|boy|man|woman|person|one)|someone|somebody)|my crush|(?:have|had|got) a (?:crush|date)|(?:first|second|third) date|(?:he|she) (?:\w+ )?(?:texted|kissed|asked me out|likes me|laughed at my jokes|had a (?:nice|good|great) time|wants to (?:meet|see me)|smiled at me|liked my|replied|wont text|hasnt (?:texted|replied))|tinder|bumble|hinge|dating app/,
  ),
  subject(
    'quarrel',
    /(?:had a|big|we|always|keep|are|and i) (?:\w+ )?(?:fight|fights|fought|argument|arguing|argue|fighting|row)(?: with)?|i (?:said|told (?:him|her|them)) (?:something|some) (?:awful|horrible|mean|stupid|terrible)(?: things?)?|(?:is|are) (?:not talking|ignoring me|mad at me|angry with me|not speaking)|(?:wont|doesnt|didnt) (?:talk|speak|listen|text) (?:to )?me|stopped talking to me/,
  ),
  subject(
    'theirKids',
    /(?:my|have|got|a|our|with) (?:\w+ ){0,3}?(?:kids?|children|son|sons|daughters?|baby|toddler|little one|twins|stepson|stepdaughter)(?! myself)|(?:i am|as) a (?:single )?(?:mum|dad|parent|mother|father)/,
  ),
  subject(
    'theirPartner',
    /my (?:\w+ )?(?<it>boyfriend|girlfriend|wife|husband|partner|fiancee?|other half|missus)|(?:have|got) a (?:wife|husband|boyfriend|girlfriend|partner)|i am (?:\w+ )?(?:married|engaged|in a relationship|taken)/,
  ),
  subject(
    'single',
    /i am (?:\w+ )?(?:single|divorced|widowed)|dont have a (?:boyfriend|girlfriend|partner)|never (?:had a (?:boyfriend|girlfriend)|been in love)/,
  ),
  subject(
    'petNews',
    new RegExp(
      `my (?:\\w+ )?(?<it>${animal})(?: \\w+){0,3} (?:sick|ill|lost|missing|ran away|hurt|at the vet|old|bit|ate|threw up|escaped|wont eat|is limping)`,
    ),
  ),
  subject(
    'theirPet',
    new RegExp(
      `(?:my|i have|i got|we have|we got|i own|got|have|a) (?:\\w+ ){0,3}?(?<it>${animal})(?! (?:food|person|people|tank|shelter|show|video))`,
    ),
  ),
  subject(
    'theirMove',
    /(?:i|we) (?:\w+ )?(?:moved|moving|are moving|am moving) (?:to|out|in|house|away|abroad|back)|new (?:flat|apartment|house|place|city)/,
  ),
  subject('birthday', /(?:it is )?my birthday|i turn(?:ed)? \d+|i am turning \d+|birthday (?:party|cake)/),
  subject(
    'ill',
    /i am (?:\w+ )?(?:sick|ill|unwell|poorly)|(?:feel|feeling) (?:\w+ )?(?:sick|ill|dizzy|unwell)|i (?:have|got|caught) (?:a |the )?(?:\w+ )?(?:cold|flu|fever|cough|headache|migraine|covid|stomach ache|toothache|hangover|sore throat|period|cramps|asthma|diabetes|allerg\w+|motion sick\w*|seasick)|i am allergic|hung ?over|my (?:head|back|stomach|tooth|throat|leg|foot|knee|arm|neck) (?:hurts|is killing me|aches)|(?:headache|migraine)/,
  ),
  subject(
    'hurtMyself',
    /i (?:broke|cut|burn(?:ed|t)|twisted|hurt|sprained|hit|stubbed) (?:myself (?:shaving|cooking)|my (?!heart|own|promise|hair|phone)\w+)|(?:bit|stung|kicked|scratched) me|i fell (?:off|down|over)/,
  ),
  subject(
    'sleepless',
    /(?:cant|couldnt|cannot|didnt|barely|hardly) (?:\w+ )?(?:sleep|slept)|no sleep|insomnia|(?:still|wide) awake|awake (?:all|since)|up all night|woke up (?:at|too)|slept (?:badly|terribly|like shit)|only slept/,
  ),
  subject(
    'userTired',
    /(?:tired|yawning|falling asleep|wiped|shattered|exhausted|sleepy|knackered|drained|worn out)(?! of)|(?:long|busy) (?:day|week)|killing me|need (?:a )?(?:sleep|nap|break|holiday|rest)/,
  ),
  subject('dreamt', /i (?:had|have|keep having) (?:a |an |the )?(?:\w+ )*(?:dreams?|nightmares?)|i dream(?:t|ed)/),
  subject('hungry', /i am (?:\w+ )?(?:hungry|starving|peckish)|havent eaten|need food|hungry/),
  subject(
    'cooking',
    /i (?:am |just |\w+ )?(?:cook(?:ed|ing)?|bak(?:e|ed|ing)|made|making) (?:\w+ )*(?:pizza|pasta|cake|cookies|bread|soup|dinner|lunch|breakfast|curry|rice|noodles|pie|stew|pancakes|eggs|food)|love cooking|i cook/,
  ),
  subject(
    'ate',
    /i (?:\w+ )?(?:ate|had|ordered|am eating|am having|eat|drank|am drinking) (?:\w+ )*(?:pizza|pasta|burgers?|sushi|cakes?|soup|salad|noodles|ramen|tacos?|rice|chicken|steak|sandwich|toast|cereal|ice cream|chocolate|crisps|chips|fries|leftovers|curry|breakfast|lunch|dinner|coffee|tea|beer|wine)/,
  ),
  subject(
    'pizza',
    /^(?:\w+ )?(?<it>pizza|pasta|burgers?|sushi|cake|soup|salad|noodles|ramen|tacos|curry|steak|ice cream|chocolate|pancakes|toast|chips|fries|coffee|tea|beer|wine|chicken|rice)(?: then| please| probably| i guess| obviously| maybe| and \w+)*$/,
  ),
  subject(
    'training',
    /(?:gym|work(?:ed|ing)? out|workout|leg day|marathon|yoga|pilates)|i (?:\w+ )?(?:run|ran|jog|lift|box|cycle|swim|hike|climb|ski|surf|skate|play (?:football|soccer|basketball|tennis|volleyball|rugby|golf|hockey|cricket|badminton))|i (?:went|go|am going|like|love) (?:running|swimming|hiking|climbing|cycling|skiing|surfing)/,
  ),
  subject(
    'gaming',
    /(?:playing|play|played|finished|started|i love|into) (?:a |some |the |video )*(?:games?|gaming|minecraft|fortnite|roblox|valorant|league|zelda|pokemon|genshin|sims|fifa|elden ring|gta|chess|cards)|video games|gamer/,
  ),
  subject(
    'making',
    /i (?:\w+ )?(?:paint|draw|write|knit|sew|crochet|sing|dance|photograph|garden|build|code|act)(?:s|ing|ed)?(?= |$)(?! (?:up|down|back|to you|a lot of money))|i (?:play|am learning|learned) (?:the |a )?(?:guitar|piano|violin|drums|bass|flute|ukulele|cello|trumpet|sax\w*)|i am (?:writing|painting|drawing|knitting|making) (?:a|an|my|some)|my (?:novel|paintings?|drawings?|poems?|band|garden|photos)/,
  ),
  subject(
    'reading',
    /i (?:\w+ )*(?:reading|read|finished) (?:a|an|the|this|that|some|my|books?|manga|harry)|good book|love (?:books|reading)|bookworm/,
  ),
  subject(
    'watching',
    /(?:watch(?:ed|ing)?|binged?|binge watching|saw) (?:a|an|the|this|that|some|my|films?|tv|anime|netflix|youtube|series|shows?|football|\w+ on)|netflix|anime|k ?drama/,
  ),
  subject(
    'listening',
    /listen(?:ed|ing)? to (?!(?:me|you|him|her|them)\b)\w+|(?:a|the|this|my|that) (?:song|album|band|concert|playlist)|went to a (?:concert|gig|festival)/,
  ),
  subject(
    'travelled',
    /(?:i|we) (?:\w+ )?(?:went|flew|travel(?:l?ed)?|drove|am going|are going|am travelling|want to go|would go|would love to go|booked) to (?!bed|sleep|work|the (?:toilet|bathroom|shop|store|gym|doctor|dentist)|school|uni)\w+|(?:on|going on|need a|booked a|my) (?:holiday|vacation|trip|honeymoon)|(?:my|the) flight|airport/,
  ),
  subject(
    'commute',
    /(?:on|missed|waiting for|in) (?:the|my|a) (?:bus|train|tram|tube|metro|subway|car|taxi|plane)|(?:stuck in )?traffic|commut\w+|running late|i am (?:\w+ )?late/,
  ),
  subject(
    'itsLate',
    /it is (?:getting |so |really |very |already |like |almost )*(?:late|\d+ ?(?:am|pm)|\d+ in the morning|midnight)/,
  ),
  subject(
    'weatherThere',
    /(?:it is|it was|it has been) (?:\w+ )*(?:raining|rainy|snowing|sunny|hot|cold|freezing|windy|foggy|storming|stormy|pouring|dark|warm|boiling)(?: \w+){0,2}|i (?:love|like|hate) (?:the )?(?:rain|snow|summer|winter|autumn|storms|heat|cold|sun)/,
  ),
  subject('theirFamily', new RegExp(`(?:my|i have|i got|our) (?:\\w+ ){0,2}?(?<it>${kin})s?`)),
  subject(
    'theirFriend',
    /my (?:\w+ )?(?<it>best friend|friends?|bestie|mates?|classmates?|colleagues?|neighbou?rs?|roommates?|flatmates?|buddy)/,
  ),
  subject(
    'patient',
    /(?:an?|this|my|one|the) (?:\w+ )?(?<it>patient|customer|client|student|pupil|passenger|guest|kid|guy|woman|man|lady|stranger|old \w+) (?:\w+ )*(?:who|that|came|asked|said|told|kept|was|gave|started|today)/,
  ),
  subject(
    'theirStart',
    /when i was (?:a |little|young|small|\d+|in school|at school)|as a (?:kid|child|teenager)|i grew up|my childhood|back in school/,
  ),
  subject(
    'confessed',
    /i (?:once |\w+ly )?(?:stole|lied|cheated|broke into|snuck|sneaked|ran away|got arrested|pretended|skipped|crashed)|never told (?:anyone|anybody|this)|(?:nobody|no one) knows|i have a secret|to be honest i/,
  ),
  subject(
    'theirFear',
    /(?:i am|i have always been|i was) (?:\w+ )?(?:scared|afraid|terrified|frightened) (?:of|to|that)|(?:spiders|heights|the dark|clowns) (?:scare|freak|terrify)|my (?:biggest )?fear/,
  ),
  subject(
    'cantDoIt',
    /i am (?:\w+ )?(?:terrible|bad|awful|hopeless|not (?:\w+ )?good|useless|rubbish) (?:at|with|in)|i (?:cant|cannot) do (?:it|this|that|anything)|i keep failing|i am so slow|i suck at/,
  ),
  subject(
    'theirPlan',
    /i am (?:going to|planning|starting|thinking (?:of|about)|trying to|hoping to)|i (?:want|plan|hope|need|would like|have decided|decided|might|will|should|could|have) (?:to )?(?:\w+ )?(?:open|start|learn|buy|build|write|travel|move|become|try|get|make|go|visit|change|ask|tell|call|text|find|finish|study|save|quit|join)|(?:mine|my (?:dream|plan|goal)) is to|maybe (?:i (?:will|should|could|might)|open|start)|one day i/,
  ),
  subject(
    'theirOffer',
    /i would (?:\w+ ){1,4}(?:to|for|with) you|(?:^|ok |and |then |well )(?:i will|i can|i could|let me) (?:protect|bring|help|make|get|carry|do it|pay|cook|hold|fix|try|fetch|take it|go first|open|read|look)/,
  ),
  subject(
    'together',
    /(?:we should|we could|lets|we have to|can we|want to) (?:\w+ )?(?:do|go|meet|come|try|see|talk|get|make|dance|run|leave|sit|eat|drink|stay|look|find|watch|escape|open|follow|hide)/,
  ),
  subject(
    'theirDislike',
    /i (?:\w+ )?(?:hate|cant stand|dont like|dislike|despise) (?!(?:you|myself|my life|him|her|them|people|everyone|everything|it|that|this)\b)\w+/,
  ),
  subject(
    'theirLike',
    /i (?:\w+ )?(?:love|like|enjoy|adore) (?!(?:you|it|that|this|him|her|them|how|when|to (?:see|know|hear))\b)\w+|my favourite|i am (?:\w+ )?(?:into|obsessed with|addicted to)/,
  ),
  subject(
    'theirYouth',
    /^(?:i am )?(?:1[0-7])(?: years old| yo)?$|i am 1[0-7](?= ?$| years old$| btw| by the way| lol)/,
  ),
  subject(
    'theirPlace',
    /i live (?:in|on|with|near|above|by|at|alone)|i (?:grew up|was born|am from|come from|am) (?:in|from|near|at) (?!a |my |the (?:middle|bath|kitchen|mood)|love|bed|trouble|pain|work|home|school)\w+|^from \w+$/,
  ),
  subject(
    'aboutThem',
    /^(?:(?:and|but|so|yes|no|well|then|because|now|maybe|apparently|i think|i guess|plus) )*(?:he|she|they) \w+/,
  ),
];
