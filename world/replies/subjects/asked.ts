/*
 * Pairs phrasings of questions with the name of the topic they belong to, in two ranked tables of
 * regular expressions: one for requests for advice, one for questions about the character. Order
 * carries meaning because entries overlap: "do you like dogs" fits yourAnimal, doYouLike and
 * opinion, so the narrow entry stands above the broad ones. The patterns have no flags and contain
 * no capitals or apostrophes, so they fit lower-case text with "what is" written out and "cant"
 * run together. Without a g flag they also keep no position between tests. Two entries are
 * assembled from the shared word lists below.
 */
import { type Subject, subject } from './subject';

/**
 * Dropped into two branches of yourPets, each after up to two free words, so "do you have a big
 * dog" matches with "a" and "big" filling the gap, while "do you have a very big dog" has three
 * words there and does not. The outer non-capturing group must stay: without it the first bar
 * would end the surrounding branch, and a bare "cats" anywhere would count as a question about
 * pets. The "your dog" branch spells out its own shorter list, so an animal added here is not
 * picked up after "your".
 */
const animal =
  '(?:dogs?|cats?|hamsters?|parrots?|rabbits?|horses?|pupp(?:y|ies)|kittens?|birds?|fish|snakes?|animals?|pets?)';
/**
 * Shared by the three branches of the family entry, which differ in the words they allow before
 * the relative: "your little brother" uses the one optional word, and "do you have any younger
 * sisters" uses "any" plus one more. Children and spouses are left out because yourKids and
 * married, both higher in the list, hold those words. Overlap with other entries remains: "do you
 * miss your mother" fits lonely as well as family, and lonely stands earlier. Keep the enclosing
 * group when adding a word, or the alternatives would spill into the rest of each branch.
 */
const kin =
  '(?:brothers?|sisters?|siblings|mum|mother|dad|father|parents|grandma|grandmother|grandpa|grandfather|uncle|aunt|cousins?|family)';

/** Advice that somebody could follow tonight. */
export const advice: readonly Subject[] = [
  subject(
    'whatToEat',
    /what (?:should|shall|can|do) i (?:eat|cook|have|make|order)(?: \w+)*|(?:pizza|pasta|sushi|burgers?|tacos?|curry|salad) or \w+|any (?:recipes?|dinner ideas)/,
  ),
  subject('whatToPack', /what (?:should|shall|do|can) i (?:pack|bring|take)/),
  subject(
    'giftIdeas',
    /(?:gift|present)s?(?= ?$| for| ideas?| any| what)|what (?:should|can|do) i (?:get|buy|give) (?:him|her|them|my)|any ideas/,
  ),
  subject(
    'couldI',
    /do you think (?:that )?i (?:could|can|should|will|would|might|am)|could i (?:ever )?(?:do|be|learn|become|run|make)/,
  ),
  subject('whatToWear', /what (?:should|shall|do) i wear|(?:does|do) (?:this|these|it) look (?:good|ok|nice)/),
  subject(
    'whatToSee',
    /what (?:should|shall|can|do) i (?:watch|read|play|listen to)|recommend|(?:any|a) good (?:films?|books?|shows?|series|songs?|games?)/,
  ),
  subject(
    'writeToThem',
    /should i (?:\w+ )?(?:text|call|write|message|ring|contact|reply|answer)(?: to)? (?:him|her|them|my \w+|back)?|(?:how|what) (?:do|should|can) i (?:\w+ )?(?:text|reply|write|answer|get (?:him|her|them) back)/,
  ),
  subject(
    'speakUp',
    /(?:should|how (?:do|can|should)) i (?:\w+ )?(?:say (?:something|anything|it)|speak up|tell (?:him|her|them|my \w+|someone)|confront|talk to (?:him|her|them|my \w+)|stand up|ask for|apologi[sz]e|say (?:no|sorry))/,
  ),
  subject(
    'askThemOut',
    /(?:how|should) (?:do |can |should )?i (?:\w+ )?(?:ask (?:him|her|them|someone|a \w+|my \w+) out|get a (?:girlfriend|boyfriend|date)|tell (?:him|her|them) (?:that )?i (?:like|love)|flirt|impress|talk to (?:girls|boys|women|men|people))/,
  ),
  subject('blockThem', /should i (?:\w+ )?(?:block|unfollow|delete|mute|unfriend)/),
  subject(
    'dateIdeas',
    /(?:first|second|third|our|a|my|next) date(?= ?$| night| idea)|where (?:should|can) i take (?:him|her|them)/,
  ),
  subject(
    'leaveIt',
    /should i (?:\w+ )?(?:quit|leave|break up|stay|go|move|do it|take it|accept|buy|dump|divorce|forgive|give up|try|start)/,
  ),
  subject(
    'howToSleep',
    /how (?:do|can|should) i (?:\w+ )?(?:sleep|fall asleep|relax|calm down|stop (?:thinking|worrying|overthinking|crying)|feel better|get over|forget|focus|concentrate|stay awake)/,
  ),
  subject(
    'howToLearn',
    /how (?:do|can|should) i (?:\w+ )?(?:learn|study|get (?:good|better)|start|practi[sc]e|become|improve|make (?:money|friends)|lose weight|save)|any tips|teach me|show me how|help me (?:study|learn|with)/,
  ),
  subject(
    'advice',
    /what (?:should|shall|can|could|do|would) i (?:\w+ )?(?:do|say|tell|answer|get|buy|give)(?: \w+)*|(?:what|which) \w+ (?:do you think|should i|would you)|advice|(?<!why did you |why do you )help me|can you help|i need (?:your )?help|what would you do(?! (?:if you|with))|am i (?:wrong|right|overreacting|being)|is it (?:weird|wrong|bad|normal|ok) (?:to|that|if)/,
  ),
];

