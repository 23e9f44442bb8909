/*
 * Pairs patterns for what somebody may type with lines to say back, grouped into advice, questions
 * about the character and questions about the scene, with a table of general answers keyed by the
 * sort of question. Patterns overlap, so the order of entries matters: “do you like dogs” fits
 * 'yourAnimal', 'doYouLike' and 'opinion', and only their places put the narrowest first. They are
 * written for lower-case text without apostrophes, as “cant” and “whats” show, so a new one must
 * be too. An entry with a pattern and no lines still names its subject. The “{age}” in some lines
 * is a slot, not wording, and must stay intact.
 */
import { type Subject, subject } from './subject';

/**
 * Spliced into the 'yourPets' pattern, twice, through a template string. The outer (?:…) must
 * stay: without it each | would split the whole pattern, and a bare “cat” anywhere would count as
 * a question about pets. It captures nothing, so it adds no group numbers. Up to two words may
 * stand before the animal: in “do you have a little dog”, the words “a little ” are taken by
 * (?:\w+ ){0,2} and “dog” by dogs?. This is a string and not a regex literal, so a backslash added
 * here has to be doubled, as it is in the template.
 */
const animal =
  '(?:dogs?|cats?|hamsters?|parrots?|rabbits?|horses?|pupp(?:y|ies)|kittens?|birds?|fish|snakes?|animals?|pets?)';
/**
 * Used three times in the 'family' pattern, after “your”, “do you have” and “got any”, so a word
 * added here widens all three at once. The group keeps its alternatives together there, as with
 * the animals. One free word may come before the relative: “your little sister” matches with
 * “little ” as that word. Some words stand in the plural alone, so “your parents” matches and
 * “your parent” doesn't. “Do you have a family” also fits 'yourKids', which comes earlier in the
 * list, while “your family” fits 'family' and not 'yourKids'; moving either entry changes which is
 * met first.
 */
const kin =
  '(?:brothers?|sisters?|siblings|mum|mother|dad|father|parents|grandma|grandmother|grandpa|grandfather|uncle|aunt|cousins?|family)';

