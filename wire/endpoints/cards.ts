// Cards of characters to draw and collect, and blind boxes.
import { byDefault, fixed, newer, post, reads, whenPresent } from '../endpoint';
import { anything, bit, either, type Field, int, list, maybe, named, record, text } from '../fields';
import { CardResponse } from '../records/cards';

/** The server answers a list, of which one is asked for. */
const firstCard: Field<typeof CardResponse.blank> = {
  ...CardResponse,
  read: value => CardResponse.read(Array.isArray(value) ? value[0] : value),
  write: card => [CardResponse.write(card)],
};

const lowerCase: Field<string> = { ...text, write: value => value.toLowerCase() };

export const cards = {
  /** `type` is "pool" for a draw from all cards. Ten cards drawn in a row share a `tenTimesId`. */
  getDrawCardsInfoList: post(
    '/base/cards/drawCards',
    {
      count: fixed(int, 1),
      roleId: whenPresent(text),
      type: whenPresent(text),
      tenTimesId: whenPresent(named('tenTimesId', text)),
      isTenTimes: whenPresent(named('isTenTimes', bit)),
    },
    list(CardResponse),
    { often: true },
  ),
  getGalleryInfoList: post('/base/cards/gallery', { roleId: text }, list(CardResponse), reads),
  cardDialogLikeOrDislike: post('/base/cards/cardJudge', {
    roleId: text,
    like: named('judge_type', either(1, 2)),
    cardId: text,
  }),
  postPlayCard: post('/base/cards/play', { roleId: text, cardId: text }),
  /** An outfit can be one too: then `source` is "cloth". */
  cardSetRoleBackground: post('/base/cards/setChatBackground', {
    roleId: text,
    cardId: text,
    background: text,
    actionType: int,
    source: byDefault(text, ''),
  }),
  getGalleryPoolInfoRoleList: post('/base/cards/myGallery', { pageSize: fixed(int, 20), page: int }, anything, reads),
  boxUserActivityStatus: post('/base/role_activity/userActivityStatus', {}, anything, reads),
  boxDrawRole: post('/base/role_activity/drawRole', { category: whenPresent(lowerCase) }),
  boxDrawRoleRecordList: post(
    '/base/role_activity/drawRoleRecord',
    { category: fixed(anything, null), pageSize: fixed(int, 10) },
    anything,
    reads,
  ),
  getBoxGetRoleList: post(
    '/base/role_activity/getRoleList',
    { category: text, pageSize: fixed(int, 10) },
    anything,
    reads,
  ),
  boxGetCoinBalance: post('/base/role_activity/coinBalance', {}, record({ diamondsBalance: maybe(int) }), reads),
  /** The same for the newer screens. */
  drawCards: post('/base/cards/drawCards', { count: int, type: text }, firstCard, newer),
};
