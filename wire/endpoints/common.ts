// What the whole app asks for, whatever page is open.
import { get, orNull, post, reads, whenPresent } from '../endpoint';
import { anything, int, list, named, record, text } from '../fields';
import { AdAbModel, ConfigInit, UploadConfig } from '../records/config';
import { PreferOptions } from '../records/user';

export const common = {
  getConfigInit: get('/user/init/index_v2', {}, ConfigInit, reads),
  postAdAb: post('/user/init/adAb', {}, AdAbModel, reads),
  /** "A" follows the link that led to installing the app before any pop-up. */
  abTestDeeplinkFirstly: post('/base/index/sensorAbConfig', {}, record({ deepLinkAb: text }), reads),
  setFcmToken: post('/base/common/setDeviceToken', { deviceToken: text }),

  postTencentConfig: post('/common/index/tempConfig', {}, record({ config: UploadConfig }), reads),
  /** `voiceName`: the uploaded recording's address. */
  postCloneVoice: post('/common/index/cloneVoice', { voiceName: text }, record({ voice: record({ audioUrl: text }) })),
  /** `data`: the lines to speak, as one JSON text. */
  getAudioList: post('/base/common/textToSound', { data: text }, anything, reads),

  postReportSource: post('/base/new_index/reportSource', {
    sourceId: text,
    sourceName: text,
    reportReason: text,
    commentId: orNull(text),
    /** What exactly is reported, such as one message of a chat. Then `sourceType` is 7. */
    objectId: orNull(named('obj_id', text)),
    sourceType: whenPresent(int),
  }),
  postPostReport: post('/base/newIndex/reportSource', { sourceId: text, reportReason: text }),
  getReportType: get('/base/AiChat/reportType', {}, record({ list: list(PreferOptions) }), reads),
};
