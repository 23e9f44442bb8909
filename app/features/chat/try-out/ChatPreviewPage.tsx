/*
 * Runs a trial talk with a draft inside the usual chat frame, with the greeting above it and the
 * button that ends the trial below. `tryOut` turns the draft into a partner who carries a
 * `ChatStyle`. The title button hands that same object to the style sheet, so a new choice reaches
 * the next message without a new chat. The page answers its opener through `close`.
 */
import { ChevronDown, ChevronLeft, RotateCcw } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { AppBar, Button, IconButton, showCommonSimpleDialog, Tap } from '#/kit';
import { type PageProps, useModel } from '#/nav';
import { ChatItemModel } from '../ChatItemModel';
import { ChatModel } from '../ChatModel';
import { isFaceless } from '../frame/ChatBackground';
import { ChatFrame } from '../frame/ChatFrame';
import { ChatItemTextWidget } from '../items/ChatItemTextWidget';
import { openMessageSheet } from '../items/openMessageSheet';
import { SensorsUtil } from '../reports';
import { showAIModelList } from '../style/ChatAiModelDialog';
import type { ChatStyle } from '../style/ChatStyle';
import { S } from '../texts';
import { type Draft, tryOut } from './tryOut';

const { reportCreateCharacterPreviewPageShow, reportCreateCharacterPreviewButtonClick: report } = SensorsUtil;

/** Talks with a character who isn't made yet. Answers true when they are to be made. */
export default function ChatPreviewPage({ param, close }: PageProps<Draft, boolean>) {
  const chat = useModel(() => new ChatModel(tryOut(param)));
  // Made once and kept outside the chat, so that a restart, which clears the chat, leaves the
  // greeting in place.
  const [greeting] = useState(() => new ChatItemModel({ content: param.initialMessage, isFinished: true }));
  // The empty list ties the report to the page's appearance, not to each drawing.
  useEffect(() => reportCreateCharacterPreviewPageShow(), []);
  const leave = () => {
    report('pop');
    // Closes without a value, which the opener can tell from the `true` of `create`.
    close();
  };
  const restart = async () => {
    report('restart');
    // The tap is already reported by now, so a restart that is declined in the dialog counts as
    // well.
    if (await showCommonSimpleDialog({ message: S.ThisOperationWillClearAllChatHistory })) chat.clear();
  };
  const create = () => {
    report('Create Agent');
    // Nothing is saved here; making the character is left to whoever opened the page.
    close(true);
  };
  return (
    <ChatFrame
      chat={chat}
      header={
        <div className={isFaceless(chat.partner) ? '' : 'text-white'}>
          <AppBar
            back={
              <IconButton label={S.Back} onClick={leave}>
                <ChevronLeft className="size-26 rtl:-scale-x-100" />
              </IconButton>
            }
            title={<StyleButton style={chat.partner.style} />}
            end={
              <IconButton label={S.Restart} onClick={restart}>
                <RotateCcw className="size-22" />
              </IconButton>
            }
          />
        </div>
      }
      intro={
        greeting.content && (
          <div className="px-14">
            <ChatItemTextWidget item={greeting} onHold={() => openMessageSheet(chat, greeting, ['copy'])} />
          </div>
        )
      }
      below={
        <div className="safe-bottom px-14 pb-10">
          <Button className="w-full" onClick={create}>
            {param.doneText ?? S.CreateAgent}
          </Button>
        </div>
      }
    />
  );
}

/**
 * Needs its own `observer`, since the page around it isn't one: without it the title would keep
 * the old name after a choice in the sheet.
 */
const StyleButton = observer(({ style }: { style: ChatStyle }) => (
  <Tap
    className="flex items-center gap-4"
    onClick={() => {
      report('change model');
      return showAIModelList(style);
    }}
  >
    {style.modelName || S.ChooseModel}
    <ChevronDown className="size-16" />
  </Tap>
));
