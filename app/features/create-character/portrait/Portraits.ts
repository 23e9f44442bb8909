import { action, observableRef, reaction } from 'mobx';
import { Making, pickPicture, toast } from '#/kit';
import { PageModel } from '#/nav';
import { type BaseAnalysisModel, uploadAndGenerateImage } from '#/net';
import { pay } from '#/session';
import { CheckCharacterImageDualCostResponse, CreateDataResponse, type GeneratedImageItem } from '#wire';
import { Networking } from '../calls';
import type { Content } from '../content';

type Picture = Pick<GeneratedImageItem, 'avatar' | 'bigAvatar'>;
type Drawn = BaseAnalysisModel<{ imageList: Picture[] }>;

/** How somebody could look: what there is to choose from, and the pictures so far. The one they have stands in `content`. */
export class Portraits extends PageModel {
  /** What there is to choose from depends on the gender. */
  @observableRef accessor choices: CreateDataResponse = CreateDataResponse.blank;
  @observableRef accessor isMissing = false;
  /** The newest first. */
  @observableRef accessor pictures: readonly Picture[] = [];
  @observableRef accessor making = new Making<Drawn>();
  @observableRef accessor price: CheckCharacterImageDualCostResponse = CheckCharacterImageDualCostResponse.blank;

  constructor(readonly content: Content) {
    super();
    this.own(
      reaction(
        () => content.sex,
        () => void this.load(),
        { fireImmediately: true },
      ),
    );
  }

  async load() {
    const { sex } = this.content;
    this.isMissing = false;
    const { success } = await this.take(Networking.getCharacterCreateData({ sex: sex || '0' }), choices => {
      if (sex === this.content.sex) this.choices = choices;
    });
    this.isMissing = !success;
  }

  /** The first until another is chosen. */
  get style() {
    return this.content.roleStyle || this.choices.style[0]?.name || '';
  }
  get isMaking() {
    return this.making.progress !== undefined;
  }
  get coins() {
    return this.price.isFree ? 0 : this.price.costCoins;
  }

  async askPrice() {
    await this.take(Networking.checkCharacterImageDualCost(), price => {
      this.price = price;
    });
  }

  /** Two pictures of what was described. The first pair gives them a face at once. */
  async draw() {
    const drawn = await pay(this.coins, undefined, () => this.make(() => this.ask()));
    void this.askPrice();
    if (drawn && !this.content.bigAvatar) this.choose(drawn.data.imageList[0]);
  }

  private ask() {
    const { sex, imagePrompt, ethnicity, hairStyle, hairColor, bodyType } = this.content;
    const plain = { style: this.style, sex, imagePrompt };
    if (!(ethnicity || hairStyle || hairColor || bodyType)) return Networking.postCreateCharacterImageDual(plain);
    return Networking.postCreateCharacterImage({ ...plain, ethnicity, hairStyle, hairColor, bodyType });
  }

  async upload() {
    const file = await pickPicture({ from: 'album' });
    if (file) await this.bring(() => uploaded(file));
  }

  /** Gives them the picture that comes of it, unless another was asked for since. A refusal leaves them the one they have. */
  async bring(ask: () => Promise<Drawn>) {
    const asked = this.make(ask);
    const { making } = this;
    const { success, msg, data } = await asked;
    if (!success) toast(msg);
    else if (making === this.making) this.choose(data.imageList[0]);
    return success;
  }

  private async make(ask: () => Promise<Drawn>) {
    this.making = new Making();
    const answer = await this.making.run(async () => {
      const drawn = await ask();
      await Promise.all(drawn.data.imageList.map(painted));
      return drawn;
    });
    if (answer.success) this.pictures = [...answer.data.imageList, ...this.pictures];
    return answer;
  }

  @action choose(picture: Picture | undefined) {
    if (!picture?.bigAvatar) return;
    this.content.avatar = picture.avatar;
    this.content.bigAvatar = picture.bigAvatar;
  }
}

/** The service paints when a picture is first looked at. */
async function painted({ bigAvatar }: Picture) {
  const image = new Image();
  image.src = bigAvatar;
  await image.decode().catch(() => {});
}

async function uploaded(file: File): Promise<Drawn> {
  const { data, ...answer } = await uploadAndGenerateImage(file);
  if (!answer.success) return { ...answer, data: { imageList: [] } };
  const { success, msg } = await Networking.postCheckImage({ imageUrl: data.bigAvatar });
  return { ...answer, success, msg, data: { imageList: [data] } };
}
