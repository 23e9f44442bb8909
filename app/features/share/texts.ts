/*
 * Holds the words that sharing adds, each in eight languages. The S made of them also gives texts
 * that aren't written here, such as S.copy and S.saveSuccess in the sheet.
 */
import { textsOf } from '#/texts';

/**
 * The English "More" is also how share.test.tsx finds its button, so a new wording has to be
 * changed there too.
 */
export const S = textsOf({
  melvoDownload: {
    en: 'Download',
    ar: 'تنزيل',
    es: 'Descargar',
    id: 'Unduh',
    ja: 'ダウンロード',
    ko: '이미지 다운로드',
    pt: 'Baixar',
    zh: '下載',
  },
  melvoMore: {
    en: 'More',
    ar: 'المزيد',
    es: 'Más',
    id: 'Lainnya',
    ja: 'その他',
    ko: '더 많은 공유',
    pt: 'Mais',
    zh: '更多',
  },
  ShareFailed: {
    en: 'Share failed',
    ar: 'فشلت المشاركة',
    es: 'Error al compartir',
    id: 'Gagal membagikan',
    ja: 'シェアに失敗しました',
    ko: '공유 실패',
    pt: 'Falha ao compartilhar',
    zh: '分享失敗',
  },
  DownloadFailedBox: {
    en: 'Download failed, please try again',
    ar: 'فشل التنزيل، يرجى المحاولة مرة أخرى',
    es: 'La descarga falló, por favor inténtalo de nuevo',
    id: 'Unduhan gagal, silakan coba lagi',
    ja: 'ダウンロードに失敗しました。もう一度お試しください',
    ko: '다운로드에 실패했습니다. 다시 시도해주세요',
    pt: 'Falha no download, por favor, tente novamente',
    zh: '下載失敗，請再試一次',
  },
});
