import { CSpUtil } from '#/device';
import { codes, common } from '#wire';
import type { CallOptions } from './call';
import { callsIn } from './calls';
import { type BaseAnalysisModel, envelope } from './envelope';

const calls = callsIn(common);

/** The calls that every page may need: `const { success, data, msg } = await Networking.getUserProfile()`. */
export const Networking = {
  ...calls,

  /** With `justCheckMode` only while the server wants every text checked. */
  async sensitiveWordsCheck(
    { text, justCheckMode }: { text: string; justCheckMode?: boolean },
    options?: CallOptions,
  ): Promise<BaseAnalysisModel> {
    if (text && (!justCheckMode || CSpUtil.getBool('check_mode'))) return calls.sensitiveWordsCheck({ text }, options);
    return { ...envelope({ code: codes.ok, msg: '' }, common.sensitiveWordsCheck.answer), success: false };
  },
};

/**
 * The calls of a feature, and with them those that every page may need: `export const Networking = callsOf(diary)`.
 * A streamed one is read in a loop: `for await (const { data } of Networking.streamAiChat({ … }, { signal }))`.
 */
export const callsOf = <Table extends object>(table: Table) => ({ ...Networking, ...callsIn(table) });
