/*
 * Answers what the app asks at its start. The handlers under openAnswers may run before there is a
 * user, while those under answers rely on one. getConfigInit brings tabs, prices, the greeting and
 * film offers together in one answer.
 */
import { uploadRight } from '../../files/bucket';
import { isForAdults } from '../../store/characters';
import { filmOffers } from '../../store/films';
import { interests, tabs } from '../../store/interests';
import { isMinor } from '../../store/meeting';
import { prices } from '../../store/prices';
import { setSetting } from '../../store/settings';
import { answers, openAnswers } from '../feature';
import { greetingFor } from './greeting';

/** What the app asks before anybody sees a page. */
export const startAnswers = [
  ...openAnswers({
    // The user may be undefined here, hence user?.uid further down. Whether a tab is for adults is
    // judged by its English title, though the app is sent the title in the user's language.
    getConfigInit: ({ db, user, language }) => ({
      checkMode: false,
      isFirstRead: false,
      typeList: tabs
        .filter(({ title }) => !isMinor(user) || !isForAdults([title.en]))
        .map(({ id, title }) => ({ typeId: id, typeName: title[language] })),
      characterCreateImgPrice: prices.characterPicture.coins,
      storyCreateImgPrice: prices.storyPicture.coins,
      screenBanner: greetingFor(db, user),
      rewardAdDialogConfig: filmOffers(db, user?.uid),
      adManagement: {},
      adUnit: {},
    }),
    // A film shows only to whoever asks for one.
    postAdAb: () => ({ rewardAb: 'A', isShowInsertAds: false }),
    abTestDeeplinkFirstly: () => ({ deepLinkAb: 'A' }),
    // Unlike the tabs, interests for adults aren't left out but marked, so the app gets the same
    // list whoever asks.
    getInterestTags: ({ language }) => ({
      interestTags: interests.map(({ id, title }) => ({
        id: String(id),
        name: title[language],
        forAdults: isForAdults([title.en]),
      })),
    }),
  }),
  ...answers({
    postTencentConfig: async ({ db, uploads, user, language }) => ({
      config: await uploadRight(db, uploads, user.uid, language),
    }),
    setFcmToken({ db, user, params }) {
      setSetting(db, user.uid, 'device_token', params.deviceToken);
    },
  }),
];
