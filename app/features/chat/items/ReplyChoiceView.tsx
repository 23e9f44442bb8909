/*
 * Draws the candidates of a reply choice side by side in a scrolling list and hands the tapped one
 * to the choice. The view keeps no state: it observes the choice, so the texts grow and the taps
 * become enabled as isComplete changes.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Tap } from '#/kit';
import { ChatText } from '#/kit/lines';
import { SensorsUtil } from '#/reports';
import type { AIResponseItemModel } from '#wire';
import type { ReplyChoice } from '../ReplyChoice';
import './reply-choice.css';
import { S } from '../texts';

const PAGE = 'Chat_Ai_Response_Dialog';

/** Two replies, of which the user keeps one. They grow where they will be read; a tap counts once both are written. */
export const ReplyChoiceView = observer(({ choice }: { choice: ReplyChoice }) => {
  const { candidates, isComplete } = choice;
  // The empty dependency list reports the page once per mount, not again with each piece of text
  // that arrives.
  useEffect(() => {
    SensorsUtil.reportMelvoPageShow(PAGE, { dialog_form: 'chat' });
  }, []);

  const choose = async (candidate: AIResponseItemModel, index: number) => {
    await choice.choose(candidate);
    // A choice still open after the wait was not settled by this tap, so no click is reported.
    // Positions are reported from 1: the first candidate, index 0, goes out as 1.
    if (choice.isOpen) return;
    SensorsUtil.reportMelvoPageParmarsClick(PAGE, {
      btn_name: 'chatAiResponseList',
      btn_index: index + 1,
      message_id: candidate.messageId,
    });
  };
  return (
    <section className="reply-choice relative mx-14 mb-10 flex min-h-0 flex-col rounded-24 border border-[#ffffff2e] bg-[#1c1d20] text-white">
      <h2 className="shrink-0 py-16 text-center text-16 font-medium">{S.ChooseAResponse}</h2>
      <div className="flex max-h-360 min-h-0 flex-col gap-12 overflow-y-auto overscroll-contain px-14 pb-12">
        {candidates.map((candidate, i) => (
          <Tap
            key={candidate.messageId}
            data-complete={isComplete || undefined}
            disabled={!isComplete}
            className="reply-candidate"
            onClick={() => choose(candidate, i)}
          >
            <ChatText text={candidate.message} growing={!isComplete} />
          </Tap>
        ))}
      </div>
    </section>
  );
});
