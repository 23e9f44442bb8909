import { action, observableRef, observableShallow } from 'mobx';
import type { ReactNode } from 'react';

/** How long a notice takes to go; notices.css says the same. */
const LEAVING_MS = 200;

/** `veil` covers the screen and takes all taps. */
export type Place = 'top' | 'center' | 'bottom' | 'veil';

class Notice {
  @observableRef accessor leaving = false;
  goes?: ReturnType<typeof setTimeout>;

  constructor(
    readonly id: number,
    readonly place: Place,
    readonly node: ReactNode,
    readonly words?: string,
  ) {}
}

/** What floats over all pages and dialogs without being one: Back does not know it. */
class Notices {
  @observableShallow accessor shown: Notice[] = [];
  private ids = 0;

  /** Shows it for a while, or until the answer is called. The same words again only stay longer. */
  @action show(place: Place, make: (hide: () => void) => ReactNode, milliseconds?: number, words?: string): () => void {
    let notice = this.shown.find(other => words && other.words === words && !other.leaving);
    const id = notice?.id ?? ++this.ids;
    const hide = () => this.hide(id);
    if (!notice) {
      notice = new Notice(id, place, make(hide), words);
      this.shown = [...this.shown, notice];
    }
    clearTimeout(notice.goes);
    if (milliseconds) notice.goes = setTimeout(hide, milliseconds);
    return hide;
  }

  @action private hide(id: number) {
    const notice = this.shown.find(other => other.id === id);
    if (!notice || notice.leaving) return;
    notice.leaving = true;
    setTimeout(() => this.drop(notice), LEAVING_MS);
  }

  @action private drop(notice: Notice) {
    this.shown = this.shown.filter(other => other !== notice);
  }
}

export const notices = new Notices();
