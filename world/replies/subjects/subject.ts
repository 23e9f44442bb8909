/** Something that people say, tell or do. */
export interface Subject {
  readonly key: string;
  /** Looked for in plain text: lower case, no apostrophes, short forms written out. */
  readonly words: RegExp;
}

/** What the group `it` finds in the message can be used in the lines. */
export const subject = (key: string, words: RegExp): Subject => ({
  key,
  words: new RegExp(`(?<![\\p{L}\\p{N}])(?:${words.source})(?![\\p{L}\\p{N}])`, 'u'),
});

/** Several subjects that get the same lines. */
const lumped: Readonly<Record<string, string>> = {
  compliment: 'savedMe trusted described',
  insult: 'bored panned dontAsk',
  hug: 'hand',
  userSad: 'lostHome soSo treatment',
  userLonely: 'alone',
  userAngry: 'theirBoss',
  userTired: 'sleepless nights',
  userWorried: 'worried nervy jobHunt',
  userScared: 'theirFear',
  userIll: 'ill hurtMyself',
  work: 'quitting',
  study: 'exam failed',
  crush: 'stoodUp howItWent',
  parting: 'theirEx stillHung single',
  quarrel: 'wronged silence',
  death: 'fading',
  selfDoubt: 'cantDoIt',
  theirPet: 'petNews',
  hobby: 'making training gaming',
  culture: 'watching listening reading',
  ate: 'cooking hungry pizza',
  plan: 'theirPlan wantsHappy together',
  undecided: 'guarded',
  travelled: 'commute',
  likes: 'theirLike',
  dislikes: 'theirDislike',
  liked: 'likesHere',
  weather: 'weatherThere chilly',
  mishap: 'frozen forgotDay',
  confessed: 'keepsIt cameOut',
  childhood: 'theirStart dreamt',
  thanks: 'better polite',
  userHappy: 'didIt imGood',
  amazed: 'reallySo closeCall',
  sympathy: 'pity',
  stop: 'stopped drop enoughAsked',
  care: 'cares advised',
  wished: 'luck',
  agree: 'willDo',
  late: 'itsLate',
  mayI: 'takeMe theirOffer',
  missedMe: 'dreamtOfYou',
  doubt: 'teased',
  advice:
    'needsYou whatToEat whatToPack giftIdeas couldI whatToWear whatToSee writeToThem speakUp askThemOut blockThem dateIdeas leaveIt howToSleep howToLearn',
  howAreYou: 'allRight',
  story: 'mayTell',
  music: 'poem canYou',
  looks: 'tattoos',
  food: 'offered',
  yourFilm: 'yourBook',
  happy: 'likesIt',
  opinion: 'doYouLike whyPeople',
};
const lump = new Map(
  Object.entries(lumped).flatMap(([name, keys]) => keys.split(' ').map(key => [key, name] as const)),
);

/** The name of the lines that answer what a pattern found. */
export const subjectOf = (key: string) => lump.get(key) ?? key;
