/*
 * Serves a small sign-in page where somebody picks a listed account or types a name and an e-mail,
 * and turns that choice into a signed identity. GET /choose shows the chooser, and its forms name
 * no action, so they post back to the same address with `lang`, `theme` and `redirect` still in
 * the query. The POST checks the two fields and signs the identity. It then redirects with the
 * answer behind the #, or returns a page whose script hands it to the window that opened it.
 */
import { type Context, Hono } from 'hono';
import { html, raw } from 'hono/html';
import { originOf } from '../core/addresses';
import { type Language, languageOf } from '../core/phrases';
import type { Database } from '../store/Database';
import { fonts, fontsFor } from './fonts';
import { googleIdOf, signIdentity } from './identity';
import { look } from './look';
import { say } from './texts';

const people = [
  { name: 'Nora Lindgren', email: 'nora.lindgren@example.com', colour: 'linear-gradient(135deg, #ff8a65, #e0487e)' },
  { name: 'Theo Okafor', email: 'theo.okafor@example.com', colour: 'linear-gradient(135deg, #4fc3a1, #24799e)' },
  { name: 'Camila Reyes', email: 'camila.reyes@example.com', colour: 'linear-gradient(135deg, #8f7bff, #4a55d6)' },
  { name: 'Jun Watanabe', email: 'jun.watanabe@example.com', colour: 'linear-gradient(135deg, #f2b33d, #d9622b)' },
];

/** Looks and speaks as the app that opened it. */
function page(context: Context, content: (lang: Language) => unknown) {
  const { theme } = context.req.query();
  const lang = languageOf(context.req.query('lang') ?? '');
  // `html` escapes plain strings and leaves alone what `html` or `raw` made, which is why
  // `content` can return markup. Any theme but 'pink' becomes 'dark', so the query's own words
  // never reach the attribute.
  return html`<!doctype html>
<html lang="${lang}" dir="${lang === 'ar' ? 'rtl' : 'ltr'}" data-theme="${theme === 'pink' ? 'pink' : 'dark'}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${say('Choose an account')[lang]} · Melvo</title>
    <link rel="icon" href="/icon.svg" />
    ${fontsFor(lang)} ${look}
  </head>
  <body>
    <main>${content(lang)}</main>
  </body>
</html>`;
}

/**
 * Each listed person is a form of their own: the hidden field carries the name and the button the
 * e-mail, so one click sends both. The form for another account sends the same two fields, and its
 * maxlengths equal the cuts made in the POST.
 */
const chooser = (lang: Language) => html`
  <header>
    <img src="/icon.svg" alt="" />
    <h1>${say('Choose an account')[lang]}</h1>
    <p>${say('to continue to Melvo')[lang]}</p>
  </header>
  ${people.map(
    ({ name, email, colour }) => html`
      <form method="post">
        <input type="hidden" name="name" value="${name}" />
        <button name="email" value="${email}">
          <span class="face" style="background: ${colour}">${name[0]}</span>
          <span class="who"><b>${name}</b><span>${email}</span></span>
        </button>
      </form>
    `,
  )}
  <details>
    <summary><span class="face plus">+</span><span class="who"><b>${say('Use another account')[lang]}</b></span></summary>
    <form method="post">
      <input name="name" placeholder="${say('Name')[lang]}" autocomplete="name" maxlength="60" required />
      <input name="email" type="email" placeholder="${say('E-mail')[lang]}" autocomplete="email" maxlength="200" required />
      <button class="go">${say('Continue')[lang]}</button>
    </form>
  </details>
  <footer>${say('A local stand-in for Google sign-in: no password, nothing leaves this machine.')[lang]}</footer>
`;

/** Inside a script nothing may close it. */
const asScript = (value: unknown) => raw(JSON.stringify(value).replaceAll('<', '\\u003c'));

/**
 * The sign-in provider's page. Opened as a window it hands the app { type: 'google', idToken, name, email, googleId, picture }
 * by postMessage; with `?redirect=` it goes back there with the same values behind the #.
 */
export function makeAccountPage(db: Database) {
  const account = new Hono();
  account.route('/fonts', fonts);
  // The headers are set after the handler has run, so they are on its pages, its 400s and its
  // redirects alike. Without no-store, an answer that holds an idToken could stay in a cache.
  account.use('/choose', async (context, next) => {
    await next();
    context.header('Content-Security-Policy', "frame-ancestors 'none'");
    context.header('Cache-Control', 'no-store');
  });
  account.get('/choose', context => context.html(page(context, chooser)));
  account.post('/choose', async context => {
    // A body that can't be read as a form counts as an empty one, and so ends in the 400 below
    // instead of an exception.
    const form = await context.req.formData().catch(() => new FormData());
    const name = String(form.get('name') ?? '')
      .trim()
      .slice(0, 60);
    const email = String(form.get('email') ?? '')
      .trim()
      .slice(0, 200);
    // Asks for exactly one @ with something on both sides and no blanks: 'a@b' passes, 'a@b@c' and
    // 'a b@c' don't. Whoever fails sees the chooser again.
    if (!name || !/^[^\s@]+@[^\s@]+$/.test(email)) return context.html(page(context, chooser), 400);
    const identity = { googleId: googleIdOf(email), name, email, picture: '' };
    const answer = { type: 'google', idToken: await signIdentity(db, identity), ...identity };

    const origin = originOf(context.req.raw);
    const redirect = context.req.query('redirect');
    if (redirect) {
      // A relative address is resolved against our origin, so '/home' stays here, while
      // '//elsewhere/home' gets another origin and is refused. What can't be parsed leaves
      // `target` undefined and fails the same comparison.
      const target = URL.canParse(redirect, origin) ? new URL(redirect, origin) : undefined;
      if (target?.origin !== origin)
        return context.text(say('This address is not part of Melvo')[languageOf(context.req.query('lang') ?? '')], 400);
      // This replaces any fragment that the address already had. Browsers don't send a fragment to
      // the server, and 303 makes them follow with a GET.
      target.hash = new URLSearchParams(answer).toString();
      return context.redirect(target.href, 303);
    }
    // With location.origin as its target, the message is delivered only if the opener is of the
    // same origin. A page without an opener skips it.
    return context.html(
      page(
        context,
        lang => html`<header>
            <h1>${say('You’re signed in')[lang]}</h1>
            <p>${say('You can close this window and go back to Melvo.')[lang]}</p>
          </header>
          <script>
            opener?.postMessage(${asScript(answer)}, location.origin);
            close();
          </script>`,
      ),
    );
  });
  return account;
}
