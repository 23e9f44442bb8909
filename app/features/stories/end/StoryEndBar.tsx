/*
 * Draws the bar at the end of a story, with up to two ways onward: the next story, and a chat with
 * a character. Each button appears only if the model has something for it, and each reports the
 * click before it navigates. The business model must be there already, as the roles are read from
 * it without a check.
 */
import { observer } from 'mobx-react-lite';
import { openChat } from '#/features/chat';
import { Avatar, Button, Tap } from '#/kit';
import { openStory } from '../openStory';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import type { WechatRoundModel } from '../WechatRoundModel';

/** Where one goes from the end of a story: to another, or to somebody whom one has met in it. */
export const StoryEndBar = observer(({ model }: { model: WechatRoundModel }) => {
  // The end model exists only once the story has finished. Until then the id falls back to an
  // empty string, which hides the button.
  const { nextStoryId: id = '', nextStoryCover: picture } = model.storyEndModel ?? {};
  // The first role not marked isOnlyHere, in the order of the list. If all of them are marked,
  // there is no chat button.
  const mainRole = model.businessModel!.roleList.find(({ isOnlyHere }) => !isOnlyHere);
  return (
    <div className="safe-bottom shrink-0 rounded-t-16 bg-black">
      <div className="flex items-center justify-center gap-14 px-25 py-14">
        {id && (
          <Button
            kind="outline"
            className="h-44! shrink-0 border-white/40 px-18 text-white"
            onClick={() => {
              SensorsUtil.reportReadCompleteClick('下一个故事');
              void openStory.replace({ id, picture });
            }}
          >
            {S.melvoNextStory}
          </Button>
        )}
        {mainRole && (
          <Tap
            className="flex h-44 min-w-0 flex-1 items-center justify-center gap-8 rounded-22 bg-main px-8 font-medium text-14 text-on-main"
            onClick={() => {
              // In the call below, background comes after the spread, so it overrides the role's
              // own and the chat is opened without one.
              SensorsUtil.reportReadCompleteClick('角色聊天');
              return openChat({ ...mainRole, background: undefined }, '阅读内容');
            }}
          >
            <Avatar src={mainRole.picture} className="size-32 rounded-16" />
            <span className="truncate">{S.melvoChatFreely}</span>
          </Tap>
        )}
      </div>
    </div>
  );
});
