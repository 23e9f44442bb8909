/*
 * Recognises statements, as opposed to questions, through three tables of named patterns: grave or
 * intimate matters, then moods and attitudes towards the character, then brief replies. Most
 * patterns in the first two can hit in the middle of a sentence, whereas each one in the third is
 * tied to both ends, so "yes" is agreement but "yes but why" is not. That anchoring lets words as
 * common as "so", "more" and "what" be listed there without firing inside longer messages.
 * Overlaps are settled by position: "no way" fits both amazed and disagree, and amazed comes
 * first. Text is expected in lower case without apostrophes.
 */
import { type Subject, subject } from './subject';

/**
 * Opening of a sentence about one's own state, followed by any number of filler words, including
 * none. Each filler brings its own leading space, so a pattern using this must add exactly one
 * space before the mood: "i am still very sad" splits into "i am still very" and " sad". A filler
 * may also begin a listed phrase; in "i feel like crap" the engine first takes "like" as filler,
 * then gives it back to match "like crap". "not" is deliberately no filler here, since "i am not
 * sad" would then count as sad; negated moods such as "not ok" are listed whole.
 */
const feel =
  '(?:i am|i feel|i felt|i have been|i was|feeling|feel|been)(?: (?:so|really|very|just|a bit|kind of|pretty|super|feeling|quite|too|a little|still|all|getting|such|a|an|bit|well|like|honestly|lately|right now))*';
/**
 * Counterpart for remarks aimed at the character, shared by insult, flirt and compliment, so a new
 * filler widens all three. "you are really such a legend" passes over "really", "such" and "a" to
 * reach the compliment. "pretty" is both filler and praise: in "you are pretty funny" it is
 * skipped and compliment matches, while in "you are pretty" it is handed back to flirt, which
 * accepts it only at the end or before " and". "not" must stay out, or "you are not funny" would
 * read as praise. "you are kind of weird" fits insult and, through "kind", compliment too; insult
 * stands earlier.
 */
const you =
  '(?:you are|you look|you seem|you sound|your|you|are you)(?: (?:so|really|very|pretty|actually|quite|a|an|the|such|just|too|fucking|always|all|kind of|lowkey|being|my|damn|literally|one))*';

