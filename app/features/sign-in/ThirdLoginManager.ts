// The sign-in provider's own page asks for the account and hands back who was chosen.
import { connectivity } from '#/device';
import { toast } from '#/kit';
import { S, texts } from '#/texts';
import { SensorsUtil } from './reports';

/** What the provider tells about the chosen account. Only the signed `idToken` proves anything. */
export interface GoogleAccount {
  idToken: string;
  name: string;
  email: string;
  googleId: string;
  userImg: string;
}

const CHOOSER = '/account/choose';

const read = ({ type, idToken = '', name = '', email = '', googleId = '', picture = '' }: Record<string, string>) =>
  type === 'google' && idToken ? { idToken, name, email, googleId, userImg: picture } : undefined;

/** Ends the waiting for an earlier question. */
let forget = () => {};

export const ThirdLoginManager = {
  /** Opens the provider's page and waits for a choice; undefined when the user left it, or asked again. */
  async googleLogin(): Promise<GoogleAccount | undefined> {
    forget();
    // The network may have come back a moment ago.
    if (!connectivity.online && !(await connectivity.probe())) {
      toast(S.NetworkConnectionFailure);
      return;
    }
    const look = `theme=${document.documentElement.dataset.theme}&lang=${texts.code}`;
    const provider = open(`${CHOOSER}?${look}`, 'melvo-account', 'popup,width=420,height=640');
    if (!provider) toast(S.AllowInBrowser);
    const account = provider && (await choice(provider));
    if (!account) SensorsUtil.reportLoginError('google');
    return account ?? undefined;
  },
};

function choice(provider: Window) {
  return new Promise<GoogleAccount | undefined>(resolve => {
    const hear = ({ origin, source, data }: MessageEvent) => {
      if (origin === location.origin && source === provider) end(read(data ?? {}));
    };
    const end = (account?: GoogleAccount) => {
      removeEventListener('message', hear);
      clearInterval(watch);
      resolve(account);
    };
    addEventListener('message', hear);
    // A closed window says nothing more; its last message may still be on the way.
    const watch = setInterval(() => {
      if (!provider.closed) return;
      clearInterval(watch);
      setTimeout(end, 300);
    }, 300);
    forget = end;
  });
}
