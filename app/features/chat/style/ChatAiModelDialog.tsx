/*
 * Shows the styles a character can answer in and applies the one that is tapped. Opening the sheet
 * builds a `ChatAiModels`, which fills its list from the styles remembered in this module and then
 * asks the service again. A tap goes through `choose`, which has the service record the choice
 * where there is a character id, and only then changes the shared `ChatStyle`. The sheet closes
 * once that has worked.
 */
import { Flame } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Coin, loading, openSheet, PagedList, PagedView, Shimmer, Tap, toast } from '#/kit';
import { PageModel, useModel } from '#/nav';
import type { ChatModelAIBean } from '#wire';
import { Networking } from '../calls';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import type { ChatStyle } from './ChatStyle';

/** The styles seen last, shown at once while they are asked for again. */
let chatModelItemList: readonly ChatModelAIBean[] = [];

/** Lets the user choose the style in which the character answers. */
export const showAIModelList = (style: ChatStyle) =>
  openSheet(close => <ChatAiModelDialog style={style} onChosen={close} />, { title: S.ChooseModel });

/**
 * Holds the list for one opening of the sheet; the remembered styles outlive it at module level.
 */
class ChatAiModels extends PageModel {
  readonly list = new PagedList<ChatModelAIBean>({ load: () => this.load() });

  constructor(private style: ChatStyle) {
    super();
    // Comes before the refresh, so that known styles can be seen while the answer is on its way.
    // On the first opening there are none yet.
    this.list.change(() => this.chosenFirst(chatModelItemList));
    void this.list.refresh();
  }

  private async load() {
    const { success, data } = await Networking.getMyChatAIModelList({ characterId: this.style.characterId });
    // A failed call leaves the remembered styles as they were.
    if (!success) return undefined;
    chatModelItemList = data.modelList;
    // The service sends the whole list in one answer, so no further page is announced.
    return { items: this.chosenFirst(data.modelList), more: false };
  }

  private chosenFirst(models: readonly ChatModelAIBean[]) {
    // Sorts a copy, because `sort` works in place and the remembered list is shared. Equal items
    // keep their order: A, B, C with B chosen becomes B, A, C.
    return [...models].sort((a, b) => Number(this.isChosen(b)) - Number(this.isChosen(a)));
  }

  isChosen({ id, isSelected }: ChatModelAIBean) {
    const { modelId } = this.style;
    // The id held in the style outranks the service's mark: with `modelId` 'm2', a model 'm1' that
    // has `isSelected` set isn't chosen. The mark counts only while no id is held.
    return modelId ? id === modelId : isSelected;
  }

  /** Answers whether the service took it. */
  async choose({ id, showName }: ChatModelAIBean) {
    const { characterId } = this.style;
    // A character who isn't made yet has no id to record the choice under, so it goes straight to
    // the style.
    if (characterId) {
      const asked = Networking.postChatSelectModelRecord({ modelId: id, roleId: characterId });
      const { success, msg } = await loading(asked);
      toast(success ? S.Success : msg);
      // Leaves before the style is touched, so a refused choice changes nothing here and the sheet
      // stays open for another try.
      if (!success) return false;
    }
    this.style.setAIChatModelID(id, showName);
    SensorsUtil.reportCustomizeConversation('模型切换', showName);
    return true;
  }
}

/**
 * The sheet is closed from the tap's handler, and only when `choose` answers true.
 */
const ChatAiModelDialog = observer(({ style, onChosen }: { style: ChatStyle; onChosen: () => void }) => {
  const models = useModel(() => new ChatAiModels(style));
  return (
    <div className="flex h-400 flex-col">
      <p className="mx-auto max-w-300 pb-14 text-center text-balance text-12 text-ink-soft">{S.ChooseDifChatStyles}</p>
      <div className="min-h-0 flex-1 overflow-y-auto overscroll-contain px-17">
        <PagedView list={models.list} className="gap-12 pb-16" placeholder={<Shimmer className="h-92 rounded-12" />}>
          {model => (
            <ModelCard
              key={model.id}
              model={model}
              isChosen={models.isChosen(model)}
              onTap={async () => (await models.choose(model)) && onChosen()}
            />
          )}
        </PagedView>
      </div>
    </div>
  );
});

interface ModelCardProps {
  model: ChatModelAIBean;
  isChosen: boolean;
  onTap: () => unknown;
}

const ModelCard = ({ model, isChosen, onTap }: ModelCardProps) => (
  <Tap
    aria-pressed={isChosen}
    className={`relative w-full overflow-hidden rounded-12 border p-14 text-start ${isChosen ? 'border-main bg-main/10' : 'border-line bg-inset pink:border-transparent'}`}
    onClick={onTap}
  >
    <strong className="block truncate pe-80 text-15 font-semibold">{model.showName}</strong>
    <span className="mt-5 flex items-end justify-between gap-12 text-12 leading-17 text-ink-soft">
      <span className="line-clamp-5">
        <bdi>{model.modelDes}</bdi>
      </span>
      {model.hot && (
        <span className="flex shrink-0 items-center gap-2 font-medium">
          <Flame className="size-18 text-main" />
          {model.hot}
        </span>
      )}
    </span>
    <Price model={model} />
  </Tap>
);

/**
 * A price of '20' shows coins, with the discount and the old price if there are such. A price of
 * '0' shows `modelPriceDes` instead, or nothing when that is empty too.
 */
function Price({ model }: { model: ChatModelAIBean }) {
  const { modelPrice, modelPriceDes, modelPriceDiscountDes, originalModelPrice } = model;
  // A missing or unreadable price becomes `NaN`, which fails the comparison and so counts as no
  // cost.
  const costs = Number(modelPrice) >= 1;
  if (!costs && !modelPriceDes) return null;
  return (
    <span className="absolute end-0 top-0 flex h-24 items-center gap-2 rounded-es-[calc(12*var(--pt))] bg-main/20 px-10 text-14 font-semibold">
      {costs ? (
        <>
          {modelPriceDiscountDes && (
            <span className="rounded-9 bg-badge px-6 text-10 leading-18 text-white">{modelPriceDiscountDes}</span>
          )}
          {originalModelPrice !== undefined && <s className="text-ink-soft">{originalModelPrice}</s>}
          {modelPrice}
          <Coin className="size-13" />
          <span className="font-normal text-11 text-ink-soft">{S.PerReply}</span>
        </>
      ) : (
        modelPriceDes
      )}
    </span>
  );
}