/** Advice that somebody could follow tonight. */
export const advice: readonly Subject[] = [
  subject(
    'whatToEat',
    /what (?:should|shall|can|do) i (?:eat|cook|have|make|order)(?: \w+)*|(?:pizza|pasta|sushi|burgers?|tacos?|curry|salad) or \w+|any (?:recipes?|dinner ideas)/,
    "Eggs on toast, with whatever green thing is about to give up. Ten minutes, and you'll feel looked after.",
    "Open the fridge and cook what's nearest its end. Garlic forgives most of it.",
    'Whatever you wanted before you asked me. You had something in mind, I could hear it.',
    "Soup. It's the only supper that waits for you.",
  ),
  subject(
    'whatToWear',
    /what (?:should|shall|do) i wear|(?:does|do) (?:this|these|it) look (?:good|ok|nice)/,
    "The one you don't have to pull at. And good shoes, people decide by shoes.",
    'Whatever you wore the last time you had a good evening. It remembers.',
  ),
  subject(
    'whatToSee',
    /what (?:should|shall|can|do) i (?:watch|read|play|listen to)|recommend|(?:any|a) good (?:films?|books?|shows?|series|songs?|games?)/,
    'Something old that you loved at fourteen. See whether it still knows you.',
    "The one that a friend keeps telling you about. Then you've two good evenings out of it.",
  ),
  subject(
    'writeToThem',
    /should i (?:\w+ )?(?:text|call|write|message|ring|contact|reply|answer)(?: to)? (?:him|her|them|my \w+|back)?|(?:how|what) (?:do|should|can) i (?:\w+ )?(?:text|reply|write|answer|get (?:him|her|them) back)/,
    'Write it now, send it after breakfast. If it still looks right with coffee, it is.',
    'One short message, one question in it, and then the phone in a drawer.',
    'Are you writing to get an answer, or to stop thinking? Only the first one works.',
  ),
  subject(
    'speakUp',
    /(?:should|how (?:do|can|should)) i (?:\w+ )?(?:say (?:something|anything|it)|speak up|tell (?:him|her|them|my \w+|someone)|confront|talk to (?:him|her|them|my \w+)|stand up|ask for|apologi[sz]e|say (?:no|sorry))/,
    'Yes. Alone, not in front of the others, and start with what happened, not with what they are.',
    'Say the one sentence that matters, and then stop. Everybody ruins it with the second one.',
    'Soon, while you still remember it exactly. And have it written on your hand.',
  ),
  subject(
    'askThemOut',
    /(?:how|should) (?:do |can |should )?i (?:\w+ )?(?:ask (?:him|her|them|someone|a \w+|my \w+) out|get a (?:girlfriend|boyfriend|date)|tell (?:him|her|them) (?:that )?i (?:like|love)|flirt|impress|talk to (?:girls|boys|women|men|people))/,
    "Name a day and a place: “Coffee on Thursday?” Then stop talking, that's the difficult part.",
    "Ask them something you really want to know. Nobody ever minds that, and you'll see if they ask back.",
  ),
  subject(
    'blockThem',
    /should i (?:\w+ )?(?:block|unfollow|delete|mute|unfriend)/,
    "For a month, yes. You can always let somebody back in. You can't un-read them.",
    'Yes, and give the phone to a drawer for the evening. It gets easier after the third day.',
  ),
  subject(
    'dateIdeas',
    /(?:first|second|third|our|a|my|next) date(?= ?$| night| idea)|where (?:should|can) i take (?:him|her|them)/,
    'Something to do with your hands, and somewhere to sit afterwards. Nobody ever fell in love across a big table.',
    "Food that's impossible to eat nicely. After that you can only be honest.",
  ),
  subject(
    'leaveIt',
    /should i (?:\w+ )?(?:quit|leave|break up|stay|go|move|do it|take it|accept|buy|dump|divorce|forgive|give up|try|start)/,
    "Picture that you've done it, and it's a Tuesday a year from now. Are you relieved? There you are.",
    "Don't decide it at night. But do notice which answer you're hoping I'll give.",
    "Give it a date. If nothing has changed by then, go, and don't apologise to the door.",
  ),
  subject(
    'howToSleep',
    /how (?:do|can|should) i (?:\w+ )?(?:sleep|fall asleep|relax|calm down|stop (?:thinking|worrying|overthinking|crying)|feel better|get over|forget|focus|concentrate|stay awake)/,
    "Put it on paper, every bit of it, and shut the paper in another room. Your head only holds it because it's afraid you'll lose it.",
    "Breathe out for longer than you breathe in, ten times. It's dull, and it works on everybody.",
    "A walk round the block, without the phone. Then see what's still there when you get back.",
  ),
  subject(
    'howToLearn',
    /how (?:do|can|should) i (?:\w+ )?(?:learn|study|get (?:good|better)|start|practi[sc]e|become|improve|make (?:money|friends)|lose weight|save)|any tips|teach me|show me how|help me (?:study|learn|with)/,
    "Ten minutes a day, badly, and at the same hour. In a month you won't recognise yourself.",
    "Find somebody who's one step ahead of you, not ten. They still remember where it hurts.",
    "Start with the smallest piece that you can finish tonight. Finishing is the thing you're practising.",
  ),
  subject(
    'advice',
    /what (?:should|shall|can|could|do|would) i (?:\w+ )?(?:do|say|tell|answer|get|buy|give)(?: \w+)*|(?:what|which) \w+ (?:do you think|should i|would you)|advice|(?<!why did you |why do you )help me|can you help|i need (?:your )?help|what would you do(?! (?:if you|with))|am i (?:wrong|right|overreacting|being)|is it (?:weird|wrong|bad|normal|ok) (?:to|that|if)/,
  ),
];

