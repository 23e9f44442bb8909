import { CSpUtil } from './CSpUtil';

const entry = <V>(key: string, get: (key: string, otherwise: V) => V, put: (key: string, value: V) => void) => ({
  get: (otherwise: V) => get(key, otherwise),
  put: (value: V) => put(key, value),
});

/** The few values that the app's start needs: `AppKeyStore.themeMode.get(2)`. */
export const AppKeyStore = {
  themeMode: entry('themeMode', CSpUtil.getInt, CSpUtil.setInt),
  useTopOn: entry('useTopOn', CSpUtil.getBool, CSpUtil.setBool),
  /** What the user said to the question before the first film: "yes", "no" or nothing yet. */
  adConsent: entry('adConsent', CSpUtil.getString, CSpUtil.setString),
};
