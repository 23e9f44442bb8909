import { observable } from 'mobx';
import { safeUrl } from '#/device';
import { PageModel } from '#/nav';
import { answer } from './bridge';
import { onRefusal } from './onRefusal';
import { addressOf, isOwn } from './ownPages';

export class WebPageModel extends PageModel {
  readonly page: URL;
  /** Empty until it is known. */
  @observable accessor address = '';
  @observable accessor title: string;
  @observable accessor state: 'loading' | 'shown' | 'refused' = 'loading';
  frame: HTMLIFrameElement | null = null;

  constructor(address: string) {
    super();
    this.page = safeUrl(address)!;
    this.title = this.page.host;
    void this.load();
    addEventListener('message', this.hear);
    this.own(() => removeEventListener('message', this.hear));
  }

  /** Our own pages may fill the screen. With a capital P the app lends them a way out. */
  get fills() {
    const [, fills] = /(full[pP]age)=true/.exec(this.page.search) ?? [];
    return isOwn(this.page.origin) && fills;
  }

  async load() {
    this.state = 'loading';
    if (!isOwn(this.page.origin))
      this.own(
        onRefusal(this.page, () => {
          this.state = 'refused';
        }),
      );
    this.address = await addressOf(this.page);
  }

  /** The frame has loaded the page, or something that was tapped in it. Where that is, only our own pages tell. */
  arrived() {
    this.title = this.frame?.contentDocument?.title || (this.state === 'loading' ? this.page.host : '');
    if (this.state === 'loading') this.state = 'shown';
  }

  private hear = async ({ source, origin, data, ports }: MessageEvent) => {
    if (source !== this.frame?.contentWindow || !isOwn(origin) || !Array.isArray(data)) return;
    ports[0]?.postMessage(await answer(data));
  };
}
