// Questions, feedback and answers to it.
import { fixed, get, pages, post, reads, whenPresent } from '../endpoint';
import { anything, bit, list, named, record, text, words } from '../fields';

/**
 * Gathers the guide, feedback, customer service and the rating prompt. Feedback runs as a thread:
 * after `postCreateFeedback`, the chat, its record in pages of 20 and the detail are all addressed
 * by `feedbackId`. Customer service is a separate conversation with no such id: sending names the
 * other side `toId`, and its history names it `otherId`. In a feedback message `isPicture` is
 * bound to the name `message_type`, so it tells how `message` is to be taken.
 */
export const help = {
  getUserGuideInfo: get(
    '/user/init/guide',
    {},
    record({ guideList: list(record({ title: text, content: text, icon: text })) }),
    reads,
  ),
  getMyFeedbackList: get('/user/feedback/list', {}, anything, reads),
  getFeedbackFAQ: get('/user/feedback/faq', {}, anything, reads),
  postCreateFeedback: post('/user/feedback/create', {
    feedbackType: text,
    feedbackDescription: whenPresent(words),
    /** Addresses joined with commas. */
    screenshot: whenPresent(text),
  }),
  postFeedbackChat: post('/user/feedback/chat', {
    feedbackId: text,
    message: words,
    isPicture: named('message_type', bit),
  }),
  getFeedbackChatRecord: get('/user/feedback/chatRecord', { feedbackId: text, ...pages(20) }, anything, reads),
  getFeedbackDetail: get('/user/feedback/detail', { feedbackId: text }, anything, reads),
  postCustomChat: post('/base/aiChat/customServiceChat', { chatText: words, toId: text }),
  postCustomChatHistory: post('/base/aiChat/customChatHistory', { otherId: text }, anything, reads),
  reportRating: post('/base/rating/report', { feedback: words, contact: text, popupId: text, action: text }),
  shouldShowRating: post('/base/rating/shouldShow', { source: fixed(text, '') }, anything, reads),
};
