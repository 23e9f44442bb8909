/** A number from 0 up to 1 that belongs to this text: the same today and tomorrow. */
export function steady(text: string) {
  let hash = 2166136261;
  for (const letter of text) hash = Math.imul(hash ^ letter.codePointAt(0)!, 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

/** 940, "12.4k", "1.2m". */
export function shortCount(count: number) {
  if (count < 1000) return String(count);
  const [size, letter] = count < 1e6 ? [1e3, 'k'] : [1e6, 'm'];
  return `${(Math.floor((count / size) * 10) / 10).toFixed(1).replace('.0', '')}${letter}`;
}

/** How many chats the world had with a character before this service began to count. */
export const chatsBefore = (character: number) => Math.floor(10 ** (3.1 + steady(`chats ${character}`) * 2.6));

/** Which part of a list an endpoint asks for, for LIMIT and OFFSET. */
export const pageOf = ({ page, pageSize }: { page: number; pageSize: number }) => ({
  limit: pageSize,
  offset: (page - 1) * pageSize,
});
