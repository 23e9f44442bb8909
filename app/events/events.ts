// What rooms and features tell each other. An event says "this happened"; shared state lives in stores.
import { BaseEvent } from './bus';

/** Shows a tab of the main screen; -1 opens character creation. */
export class TabbarEvent extends BaseEvent {
  constructor(readonly index = 0) {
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

/** A paid action was refused for lack of coins. */
export class CoinsNotEnoughEvent extends BaseEvent {
  constructor(
    readonly reply: { code?: number; msg?: string },
    readonly source: string,
  ) {
    super();
  }
}

/** The interests were chosen; this character fits them. */
export class InterestSheetRecommendCharacterEvent extends BaseEvent {
  constructor(readonly characterId: string) {
    super();
  }
}
