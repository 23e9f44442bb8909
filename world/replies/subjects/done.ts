import { type Subject, subject } from './subject';

/** What people do between asterisks. Anybody's answers to it; the scene often moves on as well. */
export const done: readonly Subject[] = [
  subject('kissed', /kiss(?:es)?|makes? out|bites? (?:your|my) lip|leans? in/),
  subject(
    'hug',
    /hugs?|embraces?|wraps? (?:my )?arms|holds? you|cuddles?|leans? (?:on|against|into)|rests? (?:my )?head/,
  ),
  subject(
    'hand',
    /(?:takes?|holds?|squeezes?|grabs?|reaches? for|touches) (?:your|you by the) (?:hand|arm|fingers|face|cheek|hair|shoulder)/,
  ),
  subject(
    'shove',
    /punch(?:es)?|slaps?|kicks?|push(?:es)?|shoves?|hits?|throws? .* at|stabs?|shoots?|attacks?|pulls? (?:out )?a (?:gun|knife|sword)/,
  ),
  subject(
    'gift',
    /(?:gives?|hands?|offers?|pass(?:es)?|brings?|shows?) (?:you|it to you|over)|(?:puts?|places?) .* in your hands?/,
  ),
  subject(
    'cry',
    /cr(?:y|ies|ying)|sobs?|tears? (?:up|run|roll|in)|wipes? (?:my |a )?(?:eyes|tears?)|sniffs?|sniffles?/,
  ),
  subject('handshake', /shakes? (?:your )?hands?/),
  subject(
    'tended',
    /(?:wraps?|bandages?|cleans?|patch(?:es)?|ties?|treats?|puts? (?:a|my|some)) .*(?:arm|hand|wound|cut|leg|knee|head|scarf|bandage|coat|blanket|jacket)/,
  ),
  subject(
    'hide',
    /hides?|ducks?|steps? back|backs? away|crouch(?:es)?|runs? away|trembles?|shivers?|shak(?:es|ing)(?! (?:your|hands|my head))|flinch(?:es)?/,
  ),
  subject('sit', /(?:sits?|lies?|lays?|settles?|kneels?)(?: (?:down|next|beside|on|with|near|back|by|in|at))?/),
  subject('smile', /smil(?:es?|ing)|grins?|laugh(?:s|ing)?|giggl(?:es?|ing)|chuckles?|blush(?:es|ing)?|winks?|smirks?/),
  subject(
    'frown',
    /sighs?|frowns?|rolls? (?:my )?eyes|shrugs?|groans?|pouts?|crosses (?:my )?arms|raises? (?:an |my )?eyebrow|glares?|stares?/,
  ),
  subject('nod', /nods?|shakes? (?:my )?head|waves?|salutes?|bows?|claps?/),
  subject('yawn', /yawns?|falls? asleep|closes? (?:my )?eyes|sleeps?|rubs? (?:my )?eyes|passes out|faints?/),
  subject('eat', /eats?|drinks?|sips?|tastes?|takes? a (?:bite|sip)|pours?|bites? into|chews?/),
  subject('dance', /dances?|spins?|twirls?|jumps?|sings?|hums?|whistles?/),
  subject(
    'leaves',
    /(?:walks?|runs?|goes|storms?|heads?) (?:away|off|out|home)|leaves?|turns? (?:around|away) and (?:leaves|walks)|slams? the door/,
  ),
  subject('whisper', /whispers?|leans? (?:closer|over|forward)|comes? closer|steps? closer|moves? closer/),
  subject('acted', /\w+/),
];
