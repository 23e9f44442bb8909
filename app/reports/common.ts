// What every page may report, and what the shell does.
import { type Properties, type Report, row } from './rows';

/**
 * `reportTabClick` looks tabs up by key, so the order here is free, but a new tab needs its entry
 * before it is reported. `create` has an empty click name.
 */
const tabs: Record<string, [click: string, name: string]> = {
  home: ['frontpage_click', '首页'],
  messages: ['message_list_click', '消息'],
  discover: ['card_pool_click', '卡池'],
  me: ['personal_center_click', '我的'],
  create: ['', '创建'],
};

/**
 * `reportersOf` wraps each of these into a function that sends what it returns. In `reportsOf` a
 * feature's rows are spread after them, so a row of the same name replaces the one here.
 */
export const common = {
  // Without `properties`, `reportEvent` falls back to an empty object and just `App_Name` is sent.
  reportMelvoPageShow: (page: string, properties?: Properties): Report => ({ event: `${page}_Show`, properties }),
  reportMelvoPageClick: (page: string, button: string): Report => ({
    event: `${page}_Click`,
    properties: { btn_name: button },
  }),
  reportMelvoPageParmarsClick: (page: string, properties: Properties): Report => ({
    event: `${page}_Click`,
    properties,
  }),
  // Both reports go out in this order: `me` sends `personal_center_click`, then 我的.
  reportTabClick: (tab: string): Report[] => {
    const [click, name] = tabs[tab];
    return [
      { event: 'Bottom_Tab_click', properties: { tab_name: click } },
      { event: 'TabClick', properties: { tab_name: name } },
    ];
  },
  reportMelvoUserChatMsgTab: (): Report => ({ event: 'ColdStartUserChatToMsg', properties: { to: 'message' } }),
  /** A page that has an address came into view, or came back. */
  reportScreen: row('$AppViewScreen', '$screen_name'),
  reportSplashLogoShow: row('SplashLogoShow'),
  reportPageUV: row('PageUV', 'page_name'),
  reportPageShow: row('PageShow', 'page_name', 'show_times'),
  reportTabShow: row('TabShow', 'page_name'),
  reportChangeTheme: row('ChangeAppTheme', 'changeToThemeColor', 'currentThemeColor', 'page'),
  reportClickBehavior: row('ClickBehavior', 'page_name', 'click_area', 'show_times'),
  reportInterfaceTime: row('InterfaceTime', 'interface_name', 'interface_status', 'interface_time', 'interface_type'),
  reportUserLoginPopUpShow: row('UserLoginPopUp', 'source'),
  // Any `type` other than `story` is sent as 角色.
  reportPushClick: (name: string, type: string, category: string): Report => ({
    event: 'PushClick',
    properties: {
      push_type: '自动化',
      content_type: type === 'story' ? '小说' : '角色',
      recallType: category,
      content_name: name,
    },
  }),
};
