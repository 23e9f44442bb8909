/*
 * Lists the accounts behind the sample world's characters and stories, as a constant array built
 * when the module loads. Each entry goes through one small helper that takes the id, the name, the
 * introduction and the look in that order, and derives the gender from the look. Nothing here
 * draws a portrait: the look is only a description, typed by the pictures code. The entries stand
 * in rising order of their ids, and no id occurs twice.
 */
import type { Appearance } from './pictures';

/** Somebody of the sample world with an account of their own. */
export interface Member {
  /**
   * Digits kept as a string. A drama names its writer by such an id, so a changed id here must be
   * changed there as well.
   */
  id: string;
  name: string;
  gender: 'woman' | 'man' | 'androgynous';
  /** A line about themselves. */
  introduction: string;
  /**
   * `hairColour` may be left out, as '501' does; `words` is free text that adds what the other
   * fields don't say.
   */
  look: Appearance;
}

/**
 * Gender is read from `look`, so that account and portrait can't disagree: '507' has 'androgynous'
 * in its look and gets the same as a member.
 */
const creator = (id: string, name: string, introduction: string, look: Appearance): Member => ({
  id,
  name,
  gender: look.gender,
  introduction,
  look,
});

/** They made the characters, and write the stories. */
export const creators: readonly Member[] = [
  creator('501', 'Wren Adeyemi', 'Night nurse. I write the people I’d like to meet at four in the morning.', {
    gender: 'woman',
    skin: 5,
    hair: 'curls',
    words: 'kind doctor at night',
  }),
  creator('502', 'Tomas Lind', 'Sailed until my knees objected. Now I write harbours.', {
    gender: 'man',
    skin: 0,
    hair: 'short',
    hairColour: 'blond',
    words: 'happy sailor beard',
  }),
  creator('503', 'Bea Fontaine', 'Failed florist, decent liar. Most of my romances end with everybody alive.', {
    gender: 'woman',
    skin: 1,
    hair: 'waves',
    hairColour: 'copper',
    words: 'sly florist',
  }),
  creator('504', 'Ossian Bright', 'Running the same campaign since 1998. My dragons have paperwork.', {
    gender: 'man',
    skin: 2,
    hair: 'waves',
    hairColour: 'brown',
    words: 'writer glasses beard',
  }),
  creator('505', 'Kiko Tanabe', 'I draw them first and find out who they are later.', {
    gender: 'woman',
    skin: 1,
    hair: 'bob',
    hairColour: 'pink',
    words: 'painter',
  }),
  creator('506', 'Marguerite Oyelaran', 'Retired stage manager. Everyone I write is late for a cue.', {
    gender: 'woman',
    skin: 6,
    hair: 'bun',
    hairColour: 'silver',
    words: 'singer laughing',
  }),
  creator('507', 'Sam Petrosyan', 'Physics teacher. In my stories nobody is allowed to explain the physics.', {
    gender: 'androgynous',
    skin: 2,
    hair: 'quiff',
    hairColour: 'black',
    words: 'teacher glasses galaxy',
  }),
  creator('508', 'Priya Raman', 'Five languages, no sense of direction. My characters have the maps.', {
    gender: 'woman',
    skin: 4,
    hair: 'long',
    hairColour: 'black',
    words: 'student in a library, smiling, warm',
  }),
  creator('509', 'Callum Reid', 'I fix bicycles. My characters steal better ones.', {
    gender: 'man',
    skin: 0,
    hair: 'quiff',
    hairColour: 'copper',
    words: 'mechanic freckles funny',
  }),
  creator('510', 'Ingrid Moe', 'I run up hills and write on the way down.', {
    gender: 'woman',
    skin: 0,
    hair: 'pony',
    hairColour: 'blond',
    words: 'runner mountain',
  }),
  creator('511', 'Noé Vidal', 'Lost at chess to my grandmother for eleven years. This is my answer.', {
    gender: 'man',
    skin: 3,
    hair: 'curls',
    hairColour: 'black',
    words: 'chess smirk sly',
  }),
  creator('512', 'Ada Quill', 'Jazz before midnight, crime after. All of it made up, officer.', {
    gender: 'woman',
    skin: 5,
    hair: 'locs',
    hairColour: 'black',
    words: 'detective in rain',
  }),
];
