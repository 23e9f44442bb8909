/*
 * Holds, in eight languages, the wordings that `pay` and the dialog about missing coins show. `S`
 * also answers for names that aren't listed here, such as `S.earnCoins`.
 */
import { textsOf } from '#/texts';

/**
 * A number in an array is the position of an argument: `S.CoinsMissing(100, 60)` says that this
 * costs 100 coins and that you have 60. A translation may move the numbers about, but 0 stays the
 * price and 1 the balance.
 */
export const S = textsOf({
  NotEnoughCoins: {
    en: 'Not enough coins',
    ar: 'عملاتك لا تكفي',
    es: 'Te faltan monedas',
    id: 'Koin tidak cukup',
    ja: 'コインが足りません',
    ko: '코인이 부족해요',
    pt: 'Faltam moedas',
    zh: '金幣不足',
  },
  CoinsMissing: {
    en: ['This costs ', 0, ' coins.\nYou have ', 1, '.'],
    ar: ['السعر: ', 0, '\nرصيدك: ', 1],
    es: ['Cuesta ', 0, ' monedas.\nTienes ', 1, '.'],
    id: ['Harganya ', 0, ' koin.\nAnda punya ', 1, '.'],
    ja: ['必要なコイン：', 0, '\n持っているコイン：', 1],
    ko: ['필요한 코인: ', 0, '\n가진 코인: ', 1],
    pt: ['Custa ', 0, ' moedas.\nVocê tem ', 1, '.'],
    zh: ['需要 ', 0, ' 枚金幣。\n您有 ', 1, ' 枚。'],
  },
  PaymentRunning: {
    en: 'Another payment is still on its way.',
    ar: 'ما زالت عملية دفع أخرى قيد التنفيذ.',
    es: 'Otro pago sigue en curso.',
    id: 'Pembayaran lain masih diproses.',
    ja: '別のお支払いを処理しています。',
    ko: '다른 결제를 처리하고 있어요.',
    pt: 'Outro pagamento ainda está em andamento.',
    zh: '另一筆付款仍在處理中。',
  },
  GotIt: {
    en: 'Got It',
    ar: 'فهمت',
    es: 'Entendido',
    id: 'Mengerti',
    ja: '了解',
    ko: '알겠어요',
    pt: 'Entendi',
    zh: '知道了',
  },
});
