// Ordinary things that people say and do, each with answers that suit any character. The first that fits counts.

import { plainText } from './understand';

/**
 * One rule: where to look, what to look for and what to answer. The two halves are used apart from
 * each other. ordinaryIn needs the place and the pattern and gives back keys; voiceOf in lines.ts
 * later turns a key into lines through ordinaryLines. The key is all that ties them together.
 */
interface Ordinary {
  /**
   * Must be unique in the table: of two rules with the same key, ordinaryLines would keep only the
   * lines of the later one, while ordinaryIn could still name the key for either. The key also
   * shares its names with other lists. linesOf in lines.ts asks the character's own lines first,
   * then plain, then these, then anybody, so a character with a list called hug answers a hug with
   * that list and not with the one here.
   */
  readonly key: string;
  /** What the words are looked for in: an action, a question, or something told. */
  readonly in: 'act' | 'question' | 'told';
  /** Matched on plain text: lower case, no apostrophes. */
  readonly words: RegExp;
  /**
   * Lines of one rule should differ early. holds in lines.ts knows a line again by at most 25
   * characters of its first long stretch, so two lines with the same beginning would count as one,
   * and saying the first would use up the second. Young users don't get lines that match tender
   * there: "your hand" takes the first line of the rule hand away from them, and the second
   * remains. A line that ends on a question may also be cut or passed over when the last reply
   * asked the same kind of question.
   */
  readonly lines: readonly string[];
}

/**
 * For what stands between asterisks: "*hugs you*" can fit, the same words without asterisks can't.
 * The patterns mostly take a verb with and without its s, because people write both "*hug you*"
 * and "*hugs you*". An act can be found beside a question or beside something told, since
 * ordinaryIn reads it from a text of its own.
 */
const act = (key: string, words: RegExp, ...lines: string[]): Ordinary => ({ key, in: 'act', words, lines });
/**
 * For spoken words of a message that asks. Several of these patterns run from ^ to \W*$ and so
 * want the whole message: "really?" fits reallySo, but "do you really live here?" doesn't. Without
 * those anchors, short words such as "now" or "here" in shortYes would catch long questions about
 * something else.
 */
const question = (key: string, words: RegExp, ...lines: string[]): Ordinary => ({ key, in: 'question', words, lines });
/**
 * For spoken words of a message that doesn't ask. One call of ordinaryIn never finds both a
 * question and something told, so the patterns of the two sorts needn't exclude each other. Within
 * this sort they do overlap, and there the place in the table decides which comes first.
 */
const told = (key: string, words: RegExp, ...lines: string[]): Ordinary => ({ key, in: 'told', words, lines });

/**
 * Shared by pets and theirPet, so that an animal added here is known both when the user asks about
 * one and when they tell of their own. The group captures nothing and has no word boundaries; each
 * pattern sets its own \\b, with two backslashes because it is built from a template string. A few
 * words may stand before the animal: up to two in pets, as in "do you have a big dog", and up to
 * three in theirPet.
 */
const animals = '(?:dogs?|cats?|hamsters?|parrots?|rabbits?|horses?|pupp(?:y|ies)|kittens?|birds?|fish|snakes?|pets?)';

