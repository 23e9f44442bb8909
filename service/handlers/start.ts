/*
 * Answers the questions of the app's start, mostly with fixed values. Those in `openHandlers` use
 * neither user nor database; those in `handlers` belong to a signed-in user, which `setFcmToken`
 * needs to store the device's token under the right `uid`.
 */
import { handlers, openHandlers } from '../core/handlers';
import { setSetting } from '../store/settings';
import { FOR_YOU, interests } from './interests';

/** What the app asks before anybody sees a page. */
export const startHandlers = [
  ...openHandlers({
    getConfigInit: () => ({
      checkMode: false,
      isFirstRead: false,
      typeList: [
        { typeId: FOR_YOU, typeName: 'For You' },
        ...interests.map(({ id, name }) => ({ typeId: id, typeName: name })),
      ],
      adManagement: {},
      adUnit: {},
    }),
    // Nobody sells advertising here.
    postAdAb: () => ({ rewardAb: 'A', isShowInsertAds: false }),
    abTestDeeplinkFirstly: () => ({ deepLinkAb: 'A' }),
    // Ids are text here but numbers in `typeList` above. The home page compares the user's stored
    // interests as text too.
    getInterestTags: () => ({ interestTags: interests.map(({ id, name }) => ({ id: String(id), name })) }),
    getPreferenceList: () => [
      { value: '1', label: 'Man' },
      { value: '2', label: 'Woman' },
      { value: '3', label: 'Everyone' },
    ],
  }),
  ...handlers({
    // No pop-up has a page yet.
    postHomePagePopUps: () => [],
    setFcmToken({ db, user, params }) {
      setSetting(db, user.uid, 'device_token', params.deviceToken);
    },
  }),
];
