export { AppLogo } from './AppLogo';
export { type AppThemeType, appTheme, themeTypes } from './AppTheme';
export { Avatar } from './Avatar';
export { ask, type Question } from './ask';
export { avoidKeyboard } from './avoidKeyboard';
export { BackButton } from './BackButton';
export { Button, IconButton, Spinner } from './Button';
export { Carousel } from './Carousel';
export { CharacterCard } from './CharacterCard';
export { CircularProgressBar } from './CircularProgressBar';
export { Coin } from './Coin';
export { showNotificationInvitation } from './CommonNotificationWidget';
export { CommonRatingWidget } from './CommonRatingWidget';
export { clipboardCopy } from './clipboardCopy';
export { CloseSign, openDialog } from './Dialog';
export { DialogUtils } from './DialogUtils';
export {
  AppCommonTextDialog,
  CommonCautionDialog,
  showCommonCoinSpendAlert,
  showCommonDeleteWidget,
  showCommonSimpleDialog,
  showCommonTitleDialog,
  showSureCommonDialog,
} from './dialogs';
export { openChoices } from './dialogs/openChoices';
export { EmptyView } from './EmptyView';
export { ExposureDetector } from './ExposureDetector';
export { Chip } from './fields/Chip';
export { FieldTitle } from './fields/FieldTitle';
export { Tick } from './fields/Tick';
export { VisibilityChoice } from './fields/VisibilityChoice';
export { GradientText } from './GradientText';
export { LoadingView } from './LoadingView';
export { longPress } from './longPress';
export { MelvoLoop } from './MelvoLoop';
export { openMenu } from './Menu';
export { MultilineTextWithBackground } from './MultilineTextWithBackground';
export { NoticeLayer } from './NoticeLayer';
export { OpenSettingDialog } from './OpenSettingDialog';
export { Over } from './Over';
export { openAppStore } from './openAppStore';
export { AppBar, Page } from './Page';
export { PagedList } from './PagedList';
export { PagedView } from './PagedView';
export { Picture } from './Picture';
export { PullToRefresh } from './PullToRefresh';
export { checkOpenAppNotificationAlert, permitted } from './permitted';
export { pickPicture } from './pictures/pickPicture';
export { openSheet } from './Sheet';
export { Shimmer } from './Shimmer';
export { Switch } from './Switch';
export { showDateTimePicker } from './showDateTimePicker';
export { showImagePreview } from './showImagePreview';
export { TabPages } from './TabPages';
export { Tabs } from './Tabs';
export { Tap } from './Tap';
export { TextField } from './TextField';
export { TKLoadingFailScreen } from './TKLoadingFailScreen';
export { DebounceThrottlingE } from './throttle';
export { loading, toast } from './toast';
