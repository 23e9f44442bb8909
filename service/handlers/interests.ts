/** What the tabs of the home page are called. All but the first are also interests of users and tags of characters. */
const names: Record<string, string> = {
  en: 'For You, Romance, Fantasy, Mystery, Comedy, Adventure, Friendship, Slice of life, Supernatural, Drama, Science fiction, Music',
  ar: 'لك, رومانسية, خيال, غموض, كوميديا, مغامرة, صداقة, يوميات, خوارق, دراما, خيال علمي, موسيقى',
  es: 'Para ti, Romance, Fantasía, Misterio, Comedia, Aventura, Amistad, Cotidiano, Sobrenatural, Drama, Ciencia ficción, Música',
  id: 'Untukmu, Romansa, Fantasi, Misteri, Komedi, Petualangan, Persahabatan, Keseharian, Supranatural, Drama, Fiksi ilmiah, Musik',
  ja: 'おすすめ, 恋愛, ファンタジー, ミステリー, コメディ, 冒険, 友情, 日常, オカルト, ドラマ, SF, 音楽',
  ko: '추천, 로맨스, 판타지, 미스터리, 코미디, 모험, 우정, 일상, 초자연, 드라마, SF, 음악',
  pt: 'Para você, Romance, Fantasia, Mistério, Comédia, Aventura, Amizade, Cotidiano, Sobrenatural, Drama, Ficção científica, Música',
  zh: '為你推薦, 浪漫, 奇幻, 懸疑, 喜劇, 冒險, 友情, 日常, 超自然, 劇情, 科幻, 音樂',
};

export const tabs = names.en.split(', ').map((name, i) => ({
  id: i + 1,
  name,
  title: (language: string) => (names[language] ?? names.en).split(', ')[i],
}));

export const [forYou, ...interests] = tabs;
