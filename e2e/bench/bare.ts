// The least that a browser needs for the same work: plain pages without any of our code.
import type { Page } from 'playwright';

const line = (i: number) =>
  `<p class="${i % 2 ? 'mine' : ''}">${'She looks up from the chart and smiles. '.repeat(1 + (i % 4))}</p>`;

/** A list of messages with its newest at the bottom, in groups that the browser may leave undrawn. */
export async function bareChat(page: Page, messages: number) {
  const groups = Array.from({ length: messages / 20 }, (_, group) =>
    Array.from({ length: 20 }, (_, i) => line(group * 20 + i)).join(''),
  );
  await page.setContent(`<!doctype html><style>
    body { margin: 0; font: 14px sans-serif }
    main { height: 100vh; overflow: auto; display: flex; flex-direction: column-reverse }
    section { content-visibility: auto; contain-intrinsic-size: auto 1600px }
    p { margin: 0 16px 20px; padding: 12px; border-radius: 16px; background: #ddd; max-width: 260px }
    .mine { margin-inline-start: auto }
  </style><main><div>${groups.map(group => `<section>${group}</section>`).join('')}</div></main>`);
}

/** Adds a few words to the newest message, as often as a reply does. */
export const bareReply = (page: Page, pieces: number) =>
  page.evaluate(
    pieces =>
      new Promise<void>(resolve => {
        const text = document.querySelector('section:last-child p:last-child')!.firstChild as Text;
        const timer = setInterval(() => {
          text.data += 'and then ';
          if (--pieces === 0) resolve(clearInterval(timer));
        }, 60);
      }),
    pieces,
  );

/** Shows the messages of a chat after a tap. */
export async function bareOpening(page: Page) {
  await page.setContent('<!doctype html><button style="width: 300px; height: 80px">Open</button>');
  await page.evaluate(
    html => {
      document.querySelector('button')!.onclick = () => {
        document.body.insertAdjacentHTML('beforeend', `<main class="chat-group">${html}</main>`);
      };
    },
    Array.from({ length: 20 }, (_, i) => line(i)).join(''),
  );
}

/** A field that knows what will be looked for. */
export async function bareSearch(page: Page, found: string) {
  await page.bringToFront();
  await page.setContent('<!doctype html><input><main></main>');
  await page.evaluate(found => {
    document.querySelector('input')!.oninput = () => {
      document.querySelector('main')!.innerHTML =
        `<h3>${found}</h3>${'<p>She looks up from the chart.</p>'.repeat(10)}`;
    };
  }, found);
  return page.locator('input');
}

export const barePictures = (page: Page, addresses: string[]) =>
  page.setContent(
    `<!doctype html>${addresses.map(address => `<img src="${address}" width="170" height="230">`).join('')}`,
  );
