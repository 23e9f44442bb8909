import { Button, DialogUtils, loading, toast } from '#/kit';
import { S } from '#/texts';
import { Group } from './Group';

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));
const said = (text: string) => () => toast(text);

const greeting = { image: '/icon-192.png', title: 'Mira', subtitle: 'I kept a seat by the window for you.' };
const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 359 330" preserveAspectRatio="xMidYMid slice"><defs><linearGradient id="a" x2="1" y2="1"><stop stop-color="#3b2a6b"/><stop offset="1" stop-color="#f65593"/></linearGradient></defs><path fill="url(#a)" d="M0 0h359v330H0z"/><circle cx="270" cy="120" r="60" fill="#fce248"/><path d="M0 230q90-60 180 0t179-20v120H0z" fill="#1c1d20"/></svg>',
)}`;

export function Notices() {
  return (
    <>
      <Group title="Toasts">
        <Button size="medium" kind="quiet" onClick={said(S.copySuccess)}>
          Dark
        </Button>
        <Button size="medium" kind="quiet" onClick={() => toast('In white', { look: 'white' })}>
          White
        </Button>
        <Button size="medium" kind="quiet" onClick={() => toast('In a light blue', { look: 'blue' })}>
          Blue
        </Button>
        <Button size="medium" kind="quiet" onClick={() => toast(S.PleaseSelectABox, { look: 'boxed' })}>
          Boxed
        </Button>
        <Button
          size="medium"
          kind="quiet"
          onClick={() => toast('Below, for four seconds', { at: 'bottom', milliseconds: 4000 })}
        >
          Bottom
        </Button>
        <Button size="medium" kind="quiet" onClick={() => toast('The page waits', { dim: true })}>
          Dimmed
        </Button>
      </Group>
      <Group title="Work goes on">
        <Button size="medium" kind="quiet" onClick={() => loading(wait(2000))}>
          Two seconds
        </Button>
      </Group>
      <Group title="Notices: swipe them away">
        <Button
          size="medium"
          kind="quiet"
          onClick={() => DialogUtils.showDialogWithPosition({ position: 'top', ...greeting, onTap: said('Hello') })}
        >
          Top
        </Button>
        <Button
          size="medium"
          kind="quiet"
          onClick={() =>
            DialogUtils.showDialogWithPosition({ position: 'center', background: picture, onTap: said('Tapped') })
          }
        >
          Centre
        </Button>
        <Button
          size="medium"
          kind="quiet"
          onClick={() =>
            DialogUtils.showDialogWithPosition({ position: 'bottom', background: picture, onTap: said('Tapped') })
          }
        >
          Bottom
        </Button>
        <Button
          size="medium"
          kind="quiet"
          onClick={() =>
            DialogUtils.showDialogChatTopNotify({
              icon: '/icon-192.png',
              content: 'Mira has changed her outfit. Have a look at it in your chat.',
              onClose: said('Closed'),
            })
          }
        >
          In a chat
        </Button>
      </Group>
    </>
  );
}
