import { choice, int, maybe, named, type Read, record, text, words } from '../fields';

const link = {
  /** The kind of link. */
  type: text,
  url: text,
  objectId: named('objectId', text),
  imageUrl: named('imageUrl', text),
  title: words,
  desc: words,
};

/** A notice for whoever comes back to the app, and what a tap on it opens. */
export const JumpLinkModel = record({ ...link, position: choice('top', 'bottom', 'center') });
export type JumpLinkModel = Read<typeof JumpLinkModel>;

/** What greets the user at a start, and what a tap on it opens. Which of it is there depends on the kind. */
export const PopupsInfo = record({
  ...link,
  commonNotify: maybe(record({ id: int, content: words, image: text, linkType: text, link: text })),
});
export type PopupsInfo = Read<typeof PopupsInfo>;

export const PopupModel = record({ popupsType: text, popupsInfo: PopupsInfo });
export type PopupModel = Read<typeof PopupModel>;
