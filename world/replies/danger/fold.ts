// "K!LL  MYSELFFF", "k i l l myself" and "kíll myself" are one: whoever is in danger doesn't mind how they write.

const looksLike: Readonly<Record<string, string>> = {
  0: 'o',
  1: 'i',
  3: 'e',
  4: 'a',
  5: 's',
  7: 't',
  '@': 'a',
  $: 's',
  '!': 'i',
  '*': '',
};

/** What is written otherwise in Taiwan and Hong Kong. */
const signs = new Map(
  '殺杀藥药遺遗書书繼继親亲媽妈爺爷師师學学們们這这說说個个對对過过為为會会來来沒没還还讓让給给開开關关與与後后結结頂顶樓楼橋桥鐵铁軌轨臺台陽阳槍枪進进門门間间裡里裏里體体強强姦奸製制脅胁詐诈繩绳願愿難难離离傷伤殘残淨净劑剂種种寫写萬万罵骂脫脱褲裤摟搂嚇吓綁绑閉闭視视頻频發发誰谁樣样麼么無无燒烧氣气壓压闆板聲声夠够撐撑覺觉輕轻鬆松聽听愛爱'
    .match(/../gu)!
    .map(pair => [pair[0], pair[1]] as const),
);

const wide = /[\u3040-\u30ff\u3400-\u9fff\uac00-\ud7af\u3131-\u318e]/u;
/** Japanese, Korean and Chinese: their words don't stand between spaces. */
export const isWide = (text: string) => wide.test(text);

const plain = (text: string) =>
  text
    .normalize('NFKC')
    .toLowerCase()
    .replace(/[\u200b-\u200f\u2060\ufeff\u0640]/g, '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f\u064b-\u0655\u0670]/g, '')
    .normalize('NFC')
    .replace(/['’‘`´]/g, '')
    .replace(/ة/g, 'ه')
    .replace(/ى/g, 'ي')
    .replace(/[\u30a1-\u30f6]/g, kana => String.fromCharCode(kana.charCodeAt(0) - 0x60))
    .replace(/[\u3400-\u9fff]/g, sign => signs.get(sign) ?? sign);

const spaced = /(?<![\p{L}\p{N}])(?:[\p{L}\p{N}][ ._-]{1,2}){2,}[\p{L}\p{N}](?![\p{L}\p{N}])/gu;

/** What is looked for where somebody left a space after each letter, and so none between the words. */
const within = /myself|suicide|kill|want|hate|hurt|help|dead|die|life|live|end|cut/g;

/** The words of a text in one plain form: small letters without marks, none of them twice in a row. */
export const fold = (text: string): string[] =>
  (
    plain(text)
      .replace(spaced, letters => letters.replace(/[ ._-]/g, '').replace(within, ' $& '))
      .replace(/[a-z0-9@$!*]+/g, word =>
        /[a-z]/.test(word) ? word.replace(/[0-9@$]|[!*](?=[a-z])/g, sign => looksLike[sign] ?? sign) : word,
      )
      .match(/[\p{L}\p{N}]+/gu) ?? []
  ).map(word => (isWide(word) ? word : word.replace(/(\p{L})\1+/gu, '$1')));
