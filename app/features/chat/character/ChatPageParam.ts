import type { Somebody } from '#wire';

export interface ChatPageParam extends Somebody {
  /** Where the user came from, for the reports. */
  source?: string;
}
