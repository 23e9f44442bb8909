import { appTheme, loading, toast } from '#/kit';
import { refreshBalance, userBalance } from '#/session';
import { openChatBubbles } from '../bubbles/openChatBubbles';
import { Networking } from '../calls';
import type { CharacterChat } from '../character/CharacterChat';
import type { Offer } from '../character/offers';
import { showAIModelList } from '../style/ChatAiModelDialog';
import { S } from '../texts';
import { changeBackground } from './changeBackground';
import { changeVoice } from './changeVoice';
import { showConversationModeSheet, showThemeSettingModal } from './looks';

export interface Setting extends Omit<Offer, 'Icon'> {
  /** What is chosen now. */
  value?: (chat: CharacterChat) => string;
  /** For what can be on or off. */
  isOn?: (chat: CharacterChat) => boolean;
}

const hasVoice = ({ partner }: CharacterChat) => partner.voiceOf !== undefined;

/** How this chat answers, looks and sounds. A feature adds its line; what isn't always there says when it is. */
export const settings: Setting[] = [
  {
    title: () => S.ChooseModel,
    reported: 'choose_model',
    value: ({ partner }) => partner.style.modelName,
    run: ({ partner }) => showAIModelList(partner.style),
  },
  { title: () => S.BackgroundSetup, reported: 'background_setup', run: changeBackground },
  { title: () => S.ChatBubbles, reported: 'ChatBubbles', run: ({ partner }) => openChatBubbles(partner) },
  { title: () => S.SwitchVoice, reported: 'switch_voice', isShown: hasVoice, run: changeVoice },
  {
    title: () => S.AutoPlaySound,
    reported: 'auto_play_sound',
    isOn: ({ voice }) => userBalance.autoPlay && !voice.isAudioMute,
    isShown: hasVoice,
    run: toggleAudioAutoPlay,
  },
  {
    title: () => S.chatConversationMode,
    reported: '',
    value: ({ partner }) =>
      partner.role.isMultiPartReturn ? S.chatConversationModeParagraph : S.chatConversationModeStream,
    run: showConversationModeSheet,
  },
  {
    title: () => S.Mute,
    reported: 'Mute',
    isOn: ({ voice }) => voice.isAudioMute,
    run: ({ voice }) => voice.toggleMute(),
  },
  {
    title: () => S.theme,
    reported: 'Theme',
    value: () => appTheme.title(appTheme.themeType),
    run: showThemeSettingModal,
  },
];

/** What is muted doesn't play: to turn this on lets it be heard. The service turns it over, and tells how it stands. */
async function toggleAudioAutoPlay({ voice }: CharacterChat) {
  if (voice.isAudioMute) {
    voice.toggleMute();
    if (userBalance.autoPlay) return;
  }
  const { success, msg } = await loading(Networking.toggleAutoPlay());
  if (success) await refreshBalance();
  else toast(msg);
}
