import { characterFor } from '../../store/characters';
import { setSetting, setting } from '../../store/settings';
import { translated } from '../../texts';
import { answers } from '../feature';

interface Model {
  id: string;
  name: string;
  description: string;
  hot: string;
  /** Coins a reply. */
  price: number;
}

/** The styles in which a character can answer; the first one is everybody's at first. */
export const models: Model[] = [
  {
    id: '1',
    name: 'Classic',
    description: 'Quick, warm and true to character. A good talk at any hour.',
    hot: '128.6k',
    price: 0,
  },
  {
    id: '2',
    name: 'Scene',
    description: 'Longer replies that carry the story on, with something happening in each.',
    hot: '64.2k',
    price: 2,
  },
  {
    id: '3',
    name: 'Insight',
    description: 'Every reply comes with what they think and would never say aloud.',
    hot: '41.9k',
    price: 3,
  },
];

export const modelOf = (id: string | undefined) => models.find(model => model.id === id) ?? models[0]!;

export const modelAnswers = answers({
  getMyChatAIModelList({ db, user, language, params }) {
    const chosen = modelOf(setting(db, user.uid, 'model', Number(params.characterId) || 0));
    return {
      modelList: models.map(({ id, name, description, hot, price }, i) => ({
        id,
        showName: translated(name, language),
        modelName: translated(name, language),
        modelDes: translated(description, language),
        hot,
        modelPrice: String(price),
        modelPriceDes: price ? '' : translated('Free', language),
        isDefault: i === 0,
        isSelected: id === chosen.id,
      })),
    };
  },
  postChatSelectModelRecord({ db, user, params }) {
    const character = characterFor(db, user, params.roleId);
    setSetting(db, user.uid, 'model', modelOf(params.modelId).id, character.id);
  },
});
