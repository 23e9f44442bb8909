import { observable } from 'mobx';
import { CSpKeys } from '#/device';

/**
 * What the user follows, likes or collects. Every list knows it from when it was loaded; what they changed since lies
 * over that, so that all lists show it at once.
 */
export class Marks {
  private readonly changed = observable.map<string, boolean>();

  has(id: string, loaded: boolean) {
    return this.changed.get(key(id)) ?? loaded;
  }

  set(id: string, marked: boolean) {
    this.changed.set(key(id), marked);
  }
}

/** Whoever signs in next has marks of their own. */
const key = (id: string) => CSpKeys.own(`${id} `);
