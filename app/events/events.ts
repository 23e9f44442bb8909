// What rooms and features tell each other. An event says "this happened"; shared state lives in stores.
import { BaseEvent } from './bus';

/** What the main screen's bar leads to: its pages, and the form for somebody new. */
export type MainTab = 'home' | 'messages' | 'create' | 'discover' | 'me';

/** Does what a tap on the main screen's bar does. */
export class TabbarEvent extends BaseEvent {
  constructor(readonly tab: MainTab) {
    super();
  }
}

/** Somebody signed in: the session already holds them. */
export class LoginEvent extends BaseEvent {}
export class LogoutEvent extends BaseEvent {}

/** The user's own numbers may have changed. */
export class RefreshMineEvent extends BaseEvent {}

/** What the home page shows this user may have changed: their language, a setting, somebody they blocked. */
export class HomeReloadTabsEvent extends BaseEvent {}

/** The list of chats may have changed. */
export class MessagePageRefreshEvent extends BaseEvent {}

/** The interests were chosen; this character fits them. */
export class InterestSheetRecommendCharacterEvent extends BaseEvent {
  constructor(readonly who: { id: string; name?: string; picture?: string; background?: string }) {
    super();
  }
}
