export { readDocument } from './documents';
export {
  BirthdayDateUtil,
  contentChangeStarAddN,
  formatNum,
  formatNumberManual,
  formatNumberManual1,
  getMaxString,
  getStringDeletePoint,
  today,
} from './formats';
export { chooseLanguage, languages, startLanguage } from './language';
export { type Key, loadFonts, S, texts } from './S';
