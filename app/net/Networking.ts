import { CSpUtil, permissionStatus } from '#/device';
import { codes, endpoints, type Field } from '#wire';
import type { CallOptions } from './call';
import { calls } from './calls';
import { type BaseAnalysisModel, envelope } from './envelope';
import { hooks } from './hooks';

type ArgumentsOf<Name extends keyof typeof calls> = NonNullable<Parameters<(typeof calls)[Name]>[0]>;

/** The answer when there is nothing to ask. */
const notAsked = async <T>({ answer }: { answer: Field<T, never> }): Promise<BaseAnalysisModel<T>> => ({
  ...envelope({ code: codes.ok, msg: '' }, answer),
  success: false,
});

/** Says so when the coins don't suffice. */
const paid =
  <Takes extends unknown[], T>(call: (...takes: Takes) => Promise<BaseAnalysisModel<T>>) =>
  async (...takes: Takes) => {
    const answer = await call(...takes);
    if (answer.code === codes.coins) hooks.notice(answer.msg);
    return answer;
  };

/**
 * Every call of the server by its name: `const { success, data, msg } = await Networking.getRoleInfo({ roleId })`.
 * A streamed one is read in a loop: `for await (const { data } of Networking.streamAiChat({ … }, { signal }))`.
 * Here stands only what a call does beyond its request.
 */
export const Networking = {
  ...calls,

  aiChat: paid(calls.aiChat),
  postRecommendReplySelect: paid(calls.postRecommendReplySelect),

  streamAiChat: ({ retry, ...args }: ArgumentsOf<'streamAiChat'>, options?: CallOptions) =>
    calls.streamAiChat({ ...args, retry: args.messageId ? !!retry : undefined }, options),

  deleteTextMessages: (args: ArgumentsOf<'deleteTextMessages'>, options?: CallOptions) =>
    args.msgIds.length ? calls.deleteTextMessages(args, options) : notAsked(endpoints.deleteTextMessages),

  /** With `justCheckMode` only while the server wants every text checked. */
  sensitiveWordsCheck: ({ text, justCheckMode }: { text: string; justCheckMode?: boolean }, options?: CallOptions) =>
    text && (!justCheckMode || CSpUtil.getBool('check_mode'))
      ? calls.sensitiveWordsCheck({ text }, options)
      : notAsked(endpoints.sensitiveWordsCheck),

  async postAddChatTime() {
    const answer = await calls.postAddChatTime();
    const { toastMsg } = answer.data;
    if (answer.success && toastMsg) setTimeout(() => hooks.notice(toastMsg), 1_000);
    return answer;
  },

  async chatRoleHistoryList({ page = 1 } = {}, options?: CallOptions) {
    const mayNotify = (await permissionStatus('notifications')) === 'granted';
    return calls.chatRoleHistoryList({ page, mayNotify }, options);
  },

  homeEventExposure: (args: ArgumentsOf<'homeEventExposure'>) =>
    args.events.length ? calls.homeEventExposure(args) : notAsked(endpoints.homeEventExposure),
};
