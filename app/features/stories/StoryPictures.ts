/*
 * Keeps one picture for each round in an observable map, filled by load from the service and by
 * generateImage when a new one is made. Making one collects the recent lines, goes through payment
 * and the service, and puts the result into the map, where the widgets see it.
 */
import { observable } from 'mobx';
import { making, toast } from '#/kit';
import type { BaseAnalysisModel } from '#/net';
import { appConfig, pay } from '#/session';
import type { GeneratedPicture, Read, StoryImage } from '#wire';
import { Networking } from './calls';
import { isChoice, isMine, isNarration, type Round } from './RoundBusinessModel';
import { SensorsUtil } from './reports';
import { S } from './texts';
import type { WechatRoundModel } from './WechatRoundModel';

type Image = Pick<Read<typeof StoryImage>, 'imageId' | 'imageUrl' | 'canRetry'>;

/** Pictures of moments, made for coins. Each stays with its round. */
export class StoryPictures {
  /**
   * By the round's id, which the service calls turnId; not by indexId.
   */
  private readonly known = observable.map<string, Image>();

  constructor(private readonly model: WechatRoundModel) {}

  async load() {
    await this.model.take(Networking.getScriptImageList({ storyId: this.model.storyId }), images => {
      // An entry without an address is passed over, so its round counts as having no picture.
      for (const { turnId, ...image } of images) if (image.imageUrl) this.known.set(turnId, image);
    });
  }

  of({ id }: Round) {
    return this.known.get(id);
  }

  makingOf({ id }: Round) {
    // The widget that shows progress and generateImage find each other by this name alone, so it
    // must hold both story and round.
    return making<BaseAnalysisModel<GeneratedPicture>>(`story picture ${this.model.storyId} ${id}`);
  }

  /** What was there stays until there is a new one. */
  async generateImage(round: Round) {
    const { model } = this;
    const before = this.of(round);
    if (!before) SensorsUtil.reportCreateImage(model.storyName);
    // Put together before payment is asked for, so the picture is of the moment of the tap even if
    // the story changes meanwhile.
    const picture = {
      storyId: model.storyId,
      turnId: round.id,
      message: this.words,
      roleId: model.chatCharacterList[0]?.id ?? '',
      imageId: before?.imageId,
    };
    // Judged inside of the run, so that a refusal in a good envelope already counts as a failure
    // there.
    const ask = () => this.makingOf(round).run(async () => judged(await Networking.postGeneratePicture(picture)));
    const price = appConfig.storyCreateImgPrice;
    const answer = await pay(price, before ? S.AnotherPicture(price) : undefined, ask);
    // The map changes only for an answer with an address; after a failure the old picture is still
    // there.
    if (answer?.data.imageUrl) this.known.set(round.id, answer.data);
    else if (answer) toast(S.GenerateFailed);
  }

  /** What was told since the reader's last turn. */
  private get words() {
    const told = this.model.itemList.map(({ round }) => round);
    // The last round never counts as a turn, or a choice that waits for its answer would leave no
    // words. With line, choice, line, choice the last turn is at 1, and the third and fourth
    // rounds are taken. Without a turn the index is -1, and everything told is taken.
    const turns = told.map((round, i) => i < told.length - 1 && (isMine(round) || isChoice(round)));
    const since = turns.lastIndexOf(true);
    return told
      .slice(since + 1)
      .map(round => `${isNarration(round) ? 'Aside' : round.wechatDetails.nickname}:${round.wechatDetails.text}`)
      .join(';');
  }
}

/** The service may say no inside of a good envelope. */
const judged = (answer: BaseAnalysisModel<GeneratedPicture>) =>
  answer.success && answer.data.code
    ? { ...answer, success: false, code: answer.data.code, msg: answer.msg || S.GenerateFailed }
    : answer;
