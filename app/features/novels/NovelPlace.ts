import { CSpKeys, CSpUtil } from '#/device';
import { codes } from '#wire';
import { Networking } from './calls';

export interface Place {
  page: number;
  paragraph: number;
  /** The end of the novel was in sight. */
  isEnd: boolean;
}

/** Where the reader is. It stays on this phone until the service has heard of it, and is known on any other after that. */
export class NovelPlace {
  private readonly key: string;
  private isTelling = false;

  constructor(private readonly indexId: string) {
    this.key = CSpKeys.own(`novel_place_${indexId}_`);
  }

  /** What the service hasn't heard of yet. */
  get unsent() {
    return CSpUtil.getObject<Place>(this.key);
  }

  keep(place: Place) {
    CSpUtil.setObject(this.key, place);
    void this.tell();
  }

  async tell() {
    if (this.isTelling) return;
    this.isTelling = true;
    for (let sent = this.unsent; sent; sent = this.unsent) {
      const { code } = await Networking.postNovelPlace({ indexId: this.indexId, ...sent });
      // A place that isn't in the novel any more is let go.
      if (code === codes.unreachable || code === codes.failed) break;
      const { page, paragraph, isEnd } = this.unsent ?? sent;
      if (page === sent.page && paragraph === sent.paragraph && isEnd === sent.isEnd) CSpUtil.remove(this.key);
    }
    this.isTelling = false;
  }
}
