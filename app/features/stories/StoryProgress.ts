import { action, observable } from 'mobx';
import { CSpKeys, CSpUtil } from '#/device';
import { codes } from '#wire';
import { Networking } from './calls';

/**
 * How far the reader has come. Each round is kept on this phone as soon as it is read, and told to the service in its
 * order, later where there is no network: a phone that dies loses nothing, and another one goes on there.
 */
export class StoryProgress {
  /** The rounds that were read, in their order. */
  read: readonly string[];
  /** Those of them that the service hasn't heard of yet. */
  private unsent: readonly string[];
  private isTelling = false;
  /** In per cent, as the service counts. */
  @observable accessor readProgress = 0;
  /** The round after which the reader may be asked how they like the story. */
  @observable accessor askedAfter = '';

  constructor(private readonly storyId: string) {
    this.read = CSpUtil.getStringList(this.key('read'));
    this.unsent = CSpUtil.getStringList(this.key('unsent'));
  }

  private key(what: 'read' | 'unsent') {
    return CSpKeys.own(`story_${what}_${this.storyId}_`);
  }

  private keep(read: readonly string[], unsent: readonly string[]) {
    this.read = read;
    this.unsent = unsent;
    CSpUtil.setStringList(this.key('read'), [...read]);
    CSpUtil.setStringList(this.key('unsent'), [...unsent]);
  }

  add(indexId: string) {
    if (this.read.includes(indexId)) return;
    this.keep([...this.read, indexId], [...this.unsent, indexId]);
    // The reader sees the next line first.
    setTimeout(() => void this.tell());
  }

  /** Tells the service what it hasn't heard, one round after the other. */
  async tell() {
    if (this.isTelling) return;
    this.isTelling = true;
    while (this.unsent.length) {
      const [indexId] = this.unsent;
      const { success, code, data } = await Networking.postCurrentProgress({
        storyId: this.storyId,
        turnId: indexId,
        indexId,
      });
      if (code === codes.unreachable || code === codes.failed) break;
      // A round that isn't in the story any more is no reason to keep back the others.
      this.keep(
        this.read,
        this.unsent.filter(id => id !== indexId),
      );
      if (success) this.learn(indexId, data);
    }
    this.isTelling = false;
  }

  @action private learn(
    indexId: string,
    { storyReadProcess, showFeedback }: { storyReadProcess: number; showFeedback: boolean },
  ) {
    this.readProgress = storyReadProcess;
    if (showFeedback) this.askedAfter ||= indexId;
  }

  /** Asks how far the reader came on another phone. Answers whether that is elsewhere. */
  async catchUp() {
    const before = this.read;
    if (this.unsent.length) await this.tell();
    const { success, data } = await Networking.getReadHistory({ storyId: this.storyId });
    const isNews = success && !this.unsent.length && this.read === before && data.join() !== before.join();
    if (isNews) this.keep(data, []);
    return isNews;
  }

  /** Nothing was read yet. */
  @action clear() {
    this.keep([], []);
    this.readProgress = 0;
    this.askedAfter = '';
  }
}
