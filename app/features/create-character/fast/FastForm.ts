/*
 * Builds a whole character from a name, a sex and a few tags, on top of CharacterForm, whose
 * content holds the result. next asks for a picture and picks a voice, side by side. Each change
 * of bigAvatar makes the reaction call write, which fetches the words for that picture. finish
 * waits for those words if need be and then hands over to the inherited save.
 */
import { action, observable, observableRef, reaction } from 'mobx';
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

  private writing?: ReturnType<typeof Networking.postFastCreateDetail>;

  constructor() {
    super({}, 'fast');
    // Fills only an empty sex, so one restored from the phone stays. That includes "0", which is
    // truthy as a string.
    this.content.sex ||= '2';
    void this.take(Networking.getCreateCharacterTagList(), ({ tagList }) => {
      this.tags = tagList;
    });
    // Their words tell what their picture shows.
    this.own(
      reaction(
        () => this.content.bigAvatar,
        () => void this.write(),
      ),
    );
  }

  get isReady() {
    return !!this.content.nickname.trim();
  }

  /**
   * A chosen tag can be taken off even when the limit is reached; only a fourth one is refused,
   * with a toast.
   */
  selectTag(tag: string) {
    if (this.chosenTags.includes(tag)) this.chosenTags = this.chosenTags.filter(other => other !== tag);
    else if (this.chosenTags.length < MOST_TAGS) this.chosenTags = [...this.chosenTags, tag];
    else toast(S.YouCanOnlyChoose3Tags);
  }

  @action next() {
    this.step = 2;
    void this.requestImage();
    void this.autoSelectVoice();
  }

  requestImage() {
    const { sex, nickname } = this.content;
    const chosen = { gender: Number(sex), nickname, tag: this.chosenTags.join() };
    // bring is given a list of images, but this call answers with a single one. It is wrapped as a
    // list of one, or an empty list on failure, and the rest of the answer passes through
    // untouched.
    return this.portraits.bring(async () => {
      const { data, ...answer } = await Networking.postFastCreateImage(chosen);
      return { ...answer, data: { imageList: answer.success ? [data] : [] } };
    });
  }

  /** Any that could be theirs. */
  private async autoSelectVoice() {
    const { content } = this;
    await this.take(Networking.getVoiceLibraryList(), ({ all, male, female }) => {
      // "1" picks from male and "2" from female; "0" has no entry here and falls back to all. With
      // four voices and a random 0.7, floor(2.8) takes index 2. An empty list gives undefined, and
      // nothing is set.
      const fitting = { 1: male, 2: female }[content.sex] ?? all;
      const voice = fitting[Math.floor(Math.random() * fitting.length)];
      // Looked at after the list has come, so a voice chosen in the meantime or restored from the
      // phone isn't replaced.
      if (voice && !content.roleVoice)
        Object.assign(content, { roleVoice: voice.voiceUrl, roleVoiceName: voice.voiceName });
    });
  }

  /** Has them written for the picture that they have now. */
  private write() {
    const { bigAvatar, nickname, sex } = this.content;
    // Words for an earlier picture no longer fit. The empty introduce is also the sign for finish
    // that it has to wait.
    this.content.introduce = '';
    const asked = Networking.postFastCreateDetail({ bigAvatar, nickname, sex, tag: this.chosenTags.join() });
    const writing = this.take(asked, ({ detail }) => {
      // The picture may have changed while this was being written. The late answer is dropped,
      // since the newer picture has started its own write.
      if (!detail || bigAvatar !== this.content.bigAvatar) return;
      const { introduction, exampleDialogs, ...written } = detail;
      Object.assign(this.content, { ...written, introduce: introduction, exampleDialogs: exampleDialogs.join('\n') });
    }).finally(() => {
      // An older write can end after a newer one has begun. Without this comparison it would clear
      // the newer promise, and finish would ask for the same words twice.
      if (this.writing === writing) this.writing = undefined;
    });
    this.writing = writing;
    return writing;
  }

  /** Makes them, as soon as they are written. */
  async finish() {
    const { content } = this;
    if (!content.bigAvatar) {
      toast(S.YouHaveNoImageYet);
      return undefined;
    }
    if (!content.introduce) {
      // Joins the write under way, or starts a new one if the last ended without words. introduce
      // is then looked at again, because only it tells whether usable words came.
      const { msg } = await loading(this.writing ?? this.write(), S.melvoGeneratingCharacter);
      if (!content.introduce) {
        toast(msg || S.NetworkConnectionFailure);
        return undefined;
      }
    }
    // Copied because chosenTags is readonly and save takes a mutable array.
    return this.save([...this.chosenTags]);
  }
}
