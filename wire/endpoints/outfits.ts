// Outfits and little plays of a character.
import { byDefault, fixed, get, post, reads, slow } from '../endpoint';
import { anything, int, named, text } from '../fields';

/**
 * Callers don't supply `clothingType` or `characterName`: both go out as empty texts. `limit` is
 * 20 unless another number is passed. `sessionId` is named explicitly because it would otherwise
 * travel as `session_id`, while this path is sent `sessionId`. `characterClothGenerate` and
 * `theaterCreateTask` set something going and so lack the `reads` that the lists and details
 * carry, even though the first is a `get`.
 */
export const outfits = {
  characterClothingList: post(
    '/base/character-dress-up/clothing-list',
    { clothingType: fixed(text, ''), gender: int },
    anything,
    reads,
  ),
  /** Costs coins. `showCostReminder`: 1 asks first. */
  characterClothGenerate: get(
    '/base/character-dress-up/generate',
    {
      clothingId: text,
      characterId: text,
      characterName: fixed(text, ''),
      sessionId: named('sessionId', text),
      showCostReminder: int,
    },
    anything,
    slow,
  ),
  characterClothingTaskList: post(
    '/base/character-dress-up/task-list',
    { characterId: text, page: int, limit: byDefault(int, 20) },
    anything,
    reads,
  ),
  characterTheaterList: post('/base/theater/list', {}, anything, reads),
  theaterCreateTask: post('/base/theater/createTask', { roleId: text, theaterId: int }),
  characterTheaterListTask: post('/base/theater/listTask', { roleId: text, page: int }, anything, reads),
  theaterDetailTask: post('/base/theater/detailTask', { taskId: text }, anything, reads),
  theaterLatestTask: post('/base/theater/latestTask', { roleId: text }, anything, reads),
};
