/*
 * Makes a PagedList out of one call: its first successful answer is also the last page, and a
 * failed call gives `undefined`.
 */
import { PagedList } from '#/kit';
import type { BaseAnalysisModel } from '#/net';
import type { Somebody } from '#wire';

/** A list that the server answers whole. */
export const everybody = <T extends Somebody>(ask: () => Promise<BaseAnalysisModel<T[]>>) =>
  new PagedList<T>({
    id: ({ id }) => id,
    async load() {
      const { success, data } = await ask();
      return success ? { items: data, more: false } : undefined;
    },
  });
