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
  subject('acted', /\w+/),
];
