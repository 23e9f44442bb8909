/*
 * Shows one of two documents as plain text, the page's parameter deciding which. The model made
 * from that parameter holds the text, the failure and the way to load again; the page only cuts
 * the text at its line breaks and gives each line its look.
 */
import { observer } from 'mobx-react-lite';
import { Page, TKLoadingFailScreen } from '#/kit';
import { type PageProps, useModel } from '#/nav';
import { S } from '#/texts';
import { DocumentModel } from './DocumentModel';

/**
 * The space belongs to the mark: "# Terms" becomes the heading "Terms", while "#Terms" and "##
 * Terms" stay paragraphs, signs included.
 */
const HEADING = '# ';

/** Something longer to read: paragraphs, and headings that begin with "# ". */
const DocumentPage = observer(({ param }: PageProps<'protocol' | 'policy'>) => {
  const { text, failed, load } = useModel(() => new DocumentModel(param));
  return (
    <Page title={param === 'protocol' ? S.melvoTermsOfUse : S.melvoPrivacyPolicy}>
      {failed && <TKLoadingFailScreen onRetry={load} />}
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
