import { action, observable, observableRef } from 'mobx';
import { HomeReloadTabsEvent, InterestSheetRecommendCharacterEvent } from '#/events';
import { AppCommonTextDialog, quiet, toast } from '#/kit';
import { PageModel } from '#/nav';
import { ages, userInfoManager } from '#/session';
import type { InterestTag } from '#wire';
import { Networking } from './calls';
import { SensorsUtil } from './reports';
import { S } from './texts';

const PAGE = 'UserInfoCollectionPage';

/** What a new user says about themselves. Nothing is asked twice, nothing has to be answered. */
export class InterestSheetModel extends PageModel {
  /** All there are to choose from; undefined while they are on their way. */
  @observableRef accessor tags: readonly InterestTag[] | undefined;
  @observable accessor selectedGender = '';
  @observable accessor selectedAge = '';
  @observableRef accessor selectedTags: string[] | undefined;

  constructor() {
    super();
    void Networking.getInterestTags().then(({ data }) => {
      this.tags = data.interestTags;
    });
  }

  @action choose(choice: Partial<Pick<InterestSheetModel, 'selectedGender' | 'selectedAge' | 'selectedTags'>>) {
    Object.assign(this, choice);
  }

  leave() {
    SensorsUtil.reportMelvoPageClick(PAGE, 'close_click');
    SensorsUtil.reportGenderDialogClose();
  }

  /** Whoever is under age hears first what that changes. */
  async mayConfirm() {
    return (
      this.selectedAge !== ages[0] ||
      AppCommonTextDialog.show({ title: S.confirmToModify, message: S.afterModifyingAge })
    );
  }

  /**
   * Answers what follows once the sheet has made room; what could not be saved stays in it. With interests, that is the
   * chat of somebody who fits.
   */
  async save(): Promise<(() => void) | undefined> {
    SensorsUtil.reportMelvoPageClick(PAGE, 'confirm_click');
    const { selectedGender: gender, selectedAge: age, selectedTags: tags } = this;
    if (!gender && !age && !tags) return () => {};
    const { success, msg } = await Networking.changeProfile({ gender, age, tagIds: tags?.join() });
    if (!success) return void toast(msg);
    const { roleId, ...who } = tags ? (await Networking.postRecommendCharacter()).data : { roleId: '' };
    return async () => {
      if (roleId) {
        new InterestSheetRecommendCharacterEvent({ id: roleId, ...who }).fire();
        // The feed changes behind the chat.
        await quiet();
      } else toast(S.saveSuccess);
      if (tags) userInfoManager.pendingInterestTagId = tags[0] ?? '0';
      new HomeReloadTabsEvent().fire();
    };
  }
}
