import { type Read, record, text } from '../fields';

/** Coins that came or went. */
export const TransactionDetailItemModel = record({
  billId: text,
  billDesc: text,
  billDate: text,
  /** With its sign, ready to show. */
  billDiamond: text,
});
export type TransactionDetailItemModel = Read<typeof TransactionDetailItemModel>;
