import { action, observable, observableRef } from 'mobx';
import { loading, toast } from '#/kit';
import type { ChooseTagsItem } from '#wire';
import { CharacterForm } from '../CharacterForm';
import { Networking } from '../calls';
import { S } from '../texts';

const MOST_TAGS = 3;

/** Somebody of whom the user says little; the rest is written and drawn for them. */
export class FastForm extends CharacterForm {
  @observable accessor step: 1 | 2 = 1;
  @observableRef accessor tags: readonly ChooseTagsItem[] = [];
  /** By their names. */
  @observableRef accessor chosenTags: readonly string[] = [];

  constructor() {
    super({}, 'fast');
    this.content.sex ||= '2';
    void this.take(Networking.getCreateCharacterTagList(), ({ tagList }) => {
      this.tags = tagList;
    });
  }

  get isReady() {
    return !!this.content.nickname.trim();
  }

  selectTag(tag: string) {
    if (this.chosenTags.includes(tag)) this.chosenTags = this.chosenTags.filter(other => other !== tag);
    else if (this.chosenTags.length < MOST_TAGS) this.chosenTags = [...this.chosenTags, tag];
    else toast(S.YouCanOnlyChoose3Tags);
  }

  @action next() {
    this.step = 2;
    // Whoever goes back changes their mind about more than the name.
    this.content.introduce = '';
    void this.requestImage();
    void this.autoSelectVoice();
  }

  requestImage() {
    const tag = this.chosenTags.join();
    return this.portraits.bring(async () => {
      const { data, ...answer } = await Networking.postFastCreateImage({ gender: Number(this.content.sex), tag });
      return { ...answer, data: { imageList: answer.success ? [data] : [] } };
    });
  }

  /** Any that could be theirs. */
  private async autoSelectVoice() {
    const { content } = this;
    await this.take(Networking.getVoiceLibraryList(), ({ all, male, female }) => {
      const fitting = { 1: male, 2: female }[content.sex] ?? all;
      const voice = fitting[Math.floor(Math.random() * fitting.length)];
      if (voice && !content.roleVoice)
        Object.assign(content, { roleVoice: voice.voiceUrl, roleVoiceName: voice.voiceName });
    });
  }

  /** Has them written, and makes them. */
  async finish() {
    const { bigAvatar, nickname, sex, introduce } = this.content;
    if (!bigAvatar) {
      toast(S.YouHaveNoImageYet);
      return undefined;
    }
    if (!introduce) {
      const tag = this.chosenTags.join();
      const asked = Networking.postFastCreateDetail({ bigAvatar, nickname, sex, tag });
      const { success, msg, data } = await loading(asked, S.melvoGeneratingCharacter);
      if (!success || !data.detail) {
        toast(msg || S.NetworkConnectionFailure);
        return undefined;
      }
      const { introduction, exampleDialogs, ...written } = data.detail;
      Object.assign(this.content, { ...written, introduce: introduction, exampleDialogs: exampleDialogs.join('\n') });
    }
    return this.save([...this.chosenTags]);
  }
}
