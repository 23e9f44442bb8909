import { action, observable, observableRef } from 'mobx';
import { HomeReloadTabsEvent, InterestSheetRecommendCharacterEvent } from '#/events';
import { AppCommonTextDialog, toast } from '#/kit';
import { ages, userInfoManager } from '#/session';
import { Networking } from './calls';
import { SensorsUtil } from './reports';
import { S } from './texts';

const PAGE = 'UserInfoCollectionPage';

/** What a new user says about themselves. Nothing is asked twice, nothing has to be answered. */
export class InterestSheetModel {
  @observable accessor selectedGender = '';
  @observable accessor selectedAge = '';
  @observableRef accessor selectedTags: string[] | undefined;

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

  /** Answers whether the sheet has done its work. What could not be saved stays in it. */
  async save() {
    SensorsUtil.reportMelvoPageClick(PAGE, 'confirm_click');
    const { selectedGender: gender, selectedAge: age, selectedTags: tags } = this;
    if (!gender && !age && !tags) return true;
    const { success, msg } = await Networking.changeProfile({ gender, age, tagIds: tags?.join() });
    toast(success ? S.saveSuccess : msg);
    if (!success) return false;
    new HomeReloadTabsEvent().fire();
    if (tags) {
      userInfoManager.pendingInterestTagId = tags[0] ?? '0';
      void recommend();
    }
    return true;
  }
}

/** The first evening ends in the chat of somebody who fits. */
async function recommend() {
  const { data } = await Networking.postRecommendCharacter();
  if (data.roleId) new InterestSheetRecommendCharacterEvent(data.roleId).fire();
}
