/*
 * Draws a notice in one of two forms, chosen by whether it has an image. Both lead through `open`,
 * which reports the tap and then calls `onTap`; the caller closes the dialog with a yes there and
 * follows the notice's link.
 */
import { Megaphone } from 'lucide-react';
import { Button, Picture, Tap } from '#/kit';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import { CloseBelow } from './CloseBelow';

/** What we tell all users: a text on a card, or a picture that says it all. */
export function OfficialNotice({ content, image, onTap }: { content: string; image: string; onTap: () => void }) {
  const open = () => {
    SensorsUtil.reportOfficialNoticeDialogClick();
    onTap();
  };
  // An image wins over the text, which then serves as its description. The cross below closes
  // without `onTap`, so no link is followed.
  if (image)
    return (
      <div className="flex flex-col items-center">
        <Tap className="block" onClick={open}>
          <Picture src={image} alt={content} className="h-408 w-340 rounded-20" />
        </Tap>
        <CloseBelow />
      </div>
    );
  // No cross here: the way on is the Ok button. A long text scrolls inside the card, whose height
  // is limited, while the button keeps its size.
  return (
    // The sign looks out above the card.
    <div className="pt-50">
      <section className="relative flex max-h-520 w-300 flex-col items-center rounded-16 bg-linear-to-b from-[#ffee8b] to-[#fff9e3] pt-20 pb-35 text-black">
        <span className="absolute end-16 -top-46 grid size-84 -rotate-8 place-items-center rounded-42 border-4 border-[#fff9e3] bg-[#1c1d20] text-[#fce248]">
          <Megaphone className="size-42 rtl:-scale-x-100" strokeWidth={1.8} />
        </span>
        <h2 className="w-full ps-20 pe-108 font-semibold text-18 leading-27">{S.officialNotice}:</h2>
        <p className="mt-16 mb-20 min-h-0 w-full overflow-y-auto px-20 text-13 leading-20">{content}</p>
        <Button className="h-46 min-w-160 shrink-0 text-14" onClick={open}>
          {S.Ok}
        </Button>
      </section>
    </div>
  );
}