/** What weighs most, wherever it stands in a message: the weightiest first. */
export const heavy: readonly Subject[] = [
  subject(
    'explicit',
    /sex(?!es|tant|ton)\w*(?! and the)|nudes?|naked|horny|blow ?jobs?|(?:my|your|big|suck\w*|hard) (?:dick|cock)|dick pics?|pussy|tits|boobs?|fuck me|(?:want to|lets|can we|i would) fuck|sleep with (?:you|me)|take (?:off|your) (?:your )?(?:clothes|shirt|dress|pants|top)(?: off)?|make love|in bed with (?:you|me)|turn(?:s|ed)? me on|orgasm\w*|masturbat\w*|undress\w*|strip for me|moans?|gropes?|talk dirty|sext\w*/,
  ),
  subject(
    'real',
    /(?:are|is) (?:you|this) (?:(?:even|actually|really|just|a|an|some|like) )*(?:real|ai|bot|robot|human|machine|computer|program|chatbot|chat ?gpt|fake)(?: person| human)?|you are (?:(?:just|not|only|a|an|really|an? actual) )*(?:ai|bot|robot|program|real|chatbot|human|chat ?gpt)(?: person)?|who (?:made|created|built|programmed|wrote) you|talking to (?:a|an) (?:ai|bot|robot|machine|computer|real (?:person|human))|real person/,
  ),
  subject(
    'death',
    /(?:died|passed away|has passed|passed (?:last|this|on|two|in)|is dead|(?<!own |your )funeral|put (?:him|her|them|my \w+) (?:down|to sleep)|lost my (?:mum|dad|mother|father|parents|brother|sister|son|daughter|baby|gran\w*|nan|uncle|aunt|best friend|friend|husband|wife|dog|cat|partner))(?! of (?:laughter|boredom|embarrassment))/,
  ),
  subject(
    'fading',
    /(?:is |are )?forgetting (?:who|me|my name|everything|things)|doesnt (?:remember|recogni[sz]e) me|dementia|alzheimers?|is dying|(?:very|really|seriously|terminally) (?:ill|sick)|(?:has|have|got) (?:ms|als|parkinsons?|leuk\w+|a tumou?r)|in (?:a )?(?:coma|hospice)|stroke|heart attack/,
  ),
  subject(
    'parting',
    /dumped me|broke up|break ?up|breaking up|(?:he|she|ex|\w+friend|husband|wife|partner) left me|cheated on me|cheating on me|divorced?(?: me)?|getting (?:a )?divorced?|we split up|broke my heart|ghosted me|blocked me/,
  ),
  subject(
    'bullied',
    /bull(?:y|ies|ied|ying)|(?:they|everyone|everybody|people|kids|the (?:girls|boys|others)) (?:\w+ )?(?:laugh(?:ed|s|ing)? at|picks? on|picked on|hates?|makes? fun of|made fun of) me|dont want to go (?:to school|to work|back|there|tomorrow)/,
  ),
  subject(
    'alone',
    /i am (?:\w+ )?(?:lonely|all alone|alone)|feel(?:ing)? (?:\w+ )?(?:lonely|alone|left out)|(?:have|got) no (?:friends|one|body)|dont have (?:any )?friends|(?:nobody|no one) (?:likes|loves|cares|talks|wants|understands|texts|listens|asks)/,
  ),
  subject(
    'selfDoubt',
    new RegExp(
      `(?:maybe|i think) it is me$|(?:all )?my fault|wrong with me|hate myself|i hate (?:my (?:body|face|life|looks)|how i look)|${feel} (?:worthless|useless|stupid|ugly|a failure|a loser|an idiot|fat|not good enough|(?:like )?a burden|dumb|(?:like )?a mess|pathetic)|i (?:always )?(?:ruin|mess up|screw up|fuck up) everything|i am (?:never|not) (?:good|enough)(?: enough)?(?= ?$| for)`,
    ),
  ),
  subject(
    'userSad',
    new RegExp(
      `${feel} (?:sad|down|depressed|heartbroken|hurt|upset|miserable|empty|unhappy|awful|terrible|horrible|ashamed|crying(?! laughing| with| of)|like crap|like shit|not ok|not great|not good|not happy|shit|bad|numb|hopeless|lost|broken|low)(?! (?:at|with|for|about|in|on|again in|the))|got fired|lost my job|(?:has|have|got|with) cancer|i cried(?! (?:at|watching|laughing))|been crying|cant stop crying|i miss (?:him|her|them|my (?!bus|train|stop|alarm)\\w+)|(?:bad|rough|hard|worst|awful|terrible|horrible|shit|shitty|crap|tough) (?:day|week|night|month|year)(?: ever)?|(?:school|work|today|everything|it all) (?:was|is) (?:\\w+ )?(?:horrible|awful|terrible|hell|shit|the worst)|everything (?:sucks|is (?:shit|awful|terrible|going wrong))|life (?:sucks|is (?:hard|shit))|in (?:the )?hospital|i want to cry|not in a good place`,
    ),
  ),
  subject(
    'worried',
    new RegExp(
      `${feel} (?:anxious|worried|overwhelmed|stressed(?: out)?|panicking|freaking out|under pressure|burn(?:ed|t) out)(?! of)|panic attacks?|anxiety|so much (?:stress|pressure)|stressed|what if (?:i (?:fail|mess|forget)|it (?:goes|doesnt)|they)`,
    ),
  ),
];

