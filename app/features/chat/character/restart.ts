import { showCommonCoinSpendAlert } from '#/kit';
import { S } from '../texts';
import { type CharacterChat, MEMORY_COINS } from './CharacterChat';

/** Asks whether the character should remember what was said, and begins anew. */
export async function restart(chat: CharacterChat) {
  const choice = await showCommonCoinSpendAlert({
    coinText: `${MEMORY_COINS} ${S.SaveMemoryAndRestart}`,
    otherText: S.RestartDirectly,
  });
  if (choice) await chat.restartChat(choice === 'coins');
}
