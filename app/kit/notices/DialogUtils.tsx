/*
 * Turns a request for a notice into something drawn over the page. A centred one opens as a sheet;
 * the others go to `notices.show` inside a `SwipeAway`, and the `hide` they get there is shared by
 * tap, cross and swipe. Calling `hide` twice does no harm, since a notice that is already leaving
 * is passed over. No words are handed to `notices.show`, so the same notice asked for twice stands
 * there twice.
 */
import { X } from 'lucide-react';
import { S } from '#/texts';
import { Button, IconButton } from '../buttons/Button';
import { Tap } from '../buttons/Tap';
import { openSheet } from '../dialogs/Sheet';
import { Picture } from '../pictures/Picture';
import { notices } from './notices';
import { SwipeAway } from './SwipeAway';

export type DialogPosition = 'top' | 'bottom' | 'center';

export interface PositionedNotice {
  /** `top` shows picture, texts and a button; `bottom` and `center` show a background picture that can be tapped. */
  position: DialogPosition;
  image?: string;
  title?: string;
  subtitle?: string;
  background?: string;
  btName?: string;
  /**
   * For `top` and `bottom`: 3000 when left out, while 0 sets no timer, so the notice stays until
   * it is tapped, closed or swiped away.
   */
  milliseconds?: number;
  /** Without it a tap only puts the notice away, and there is no button. */
  onTap?: () => void;
}

export interface ChatTopNotice {
  content: string;
  icon?: string;
  /** A colour as the server writes it: "0x995D5A14", transparency first. */
  background?: string;
  /** A button closes it and tells. */
  onClose?: () => void;
  milliseconds?: number;
}

/** Notices that float over the page and leave it usable. They go by themselves or by a swipe. */
export const DialogUtils = {
  showDialogWithPosition({ position, onTap, btName = S.SayHello, milliseconds = 3000, ...notice }: PositionedNotice) {
    if (position === 'center') {
      const tapped = openSheet<boolean>(
        close => <Banner {...notice} className="mx-8 mb-8 h-330" onTap={() => close(true)} onClose={close} />,
        { bare: true, fixed: true, dim: 0 },
      );
      // A tap closes the sheet with true, and `onTap` runs only once that answer has come.
      void tapped.then(yes => yes && onTap?.());
      return;
    }
    // Both take the same `Look`, so one call below can draw either.
    const Content = position === 'top' ? Greeting : Banner;
    notices.show(
      position,
      hide => (
        <SwipeAway onGone={hide}>
          <Content
            {...notice}
            btName={onTap && btName}
            className="h-88"
            onTap={() => {
              onTap?.();
              hide();
            }}
            onClose={hide}
          />
        </SwipeAway>
      ),
      milliseconds,
    );
  },

  showDialogChatTopNotify({ content, icon, background, onClose, milliseconds = 3000 }: ChatTopNotice) {
    notices.show(
      'top',
      hide => (
        <SwipeAway onGone={hide}>
          <div
            className="mx-4 mt-12 flex h-68 items-center gap-8 rounded-12 border border-[#fff6] px-8 backdrop-blur-[20px]"
            style={{ backgroundColor: colorOf(background) }}
          >
            <Picture src={icon} position="top" className="size-32 shrink-0 rounded-8" />
            <p className="line-clamp-3 min-w-0 flex-1 text-12 font-medium leading-18">{content}</p>
            {onClose && (
              <IconButton
                label={S.Close}
                className="size-32"
                onClick={() => {
                  // Only this button calls `onClose`; a swipe or the end of the time takes the
                  // notice away without telling.
                  onClose();
                  hide();
                }}
              >
                <X className="size-18" />
              </IconButton>
            )}
          </div>
        </SwipeAway>
      ),
      milliseconds,
    );
  },
};

/** A colour written as transparency, red, green and blue in one number. */
function colorOf(text = '') {
  // `Number('')` is 0, which would pass as a colour without any opacity. The word makes NaN
  // instead, and that leads to the fallback colour below.
  const number = Number(text || 'none');
  // `>>> 0` keeps the number within 32 unsigned bits, so there is no minus sign and there are at
  // most eight digits. Padding brings back leading zeros: 0x0A5D5A14 is written as "a5d5a14" and
  // becomes "0a5d5a14".
  const hex = (Number.isInteger(number) ? number >>> 0 : 0x995d5a14).toString(16).padStart(8, '0');
  // CSS wants the transparency last, so the first two digits move to the end: "995d5a14" becomes
  // "#5d5a1499".
  return `#${hex.slice(2)}${hex.slice(0, 2)}`;
}

type Look = Pick<PositionedNotice, 'image' | 'title' | 'subtitle' | 'background' | 'btName'> & {
  className: string;
  onTap: () => void;
  onClose: () => void;
};

const frame = 'rounded-12 border border-white/20 bg-raised pink:border-main/20';

/**
 * The whole row takes the tap. The button has no handler of its own and relies on its click rising
 * to the row. A title without a subtitle may fill two lines; with one, both are cut to a single
 * line.
 */
function Greeting({ image, title, subtitle, btName, onTap }: Look) {
  return (
    <div className={`flex h-68 items-center gap-10 px-12 ${frame}`} onClick={onTap}>
      <Picture src={image} position="top" className="size-44 shrink-0 rounded-12" />
      <div className="min-w-0 flex-1">
        <p className={`text-16 leading-22 ${subtitle ? 'truncate' : 'line-clamp-2 text-balance'}`}>{title}</p>
        {subtitle && <p className="truncate text-14 leading-20 text-ink-soft">{subtitle}</p>}
      </div>
      {btName && (
        <Button size="small" className="min-w-68">
          {btName}
        </Button>
      )}
    </div>
  );
}

/**
 * The height comes with `className`, as the sheet's banner is taller than the one at the bottom.
 * The cross lies beside the `Tap`, not within it, so a click on it doesn't rise to the picture's
 * handler.
 */
function Banner({ background, className, onTap, onClose }: Look) {
  return (
    <div className={`relative overflow-clip ${frame} ${className}`}>
      <Tap className="size-full" onClick={onTap}>
        <Picture src={background} />
      </Tap>
      <IconButton label={S.Close} className="absolute end-8 top-8 size-24 bg-[#0006] text-white" onClick={onClose}>
        <X className="size-14" />
      </IconButton>
    </div>
  );
}
