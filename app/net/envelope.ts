import { S } from '#/texts';
import { codes, type Field } from '#wire';

/** What every request ends in. */
export interface BaseAnalysisModel<T = unknown> {
  /** True when the server said yes, now or, `fromCache`, the last time. */
  success: boolean;
  fromCache: boolean;
  /** One of `codes`, or another that only means "no". */
  code: number;
  /** Ready to be shown; empty when there is nothing to say. */
  msg: string;
  /** Its fields are empty where the answer has none, and after a failure. */
  data: T;
}

/** An answer as it came. */
export interface Reply {
  code: number;
  msg: string;
  data?: unknown;
}

/** No answer, or none that can be read. */
export const noReply = (): Reply => ({ code: codes.unreachable, msg: S.NetworkConnectionFailure });
/** The caller gave up, or asked the same a moment ago: nothing to tell the user. */
export const calledOff: Reply = { code: codes.unreachable, msg: '' };

export function readReply(json: string): Reply | undefined {
  try {
    const { code, msg, data } = JSON.parse(json);
    return Number.isInteger(code) ? { code, msg: typeof msg === 'string' ? msg : '', data } : undefined;
  } catch {
    return undefined;
  }
}

/** What the service says no with. Nothing where it gave no answer or is at fault: then another try may help. */
export const refusalOf = ({ success, code, msg }: Pick<BaseAnalysisModel, 'success' | 'code' | 'msg'>) =>
  success || code === codes.unreachable || code === codes.failed ? undefined : msg;

export const envelope = <T>({ code, msg, data }: Reply, answer: Field<T, never>): BaseAnalysisModel<T> => ({
  success: code === codes.ok || code === codes.kept,
  fromCache: code === codes.kept,
  code,
  msg,
  data: answer.read(data) ?? answer.blank,
});
