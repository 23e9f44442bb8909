import { autorun, computed, observable, observableRef } from 'mobx';
import { CSpKeys, CSpUtil } from '#/device';
import { HomeReloadTabsEvent, MessagePageRefreshEvent, RefreshMineEvent } from '#/events';
import { CommonCautionDialog, loading, toast } from '#/kit';
import { PageModel } from '#/nav';
import { compressImage } from '#/net';
import { ages } from '#/session';
import { S } from '#/texts';
import type { InterestTag, MineBaseInfoModel } from '#wire';
import { Networking } from './calls';

/** Edits that were neither saved nor given up: the app was closed in between. */
const EDITS = 'profileEdits_';

/** What users can say about themselves, as they see it while they change it. */
export class ProfileModel extends PageModel {
  @observable accessor alias: string;
  @observable accessor gender: string;
  @observable accessor age: string;
  @observable accessor introduction: string;
  /** The ids of the chosen interests. */
  @observableRef accessor tagIds: string[];
  /** All there are to choose from. */
  @observableRef accessor tags: readonly InterestTag[] = [];
  /** A new picture that isn't uploaded yet. */
  @observableRef accessor picture: { file: File; address: string } | undefined;
  private readonly kept = CSpKeys.own(EDITS);
  private readonly stopKeeping: () => void;

  constructor(private opening: MineBaseInfoModel) {
    super();
    const { alias, gender, age, introduction, interestTag } = opening;
    this.alias = alias;
    this.gender = gender;
    this.age = age;
    this.introduction = introduction;
    this.tagIds = interestTag.split(',').filter(Boolean);
    const { tagIds, ...edits } = CSpUtil.getObject<typeof this.edits>(this.kept) ?? {};
    Object.assign(this, edits, tagIds !== undefined && { tagIds: tagIds.split(',').filter(Boolean) });
    this.stopKeeping = this.own(autorun(() => CSpUtil.setObject(this.kept, this.edits)));
    void this.take(Networking.getInterestTags(), ({ interestTags }) => {
      this.tags = interestTags;
    });
    this.own(() => this.forgetPicture());
  }

  async choosePicture(chosen: File) {
    const file = await compressImage(chosen);
    if (!file) return toast(S.createCharacterParseImageFailed);
    this.forgetPicture();
    this.picture = { file, address: URL.createObjectURL(file) };
  }

  /** Only what differs from the opening values. A name is never taken away. */
  @computed private get edits() {
    const { alias, gender, age, introduction, interestTag } = this.opening;
    const name = this.alias.trim();
    const tagIds = this.tagIds.join();
    return {
      ...(name && name !== alias && { alias: name }),
      ...(this.gender !== gender && { gender: this.gender }),
      ...(this.age !== age && { age: this.age }),
      ...(this.introduction !== introduction && { introduction: this.introduction }),
      ...(tagIds !== interestTag && { tagIds }),
    };
  }

  /** They are saved, or given up. */
  forgetEdits() {
    this.stopKeeping();
    CSpUtil.remove(this.kept);
  }

  get profileHasChanged() {
    return !!this.picture || Object.keys(this.edits).length > 0;
  }

  /** Whoever is under age hears first what that changes. */
  private async isSure() {
    return this.age !== ages[0] || CommonCautionDialog.show({ message: S.afterModifyingAge });
  }

  /** Answers whether everything is saved; else it says why, and the edits stay. */
  async save() {
    if (!(await this.isSure())) return false;
    const { success, msg } = await loading(this.updateInfo(), `${S.melvoSaving}...`);
    if (!success) toast(msg);
    return success;
  }

  private async updateInfo() {
    const { edits, picture, opening } = this;
    const uploaded = picture && (await Networking.uploadAvatar({ file: picture.file }));
    if (uploaded && !uploaded.success) return uploaded;
    const avatar = uploaded?.data.avatarUrl;
    const saved = await Networking.changeProfile({ tagIds: opening.interestTag, ...edits, avatar });
    if (saved.success) {
      this.forgetEdits();
      // Age and interests decide whom the user meets.
      for (const Event of [RefreshMineEvent, HomeReloadTabsEvent, MessagePageRefreshEvent]) new Event().fire();
    }
    return saved;
  }

  private forgetPicture() {
    if (this.picture) URL.revokeObjectURL(this.picture.address);
  }
}
