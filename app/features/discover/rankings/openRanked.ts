import { openLink } from '#/features/links';
import type { Somebody } from '#wire';
import { SensorsUtil } from '../reports';

/** Opens the chat with somebody at a place, counted from 0. */
export function openRanked(page: 'HomeRankListPage' | 'HomeRankNewPage', who: Somebody, index: number) {
  SensorsUtil.reportMelvoPageParmarsClick(page, { btn_name: 'item', index, characterId: who.id });
  return openLink('character', who);
}
