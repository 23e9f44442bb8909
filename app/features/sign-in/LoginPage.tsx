/*
 * Lays out the first page, with people or a logo above and the ways in below, and hands each tap
 * to one `LoginPageModel`. Beneath the Google button stands at most one more way: the guest one in
 * `checkMode`, otherwise the account of this phone if `showFreeLogin` allows it. The closing sign
 * calls the same `free` as that last one, so closing the page is a way in as well.
 */
import { X } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { IconButton, Tap } from '#/kit';
import { useModel } from '#/nav';
import { appConfig } from '#/session';
import { texts } from '#/texts';
import { GoogleButton } from './GoogleButton';
import { LoginPageModel } from './LoginPageModel';
import { LoginLogo, LoginSwiper } from './LoginSwiper';
import { PolicyLine } from './PolicyLine';
import { S } from './texts';

/** Where whoever isn't signed in meets the first people and chooses a way in. */
export const LoginPage = observer(({ showFreeLogin }: { showFreeLogin: boolean }) => {
  // Handed over as a function, because constructing the model already sends reports and asks for
  // the configuration; a new one at each render would repeat both.
  const model = useModel(() => new LoginPageModel());
  // These four languages get the carousel; with any other code, 'de' for instance, the still logo
  // takes its place.
  const showSwiper = ['zh', 'ko', 'en', 'ja'].includes(texts.code);
  return (
    <div className="relative flex h-full flex-col items-center bg-page">
      {showSwiper ? <LoginSwiper /> : <LoginLogo />}
      <div className="safe-bottom relative flex shrink-0 flex-col items-center pt-9">
        <GoogleButton onClick={() => model.google()} />
        <div className="grid h-53 place-items-center">
          {appConfig.checkMode ? (
            <WayIn onClick={() => model.guest()}>{S.melvosignInGuest}</WayIn>
          ) : (
            showFreeLogin && <WayIn onClick={() => model.free()}>{S.ContinueWithoutAccount}</WayIn>
          )}
        </div>
        <PolicyLine className="pb-16" />
      </div>
      {showFreeLogin && (
        <div className="safe-top absolute end-10 top-10">
          <IconButton label={S.Close} className="size-48" onClick={() => model.free()}>
            <span className="grid size-28 place-items-center rounded-14 bg-[#0006] text-white">
              <X className="size-16" strokeWidth={2.5} />
            </span>
          </IconButton>
        </div>
      )}
    </div>
  );
});

const WayIn = ({ onClick, children }: { onClick: () => unknown; children: string }) => (
  <Tap className="finger text-13 text-ink-soft underline underline-offset-3" onClick={onClick}>
    {children}
  </Tap>
);
