// The calls of the newer screens, by the client that makes them. Several share an address with a call in `endpoints`.
import { get, post, reads } from './endpoint';
import { account } from './endpoints/account';
import { type Field, int, list, record, text, words } from './fields';
import { CardResponse } from './records/card';
import { ChatHistoryItem } from './records/chat';
import { CheckCharacterImageDualCostResponse, CreateDataResponse, GeneratedImageItem } from './records/creation';
import { CollectionResponse, UserActivityResponse } from './records/discover';
import { ChatActivityItemModel, ChatActivityRole } from './records/event-chat';
import { UserBalanceResponse } from './records/user';

/** The server answers a list, of which one is asked for. */
const firstCard: Field<typeof CardResponse.blank> = {
  ...CardResponse,
  // An array is cut down to its first element and whatever follows is dropped: of `[a, b]` only
  // `a` is read. An empty array hands `undefined` on to `CardResponse.read`, and a value that
  // isn't an array goes there as it is.
  read: value => CardResponse.read(Array.isArray(value) ? value[0] : value),
  // Wraps the card in a list of one, so that what is written has the shape `read` unwraps.
  write: card => [CardResponse.write(card)],
};

/**
 * `getUserInfo` and `signIn` are the same objects as in `account`, so a change there shows here
 * too. The parameters declared here are plain fields without a rule: `writeParams` leaves none out
 * and sends null for one that is missing. Calls without `reads`, such as `drawCards` or `chat`,
 * keep the default `reads: false`; adding it would mark them as fit to be sent again after a
 * failure.
 */
export const clients = {
  userApiClient: {
    getUserInfo: account.getUserProfile,
    getUserBalance: get('/user/center/userBalance', {}, UserBalanceResponse, reads),
    signIn: account.login,
  },
  /** The chat of an event, round by round. */
  hweenApiClient: {
    chatHistory: post(
      '/base/hween/chatHistory',
      { page: int, pageSize: int, roleId: text },
      list(ChatHistoryItem),
      reads,
    ),
    roleDetail: post('/base/hween/roleDetail', { roleId: text }, ChatActivityRole, reads),
    reChallenge: post('/base/hween/againChallenge', { roleId: text }, ChatHistoryItem),
    chat: post('/base/hween/chat', { roleId: text, message: words }, ChatActivityItemModel),
  },
  createCharacterApiClient: {
    getCreateData: get('/admin/character/getCreateData', { sex: text }, CreateDataResponse, reads),
    checkCharacterImageDualCost: get(
      '/admin/character/checkCharacterImageDualCost',
      {},
      CheckCharacterImageDualCostResponse,
      reads,
    ),
    postCreateCharacterImageDual: post(
      '/admin/character/createCharacterImageDual',
      { style: text, sex: text, imagePrompt: words },
      record({ imageList: list(GeneratedImageItem) }),
    ),
  },
  cardApiClient: {
    drawCards: post('/base/cards/drawCards', { count: int, type: text }, firstCard),
  },
  activityApiClient: {
    getActivities: get('/base/Activity/index', {}, UserActivityResponse, reads),
    getCollectionDetail: get('/base/BookCharacter/list', { bookId: text }, CollectionResponse, reads),
  },
};
