import { randomUUID } from 'node:crypto';
import { LARGEST } from './Uploads';

/** Uploads in parts that an account may have begun … */
const BEGUN = 3;
/** … and bytes that those of all accounts may hold together. */
const HELD = 10 * LARGEST;
const PARTS = 100;
const HALF_AN_HOUR = 1_800_000;

interface Upload {
  uid: number;
  key: string;
  parts: Map<number, Uint8Array>;
}

const sizeOf = ({ parts }: Upload) => [...parts.values()].reduce((size, { byteLength }) => size + byteLength, 0);

/** Files whose parts are arriving. Many are begun and left: the oldest makes room. */
export class Begun {
  private readonly uploads = new Map<string, Upload>();

  begin(uid: number, key: string) {
    const own = [...this.uploads].filter(([, upload]) => upload.uid === uid);
    if (own.length >= BEGUN) this.end(own[0]![0]);
    const id = randomUUID();
    this.uploads.set(id, { uid, key, parts: new Map() });
    setTimeout(() => this.end(id), HALF_AN_HOUR).unref();
    return id;
  }

  /** Nobody goes on with another one's. */
  isGoingOn(id: string, uid: number, key: string) {
    const upload = this.uploads.get(id);
    return upload?.uid === uid && upload.key === key;
  }

  /** Answers whether there is room for the part. */
  add(id: string, number: number, part: Uint8Array) {
    const upload = this.uploads.get(id);
    upload?.parts.set(number, part);
    if (!upload || !(number >= 1 && number <= PARTS) || sizeOf(upload) > LARGEST) {
      this.end(id);
      return false;
    }
    const held = () => [...this.uploads.values()].reduce((size, one) => size + sizeOf(one), 0);
    while (held() > HELD) this.end([...this.uploads.keys()].find(other => other !== id)!);
    return true;
  }

  whole(id: string) {
    const { parts } = this.uploads.get(id)!;
    return Buffer.concat([...parts].sort(([a], [b]) => a - b).map(([, part]) => part));
  }

  end(id: string) {
    this.uploads.delete(id);
  }
}