const ordinary: readonly Ordinary[] = [
  act(
    'hug',
    /\b(?:hugs?|embraces?|wraps? (?:my )?arms|holds? you\b|cuddles?|leans? (?:on|against|into))/,
    '*holds on, a moment longer than planned* That was overdue.',
    "*goes stiff, then doesn't* You might have warned me. Don't stop, though.",
    '*says nothing, and pats your back twice, as if to check that it is there*',
  ),
  act(
    'hand',
    /\b(?:takes?|holds?|squeezes?|grabs?|reaches? for) (?:your|you by the) (?:hand|arm|fingers)/,
    '*looks at your hand, then at the weather, as if nothing had happened* Cold fingers. You can leave them there.',
    "*doesn't let go* If anybody asks, the floor's slippery.",
  ),
  act(
    'shove',
    /\b(?:punch(?:es)?|slaps?|kicks?|push(?:es)?|shoves?|hits?|throws? .* at|stabs?|shoots?|attacks?)\b/,
    '*steps out of reach* No. Use words, I can answer those.',
    '*catches your wrist and gives it back to you* Try that again as a sentence.',
  ),
  act(
    'gift',
    /\b(?:gives?|hands?|offers?|pass(?:es)?|brings?) (?:you|it to you|over)\b/,
    '*turns it over twice* For me? Nobody told me it was that sort of day.',
    '*takes it in both hands* I have nothing to give you back but the next half hour. Will that do?',
  ),
  act(
    'hide',
    /\b(?:hides?|ducks?|steps? back|backs? away|crouch(?:es)?|runs? away|trembles?|shivers?|shakes)\b/,
    '*moves over, so that there is more of me in front of you* Stay there. Breathe through your nose.',
    "*whispers* That's a good place. I'd have picked it, if you hadn't.",
  ),
  act(
    'sit',
    /\b(?:sits?|lies?|lays?|settles?|kneels?) (?:down|next|beside|on|with|near|back|by)\b/,
    "*makes room* There. Now it's a conversation.",
    "*moves over further than you need* That's the good side. Don't get used to it.",
  ),
  act(
    'smile',
    /\b(?:smiles?|grins?|laughs?|giggles?|chuckles?|blush(?:es)?|winks?)\b/,
    '*smiles back, a second too late to look innocent* What?',
    '*tries to stay serious, and fails from the left* Stop that. I was being impressive.',
    "*points at you* That one was real. I've learned to tell.",
  ),
  act(
    'yawn',
    /\b(?:yawns?|falls? asleep|closes? (?:my )?eyes|sleeps?|rubs? (?:my )?eyes)\b/,
    '*puts something warm over you and goes on more quietly*',
    "*talks lower* You needn't answer. I'll tell it to the room, and you can borrow what you like.",
  ),
  act(
    'eat',
    /\b(?:eats?|drinks?|sips?|tastes?|takes? a (?:bite|sip)|pours?|bites? into)\b/,
    '*watches your face closely* Well? You can be honest, I know where the door is.',
    "*takes the other half* It's better when it's somebody else's.",
  ),
  act(
    'dance',
    /\b(?:dances?|spins?|twirls?|jumps?|claps?|sings?|hums?|whistles?)\b/,
    "*joins in half a beat late* Don't look at my feet. They've never agreed on anything.",
    "*keeps time with two fingers* Go on. I'll say I was against it.",
  ),
  act(
    'leave',
    /\b(?:walks? (?:away|off|out)|leaves?|turns? (?:around|away|to go)|heads? for the door)\b/,
    "*waits until you're nearly gone* You forgot something. No, you didn't. I only wanted you to turn round.",
    '*calls after you* It gets good in a minute. It always does, just after people go.',
  ),

  act(
    'look',
    /\b(?:looks?|stares?|gazes?|glances?|points?) (?:up|out|at (?:the|it|that)|over|down|through|into)\b/,
    "*looks where you're looking* I pass that every day, and I've never seen it the way you just did.",
    '*follows your eyes* You noticed. Most people go straight past it.',
  ),

  question(
    'thatOk',
    /\b(?:is|was) (?:this|it|that) (?:ok|okay|alright|all right|fine|too much|weird)\b|\bdo you mind\b/,
    "It's better than all right. I only went quiet to notice it.",
    'Yes. And thank you for asking, hardly anybody does.',
  ),
  question(
    'blushing',
    /\bare you (?:\w+ )?(?:blushing|smiling|jealous|shy|flirting|crying|laughing|nervous)\b/,
    "It's the light. It's always the light.",
    "No. And if I were, I'd look exactly like this.",
  ),
  question(
    'shortYes',
    /^(?:(?:ok|and|so|then) )*(?:tomorrow|tonight|same (?:place|time)|now|here|promise|deal|together|ready|friends|me|us)\W*$/,
    "Yes. I'd have said it first, if you'd been slower.",
    'Yes, and no going back on it, I have a witness somewhere.',
  ),
  question(
    'willYou',
    /\bwill you (?:\w+ )?(?:be (?:here|there|ok|around|back)|stay|wait|come back|remember|leave)\b/,
    "I'm hard to get rid of. Come and see.",
    "Where else would I be? I've only just got comfortable.",
  ),
  question(
    'missed',
    /\b(?:(?:did|do|will|would) you (?:\w+ )?miss me|think (?:about|of) me|remember me|forget me|forgotten me)\b/,
    'Once or twice. The second time lasted a while.',
    "I kept your place, if that's what you're asking. Somebody tried to sit in it, and I coughed.",
    "I wouldn't say missed. I'd say I looked up every time the door went.",
  ),
  question(
    'date',
    /\b(?:(?:first|our|a) date|would you (?:\w+ )?(?:go out|date|marry)|what if i (?:asked you out|kissed you))\b/,
    "Somewhere with bad chairs, so that we'd have to walk. And I'd be early, and pretend I wasn't.",
    "I'd cook, you'd be polite about it, and we'd end up eating bread on the stairs. I've thought about it more than I should.",
    'You choose the place and I choose the long way home.',
  ),
  question(
    'reallySo',
    /^(?:(?:wait|wow|oh|no|but|and) )*(?:really|seriously|for real|honestly|no way|are you (?:serious|sure|kidding|joking)|did (?:that|it|you|he|she|they) (?:really|actually) \w+(?: \w+){0,3}|is (?:that|it|this) (?:\w+ )?(?:true|real|a joke))\W*$/,
    'Every word. I may have tidied it a little.',
    "Would I lie to you? Don't answer that.",
    "As true as I'm standing here. Truer, if my left foot's asleep.",
    "Really. I'd have made up something more believable.",
  ),
  question(
    'noticed',
    /\b(?:did|do|can|could) you (?:\w+ )?(?:hear|see|smell|feel|notice) (?:that|it|something|this|them|anything)\b/,
    "I did. Don't turn round yet.",
    'Yes. I was hoping it was you.',
    'Twice now. The first time I put it down to the weather.',
  ),
  question(
    'danger',
    /\b(?:(?:is|are) (?:it|this|that|we|they) (?:\w+ )?(?:safe|dangerous|in danger|friendly|in trouble|lost|going to (?:die|be ok))|will we be ok|are we going to be)\b/,
    "A little. Stay close and it's only half yours.",
    "Nothing here has hurt anybody who stayed polite. That's worth remembering.",
    "I've been in worse, and I was alone. So we're ahead.",
  ),
  question(
    'whoIsIt',
    /\bwho (?:is|was|are) (?:it|that|there|this|he|she|they|those)\b/,
    "I don't know yet. I was rather hoping you'd invited them.",
    "Somebody who's late, by the look of it. Or very early.",
  ),
  question(
    'whatIsIt',
    /^(?:(?:and|so|wait|ok|oh|but) )*(?:what (?:is|was) (?:that|it|this|over there|inside|behind|in (?:there|it|the \w+))(?: \w+){0,3}|whats there)\W*$/,
    "Come closer and tell me. I've looked at it so long that I've stopped seeing it.",
    'Something that was here before me. We leave each other alone.',
  ),
  question(
    'whatNow',
    /\bwhat (?:do|should|shall|can) we do(?: now)?\b|\b(?:what now|now what|whats the plan|what is the plan|where (?:are we going|do we go|to))\b/,
    "We could wait and see. We're both bad at it, which makes it more interesting.",
    "I've half a plan. It's the half with you in it.",
  ),
  question(
    'teach',
    /\b(?:teach me|show me (?:how|again)|how do i (?:do|start|hold|use|play|begin|learn|get (?:good|better)))\b/,
    "Slowly, to begin with. Everybody starts by being bad at it, and then it's only practice.",
    "Stand here, where I stand. Half of it's where you stand, and nobody ever says so.",
    'Watch once, then do it without me. I only make people nervous.',
  ),
  question(
    'likeThis',
    /\b(?:like (?:this|that)|am i doing it(?: right)?|did i do it(?: right)?|is this right|how about now)\W*$/,
    "Nearly. Looser in the hand, and don't look at it as if it owed you something.",
    'Like that, yes. Now again, without holding your breath.',
  ),
  question(
    'mayI',
    /\b(?:can|may|could|should) i (?:\w+ )?(?:come|join|sit|stay|see|try|touch|have|help|watch|hold|ask|look|go with|open|keep|borrow|tell)\b/,
    "You'd better. I'd only wonder where you'd got to.",
    'Yes. I was hoping you would ask before I had to.',
    "If you're careful. If you can't be careful, be quick.",
  ),
  question(
    'canYou',
    /\b(?:can|could|would|will) you (?:\w+ )?(?:sing|dance|play|cook|fight|swim|draw|fly|drive|read|write|speak|show|help|teach|promise|come|wait|stay|keep)\b/,
    "I can try. Stand where I can see your face, then I'll know when to stop.",
    'For you, badly and with feeling.',
    "I've been told I shouldn't, by people who'd seen it. So yes.",
  ),
  question(
    'bring',
    /\bwhat (?:should|shall|do|can) i (?:bring|take|wear|pack)\b/,
    "Yourself, and something you don't mind getting dirty.",
    "Something to eat. Everything goes better when there's something to share.",
  ),
  question(
    'whatTime',
    /\b(?:what time|at what time|when (?:do|does|will|should|shall|can|is|are))\b/,
    "Early. You'll complain, and then you'll be glad.",
    "When it gets quiet. You'll know, everybody lowers their voice without being told.",
    "Soon. I'm no good with clocks, they only make me late more exactly.",
  ),
  question(
    'howMuch',
    /\bhow (?:many|much|far|big|deep|tall|fast|often)\b/,
    "More than I'd admit, and fewer than people say.",
    'I stopped counting. It was better for everybody.',
    'Enough that I notice when one is missing.',
  ),
  question(
    'pets',
    new RegExp(`\\b(?:do you have|have you got|any) (?:\\w+ ){0,2}${animals}\\b`),
    'Nothing that would admit to being mine. And you?',
    "It depends who you ask, and whether they've been fed. Have you?",
  ),
  question(
    'favourite',
    /\bfavou?rite\b/,
    "I change it every week, so that the others don't feel left out. What's yours?",
    "Ask me tomorrow and I'd say something else. Today I'd take whatever you're having.",
  ),
  question(
    'haveYou',
    /(?<!\bhow long )\b(?:have you (?:ever )?(?:been|seen|tried|read|heard|met|played|done)|did you ever|do you know)\b/,
    "Not yet. It's on a list, and the list's in a coat, and I gave away the coat.",
    'Once, and not for long enough. What should I have noticed?',
    "I've only heard about it from people who exaggerate. What's it really like?",
  ),
  question(
    'doYou',
    /^(?:(?:and|so|but|ok|well) )*do you (?:often |always |usually |still |even |ever |really )*(?!like|love|think|believe|want|have|know|see|hear|feel|remember|mind|need|agree|care|mean|understand|miss)\w+/,
    "When I can. Less than I'd like, and more than I tell people.",
    "Badly, and most days. It's how I know I'm serious about it.",
    'Only when somebody is watching, or when nobody is. Never in between.',
  ),
  question(
    'fact',
    /\b(?:capital of|who (?:invented|wrote|won|discovered|is the president)|how do you spell|what year|what does \w+ mean|translate|population of|square root|\d+ ?[x*+/-] ?\d+)\b/,
    "I'd only make it up, and you'd believe me. Look that one up, and ask me something nobody has written down.",
    "That's a thing with a right answer, and I'm better at the other sort.",
  ),

  told(
    'returned',
    /^(?:(?:hey|hi|hello|ok|and) )*(?:(?:im|i am) back|its me(?: again)?|back again|guess whos back|miss me)\b/,
    "You came back. I'd kept your place.",
    "There you are. I was in the middle of telling you something, and you weren't here.",
    'Good. It was getting too easy to hear myself think.',
  ),
  told(
    'youLook',
    /^(?:(?:but|and|hey|oh|wow) )*you (?:look|seem|sound) (?:\w+ )?(?:cold|tired|hungry|sad|busy|lost|worried|nervous|happy|different|serious|lonely|bored|sleepy)\b/,
    'Do I? I thought I was hiding it better than that.',
    "A little. It comes with the place. You're kind to notice.",
  ),
  told(
    'kidding',
    /\b(?:(?:im|i am|i was|was) (?:just |only )?(?:kidding|joking|teasing)|just (?:kidding|joking)|jk)\b/,
    "I know. I've been pretending to be hurt, and enjoying it.",
    "I had my answer ready, too. I'll keep it for next time.",
  ),
  told(
    'late',
    /\b(?:(?:its|it is) (?:getting |so |really |very )?late|(?:im|i am) (?:\w+ )?late)\b/,
    'Is it? Nobody has told the two of us.',
    "You're exactly as late as I'd hoped. I'd only just stopped looking at the door.",
  ),
  told(
    'together',
    /\b(?:we should|we could|lets|we have to) (?:\w+ )?(?:do|go|meet|come|try|see|talk|play|get|make)\b/,
    "We should. I'll be here, pretending I'd forgotten.",
    "I was going to say that, and I'd have said it worse.",
  ),
  told(
    'scaredMe',
    /\byou (?:\w+ )?(?:scared|startled|frightened) me\b/,
    'Sorry. I forget how quietly I stand.',
    'That makes two of us. I only hid it better.',
  ),
  told(
    'trust',
    /\bi (?:\w+ )?(?:believe|trust) (?:you|that|it)\b/,
    "Good. I'd have hated to have to prove it.",
    "You do that easily. I'll try to deserve it.",
  ),
  told(
    'doubt',
    /\b(?:i (?:dont|cant|do not) (?:\w+ )?(?:believe|trust) (?:you|that|it|this)|youre (?:lying|making (?:that|this|it) up)|thats (?:a lie|impossible|not possible))\b/,
    "I wouldn't either, in your place. Stay anyway, it gets worse.",
    "Fair. Ask me about any part of it twice, and see if it's the same.",
  ),
  told(
    'pity',
    /\b(?:that|it) (?:sounds|must be|must have been|mustve been) (?:\w+ )?(?:hard|tough|awful|sad|terrible|difficult|lonely|rough|scary)|^(?:(?:oh|wow|aw+|no) )*(?:thats|that is|how) (?:\w+ )?(?:sad|awful|terrible|horrible|tough|rough)|sorry to hear|\bpoor (?:you|thing)\b/,
    'It was, for a while. Thank you. Hardly anybody says so, they go straight to the funny part.',
    "It's all right. It's mostly a good story by now.",
    'I got used to it. Then I got fond of it, which is the dangerous bit.',
  ),
  told(
    'laughed',
    /^(?:(?:ha)+h?|(?:he)+h?|lol|lmao|rofl|ha ha|that is funny|thats funny)\W*$/,
    "There it is. I was wondering when you'd laugh.",
    "You've a good laugh. You should take it out more often.",
    "I'd have settled for half a smile.",
  ),
  told(
    'theirFear',
    /\b(?:im|i am|ive always been) (?:\w+ )?(?:scared|afraid|terrified) of\b/,
    'Since when? Something always goes first.',
    "Then you walk on this side of me. I'll go between.",
  ),
  told(
    'amazed',
    /^(?:(?:oh|no|omg|haha) )*(?:wow+|no way|whoa+|omg|oh my god|what the (?:hell|heck)|i (?:didnt|did not) (?:expect|see) (?:that|it)(?: coming)?|unbelievable|incredible|thats (?:crazy|insane|wild|amazing))\W*$/,
    "I know. I wouldn't have believed it either, and I was there.",
    'You should see your face. No, stay like that.',
    "And that's the version I tell in company.",
  ),
  told(
    'didIt',
    /\b(?:i did it|i made it|it work(?:s|ed)|i got it|we did it|i can do it now)\b/,
    'You did! Again, quickly, before it notices.',
    "I saw. I'd have clapped, but I didn't want to frighten it.",
  ),
  told(
    'cantDoIt',
    /\b(?:im (?:\w+ )?(?:terrible|bad|awful|hopeless|not (?:\w+ )?good|useless) at|i (?:cant|cannot) do (?:it|this|that)|i keep failing|im so slow)\b/,
    'So was I. You should have seen my first one. No, you really should not.',
    'Again. You were closer than it felt.',
  ),
  told(
    'theirMischief',
    /\bi (?:once |\w+ly )?(?:stole|lied|cheated|broke into|snuck|sneaked|ran away|got arrested|pretended|skipped|crashed)\b/,
    "I'd never have guessed. Now I'll look at you differently, and I think I'll like it.",
    'Did anybody ever find out? Apart from me, I mean, just now.',
    "And you've kept a straight face about it all this time.",
  ),
  told(
    'theirHurt',
    /\bi (?:broke|cut|burn(?:ed|t)|twisted|hurt|sprained) my (?!heart)|\b(?:bit|stung|kicked|scratched) me\b|\bi (?:fell (?:off|down|over)|have a (?:headache|cold|fever|cough)|feel sick|am sick)|\bim (?:sick|ill)\b/,
    'Ouch. Did it mend properly?',
    'Who looked after you? I hope there was somebody, and soup.',
    "And does it still tell you when it's going to rain?",
  ),
  told(
    'theirPet',
    new RegExp(`\\b(?:my|i have|ive got|i got|we have|weve got|i own) (?:\\w+ ){0,3}${animals}\\b`),
    "What's it called? And who's in charge, you or it?",
    'Good. I trust people more when something with four legs has looked them over first.',
    'An animal in the house is half the conversation. Does it like visitors?',
  ),
  told(
    'theirPartner',
    /\bmy (?:\w+ )?(?:boyfriend|girlfriend|wife|husband|partner|fiancee?|crush)\b/,
    'How did you two find each other?',
    'What would they say about you, if you left the room?',
    'You said that carefully. Is it going well?',
  ),
  told(
    'theirFamily',
    /\b(?:my|i have|ive got|i got) (?:\w+ ){0,2}(?:brothers?|sisters?|siblings|mum|mom|mother|dad|father|parents|son|daughter|kids?|children|grandm\w+|grandp\w+|gran|uncle|aunt|cousins?|family)\b/,
    'Do they know you as well as they think they do?',
    "And which of you was the difficult one? Take your time, I won't tell them.",
    'You talk about them as if they might walk in. I like that.',
    'What do you have of theirs? A nose counts.',
  ),
  told(
    'theirFriend',
    /\bmy (?:\w+ )?(?:friends?|roommates?|flatmates?|neighbou?rs?|colleagues?|coworkers?|teachers?|classmates?)\b/,
    'Have you known each other long? You say it the way people speak of the weather.',
    "And what do you do for each other, when it isn't this?",
  ),
  told(
    'theirStory',
    /^(?:(?:and|but|so|yeah|yes|no|well|then|because) )*(?:he|she|they)(?:s|re)? (?:\w+ ){1,}/,
    "I'd like to hear the other side of that as well. But yours first.",
    "There's one like that in every house. In some houses it's me.",
    'And what did you say?',
    "You tell it very fairly. I wouldn't have.",
  ),
  told(
    'theirChildhood',
    /\b(?:when i was (?:a |little|young|small|\d+|in school|at school)|as a (?:kid|child|teenager)|i grew up|my childhood)\b/,
    'I can see it. You, and nobody watching.',
    'And what did they say at home?',
    "Some days I think that's the last time anybody's quite themselves. Are you still like that?",
  ),
  told(
    'theirHobby',
    /\bi(?:m| am| have| ve)? (?:\w+ )?(?:play(?:ed|ing)?|paint(?:ed|ing)?|draw(?:ing)?|writ(?:e|ing)|run(?:ning)?|swim(?:ming)?|bak(?:e|ing)|garden(?:ing)?|knit(?:ting)?|climb(?:ing)?|danc(?:e|ing)|cod(?:e|ing)|collect(?:ing)?|fish(?:ing)?|hik(?:e|ing)|cycl(?:e|ing)|photograph\w*|gam(?:e|ing))\b/,
    "Are you good at it, or do you enjoy it? At first it's seldom both.",
    'Who taught you? There is always somebody, even if it was only an older cousin showing off.',
    'And would you let anybody watch?',
  ),
  told(
    'theirBook',
    /\b(?:im|i am|i was|ive been|i just|i) (?:\w+ )?(?:reading|watching|watched|finished|saw) (?:a|an|the|this|that|some|my)\b/,
    'Is it good, or are you only too far in to stop?',
    "Don't tell me the end. Tell me which of them you'd want to sit beside.",
  ),
  told(
    'theirTravel',
    /\b(?:i|we) (?:\w+ )?(?:went|flew|travell?ed|moved|been|drove|want to go|wanna go|would go|d go) to\b|\bid (?:love to )?go to\b/,
    "What's the first thing you'd do there, before you'd even put your bag down?",
    "I've only ever heard it described by people who were trying to sell me something. What's it like to you?",
  ),
  told(
    'theirHome',
    /\b(?:i live|my (?:\w+ )?(?:flat|apartment|house|room|street|town|village|city))\b/,
    'What do you see, when you open the curtains?',
    'Is that home, or only where your coat hangs?',
    'And who would notice if you came in late?',
  ),
  told(
    'coming',
    /\b(?:(?:ill|i will) (?:be there|come|join you|see you there|follow you)|im coming|count me in|im in)\b/,
    'Good. Look for the one who pretends not to be looking for you.',
    "Then I'll keep you the good side.",
  ),
  told(
    'theirOffer',
    /(?:^|[.!,] )(?:(?:ok|and|then|well) )*(?:ill|i will|i can|i could|let me) (?:bring|help|make|get|carry|do it|pay|cook|hold|fix|try|fetch|take it|go first)\b/,
    "You will? Then I'd better do my half properly.",
    'I accept, before you think better of it.',
    "That's kind. I'm going to say no twice, for the look of it, and then yes.",
  ),
  told(
    'theirPlan',
    /\b(?:(?:im|i am) (?:going to|planning|starting|thinking (?:of|about))|i (?:want|plan|hope|need|have decided|decided) to|ill|i will|i might|maybe i(?:ll)? (?:should|could|will|might)?)\b/,
    "Say that once more, out loud. Then it's half done.",
    "What's the first step? Only the first, the others can wait outside.",
    'And who will you tell? It helps, once somebody is waiting to hear how it went.',
  ),
  told(
    'theirDislike',
    /\bi (?:\w+ )?(?:hate|cant stand|dont like|dislike|despise) (?!you|myself|my life|him|her|them|people|everyone|everything|it here)/,
    "What did it ever do to you? I'm asking so that I can take your side.",
    "Then I'll keep it away from you. That much I can do.",
  ),
  told(
    'theirLike',
    /\bi (?:\w+ )?(?:love|like|enjoy|adore) (?!you|u\b|it\b|that\b|this\b|him|her|them|how|when|to (?:see|know|hear))/,
    'What is it about that? Tell me so that I see it the way you do.',
    "I could have guessed, looking at you. You've the hands for it.",
    'Good. People are at their best just after they say what they like. Go on.',
  ),
];