/** What people ask about the character, the most particular first. Lines for those who have none of their own. */
export const asked: readonly Subject[] = [
  subject(
    'offered',
    /^(?:do you |you )?(?:want|fancy|like) (?:one|some|any|a (?:bite|piece|sip|drink|coffee|tea|gum|chip|cookie|sweet))(?: \w+)*$/,
  ),
  subject(
    'fortune',
    /(?:read|tell) my (?:palm|fortune|future|cards?|hand|tea ?leaves)|my (?:future|horoscope|lottery numbers)|^(?:will|am) i (?:\w+ )?(?:going to |ever )?(?:pass|find|get|be|win|marry|have|meet|die|fail|make|become|succeed)(?: \w+)*/,
  ),
  subject(
    'mayTell',
    /can i (?:tell|ask|show|confess|say|trust)(?: you)?(?: \w+){0,4}|want to (?:hear|know) (?:something|a secret|what)|guess what/,
  ),
  subject('ask', /ask me (?:something|anything|a question|questions)|what do you want to know/),
  subject('joke', /jokes?|make me (?:laugh|smile)|(?:something|say something|anything) funny|cheer me up/),
  subject(
    'poem',
    /(?:write|sing|tell|give|make|say|know)(?: me)?(?: a| another| some| any)?(?: \w+)? (?:poem|poetry|haiku|rhyme|lullaby|song|rap)s?|sing (?:to me|for me|something)|sing(?= ?$)/,
  ),
  subject(
    'story',
    /(?:a|another|your|me|some|bedtime) (?:\w+ )?stor(?:y|ies)|tell me (?:something|anything)(?! about)|say something|(?:weirdest|craziest|strangest|funniest|best|scariest) (?:thing|moment|night|day|customer|guest)(?: that| you| ever| in your)|adventures?|what happened (?:to you|here|there)|surprise me/,
  ),
  subject(
    'likesMe',
    /do you (?:really |even |actually |still )?(?:like|love|fancy|want|need|care about) me|are you (?:into|in love with|falling for|attracted to) me|do you have feelings|would you (?:\w+ )?(?:date|marry|kiss|go out with) me|(?:am i|could i be) your type|will you (?:marry|be my|go out)/,
  ),
  subject(
    'thinkOfMe',
    /what do you think (?:of|about) me|am i (?:\w+ )?(?:pretty|ugly|boring|annoying|weird|attractive|a good|funny|cute|nice|hot|beautiful|stupid|crazy)|(?:describe|rate|compliment) me|what am i like|something nice|tell me (?:i am|that i am) \w+/,
  ),
  subject(
    'missedMe',
    /(?:(?:did|do|will|would) you (?:\w+ )?miss me|think (?:about|of) me|remember me|forget me|forgotten me)/,
  ),
  subject(
    'married',
    /(?:are )?you (?:\w+ )?(?:single|married|taken|dating|seeing (?:any|some)\w+|gay|straight|bi|a virgin|engaged|divorced|available)|do you have (?:a |any )?(?:\w+ )?(?:girlfriend|boyfriend|wife|husband|partner|lover)|(?:your|got a) (?:wife|husband|girlfriend|boyfriend|partner)|(?:do you have|have) a crush|who do you (?:love|like|fancy)|love life/,
  ),
  subject(
    'yourType',
    /your type|look for in|attracted to|(?:perfect|ideal|dream) (?:man|woman|partner|date|girl|guy|match)/,
  ),
  subject(
    'love',
    /(?:been|ever|fall|fell|falling) in love|believe in (?:true )?love|(?:first|true) (?:love|kiss)|what is love|your ex|broken heart|heart ?broken|about love/,
  ),
  subject(
    'yourKids',
    /(?:do|would|did|have) you (?:ever )?(?:have|want|wanted|got) (?:any |a |to have )?(?:kids|children|baby|son|daughter)|your (?:kids|children|son|daughter)|are you a (?:mother|father|parent|mum|dad)|want any(?= ?$)/,
  ),
  subject(
    'yourPets',
    new RegExp(
      `(?:do|did|would) you (?:have|want|own) (?:\\w+ ){0,2}${animal}|have you got (?:\\w+ ){0,2}${animal}|any (?:pets|animals)|your (?:dog|cat|pet)`,
    ),
  ),
  subject(
    'yourAnimal',
    /favourite animal|do you (?:\w+ )?(?:like|love|hate|prefer) (?:dogs|cats|animals|birds|horses|fish)|(?:cats? or dogs?|dogs? or cats?)(?: person)?|cat person|dog person|if you were an animal/,
  ),
  subject(
    'yourFriends',
    /(?:do|did) you have (?:\w+ )*friends|(?:who is )?your best friend|your friends|are (?:we|you my) (?:\w+ )?friends?|be my friend|can we be friends/,
  ),
  subject(
    'yourHome',
    /where (?:are|r|do|did) you (?:\w+ )?(?:come |grow up|born|from)+|what country|your (?:accent|nationality|hometown|home town)|where were you born/,
  ),
  subject(
    'yourSchool',
    /(?:did|do) you go to (?:school|college|uni\w*)|what did you study|(?:were you|are you) (?:\w+ )?good at school|your (?:school|teacher|degree)|favourite subject/,
  ),
  subject(
    'yourBirthday',
    /your birthday|(?:your|what) (?:star ?sign|zodiac|sign)(?: are you)?|when were you born|are you a (?:leo|virgo|aries|taurus|gemini|cancer|libra|scorpio|pisces|aquarius|capricorn|sagittarius)/,
  ),
  subject(
    'yourDrink',
    /(?:coffee|tea|beer|wine) or \w+|do you (?:\w+ )?(?:drink|smoke|like (?:coffee|tea|beer|wine|whisky))|favourite drink|what are you drinking|want (?:a|some) (?:drink|coffee|tea|beer|wine)|are you drunk/,
  ),
  subject('yourColour', /favourite colour|what colour/),
  subject(
    'yourSeason',
    /favourite (?:season|month|time of (?:the )?(?:year|day)|holiday|weather)|(?:summer|winter|spring|autumn) or \w+|do you like (?:christmas|summer|winter|halloween|autumn|the rain|rain|snow)/,
  ),
  subject(
    'yourBook',
    /favourite (?:books?|authors?|novels?|poems?|writers?)|do you (?:\w+ )?read|what (?:are you|do you) (?:reading|read)|have you read|read (?:any(?:thing)? )?good/,
  ),
  subject(
    'yourFilm',
    /favourite (?:films?|shows?|series|actor|actress|anime)|do you (?:\w+ )?watch|what (?:are you|do you) (?:watching|watch)|(?:seen|watched) (?:any(?:thing)? )?good|have you (?:seen|watched)/,
  ),
  subject(
    'music',
    /favourite (?:song|band|music|singer|album|artist)|play (?:me|something|a song)|(?:what|which) (?:kind of |sort of )?(?:music|songs?|bands?)|do you (?:\w+ )?(?:like music|listen|sing|play (?:an|any) instrument|play (?:the )?(?:guitar|piano))|sing (?:me|for me|something|a song)|can you sing/,
  ),
  subject(
    'food',
    /favourite (?:food|dish|meal|snack|dessert|cake|pizza|fruit)|what (?:do|did|are) you (?:\w+ )?(?:eat|eating|cook|cooking|have for)|(?:can|do) you (?:\w+ )?(?:cook|bake)|what is (?:for )?(?:dinner|lunch|breakfast|supper|cooking)|are you hungry|(?:is there )?(?:anything|something) to eat/,
  ),
  subject(
    'canYou',
    /(?:can|do) you (?:\w+ )?(?:dance|swim|draw|paint|drive|fly|whistle|juggle|fight|ski|skate|ride|knit|play (?:games|chess|cards|sports|football))/,
  ),
  subject(
    'yourHobby',
    /hobb(?:y|ies)|free time|for fun|(?:what )?do you like (?:to do|doing)|when you are not working|your (?:interests|passion)|what do you enjoy/,
  ),
  subject(
    'yourWeekend',
    /(?:doing|plans?|up to|free|busy) (?:\w+ )?(?:this weekend|(?:at|on|for) the weekend|tonight|tomorrow|later|today|next week|on (?:friday|saturday|sunday))|any plans|what are your plans/,
  ),
  subject(
    'yourNight',
    /morning person|night owl|early bird|(?:when|what time) do you (?:\w+ )?(?:sleep|wake|get up|go to bed)|do you (?:\w+ )?sleep|did you sleep|sleep well|why are you (?:still )?(?:up|awake)|are you (?:still )?awake/,
  ),
  subject(
    'believes',
    /(?:do )?you believe in(?! me| love| true love| yourself)|are you (?:\w+ )?religious|(?:is there|does) (?:a )?god|ghosts?|aliens?|after ?life|what happens (?:when|after) (?:we|you) die|is (?:magic|fate) real|superstitious/,
  ),
  subject(
    'meaning',
    /meaning of life|(?:point|purpose) (?:of|in) (?:it all|life|living|everything)|what is life|why are we here|secret (?:of|to) (?:life|happiness)/,
  ),
  subject(
    'happy',
    /are you (?:\w+ )?happy(?! (?:to|for|with))|makes you (?:happy|smile|laugh)|happiest|what cheers you up|best (?:day|moment) of your life/,
  ),
  subject(
    'regret',
    /regrets?|worst thing (?:that )?you|(?:biggest|worst) mistake|do differently|wish you had|change about (?:yourself|your (?:life|past))|go back in time/,
  ),
  subject(
    'proud',
    /proud of|what are you good at|best thing you|your (?:talent|superpower|strengths?|greatest|biggest achievement)|special skill/,
  ),
  subject(
    'hates',
    /what do you (?:hate|dislike)|pet peeves?|annoys? you|(?:cant|do you) (?:you )?(?:stand|hate)|makes you (?:angry|mad|sad|cry)|your weakness|bad habits?/,
  ),
  subject(
    'travels',
    /where would you (?:\w+ )?(?:go|travel|live|like to)|favourite (?:place|city|country|town)|do you (?:\w+ )?travel|have you (?:ever )?been to|dream (?:holiday|destination)|if you could go|go anywhere/,
  ),
  subject(
    'rich',
    /million|won the lottery|are you rich|how much (?:money )?(?:do|did) you (?:earn|make|have|get paid)|lots of money|three wishes|(?:one|a) wish|win the lottery/,
  ),
  subject(
    'tongues',
    /(?:do|can) you (?:speak|talk|understand|know) (?:\w+ )?(?:english|spanish|french|german|italian|japanese|chinese|korean|arabic|portuguese|russian|hindi|turkish|indonesian|\w+ languages?)|what languages?|how do (?:i|you) say \w+|in (?:french|spanish|german|japanese|arabic|chinese|korean)/,
  ),
  subject(
    'looks',
    /what do you look like|how tall|your (?:height|eyes|hair|eye colour|hair colour)|(?:send|show) (?:me )?(?:a |your |you |some )?(?:pics?|photos?|pictures?|selfies?|face)|describe (?:yourself|your look)/,
  ),
  subject('wearing', /what are you wearing|your (?:outfit|clothes|shoes|hat|jumper|coat|dress)/),
  subject('tattoos', /tattoos?|piercings?|scars?/),
  subject(
    'meeting',
    /(?:can|could|will|should|lets|shall) (?:we|i) (?:\w+ )?(?:meet|hang out|see (?:you|each other)|visit(?: you)?|call you)|meet (?:up|in (?:real|person))|your (?:number|phone|insta\w*|snap\w*|address|email|whatsapp|discord)|can i visit you|where can i find you/,
  ),
  subject('age', /how old (?:are|r) you|your age|what age/),
  subject(
    'whoAreYou',
    /who (?:are|r) you|(?:what is|and) your name|your name|(?:something|more|tell me|talk) about (?:yourself|you)(?! \w)|introduce yourself|who am i talking to|get to know you|what are you(?= ?$)|do i know you|your (?:story|life story)/,
  ),
  subject(
    'allRight',
    /(?:are )?you (?:\w+ )?(?:ok|alright|all right)(?= ?$| there| though)|what is wrong|(?:are )?you (?:\w+ )?(?:hurt|injured|bleeding|mad|angry|upset|sad|tired|bored|sick|cold|nervous|jealous|shy|blushing|crying|smiling|laughing|lonely)(?: (?:at|with) me)?(?= ?$| right now| today| now| at all)|did i (?:upset|offend|hurt) you|(?:have|are) you (?:been )?(?:crying)/,
  ),
  subject(
    'howAreYou',
    /how (?:are|r|is|have|was|were) (?:you|things|it going|your (?:day|night|week|weekend|morning|evening|shift)|life|it|everything|work)(?: \w+){0,3}|how you doing|how do you (?:do|feel)|(?:are )?you (?:good|well)(?= ?$)|what is up|sup|(?:and )?(?:what about )?you(?= ?$)/,
  ),
  subject(
    'now',
    /what (?:are you|you) (?:\w+ )?(?:doing|up to|working on|making|holding)|are you busy|what is that(?: you are)? (?:in your hand|you are holding)/,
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
    /(?:afraid|scared|frightened|terrified) of|(?:are|arent|were) you (?:\w+ )?(?:scared|afraid)|what (?:scares|frightens) you|your (?:biggest )?(?:fears?|nightmare)|phobia|are you (?:\w+ )?(?:afraid|scared)/,
  ),
  subject(
    'dream',
    /your (?:dreams?|goals?|plans?|hopes?)|do you dream|what do you (?:really |actually )?want(?! me)|in the future|wish for/,
  ),
  subject(
    'lonely',
    /you (?:\w+ ){0,3}(?:alone|lonely|by yourself)|(?:do|dont|did) you (?:ever |not |still )?miss (?!me)\w+/,
  ),
  subject(
    'past',
    /when you were|your (?:past|childhood|youth|first \w+)|as a (?:kid|child)|how did you (?:become|start|end up|get (?:into|here|this)|learn|meet)|how long have you|before (?:this|that)|what did you (?:use|do before)|(?:what is )?the (?:worst|best|weirdest|craziest|strangest|funniest) (?:job|thing) you/,
  ),
  subject('family', new RegExp(`your (?:\\w+ )?${kin}|do you have (?:any |a )?(?:\\w+ )?${kin}|got any ${kin}`)),
  subject('weather', /weather|is it (?:\w+ )?(?:raining|snowing|cold|hot|warm|sunny|dark)/),
  subject(
    'whyPeople',
    /why (?:do|does|are|is|cant|dont) (?:people|men|women|everyone|everybody|life|love|they|it (?:so|always|hurt)|nobody|guys|girls|humans)\b(?!.*\byou\b)/,
  ),
  subject('likesIt', /do you (?:\w+ )?(?:like|enjoy|love|hate) (?:it|this|that)(?= ?$| here| there)/),
  subject('doYouLike', /do you (?:\w+ )?(?:like|love|enjoy) (?!me|your|to do|it here)\w+/),
  subject(
    'opinion',
    /(?:what|wat) (?:do )?you think|(?:your|ur) (?:opinion|thoughts?|take)|do you (?:\w+ )?(?:like|hate|agree|prefer|care|mind)|how about|which is better|overrated|(?:\w+ )?\w+ or \w+(?= ?$)|is it (?:weird|wrong|bad|normal|ok)/,
  ),
];
