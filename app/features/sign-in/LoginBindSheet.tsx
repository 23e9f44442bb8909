/*
 * Shows the account found at the provider above the one in use, and answers 'other' or 'current'
 * for the row that was tapped. The sheet itself changes nothing: its caller turns the answer into
 * the uid that stays and does the binding.
 */
import { Avatar, Button, openSheet } from '#/kit';
import { userInfoManager } from '#/session';
import { SheetPanel } from './SheetPanel';
import { S } from './texts';

interface Account {
  avatar: string;
  alias: string;
}

/** Asks which of two accounts stays; no answer keeps both as they are. */
export const showLoginBindSheet = (other: Account) =>
  openSheet<'other' | 'current'>(
    close => (
      <SheetPanel onClose={close}>
        <h2 className="text-balance text-center font-medium text-18">{S.pleaseSelectTheAccountToLogIn}</h2>
        <p className="pt-12 text-center text-14 text-danger">{S.theOtherAccountWillBeDeleted}</p>
        <AccountRow {...other} onChoose={() => close('other')} />
        <AccountRow
          avatar={userInfoManager.userInfoModel.avatar}
          alias={S.currentAccount}
          onChoose={() => close('current')}
        />
        <div className="h-34" />
      </SheetPanel>
    ),
    { bare: true },
  );

/**
 * The row carries the handler, so a tap beside the button chooses too. The button is given none of
 * its own; with one, a single tap could choose twice.
 */
function AccountRow({ avatar, alias, onChoose }: Account & { onChoose: () => void }) {
  return (
    <div className="mt-18 flex h-64 items-center gap-8 rounded-12 bg-control px-12" onClick={onChoose}>
      <Avatar src={avatar} className="size-40 rounded-20" />
      <span className="min-w-0 flex-1 truncate font-medium text-15 text-ink/70">{alias}</span>
      <Button size="small" className="h-32 font-semibold">
        {S.loginAndBind}
      </Button>
    </div>
  );
}
