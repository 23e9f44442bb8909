import { X } from 'lucide-react';
import { type ReactNode, useEffect, useState } from 'react';
import { nav } from '#/nav';
import { S } from '#/texts';
import { IconButton, Spinner } from '../buttons/Button';
import { notices } from './notices';

const looks = {
  dark: 'rounded-24 bg-[#43454c] px-18 py-12 text-14 text-white',
  white: 'rounded-16 bg-white p-18 text-16 text-[#121212]',
  grey: 'rounded-12 border border-[#fff3] bg-[#666] px-21 py-18 text-14 font-medium text-white',
  blue: 'rounded-20 bg-[#e5e9ff] px-16 py-12 text-14 text-black',
  boxed: 'toast-boxed p-26 text-16 text-white',
};

export interface ToastOptions {
  look?: keyof typeof looks;
  at?: 'top' | 'center' | 'bottom';
  milliseconds?: number;
  /** Darkens the page and keeps it from taking taps meanwhile. */
  dim?: boolean;
}

/** Says something short over whatever is shown; nothing when the text is empty. */
export function toast(text: string | undefined, options: ToastOptions = {}) {
  if (!text) return;
  const { look = 'dark', at = 'center', milliseconds = 2000, dim } = options;
  const box = <p className={`max-w-280 whitespace-pre-line text-center leading-[1.35] ${looks[look]}`}>{text}</p>;
  notices.show(dim ? 'veil' : at, () => (dim ? <Veil>{box}</Veil> : box), milliseconds, text);
}

/**
 * Covers the screen until the work has ended, and answers its result: `await loading(save(), S.melvoSaving)`. Whoever
 * doesn't want to wait leaves by Back, or by a cross that comes after a while; the work goes on.
 */
export async function loading<R>(work: Promise<R>, text = S.loading): Promise<R> {
  const hide = notices.show('veil', leave => <Wait text={text} leave={leave} />);
  try {
    return await work;
  } finally {
    hide();
  }
}

/** From then on one wonders. */
const LONG_MS = 3000;

function Wait({ text, leave }: { text: string; leave: () => void }) {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), LONG_MS);
    let isLeft = false;
    const vetoes = nav.top?.vetoes ?? [];
    const stay = () => {
      if (isLeft) return false;
      leave();
      isLeft = true;
      return true;
    };
    vetoes.push(stay);
    return () => {
      clearTimeout(timer);
      vetoes.splice(vetoes.indexOf(stay), 1);
    };
  }, [leave]);
  return (
    <Veil>
      <div className="relative flex min-w-112 max-w-280 flex-col items-center gap-14 rounded-16 bg-[#2b2c31] px-20 py-20 text-center text-14 text-white">
        <Spinner className="size-32 text-main" />
        {text}
        {isLong && (
          <IconButton
            label={S.Close}
            className="absolute -bottom-60 size-44 rounded-22 bg-[#2b2c31] text-white"
            onClick={leave}
          >
            <X className="size-20" />
          </IconButton>
        )}
      </div>
    </Veil>
  );
}

function Veil({ children }: { children: ReactNode }) {
  return <div className="grid h-full place-items-center bg-[#0009]">{children}</div>;
}
