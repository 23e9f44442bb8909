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
export { S } from './S';
export { type Language, loadFonts, texts } from './texts';
export { textsOf } from './textsOf';
