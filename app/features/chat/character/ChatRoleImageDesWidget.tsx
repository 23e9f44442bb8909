/*
 * Draws an opening card from a config: title picture, a grid of pictures that open in a preview, a
 * text that scrolls when long, and a button that says a prepared prompt. Each part is left out
 * when its data is missing. The button needs both `buttonPrompt` and the `onSendPrompt` callback,
 * which is how the parent decides whether it may still be used.
 */
import { useEffect } from 'react';
import { Picture, showImagePreview, Tap } from '#/kit';
import type { ChatNewIntroConfig } from '#wire';
import { SensorsUtil } from '../reports';

interface ChatRoleImageDesProps {
  config: ChatNewIntroConfig;
  /** Says the prepared words; without it the button isn't there. */
  onSendPrompt?: (text: string) => void;
}

/** Pictures and words that open the chat with some characters. */
export function ChatRoleImageDesWidget({ config, onSendPrompt }: ChatRoleImageDesProps) {
  const { titleImage, contentImage, content, buttonBg, buttonTitle, buttonPrompt } = config;
  // The empty dependency list ties the report to mounting, so redraws with a new config don't
  // count again.
  useEffect(() => SensorsUtil.reportCharacterFirstIntroShow(), []);
  // Four pictures make two rows of two; otherwise there are as many columns as pictures, up to
  // three, and none at all skips the grid. With three columns the two gaps take 12 units from the
  // full width before it is divided, and the 0.1px taken off each keeps rounding from pushing the
  // last one into the next row.
  const columns = contentImage.length === 4 ? 2 : Math.min(contentImage.length, 3);
  const preview = (index: number) => {
    SensorsUtil.reportCharacterNewIntroClickImage(contentImage[index]);
    return showImagePreview(contentImage, index);
  };
  return (
    <section className="flex flex-col gap-8 rounded-10 bg-[#1c1d20cc] p-10 text-white pink:bg-[#ffffffcc] pink:text-[#1a1a1a]">
      {titleImage && <img src={titleImage} alt="" className="w-full rounded-4" />}
      {columns > 0 && (
        <div className="flex flex-wrap justify-center gap-6">
          {contentImage.map((image, i) => (
            <Tap
              key={image}
              className="max-w-280"
              style={{ width: `calc((100% - ${6 * (columns - 1)} * var(--pt)) / ${columns} - 0.1px)` }}
              onClick={() => preview(i)}
            >
              <Picture src={image} className="aspect-[315/400] w-full rounded-4" />
            </Tap>
          ))}
        </div>
      )}
      {content && (
        <p
          className={`max-h-160 overflow-y-auto overscroll-contain text-12 leading-18 whitespace-pre-line ${config.isContentBold ? 'font-semibold' : ''} ${config.isContentSlant ? 'italic' : ''}`}
        >
          {content}
        </p>
      )}
      {onSendPrompt && buttonPrompt && (
        <Tap
          className="relative grid min-h-44 place-items-center overflow-clip rounded-22 bg-main text-14 font-semibold text-black"
          onClick={() => {
            // Reported before sending, since `ChatIntro` withdraws the callback, and with it this
            // button, once the chat has messages.
            SensorsUtil.reportCharacterNewIntroClickButton();
            onSendPrompt(buttonPrompt);
          }}
        >
          {buttonBg && <Picture src={buttonBg} className="absolute! inset-0" />}
          <span className="relative">{buttonTitle}</span>
        </Tap>
      )}
    </section>
  );
}
