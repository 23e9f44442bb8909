/*
 * Describes what the chat page reports as functions that turn positional values into an event name
 * and its properties, and hands the whole table to `reportsOf`. Where the properties are just the
 * caller's values, `row` names them. Where a button name is fixed or depends on a flag, the report
 * is written out or made by `chatButton`.
 */
import { type Report, reportsOf, row, type Value } from '#/reports';

/** A button of the chat page, with what the row adds. */
const chatButton =
  <const Keys extends readonly string[]>(button: string, ...keys: Keys) =>
  (...values: { [K in keyof Keys]: Value }): Report => {
    // Borrows only the pairing of keys with values from `row`; the event name given to it is
    // dropped.
    const { properties } = row('', ...keys)(...values);
    // The keys are spread after `btn_name`, so a key of that name would replace the fixed one.
    return { event: 'Character_Chat_Page_Click', properties: { btn_name: button, ...properties } };
  };

/**
 * The order of the keys is the order of the arguments: `reportCustomizeConversation('模型切换',
 * showName)` sends the first as `change_name` and the second as `change_content`. Moving a key
 * here means moving the argument at each caller.
 */
export const SensorsUtil = reportsOf({
  reportRoleChat: row('RoleChat', 'role_name', 'chat_from'),
  reportRoleChattimes: row('RoleChattimes', 'show_times', 'chat_time'),
  reportCharacterChatPageStayTime: row(
    'characterChatPageStayTime',
    'characterId',
    'name',
    'chatModelId',
    'chatModelName',
    'chatStayTime',
  ),
  // Written out because `btn_name` is fixed here, and a `row` would make the caller pass it.
  reportChatTopRightBtnClick: (characterId: string): Report => ({
    event: 'Chat_TopRight_More',
    properties: { btn_name: 'Chat_TopRight_More_Btn', characterId },
  }),
  reportCharacterCommentBtnClick: row('characterCommentBtnClick', 'characterId'),
  reportChatRightDrawerShow: row('ChatRightDrawer_Show', 'characterId'),
  /** With how a switch stands now. */
  reportChatRightDrawerClick: row('ChatRightDrawer_Click', 'btn_name', 'characterId', 'auto_play_sound'),
  reportChatBottomFeatureClick: row('FeatureEntry_Click', 'btn_name'),
  reportChatBt: row('Character_Chat_Page_Click', 'btn_name'),
  reportChattingSettingClick: row('ChattingSettingClick'),
  reportCustomizeConversation: row('CustomizeConversation', 'change_name', 'change_content'),
  reportChattingSetting: row('ChattingSetting', 'feature_name'),
  reportMsgChoiceTapClickMessage: row('MessageChoiceTapClick', 'characterId'),
  /** The length of the suggestion, and its place among them. */
  reportMsgChoiceTapSendMessage: row('MessageChoiceTapSend', 'message', 'index'),
  // One event serves both ways of playing: `auto` true gives `audio_auto_play`, false gives
  // `audio_click_play`.
  reportChatAudioPlay: (characterId: string, name: string, auto: boolean, messageId: number): Report => ({
    event: 'Character_Chat_Page_Click',
    properties: {
      btn_name: auto ? 'audio_auto_play' : 'audio_click_play',
      name,
      characterId,
      message_id: messageId,
    },
  }),
  reportChatGoOnClick: chatButton('go_on_click', 'characterId', 'name'),
  reportChatMessageScrollToBottomClick: chatButton('scroll_to_bottom', 'id', 'name'),
  // The id goes out as `character_id` here, while the reports around it use `characterId`. `muted`
  // true sends '开静音', false sends '关静音'.
  reportMuteClick: (characterId: string, muted: boolean): Report => ({
    event: 'CharacterMuteClick',
    properties: { status: muted ? '开静音' : '关静音', character_id: characterId },
  }),
  reportConversationLongPress: row('ConversationLongPress', 'function_name'),
  reportEditChatMessageClick: row('MessageEditClick', 'id', 'name'),
  /** The lengths before and after. */
  reportEditChatMessage: row('MessageEdit', 'edit_before', 'edit_after'),
  reportEditChatMessageCancel: row('MessageEditCancel'),
  reportChatDesMoreDialogClick: row('ChatDesMoreDialog_Click', 'btn_name'),
  reportMsgChoiceSendMessage: row('MessageChoiceSend', 'index'),
  reportChatCharacterVideoItemClick: row('ChatCharacterVideoItemClick', 'characterId', 'messageId'),
  reportClickToGetVideoForCharacter: row('clickToGetVideoForCharacter', 'messageId'),
  reportCreateCharacterPreviewPageShow: row('CreateCharacterPreviewShow'),
  reportCreateCharacterPreviewButtonClick: row('CreateCharacterPreviewButtonClick', 'btn_name'),
  reportCharacterFirstIntroShow: row('CharacterFirstIntro_Show'),
  // Shares its event with the image report below; `btn_name` tells the two apart.
  reportCharacterNewIntroClickButton: (): Report => ({
    event: 'CharacterFirstIntro_Click',
    properties: { btn_name: 'intro_button' },
  }),
  // Only this one of the pair carries `image_url`, the picture that was tapped.
  reportCharacterNewIntroClickImage: (url: string): Report => ({
    event: 'CharacterFirstIntro_Click',
    properties: { btn_name: 'image_preview', image_url: url },
  }),
});
