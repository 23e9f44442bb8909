/*
 * Holds the unfinished characters and the choice among them for deletion. The list fills through
 * load and refreshes on each RefreshMineEvent while the model lives. Deleting sends the chosen ids
 * in one call, and only its success changes the list and ends delete mode.
 */
import { action, observable, observableRef } from 'mobx';
import { EventBusUtils, RefreshMineEvent } from '#/events';
import { loading, PagedList, toast } from '#/kit';
import { PageModel } from '#/nav';
import type { CharacterDraft } from '#wire';
import { Networking } from '../calls';
import { S } from '../texts';

/** Characters that aren't finished, to go on with or to throw away. */
export class Drafts extends PageModel {
  readonly list = new PagedList<CharacterDraft>({ load: () => this.load() });
  @observable accessor isDeleteMode = false;
  /** By their ids. */
  @observableRef accessor chosen: readonly string[] = [];

  constructor() {
    super();
    this.own(EventBusUtils.on(RefreshMineEvent, () => void this.list.refresh()));
  }

  private async load() {
    const { success, data } = await Networking.getDraftList({ draftType: '1' });
    // The answer is taken as the whole list, so no further page is asked for. A failed call gives
    // undefined, which differs from an empty list.
    return success ? { items: data.content, more: false } : undefined;
  }

  get areAllChosen() {
    return this.chosen.length === this.list.items.length;
  }

  @action switchMode() {
    this.isDeleteMode = !this.isDeleteMode;
    this.chosen = [];
  }
  toggle(id: string) {
    this.chosen = this.chosen.includes(id) ? this.chosen.filter(other => other !== id) : [...this.chosen, id];
  }
  toggleAll() {
    this.chosen = this.areAllChosen ? [] : this.list.items.map(({ id }) => id);
  }

  async deleteDrafts() {
    const asked = Networking.postDeleteDraft({ draftIds: this.chosen.join() });
    const { success, msg } = await loading(asked, S.melvoDeleting);
    if (!success) return toast(msg);
    // Has to come before switchMode, which empties chosen: after it the filter would find nothing
    // to drop.
    this.list.change(drafts => drafts.filter(({ id }) => !this.chosen.includes(id)));
    this.switchMode();
    new RefreshMineEvent().fire();
  }
}
