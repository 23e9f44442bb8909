/*
 * Lays out the account tab and makes the MineModel that its parts share. Introduction and counters
 * come from that model's profile, while name, picture, number and balance come from the session
 * and don't wait for it. `useShown` watches the outermost element and tells the model when it is
 * in sight, which makes the model ask for the profile again.
 */
import { ChevronRight, Copy, Settings } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { InviteRow, openTasks } from '#/features/coins';
import { OwnCharactersPart } from '#/features/create-character';
import { WatchedPart } from '#/features/dramas';
import { openSettings } from '#/features/settings';
import { LoginSheet } from '#/features/sign-in';
import { Avatar, Button, Coin, clipboardCopy, IconButton, loading, Tap, toast } from '#/kit';
import { page, useModel } from '#/nav';
import { userBalance, userInfoManager } from '#/session';
import { formatNumberManual1 } from '#/texts';
import type { MineBaseInfoModel } from '#wire';
import { MineCounters } from './MineCounters';
import { MineModel } from './MineModel';
import './mine.css';
import { S } from './texts';

/**
 * The import runs inside a function, so the page's code is loaded when it is needed and not along
 * with this tab.
 */
const openTransactionDetails = page(() => import('./TransactionDetailPage'));
/**
 * Takes the profile as its parameter, which is why `edit` below must have one before it opens the
 * page.
 */
const openProfile = page<MineBaseInfoModel>(() => import('./ProfilePage'));

/** The tab of the user's own account. */
const MinePage = observer(() => {
  const mine = useModel(() => new MineModel());
  // Inside this component the name `page` means the element's ref and hides the function imported
  // from nav.
  const page = useShown(mine);
  // Undefined until the profile is there, and possibly empty afterwards; in both cases no
  // paragraph is drawn.
  const introduction = mine.profile?.introduction;
  return (
    <div ref={page} className="mine safe-top h-full overflow-y-auto overscroll-contain px-14">
      <div className="relative z-1 -me-8 flex h-48 items-center justify-end">
        <IconButton
          label={S.melvoSettings}
          onClick={() => {
            mine.reportClick('setting_click');
            return openSettings();
          }}
        >
          <Settings className="size-24" strokeWidth={1.8} />
        </IconButton>
      </div>
      <UserRow mine={mine} />
      {introduction && (
        <p className="mt-12 line-clamp-3 whitespace-pre-line text-12 text-ink-soft leading-19">{introduction}</p>
      )}
      <MineCounters mine={mine} />
      <Wallet />
      <InviteRow instead={<div className="mt-12 h-64" />} />
      {userInfoManager.showLoginInSetting && <KeepAccount />}
      <OwnCharactersPart />
      <WatchedPart />
      <div className="h-24" />
    </div>
  );
});
export default MinePage;

/** Everything in it opens the profile, but for the number, which is copied. */
const UserRow = observer(({ mine }: { mine: MineModel }) => {
  // `userAccount` is the number to show; while it is empty, `uid` takes its place. The tap below
  // copies by the same rule, so what is copied is what is seen.
  const { avatar, alias, userAccount, uid } = userInfoManager.userInfoModel;
  const edit = async () => {
    // Comes first, so the tap is reported even if no profile can be had.
    mine.reportEdit();
    // A known profile opens at once. Otherwise it is asked for again behind a loading sign, and
    // `requestData` answers undefined if there still is none.
    const profile = mine.profile ?? (await loading(mine.requestData()));
    // The editor measures changes against the profile it was opened with, so without one it stays
    // closed.
    if (!profile) return toast(S.NetworkConnectionFailure);
    await openProfile(profile);
  };
  // The last Tap is laid over the whole row and takes the taps for the profile. The one with the
  // number lies above it by its `z-1`. They are siblings, not nested, so copying the number
  // doesn't open the profile too.
  return (
    <div className="relative flex items-center gap-14">
      <Avatar src={avatar} className="size-68 rounded-24" />
      <div className="min-w-0 flex-1">
        <h1 className="line-clamp-2 font-semibold text-20 leading-26">{alias}</h1>
        <Tap
          className="finger z-1 -ms-6 flex h-24 items-center gap-6 px-6 text-12 text-ink-soft"
          onClick={() => clipboardCopy(userAccount || uid)}
        >
          UID: {userAccount || uid}
          <Copy aria-label={S.copy} className="size-12" />
        </Tap>
      </div>
      <ChevronRight className="size-20 shrink-0 text-ink-faint rtl:-scale-x-100" />
      <Tap aria-label={S.Profile} className="absolute -inset-8 rounded-24 active:bg-fill" onClick={edit} />
    </div>
  );
});

/** What there is, where it went, and the way to more. */
const Wallet = observer(() => (
  <section className="mt-20 flex h-64 items-center rounded-16 bg-surface pe-12">
    <Tap
      className="flex h-full min-w-0 flex-1 items-center gap-10 rounded-16 px-16 text-start"
      onClick={() => openTransactionDetails()}
    >
      <Coin className="size-28" />
      <span className="truncate text-14">{S.melvoWallet}</span>
      <span className="font-semibold text-20">{formatNumberManual1(userBalance.balance)}</span>
      <ChevronRight className="size-16 shrink-0 text-ink-faint rtl:-scale-x-100" />
    </Tap>
    <Button size="medium" className="px-16" onClick={() => openTasks()}>
      {S.earnCoins}
    </Button>
  </section>
));

/** For whoever never chose a way to sign in. */
const KeepAccount = observer(() => (
  <section className="mt-12 rounded-16 bg-surface p-16">
    <h2 className="font-semibold text-16">{S.KeepYourAccount}</h2>
    <p className="pt-4 pb-14 text-12 text-ink-soft leading-18">{S.KeepYourAccountText}</p>
    <Button size="medium" onClick={() => LoginSheet.show()}>
      {S.login}
    </Button>
  </section>
));

/** Tells the model when the page comes into sight and when it goes. */
function useShown(mine: MineModel) {
  // The ref has to be on an element that is there from the first render, because the effect reads
  // `page.current` without a check.
  const page = useRef<HTMLDivElement>(null);
  useEffect(() => {
    // The browser calls this once soon after `observe`, so the model hears the first state without
    // any scrolling. Several changes can arrive together, oldest first; the last one is how things
    // stand now. One visible pixel is enough to count as shown.
    const watch = new IntersectionObserver(seen => mine.setShown(seen.at(-1)!.isIntersecting));
    watch.observe(page.current!);
    // Without this the observer could go on calling a model whose page is gone.
    return () => watch.disconnect();
  }, [mine]);
  return page;
}
