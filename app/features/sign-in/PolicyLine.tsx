import { observer } from 'mobx-react-lite';
import { S } from '#/texts';

/** What the user agrees to by signing in. */
export const PolicyLine = observer(({ className = '' }: { className?: string }) => (
  <p className={`px-34 text-center text-12 leading-18 ${className}`}>
    {S.melvoByContinuingYouAgreeToOur} {S.melvoTermsOfUse} {S.melvoand} {S.melvoPrivacyPolicy}
  </p>
));
