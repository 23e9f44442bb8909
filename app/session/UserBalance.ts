import { action, observable } from 'mobx';
import { CSpKeys, CSpUtil } from '#/device';
import { Networking } from '#/net';
import { UserBalanceResponse } from '#wire';
import { said } from './said';

export type PodState = 'pending' | 'loading' | 'ready' | 'error';

/** The user's coins and everything counted with them. `podState` tells how its last load went. */
export const userBalance = observable({ ...UserBalanceResponse.blank, podState: 'pending' as PodState });

const KEY = 'balance_';

/** Takes what an answer says; what it doesn't name stays. */
export const updateBalance = action((answer: object) => {
  Object.assign(userBalance, UserBalanceResponse.read({ ...UserBalanceResponse.write(userBalance), ...said(answer) }));
  CSpUtil.setInt(CSpKeys.own(KEY), userBalance.balance);
  if ('auto_play' in answer) CSpUtil.setString(CSpKeys.own('kAutoPlayAudioKey_'), userBalance.autoPlay ? '1' : '0');
});

/** Begins anew for whoever is signed in now, with the coins seen last. */
export const resetBalance = action(() => {
  const balance = CSpUtil.getInt(CSpKeys.own(KEY));
  Object.assign(userBalance, UserBalanceResponse.blank, { balance, podState: 'pending' });
});

const setState = action((podState: PodState) => {
  userBalance.podState = podState;
});

/** Asks the server again. The numbers seen last stay when it fails. */
export async function refreshBalance() {
  const { uid } = CSpKeys;
  setState('loading');
  const { success } = await Networking.postUserBalance();
  if (uid === CSpKeys.uid) setState(success ? 'ready' : 'error');
}