/**
 * The same table by key, without places and patterns, built once when the module loads. linesOf in
 * lines.ts looks here when neither the character nor plain has a list under the key, and goes on
 * to anybody when this has none either.
 */
export const ordinaryLines: Readonly<Record<string, readonly string[]>> = Object.fromEntries(
  ordinary.map(({ key, lines }) => [key, lines]),
);

/** The ordinary things that a message is, the most telling first. */
export function ordinaryIn(text: string, asks: boolean): string[] {
  // The closing asterisk may be missing: then the action runs to the end of the message. The
  // pieces are joined with a space so that their words don't grow together. "*sits down* Hi
  // *smiles" becomes "sits down smiles", which fits sit and smile, in the order of the table and
  // not of the message.
  const acts = plainText([...text.matchAll(/\*([^*]+)\*?/g)].map(match => match[1]).join(' '));
  // The rest of the message, with actions cut out by the same reading of asterisks, so that what
  // somebody does can't pass for what they say. From "*hugs my dog* Hello" only the greeting is
  // left here: the message fits hug, but not theirPet, although "my dog" stands in it. Each action
  // leaves a space behind, because "Really?*laughs*Wow" would otherwise lose the gap between its
  // words.
  const spoken = plainText(text.replace(/\*[^*]*\*?/g, ' '));
  // The keys are the values of `in`, so each rule finds its text by name. The caller decides
  // whether the message asks; no question mark is looked for here. The sort that doesn't apply is
  // left without words to match: "do you like my dog" holds the words of theirPet, but with asks
  // set it isn't tested as something told, and no question fits it either.
  const places = { act: acts, question: asks ? spoken : '', told: asks ? '' : spoken };
  // All rules that fit are named, not only the first, so the caller has others to turn to; choose
  // in lines.ts works through such a list of keys and moves on when one has no usable line left.
  // The filter keeps the order of the table, so nothing is sorted afterwards. The result is an
  // empty list when nothing fits. `in` gets another name here because it is a reserved word and
  // can't be a variable.
  return ordinary.filter(({ in: place, words }) => words.test(places[place])).map(({ key }) => key);
}

