import { X } from 'lucide-react';
import { Button, IconButton, loading } from '#/kit';
import { S } from '#/texts';
import { LoginModel } from './LoginModel';
import { ThirdLoginManager } from './ThirdLoginManager';

export default function LoginPage({ showFreeLogin }: { showFreeLogin: boolean }) {
  async function google() {
    const account = await ThirdLoginManager.googleLogin();
    if (account) await loading(LoginModel.login('google', account));
  }
  return (
    <div className="relative flex h-full flex-col items-center justify-end gap-20 pb-60">
      <img src="/icon.svg" alt="Melvo" className="absolute top-180 size-96" />
      <Button className="w-300" onClick={google}>
        {S.melvosignInGoogle}
      </Button>
      {showFreeLogin && (
        <IconButton
          label={S.Close}
          className="safe-top absolute end-10 top-10 size-48"
          onClick={() => loading(LoginModel.freeLogin())}
        >
          <X />
        </IconButton>
      )}
    </div>
  );
}
