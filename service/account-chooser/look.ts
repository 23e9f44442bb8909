import { raw } from 'hono/html';

/** The app's colours, for a page that stands outside it. */
export const look = raw(`<style>
  :root { color-scheme: dark; --page: #000; --sheet: #1c1d20; --fill: #ffffff0f; --line: #3b3d43; --ink: #fff;
    --soft: #ffffffb3; --faint: #9a9aa2; --main: #fce248; --on-main: #000; }
  [data-theme='pink'] { color-scheme: light; --page: #f3f6f9; --sheet: #fff; --fill: #1a1a1a08; --line: #dde3ea;
    --ink: #1a1a1a; --soft: #1a1a1ab3; --faint: #6b6b74; --main: #f65593; --on-main: #fff; }
  * { box-sizing: border-box; }
  body { margin: 0; min-height: 100dvh; display: grid; place-items: center; padding: 24px 16px; background: var(--page);
    color: var(--ink); font: 400 15px/1.45 Poppins, system-ui, 'Noto Sans Arabic Variable', 'Noto Sans JP Variable',
    'Noto Sans KR Variable', 'Noto Sans TC Variable', sans-serif; }
  main { width: 100%; max-width: 400px; padding: 28px 20px 20px; border-radius: 24px; background: var(--sheet);
    animation: rise 0.35s cubic-bezier(0.2, 0.8, 0.2, 1) both; }
  @keyframes rise { from { opacity: 0; transform: translateY(12px); } }
  header { text-align: center; margin-bottom: 20px; }
  header img { width: 56px; height: 56px; border-radius: 14px; }
  h1 { margin: 12px 0 2px; font-size: 20px; font-weight: 600; }
  p { margin: 0; color: var(--soft); }
  :lang(ko) { word-break: keep-all; }
  :lang(ja) { word-break: auto-phrase; }
  button, summary { width: 100%; display: flex; align-items: center; gap: 14px; padding: 12px; border: 0; border-radius: 16px;
    background: none; color: inherit; font: inherit; text-align: start; cursor: pointer; list-style: none; }
  summary::-webkit-details-marker { display: none; }
  button:hover, summary:hover { background: var(--fill); }
  button:active, summary:active { transform: scale(0.985); }
  :focus-visible { outline: 2px solid var(--main); outline-offset: -2px; }
  form + form, form + details { border-top: 1px solid var(--line); }
  .face { flex: none; width: 42px; height: 42px; border-radius: 50%; display: grid; place-items: center; color: #fff;
    font-weight: 600; font-size: 17px; }
  .plus { background: var(--fill); color: var(--ink); font-size: 22px; font-weight: 400; }
  .who { min-width: 0; }
  .who b { display: block; font-weight: 500; }
  .who span { display: block; color: var(--faint); font-size: 13px; overflow: hidden; text-overflow: ellipsis; }
  details form { display: grid; gap: 10px; padding: 8px 12px 12px; }
  input { width: 100%; height: 46px; padding: 0 14px; border: 1px solid var(--line); border-radius: 14px; background: var(--fill);
    color: inherit; font: inherit; }
  .go { justify-content: center; height: 46px; border-radius: 23px; background: var(--main); color: var(--on-main);
    font-weight: 600; }
  .go:hover { background: var(--main); filter: brightness(1.06); }
  footer { margin-top: 16px; text-align: center; text-wrap: balance; color: var(--faint); font-size: 12px; }
</style>`);