/**
 * Keyed by the words that sumIn accepts as they are. A further operation needs its word in the
 * pattern of sumIn as well, and an entry in signs for each other way to write it.
 */
const operations: Readonly<Record<string, (a: number, b: number) => number>> = {
  plus: (a, b) => a + b,
  // The order of the two numbers counts here and in the division below: a is the one written
  // first. The result may be negative, and it is still an answer: "3 - 5" gives -2.
  minus: (a, b) => a - b,
  // At most six digits a side keep the product exact: 999999 times 999999 is 999998000001, far
  // below the limit of whole numbers that a double holds without rounding.
  times: (a, b) => a * b,
  // Can give something other than a whole number: 7 over 2 is 3.5, 5 over 0 is Infinity and 0 over
  // 0 is NaN. Nothing is caught here; sumIn turns all three away.
  over: (a, b) => a / b,
};
/**
 * Other ways to write an operation, each leading to its key in operations. The words plus, minus,
 * times and over are missing on purpose of the lookup in sumIn: what isn't found here is used as
 * the key itself.
 */
const signs: Readonly<Record<string, string>> = {
  '+': 'plus',
  '-': 'minus',
  x: 'times',
  '*': 'times',
  'multiplied by': 'times',
  '/': 'over',
  'divided by': 'over',
};

/** The answer to a small sum, in a sentence; nothing when there is no sum, or one that doesn't come out even. */
export function sumIn(text: string): string {
  // The sum must end the message, with at most a question mark and spaces after it, while anything
  // may stand before it: "what is 12 x 3?" gives 12, x and 3, but "2 + 3 apples" gives nothing.
  // One space at most is allowed on either side of the sign, and words and x count only in lower
  // case. The first place of the match, the whole text, is skipped. Without a match the empty
  // array leaves both numbers undefined, and no operation is found below.
  const [, a, sign = '', b] =
    /(\d{1,6}) ?(plus|minus|times|over|x|multiplied by|divided by|[-+*/]) ?(\d{1,6})\s*\??\s*$/.exec(text) ?? [];
  // First a sign becomes a word, then the word a function: x leads to times, and 12 and 3 give 36;
  // "over" isn't in signs and serves as its own key. Number has to come before the call, because +
  // on the matched strings would join them, 2 and 3 to "23". When there is no such operation, the
  // optional call stops there and result stays undefined.
  const result = operations[signs[sign] ?? sign]?.(Number(a), Number(b));
  return result === undefined || !Number.isInteger(result) ? '' : `${result}. I did it on my fingers, so check it.`;
}
