import { observer } from 'mobx-react-lite';
import { Page } from '#/kit';
import type { PageProps } from '#/nav';
import { S } from '#/texts';

const HEADING = '# ';

/** Something longer to read: paragraphs, and headings that begin with "# ". */
const DocumentPage = observer(({ param }: PageProps<'protocol' | 'policy'>) => {
  const [title, text] =
    param === 'protocol' ? [S.melvoTermsOfUse, S.TermsOfUseText] : [S.melvoPrivacyPolicy, S.PrivacyPolicyText];
  return (
    <Page title={title}>
      <article className="selectable safe-bottom px-20 pt-4 text-14 text-ink-soft leading-22">
        {text.split('\n').map(line =>
          line.startsWith(HEADING) ? (
            <h2 key={line} className="pt-20 pb-4 font-semibold text-16 text-ink">
              {line.slice(HEADING.length)}
            </h2>
          ) : (
            <p key={line} className="pb-8">
              {line}
            </p>
          ),
        )}
        <div className="h-32" />
      </article>
    </Page>
  );
});
export default DocumentPage;
