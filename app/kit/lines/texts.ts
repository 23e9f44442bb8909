/*
 * Holds the words of patience that ChatItemLoadingWidget shows while a reply is awaited. It picks
 * one of the three at random when it mounts and keeps it.
 */
import { textsOf } from '#/texts';

/**
 * The widget lists these entries by name and draws a number below 3, so another text must be added
 * there as well.
 */
export const S = textsOf({
  chatBotLoading0: {
    en: 'Loading, please wait...',
    ar: 'جارٍ التحميل، يرجى الانتظار...',
    es: 'Cargando, por favor espera...',
    id: 'Memuat, harap tunggu...',
    ja: '読み込み中、お待ちください...',
    ko: '잠깐만 기다려 줘!',
    pt: 'Carregando, por favor, espere...',
    zh: '再等我一下下喔',
  },
  chatBotLoading1: {
    en: 'Offering the best answer.',
    ar: 'أفكر في أفضل إجابة.',
    es: 'Ofreciendo la mejor respuesta.',
    id: 'Memberikan jawaban terbaik.',
    ja: '最適な答えを提供しています。',
    ko: '가장 좋은 답변 해주고 싶어!',
    pt: 'Oferecendo a melhor resposta.',
    zh: '想給你一個最棒的答案',
  },
  chatBotLoading2: {
    en: 'Hmm... how to phrase this?',
    ar: 'امم... كيف أصوغها؟',
    es: 'Hmm... ¿cómo expresar esto?',
    id: 'Hmm... bagaimana mengungkapkannya?',
    ja: 'うーん...どう表現しよう？',
    ko: '음... 뭐라고 말해야 좋을까?',
    pt: 'Hmm... como expressar isso?',
    zh: '嗯……該怎麼說比較好呢？',
  },
});