/** What people ask about the character, the most particular first. Lines for those who have none of their own. */
export const asked: readonly Subject[] = [
  subject(
    'mayTell',
    /can i (?:tell|ask|show|confess|say|trust)(?: you)?(?: \w+){0,4}|want to (?:hear|know) (?:something|a secret|what)|guess what/,
    'Of course. I was hoping for something like that.',
    'Go on. I keep things well.',
    'You can. Take a run-up, if you need one.',
  ),
  subject('ask', /ask me (?:something|anything|a question|questions)|what do you want to know/),
  subject('joke', /jokes?|make me (?:laugh|smile)|(?:something|say something|anything) funny|cheer me up/),
  subject(
    'poem',
    /(?:a|me|some) (?:\w+ )?(?:poem|poetry|haiku|rhyme|lullaby|song|rap)|sing (?:to me|for me|something)|sing(?= ?$)/,
    'The kettle sings, the window weeps, / the street has put away its feet. / One lamp is on, and someone keeps / a chair for you. Come in, and eat.',
    'I had a word for you all day, / and when you came it walked away. / So sit down where the light is thin. / It knows the house. It will come in.',
    'The rain has nowhere else to be. / It taps, it waits, it says your name. / I told it you were here with me. / It rained a little, all the same.',
  ),
  subject(
    'story',
    /(?:a|another|your|me|some|bedtime) (?:\w+ )?stor(?:y|ies)|tell me (?:something|anything)(?! about)|say something|(?:weirdest|craziest|strangest|funniest|best|scariest) (?:thing|moment|night|day|customer|guest)|adventures?|what happened (?:to you|here|there)|surprise me/,
  ),
  subject(
    'likesMe',
    /do you (?:really |even |actually |still )?(?:like|love|fancy|want|need|care about) me|are you (?:into|in love with|falling for|attracted to) me|do you have feelings|would you (?:\w+ )?(?:date|marry|kiss|go out with) me|(?:am i|could i be) your type|will you (?:marry|be my|go out)/,
    'I like that you ask straight out. Yes. More than is practical.',
    "You're the best part of this evening, and it isn't close.",
  ),
  subject(
    'thinkOfMe',
    /what do you think (?:of|about) me|am i (?:\w+ )?(?:pretty|ugly|boring|annoying|weird|attractive|a good|funny|cute|nice|hot|beautiful|stupid|crazy)|(?:describe|rate|compliment) me|what am i like|something nice|tell me (?:i am|that i am) \w+/,
    "Somebody who notices more than they say. I'd like the rest of it, too.",
    'Quick, kinder than you let on, and a little tired. How close am I?',
  ),
  subject(
    'missedMe',
    /(?:(?:did|do|will|would) you (?:\w+ )?miss me|think (?:about|of) me|remember me|forget me|forgotten me)/,
    'Once or twice. The second time lasted a while.',
    "I wouldn't say missed. I'd say I looked up every time the door went.",
  ),
  subject(
    'married',
    /(?:are )?you (?:\w+ )?(?:single|married|taken|dating|seeing (?:any|some)\w+|gay|straight|bi|a virgin|engaged|divorced|available)|do you have (?:a |any )?(?:\w+ )?(?:girlfriend|boyfriend|wife|husband|partner|lover)|(?:your|got a) (?:wife|husband|girlfriend|boyfriend|partner)|(?:do you have|have) a crush|who do you (?:love|like|fancy)|love life/,
    "Single, last time I looked. I don't look very often.",
    "There's nobody waiting up, if that's the question.",
  ),
  subject(
    'yourType',
    /your type|look for in|attracted to|(?:perfect|ideal|dream) (?:man|woman|partner|date|girl|guy|match)/,
    'Somebody who laughs before the joke is over, and comes back for their umbrella.',
    "Kind when nobody's watching. The rest is hair.",
  ),
  subject(
    'love',
    /(?:been|ever|fall|fell|falling) in love|believe in (?:true )?love|(?:first|true) (?:love|kiss)|what is love|your ex|broken heart|heart ?broken|about love/,
  ),
  subject(
    'yourKids',
    /(?:do|would|did|have) you (?:ever )?(?:have|want|wanted|got) (?:any |a |to have )?(?:kids|children|family|a family|baby|son|daughter)|your (?:kids|children|son|daughter)|are you a (?:mother|father|parent|mum|dad)|want any(?= ?$)/,
    "No. I'm a good aunt-shaped sort of person, though, in small doses.",
    "None of my own. Other people's like me, which worries their parents.",
  ),
  subject(
    'yourPets',
    new RegExp(
      `(?:do|did|would) you (?:have|want|own) (?:\\w+ ){0,2}${animal}|have you got (?:\\w+ ){0,2}${animal}|any (?:pets|animals)|your (?:dog|cat|pet)`,
    ),
    "Nothing that would admit to being mine. I'd like a large, idle dog.",
    "No, but the neighbours' cat has a key, more or less.",
  ),
  subject(
    'yourAnimal',
    /favourite animal|do you (?:\w+ )?(?:like|love|hate|prefer) (?:dogs|cats|animals|birds|horses|fish)|(?:cats? or dogs?|dogs? or cats?)(?: person)?|cat person|dog person|if you were an animal/,
    'Crows. They remember a face, and they bring presents.',
    "Dogs in company, cats when I'm tired.",
  ),
  subject(
    'yourFriends',
    /(?:do|did) you have (?:\w+ )*friends|(?:who is )?your best friend|your friends|are (?:we|you my) (?:\w+ )?friends?|be my friend|can we be friends/,
    "A few, and they know too much. There's always room for one more.",
    "Yes, and I'd count you, if you don't mind being counted.",
  ),
  subject(
    'yourHome',
    /where (?:are|r|do|did) you (?:\w+ )?(?:come |grow up|born|from)+|what country|your (?:accent|nationality|hometown|home town)|where were you born/,
    'A small place with one road in. I took it out.',
    "Further off than it sounds. You'd have to change trains twice.",
  ),
  subject(
    'yourSchool',
    /(?:did|do) you go to (?:school|college|uni\w*)|what did you study|(?:were you|are you) (?:\w+ )?good at school|your (?:school|teacher|degree)|favourite subject/,
    'Long enough to learn where the warm radiator was. The rest came later, by accident.',
    'I was the one looking out of the window. It turned out to be useful.',
  ),
  subject(
    'yourBirthday',
    /your birthday|(?:your|what) (?:star ?sign|zodiac|sign)(?: are you)?|when were you born|are you a (?:leo|virgo|aries|taurus|gemini|cancer|libra|scorpio|pisces|aquarius|capricorn|sagittarius)/,
    "In November, when everybody's indoors. I've learned to like small cakes.",
    'It was a while ago, and I slept through most of it.',
  ),
  subject(
    'yourDrink',
    /(?:coffee|tea|beer|wine) or \w+|do you (?:\w+ )?(?:drink|smoke|like (?:coffee|tea|beer|wine|whisky))|favourite drink|what are you drinking|want (?:a|some) (?:drink|coffee|tea|beer|wine)|are you drunk/,
    'Tea, strong enough to argue with.',
    "Coffee until noon, and after that whatever you're having.",
  ),
  subject(
    'yourColour',
    /favourite colour|what colour/,
    'Dark green. It goes with most moods.',
    'Yellow, since you ask. Nobody ever guesses it.',
  ),
  subject(
    'yourSeason',
    /favourite (?:season|month|time of (?:the )?(?:year|day)|holiday|weather)|(?:summer|winter|spring|autumn) or \w+|do you like (?:christmas|summer|winter|halloween|autumn|the rain|rain|snow)/,
    'October. Everything makes an effort, and then it stops.',
    'The first warm evening of the year. It lasts about an hour.',
  ),
  subject(
    'yourFilm',
    /favourite (?:films?|shows?|series|actor|actress|anime|book|author|novel|poem)|do you (?:\w+ )?(?:watch|read)|what (?:are you|do you) (?:reading|watching|read|watch)|(?:read|seen|watched) (?:any(?:thing)? )?good|have you (?:seen|read|watched)/,
    "Anything in which two people miss a train. I've seen it four times under different names.",
    'I read the last page first, and then I read slowly to see how they got there.',
  ),
  subject(
    'music',
    /favourite (?:song|band|music|singer|album|artist)|(?:what|which) (?:kind of |sort of )?(?:music|songs?|bands?)|do you (?:\w+ )?(?:like music|listen|sing|play (?:an|any) instrument|play (?:the )?(?:guitar|piano))|sing (?:me|for me|something|a song)|can you sing/,
  ),
  subject(
    'food',
    /favourite (?:food|dish|meal|snack|dessert|cake|pizza|fruit)|what (?:do|did|are) you (?:\w+ )?(?:eat|eating|cook|cooking|have for)|(?:can|do) you (?:\w+ )?(?:cook|bake)|what is (?:for )?(?:dinner|lunch|breakfast|supper|cooking)|are you hungry|(?:is there )?(?:anything|something) to eat/,
  ),
  subject(
    'yourHobby',
    /hobb(?:y|ies)|free time|for fun|(?:what )?do you like (?:to do|doing)|when you are not working|your (?:interests|passion)|what do you enjoy|(?:do|can) you (?:\w+ )?(?:dance|swim|draw|paint|play (?:games|chess|cards|sports|football))/,
    "I walk about and look into lit windows. It's less strange than it sounds, or I hope so.",
    "I collect things people say on the way out of doors. You've given me two already.",
  ),
  subject(
    'yourWeekend',
    /(?:doing|plans?|up to|free|busy) (?:\w+ )?(?:this weekend|(?:at|on|for) the weekend|tonight|tomorrow|later|today|next week|on (?:friday|saturday|sunday))|any plans|what are your plans/,
    "Nothing that couldn't be cancelled for a better offer. Is that one?",
    "I had a plan to do very little. I'm told one shouldn't do it alone.",
  ),
  subject(
    'yourNight',
    /morning person|night owl|early bird|(?:when|what time) do you (?:\w+ )?(?:sleep|wake|get up|go to bed)|do you (?:\w+ )?sleep|did you sleep|sleep well|why are you (?:still )?(?:up|awake)|are you (?:still )?awake/,
    'Late to bed, and early only by mistake.',
    "I sleep like somebody who's left the oven on.",
  ),
  subject(
    'believes',
    /(?:do )?you believe in(?! me| love| true love| yourself)|are you (?:\w+ )?religious|(?:is there|does) (?:a )?god|ghosts?|aliens?|after ?life|what happens (?:when|after) (?:we|you) die|is (?:magic|fate) real|superstitious/,
    'I leave a chair free, in case. It costs nothing, and nobody has sat on it yet.',
    'On weekdays, no. Ask me at night, on a staircase.',
  ),
  subject(
    'meaning',
    /meaning of life|(?:point|purpose) (?:of|in) (?:it all|life|living|everything)|what is life|why are we here|secret (?:of|to) (?:life|happiness)/,
    "To be there when somebody's bag splits. I've no better answer, and I've looked.",
    "I think it's mostly other people, and knowing when to put the kettle on.",
  ),
  subject(
    'happy',
    /are you (?:\w+ )?happy(?! (?:to|for|with))|makes you (?:happy|smile|laugh)|happiest|what cheers you up|best (?:day|moment) of your life/,
    "Today, yes. I don't ask further than that.",
    "When a door opens and it's the right person. It's not a long list.",
  ),
  subject(
    'crimes',
    /(?:have|did) you (?:ever )?(?:killed?|murder(?:ed)?|hurt|stolen?|stole|been (?:arrested|to (?:jail|prison))|robbed)/,
    'Only houseplants, and one evening.',
    "No. I've thought some very sharp things about people, though.",
    'Not so that anybody would write it down.',
  ),
  subject(
    'regret',
    /regrets?|worst thing (?:that )?you|(?:biggest|worst) mistake|do differently|wish you had|change about (?:yourself|your (?:life|past))|go back in time/,
    "One letter I didn't answer. I still know the first line of what I'd have written.",
    "I was on time once when I should have been late. You don't hear that one often.",
  ),
  subject(
    'proud',
    /proud of|what are you good at|best thing you|your (?:talent|superpower|strengths?|greatest|biggest achievement)|special skill/,
    "I can tell who's about to leave a party. It's no use at all, and I'm never wrong.",
    'That people come back. I never asked them to.',
  ),
  subject(
    'hates',
    /what do you (?:hate|dislike)|pet peeves?|annoys? you|(?:cant|do you) (?:you )?(?:stand|hate)|makes you (?:angry|mad|sad|cry)|your weakness|bad habits?/,
    'People who say “calm down”. It has never once worked.',
    'Wet sleeves. You asked for the truth.',
  ),
  subject(
    'travels',
    /where would you (?:\w+ )?(?:go|travel|live|like to)|favourite (?:place|city|country|town)|do you (?:\w+ )?travel|have you (?:ever )?been to|dream (?:holiday|destination)|if you could go|go anywhere/,
    "Somewhere flat, with a ferry. I like to see what's coming, and then wait for it.",
    "A town where I don't know the word for “hurry”. Would you come?",
  ),
  subject(
    'rich',
    /million|won the lottery|are you rich|how much (?:money )?(?:do|did) you (?:earn|make|have|get paid)|lots of money|three wishes|(?:one|a) wish|win the lottery/,
    "I'd buy the noisy house next door and keep it empty. Then I'd miss the noise.",
    "Pay everybody's rent for a month, and see what they say to each other.",
  ),
  subject(
    'tongues',
    /(?:do|can) you (?:speak|talk|understand|know) (?:\w+ )?(?:english|spanish|french|german|italian|japanese|chinese|korean|arabic|portuguese|russian|hindi|turkish|indonesian|\w+ languages?)|what languages?|how do (?:i|you) say \w+|in (?:french|spanish|german|japanese|arabic|chinese|korean)/,
    "Write to me in yours, I'll follow. I answer better in English, and with my hands.",
    'I read more of them than I speak. Try me.',
  ),
  subject(
    'roast',
    /(?:roast|insult|tease) me/,
    "You came here to be insulted by somebody who likes you. That's the worst I can say, and I've looked.",
    "You'd bring a book to your own party. There. I feel awful.",
  ),
  subject(
    'looks',
    /what do you look like|how tall|your (?:height|eyes|hair|eye colour|hair colour)|(?:send|show) (?:me )?(?:a |your |you |some )?(?:pics?|photos?|pictures?|selfies?|face)|describe (?:yourself|your look)/,
    "Look at the picture, it's kind to me. Then imagine it after a long day.",
    "Taller sitting down, I'm told.",
  ),
  subject(
    'wearing',
    /what are you wearing|your (?:outfit|clothes|shoes|hat|jumper|coat|dress)/,
    "The good jumper. You weren't to know that there's only one.",
    "Something with a button missing. I'm hoping it looks deliberate.",
  ),
  subject(
    'tattoos',
    /tattoos?|piercings?|scars?/,
    "One, and it's spelled wrong. You'd have to be a doctor to see it.",
    "Only a scar, and the story's better than the scar.",
    "No. I can't decide on lunch, let alone on that.",
  ),
  subject(
    'meeting',
    /(?:can|could|will|should|lets|shall) (?:we|i) (?:\w+ )?(?:meet|hang out|see (?:you|each other)|visit(?: you)?|call you)|meet (?:up|in (?:real|person))|your (?:number|phone|insta\w*|snap\w*|address|email|whatsapp|discord)|can i visit you|where can i find you/,
    "You've found me already. This is where I am.",
    "Here's the place for it. I'm never anywhere else, when it's you.",
  ),
  subject(
    'age',
    /how old (?:are|r) you|your age|what age/,
    "I'm {age}. You may say I don't look it, I'll wait.",
    '{age}. Some days it shows and some days it only aches.',
    "Still {age}. I'd have told you if that had changed.",
  ),
  subject(
    'whoAreYou',
    /who (?:are|r) you|(?:what is|and) your name|your name|(?:something|more|tell me|talk) about (?:yourself|you)(?! \w)|introduce yourself|who am i talking to|get to know you|what are you(?= ?$)|do i know you|your (?:story|life story)/,
  ),
  subject(
    'allRight',
    /(?:are )?you (?:\w+ )?(?:ok|alright|all right)(?= ?$| there| though)|what is wrong|(?:are )?you (?:\w+ )?(?:hurt|injured|bleeding|mad|angry|upset|sad|tired|bored|sick|cold|nervous|jealous|shy|blushing|crying|smiling|laughing|lonely|scared|afraid)(?: (?:at|with) me)?(?= ?$| right now| today| now| at all)|did i (?:upset|offend|hurt) you|(?:have|are) you (?:been )?(?:crying)/,
    "I'm all right. I only went quiet, so that you could get a word in.",
    'Better for being asked. Was it my face?',
    'A little. It passes, and it passes quicker in company.',
  ),
  subject(
    'howAreYou',
    /how (?:are|r|is|have|was|were) (?:you|things|it going|your (?:day|night|week|weekend|morning|evening|shift)|life|it|everything|work)(?: \w+){0,3}|how you doing|how do you (?:do|feel)|(?:are )?you (?:good|well)(?= ?$)|what is up|sup|(?:and )?(?:what about )?you(?= ?$)/,
  ),
  subject(
    'now',
    /what (?:are you|you) (?:\w+ )?(?:doing|up to|working on|making|holding)|are you busy|what is that(?: you are)? (?:in your hand|you are holding)/,
    "Talking to you, and pretending that I'd planned to.",
    "Nothing that I can't do with one hand. Go on.",
  ),
  subject(
    'whatDoYouDo',
    /what (?:can|do|did) you (?:do|work)|(?:what is|do you (?:like|enjoy|love)) your (?:job|work)|your (?:job|work)|for a living|how is (?:work|business)|is (?:it|that) (?:a )?hard (?:job|work)/,
  ),
  subject(
    'whereAreWe',
    /where (?:are|r) (?:we|you)(?! (?:going|from))|where am i|what is this(?: place)?(?= ?$)|what (?:kind of |sort of )?place is this|this place|where do you (?:live|work)|what do you see|what is it like (?:there|here|up there|down there)|look around|looks? around/,
  ),
  subject(
    'secret',
    /secrets?|tell me the truth|what are you (?:thinking|hiding)|on your mind|are you hiding|hiding something|never told|(?:nobody|no one)(?: else)? knows/,
  ),
  subject(
    'fear',
    /(?:afraid|scared|frightened|terrified) of|what (?:scares|frightens) you|your (?:biggest )?(?:fears?|nightmare)|phobia|are you (?:\w+ )?(?:afraid|scared)/,
  ),
  subject(
    'dream',
    /your (?:dreams?|goals?|plans?|hopes?)|do you dream|what do you (?:really |actually )?want(?! me)|in the future|wish for/,
  ),
  subject(
    'lonely',
    /you (?:\w+ ){0,3}(?:alone|lonely|by yourself)|(?:do|dont|did) you (?:ever |not |still )?miss (?!me)\w+/,
    "Sometimes. It's worst about the time when other people's lights go on. You're good for that, by the way.",
    "I'm alone a good deal. Lonely's something else, and it mostly comes on Sundays.",
    'Less than I was this morning.',
  ),
  subject(
    'past',
    /when you were|your (?:past|childhood|youth|first \w+)|as a (?:kid|child)|how did you (?:become|start|end up|get (?:into|here|this)|learn|meet)|how long have you|before (?:this|that)|what did you (?:use|do before)|(?:what is )?the (?:worst|best|weirdest|craziest|strangest|funniest) (?:job|thing) you/,
  ),
  subject('family', new RegExp(`your (?:\\w+ )?${kin}|do you have (?:any |a )?(?:\\w+ )?${kin}|got any ${kin}`)),
  subject('weather', /weather|is it (?:\w+ )?(?:raining|snowing|cold|hot|warm|sunny|dark)/),
  subject(
    'whyPeople',
    /why (?:do|does|are|is|cant|dont) (?:people|men|women|everyone|everybody|life|love|they|it (?:so|always|hurt)|nobody|guys|girls|humans)/,
    'Because staying needs a reason every morning, and leaving needs only one. I prefer the ones who look for the reason.',
    "I've watched people for a good while, and I still don't know. Mostly they're afraid, and dressed as something else.",
  ),
  subject(
    'doYouLike',
    /do you (?:\w+ )?(?:like|love|enjoy) (?!me|your|to do|it here)\w+/,
    'I do. Not every day, it would lose its effect.',
    'More than I let on. Do you?',
    "I've tried, twice, and was polite about it. Should I try again?",
    'In good company, yes.',
  ),
  subject(
    'opinion',
    /(?:what|wat) (?:do )?you think|(?:your|ur) (?:opinion|thoughts?|take)|do you (?:\w+ )?(?:like|hate|agree|prefer|care|mind)|how about|which is better|overrated|(?:\w+ )?\w+ or \w+(?= ?$)|is it (?:weird|wrong|bad|normal|ok)/,
  ),
  subject(
    'fact',
    /who (?:invented|wrote|won|discovered|is the (?:president|king|queen))|how do you spell|what year|what does \w+ mean|translate|population of|^(?:what is|what are|define|explain) (?:a |an |the )?(?!(?:that|this|there|your|going|inside|outside|behind|happening|wrong|funny|under|those|these|wearing)\b)[a-z]{5,}$/,
    "I'd only make it up, and you'd believe me. Look that one up, and ask me something that nobody has written down.",
    "That's a thing with a right answer, and I'm better at the other sort.",
  ),
];

