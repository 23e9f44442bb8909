import { type ComponentType, useEffect, useState } from 'react';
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

class Code<P, R> {
  View?: ComponentType<PageProps<P, R>>;

  constructor(private load: () => Promise<{ default: ComponentType<PageProps<P, R>> }>) {}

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
  const draw = (param: P) => (close: Close<R>) => <Page code={code} param={param} close={close} />;
  const options = (param: P) => ({ path: path?.(param) });
  return Object.assign((param: P) => nav.push<R>(draw(param), options(param)), {
    replace: (param: P) => nav.replace<R>(draw(param), options(param)),
    preload: () => code.fetch(),
  });
}

function Page<P, R>({ code, ...props }: PageProps<P, R> & { code: Code<P, R> }) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>(code.View ? 'ready' : 'loading');
  const Failed = useFailedView();
  useEffect(() => {
    if (state !== 'loading') return;
    code.fetch().then(
      () => setState('ready'),
      () => setState('failed'),
    );
  }, [code, state]);
  if (state === 'failed') return <Failed onRetry={() => setState('loading')} />;
  return code.View && state === 'ready' ? <code.View {...props} /> : null;
}
