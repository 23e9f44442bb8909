import { observable } from 'mobx';
import { MyCacheManager } from '#/media';
import { PageModel } from '#/nav';
import { launcher } from './launcher';

export class LauncherModel extends PageModel {
  readonly record = launcher.record;
  /** The kept copy of the picture or clip. Without one there is nothing to show. */
  @observable accessor file = '';
  @observable accessor countdown = 3;

  constructor(private onDismiss: () => void) {
    super();
    void this.load();
  }

  private async load() {
    const file = await MyCacheManager.getFileFromCache(this.record.url);
    if (this.closed) return;
    if (!file) return this.onDismiss();
    launcher.markShown();
    this.file = file;
    this.later(1000, () => this.every(1000, () => this.tick()));
  }

  private tick() {
    if (this.countdown <= 1) this.onDismiss();
    else this.countdown--;
  }
}
