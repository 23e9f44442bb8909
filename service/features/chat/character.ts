/*
 * Tells the app about a character as this user has set it up, and saves such choices. Settings
 * stored with the character's id hold for that character alone; `guided` and `auto_play` have no
 * id and hold for the user everywhere. What the two setters with an id store is read back by
 * `getRoleInfo` at its next call.
 */
import { namedVoice, sampleOf, suggestReplies, voiceOf } from '#world';
import { checkUploaded } from '../../core/addresses';
import { type Character, characterFor } from '../../store/characters';
import { chatWith, hasBegun, type Said } from '../../store/chats';
import { commentCount } from '../../store/comments';
import { follows } from '../../store/follows';
import { isMinor } from '../../store/meeting';
import { freeLeft, prices } from '../../store/prices';
import { setSetting, setting } from '../../store/settings';
import { sexOf, somebody } from '../../store/somebody';
import { answers } from '../feature';
import { modelOf, models } from './models';
import { spoken } from './voice';

/**
 * Renames the dialogs and cuts the hobbies at their commas: "tea,,chess" gives tea and chess,
 * since empty pieces are dropped. Without hobbies the field stays undefined.
 */
const writtenAbout = ({ dialogs, hobbies, ...others }: NonNullable<Character['person']['invented']>) => ({
  ...others,
  exampleDialogs: dialogs,
  hobbies: hobbies?.split(',').filter(Boolean),
});

export const characterAnswers = answers({
  getRoleInfo({ db, user, language, params }) {
    const character = characterFor(db, user, params.roleId);
    const { id, person, creator } = character;
    const shown = somebody(character);
    // Reads what this user set for this character; undefined where nothing was set.
    const mine = (name: string) => setting(db, user.uid, name, id);
    // There may be no chat yet, so the list of offers below checks for it.
    const chat = chatWith(db, user.uid, id);
    const model = modelOf(mine('model'));
    const voice = mine('voice');
    // Where no named voice is found, `roleVoice` is made from the voice's text or, without one,
    // from the character's id.
    const named = person.voice && namedVoice(person.voice);

    const isCustom = creator === user.uid;
    const isFirstChat = !hasBegun(db, chat);
    // The guide is for somebody's very first chat, and comes once.
    const showChatGuide = isFirstChat && !setting(db, user.uid, 'guided');
    // A question that also writes: `showChatGuide` was worked out before, so this answer still
    // says true and the next one, for whichever character, says false.
    if (showChatGuide) setSetting(db, user.uid, 'guided', 1);

    // Messages of the kind `offer` reach the app here, oldest first, because the chat history
    // leaves them out. Suggested replies are worked out from the opening only where the person
    // brings none of their own.
    return {
      roleInfo: {
        ...shown,
        sex: String(sexOf[person.gender]),
        roleDesc: person.introduction,
        // What a user writes about their character is for them alone.
        background: isCustom || !person.invented ? person.description : '',
        ...(isCustom && person.invented ? writtenAbout(person.invented) : {}),
        roleType: shown.isPrivate ? '1' : '0',
        chatBackground: shown.bigAvatar,
        userDefinedBackground: mine('background') ?? '',
        sendGreet: true,
        initialMessage: person.opening,
        initialMessageVoice: spoken(db, user.uid, character, person.opening),
        roleRecommendReply: person.suggestions.length
          ? person.suggestions
          : suggestReplies(person, [{ from: 'character', text: person.opening }], { young: isMinor(user) }),
        roleVoice: named ? sampleOf(named) : voiceOf(person.voice ?? String(id), `Hello, I’m ${person.name}.`),
        voiceName: named?.name ?? '',
        customVoice: voice ? { id, voiceUrl: voice } : undefined,
        isFollowed: follows(db, user.uid, 'character', id),
        isCustom,
        commentCount: String(commentCount(db, user, { kind: 'character', id })),
        chatModelId: model.id,
        chatModelName: model.name[language],
        freeChatModelId: models[0]!.id,
        freeChatModelName: models[0]!.name[language],
        switchAvailable: true,
        isFirstChat,
        iceBreakingReminderTime: 20,
        isMultiPartReturn: mine('parts') === '1',
        haveInnerMonologue: true,
        innerMonologueCoins: prices.thoughts.coins,
        innerMonologueTotal: prices.thoughts.free,
        innerMonologueSurplus: freeLeft(db, user.uid, 'thoughts'),
        waitSelectList: chat
          ? db
              .all<Said>(`SELECT * FROM messages WHERE chat = ? AND kind = 'offer' ORDER BY id`, chat.id)
              .map(({ id, text }) => ({ messageId: id, message: text }))
          : [],
      },
      showChatGuide,
    };
  },

  postUserCharacterSetting({ db, user, params }) {
    // Stored as 1 or 0, because `getRoleInfo` compares with the text "1". The character is looked
    // up before anything is written, so a failure there saves nothing.
    setSetting(db, user.uid, 'parts', Number(params.inParts), characterFor(db, user, params.roleId).id);
  },
  toggleAutoPlay({ db, user }) {
    // An unset value counts as off: the first call stores 1, the second 0.
    setSetting(db, user.uid, 'auto_play', setting(db, user.uid, 'auto_play') === '1' ? 0 : 1);
  },
  defineCharacterBg({ db, user, params }) {
    const { userDefinedBackground: picture } = params;
    // Comes before the write, so that a picture it throws for leaves the earlier background in
    // place.
    checkUploaded(picture);
    setSetting(db, user.uid, 'background', picture, characterFor(db, user, params.roleId).id);
  },
});
