/**
 * Holds the terms of use and the privacy text in English, as plain strings in which a line
 * starting with "# " is a heading and the line after it its paragraph. readDocument picks one of
 * them by its export name and comes here for any language without a file of its own. The type of
 * all the documents is taken from these exports, so renaming one changes which names callers may
 * ask for.
 */
export const protocol = `# What Melvo is
Melvo lets you chat with characters. All of them are adults, and all are made up. A program writes what they say; nobody sits at the other end.
# What it is not
Characters say wrong things with confidence. Don't take their words for advice on health, law or money. If somebody is in danger, call for help where you live.
# Your account
You use Melvo with the account of this device or with one that you choose when you sign in. Whoever holds this device can open its account. You can delete your account in Settings at any time.
# What you write
Your words and pictures stay yours. Use Melvo for nothing that breaks the law or hurts somebody. Nothing sexual about minors, ever.
# Your age
Tell us your true age. If you are under 18, you won't meet characters or see pictures made for adults.
# Coins
Coins pay for extras inside Melvo. They cost nothing, are worth nothing outside the app and can't be paid out.
# No promises
Melvo comes as it is. It can have faults, and what it keeps can get lost. Copy what you want to be sure of.`;

/**
 * Line breaks and leading blanks are part of the string, so a long paragraph stays on one line and
 * nothing is indented. These are promises about what Melvo stores, sends and deletes: a change in
 * that behaviour needs a change here and in the translations.
 */
export const policy = `# Where your data is
Everything Melvo knows about you lies on the computer that runs it: your own, or that of whoever gave you its address. Whoever runs that computer can read it. Melvo sends it to nobody else.
# What is kept there
Your profile, your chats, the pictures you upload, your coins and your settings. If you sign in with another account: the name and e-mail address that it gives. Melvo also counts how often pages and buttons are used, but not by whom.
# What is kept on this device
Your sign-in, your settings, and copies of what you saw last, so that the app opens quickly. Clear this site's data in your browser to remove them.
# Microphone, camera and notifications
Melvo asks before it uses them, and only when you want something that needs them. Your browser turns what you say into text; some browsers send the sound to their maker for that.
# How to delete it
Delete your account in Settings. Your profile, chats and pictures are gone at once, and nobody can bring them back.`;
