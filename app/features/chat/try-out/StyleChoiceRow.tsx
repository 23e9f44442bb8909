/*
 * Draws a form row with the current style and opens the style sheet on a tap. The sheet writes
 * into the `ChatStyle` held here, and the observed name redraws the row. Until a name is chosen,
 * the row shows the usual style, or an invitation to choose.
 */
import { ChevronRight } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { FieldTitle, Tap } from '#/kit';
import { Networking } from '../calls';
import { showAIModelList } from '../style/ChatAiModelDialog';
import { ChatStyle } from '../style/ChatStyle';
import { S } from '../texts';

/** The style in which somebody who isn't made yet is to answer. */
const StyleChoiceRow = observer(({ title }: { title: string }) => {
  const [style] = useState(() => new ChatStyle());
  // The hook has to run on each drawing, so the flag inside it decides whether the service is
  // asked.
  const usual = useUsualStyle(!style.modelName);
  return (
    <section aria-label={title} className="pt-24">
      <FieldTitle>{title}</FieldTitle>
      <Tap
        className="flex h-52 w-full items-center rounded-12 bg-surface px-14 text-14"
        onClick={() => showAIModelList(style)}
      >
        <span className="min-w-0 flex-1 truncate text-start font-medium">
          {style.modelName || usual || S.ChooseModel}
        </span>
        <ChevronRight className="size-18 text-ink-soft rtl:-scale-x-100" />
      </Tap>
    </section>
  );
});
export default StyleChoiceRow;

/** The name of the one that answers while none is chosen. */
function useUsualStyle(isNeeded: boolean) {
  const [name, setName] = useState('');
  useEffect(() => {
    if (!isNeeded) return;
    void Networking.getMyChatAIModelList({ characterId: '' }).then(({ data: { modelList } }) => {
      // Without a default the first model stands in; an empty list gives an empty name.
      const usual = modelList.find(({ isDefault }) => isDefault) ?? modelList[0];
      setName(usual?.showName ?? '');
    });
  }, [isNeeded]);
  return name;
}
