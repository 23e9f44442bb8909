/*
 * Shows blocked characters, creators and stories behind tabs, each row with a button that lifts
 * the block. KindPages hands a kind to the render function, which uses it as the key of a list in
 * the model, so the kinds named here must be list fields there. After a successful unblock the
 * model refreshes that list.
 */
import { observer } from 'mobx-react-lite';
import { Button, EmptyView, PagedView } from '#/kit';
import { NoBlocked } from '#/kit/signs/EmptySigns';
import { useModel } from '#/nav';
import { BlockAccountsModel } from './BlockAccountsModel';
import { KindPages } from './KindPages';
import { PersonRow, RowPlaceholder } from './PersonRow';
import { S } from './texts';

/** Whom and what the user blocked, and the way back. */
export default observer(function BlockAccountsPage() {
  // A factory is passed, so rendering again doesn't by itself build new lists.
  const model = useModel(() => new BlockAccountsModel());
  return (
    <KindPages title={S.melvoBlockedAccounts} kinds={['character', 'creator', 'story']}>
      {kind => (
        <PagedView
          list={model[kind]}
          className="pt-8"
          placeholder={<RowPlaceholder />}
          empty={<EmptyView sign={<NoBlocked />} />}
        >
          {who => (
            <PersonRow key={who.id} who={who}>
              <Button size="small" kind="outline" onClick={() => model.unblock(who, kind)}>
                {S.melvoUnblock}
              </Button>
            </PersonRow>
          )}
        </PagedView>
      )}
    </KindPages>
  );
});