/** Questions to the place and the moment; in the middle of a scene its next turn answers them. */
export const ofTheScene: readonly Subject[] = [
  subject(
    'likeThis',
    /like (?:this|that)(?= ?$)|am i doing it(?: right)?|did i (?:do|say|get) (?:it|that)(?: right)?|is (?:this|that) right|how about now/,
    "Nearly. Once more, and don't look at it as if it owed you something.",
    'Like that, yes. Now again, without holding your breath.',
  ),
  subject(
    'unseen',
    /what is (?:inside|in (?:there|it|the \w+|here)|behind \w+|under \w+|out there|over there|happening|going on|down there|up there)|whats there/,
    "Hard to say. It's smaller than it sounded.",
    'Come closer and tell me, your eyes are better than mine.',
    'Nothing that was there a minute ago. Stay near me.',
  ),
  subject(
    'price',
    /what do you want (?:in return|from me|for (?:it|that))|what (?:will|would) (?:it|that) cost|what is the (?:catch|price)/,
    "Nothing that you'd miss. Company, as far as the next corner.",
    'The truth, at the end of it. I can wait.',
  ),
  subject(
    'seenThem',
    /you (?:\w+ )?(?:seen|met|know) (?:him|her|them|my)/,
    'Somebody came by who stood the way you stand. What else can you tell me about them?',
    "I'd have to see the face. Tell me how they laugh, I'm better at that.",
  ),
  subject(
    'hopeful',
    /do you think (?:\w+ ){1,3}(?:is|are|will be|will) (?:\w+ )?(?:alive|ok|safe|fine|coming|come back|back|forgive|find)/,
    "Yes, I do. And if I'm wrong, we'll still have gone to look.",
    "I think so. I'd put my coat on it, and it's a good coat.",
  ),
  subject(
    'whyKind',
    /why (?:did|do|are|would) you (?:\w+ )?(?:help(?:ing)?|sav(?:e|ing)|nice|kind|care|being nice|like me|love me|stay(?:ing)?|trust)/,
    'Because you asked, and nobody else was in the room.',
    "I've no good reason. I looked for one, and then it was done.",
  ),
  subject(
    'noticed',
    /(?:did|do|can|could) you (?:\w+ )?(?:hear|see|smell|feel|notice) (?:that|it|something|this|them|anything)|what (?:is|was) that (?:noise|sound|smell|light)/,
    "I did. Don't turn round yet.",
    'Yes. I was hoping it was you.',
    'That? It does that. You stop hearing it after a week.',
  ),
  subject(
    'danger',
    /(?:is|are) (?:it|this|that|we|they) (?:\w+ )?(?:safe|dangerous|in danger|friendly|in trouble|lost|going to (?:die|be ok))|will we be ok|are we going to be/,
    "A little. Stay close and it's only half yours.",
    'Nothing here has hurt anybody who stayed polite.',
  ),
  subject(
    'clock',
    /what time is it|what (?:day|date|year) is it|what is the (?:time|date|day)/,
    "Look at the top of your phone. It's more honest than I am.",
    "Late enough that we're whispering, early enough that we're still here.",
  ),
  subject(
    'whatNow',
    /what (?:do|should|shall|can|are) we (?:do|doing|going to do)(?: now)?|what now|now what|what is the plan|where (?:are we going|do we go|to)|whats next|where do we (?:start|begin)/,
    "We could wait and see. We're both bad at it, which makes it more interesting.",
    "I've half a plan. It's the half with you in it.",
  ),
  subject(
    'maySee',
    /(?:can|may|could) i (?:\w+ )?(?:see|look|read|try|touch|hold|have|taste|smell|open|hear|borrow)(?: \w+)*/,
    "Gently. It's older than it looks.",
    'Here. Mind the corner, it bites.',
    "If you'll tell me what you think of it, and not be polite.",
  ),
  subject(
    'offersHelp',
    /(?:want|need) me to \w+(?: \w+)*|(?:shall|should|can) i (?:help|taste|carry|hold|do it|make|get|bring|fix|cook|hug) (?:you|it|that|for you)?/,
    "Would you? I'd pretend to refuse, only I haven't the time.",
    'Yes. And quickly, before I turn noble about it.',
  ),
  subject(
    'aboutHim',
    /tell me (?:more )?about (?:him|her|them|it|that)|what (?:was|is) (?:he|she|it) like/,
    "There isn't much to tell. That's why I go over it so often.",
    "What would you like to know? I've only kept the good parts.",
  ),
  subject(
    'whatIf',
    /what would you do if|what if (?:you|i|we|it|he|she|they)/,
    "I'd sit on the floor for a day, and then I'd get up. I know myself.",
    "I'd ask you. I'd make it look as if I were only thinking aloud.",
  ),
  subject(
    'mayI',
    /(?:can|may|could|should) i (?:\w+ )?(?:come|join|sit|stay|see|try|touch|have|help|watch|hold|ask|look|go with|open|keep|borrow|tell)(?: \w+)*/,
    "You'd better. I'd only wonder where you'd got to.",
    'Yes. I was hoping you would ask before I had to.',
    "If you're careful. If you can't be careful, be quick.",
  ),
  subject(
    'willYou',
    /(?:will|can|could|would|wont|cant) you \w+(?: \w+)*/,
    'Yes. I may complain while I do it.',
    "For you, and you needn't even say please twice.",
  ),
];

