/*
 * Puts one sentence together from separate texts, with two names in it that open their documents
 * when tapped. The sign-in page and the sheet share it and set its distances through `className`.
 */
import { observer } from 'mobx-react-lite';
import { openDocument } from '#/features/settings';
import { Tap } from '#/kit';
import { S } from './texts';

/** What the user agrees to by signing in. */
export const PolicyLine = observer(({ className = '' }: { className?: string }) => (
  <p className={`px-34 text-center text-12 leading-18 ${className}`}>
    {S.melvoByContinuingYouAgreeToOur} <Link name="protocol">{S.melvoTermsOfUse}</Link> {S.melvoand}{' '}
    <Link name="policy">{S.melvoPrivacyPolicy}</Link>
  </p>
));

const Link = ({ name, children }: { name: 'protocol' | 'policy'; children: string }) => (
  <Tap className="finger underline" onClick={() => openDocument(name)}>
    {children}
  </Tap>
);
