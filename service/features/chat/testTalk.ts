/*
 * Gives the chat tests their way to send a message, split the streamed answer into lines, and read
 * back the history.
 */
import type { Phone } from '../../phone';

export interface Line {
  code: number;
  data: { message_type?: string; message_id?: number; message?: string; balance?: number; task_reward?: number };
}

// For tests: what one needs for a talk with Maren Holt.
export const MAREN = '1001';

/**
 * `more` is spread last, so it can replace the defaults: a message_id other than 0 asks about an
 * old message.
 */
export const send = (phone: Phone, message: string, more: Record<string, unknown> = {}, actId = '') =>
  phone.send(
    'GET',
    '/base/AiChat/chat',
    { session_id: 's', character_id: MAREN, message, message_id: 0, model_id: '', is_stream: true, ...more },
    {},
    actId,
  );

/**
 * Waits for the whole stream. Empty lines between events are dropped, and a line without the
 * "data:" prefix is parsed as it is.
 */
export const linesOf = async (answer: Response | Promise<Response>) =>
  (await (await answer).text())
    .split('\n')
    .filter(Boolean)
    .map(line => JSON.parse(line.replace(/^data:/, '')) as Line);

export const textOf = (lines: Line[]) =>
  lines.flatMap(({ data }) => (data.message_type === 'text' ? [data.message] : [])).join('');

export const history = async (phone: Phone, more = {}) =>
  (await phone.ask('getAiChatHistoryList', { roleId: MAREN, page: 1, ...more })).data.messageList;