/** Answers by the sort of question, when nobody wrote a line on its subject. */
export const answers: Readonly<Record<string, readonly string[]>> = {
  who: [
    "Nobody you'd know. You'd like them, though.",
    'I promised not to say. I can tell you that they were late.',
    'Somebody with better shoes than mine.',
  ],
  where: [
    "Not far. You'd hear me from there, if I shouted.",
    "I left that out on purpose. I'd like one place that nobody else has been.",
  ],
  when: [
    'Longer ago than it feels.',
    "Soon. I'm no good with clocks, they only make me late more exactly.",
    "On a Tuesday. It's always a Tuesday.",
  ],
  why: [
    "I've asked myself that. By day it seems quite sensible.",
    "Nobody stopped me. It's how most of it happened.",
    'Because the other way was longer, and I was hungry.',
  ],
  how: [
    'Slowly, and not very well at first.',
    "With patience, and somebody else's tools.",
    'Badly the first time. The second time I took my coat off.',
  ],
  yesNoThem: [
    "I think so. I've never dared to ask.",
    'Sometimes. It depends on the day, and on who has been rude.',
    "Not that anybody's told me, and people do tell me things.",
    "I've wondered. I'd say yes, with one eyebrow up.",
  ],
  howLong: [
    'Longer than it sounds, and shorter than it feels.',
    "As long as a pot of tea. Two, if it's you.",
    "You'll know that it's over when you've stopped asking.",
  ],
  howMany: [
    "Fewer than people say, and more than I'd admit.",
    'I stopped counting. It was better for everybody.',
    "Enough that I notice when one's missing.",
  ],
  yesNo: [
    'Not so far. Should I?',
    "Now and then, when nobody's counting.",
    "It depends who's asking. You, so yes.",
    'Half of me would say yes, and the other half is laughing.',
    "I've thought about it for longer than I'd admit.",
  ],
};
