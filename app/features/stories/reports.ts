/*
 * Defines the reports about reading stories as one table that pages call through `SensorsUtil`.
 * Entries made by `row` list an event name and then its property names, while the others build the
 * report by hand.
 */
import { type Report, reportsOf, row } from '#/reports';

export const SensorsUtil = reportsOf({
  reportStoryReaderPageLoadingLoadComplete: row(
    'StoryReaderPageLoadingLoadComplete',
    'story_name',
    'read_enter_source',
    'read_progress',
  ),
  reportStoryQuitReaderPage: row(
    'StoryQuitReaderPage',
    'read_progress',
    'read_time',
    'read_number',
    'current_dialogue_type',
  ),
  reportStoryTime: row('StoryTime', 'story_name', 'stroy_progress', 'stroy_time'),
  reportStoriesToChatting: row('StoriesToChatting', 'button_name', 'story_name', 'role_name'),
  /** A button below a story that has ended. */
  reportReadCompleteClick: row('ReadCompleteClick', 'button_name'),
  reportBacktoStory: row('BacktoStory', 'story_name'),
  // Built by hand because `content_type` is constant here and the caller gives just the name.
  reportAudioListening: (name: string): Report => ({
    event: 'AudioListening',
    properties: { content_type: '角色', content_name: name },
  }),
  // Same shape as `AudioListening`, but with another constant `content_type`.
  reportCreateImage: (name: string): Report => ({
    event: 'CreateImage',
    properties: { content_type: '小说', content_name: name },
  }),
});
