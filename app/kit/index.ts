export { Button, IconButton, Spinner } from './buttons/Button';
export { longPress } from './buttons/longPress';
export { Tap } from './buttons/Tap';
export { DebounceThrottlingE } from './buttons/throttle';
export { ask, type Question } from './dialogs/ask';
export { showNotificationInvitation } from './dialogs/CommonNotificationWidget';
export { CloseSign, openDialog } from './dialogs/Dialog';
export {
  AppCommonTextDialog,
  CommonCautionDialog,
  showCommonCoinSpendAlert,
  showCommonDeleteWidget,
  showCommonSimpleDialog,
  showCommonTitleDialog,
  showSureCommonDialog,
} from './dialogs/dialogs';
export { openMenu } from './dialogs/Menu';
export { OpenSettingDialog } from './dialogs/OpenSettingDialog';
export { Over } from './dialogs/Over';
export { openAppStore } from './dialogs/openAppStore';
export { openChoices } from './dialogs/openChoices';
export { checkOpenAppNotificationAlert, permitted } from './dialogs/permitted';
export { openSheet } from './dialogs/Sheet';
export { avoidKeyboard } from './fields/avoidKeyboard';
export { Chip } from './fields/Chip';
export { CommonRatingWidget } from './fields/CommonRatingWidget';
export { FieldTitle } from './fields/FieldTitle';
export { pasteWhole } from './fields/pasteWhole';
export { Switch } from './fields/Switch';
export { showDateTimePicker } from './fields/showDateTimePicker';
export { TextField } from './fields/TextField';
export { Tick } from './fields/Tick';
export { VisibilityChoice } from './fields/VisibilityChoice';
export { Carousel } from './lists/Carousel';
export { CharacterCard } from './lists/CharacterCard';
export { ExposureDetector } from './lists/ExposureDetector';
export { PagedList } from './lists/PagedList';
export { PagedView } from './lists/PagedView';
export { PullToRefresh } from './lists/PullToRefresh';
export { AppLogo } from './look/AppLogo';
export { type AppThemeType, appTheme, themeTypes } from './look/AppTheme';
export { Coin } from './look/Coin';
export { GradientText } from './look/GradientText';
export { Marked } from './look/Marked';
export { MelvoLoop } from './look/MelvoLoop';
export { MultilineTextWithBackground } from './look/MultilineTextWithBackground';
export { Making, making } from './making/Making';
export { MakingView } from './making/MakingView';
export { clipboardCopy } from './notices/clipboardCopy';
export { DialogUtils } from './notices/DialogUtils';
export { NoticeLayer } from './notices/NoticeLayer';
export { loading, toast } from './notices/toast';
export { BackButton } from './pages/BackButton';
export { AppBar, Page } from './pages/Page';
export { TabPages } from './pages/TabPages';
export { Tabs } from './pages/Tabs';
export { useScrolledPast } from './pages/useScrolledPast';
export { Avatar } from './pictures/Avatar';
export { Picture } from './pictures/Picture';
export { pickPicture } from './pictures/pickPicture';
export { showImagePreview } from './pictures/showImagePreview';
export { AbsentView } from './states/AbsentView';
export { CircularProgressBar } from './states/CircularProgressBar';
export { EmptyView } from './states/EmptyView';
export { LoadingView } from './states/LoadingView';
export { quiet } from './states/quiet';
export { Shimmer } from './states/Shimmer';
export { TKLoadingFailScreen } from './states/TKLoadingFailScreen';
