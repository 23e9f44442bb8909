import { action, computed, observableRef } from 'mobx';

/** The kinds of messages; the names travel as "message_type". */
export const chatItemTypes = [
  'text',
  'image',
  'audio',
  'video',
  'myText',
  'callAIText',
  'callMyText',
  'callStatus',
  'openVideo',
  'narration',
  'diary',
  'innerThoughts',
  'changeAIModel',
  'recommendReply',
] as const;
export type ChatItemType = (typeof chatItemTypes)[number];

/** How a character's text is drawn: its line breaks joined, as Markdown, or with its line breaks kept. */
export const displayTypes = ['client', 'markdown', 'clineNotFormatLineBreak'] as const;
export type ChatItemTextDisplayType = (typeof displayTypes)[number];

type Given = Partial<Omit<ChatItemModel, 'order' | 'key' | 'isMine' | 'isThinking' | 'change'>>;

/** What is kept of a message, be it on this phone or by the service. */
const kept = [
  'messageId',
  'actId',
  'after',
  'messageType',
  'displayType',
  'content',
  'isMultiText',
  'isReport',
  'audioUrl',
  'imageUrl',
  'coverImage',
  'videoUrl',
  'leftIcon',
] as const;
let keys = 0;

/** One message of a chat. What changes while it is on the screen is observable, so that only its own row draws again. */
export class ChatItemModel {
  /** Tells rows apart, whatever they say. */
  readonly key = ++keys;
  /** Its place in the chat: older messages have smaller numbers. Set by the list. */
  order = 0;
  messageType: ChatItemType = 'text';
  displayType: ChatItemTextDisplayType = 'client';
  /** One line of a reply that comes in several parts. */
  isMultiText = false;
  imageUrl = '';
  coverImage = '';
  videoUrl = '';
  leftIcon = '';

  /** The id under which the user's words are sent, the same over all tries. */
  actId = '';
  /** The newest message that the service had when it was said. */
  after = 0;

  /** 0 until the service has given one. */
  @observableRef accessor messageId = 0;
  @observableRef accessor content = '';
  /** The reply is awaited; nothing of it has arrived. */
  @observableRef accessor isLoading = false;
  /** Complete: nothing more will be added. */
  @observableRef accessor isFinished = false;
  @observableRef accessor isFail = false;
  @observableRef accessor isReport = false;
  @observableRef accessor isSelected = false;
  @observableRef accessor audioUrl = '';
  @observableRef accessor isAudioLoading = false;
  /** The voice is saying it, or said it last. */
  @observableRef accessor isSpeaking = false;
  /** The character's newest text: what can be edited and answered anew. */
  @observableRef accessor isNewestText = false;
  /** What the user might answer. */
  @observableRef accessor recommendReplies: readonly string[] = [];
  /** Names the try to have it written anew, until it is known what came of it. */
  rewriteId = '';
  /** An empty reply was asked for once more by itself. */
  hasAutoRetried = false;

  constructor(given: Given = {}) {
    Object.assign(this, given);
  }

  @action change(given: Given) {
    Object.assign(this, given);
  }

  toJSON(): Pick<ChatItemModel, (typeof kept)[number]> {
    return Object.fromEntries(kept.map(name => [name, this[name]])) as never;
  }

  @computed get isThinking() {
    return this.isLoading && !this.content;
  }

  /** The user's side. */
  get isMine() {
    return this.messageType === 'myText' || this.messageType === 'recommendReply' || this.messageType === 'callMyText';
  }
}
