/*
 * Shows either the followers or the people the user follows, as param decides. Both ways draw on
 * one FollowModel and share the same row list, in which a row can open its person and carries a
 * follow button.
 */
import { observer } from 'mobx-react-lite';
import { leadsTo, openLink } from '#/features/links';
import { Page, type PagedList, PagedView } from '#/kit';
import { type PageProps, useModel } from '#/nav';
import type { FollowItemModel } from '#wire';
import { FollowBtn } from './FollowBtn';
import { FollowModel } from './FollowModel';
import { KindPages } from './KindPages';
import { PersonRow, RowPlaceholder } from './PersonRow';
import { S } from './texts';

/** Whom the user follows, or who follows them. */
export default observer(function FollowPage({ param }: PageProps<'following' | 'follower'>) {
  const model = useModel(() => new FollowModel());
  // Followers come as a single list without tabs, and each of them is treated as a creator when
  // opened or followed.
  if (param === 'follower')
    return (
      <Page title={S.melvoFollowers}>
        <People list={model.followers} kind="creator" />
      </Page>
    );
  return (
    <KindPages title={S.melvoFollowing} kinds={['character', 'creator']}>
      {kind => <People list={model[kind]} kind={kind} />}
    </KindPages>
  );
});

/**
 * An odd relationship counts as following: 1 and 3 do, 0 and 2 don't. Where leadsTo finds no way,
 * onTap stays undefined and the row can't be tapped.
 */
const People = ({ list, kind }: { list: PagedList<FollowItemModel>; kind: 'character' | 'creator' }) => (
  <PagedView list={list} className="pt-8" placeholder={<RowPlaceholder />}>
    {who => (
      <PersonRow key={who.id} who={who} onTap={leadsTo(kind, who) ? () => openLink(kind, who) : undefined}>
        <FollowBtn who={who} kind={kind} following={who.relationship % 2 === 1} />
      </PersonRow>
    )}
  </PagedView>
);
