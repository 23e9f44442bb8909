import type { RoleInfoModel, RoundModel, RoundSpecialDetailModel, StoryRounds } from '#wire';

/** A round of the story. */
export type Round = RoundModel & { wechatDetails: RoundSpecialDetailModel };

export const isMine = ({ type }: Round) => type === 'default' || !type;
export const isNarration = ({ type }: Round) => type === 'default4';
/** It asks, and goes on where the answer leads. */
export const isChoice = ({ wechatDetails }: Round) => wechatDetails.optionText.length > 0;

/** What belongs to a story and not to whoever reads it: its rounds, its people, its pictures. */
export class RoundBusinessModel {
  readonly allItemList: readonly Round[];
  private readonly known: ReadonlyMap<string, Round>;
  private readonly resources: StoryRounds['resources'];

  constructor(
    { details, resources }: StoryRounds,
    readonly roleList: readonly RoleInfoModel[],
  ) {
    this.allItemList = details.filter((round): round is Round => round.wechatDetails !== undefined);
    this.known = new Map(this.allItemList.map(round => [round.indexId, round]));
    this.resources = resources;
  }

  find(indexId: string) {
    return this.known.get(indexId);
  }

  /** The next round; none after an end. A target that names no round is an end, too. */
  after(round: Round | undefined, target = round?.targetId ?? ''): Round | undefined {
    if (!round) return this.allItemList[0];
    const next = this.find(target);
    // Nobody here is asked for a name: the story has one for them.
    return next?.type === 'inputName' ? this.find(next.targetId) : next;
  }

  /** Whoever speaks a round, if they are one of the story's people. */
  speakerOf({ wechatDetails: { nickname } }: Round) {
    return nickname ? [...this.roleList].reverse().find(({ name }) => name === nickname) : undefined;
  }

  /** The address of a picture or a sound, which rounds name by a key. */
  getResourceUrl = (key: string) =>
    key.includes('http')
      ? key
      : ([`${key}.png`, `${key}.webp`, key].map(name => this.resources[name]?.url).find(Boolean) ?? '');

  /** The pictures of what may come next, whatever the reader chooses, the soonest first. */
  picturesAhead(from: Round | undefined, most: number): string[] {
    const pictures = new Set<string>();
    const met = new Set<Round>();
    for (let here = [from ?? this.allItemList[0]]; here.length && pictures.size < most; ) {
      const ahead: Round[] = [];
      for (const round of here) {
        if (!round || met.has(round)) continue;
        met.add(round);
        const { bg, optionTarget } = round.wechatDetails;
        if (bg) pictures.add(this.getResourceUrl(bg));
        ahead.push(...[round.targetId, ...optionTarget].flatMap(id => this.find(id) ?? []));
      }
      here = ahead;
    }
    return [...pictures];
  }
}
