import { BaseEvent } from '#/events';

/** The app came to the foreground or left it. What holds now, `document.hidden` tells. */
export class AppLifeCycleEvent extends BaseEvent {
  constructor(readonly foreground: boolean) {
    super();
  }
}

document.addEventListener('visibilitychange', () => new AppLifeCycleEvent(!document.hidden).fire());
