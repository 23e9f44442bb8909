import { isForAdults, isMinor } from '../../store/characters';
import { interests, tabs } from '../../store/interests';
import { prices } from '../../store/prices';
import { setSetting } from '../../store/settings';
import { answers, openAnswers } from '../feature';

/** What the app asks before anybody sees a page. */
export const startAnswers = [
  ...openAnswers({
    getConfigInit: ({ user, language }) => ({
      checkMode: false,
      isFirstRead: false,
      typeList: tabs
        .filter(({ title }) => !isMinor(user) || !isForAdults([title.en]))
        .map(({ id, title }) => ({ typeId: id, typeName: title[language] })),
      characterCreateImgPrice: prices.characterPicture.coins,
      storyCreateImgPrice: prices.storyPicture.coins,
      adManagement: {},
      adUnit: {},
    }),
    // Nobody sells advertising here.
    postAdAb: () => ({ rewardAb: 'A', isShowInsertAds: false }),
    abTestDeeplinkFirstly: () => ({ deepLinkAb: 'A' }),
    getInterestTags: ({ language }) => ({
      interestTags: interests.map(({ id, title }) => ({ id: String(id), name: title[language] })),
    }),
    getPreferenceList: () => [
      { value: '1', label: 'Man' },
      { value: '2', label: 'Woman' },
      { value: '3', label: 'Everyone' },
    ],
  }),
  ...answers({
    // No pop-up has a page yet.
    postHomePagePopUps: () => [],
    setFcmToken({ db, user, params }) {
      setSetting(db, user.uid, 'device_token', params.deviceToken);
    },
  }),
];
