import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { connectivity } from '#/device';
import { type Close, nav } from './Nav';
import { useAbsentView } from './Stack';

export interface PageProps<P = void, R = void> {
  param: P;
  /** Ends the page and answers whoever opened it. */
  close: Close<R>;
}

export interface Opener<P, R> {
  /** Opens the page and answers its result: undefined after Back. */
  (param: P): Promise<R | undefined>;
  /** Opens it in the place of the page on top. */
  replace(param: P): Promise<R | undefined>;
  /** Fetches the page's code ahead of the tap. */
  preload(): Promise<void>;
}

/** Code that is fetched when it is first needed. */
class Code<P> {
  View?: ComponentType<P>;

  constructor(private load: () => Promise<{ default: ComponentType<P> }>) {}

  async fetch() {
    this.View ??= (await this.load()).default;
  }
}

/**
 * Makes the opener of a page, whose code is fetched when it is first opened:
 * `export const openRolePicker = page<{ user: User }, Role>(() => import('./RolePicker'));`
 */
export function page<P = void, R = void>(
  load: () => Promise<{ default: ComponentType<PageProps<P, R>> }>,
  path?: (param: P) => string,
): Opener<P, R> {
  const code = new Code(load);
  const draw = (param: P) => (close: Close<R>) => <Fetched code={code} props={{ param, close }} isPage />;
  const options = (param: P) => ({ path: path?.(param) });
  return Object.assign((param: P) => nav.push<R>(draw(param), options(param)), {
    replace: (param: P) => nav.replace<R>(draw(param), options(param)),
    preload: () => code.fetch(),
  });
}

/**
 * Makes a piece of a page whose code is fetched when it is first drawn. `instead` stands there until then, and for good
 * when the code can't be had; without it there is a retry. The rest of the page stays.
 */
export function part<P extends object>(load: () => Promise<{ default: ComponentType<P> }>) {
  const code = new Code(load);
  const draw = (props: P & { instead?: ReactNode }) => <Fetched code={code} props={props} instead={props.instead} />;
  return Object.assign(draw, { preload: () => code.fetch() });
}

interface FetchedProps<P> {
  code: Code<P>;
  props: P;
  instead?: ReactNode;
  isPage?: boolean;
}

function Fetched<P extends object>({ code, props, instead, isPage }: FetchedProps<P>) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>(code.View ? 'ready' : 'loading');
  const Absent = useAbsentView();
  useEffect(() => {
    if (state !== 'loading') return;
    code.fetch().then(
      () => setState('ready'),
      () => setState('failed'),
    );
  }, [code, state]);
  if (code.View && state === 'ready') return <code.View {...props} />;
  if (state === 'failed') return instead ?? <Absent isPage={isPage} onRetry={startAfresh} />;
  return instead ?? (isPage && <Absent isPage />);
}

/** Browsers don't ask again for code that once failed to arrive: only a new start does, as soon as there is a network. */
async function startAfresh() {
  if (await connectivity.probe()) location.reload();
}
