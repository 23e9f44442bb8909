// Writing a story, and the drafts of all one makes.
import { byDefault, fixed, get, orNull, pages, post, reads, slow, whenPresent } from '../endpoint';
import { anything, bit, choice, int, list, record, text, words } from '../fields';
import { CharacterDraft } from '../records/create-character';

/**
 * Sent both for a cover and for a title. The text is `words`, so it leaves exactly as written,
 * even where it looks like an address.
 */
const beginning = { roleId: text, firstPilot: words };

/**
 * Every field may be missing, so a half-written story can be saved: what holds nothing is left out
 * of the request. The same rule means that emptying a field doesn't send an empty text for it.
 * Saving and updating share these fields, and updating adds `draftId`.
 */
const draft = {
  taleType: whenPresent(text),
  characterId: whenPresent(text),
  isPrivate: whenPresent(bit),
  /** The beginning. */
  firstPilot: whenPresent(words),
  generateContent: whenPresent(words),
  cover: whenPresent(text),
  storyName: whenPresent(words),
  storyAbstract: whenPresent(words),
};

/**
 * Generating needs little: `generateAction` 'begin' alone sends `tale_type` 3 and `role_id` null,
 * and leaves out the plot and the episode. Publishing is stricter: apart from `draftId` its fields
 * have no fallback, and `taleType` is a text there, not a number. The beginning has two spellings,
 * `firstPlot` in `postGenerateTale` and `firstPilot` for covers, titles and drafts; each yields
 * its own key, so they can't be swapped. `getDraftList` asks for page 1 of 1000 and takes no page
 * from the caller.
 */
export const writeStory = {
  getTaleTypeList: get('/admin/tale/taleTypeList', {}, anything, reads),
  getTaleCharacterListV2: get('/admin/character/characterSelectV2', {}, anything, reads),
  postSearchCharacter: post('/admin/character/search', { keyword: text, ...pages(20) }, anything, reads),
  postCreativeTips: post('/base/story/creativeTips', { roleId: text }, record({ creativeTips: text }), reads),
  postGenerateTale: post(
    '/admin/tale/generateTale',
    {
      generateAction: choice('begin', 'continue', 'end'),
      taleType: byDefault(int, 3),
      firstPlot: whenPresent(words),
      roleId: orNull(text),
      episodeContent: whenPresent(words),
    },
    anything,
    slow,
  ),
  postRewriteStoryItem: post(
    '/admin/tale/rewrite',
    {
      rewriteType: byDefault(int, 1),
      createMode: fixed(text, 'primary'),
      taleType: byDefault(int, 3),
      rewriteContent: words,
      userWant: words,
    },
    anything,
    slow,
  ),
  postGenerateCover: post('/admin/tale/generateCover', beginning, anything, slow),
  postGenerateTitle: post('/admin/tale/generateTitle', beginning, anything, slow),
  postPublishStory: post('/admin/tale/publish', {
    storyName: words,
    storyAbstract: words,
    cover: text,
    taleType: text,
    isPrivate: bit,
    characterId: text,
    generateContent: words,
    draftId: whenPresent(text),
  }),
  postSaveStoryDraft: post('/admin/tale/saveDraft', draft),
  postUpdateStoryDraft: post('/admin/draft/editTaleDraft', { draftId: whenPresent(text), ...draft }),
  /** `draftType`: "1" characters, "2" stories. */
  getDraftList: get(
    '/admin/draft/list',
    { draftType: text, page: fixed(int, 1), pageSize: fixed(int, 1000) },
    record({ content: list(CharacterDraft) }),
    reads,
  ),
  /** `draftIds`: joined with commas. */
  postDeleteDraft: post('/admin/draft/deleteDraft', { draftIds: text }),
  postEditTale: post('/admin/tale/editTale', { storyId: text, isPrivate: bit }),
  /** `workType`: 1 a character, 2 a story. */
  postDeleteWork: post('/admin/work/deleteWork', { workId: text, workType: int }),
};
