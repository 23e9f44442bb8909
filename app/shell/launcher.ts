import { CSpUtil } from '#/device';
import { openLink } from '#/features/links';
import { MyCacheManager } from '#/media';
import { today } from '#/texts';
import { SplashModel } from '#wire';

const RECORD = 'splashLauncher';
const SHOWN = 'splashLauncherShowTime';

/** The picture or clip that greets a user once a day. The configuration brought it at an earlier start. */
export const launcher = {
  get record() {
    return SplashModel.read(CSpUtil.getObject(RECORD)) ?? SplashModel.blank;
  },
  get isDue() {
    return launcher.record.url !== '' && CSpUtil.getString(SHOWN) !== today();
  },
  /** The kept copy, once it was looked for. Without one there is nothing to show. */
  file: '',
  async prepare() {
    if (launcher.isDue) launcher.file = (await MyCacheManager.getFileFromCache(launcher.record.url)) ?? '';
  },
  markShown: () => CSpUtil.setString(SHOWN, today()),
  open: ({ linkType, link }: SplashModel) => void openLink(String(linkType), link),
};
