/*
 * Opens the sheet that ties the account in use to a Google one, and sees it through: the user
 * chooses an account, the service tells whose it is, and then it is bound at once or a second
 * sheet asks which of the two stays.
 */
import { loading, openSheet } from '#/kit';
import { userInfoManager } from '#/session';
import { GoogleButton } from './GoogleButton';
import { showLoginBindSheet } from './LoginBindSheet';
import { LoginModel } from './LoginModel';
import { PolicyLine } from './PolicyLine';
import { SensorsUtil } from './reports';
import { SheetPanel } from './SheetPanel';
import { ThirdLoginManager } from './ThirdLoginManager';
import { S } from './texts';

export function showLoginSheet() {
  SensorsUtil.reportLoginDialogShow();
  return openSheet(close => <Entries close={close} />, { bare: true });
}

function Entries({ close }: { close: () => void }) {
  return (
    <SheetPanel onClose={close}>
      <div className="flex flex-col items-center">
        <h2 className="pb-40 text-center font-bold text-24 text-main">{welcome()}</h2>
        <GoogleButton onClick={() => freeLoginCheckBindAndLogin(close)} />
        <PolicyLine className="pt-25 pb-12" />
      </div>
    </SheetPanel>
  );
}

/** Some languages say where the name belongs. */
const welcome = () => (S.welcomeTo.includes('~') ? S.welcomeTo.replace('~', 'Melvo') : `${S.welcomeTo} Melvo`);

/** Ties the account in use to a chosen one. When that one exists already, the user says which of the two stays. */
async function freeLoginCheckBindAndLogin(closeSheet: () => void) {
  const account = await ThirdLoginManager.googleLogin();
  const owner = account && (await loading(LoginModel.ownerOf(account)));
  // Stops when no account was chosen and when the lookup failed. An owner without `other` passes:
  // that account is new.
  if (!owner) return;
  // Taken before the binding, which signs in again and can put another uid in its place.
  const { uid } = userInfoManager.userInfoModel;
  // Nobody has to choose here, so the uid in use stays. The sheet closes only on success; after a
  // failure it is still there for another try.
  if (!owner.other) {
    if (await loading(LoginModel.bind(account, uid))) closeSheet();
    return;
  }
  closeSheet();
  const choice = await showLoginBindSheet(owner.other);
  // 'other' keeps the uid that was found and gives up the one in use, 'current' does the reverse.
  // Without a choice nothing is sent.
  if (choice) await loading(LoginModel.bind(account, choice === 'other' ? owner.other.uid : uid));
}
