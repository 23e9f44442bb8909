/*
 * Draws the people whom the user follows, or those who follow them, as rows with a follow button.
 * The parameter picks the side and stays with the model; on the following side two tabs switch
 * between characters and creators. Rows read the kind from the model, not from the person, to
 * decide whether a tap opens a chat.
 */
import { observer } from 'mobx-react-lite';
import { openChat } from '#/features/chat';
import { Avatar, FollowBtn, Page, PagedView, Shimmer, Tabs, Tap } from '#/kit';
import { type PageProps, useModel } from '#/nav';
import type { FollowItemModel } from '#wire';
import { CHARACTER, CREATOR, FollowModel } from './FollowModel';
import { S } from './texts';

const FollowPage = observer(({ param: type }: PageProps<'following' | 'follower'>) => {
  const model = useModel(() => new FollowModel(type));
  const { targetType } = model;
  // The kind as key makes a new PagedView for each tab, so nothing the view itself holds is
  // carried from one to the other.
  return (
    <Page title={type === 'following' ? S.melvoFollowing : S.melvoFollowers}>
      {type === 'following' && (
        <Tabs
          tabs={[
            { id: CHARACTER, title: S.melvoCharacters },
            { id: CREATOR, title: S.melvoCreators },
          ]}
          chosen={targetType}
          onChoose={chosen => model.changeFollowingType(chosen)}
          className="px-4"
        />
      )}
      <PagedView key={targetType} list={model.followList} className="pt-8" placeholder={<RowPlaceholder />}>
        {person => <FollowItemWidget key={person.followedId} model={model} person={person} />}
      </PagedView>
    </Page>
  );
});
export default FollowPage;

const FollowItemWidget = observer(({ model, person }: { model: FollowModel; person: FollowItemModel }) => {
  const { followedId: roleId, name: roleName, avatar, relationship } = person;
  // Shared by both branches below, so rows look alike whether or not they can be tapped.
  const face = (
    <>
      <Avatar src={avatar} className="size-48 rounded-12" />
      <span className="truncate font-medium text-15">{roleName}</span>
    </>
  );
  const look = 'flex min-w-0 flex-1 items-center gap-12';
  // An odd relationship counts as followed: 1 and 3 do, 0 and 2 don't. Followers have the creator
  // kind, so their rows open no chat.
  return (
    <div className="flex h-68 items-center gap-12 px-14">
      {model.targetType === CHARACTER ? (
        <Tap className={look} onClick={() => openChat({ roleId, roleName, avatar, background: avatar })}>
          {face}
        </Tap>
      ) : (
        <div className={look}>{face}</div>
      )}
      <FollowBtn following={relationship % 2 === 1} onFollow={follow => model.follow(person, follow)} />
    </div>
  );
});

/**
 * Same height and picture size as a real row, so nothing shifts when the people arrive.
 */
const RowPlaceholder = () => (
  <div className="flex h-68 items-center gap-12 px-14">
    <Shimmer className="size-48 rounded-12" />
    <Shimmer className="h-14 w-140 rounded-4" />
  </div>
);
