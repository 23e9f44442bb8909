/*
 * Keeps the user's finished characters and their drafts for the view to observe. Both lists are
 * asked for together at the start, on a refresh or login event and when the connection is back,
 * and all of these go through refreshData.
 */
import { observable, observableRef, runInAction } from 'mobx';
import { checkConnectivity } from '#/device';
import { EventBusUtils, LoginEvent, RefreshMineEvent } from '#/events';
import { PageModel } from '#/nav';
import type { CharacterDraft, CharactersItemModel } from '#wire';
import { Networking } from '../calls';

const CHARACTERS = '1';

/** Whom the user has made, and whom they have begun. What was known stays when it can't be asked for again. */
export class OwnCharacters extends PageModel {
  @observableRef accessor characters: readonly CharactersItemModel[] = [];
  @observableRef accessor drafts: readonly CharacterDraft[] = [];
  @observable accessor state: 'loading' | 'ready' | 'failed' = 'loading';

  constructor() {
    super();
    void this.refreshData();
    for (const event of [RefreshMineEvent, LoginEvent])
      this.own(EventBusUtils.on<object>(event, () => void this.refreshData()));
    this.own(checkConnectivity(online => online && void this.refreshData()));
  }

  async refreshData() {
    const [made, begun] = await Promise.all([
      Networking.getWorkList({ workType: CHARACTERS }),
      Networking.getDraftList({ draftType: CHARACTERS }),
    ]);
    runInAction(() => {
      if (made.success) this.characters = made.data.workData;
      if (begun.success) this.drafts = begun.data.content;
      // Needs both answers: if one fails during the first load, the state is failed although the
      // other list was kept. After a first success a later failure leaves it ready, and failed
      // ends with a full success.
      if (made.success && begun.success) this.state = 'ready';
      else if (this.state === 'loading') this.state = 'failed';
    });
  }

  get isEmpty() {
    return this.state === 'ready' && !this.characters.length && !this.drafts.length;
  }
}
