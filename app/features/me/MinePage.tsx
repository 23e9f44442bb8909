import { observer } from 'mobx-react-lite';
import { Avatar, Coin } from '#/kit';
import { userBalance, userInfoManager } from '#/session';
import { formatNumberManual1 } from '#/texts';

/** The tab of the user's own account. */
const MinePage = observer(() => {
  const { avatar, alias, uid } = userInfoManager.userInfoModel;
  return (
    <div className="safe-top h-full overflow-y-auto overscroll-contain px-16">
      <div className="flex items-center gap-14 pt-44">
        <Avatar src={avatar} className="size-68 rounded-24" />
        <div className="min-w-0">
          <h1 className="truncate text-18 font-semibold">{alias}</h1>
          <p className="text-12 text-ink-faint">UID: {uid}</p>
        </div>
      </div>
      <p className="mt-20 flex items-center gap-6 text-16">
        <Coin />
        {formatNumberManual1(userBalance.balance)}
      </p>
    </div>
  );
});
export default MinePage;
