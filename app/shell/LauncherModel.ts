/*
 * Counts the launch picture down from 3 and then dismisses it; building the model already marks
 * the picture as shown.
 */
import { observable } from 'mobx';
import { PageModel } from '#/nav';
import { launcher } from './launcher';

export class LauncherModel extends PageModel {
  readonly record = launcher.record;
  readonly file = launcher.file;
  @observable accessor countdown = 3;

  constructor(private onDismiss: () => void) {
    super();
    launcher.markShown();
    this.later(1000, () => this.every(1000, () => this.tick()));
  }

  private tick() {
    // Dismisses at 1, so 0 is never seen: 3, 2, 1, gone.
    if (this.countdown <= 1) this.onDismiss();
    else this.countdown--;
  }
}
