import { voiceFrom, voiceOf } from '#world';
import { Allowance } from '../../core/Allowance';
import { isOurs } from '../../core/addresses';
import { refuse } from '../../core/refusal';
import { type Character, characterFor } from '../../store/characters';
import { messageOf } from '../../store/chats';
import { did } from '../../store/counts';
import type { Database } from '../../store/Database';
import { setSetting, setting } from '../../store/settings';
import { answers } from '../feature';
import { say } from './texts';

/** Letters that somebody may have said aloud: all that they can read, and no more than they can hear. */
const aloud = new Allowance(30_000, 100);

/** A text as the character says it to this user, who may have chosen another voice for them. */
export function spoken(db: Database, uid: number, { id, person }: Character, text: string) {
  const chosen = setting(db, uid, 'voice', id);
  return voiceOf((chosen && voiceFrom(chosen)) || person.voice || String(id), text);
}

export const voiceAnswers = answers({
  postGetVoice({ db, user, params }) {
    const character = characterFor(db, user, params.roleId);
    if (params.messageId) messageOf(db, user, params.messageId);
    aloud.take(user.uid, Math.min(params.content.length, 3000));
    did(db, user.uid, 'voice');
    return {
      audioUrl: spoken(db, user.uid, character, params.content) || refuse(say('There is nothing to say aloud here')),
    };
  },

  /** Chosen by a sample of it. */
  postSetCustomVoice({ db, user, params }) {
    const { roleId, voiceUrl } = params;
    if (!isOurs(voiceUrl) || !voiceFrom(voiceUrl)) refuse(say('This voice can’t be used'));
    setSetting(db, user.uid, 'voice', voiceUrl, characterFor(db, user, roleId).id);
  },
});