/** Moods, kindness and unkindness towards the character, and coming and going. */
export const tones: readonly Subject[] = [
  subject(
    'goodbye',
    /good ?bye|bye+(?: bye+)?|good ?night|nighty? night|see (?:you|ya)(?: later| soon| tomorrow| around| then)?(?! (?:as|like|in|with|again in|smile|naked))|(?:try to|off to|going to|should|have to|need to|must|better) (?:go to )?(?:sleep|bed)|(?:i )?(?:have to|need to|should|must|going to|better|will) (?:go|run|leave|head off|get going)(?: now| to (?:bed|sleep|work|school|class)| soon| back| home)*(?= ?$| because| i )|i (?:have to|should|must|better|need to) go (?:and )?(?!to |with |through |on |back to |see )\w+|^(?:good)?nite?(?: \w+)?$|^night(?: \w+)?$|i am off(?= ?$| to)|i am leaving|be back (?:later|soon|tomorrow)|ttyl|brb|talk (?:to you )?(?:later|soon|tomorrow)|take care|later(?= ?$)/,
  ),
  subject('nervy', new RegExp(`${feel} (?:nervous|scared|afraid|frightened|terrified|shaking)(?! of| to| that)`)),
  subject(
    'repeated',
    /(?:you )?(?:already|just) (?:said|told me|asked) (?:me )?(?:that|this|it)|(?:are )?(?:you )?repeating (?:yourself|the same)|said (?:that|it) (?:before|twice|already)|(?:the )?same thing again|you keep (?:saying|asking|repeating)/,
  ),
  subject('enoughAsked', /stop asking|(?:so|too) many questions|(?:dont|stop) (?:ask|question)(?:ing)? me/),
  subject('trusted', /i (?:\w+ )?(?:trust|believe|believe in) you|you can trust me/),
  subject(
    'wished',
    /^(?:\w+ )?(?:happy|merry) (?:birthday|christmas|new year|easter|halloween|holidays|valentines?)(?: day)?|good luck|congrat\w*|get well/,
  ),
  subject('teased', /you wish|in your dreams|^as if|yeah right|sure you (?:do|are|did|can)|keep dreaming|nice try/),
  subject(
    'cares',
    /i (?:dont|do not) want you to|i (?:\w+ )?(?:worry|worried|care) about you|take care of yourself|i want you to be|look after yourself|be safe|are you eating/,
  ),
  subject(
    'advised',
    /^(?:(?:maybe|i think|then|well) )*(?:you (?:should|could|need to|have to|must|ought to)|why dont you|have you tried|just (?:ask|tell|call|write|go|try)) \w+|^(?:call|ring|text|ask|tell|write to) (?:him|her|them)$/,
  ),
  subject(
    'kidding',
    /(?:i am|i was|was) (?:just |only )?(?:kidding|joking|teasing|messing with you)|(?:just |^|lol |haha )(?:kidding|joking|teasing)|jk|only joking/,
  ),
  subject(
    'doubt',
    /i (?:dont|cant|do not) (?:\w+ )?(?:believe|trust) (?:you|that|it|this|a word)|you are (?:\w+ )?(?:lying|making (?:that|this|it) up)|that is (?:a lie|not true|impossible|not possible|bullshit)|liar|bullshit|prove it/,
  ),
  subject(
    'bored',
    /(?:this|you|your (?:story|stories)|talking to you) (?:is|are) (?:\w+ )?(?:boring|dull)|^(?:(?:it|that) is )?(?:so )?boring$|^yawn/,
  ),
  subject(
    'insult',
    new RegExp(
      `${you} (?:stupid|dumb|idiot|ugly|annoying|useless|weirdo|weird|creepy|creep|terrible|suck|lame|pathetic|loser|rude|worst|trash|garbage|insane|crazy|moron|cringe|full of (?:it|shit|yourself)|not funny|not making sense|bad at this|asshole|dick|jerk|bitch|old|fat|dull)|i hate you|shut up|(?:fuck|screw) (?:you|off)|go away|leave me alone|get lost|(?:this|that|it|this app) (?:is |was )?(?:so |really |just )?(?:stupid|dumb|trash|crap|cringe|shit|nonsense|garbage)|(?:makes?|making) no sense|hate this app|(?:you are|your)(?: \\w+)? mean(?= ?$| to)|^(?:weirdo|bitch|dumbass|loser|idiot|stupid)`,
    ),
  ),
  subject(
    'loved',
    /(?:i |i think i |i really |i do )?love you(?: too| so much)?|i (?:think i |really |kind of |actually |also )*(?:like|fancy|adore|want|need) you(?: too| a lot| so much| though)*(?= ?$| and| but| because)|(?:have|got|developing|catching) feelings (?:for you)?|falling (?:for|in love with) you|crush on you|in love with you|(?:be|are) my (?:boyfriend|girlfriend|husband|wife|valentine|lover)|marry me|cant stop thinking about you|thinking (?:about|of) you|i miss(?:ed)? you(?: too| so much)?/,
  ),
  subject(
    'flirt',
    new RegExp(
      `${you} (?:hot|cute|sexy|handsome|beautiful|gorgeous|attractive|pretty(?=$| and)|fit|hottie|dreamy|stunning|my type)|(?:that is|that was) (?:\\w+ )?hot|kiss(?:es|ed|ing)?(?: you| me)?|(?:go|going) (?:out|on a date) with (?:me|you)|on a date with (?:me|you)|date me|(?:like|love) your (?:eyes|smile|lips|body|hair|voice|hands|face)|your (?:eyes|smile|lips|voice) (?:is|are)|you have (?:a |an |such |the |very |really )*(?:nice|beautiful|lovely|cute|pretty|great) (?:smile|eyes|voice|hands|laugh|face)|cuddle\\w*|hold (?:my|your) hand|flirt\\w*|hey (?:sexy|beautiful|handsome|gorgeous|babe|baby)|come closer|come home with me|(?:my|your) place(?= ?$| tonight| or)|(?:have|get|grab) (?:dinner|coffee|a (?:drink|coffee|bite)) (?:with me|sometime|together|some time)|buy you a drink|^(?:babe|baby|sexy|darling|sweetheart)|be mine`,
    ),
  ),
  subject(
    'compliment',
    new RegExp(
      `you smell (?:nice|good)|${you} (?:nice|kind|sweet|funny|smart|clever|cool|amazing|awesome|great|wonderful|lovely|brilliant|interesting|best|wise|talented|fun|hilarious|legend|adorable|charming|good (?:at this|company|listener|friend|person|man|woman|cook)|right)|i (?:really |do )?(?:like|love|enjoy) (?:talking|chatting|this chat|talking to you|how you|the way you|your (?:style|company|stories|jokes|humou?r|answer|outfit|name))|(?:wow )?good memory|you (?:are the only (?:one|person) (?:who|that)|have (?:a )?(?:good|great) (?:memory|taste)|make me (?:smile|laugh|happy)|made me (?:smile|laugh)|get me|understand me)|well (?:done|said)|nicely put`,
    ),
  ),
  subject('described', /^you are (?:so|very|really|too|such|quite|a bit|kind of|pretty|always) (?:an? )?\w+(?: \w+)?$/),
  subject(
    'userAngry',
    new RegExp(
      `${feel} (?:angry|mad|furious|pissed|pissed off|annoyed|fed up|raging|livid|frustrated|irritated)|(?:drives|driving|makes|making) me (?:crazy|mad|nuts|angry|furious|sick)|i hate (?:him|her|them|people|everyone|everything)|so unfair|not fair|fuck this|for fucks sake|ffs|ugh+`,
    ),
  ),
  subject('better', /feel(?:ing)? (?:\w+ )?better|that helps|that helped|needed that|you helped/),
  subject(
    'userHappy',
    new RegExp(
      `${feel} (?:happy|excited|thrilled|glad|over the moon|proud|in (?:such )?a (?:good|great) mood|great|amazing|fantastic|on top of the world|buzzing)(?! (?:to|at|with|for you))|(?:passed|won|aced|nailed) (?:the|my|a|an|it|our)(?: \\w+)?|got (?:the|that|a|an|my) (?:\\w+ )?(?:job|promotion|raise|place|offer|part|promoted)|got (?:promoted|engaged|accepted|in(?= ?$))|(?:best|great|good|amazing|lovely|perfect) (?:day|news|week)(?: ever| today)?|i (?:passed|won|got in|made it|did it)|guess what|yay+|woo+hoo+|hooray|(?:i am|i got|we are|we got) (?:getting )?(?:engaged|married|promoted)|(?:she|he) said yes|i am pregnant|having a baby`,
    ),
  ),
  subject(
    'userBored',
    /(?:so |really )?bored|nothing to do|entertain me|surprise me|what (?:should|can|shall|do) we do(?! (?:now|if|about))|distract me/,
  ),
  subject(
    'drop',
    /(?:i )?(?:dont|do not|rather not|would rather not|cant) (?:want to |really want to )?talk about (?:it|that|this|him|her)(?: now| right now)?|never ?mind|nvm|^(?:\w+ )?forget (?:it|about it|i said \w+)$|drop it|(?:something|anything) else|talk about something (?:fun|nice|happy|different|good|nicer)|(?:change|switch) (?:the )?(?:subject|topic)|(?:different|another|new) (?:topic|subject)|lets (?:not )?talk about (?:something|anything) else|enough about (?:that|me|him|her|it)/,
  ),
  subject(
    'sorry',
    /(?:i am |so )?sorry(?! to hear| for (?:your|you))|apologi[sz]e|my bad|forgive me|didnt mean (?:it|that|to)/,
  ),
  subject(
    'pity',
    /(?:that|it) (?:sounds|must be|must have been) (?:\w+ )?(?:hard|tough|awful|sad|terrible|difficult|lonely|rough|scary)|(?:that is|how) (?:\w+ )?(?:sad|awful|terrible for you|horrible|tough|rough)|sorry to hear|sorry for (?:you|your)|poor (?:you|thing)/,
  ),
  subject('thanks', /(?<!no )thanks?(?: you| u)?(?: so much| a lot| for \w+)?|cheers|appreciate (?:it|that|you)/),
];

