// The stack of everything that lies on the screen: pages, and dialogs, sheets and menus over them.
// Each layer above the first is one entry of the browser's history, so Back always closes the top one.
import { action, computed, observableRef, observableShallow } from 'mobx';
import type { ReactNode } from 'react';

export interface LayerOptions {
  /** A dialog, sheet or menu: the page below stays visible. */
  over?: boolean;
  /** What the address bar shows while this layer is on top. */
  path?: string;
}

/** `in` and `out` are the animations of coming and going; `on` lies still; `replaced` waits until the next page covers it. */
type Stage = 'in' | 'on' | 'out' | 'replaced';

/** How long a layer takes to come or go; the style sheet says the same. */
export const MOTION_MS = 320;

export class Layer {
  @observableRef accessor stage: Stage = 'in';
  /** How far a finger has dragged this page off the screen, 0 to 1. */
  @observableRef accessor dragged = 0;
  /** Each answers true when it has a reason to stay although Back was pressed. The newest is asked first. */
  readonly vetoes: (() => boolean)[] = [];
  /** What had the focus when this layer was opened, and gets it back. */
  opener?: HTMLElement;

  constructor(
    readonly id: number,
    readonly node: ReactNode,
    readonly over: boolean,
    readonly done: (result?: unknown) => void,
    readonly path?: string,
  ) {}

  staysOnBack() {
    return [...this.vetoes].reverse().some(veto => veto());
  }
}

export type Close<R> = (result?: R) => void;

export class Nav {
  /** All layers that are drawn, those on their way out included. */
  @observableShallow accessor layers: Layer[] = [];
  private ids = 0;
  private steps = Promise.resolve();
  private arrived?: () => void;

  @computed get live(): Layer[] {
    return this.layers.filter(layer => layer.stage === 'in' || layer.stage === 'on');
  }

  get top(): Layer | undefined {
    return this.live.at(-1);
  }

  /** The page in view; dialogs may lie over it. */
  get page(): Layer | undefined {
    return this.live.filter(({ over }) => !over).at(-1);
  }

  /** Shows the first page and takes charge of Back. Gives the address the app was opened with. */
  @action start(root: ReactNode): string {
    const path = location.pathname + location.search;
    const depth: number = history.state?.depth ?? 0;
    this.layers = [new Layer(++this.ids, root, false, () => {}, '/')];
    this.layers[0].stage = 'on';
    addEventListener('popstate', this.onPop);
    if (depth > 0) this.go(-depth);
    this.record(() => history.replaceState({ depth: 0 }, '', '/'));
    addEventListener('pointerup', this.guard, { capture: true });
    addEventListener('keydown', event => {
      if (event.key === 'Escape' && this.top?.over) this.back();
    });
    return path;
  }

  push<R = void>(make: (close: Close<R>) => ReactNode, options: LayerOptions = {}): Promise<R | undefined> {
    const depth = this.live.length;
    return new Promise(done => {
      this.add(make, options, done);
      this.record(() => history.pushState({ depth }, '', options.path ?? location.href));
    });
  }

  /** The new page takes the place of the top one, whose caller gets no result. */
  replace<R = void>(make: (close: Close<R>) => ReactNode, options: LayerOptions = {}): Promise<R | undefined> {
    const old = this.top;
    if (!old || this.live.length < 2) return this.push(make, options);
    return new Promise(done => {
      this.add(make, options, done);
      this.leave([old], undefined, 'replaced');
      this.record(() => history.replaceState(history.state, '', options.path ?? location.href));
    });
  }

  /** Closes a layer and all that lies on it. The first page stays. */
  close(id: number, result?: unknown) {
    const at = this.live.findIndex(layer => layer.id === id);
    if (at < 1) return;
    const count = this.live.length - at;
    this.leave(this.live.slice(at), result);
    this.go(-count);
  }

  /** Back to the first page. */
  closeAll() {
    const second = this.live[1];
    if (second) this.close(second.id);
  }

  /** What Back does, for buttons: asks the top layer first. */
  back() {
    const top = this.top;
    if (top && !top.staysOnBack()) this.close(top.id);
  }

  @action drag(layer: Layer, part: number) {
    layer.dragged = part;
  }

  /** A layer's animation has ended. */
  @action settle(layer: Layer) {
    if (layer.stage === 'out') this.layers = this.layers.filter(other => other !== layer);
    else if (layer.stage === 'in') {
      layer.stage = 'on';
      this.layers = this.layers.filter(other => other.stage !== 'replaced');
    }
  }

  @action private add<R>(make: (close: Close<R>) => ReactNode, options: LayerOptions, done: (result?: R) => void) {
    const id = ++this.ids;
    const node = make(result => this.close(id, result));
    const layer = new Layer(id, node, !!options.over, done as (result?: unknown) => void, options.path);
    layer.opener = document.activeElement as HTMLElement;
    layer.opener?.blur();
    this.layers = [...this.layers, layer];
  }

  /** The lowest of the leaving layers answers its caller; only the top one is still seen going. */
  @action private leave(gone: Layer[], result?: unknown, stage: Stage = 'out') {
    const last = gone.at(-1);
    // A page that goes before it has covered the one it replaced takes that one along.
    if (stage === 'out') this.layers = this.layers.filter(layer => layer.stage !== 'replaced');
    for (const layer of gone) layer.stage = stage;
    this.layers = this.layers.filter(layer => !gone.includes(layer) || layer === last);
    gone.forEach((layer, i) => {
      layer.done(i ? undefined : result);
    });
  }

  private onPop = (event: PopStateEvent) => {
    if (this.arrived) return this.arrived();
    const depth: number = event.state?.depth ?? 0;
    const live = this.live;
    const wanted = depth + 1;
    if (wanted > live.length) return this.go(live.length - wanted);
    if (wanted === live.length) return;
    // A page may open a dialog to ask: the step that undoes Back comes before it.
    let stays = false;
    this.record(() => (stays ? this.travel(live.length - wanted) : undefined));
    stays = live.at(-1)!.staysOnBack();
    if (stays) return;
    if (wanted < 1) return history.back();
    this.leave(live.slice(wanted));
  };

  /** An entry below the first page, so that the first page too hears Back. Browsers skip entries made without a tap. */
  private guard = () => {
    if (this.live.length > 1) return;
    removeEventListener('pointerup', this.guard, { capture: true });
    this.record(() => {
      history.replaceState({ depth: -1 }, '');
      history.pushState({ depth: 0 }, '');
    });
  };

  /** History calls run one after the other: `go` ends later than it returns. */
  private record(step: () => void | Promise<void>) {
    this.steps = this.steps.then(step).catch(console.error);
  }

  private go(by: number) {
    this.record(() => this.travel(by));
  }

  private travel(by: number) {
    return new Promise<void>(resolve => {
      const arrive = () => {
        clearTimeout(late);
        this.arrived = undefined;
        resolve();
      };
      const late = setTimeout(arrive, 1000);
      this.arrived = arrive;
      travel(by);
    });
  }
}

/** A page in a frame leaves entries of its own in the history. Browsers that name the entries step over them. */
function travel(by: number) {
  const { navigation } = window;
  const entry = navigation?.entries()[navigation.currentEntry!.index + by];
  if (!entry) return history.go(by);
  const { committed, finished } = navigation.traverseTo(entry.key);
  for (const end of [committed, finished]) end?.catch(() => {});
}

export const nav = new Nav();
