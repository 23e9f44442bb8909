// Files of the user go straight into the object storage; the server lends the right to put them there.
import { codes, text } from '#wire';
import { type BaseAnalysisModel, calledOff, envelope, noReply } from './envelope';
import { Networking } from './Networking';
import { storageDomain } from './settings';

export interface UploadOptions {
  /** Ends the upload. */
  signal?: AbortSignal;
  /** Told how much has arrived, from 0 to 1. */
  onProgress?: (share: number) => void;
}

const MEGABYTE = 1024 * 1024;

/** The storage's own client, fetched with the first upload. It asks for credentials whenever the last ones have run out. */
async function storageClient() {
  const { default: Client } = await import('cos-js-sdk-v5');
  return new Client({
    Domain: storageDomain,
    Protocol: location.protocol,
    ProgressInterval: 100,
    async getAuthorization(_, give) {
      const { config } = (await Networking.postTencentConfig()).data;
      const { tmpSecretId, tmpSecretKey, sessionToken } = config.credentials;
      give({
        TmpSecretId: tmpSecretId,
        TmpSecretKey: tmpSecretKey,
        SecurityToken: sessionToken,
        StartTime: config.startTime ?? Math.floor(Date.now() / 1000),
        ExpiredTime: config.expiredTime,
      });
    },
  });
}

/** Puts a file into the storage under a name that begins with `name`. The answer's data is its address. */
export async function uploadFile(
  file: File,
  name = '',
  options: UploadOptions = {},
): Promise<BaseAnalysisModel<string>> {
  const { signal, onProgress } = options;
  const asked = await Networking.postTencentConfig({}, { signal });
  const { region, bucket, allowPrefix, cosUrl } = asked.data.config;
  if (!asked.success) return { ...asked, data: '' };
  if (!region || !bucket || !allowPrefix) return envelope(noReply(), text);

  const key = `${allowPrefix}/${name}${Date.now()}${/\.\w+$/.exec(file.name)?.[0] ?? ''}`;
  try {
    const client = await storageClient();
    signal?.throwIfAborted();
    let task = '';
    // A cancelled upload tells nobody: whoever waits is told here.
    const left = new Promise<never>((_, leave) => {
      signal?.addEventListener('abort', () => {
        client.cancelTask(task);
        leave(signal.reason);
      });
    });
    const uploaded = client.uploadFile({
      Bucket: bucket,
      Region: region,
      Key: key,
      Body: file,
      // Larger files travel in parts.
      SliceSize: 2 * MEGABYTE,
      ChunkSize: MEGABYTE,
      onTaskReady: id => {
        task = id;
      },
      onProgress: ({ percent }) => onProgress?.(percent),
    });
    await Promise.race([uploaded, left]);
    return envelope({ code: codes.ok, msg: '', data: `${cosUrl}/${key}` }, text);
  } catch (error) {
    if (signal?.aborted) return envelope(calledOff, text);
    // An answer, though a no: the storage says why.
    const { statusCode, message } = error as { statusCode?: number; message: string };
    return envelope(statusCode === 400 ? { code: codes.uploadRefused, msg: message } : noReply(), text);
  }
}
