/*
 * Shows chat bubbles, styled and growing text, the waiting sign and a chat preview. The same
 * sample line serves the plain bubbles and Growing, which feeds it piece by piece into an
 * observable to imitate an answer that is still arriving. The preview is opened from a Try row and
 * reports back through a promise.
 */
import { observable, runInAction } from 'mobx';
import { useEffect, useState } from 'react';
import { openChatPreview } from '#/features/chat';
import { toast } from '#/kit';
import { ChatBubble, ChatItemLoadingWidget, ChatText, GrowingText, VoiceChip } from '#/kit/lines';
import { Entry } from './Entry';
import { sampleScene } from './samples';
import { Try } from './Try';

/**
 * Mixes words between asterisks, plain speech and speech in quotation marks, so one line exercises
 * the different styles of ChatText. Its length also sets the rhythm of Growing.
 */
const SAID = '*looks up from the soup* You came back! "Nobody ever does." *moves over on the bench*';
/**
 * Covers a numbered list, bold, inline code, a formula and a quote. The blank lines matter:
 * Markdown needs them to part the paragraph, the list and the quote.
 */
const MARKDOWN = 'Three things:\n\n1. **Salt**\n2. A `lid`\n3. $t = 20$ minutes\n\n> and no goat';

export function Talk() {
  return (
    <>
      <Entry
        name="ChatBubble"
        note="Its letters set its size; styles 2 to 19 are decorated."
        className="flex flex-col gap-16 pt-10"
      >
        <ChatBubble>
          <VoiceChip onTap={() => toast('Says it')} />
          <ChatText text={SAID} />
        </ChatBubble>
        <ChatBubble letters={12} className="max-w-220!">
          <ChatText text={SAID} />
        </ChatBubble>
        <ChatBubble isMine className="self-end">
          <ChatText text="Is that my spoon?" />
        </ChatBubble>
        <ChatBubble bubbleId={9}>
          <ChatText text="Garnet" />
        </ChatBubble>
        <ChatBubble letters={10} bubbleId={9}>
          <ChatText text="Garnet" />
        </ChatBubble>
      </Entry>
      <Entry name="ChatText" note="isMarkdown">
        <ChatBubble>
          <ChatText text={MARKDOWN} isMarkdown />
        </ChatBubble>
      </Entry>
      <Entry name="GrowingText" note="Each piece goes straight into the last paragraph.">
        <ChatBubble>
          <Growing />
        </ChatBubble>
      </Entry>
      <Entry name="ChatItemLoadingWidget">
        <ChatBubble>
          <ChatItemLoadingWidget />
        </ChatBubble>
      </Entry>
      <Try
        name="openChatPreview"
        note="Talk with somebody who isn’t made yet"
        run={async () => {
          // Waits until the preview has given its answer; a falsy one ends the row's work without
          // a toast.
          const wanted = await openChatPreview({
            name: 'Ferry',
            background: sampleScene(1),
            initialMessage: '*ties up the boat* Last trip. Where to?',
          });
          if (wanted) toast('Now they would be made');
        }}
      />
    </>
  );
}

function Growing() {
  // Created once and kept, so GrowingText gets the same object on every render. Growing itself
  // never reads the content while rendering and needn't redraw on a tick.
  const [line] = useState(() => observable({ content: '' }));
  useEffect(() => {
    const timer = setInterval(() => {
      runInAction(() => {
        // Adds three letters a tick and starts over after the full line. SAID has 85 letters: 28
        // ticks give 84, the 29th asks for 87 and slice stops at 85, the 30th empties the line.
        // One round takes 30 × 90 ms, or 2.7 seconds.
        line.content = line.content.length < SAID.length ? SAID.slice(0, line.content.length + 3) : '';
      });
    }, 90);
    // Without this the timer would go on writing after the entry has left the page.
    return () => clearInterval(timer);
  }, [line]);
  return <GrowingText line={line} />;
}
