// What the user might say next, and how a character's silent thoughts begin.

/** By the list that the character's last reply came from. */
export const after: Readonly<Record<string, readonly string[]>> = {
  story: ['What happened next?', "That can't be the whole story.", 'Did that really happen?'],
  past: ['Do you miss it?', 'What made you change?', 'I can picture that.'],
  secret: ["I won't tell anyone.", 'Why are you telling me?', 'I have one like that, too.'],
  joke: ['That was terrible. Another one.', '😂', "I'm telling that to everybody."],
  fear: ["I'd be scared, too.", "I'll stay with you.", 'Since when?'],
  dream: ['Then why not do it?', "I'd come with you.", 'That sounds lovely.'],
  love: ['What happened to them?', 'Would you do it again?', "That's beautiful, and a bit sad."],
  family: ['Do you see them often?', 'Mine are worse.', 'They sound fun.'],
  goOn: ['What do we do now?', "I'm right behind you.", "I don't like the look of this.", 'Let me see.'],
  advice: ["That's good advice.", "You're right, I'll try it.", "And if that doesn't work?"],
  insult: ["Sorry. I didn't mean it.", 'You deserved that.', 'Friends?'],
};

/** By the sort of question that the reply ended on. */
export const toQuestions: Readonly<Record<string, readonly string[]>> = {
  yesNo: [
    "Yes. Don't make me explain.",
    "No, and I'm a bit sorry about it.",
    'Maybe. Ask me again later.',
    'Only if you do too.',
    'Honestly? Yes.',
    'Not yet.',
  ],
  what: ["You'd laugh if I told you.", 'Nothing special, honestly.', 'You go first.', 'I have to think about that.'],
  who: ["Somebody you'd like.", "Me, I'm afraid.", "I'd rather not say.", 'My best friend.'],
  where: ['Not far from here.', 'Somewhere warm.', 'Anywhere with a window.'],
  when: ["Longer ago than I'd like.", 'Only yesterday.', 'I honestly forgot.'],
  why: ['It seemed like a good idea.', "I'm still working that out.", 'Why not?'],
  how: ['Badly, but I got there.', 'Better than I expected.', 'With a lot of luck.'],
  tell: ["All right, but don't laugh.", 'You go first.', 'Where do I start?'],
  '': [
    "I didn't see that coming.",
    "I think I'd have done the same.",
    'Tell me more.',
    'I like how you say that.',
    'I can picture that.',
    'Why is that?',
    'That is so you.',
    "I wouldn't have guessed.",
    'And how do you feel about it?',
  ],
};

/**
 * Each stands between asterisks, the mark by which ordinaryIn in ordinary.ts tells doing from
 * speaking. It reads such a text as an act with nothing spoken: '*laughs*' and '*says nothing and
 * smiles*' fit its rule smile, and the other six fit none of its acts. questionKind in lines.ts
 * drops what stands between asterisks as well, so none of these counts as a question. The closing
 * asterisk matters as soon as words follow, because everything up to the next asterisk belongs to
 * the action. Unlike after and toQuestions, this list isn't sorted by what the reply was.
 */
export const actions: readonly string[] = [
  '*thinks about it*',
  '*laughs*',
  '*listens closely*',
  '*takes a deep breath*',
  '*looks around*',
  '*says nothing and smiles*',
  '*moves a little closer*',
  '*nods slowly*',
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

/** What a character thinks of the user's last message, by what it was; something of their own may follow. */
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
  insult: [
    "That went in deeper than I let on, and they don't know the half of it.",
    'They could do much better than that, if I told them.',
    "I'll laugh about it tomorrow. Tonight I'll look at the ceiling.",
    'They looked sorry before they had finished. I liked that part.',
  ],
  question: [
    'I nearly gave them a better answer.',
    "They asked the question next to the one I'm waiting for.",
    "I'd like them to ask that again, later, when I'm braver.",
    'I answered the half of it that was safe.',
    'Nobody has asked me that in years. I nearly dropped something.',
    "Why do they want to know? I hope it's for the reason I think.",
  ],
  told: [
    'They trust me with that. I must put it somewhere safe.',
    "There's more under it. I can wait, I've waited for less.",
    "I have one just like it, and I've never told it to anybody.",
    "I'd like to have known them then. I'd like to know them now.",
    'I was listening to the words, and then I was only listening to them.',
  ],
  acted: [
    "They did that as if it were nothing. It wasn't nothing.",
    "I've forgotten what I was holding.",
    "If I don't move, it goes on.",
  ],
  short: [
    "They don't ask, so I don't say it.",
    "If they'd stay quiet one minute longer, I'd tell them.",
    "So few words, and I'm turning over every one.",
    'Are they tired, or tired of me?',
    "I'd give a good deal for a longer sentence.",
  ],
  '': [
    "I haven't told them yet.",
    "There's something I'd tell them, if they asked.",
    'I like the way they tell things. I should say so.',
    "I'll still hear that when they've gone.",
    'I had a whole evening planned without them. What was in it?',
    'Something in here has got warmer. I checked, it is not the weather.',
    'I should have said the other thing. I always think of the other thing.',
    'What would they do, if I said nothing at all?',
    "I'm talking too much. I never talk too much.",
    "They look as if they'd stay a little longer. I won't move.",
    'I know what comes next, and for once I hope to be wrong.',
    "That wasn't the whole truth. It was the part with its shoes on.",
    'How did they get so far in? I had closed the door.',
    'I must remember to be difficult again tomorrow.',
  ],
};
