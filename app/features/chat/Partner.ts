import type { BaseAnalysisModel, CallOptions } from '#/net';
import type { ChatRecommendItemBean, ChatStreamRecord, Somebody } from '#wire';
import type { ChatItemModel } from './ChatItemModel';
import type { ChatStyle } from './style/ChatStyle';

type Answer<T = unknown> = Promise<BaseAnalysisModel<T>>;

/** An answer while it is written. */
export type Reply = AsyncIterable<BaseAnalysisModel<ChatStreamRecord | undefined>>;

/**
 * Whom the user talks with, and the calls in which one kind of chat differs from the next. What a partner leaves out
 * can't be done in their chat, and isn't offered. What changes while the chat is open is observable.
 */
export interface Partner extends Somebody {
  /** Only what the caller knew of them is there yet. */
  readonly isRoleInfoLoading?: boolean;
  /** Clips that move in the place of the background. */
  readonly clips?: { silent: string; speaking: string };
  /** The style that they answer in, where the user may choose it. */
  readonly style?: ChatStyle;
  /** The chat is closed: it can only be read. */
  readonly isForbidden?: boolean;
  /** They can be told more while they still answer. */
  readonly isInterruptible?: boolean;
  /** Whoever answers does so later: what was said has only to arrive. */
  readonly answersLater?: boolean;

  /** `options` go to the call as they are: by them a message is known again that is sent a second time. */
  answer(message: string, options: CallOptions): Reply;
  /** A page of what was said, newest first. `before` is the oldest message that is known already. */
  remember?(page: number, before?: number): Answer<readonly ChatItemModel[]>;

  /**
   * Answers the same question with other words; `retry` when nobody asked for it. Where the answer is gone, the question
   * itself stands in its place.
   */
  rewrite?(reply: ChatItemModel, question: string, retry: boolean, options: CallOptions): Reply;
  /** Makes the clip that a message offered. */
  film?(offer: ChatItemModel, options: CallOptions): Reply;
  /** Keeps one of two answers. */
  choose?(messageId: number): Answer;
  /** The clip of what they say. `agreed`: the user has said yes to what the first answer asked. */
  voiceOf?(message: ChatItemModel, agreed: boolean): Answer<{ audioUrl: string }>;

  edit?(message: ChatItemModel, text: string): Answer;
  forget?(message: ChatItemModel): Answer;
  /** Forgets everything after the message. */
  rewind?(message: ChatItemModel): Answer;
  /** Asks what is wrong with it and tells the service. Answers whether it was reported. */
  report?(message: ChatItemModel): Promise<boolean>;

  /** What the user might say next. */
  suggest?(lastMessageId: number, isRefresh: boolean): Answer<ChatRecommendItemBean>;
  /** The user says one of those. */
  pick?(lastMessageId: number, content: string): Answer;
}
