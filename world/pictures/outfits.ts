// New clothes for a person: face, hair, body and colours stay theirs, the place fits the clothes.
import type { Clothes } from './body/clothes';
import type { Cover } from './head/covers';
import type { Light } from './light';
import type { Look } from './look';
import type { Prop } from './props';
import type { Scene } from './scenes';

interface OutfitKind {
  clothes: Clothes;
  cloth?: string; // otherwise the person's own colour
  cover?: Cover;
  /**
   * Left out means empty hands: withOutfit doesn't keep the prop that the person held before.
   */
  prop?: Prop;
  scene: Scene;
  light: Light;
}

/**
 * satisfies checks every entry but keeps the exact keys, from which Outfit is derived. optionsFrom
 * reads the same keys, so a new entry can be asked for in an address at once.
 */
export const outfits = {
  evening: { clothes: 'suit', scene: 'palace', light: 'plum' },
  winter: { clothes: 'parka', cover: 'beanie', scene: 'mountains', light: 'ice' },
  festival: { clothes: 'robe', prop: 'fan', scene: 'lanterns', light: 'ember' },
  armour: { clothes: 'armour', cloth: '#66788c', scene: 'forest', light: 'moss' },
  sea: { clothes: 'oilskin', cloth: '#e2b02e', cover: 'beanie', scene: 'lighthouse', light: 'moon' },
  stage: { clothes: 'sequins', prop: 'microphone', scene: 'stage', light: 'rose' },
  space: { clothes: 'pressure', cloth: '#dfe2ea', scene: 'harbour', light: 'neon' },
  kitchen: { clothes: 'whites', cloth: '#f2ece2', cover: 'toque', prop: 'pan', scene: 'kitchen', light: 'teal' },
} satisfies Record<string, OutfitKind>;

export type Outfit = keyof typeof outfits;

/** Cloths around the head that a person keeps on whatever they wear. */
const kept: readonly (Cover | undefined)[] = ['veil', 'wrap'];

export function withOutfit(look: Look, outfit: Outfit): Look {
  // Cloth, cover and prop are taken out because each has its own rule below; rest holds the
  // clothes, scene and light, which simply replace the person's.
  const { cloth, cover, prop, ...rest }: OutfitKind = outfits[outfit];
  // A veil or wrap outranks the outfit's cover: in 'winter' such a person gets the parka but no
  // beanie.
  const stays = kept.includes(look.cover);
  // Takes effect only for a woman in the 'evening' outfit; everybody else wears what the table
  // says, there a suit.
  const evening = look.cover === 'veil' ? 'robe' : 'gown';
  const dressed = outfit === 'evening' && look.gender === 'woman';
  // A cover that stays keeps its colour even when the clothes change theirs. With cloth '#2f5870',
  // a veil without a coverCloth and the outfit 'sea', the clothes turn '#e2b02e' and the veil
  // stays '#2f5870'. Pose, stance and frame are cleared because they belonged to the old clothes,
  // and a view from behind is turned round.
  return {
    ...look,
    ...rest,
    clothes: dressed ? evening : rest.clothes,
    cloth: cloth ?? look.cloth,
    cover: stays ? look.cover : cover,
    coverCloth: stays ? (look.coverCloth ?? look.cloth) : undefined,
    prop,
    backlit: false,
    view: look.view === 'behind' ? 'turned' : look.view,
    pose: undefined,
    stance: undefined,
    frame: undefined,
  };
}
