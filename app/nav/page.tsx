import { type ComponentType, useEffect, useState } from 'react';
import { connectivity } from '#/device';
import { type Close, nav } from './Nav';
import { useFailedView } from './Stack';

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
  const draw = (param: P) => (close: Close<R>) => <Fetched code={code} props={{ param, close }} />;
  const options = (param: P) => ({ path: path?.(param) });
  return Object.assign((param: P) => nav.push<R>(draw(param), options(param)), {
    replace: (param: P) => nav.replace<R>(draw(param), options(param)),
    preload: () => code.fetch(),
  });
}

/** Makes a piece of a page whose code is fetched when it is first drawn; when that fails, the rest of the page stays. */
export function part<P extends object>(load: () => Promise<{ default: ComponentType<P> }>): ComponentType<P> {
  const code = new Code(load);
  return props => <Fetched code={code} props={props} />;
}

function Fetched<P extends object>({ code, props }: { code: Code<P>; props: P }) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>(code.View ? 'ready' : 'loading');
  const Failed = useFailedView();
  useEffect(() => {
    if (state !== 'loading') return;
    code.fetch().then(
      () => setState('ready'),
      () => setState('failed'),
    );
  }, [code, state]);
  if (state === 'failed') return <Failed onRetry={startAfresh} />;
  return code.View && state === 'ready' ? <code.View {...props} /> : null;
}

/** Browsers don't ask again for code that once failed to arrive: only a new start does, as soon as there is a network. */
async function startAfresh() {
  if (await connectivity.probe()) location.reload();
}
