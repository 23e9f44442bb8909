/*
 * Tells characters from stories, links each work to its page, and builds the paged list of one
 * creator's works of one kind.
 */
import { leadsTo, openLink } from '#/features/links';
import { PagedList } from '#/kit';
import { type HomeCategoryItemModel, somebodyOn } from '#wire';
import { Networking } from '../calls';

/** A character or a story that somebody made. */
export type Work = HomeCategoryItemModel;

/**
 * A missing `type` counts as a story as well as 0. These are not the numbers of `workTypes`, where
 * a story is 2.
 */
export const isStory = ({ type }: Work) => !type;

const linkOn = (work: Work) => [isStory(work) ? 'story' : 'character', somebodyOn(work)] as const;
export const opens = (work: Work) => leadsTo(...linkOn(work));
export const openWork = (work: Work) => openLink(...linkOn(work));

/** As the server numbers them. */
export const workTypes = { character: 1, story: 2 };
export type WorkKind = keyof typeof workTypes;

export const worksBy = (targetUid: string, kind: WorkKind) =>
  new PagedList<Work>({
    id: ({ objectId }) => objectId,
    async load(page) {
      // Without an id the list ends empty and the server is not asked.
      if (!targetUid) return { items: [], more: false };
      const { success, data } = await Networking.postCreatorWorkList({ targetUid, workType: workTypes[kind], page });
      return success ? { items: data.workData, more: true } : undefined;
    },
  });
