// Everything the app reports, one row an event. Reports carry ids, names of buttons and lengths, never what people wrote.

type Value = string | number | boolean;
/**
 * Values are `unknown` because some rows below pass on whatever object their caller hands them.
 */
export type Properties = Record<string, unknown>;
/**
 * One event as it is to be sent. `properties` may be missing or undefined, which stands for an
 * event that has nothing to add.
 */
export interface Report {
  event: string;
  properties?: Properties;
}

/** A row whose arguments are the values of its properties, in order. */
const row =
  <const Keys extends readonly string[]>(event: string, ...keys: Keys) =>
  (...values: { [K in keyof Keys]: Value }): Report => ({
    event,
    properties: Object.fromEntries(keys.map((key, i) => [key, values[i]])),
  });

/** A button of the chat page, with what the row adds. */
const chatButton =
  <const Keys extends readonly string[]>(button: string, ...keys: Keys) =>
  (...values: { [K in keyof Keys]: Value }): Report => {
    // `row` is borrowed just to pair keys with values by position. Its event name is thrown away,
    // so an empty one will do.
    const { properties } = row('', ...keys)(...values);
    // `chatButton('go_on_click', 'characterId', 'name')('12', 'Bo')` gives `{ btn_name:
    // 'go_on_click', characterId: '12', name: 'Bo' }`. The row's own keys are spread last, so one
    // called `btn_name` would replace the button.
    return { event: 'Character_Chat_Page_Click', properties: { btn_name: button, ...properties } };
  };

/**
 * The place in this list is the index that `reportTabClick` takes, so the order matters: index 1
 * gives `message_list_click` and 消息. Each pair holds the name for the first event, then the one
 * for the second.
 */
const tabs = [
  ['frontpage_click', '首页'],
  ['message_list_click', '消息'],
  ['card_pool_click', '卡池'],
  ['personal_center_click', '我的'],
];

/**
 * These functions build reports and hand them back; none of them sends anything. `satisfies`
 * checks that each returns one report or a list, yet leaves every entry its own parameter types,
 * which a plain annotation would widen away.
 */
export const catalogue = {
  // Any page
  reportMelvoPageShow: (page: string, properties?: Properties): Report => ({ event: `${page}_Show`, properties }),
  // The event name is put together from the page: `('Setting', 'save')` becomes `Setting_Click`
  // with `btn_name` set to `save`. Another page name therefore means another event.
  reportMelvoPageClick: (page: string, button: string): Report => ({
    event: `${page}_Click`,
    properties: { btn_name: button },
  }),
  // The same event name as the row above makes, but the properties go through as they come. No
  // `btn_name` is added, so a caller who wants one has to put it in.
  reportMelvoPageParmarsClick: (page: string, properties: Properties): Report => ({
    event: `${page}_Click`,
    properties,
  }),

  // Shell and sign-in
  reportTabClick: (index: number): Report[] => {
    // An index with no entry, such as 4, falls back to an empty click name and 创建. Index 2 gives
    // `card_pool_click` and 卡池. Either way one tap makes two reports, in this order.
    const [click, name] = tabs[index] ?? ['', '创建'];
    return [
      { event: 'Bottom_Tab_click', properties: { tab_name: click } },
      { event: 'TabClick', properties: { tab_name: name } },
    ];
  },
  reportMelvoUserChatMsgTab: (): Report => ({ event: 'ColdStartUserChatToMsg', properties: { to: 'message' } }),
  reportSplashLogoShow: row('SplashLogoShow'),
  reportPageUV: row('PageUV', 'page_name'),
  reportPageShow: row('PageShow', 'page_name', 'show_times'),
  reportTabShow: row('TabShow', 'page_name'),
  reportClickBehavior: row('ClickBehavior', 'page_name', 'click_area', 'show_times'),
  reportChangeTheme: row('ChangeAppTheme', 'changeToThemeColor', 'currentThemeColor', 'page'),
  reportInterfaceTime: row('InterfaceTime', 'interface_name', 'interface_status', 'interface_time', 'interface_type'),
  reportLoginPageShow: row('Login_Page_Show'),
  reportLoginPageClick: row('Login_Page_Click', 'btn_name'),
  reportLoginDialogShow: row('LoginDialogShow'),
  reportLoaded: (): Report => ({ event: 'Loaded', properties: { page_names: '登陆页', page_phone: 'android' } }),
  // The default reason applies when `error` is left out or undefined; an empty string is kept as
  // it is.
  reportLoginError: (type: string, error = '取消登录'): Report => ({
    event: 'LoginError',
    properties: { login_type: type, reason: error },
  }),
  reportUserLoginPopUpShow: row('UserLoginPopUp', 'source'),
  reportGenderDialogClose: row('GenderDialogClose'),
  // The arguments go out under other keys: `category` as `recallType`, `name` as `content_name`.
  // Any `type` but `story`, even an empty one, counts as 角色.
  reportPushClick: (name: string, type: string, category: string): Report => ({
    event: 'PushClick',
    properties: {
      push_type: '自动化',
      content_type: type === 'story' ? '小说' : '角色',
      recallType: category,
      content_name: name,
    },
  }),

  // Home and messages
  homeTaleClick: (properties: Properties): Report => ({ event: 'HomeTale', properties }),
  reportHomeFeedOperationClick: (type: number): Report => {
    // Codes without a name, such as 6 or 7, become 其他. The bare number is sent beside the name, so
    // those codes can still be told apart: 5 gives `type: 5` with 角色创建, 6 gives `type: 6` with 其他.
    const names: Record<number, string> = { 1: '内链', 2: '外链', 3: '角色', 4: '故事', 5: '角色创建', 8: '盲盒' };
    return {
      event: 'HomeFeedOperationClick',
      properties: { btn_name: 'itemClick', type, typeName: names[type] ?? '其他' },
    };
  },
  reportDeleteChatList: row('DeleteChatList', 'characterId', 'characterName'),

  // Chat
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
  reportChatBt: row('Character_Chat_Page_Click', 'btn_name'),
  reportChattingSettingClick: row('ChattingSettingClick'),
  reportCustomizeConversation: row('CustomizeConversation', 'change_name', 'change_content'),
  reportChattingSetting: row('ChattingSetting', 'feature_name'),
  reportMsgChoiceTapClickMessage: row('MessageChoiceTapClick', 'characterId'),
  /** The length of the suggestion, and its place among them. */
  reportMsgChoiceTapSendMessage: row('MessageChoiceTapSend', 'message', 'index'),
  // Shares its event with the `chatButton` rows and `reportChatBt`, so `btn_name` is what tells
  // them apart. `auto` picks between the two names for playing.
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
  // `muted` is the state to report, not a wish to toggle: true sends 开静音, false 关静音.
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
  reportCharacterFirstIntroShow: row('CharacterFirstIntro_Show'),
  // Shares its event with the image row below; `btn_name` separates the two, and this one carries
  // no URL.
  reportCharacterNewIntroClickButton: (): Report => ({
    event: 'CharacterFirstIntro_Click',
    properties: { btn_name: 'intro_button' },
  }),
  reportCharacterNewIntroClickImage: (url: string): Report => ({
    event: 'CharacterFirstIntro_Click',
    properties: { btn_name: 'image_preview', image_url: url },
  }),
} satisfies Record<string, (...args: never[]) => Report | Report[]>;
