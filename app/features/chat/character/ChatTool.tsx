import { type LucideIcon, RotateCcw, Volume2, VolumeX, WandSparkles } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { loading, showCommonCoinSpendAlert, Tap, toast } from '#/kit';
import { refreshBalance, userBalance } from '#/session';
import { Networking } from '../calls';
import { SensorsUtil } from '../reports';
import { showAIModelList } from '../style/ChatAiModelDialog';
import { S } from '../texts';
import { type CharacterChat, MEMORY_COINS } from './CharacterChat';

/** What can be done with the chat, below the bar. */
export const ChatTool = observer(({ chat }: { chat: CharacterChat }) => {
  const { voice, partner } = chat;
  return (
    <div className="grid grid-cols-4 gap-y-20 px-2 pt-10 pb-8">
      <Tool icon={RotateCcw} title={S.Restart} feature="Profile" onTap={() => restart(chat)} />
      <Tool
        icon={WandSparkles}
        title={S.ChooseModel}
        feature="ChatModel"
        onTap={() => showAIModelList(partner.style)}
      />
      {partner.voiceOf && (
        <Tool
          icon={Volume2}
          title={S.AutoPlaySound}
          feature="AutoPlay"
          on={userBalance.autoPlay}
          onTap={toggleAutoPlay}
        />
      )}
      <Tool icon={VolumeX} title={S.Mute} feature="Mute" on={voice.isAudioMute} onTap={() => voice.toggleMute()} />
    </div>
  );
});

/** Words as long as "Autoreproducción" come in smaller letters, so that they stay whole. */
const fitting = (title: string) => {
  const longest = Math.max(...title.split(' ').map(word => word.length));
  return `calc(var(--pt) * ${Math.min(11, 146 / longest)})`;
};

interface ToolProps {
  icon: LucideIcon;
  title: string;
  /** Its name in the reports. */
  feature: string;
  /** For what can be on or off. */
  on?: boolean;
  onTap: () => unknown;
}

const Tool = ({ icon: Icon, title, feature, on, onTap }: ToolProps) => (
  <Tap
    aria-pressed={on}
    className="flex flex-col items-center gap-4 text-center leading-14"
    onClick={() => {
      SensorsUtil.reportChattingSetting(feature);
      return onTap();
    }}
  >
    <span
      className={`grid size-52 place-items-center rounded-16 transition-colors ${on ? 'bg-main text-on-main' : 'bg-surface'}`}
    >
      <Icon className="size-24" />
    </span>
    <span className="line-clamp-2 w-full px-2 text-balance" style={{ fontSize: fitting(title) }}>
      {title}
    </span>
  </Tap>
);

async function restart(chat: CharacterChat) {
  const choice = await showCommonCoinSpendAlert({
    coinText: `${MEMORY_COINS} ${S.SaveMemoryAndRestart}`,
    otherText: S.RestartDirectly,
  });
  if (choice) await chat.restartChat(choice === 'coins');
}

/** The service turns it over, and then tells how it stands. */
async function toggleAutoPlay() {
  const { success, msg } = await loading(Networking.toggleAutoPlay());
  if (success) await refreshBalance();
  else toast(msg);
}
