/*
 * Lists what is lost with the account and, on the button, has the server delete it before anything
 * on the device is cleared.
 */
import { observer } from 'mobx-react-lite';
import { Button, loading, Page, toast } from '#/kit';
import { forgetUser, userInfoManager } from '#/session';
import { Networking } from './calls';
import { S } from './texts';

/**
 * The order matters. `uid` is read first, because it is needed after `signOut` to forget that
 * user's data. A refused deletion returns early with the server's message, so the user stays
 * signed in and keeps everything. Only after success does the session end and `forgetUser` run.
 */
async function deleteAccount() {
  const { uid } = userInfoManager.userInfoModel;
  const { success, msg } = await loading(Networking.deleteAccount(), S.melvoDeleting);
  if (!success) return toast(msg);
  userInfoManager.signOut();
  await forgetUser(uid);
}

/** Says what it means to delete the account, and deletes it. */
const DeleteAccountPage = observer(() => (
  <Page
    title={S.melvoDeleteAccount}
    bottom={
      <div className="px-20 py-10">
        <Button kind="danger" className="w-full" onClick={deleteAccount}>
          {S.melvoDelete}
        </Button>
      </div>
    }
  >
    <div className="px-20 pt-20 pb-24">
      <h2 className="font-medium text-16">{S.RiskReminderForAccountDeactivation}</h2>
      <p className="pt-12 pb-8 text-14 text-ink-faint">{S.PayAttentionToPoints}</p>
      <ul className="text-14">
        {[
          S.CannotBeRecoveredAfterDeactivation,
          S.YouWillNoLongerBeAbleToLogin,
          S.YourPersonalInformationAndAllDataWillBeDeletedAndCannotBeRetrieved,
          S.AllContentWillBeWipedOut,
        ].map(tip => (
          <li key={tip} className="flex gap-10 border-fill border-b py-12 last:border-none">
            <span className="mt-8 size-6 shrink-0 rounded-3 bg-main" />
            {tip}
          </li>
        ))}
      </ul>
    </div>
  </Page>
));
export default DeleteAccountPage;
