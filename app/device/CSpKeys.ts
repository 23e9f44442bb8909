/** Keys under which each signed-in user keeps values of their own: `CSpKeys.own('kAutoPlayAudioKey_')`. */
export const CSpKeys = {
  /** Whose values are read and written. The session sets it with whoever signs in. */
  uid: '',
  own: (key: string) => key + CSpKeys.uid,
  get isShowInsertAds() {
    return CSpKeys.own('isShowInsertAds_');
  },
};
