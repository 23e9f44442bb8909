/*
 * Shows a picture message that opens large on a tap, or a notice in its place once it is reported.
 */
import { observer } from 'mobx-react-lite';
import { Picture, showImagePreview, Tap } from '#/kit';
import type { ChatItemModel } from '../ChatItemModel';
import { ChatImgLimitView } from './ChatImgLimitView';
import { ChatImageReportMsgView } from './Reported';

/** A picture from the character. */
export const ChatItemImageWidget = observer(({ item }: { item: ChatItemModel }) => {
  if (item.isReport) return <ChatImageReportMsgView />;
  // The cover comes after the picture in the same positioned box, so while it is there it lies on
  // top and takes the tap that would open the preview.
  return (
    <div className="relative h-192 w-120 rounded-10">
      <Tap className="block size-full" onClick={() => showImagePreview([item.imageUrl])}>
        <Picture src={item.imageUrl} position="top" className="size-full rounded-10" />
      </Tap>
      <ChatImgLimitView picture={item.imageUrl} />
    </div>
  );
});
