import { action, observable } from 'mobx';
import { getAIChatModelID, getAIChatModelIDName, setAIChatModel } from '#/session';

/** The style that a character answers in, in their chat and wherever else they appear. */
export class ChatStyle {
  @observable accessor modelId: string;
  @observable accessor modelName: string;

  /** Nobody in particular: a character who isn't made yet. */
  constructor(readonly characterId = '') {
    this.modelId = getAIChatModelID(characterId);
    this.modelName = getAIChatModelIDName(characterId);
  }

  @action setAIChatModelID(id: string, name: string) {
    this.modelId = id;
    this.modelName = name;
    setAIChatModel(this.characterId, id, name);
  }
}
