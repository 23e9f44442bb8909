/*
 * Gives the words that WebPage shows when a page has to open outside the app, each in the same
 * eight languages. WebPage also reads `Close` from this object, so `textsOf` has to bring more
 * than is written here.
 */
import { textsOf } from '#/texts';

export const S = textsOf({
  openInBrowser: {
    en: 'Open in browser',
    ar: 'فتح في المتصفح',
    es: 'Abrir en el navegador',
    id: 'Buka di browser',
    ja: 'ブラウザで開く',
    ko: '브라우저에서 열기',
    pt: 'Abrir no navegador',
    zh: '在瀏覽器中開啟',
  },
  showsOnlyOutside: {
    en: 'This page can’t be shown inside Melvo.',
    ar: 'لا يمكن عرض هذه الصفحة داخل Melvo.',
    es: 'Esta página no se puede mostrar dentro de Melvo.',
    id: 'Halaman ini tidak dapat ditampilkan di dalam Melvo.',
    ja: 'このページはMelvo内では表示できません。',
    ko: '이 페이지는 Melvo 안에서 표시할 수 없습니다.',
    pt: 'Esta página não pode ser exibida dentro do Melvo.',
    zh: '此頁面無法在 Melvo 中顯示。',
  },
});
