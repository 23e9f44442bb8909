/*
 * Brings a film to the screen in a fixed order: coins still owed, consent, loading, then the page.
 * Coins owed from an earlier film are claimed without a new film, but a caller's own `reward`
 * passes that step by.
 */
import { AppKeyStore, CSpKeys, CSpUtil, loadFilm } from '#/device';
import { ask, loading, toast } from '#/kit';
import { page } from '#/nav';
import { userInfoManager } from '#/session';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import { claim, isOwed } from './claim';
import type { FilmParam } from './FilmPage';

const SEEN_LAST = 'filmSeenLast_';
const openFilm = page<FilmParam>(() => import('./FilmPage'));

export async function showFilm(reward = claim) {
  // A film was watched whose coins got lost on their way.
  if (reward === claim && isOwed()) return claim();
  // A stored 'no' is an answer too: the film still comes, but no story is remembered or sent along
  // as `after`. Just an empty answer ends here.
  const consent = AppKeyStore.adConsent.get('') || (await askForConsent());
  if (!consent) return;
  const key = CSpKeys.own(SEEN_LAST);
  const film = await loading(
    loadFilm({
      after: consent === 'yes' ? CSpUtil.getString(key) : '',
      underAge: userInfoManager.userInfoModel.age === '14-17',
    }),
    S.rewardAdReminder,
  );
  SensorsUtil.reportAdStatus(film ? 'loadSuccess' : 'loadFail');
  if (!film) return toast(S.NoAds);
  // Written before the page opens, so a film that is closed early counts as seen as well.
  if (consent === 'yes') CSpUtil.setString(key, film.story);
  await openFilm({ film, reward });
}

/** Whoever leaves the question open is asked again before the next film. */
async function askForConsent() {
  const answer = await ask({
    title: S.FilmConsentTitle,
    message: S.FilmConsent,
    confirmText: S.Allow,
    cancelText: S.DontAllow,
  });
  if (!answer) return '';
  const consent = answer.confirmed ? 'yes' : 'no';
  AppKeyStore.adConsent.put(consent);
  return consent;
}
