import { action, autorun, computed, observable } from 'mobx';
import { CSpKeys, CSpUtil } from '#/device';
import { MessagePageRefreshEvent, RefreshMineEvent } from '#/events';
import { loading, toast } from '#/kit';
import { PageModel } from '#/nav';
import { getAIChatModelID } from '#/session';
import { texts } from '#/texts';
import type { CharacterDraft, CharacterInfoModel, CreateDataResponse, RoleInfo } from '#wire';
import { Networking } from './calls';
import { type Content, fromDraft, fromRole, nobody } from './content';
import { Portraits } from './portrait/Portraits';
import { SensorsUtil, type Way } from './reports';
import { S } from './texts';

export interface FormParam {
  /** Goes on with somebody who isn't finished. */
  draft?: CharacterDraft;
  /** Changes somebody whom the user made. */
  role?: RoleInfo;
}

/** With fewer letters there is nothing to play. In some languages they say more. */
const leastDescription = () => (['zh', 'ja', 'ko'].includes(texts.code) ? 25 : 100);

/** Somebody who is being made up. Whatever is said about them stays on the phone until they are saved or discarded. */
export class CharacterForm extends PageModel {
  readonly content: Content;
  readonly portraits: Portraits;
  /** What is missing is marked once somebody has tried to go on without it. */
  @observable accessor isChecked = false;
  /** Saved or given up. */
  isDone = false;
  private readonly opened: Content;
  private readonly kept: string;
  private readonly stopKeeping: () => void;
  private readonly draftId?: string;
  readonly roleId?: string;
  private readonly reported = new Set<string>();

  constructor(
    { draft, role }: FormParam,
    readonly way: Way = 'form',
  ) {
    super();
    this.roleId = role?.id;
    this.draftId = draft?.id;
    this.opened = role ? fromRole(role) : draft ? fromDraft(draft) : nobody;
    const which = role ? `role ${role.id}` : draft ? `draft ${draft.id}` : way;
    this.kept = `${CSpKeys.own('unfinishedCharacter_')} ${which}`;
    this.content = observable({ ...this.opened, ...CSpUtil.getObject<Content>(this.kept) }, {}, { deep: false });
    this.stopKeeping = this.own(autorun(() => CSpUtil.setObject(this.kept, this.edits)));
    this.portraits = new Portraits(this.content);
    this.own(() => this.portraits.close());
    if (!role) SensorsUtil.reportNewCreateUV(way);
  }

  get isNew() {
    return !this.roleId;
  }
  /** Only what differs from how it was opened. */
  @computed private get edits(): Partial<Content> {
    const { opened } = this;
    return Object.fromEntries(
      Object.entries(this.content).filter(([key, said]) => said !== opened[key as keyof Content]),
    );
  }
  get isChanged() {
    return Object.keys(this.edits).length > 0;
  }
  @computed get isUntold() {
    const { nickname, introduce, description, initialMessage } = this.content;
    return !(nickname || introduce || description || initialMessage);
  }
  /** Some languages have no voices to choose from. */
  get hasVoice() {
    return this.isNew && texts.code !== 'zh';
  }

  change(key: keyof Content, value: string) {
    this.content[key] = value;
    if (this.reported.has(key)) return;
    this.reported.add(key);
    SensorsUtil.reportCustomContentEntry(key);
  }

  @action startFrom(example: NonNullable<CreateDataResponse['example']>) {
    Object.assign(this.content, example);
  }

  /** What they can't do without, in the order of the form, and how to say so. */
  @computed get missing(): Partial<Content> {
    const { bigAvatar, roleVoice, nickname, sex, introduce, description, initialMessage } = this.content;
    const least = leastDescription();
    return {
      ...(!bigAvatar && { bigAvatar: S.createCharacterToastAvatar }),
      ...(this.hasVoice && !roleVoice && { roleVoice: S.createCharacterToastVoice }),
      ...(!nickname.trim() && { nickname: S.createCharacterToastName }),
      ...(!sex && { sex: S.createCharacterToastGender }),
      ...(!introduce.trim() && { introduce: S.createCharacterToastIntroduction }),
      ...(description.length < least && {
        description: description.trim() ? S.PleaseInputAtLeastCharacters(least) : S.createCharacterToastDescription,
      }),
      ...(!initialMessage.trim() && { initialMessage: S.createCharacterToastInitialMessage }),
    };
  }

  /** Answers the first thing that is missing. */
  check(): keyof Content | undefined {
    this.isChecked = true;
    const [first] = Object.entries(this.missing);
    // Above the form: what is missing is marked in its middle, and the buttons are below it.
    toast(first?.[1], { at: 'top' });
    return first?.[0] as keyof Content | undefined;
  }

  /** Answers the character as it was saved; else the user knows why not, and everything stays. */
  async save(tags: string[] = []): Promise<CharacterInfoModel | undefined> {
    const asked = this.roleId ? this.sendEdits(this.roleId) : this.create(tags);
    const { success, msg, data } = await loading(asked, S.melvoGeneratingCharacter);
    if (!success) {
      toast(msg);
      return undefined;
    }
    if (this.isNew) SensorsUtil.reportNewCreateSuccess(this.way);
    if (this.draftId) await Networking.postDeleteDraft({ draftIds: this.draftId });
    this.forget();
    for (const event of [RefreshMineEvent, MessagePageRefreshEvent]) new event().fire();
    return data.data;
  }

  private create(tags: string[]) {
    const { roleType } = this.content;
    return Networking.postCreateCharacter({
      ...this.content,
      isPrivate: roleType === '1',
      tag: tags.join(),
      chatStyle: getAIChatModelID('') || 'Short Reply',
    });
  }

  private sendEdits(roleId: string) {
    const { introduce, description, personality, definition, sex, roleType, ...same } = this.content;
    return Networking.postEditCharacter({
      ...same,
      roleId,
      sex: Number(sex),
      roleDesc: introduce,
      background: description,
      rolePerformance: personality,
      roleDefinition: definition,
      roleType: Number(roleType),
      isPrivate: roleType === '1',
    });
  }

  async saveDraft() {
    const { draftId, content } = this;
    const asked = draftId
      ? Networking.postUpdateCharacterDraft({ draftId, ...content })
      : Networking.postSaveCharacterDraft(content);
    const { success, msg } = await loading<{ success: boolean; msg: string }>(asked, `${S.melvoSaving}...`);
    if (!success) return toast(msg);
    this.forget();
    new RefreshMineEvent().fire();
  }

  /** The phone keeps nothing more of it. */
  forget() {
    this.isDone = true;
    this.stopKeeping();
    CSpUtil.remove(this.kept);
  }
}
