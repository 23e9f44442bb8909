// Living a story.
import { fixed, get, post, reads, slow, whenPresent } from '../endpoint';
import { anything, either, type Field, int, list, named, real, record, text, words } from '../fields';
import { ChatStreamRecord } from '../records/chat';
import { HomeCategoryItemModel } from '../records/home';

const keptStory = { kind: 'cached', reads: true } as const;

const story = { storyId: text };

/** Stars travel as "4.0", never as "4". */
const stars: Field<number> = { ...real, write: value => (Number.isInteger(value) ? value.toFixed(1) : String(value)) };

export const stories = {
  getStoryDetail: get('/base/newIndex/taleDetail', story, anything, keptStory),
  getRoundData: get('/base/newIndex/storyTurns', story, anything, keptStory),
  getStoryEndInfo: get('/base/story/getStoryEndInfo', story, anything, keptStory),
  getReadHistory: get('/base/newIndex/history', story, anything, reads),
  getNextStory: get('/base/newIndex/nextStory', { roleId: text }, anything, reads),
  getFreeChatList: get('/base/newIndex/freeChatList', story, anything, reads),
  postFreeChat: post('/base/newIndex/freeChat', {
    storyId: text,
    characterId: text,
    sessionId: text,
    message: words,
    indexId: whenPresent(text),
  }),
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
    anything,
    slow,
  ),
  getScriptImageList: get('/base/story/getScriptImageList', story, anything, reads),
  /** Remembers how far the user has read. */
  postCurrentProgress: post('/base/newIndex/processArchive', {
    storyId: text,
    turnId: text,
    indexId: whenPresent(text),
    turnText: whenPresent(words),
  }),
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
  getRecommendStory: get('/base/index/recommend', { type: fixed(text, '') }, anything, reads),
  storyHistoryList: get('/base/newIndex/taleHistory', {}, anything, reads),
};
