import { openSheet, Tap } from '#/kit';
import { userInfoManager } from '#/session';
import { Networking } from './calls';
import { S } from './texts';

/** Asks, and signs out at once: nobody stays signed in because the network is down. The server hears of it beside. */
export async function showLogoutSheet() {
  const sure = await openSheet<boolean>(close => (
    <div className="text-center">
      <p className="text-balance px-24 pt-20 pb-20 font-medium text-18">{S.melvoAreYouSureYouWantToLogOut}</p>
      <Tap className="h-62 w-full border-fill border-b font-medium text-16 text-danger" onClick={() => close(true)}>
        {S.melvoLogOut}
      </Tap>
      <Tap className="h-62 w-full text-16" onClick={() => close()}>
        {S.melvoCancel}
      </Tap>
    </div>
  ));
  if (!sure) return;
  void Networking.logout();
  userInfoManager.signOut();
}
