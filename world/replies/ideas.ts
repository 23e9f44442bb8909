// What the user might say next, and what somebody thinks who has no thoughts of their own written down.

/** By the list that the character's last reply came from. */
export const after: Readonly<Record<string, readonly string[]>> = {
  story: ['What happened next?', "That can't be the whole story.", 'Did that really happen?'],
  secret: ["I won't tell anyone.", 'Why are you telling me?', 'I have one like that, too.'],
  joke: ['That was terrible. Another one.', '😂', "I'm telling that to everybody."],
  goOn: ['What do we do now?', "I'm right behind you.", "I don't like the look of this.", 'Let me see.'],
};

/** By the sort of question that the reply ended on. */
export const toQuestions: Readonly<Record<string, readonly string[]>> = {
  yesNo: ["Yes. Don't make me explain.", 'Not really, no.', 'Maybe. Ask me again later.', 'Honestly? Yes.', 'Not yet.'],
  what: ["You'd laugh if I told you.", 'Nothing special, honestly.', 'You go first.', 'I have to think about that.'],
  who: ["Somebody you'd like.", "I'd rather not say.", 'You go first.'],
  where: ["Closer than you'd think.", 'Guess.', "I couldn't say exactly."],
  when: ["I honestly can't remember.", "Longer ago than I'd like."],
  why: ['It seemed like a good idea.', "I'm still working that out.", 'Why not?'],
  how: ['Better than it looks.', "I'm still finding out.", 'That’s a long story.'],
  howMany: ["More than I'd admit.", 'Not enough.', 'I stopped counting.'],
  tell: ["All right, but don't laugh.", 'You go first.', 'Where do I start?'],
};

/** What one does when the character has just done or said something with these words in it. */
export const actions: readonly (readonly [RegExp, string])[] = [
  [/\b(?:sit|stool|chair|bench)\b/i, '*sits down*'],
  [/\blisten|\bhear\b|\bquiet\b/i, '*listens*'],
  [/\b(?:look|see)\b/i, '*takes a closer look*'],
  [/\b(?:tea|coffee|cocoa|cup|mug|soup|glass|drink)\b/i, '*takes a sip*'],
  [/\b(?:taste|bite|bread|cake|biscuit|sandwich|eat|try)\b/i, '*takes a bite*'],
  [/\b(?:come|follow|walk|this way)\b/i, '*follows you*'],
  [/\blaugh|\bjoke|\bfunny/i, '*laughs*'],
  [/\bhold\b/i, '*holds it carefully*'],
];
/**
 * Unlike `actions`, these have no pattern beside them, so nothing here tells when one fits: a new
 * one should make sense after nearly anything, and not name a thing that may not be there. They
 * are written as there, between stars and in the third person. "*laughs*" stands in both lists, so
 * whoever draws from both can get it twice.
 */
export const gestures = [
  '*thinks about it*',
  '*laughs*',
  '*nods slowly*',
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
  ['joke', 'Tell me a joke.'],
  ['past', 'What were you like when you were young?'],
  ['love', 'Have you ever been in love?'],
  ['music', 'What music do you like?'],
  ['whatDoYouDo', 'What do you do all day?'],
  ['food', "What's your favourite food?"],
  ['happy', 'Are you happy?'],
  ['regret', 'Do you regret anything?'],
  ['believes', 'Do you believe in ghosts?'],
  ['yourFriends', "Who's your best friend?"],
  ['travels', 'Where would you go, if you could?'],
];

/** By what the user's last message was; the others have their own in `knows/`. */
export const thoughts: Readonly<Record<string, readonly string[]>> = {
  sad: [
    'I should say less and stay closer.',
    "I'd carry some of that for them, if they let me.",
    'Whatever I say now, it should be short.',
    'They said it so lightly. I know how much that weighs.',
    "I want to ask the next question, and I mustn't. Not yet.",
    'If I could only hand them something warm.',
  ],
  fond: [
    "They wouldn't say so if they knew the rest.",
    "One more word like that, and I'll tell them everything.",
    'I hope that I looked as if I heard such things every day.',
    "Don't smile. I'm smiling. Well, then.",
    'What if they mean it? I had no plan for that.',
    "I'm going to remember what time it was.",
  ],
  asked: [
    'I nearly gave them a better answer.',
    "They asked the question next to the one I'm waiting for.",
    "I'd like them to ask that again, later, when I'm braver.",
    'I answered the half of it that was safe.',
    'Nobody has asked me that in years. I nearly dropped something.',
  ],
  told: [
    'They trust me with that. I must put it somewhere safe.',
    "There's more under it. I can wait, I've waited for less.",
    "I have one just like it, and I've never told it to anybody.",
    'I was listening to the words, and then I was only listening to them.',
  ],
  acted: [
    "They did that as if it were nothing. It wasn't nothing.",
    "I've forgotten what I was holding.",
    "If I don't move, it goes on.",
  ],
  quiet: [
    "They don't ask, so I don't say it.",
    "If they'd stay quiet one minute longer, I'd tell them.",
    "So few words, and I'm turning over every one.",
    'Are they tired, or tired of me?',
  ],
  any: [
    'They notice more than they let on.',
    'I should ask them how that went, next time.',
    'I nearly gave the ending away.',
    'I said that I knew the way. I know most of the way.',
    "If they ask one more thing, I'll have to admit that I'm guessing.",
    "There's something I'd tell them, if they asked.",
    'I like the way they tell things. I should say so.',
    'I should have said the other thing. I always think of the other thing.',
    'What would they do, if I said nothing at all?',
    "I'm talking too much. I never talk too much.",
    "That wasn't the whole truth. It was the part with its shoes on.",
    'I must remember to be difficult again tomorrow.',
  ],
};
