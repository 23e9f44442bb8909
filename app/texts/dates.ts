// The words of dates, for the wheels that pick one.
const months = [
  'يناير',
  'فبراير',
  'مارس',
  'إبريل',
  'مايو',
  'يونيو',
  'يوليو',
  'أغسطس',
  'سبتمبر',
  'أكتوبر',
  'نوفمبر',
  'ديسمبر',
];

/**
 * The two patterns are lists in which field codes and the literal text between them alternate; D
 * stands for the weekday.
 */
const en = {
  cancel: 'Cancel',
  done: 'Done',
  today: 'Today',
  monthShort: ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'],
  monthLong: [
    'January',
    'February',
    'March',
    'April',
    'May',
    'June',
    'July',
    'August',
    'September',
    'October',
    'November',
    'December',
  ],
  /** Monday first. */
  day: ['Mon', 'Tue', 'Wed', 'Thur', 'Fri', 'Sat', 'Sun'],
  am: 'AM',
  pm: 'PM',
  /** How a day of this year is written, and one of another year. */
  thisYear: ['D', ' ', 'M', ' ', 'dd'],
  otherYear: ['D', ' ', 'M', ' ', 'dd', ', ', 'yyyy'],
};
/**
 * English sets the shape, so a language that lacks a key doesn't compile. Lengths aren't checked:
 * twelve months and seven days, Monday first, must be kept by hand.
 */
type Words = typeof en;

/**
 * After the spread only the two date patterns are still English; every other key is replaced
 * below.
 */
const ar: Words = {
  ...en,
  cancel: 'إنهاء',
  done: 'تأكيد',
  today: 'اليوم',
  monthShort: months,
  monthLong: months,
  day: ['الإثنين', 'الثلاثاء', 'الأربعاء', 'الخميس', 'الجمعه', 'السبت', 'الاحد'],
  am: 'ص',
  pm: 'م',
};

/** Day before month, as in most of the world. */
const dayFirst = { thisYear: ['D', ', ', 'd', ' ', 'M'], otherYear: ['D', ', ', 'd', ' ', 'M', ' ', 'yyyy'] };
/**
 * The lists are split at blanks, so no name in them may contain one. "a. m." can, as it is a plain
 * string.
 */
const es: Words = {
  ...dayFirst,
  cancel: 'Cancelar',
  done: 'Listo',
  today: 'Hoy',
  monthShort: 'ene feb mar abr may jun jul ago sep oct nov dic'.split(' '),
  monthLong: 'enero febrero marzo abril mayo junio julio agosto septiembre octubre noviembre diciembre'.split(' '),
  day: 'lun mar mié jue vie sáb dom'.split(' '),
  am: 'a. m.',
  pm: 'p. m.',
};
/**
 * The week runs from Sen, Monday, to Min, Sunday, in the same order as the English list.
 */
const id: Words = {
  ...dayFirst,
  cancel: 'Batal',
  done: 'Selesai',
  today: 'Hari ini',
  monthShort: 'Jan Feb Mar Apr Mei Jun Jul Agu Sep Okt Nov Des'.split(' '),
  monthLong: 'Januari Februari Maret April Mei Juni Juli Agustus September Oktober November Desember'.split(' '),
  day: 'Sen Sel Rab Kam Jum Sab Min'.split(' '),
  am: 'AM',
  pm: 'PM',
};
/**
 * Shares the pattern arrays of dayFirst with es and id, so they must not be changed in place.
 */
const pt: Words = {
  ...dayFirst,
  cancel: 'Cancelar',
  done: 'Concluído',
  today: 'Hoje',
  monthShort: 'jan fev mar abr mai jun jul ago set out nov dez'.split(' '),
  monthLong: 'janeiro fevereiro março abril maio junho julho agosto setembro outubro novembro dezembro'.split(' '),
  day: 'seg ter qua qui sex sáb dom'.split(' '),
  am: 'AM',
  pm: 'PM',
};

/** Numbers with the signs of year, month and day behind them, the weekday last. */
function numbered(year: string, month: string, day: string) {
  // Only the length of the English list counts here. The index starts at 0, so January becomes 0 +
  // 1 with the sign behind it: "1月" in Japanese.
  const names = en.monthShort.map((_, i) => `${i + 1}${month}`);
  const thisYear = ['mm', month, 'dd', day, 'D'];
  // Another year puts its number and sign in front of the same pattern: yyyy 年 mm 月 dd 日 D in
  // Japanese.
  return { monthShort: names, monthLong: names, thisYear, otherYear: ['yyyy', year, ...thisYear] };
}
/**
 * Spreading the string gives one character per day, so 月 becomes "(月)".
 */
const ja: Words = {
  ...numbered('年', '月', '日'),
  cancel: 'キャンセル',
  done: '完了',
  today: '今日',
  day: [...'月火水木金土日'].map(day => `(${day})`),
  am: '午前',
  pm: '午後',
};
/**
 * The blank after 일 belongs to the sign: it keeps the day apart from the weekday that follows.
 */
const ko: Words = {
  ...numbered('년', '월', '일 '),
  cancel: '취소',
  done: '완료',
  today: '오늘',
  day: [...'월화수목금토일'].map(day => `(${day})`),
  am: '오전',
  pm: '오후',
};
/**
 * Here too the day's sign ends in a blank. The weekdays get a prefix instead of brackets: 一
 * becomes 星期一.
 */
const zh: Words = {
  ...numbered('年', '月', '日 '),
  cancel: '取消',
  done: '確定',
  today: '今天',
  day: [...'一二三四五六日'].map(day => `星期${day}`),
  am: '上午',
  pm: '下午',
};

/**
 * English is left out because it is the fallback. Keys are bare codes, so "pt" finds its words
 * while "pt-BR" would get English.
 */
const languages: Record<string, Words> = { ar, es, id, ja, ko, pt, zh };

/** English for every language that has no words of its own here. */
export const i18nObjInLocale = (locale: string) => languages[locale] ?? en;
