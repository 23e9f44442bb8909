/*
 * Takes a complaint in free words and sends it as a report whose source is fixed to the app. The
 * field and the button share one state, which lives as long as the page.
 */
import { useState } from 'react';
import { Button, Page, TextField, toast } from '#/kit';
import { nav } from '#/nav';
import { Networking } from './calls';
import { S } from './texts';

/** What somebody has against the app itself, in their own words. */
export default function SendComplaintPage() {
  const [text, setText] = useState('');
  const send = async () => {
    // A dimmed button still answers taps, so blank text has to be stopped here.
    if (!text.trim()) return;
    const { success, msg } = await Networking.postReportSource({
      sourceId: 'app',
      sourceName: 'report',
      reportReason: text,
    });
    toast(success ? S.melvoReportSuccess : msg);
    // After a failure the page stays, and with it the words, for another try.
    if (success) nav.back();
  };
  return (
    <Page
      title={S.melvoComplaint}
      end={
        <Button size="small" dimmed={!text.trim()} onClick={send}>
          {S.Send}
        </Button>
      }
    >
      <TextField
        className="p-14"
        value={text}
        onChange={setText}
        lines={[9, 20]}
        maxLength={5000}
        aria-label={S.melvoComplaint}
        placeholder={S.melvoPleaseEnterTheContentComplaint}
      />
    </Page>
  );
}
