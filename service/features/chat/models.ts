/*
 * Keeps the table of answer styles and lets a user choose one for each character. The chosen id is
 * stored as the 'model' setting, and the list is built by reading that setting back and marking
 * its style. Both ways go through one lookup, which turns an id it doesn't know into the first
 * style. The order of the table therefore matters: its first entry is both the default and the
 * fallback.
 */
import type { Phrase } from '../../core/phrases';
import { characterFor } from '../../store/characters';
import { prices } from '../../store/prices';
import { setSetting, setting } from '../../store/settings';
import { answers } from '../feature';
import { say } from './texts';

interface Model {
  id: string;
  name: Phrase;
  description: Phrase;
  hot: string;
  /** What a reply costs. */
  price: 'classicReply' | 'sceneReply' | 'insightReply';
  /** What a language model is asked for. */
  ask: string;
  /** How far it may stray, from 0 to 1 and a little more. */
  warmth: number;
}

/** The styles in which a character can answer; the first one is everybody's at first. */
export const models: Model[] = [
  {
    id: '1',
    name: say('Classic'),
    description: say('Quick, warm and true to character. A good talk at any hour.'),
    hot: '128.6k',
    price: 'classicReply',
    ask: 'Answer warmly, in one to three short sentences.',
    warmth: 0.8,
  },
  {
    id: '2',
    name: say('Scene'),
    description: say('Longer replies that carry the story on, with something happening in each.'),
    hot: '64.2k',
    price: 'sceneReply',
    ask: 'Answer in two to four sentences, with something to see, hear or smell.',
    warmth: 1,
  },
  {
    id: '3',
    name: say('Insight'),
    description: say('Every reply comes with what they think and would never say aloud.'),
    hot: '41.9k',
    price: 'insightReply',
    ask: 'Answer in one to three sentences, a little more guarded than you feel.',
    warmth: 0.9,
  },
];

/**
 * The ids are compared as strings. An absent, empty or unknown id gives models[0], so the table
 * must keep at least one entry.
 */
export const modelOf = (id: string | undefined) => models.find(model => model.id === id) ?? models[0]!;

export const modelAnswers = answers({
  getMyChatAIModelList({ db, user, language, params }) {
    // A characterId that is absent or no number becomes NaN, and `|| 0` turns that into 0, so the
    // setting is then read under 0.
    const chosen = modelOf(setting(db, user.uid, 'model', Number(params.characterId) || 0));
    return {
      modelList: models.map(({ id, name, description, hot, price }, i) => ({
        id,
        showName: name[language],
        modelName: name[language],
        modelDes: description[language],
        hot,
        modelPrice: String(prices[price].coins),
        modelPriceDes: prices[price].coins ? '' : say('Free')[language],
        isDefault: i === 0,
        isSelected: id === chosen.id,
      })),
    };
  },
  postChatSelectModelRecord({ db, user, params }) {
    const character = characterFor(db, user, params.roleId);
    // The id saved is that of the style found, not the one sent: '9' is stored as '1'.
    setSetting(db, user.uid, 'model', modelOf(params.modelId).id, character.id);
  },
});
