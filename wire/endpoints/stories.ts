// Living a story.
import { fixed, get, post, reads, slow, whenPresent } from '../endpoint';
import { either, type Field, int, list, maybe, named, real, record, text, words } from '../fields';
import { ChatStreamRecord } from '../records/chat';
import { HomeCategoryItemModel } from '../records/home';
import {
  GeneratedPicture,
  ReadStoryItemModel,
  RecommendedStory,
  StoryDetail,
  StoryEndInfo,
  StoryFreeChats,
  StoryImage,
  StoryProgress,
  StoryRounds,
} from '../records/stories';

/**
 * Shared by the detail, the rounds and the ending of a story. `as const` keeps `kind` the literal
 * 'cached'; without it the type would widen to any string.
 */
const keptStory = { kind: 'cached', reads: true } as const;

/**
 * The single parameter, sent as `story_id`, of the endpoints that need to know nothing but the
 * story.
 */
const story = { storyId: text };

/** Stars travel as "4.0", never as "4". */
const stars: Field<number> = { ...real, write: value => (Number.isInteger(value) ? value.toFixed(1) : String(value)) };

/**
 * A free chat can be answered in two ways: `postFreeChat` gives the whole message with its
 * `messageId`, a whole number as `postGetStoryVoice` takes it, while `streamFreeChat` also needs a
 * `modelId` and gives `ChatStreamRecord`s. An `indexId` that holds nothing is left out of both.
 * `postFeedbackStars` sends the story as `object_id`, not `story_id`, and its text is fixed to
 * empty; 4 stars go out as "4.0" and 4.5 as "4.5". `postLikedStory` sends `action` 1 or -1, so
 * taking a like back is -1, not 0. `detail` in `getStoryDetail` is undefined when it arrives
 * empty.
 */
export const stories = {
  getStoryDetail: get('/base/newIndex/taleDetail', story, record({ detail: maybe(StoryDetail) }), keptStory),
  getRoundData: get('/base/newIndex/storyTurns', story, StoryRounds, keptStory),
  getStoryEndInfo: get('/base/story/getStoryEndInfo', story, StoryEndInfo, keptStory),
  getReadHistory: get('/base/newIndex/history', story, list(text), reads),
  getNextStory: get('/base/newIndex/nextStory', { roleId: text }, RecommendedStory, reads),
  getFreeChatList: get('/base/newIndex/freeChatList', story, StoryFreeChats, reads),
  postFreeChat: post(
    '/base/newIndex/freeChat',
    { storyId: text, characterId: text, sessionId: text, message: words, indexId: whenPresent(text) },
    record({ messageId: int, message: words }),
  ),
  streamFreeChat: get(
    '/base/AiChat/chat',
    {
      storyId: text,
      characterId: text,
      sessionId: text,
      modelId: text,
      message: words,
      indexId: whenPresent(text),
    },
    ChatStreamRecord,
    { kind: 'streamed' },
  ),
  postGetStoryVoice: post(
    '/base/newIndex/getVoice',
    { roleId: text, messageId: int, content: words },
    record({ audioUrl: text }),
  ),
  postGeneratePicture: post(
    '/base/story/getImageByReply',
    {
      storyId: text,
      turnId: text,
      message: words,
      roleId: text,
      imageId: whenPresent(text),
    },
    GeneratedPicture,
    slow,
  ),
  getScriptImageList: get('/base/story/getScriptImageList', story, list(StoryImage), reads),
  /** Remembers how far the user has read. */
  postCurrentProgress: post(
    '/base/newIndex/processArchive',
    { storyId: text, turnId: text, indexId: whenPresent(text), turnText: whenPresent(words) },
    StoryProgress,
  ),
  postRedoProgress: post('/base/newIndex/redo', story),
  postLikedStory: post('/base/story/likedStory', { storyId: text, like: named('action', either(1, -1)) }),
  postFeedbackStars: post('/base/newIndex/feedback', {
    storyId: named('object_id', text),
    feedbackText: fixed(text, ''),
    starNum: stars,
  }),
  postBackRecommendStories: post(
    '/base/new_index/story_recommend',
    { pageSize: fixed(int, 3) },
    list(HomeCategoryItemModel),
    reads,
  ),
  getRecommendStory: get('/base/index/recommend', { type: fixed(text, '') }, RecommendedStory, reads),
  storyHistoryList: get('/base/newIndex/taleHistory', {}, record({ list: list(ReadStoryItemModel) }), reads),
};