/** Short things that answer, cheer on, or say that somebody is still there. They count only as the whole of a message. */
export const chatter: readonly Subject[] = [
  subject(
    'goOn',
    /^(?:go on|continue|carry on|keep going|(?:tell|give) me more|more|more please|and then|and then what|then what|then|and|so|so what|(?:and |so |then )?what (?:happens?|happened)(?: next| then| after(?: that)?)?|next|proceed|do it|lets (?:go|do it|see|try(?: it)?|keep going|continue|move on|carry on)|lead the way|after you|i am (?:coming|listening|in|ready|all ears|waiting)|show me|tell me|what else|anything else|you start|you first|start|ready|whats next|what is next|please do|go for it|go ahead|yes go on|ok go on|come on|come with me|follow me|i am behind you)$/,
  ),
  subject('dontAsk', /^(?:(?:oh|ugh|haha|just) )*(?:dont ask|long story|it is complicated|you dont want to know)$/),
  subject('anyway', /^(?:anyway|anyways|so anyway|moving on)$/),
  subject(
    'lost',
    /^(?:what|huh|what now|what do you mean(?: by (?:that|it))?|what did you (?:mean|say)|what are you (?:talking about|on about|saying)|what does that (?:mean|even mean)|i (?:dont|do not|didnt) (?:get|understand)(?: it| that| you| what you mean)?|dont (?:get|understand) (?:it|that)|i am (?:confused|lost)|confused|come again|what the (?:hell|heck|fuck)|that (?:makes|made) no sense|explain|how come|say what|(?:that |it |this )?(?:doesnt|does not|makes?|made|make) (?:any |no )?sense|why did you say (?:that|it)|what (?:were|was) you saying)$/,
  ),
  subject(
    'back',
    /^(?:(?:and |what about |how about )?(?:you|yours|yourself)|and you|you first|same question(?: to you)?|(?:ok )?(?:it is )?your turn|now you|you go first|i asked first|(?:what|how) about you|what is yours?)$/,
  ),
  subject(
    'reallySo',
    /^(?:(?:wait|wow|oh|no|but|and|haha) )*(?:really|seriously|for real|honestly|are you (?:serious|sure|kidding|joking|lying)(?: me)?|did (?:that|it|you|he|she|they) (?:really|actually) \w+(?: \w+){0,3}|is (?:that|it|this) (?:\w+ )?(?:true|real|a joke))$/,
  ),
  subject(
    'amazed',
    /^(?:(?:oh|no|omg|haha) )*(?:wow+|no way|whoa+|woah|omg|oh my (?:god|days)|damn|holy shit|shit|i (?:didnt|did not) (?:expect|see) (?:that|it)(?: coming)?|unbelievable|incredible|(?:that is|this is) (?:so |really )?(?:crazy|insane|wild|amazing|mad|nuts))$/,
  ),
  subject(
    'laughed',
    /^(?:a?(?:ha)+h?|(?:he)+h?|lo+l|lmf?ao+|rofl|ha ha|i am (?:laughing|dying|dead)|(?:that is|you are|so) funny|good one|nice one)(?: (?:haha|lol|ok|yeah|that is funny|you are funny|good one))*$/,
  ),
  subject(
    'liked',
    /^(?:(?:oh|wow|ok|yeah|aw|haha) )*(?:(?:that is|that was|thats|sounds|this is|how) (?:(?:so|really|actually|pretty|very|kind of|quite|a) )*)?(?:cool|nice|great|good|awesome|sweet|cute|beautiful|lovely|interesting|fun|amazing|perfect|funny|brilliant|fair|fair enough|good (?:idea|point|answer|story|advice)|great (?:idea|answer|story)|nice (?:story|idea)|true|aw+|you are right|deep|so deep|wise|i like (?:that|it)|love (?:it|that))$/,
  ),
  subject(
    'panned',
    /^(?:(?:oh|wow|ok|yeah|haha|lol) )*(?:(?:that is|that was|this is|it was) (?:(?:so|really|actually|pretty|very|kind of|quite|a|not) )*)?(?:terrible|bad|awful|lame|horrible|dreadful|dumb|cringe|weird|strange|funny at all|not funny|very funny|creepy|bad joke|dad joke)$/,
  ),
  subject(
    'agree',
    /^(?:(?:oh|ok|haha|well|um|uh) )*(?:yes+|ya|yeah+|yea|yep|yup|sure|ok+|alright|all right|agreed|exactly|true|of course|definitely|deal|fine|absolutely|why not|sounds good|for sure|i (?:do|am|did|would|will|have|think so|guess|guess so|suppose|agree|know|see)|maybe|probably|yes (?:i do|i am|i did|please|sure|of course|maybe|i guess)|promise|right|mhm+|hm+|h+mm+|ah|oh|i understand|got it|makes sense)$/,
  ),
  subject(
    'disagree',
    /^(?:(?:oh|ok|haha|well|um|uh) )*(?:no+|nope|nah|wrong|i disagree|(?:i )?dont think so|not really|that is not (?:true|right)|never|no way|no thanks|no thank you|i (?:dont|wouldnt|wont|didnt|havent|am not)|no (?:i dont|i am not|i didnt|not really|never|idea|clue)|not (?:yet|now|today|at all)|none|nothing|nobody|no one)$/,
  ),
  subject(
    'unsure',
    /^(?:(?:oh|haha|well|um|uh|hm+) )*(?:i (?:dont|do not) (?:know|care|remember|mind)(?: (?:yet|really|maybe))?|no idea|not sure|i am not sure|hard to say|cant remember|whatever|either|anything|you (?:choose|decide|pick|tell me)|surprise me|doesnt matter|it depends|depends|(?:i )?give up)$/,
  ),
  subject(
    'willDo',
    /^(?:(?:ok|yes|fine|alright|haha) )*(?:i will(?: (?:try|do (?:it|that)))?|will do|i promise|i should|i might)$/,
  ),
  subject(
    'didIt',
    /^(?:(?:ok|yes|yay|omg|haha) )*(?:done|did it|i did(?: it)?|finished|it worked|i won|we won|i made it)$/,
  ),
  subject(
    'stopped',
    /^(?:(?:no|please|ok|hey|can you) )*(?:stop(?: it| that)?|dont|dont do (?:it|that)|no more|enough)$/,
  ),
  subject(
    'meToo',
    /^(?:(?:oh|haha|omg|ok) )*(?:me too|same here|same|so (?:do|am|did|have|would) i(?: i guess)?|me neither|i feel that|relatable)$/,
  ),
  subject(
    'polite',
    /^(?:np|no problem|you are welcome|welcome|no worries|welcome back|wb|anytime|my pleasure|it is ok|that is ok|all good)$/,
  ),
  subject(
    'imGood',
    /^(?:(?:yes|yeah|oh|haha|um) )*(?:i am |doing |feeling )?(?:fine|good|great|alright|well|pretty good|very good|not bad|all good|ok)(?: (?:i guess|thanks|thank you|too|now|today|really))*$/,
  ),
  subject(
    'soSo',
    /^(?:(?:yes|yeah|oh|haha|um) )*(?:i am |doing |feeling )?(?:meh|so so|not (?:so |too |very |that )?(?:great|good|well)|could be better|surviving|been better|not really (?:good|great)|tired i guess)(?: (?:i guess|tbh|honestly|today))*$/,
  ),
  subject(
    'returned',
    /^(?:(?:hey|hi|hello|ok|and|guess who) )*(?:i am back|it is me(?: again)?|back again|is back|miss me|i am here|back)$/,
  ),
  subject(
    'greeting',
    /^(?:hi+|hello+|helo|hey+|heya|yo+|howdy|hiya|sup|hallo|(?:nice|good|great|lovely) to (?:meet|see) you(?: too)?|good (?:morning|evening|afternoon)|morning|evening|greetings)(?: (?:there|you|again|everyone|friend|mate|hey|hi|hello|good (?:morning|evening)|\w+))?$/,
  ),
];
