/*
 * Holds the words for picking and cutting a picture, each in the same eight languages. Two name
 * the sources `pickPicture` offers; the third is the cutter's hint and also the label of its
 * dialog.
 */
import { textsOf } from '#/texts';

export const S = textsOf({
  melvoPickFromGallery: {
    en: 'Pick from gallery',
    ar: 'اختيار من المعرض',
    es: 'Elegir de la galería',
    id: 'Pilih dari galeri',
    ja: 'アルバムから選択',
    ko: '앨범에서 선택',
    pt: 'Escolher da galeria',
    zh: '從相簿選擇',
  },
  melvoTakeAPhone: {
    en: 'Take a phone',
    ar: 'التقاط صورة',
    es: 'Tomar una foto',
    id: 'Ambil foto',
    ja: '写真を撮る',
    ko: '사진 찍기',
    pt: 'Tirar uma foto',
    zh: '拍照',
  },
  CutPicture: {
    en: 'Move and zoom the picture',
    ar: 'حرّك الصورة وكبّرها',
    es: 'Mueve y amplía la imagen',
    id: 'Geser dan perbesar gambar',
    ja: '画像を動かして拡大できます',
    ko: '사진을 움직이고 확대하세요',
    pt: 'Mova e amplie a imagem',
    zh: '移動或縮放圖片',
  },
});
