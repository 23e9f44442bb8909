import { flag, maybe, named, type Read, record, text } from '../fields';

export const InterestTag = record({
  id: named('interest_tag_id', text),
  name: named('interest_tag_name', text),
  forAdults: flag,
});
export type InterestTag = Read<typeof InterestTag>;

/** The account that a sign-in already belongs to; empty when it belongs to none. */
export const LoginValidation = record({ info: maybe(record({ uid: text, avatar: text, alias: text })) });
export type LoginValidation = Read<typeof LoginValidation>;
