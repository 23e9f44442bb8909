/*
 * Keeps the user's profile fresh and reports visits to their page. It asks the server when it is
 * made, after a login or a refresh event, when the device is online again and whenever the page
 * comes into sight. `setShown` also notes the time, from which the reports count their seconds.
 */
import { observableRef } from 'mobx';
import { checkConnectivity } from '#/device';
import { EventBusUtils, LoginEvent, RefreshMineEvent } from '#/events';
import { PageModel } from '#/nav';
import { Networking } from '#/net';
import { SensorsUtil } from '#/reports';
import type { MineBaseInfoModel } from '#wire';

const PAGE = '个人页';
const CENTER = 'PersonalCenter_Page';

/** What the server says about the signed-in user beyond their name and coins, which the session holds. */
export class MineModel extends PageModel {
  @observableRef accessor profile: MineBaseInfoModel | undefined;
  private shownAt = 0;

  constructor() {
    super();
    SensorsUtil.reportPageUV(PAGE);
    void this.requestData();
    for (const event of [RefreshMineEvent, LoginEvent])
      this.own(EventBusUtils.on<object>(event, () => void this.requestData()));
    this.own(checkConnectivity(online => online && void this.requestData()));
  }

  /** What was known stays when it fails. */
  async requestData() {
    // An answer without `detail` leaves the old profile in place. The caller gets whatever is
    // known by then, possibly undefined.
    await this.take(Networking.getUserProfile(), ({ detail }) => {
      this.profile = detail ?? this.profile;
    });
    return this.profile;
  }

  /**
   * Being told "hidden" before it was ever shown reports nothing, as `shownAt` is still 0.
   */
  setShown(shown: boolean) {
    if (shown) {
      void this.requestData();
      SensorsUtil.reportMelvoPageShow(CENTER);
    } else if (this.shownAt) SensorsUtil.reportPageShow(PAGE, this.seconds);
    // Has to come last: the report above still counts from the old `shownAt`.
    this.shownAt = shown ? Date.now() : 0;
  }

  reportClick(button: string) {
    SensorsUtil.reportMelvoPageClick(CENTER, button);
  }
  reportEdit() {
    SensorsUtil.reportClickBehavior(PAGE, '个人信息编辑', this.seconds);
    this.reportClick('personal_edit_click');
  }

  private get seconds() {
    // Whole seconds, rounded down: shown at 10000 and left at 12900 makes 2.
    return Math.floor((Date.now() - this.shownAt) / 1000);
  }
}
