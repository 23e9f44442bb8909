/*
 * Joins what was known of a character beforehand with what arrives later, and makes the chat's
 * calls in their name. Until learn has stored a page, the getters fall back on the known values.
 * Calls take the conversation and the model at the moment they are made, so after a successful
 * restart the next ones belong to the new conversation with no further step.
 */
import { action, computed, observable, observableRef } from 'mobx';
import { CSpUtil } from '#/device';
import { report } from '#/features/people';
import type { CallOptions } from '#/net';
import { getChatSessionIdNew, newChatSessionId, setChatSessionId } from '#/session';
import { RoleInfo, RoleInfoStoryModel, type Somebody } from '#wire';
import { ChatItemModel } from '../ChatItemModel';
import { Networking } from '../calls';
import { fromHistory } from '../fromHistory';
import type { Partner } from '../Partner';
import { ChatStyle } from '../style/ChatStyle';

const REPORTED = 'reportedInitMessages';

/** A character as their chat knows them. */
export class Character implements Partner {
  @observableRef accessor roleInfoStoryModel: RoleInfoStoryModel = RoleInfoStoryModel.blank;
  @observable accessor isRoleInfoLoading = true;
  readonly style: ChatStyle;
  /** How they begin. */
  readonly initialMessage: ChatItemModel;
  /**
   * The id of a conversation that the service hasn't agreed to yet; empty when none is pending.
   */
  private next = '';

  constructor(private known: Somebody) {
    this.style = new ChatStyle(known.id);
    // The phone remembers which beginnings were reported, so the mark is there again when the chat
    // is next opened.
    const isReport = CSpUtil.containsStringInList(REPORTED, known.id);
    this.initialMessage = new ChatItemModel({ isFinished: true, isReport });
  }

  get id() {
    return this.known.id;
  }
  /** Empty until it has arrived. */
  get role(): RoleInfo {
    return this.roleInfoStoryModel.roleInfo ?? RoleInfo.blank;
  }
  get name() {
    return this.role.nickname || this.known.name || '';
  }
  get picture() {
    return this.role.avatar || this.known.picture;
  }
  @computed get background() {
    const { userDefinedBackground, chatBackground, bigAvatar } = this.role;
    // An empty string counts as missing too: with no background of the user's own, the chat's is
    // taken, then the large avatar, then what was known before.
    return userDefinedBackground || chatBackground || bigAvatar || this.known.background;
  }
  get clips() {
    const { silenceVideoUrl: silent, speakingVideoUrl: speaking } = this.role;
    // Both clips or none: a character with only one of them is treated as having no clips.
    return silent && speaking ? { silent, speaking } : undefined;
  }
  get isForbidden() {
    return this.role.isForbidden;
  }
  get isInterruptible() {
    return !this.roleInfoStoryModel.chatInputToast;
  }

  /**
   * Loading ends even when the page brings no role, as toVoice in the chat bar does nothing while
   * it lasts. In that case the earlier data stay.
   */
  @action learn(page: RoleInfoStoryModel) {
    this.isRoleInfoLoading = false;
    if (!page.roleInfo) return;
    // Has to come before the next line, because role reads from this very model; the other way
    // round, the style and the beginning would be filled from the old role.
    this.roleInfoStoryModel = page;
    const { chatModelId, chatModelName, initialMessage, initialMessageVoice } = this.role;
    this.style.setAIChatModelID(chatModelId, chatModelName);
    // The item is changed and not replaced: report recognises the beginning by its identity.
    this.initialMessage.change({ content: initialMessage, audioUrl: initialMessageVoice });
  }

  /** Begins anew. The new conversation counts once the service has agreed; until then each try names the same one. */
  async restart(isSave: boolean) {
    this.next ||= newChatSessionId(this.id);
    const sessions = { oldSessionId: getChatSessionIdNew(this.id), sessionId: this.next };
    const answer = await Networking.restartSessionId({ ...sessions, roleId: this.id, isSave });
    if (answer.success) {
      setChatSessionId(this.id, this.next);
      // Emptied so that the next restart makes a new id; otherwise it would name the old
      // conversation and the new one alike.
      this.next = '';
    }
    return answer;
  }

  /**
   * Built anew for each call. A copy kept across a restart or a change of model would send words
   * to the wrong place.
   */
  private get talk() {
    return { characterId: this.id, sessionId: getChatSessionIdNew(this.id), modelId: this.style.modelId };
  }

  answer(message: string, options: CallOptions) {
    return Networking.streamAiChat({ ...this.talk, message }, options);
  }
  /**
   * The same stream as answer, except that it names a message that exists already and says whether
   * this is a retry.
   */
  rewrite({ messageId }: ChatItemModel, message: string, retry: boolean, options: CallOptions) {
    return Networking.streamAiChat({ ...this.talk, message, messageId, retry }, options);
  }
  film({ messageId }: ChatItemModel, options: CallOptions) {
    const clip = { message: '', isVideo: true, sourceMsgId: messageId };
    return Networking.streamAiChat({ ...this.talk, ...clip }, options);
  }
  /** What they think and don't say. */
  think(signal: AbortSignal) {
    return Networking.streamAiChat({ ...this.talk, message: '', isInnerMonologue: true }, { signal });
  }
  choose(messageId: number) {
    return Networking.postAiMessageResponse({ characterId: this.id, messageId });
  }

  async remember(page: number, lastMsgId?: number) {
    const answer = await Networking.getAiChatHistoryList({ roleId: this.id, page, lastMsgId });
    // Entries with neither text nor video are dropped, so a page can come out shorter than the
    // service sent it, even empty. Its length doesn't tell whether older ones remain.
    const said = answer.data.messageList.filter(({ message, videoUrl }) => message || videoUrl);
    return { ...answer, data: said.map(fromHistory) };
  }
  edit({ messageId }: ChatItemModel, message: string) {
    const { sessionId } = this.talk;
    return Networking.editUserChatContent({ roleId: this.id, sessionId, messageId, message });
  }
  forget({ messageId }: ChatItemModel) {
    return Networking.deleteTextMessages({ msgIds: [messageId] });
  }
  rewind({ messageId }: ChatItemModel) {
    return Networking.postRewindChatMessage({ curMsgId: messageId });
  }
  /** How they begin is no message of its own: it stays away from this phone. */
  async report(message: ChatItemModel) {
    const isReported = await report(this, { messageId: message.messageId });
    // Only the beginning is noted on the phone, and only after the report went through.
    if (isReported && message === this.initialMessage) CSpUtil.setStringToList(REPORTED, this.id);
    return isReported;
  }

  /** Some have no voice. */
  get voiceOf() {
    // Hands out the function itself or nothing, so a caller can see whether there is a voice
    // without asking the service.
    return this.role.isHideItem ? undefined : this.speak;
  }
  /**
   * An arrow function, because voiceOf gives it away detached; as a plain method it would lose its
   * this and with it the id.
   */
  private speak = ({ content, messageId }: ChatItemModel, isRetry: boolean) =>
    Networking.postGetVoice({ roleId: this.id, content, messageId, isRetry });

  /**
   * ReplySuggestions passes 0 as lastMessageId when no message in the history has an id above 0.
   */
  suggest(lastMessageId: number, isRefresh: boolean) {
    const { sessionId } = this.talk;
    return Networking.getChatRecommendReplyList({ roleId: this.id, sessionId, lastMessageId, isRefresh });
  }
  pick(lastMessageId: number, content: string) {
    const { sessionId } = this.talk;
    return Networking.postRecommendReplySelect({ roleId: this.id, sessionId, lastMessageId, content });
  }
}
