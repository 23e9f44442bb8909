/** Which chat opens. Texts like "default" or "tarot" come from the service's lists. */
export interface ChatPageParam {
  roleId: string;
  /** Known already where the chat was opened from, and shown until the character is there. */
  roleName?: string;
  avatar?: string;
  background?: string;
  /** Where the user came from, for the reports. */
  source?: string;
}
