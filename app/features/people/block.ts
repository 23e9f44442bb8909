import { HomeReloadTabsEvent, MessagePageRefreshEvent, RefreshMineEvent } from '#/events';
import { loading, toast } from '#/kit';
import { nav } from '#/nav';
import { type Somebody, type TargetKind, targetTypes } from '#wire';
import { Networking } from './calls';
import { showBlockAlert } from './showBlockAlert';
import { S } from './texts';

/** Asks, and then keeps somebody out of the user's sight: their pages close, every list loses them. */
export async function block(who: Somebody, kind: TargetKind = 'character') {
  if (!(await showBlockAlert(who))) return;
  const asked = Networking.postBlockUser({ targetId: who.id, targetType: targetTypes[kind] });
  const { success, msg } = await loading(asked);
  toast(success ? S.blockSuccess : msg);
  if (!success) return;
  nav.closeAll();
  reloadLists();
}

/** Answers whether they may be met again. */
export async function unblock({ id: targetId }: Somebody) {
  const { success, msg } = await loading(Networking.postUnBlockUser({ targetId }));
  if (success) reloadLists();
  else toast(msg);
  return success;
}

function reloadLists() {
  for (const event of [HomeReloadTabsEvent, MessagePageRefreshEvent, RefreshMineEvent]) new event().fire();
}
