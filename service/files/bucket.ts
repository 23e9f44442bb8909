/*
 * Hands out short-lived rights to upload and answers the storage requests made with them.
 * `uploadRight` signs account and language into a token; the router's middleware verifies that
 * token before any other step and leaves both in the context. A small file comes in one PUT and
 * goes straight to `uploads.keep`. A large one is begun by a POST, gathered part by part in
 * `begun`, and reaches the same `uploads.keep` when a second POST completes it. What is thrown on
 * the way ends in `onError` as an XML error in the user's language.
 */
import { createHash, randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { sign, verify } from 'hono/jwt';
import { codes } from '#wire';
import { type Language, languageOf } from '../core/phrases';
import { Refusal, refuse } from '../core/refusal';
import { say as sayCommon } from '../core/texts';
import { accountOf } from '../store/accounts';
import type { Database } from '../store/Database';
import { secretOf } from '../store/secrets';
import { Begun } from './Begun';
import { say } from './texts';
import type { Uploads } from './Uploads';

const REGION = 'local';
const BUCKET = 'melvo-1250000000';
/**
 * In seconds, as the `exp` of a token counts, while `Date.now()` gives milliseconds: a start at
 * 1700000000 ends at 1700001800.
 */
const HALF_AN_HOUR = 1800;

/** What lets an account put files into its own folder for a while. */
export async function uploadRight(db: Database, uploads: Uploads, uid: number, language: Language) {
  const startTime = Math.floor(Date.now() / 1000);
  const expiredTime = startTime + HALF_AN_HOUR;
  // The secret's name and the algorithm must stay the same as in the `verify` below, or no token
  // handed out here opens the storage.
  const sessionToken = await sign(
    { sub: String(uid), lang: language, exp: expiredTime },
    secretOf(db, 'storage'),
    'HS256',
  );
  return {
    region: REGION,
    bucket: BUCKET,
    allowPrefix: uploads.folderOf(uid),
    cosUrl: '/media/uploads',
    // The storage looks at the token alone; the client wants a pair of keys to sign with.
    credentials: { tmpSecretId: `melvo-${uid}`, tmpSecretKey: randomUUID(), sessionToken },
    startTime,
    expiredTime,
  };
}

const etag = (content: Uint8Array) => `"${createHash('md5').update(content).digest('hex')}"`;

/** Speaks to the app's storage client at /cos/{bucket}/{region}/{key}: whole files, and large ones in parts. */
export function makeBucket(db: Database, uploads: Uploads) {
  // One for all requests to this router, since each part comes in a request of its own and must
  // find what an earlier one began.
  const begun = new Begun();
  const storage = new Hono<{ Variables: { uid: number; language: Language } }>();

  storage.use(async (context, next) => {
    const token = context.req.header('x-cos-security-token') ?? context.req.query('x-cos-security-token') ?? '';
    try {
      const { sub, lang } = await verify(token, secretOf(db, 'storage'), 'HS256');
      // A token stays well signed until it expires, so the account is looked up each time. The
      // `catch` below turns this error into the same 403 as a bad token.
      if (!accountOf(db, Number(sub))) throw new Error('This account is gone');
      context.set('uid', Number(sub));
      context.set('language', languageOf(String(lang)));
    } catch {
      return context.body(problem('AccessDenied', 'These credentials don’t open this storage'), 403);
    }
    return next();
  });

  // The pattern `.*` lets a key hold slashes: /cos/b/r/folder/a.png has the key folder/a.png.
  storage.all('/:bucket/:region/:key{.*}', async context => {
    const { method } = context.req;
    const { key } = context.req.param();
    // `uploads` comes as a bare `?uploads` without a value, so the checks below ask whether it is
    // there, not what it says.
    const { uploads: list, uploadId = '', partNumber } = context.req.query();
    const uid = context.get('uid');
    const content = async () => new Uint8Array(await context.req.arrayBuffer());
    const xml = (body: unknown) => context.body(String(body), 200, { 'Content-Type': 'application/xml' });

    if (method === 'GET' && list !== undefined)
      return xml(html`<ListMultipartUploadsResult></ListMultipartUploadsResult>`);
    if (method === 'POST' && list !== undefined) {
      const id = begun.begin(uid, key);
      return xml(
        html`<InitiateMultipartUploadResult><Bucket>${BUCKET}</Bucket><Key>${key}</Key><UploadId>${id}</UploadId></InitiateMultipartUploadResult>`,
      );
    }
    // An id counts only together with the account and the key it was begun for; with somebody
    // else's token it is answered like one that doesn't exist.
    const isInParts = uploadId !== '';
    if (isInParts && !begun.isGoingOn(uploadId, uid, key))
      return context.body(problem('NoSuchUpload', 'This upload isn’t going on'), 404);
    if (method === 'DELETE') {
      begun.end(uploadId);
      return context.body(null, 204);
    }
    if (method === 'PUT' && isInParts) {
      const part = await content();
      if (!begun.add(uploadId, Number(partNumber), part))
        refuse(say('This file is too large or of a kind that can’t be used'), codes.uploadRefused);
      return context.body(null, 200, { ETag: etag(part) });
    }
    if (method === 'PUT' || (method === 'POST' && isInParts)) {
      // The order matters: the parts are joined before `end` drops them, and `end` comes before
      // `keep`, so they are given up even if `keep` throws.
      const whole = isInParts ? begun.whole(uploadId) : await content();
      begun.end(uploadId);
      const location = uploads.keep(uid, key, whole);
      if (!isInParts) return context.body(null, 200, { ETag: etag(whole) });
      return xml(
        html`<CompleteMultipartUploadResult><Location>${location}</Location><Bucket>${BUCKET}</Bucket><Key>${key}</Key><ETag>${etag(whole)}</ETag></CompleteMultipartUploadResult>`,
      );
    }
    return context.body(problem('MethodNotAllowed', 'This storage only takes files'), 405);
  });

  // Only a `Refusal` has words meant for the user; other errors are logged and answered with a
  // general phrase. The language is known by now, because the middleware returns its own failures
  // instead of throwing them.
  storage.onError((error, context) => {
    if (!(error instanceof Refusal)) console.error(error);
    const phrase = error instanceof Refusal ? error.phrase : sayCommon('Something went wrong. Please try again');
    return context.body(problem('InvalidArgument', phrase[context.get('language')]), 400);
  });
  return storage;
}

/**
 * The `html` tag escapes what is put in, so a `<` or `&` in a message can't break the XML.
 */
const problem = (code: string, message: string) =>
  String(html`<?xml version="1.0"?><Error><Code>${code}</Code><Message>${message}</Message></Error>`);
