import { answers, type Feature } from '../feature';

export const notices: Feature = {
  answers: answers({
    // No pop-up has a page yet.
    postHomePagePopUps: () => [],
  }),
};
