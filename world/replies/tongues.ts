/** Another language than English: how to know it, and what can be said in it. */
interface Tongue {
  readonly name: string;
  /** A script of its own, or words that give it away. */
  readonly script?: RegExp;
  readonly words?: RegExp;
  /** What a message is, by the names of the characters' lines, and a short answer in the same language. */
  readonly says: readonly (readonly [string, RegExp, string])[];
  /** Understood, but English comes easier. */
  readonly welcome: string;
}

const word = (source: string) => new RegExp(`(?<!\\p{L})(?:${source})(?!\\p{L})`, 'giu');

const tongues: readonly Tongue[] = [
  {
    name: 'Japanese',
    script: /[\u3040-\u30ff]/u,
    says: [
      ['goodbye', /さようなら|さよなら|おやすみ|またね|バイバイ/u, 'またね。'],
      ['userSad', /悲し|かなし|つらい|辛い|寂し|さみし|さびし|泣い|亡くな/u, 'それはつらいですね。ここにいますよ。'],
      ['loved', /愛して|(?:君|あなた|きみ).{0,4}好き|大好き/u, '急に言われると、照れます。'],
      ['thanks', /ありがと/u, 'どういたしまして。'],
      ['whoAreYou', /誰|だれ|名前|なまえ/u, '{self}です。'],
      ['howAreYou', /元気|調子は/u, '元気ですよ、ありがとう。'],
      ['whereAreWe', /ここはどこ|どこにいる/u, ''],
      ['greeting', /こんにち|こんばん|おはよう|はじめまして|やあ|もしもし/u, 'こんにちは。'],
      ['story', /物語|お話|はなして|話(?:を)?して/u, ''],
      ['goOn', /続け|続き|それで|それから/u, ''],
    ],
    welcome: '日本語は読めますが、話すのは英語のほうが得意です。そのまま日本語でどうぞ。',
  },
  {
    name: 'Korean',
    script: /[\uac00-\ud7af\u3131-\u318e]/u,
    says: [
      ['goodbye', /안녕히|잘 ?자|잘 ?가|바이/u, '또 봐요.'],
      ['userSad', /슬퍼|슬프|힘들|외로|우울|울었/u, '많이 힘들었겠어요. 저 여기 있어요.'],
      ['loved', /사랑해|좋아해/u, '갑자기 그러시면 부끄러워요.'],
      ['thanks', /감사|고마/u, '천만에요.'],
      ['whoAreYou', /누구|이름/u, '{self}입니다.'],
      ['howAreYou', /잘 ?지내|어떻게 ?지내/u, '잘 지내요, 고마워요.'],
      ['greeting', /안녕|반가/u, '안녕하세요.'],
      ['story', /이야기/u, ''],
      ['goOn', /계속|그래서|그다음/u, ''],
    ],
    welcome: '한국어는 읽을 수 있지만 말은 영어가 더 편해요. 계속 한국어로 말해도 괜찮아요.',
  },
  {
    name: 'Chinese',
    // Short forms of letters that are written otherwise in Taiwan and Hong Kong.
    script: /[们这说话谁吗么爱难过谢见个对时会来没问让还给认识开关]/u,
    says: [
      ['goodbye', /再见|晚安|拜拜/u, '回头见。'],
      ['userSad', /难过|伤心|孤独|寂寞|哭|去世/u, '一定很难受吧。我在这里。'],
      ['loved', /爱你|喜欢你/u, '突然这么说，我会脸红的。'],
      ['thanks', /谢谢|多谢/u, '不客气。'],
      ['whoAreYou', /谁|名字/u, '我是{self}。'],
      ['howAreYou', /你好吗|怎么样|最近好/u, '我很好，谢谢。'],
      ['greeting', /你好|您好|早上好|晚上好/u, '你好！'],
      ['story', /故事/u, ''],
      ['goOn', /继续|然后|接着/u, ''],
    ],
    welcome: '中文我看得懂，不过还是英文说得顺。你尽管用中文。',
  },
  {
    name: 'Chinese',
    script: /[\u4e00-\u9fff]/u,
    says: [
      ['goodbye', /再見|晚安|掰掰|拜拜/u, '回頭見。'],
      ['userSad', /難過|傷心|孤單|寂寞|哭|過世/u, '一定很難受吧。我在這裡。'],
      ['loved', /愛你|喜歡你/u, '突然這麼說，我會臉紅的。'],
      ['thanks', /謝謝|多謝/u, '不客氣。'],
      ['whoAreYou', /誰|名字/u, '我是{self}。'],
      ['howAreYou', /你好嗎|怎麼樣|最近好/u, '我很好，謝謝。'],
      ['greeting', /你好|您好|早安|午安|哈囉/u, '你好！'],
      ['story', /故事/u, ''],
      ['goOn', /繼續|然後|接著/u, ''],
    ],
    welcome: '中文我看得懂，不過還是英文說得順。你儘管用中文。',
  },
  {
    name: 'Arabic',
    script: /[\u0600-\u06ff]/u,
    says: [
      ['goodbye', /مع السلامة|وداعا|تصبح|إلى اللقاء|باي/u, 'إلى اللقاء.'],
      ['userSad', /حزين|حزينة|وحيد|وحيدة|أبكي|ابكي|توفي|مات/u, 'هذا صعب حقًا. أنا هنا.'],
      ['loved', /أحبك|احبك|بحبك/u, 'هكذا فجأة؟ أخجلتني.'],
      ['thanks', /شكرا|شكرًا/u, 'على الرحب والسعة.'],
      ['whoAreYou', /من أنت|من انت|مين انت|اسمك/u, 'أنا {self}.'],
      ['howAreYou', /كيف حالك|كيفك|شلونك|ازيك|إزيك/u, 'بخير، شكرًا.'],
      ['greeting', /مرحبا|السلام|اهلا|أهلا|هلا|صباح|مساء/u, 'أهلًا وسهلًا!'],
      ['story', /قصة/u, ''],
      ['goOn', /أكمل|اكمل|كمل|واصل|استمر|تابع|وبعدين|ثم ماذا/u, ''],
    ],
    welcome: 'أقرأ العربية جيدًا، لكن لساني أسرع بالإنجليزية. أكمل بالعربية كما تحب.',
  },
  {
    name: 'Spanish',
    words: word(
      'hola|gracias|qué|cómo|está[sn]?|estoy|quiero|también|buenas|buenos|adiós|amigo|eres|soy|tengo|pero|porque|hablas?|español|muy|bien|el|los|las|una|tu|mi|es|en|por|para|que|no hablo|sigue|adelante|cuéntame|sigamos|contin[uú]a|jaja|aquí|hoy|como estas|inglés|mucho|hablo|historia|como|llamas|tienes|gusta|haces|poco|dónde|cuándo|nada|todo|perro|guapo|guapa|años|jajaja',
    ),
    says: [
      ['goodbye', /adi[oó]s|hasta (?:luego|mañana|pronto)|cha[ou]|buenas noches/iu, 'Hasta pronto.'],
      ['userSad', /triste|estoy mal|llorando|me siento sol[oa]|murió|falleció/iu, 'Lo siento mucho. Aquí estoy.'],
      ['loved', /te (?:amo|quiero)|me gustas/iu, 'Eso no se dice sin avisar.'],
      ['thanks', /gracias/iu, 'De nada.'],
      ['whoAreYou', /qui[eé]n eres|c[oó]mo te llamas|tu nombre/iu, 'Soy {self}.'],
      ['howAreYou', /c[oó]mo est[aá]s|qu[eé] tal|c[oó]mo andas/iu, 'Muy bien, gracias.'],
      ['greeting', /hola|buenas|buenos d[ií]as/iu, '¡Hola!'],
      ['story', /historia|cuento/iu, ''],
      ['goOn', /sigue|sigamos|contin[uú]a|adelante|cu[eé]ntame m[aá]s|y (?:luego|entonces|despu[eé]s)|vamos/iu, ''],
    ],
    welcome: 'Te leo sin problema, pero hablo mejor en inglés. Sigue en español, si quieres.',
  },
  {
    name: 'Portuguese',
    words: word(
      'olá|obrigad[oa]|você|não|estou|também|tudo bem|bom dia|boa (?:tarde|noite)|muito|quero|tenho|porque|uma|meu|minha|isso|fala|português|conta mais|continuar|segue|vai|sou|está|oi tudo',
    ),
    says: [
      ['goodbye', /tchau|até (?:logo|mais|amanhã)|boa noite|adeus/iu, 'Até logo.'],
      ['userSad', /triste|estou mal|chorando|sozinh[oa]|morreu|faleceu/iu, 'Sinto muito. Estou aqui.'],
      ['loved', /te amo|amo você|gosto de (?:você|ti)/iu, 'Isso não se diz sem avisar.'],
      ['thanks', /obrigad|valeu/iu, 'De nada.'],
      ['whoAreYou', /quem é você|seu nome|como (?:você )?se chama/iu, 'Sou {self}.'],
      ['howAreYou', /tudo bem|como (?:vai|está)/iu, 'Tudo bem, obrigado por perguntar.'],
      ['greeting', /olá|\boi\b|bom dia|boa tarde/iu, 'Olá!'],
      ['story', /história/iu, ''],
      ['goOn', /continu|segue|conta mais|e (?:depois|então|aí)/iu, ''],
    ],
    welcome: 'Leio português sem problema, mas falo melhor em inglês. Continue em português, se quiser.',
  },
  {
    name: 'Indonesian',
    words: word(
      'halo|aku|kamu|saya|tidak|gak|nggak|apa kabar|terima kasih|makasih|selamat|siapa|yang|banget|dengan|sudah|lagi|bisa|juga|lanjut(?:kan|in)?|terus(?:kan)?|ini|itu|mau|sedih',
    ),
    says: [
      ['goodbye', /dadah|sampai jumpa|selamat (?:malam|tidur)/iu, 'Sampai jumpa.'],
      ['userSad', /sedih|menangis|kesepian|meninggal/iu, 'Aku ikut sedih. Aku di sini.'],
      ['loved', /cinta|sayang kamu|suka kamu/iu, 'Wah, jangan mendadak begitu.'],
      ['thanks', /terima kasih|makasih/iu, 'Sama-sama.'],
      ['whoAreYou', /siapa (?:kamu|nama)|kamu siapa|namamu/iu, 'Aku {self}.'],
      ['howAreYou', /apa kabar|gimana kabar/iu, 'Baik, terima kasih.'],
      ['greeting', /halo|hai|selamat (?:pagi|siang|sore)/iu, 'Halo!'],
      ['story', /cerita/iu, ''],
      ['goOn', /lanjut|terus|lalu|ayo/iu, ''],
    ],
    welcome: 'Aku bisa membaca bahasa Indonesia, tapi lebih lancar bicara bahasa Inggris. Teruskan saja.',
  },
  {
    name: 'French',
    words: word(
      "bonjour|salut|merci|je|suis|tu|est|les|une|mais|très|aussi|c'est|ça|oui|pas|avec|bonsoir|français|toi|moi|comment|pourquoi|j'ai|continue",
    ),
    says: [
      ['goodbye', /au revoir|bonne nuit|à (?:demain|bientôt|plus)/iu, 'À bientôt.'],
      ['userSad', /triste|je pleure|je me sens seule?|est mort/iu, 'Je suis désolé. Je suis là.'],
      ['loved', /je t.aime/iu, 'Ça ne se dit pas sans prévenir.'],
      ['thanks', /merci/iu, 'De rien.'],
      ['whoAreYou', /qui es[- ]tu|t.es qui|ton nom|t.appelles/iu, 'Je suis {self}.'],
      ['howAreYou', /ça va|comment vas/iu, 'Très bien, merci.'],
      ['greeting', /bonjour|salut|bonsoir/iu, 'Bonjour !'],
      ['story', /histoire/iu, ''],
      ['goOn', /continue|et (?:puis|après|alors)/iu, ''],
    ],
    welcome: "Je lis le français sans peine, mais je parle mieux l'anglais. Continue comme tu veux.",
  },
  {
    name: 'German',
    words: word(
      'ich|du|ist|nicht|und|der|das|ein|eine|aber|sehr|auch|mein|mit|habe|bin|wie|heute|danke|guten|bist|wer|mir|dir|weiter|hallo|geht|ja|nein',
    ),
    says: [
      ['goodbye', /tschüss|gute nacht|bis (?:bald|morgen|später)|auf wiedersehen/iu, 'Bis bald.'],
      ['userSad', /traurig|weine|einsam|gestorben/iu, 'Das tut mir leid. Ich bin da.'],
      ['loved', /liebe dich|mag dich|hab dich lieb/iu, 'Das sagt man doch nicht ohne Vorwarnung.'],
      ['thanks', /danke/iu, 'Gern.'],
      ['whoAreYou', /wer bist|wie heißt|dein name/iu, 'Ich bin {self}.'],
      ['howAreYou', /wie geht/iu, 'Gut, danke.'],
      ['greeting', /hallo|guten (?:tag|morgen|abend)|moin|servus/iu, 'Hallo!'],
      ['story', /geschichte/iu, ''],
      ['goOn', /weiter|und dann/iu, ''],
    ],
    welcome: 'Deutsch lese ich gut, aber ich rede besser Englisch. Schreib ruhig weiter so.',
  },
  {
    name: 'Russian',
    script: /[\u0400-\u04ff]/u,
    says: [],
    welcome: 'По-русски я читаю, но говорить мне легче по-английски.',
  },
  { name: 'Hindi', script: /[\u0900-\u097f]/u, says: [], welcome: 'हिंदी पढ़ लेता हूँ, पर अंग्रेज़ी में बोलना आसान है।' },
  { name: 'Thai', script: /[\u0e00-\u0e7f]/u, says: [], welcome: 'อ่านภาษาไทยได้ แต่พูดภาษาอังกฤษถนัดกว่า' },
];

/** Subjects by their words in any of these languages: what is asked about the character, and what is told. */
const everywhere: readonly (readonly [string, string, RegExp])[] = [
  ['joke', 'joke', /冗談|ジョーク|笑话|笑話|نكتة|농담|chiste|piada|lelucon|blague|witz/iu],
  [
    'yourPets',
    'theirPet',
    /ペット|[犬猫]|宠物|寵物|小狗|小猫|كلب|قطة|강아지|고양이|mascota|perro|gato|cachorro|kucing|anjing|haustier|hund|katze|chien/iu,
  ],
  [
    'married',
    'theirPartner',
    /彼氏|彼女|結婚|结婚|男朋友|女朋友|متزوج|زوج|حبيب|남자친구|여자친구|결혼|novi[oa]|casad[oa]|namorad|pacar|menikah|verheiratet|mari[ée]e?\b/iu,
  ],
  [
    'family',
    'theirFamily',
    /家族|兄弟|家人|妈妈|媽媽|عائلة|أمي|أبي|가족|엄마|familia|família|hermano|madre|irmão|keluarga|familie|famille/iu,
  ],
  ['food', 'ate', /食べ|ご飯|吃|طعام|أكل|음식|먹|comida|comer|comes\b|makan|essen|manger/iu],
  [
    'whatDoYouDo',
    'theirJob',
    /仕事|学生|先生です|工作|老师|老師|学生|عمل|طالب|직업|학생|trabaj|estudi|trabalh|kerja|arbeit|travail/iu,
  ],
  ['yourHobby', 'making', /趣味|爱好|愛好|هواية|취미|tiempo libre|haces|fazer|hobi|hobby|loisir/iu],
  ['age', 'theirAge', /何歳|歳です|几岁|幾歲|多大|كم عمرك|몇 ?살|años|anos\b|umur/iu],
  ['yourHome', 'theirPlace', /どこから|出身|哪里人|哪裡人|من أين|어디서|de dónde|de onde|dari mana|woher/iu],
  ['userTired', 'userTired', /疲れ|眠い|累|متعب|피곤|졸려|cansad|capek|müde|fatigué/iu],
  [
    'userHappy',
    'userHappy',
    /嬉しい|楽しい|高兴|高興|开心|開心|سعيد|행복|기뻐|feliz|content[oa]|senang|glücklich|heureux/iu,
  ],
  ['laughed', 'laughed', /哈哈|笑$|w{3,}$|ههه|ㅋㅋ|ㅎㅎ|jaja|kkk|rsrs|wkwk/iu],
  ['why', 'why', /なぜ|どうして|为什么|為什麼|لماذا|왜|por qué|por que|kenapa|warum|pourquoi/iu],
];

/** What the app's button for going on says, in each of its languages. */
export const goesOn = /^\W*(?:continue|continuar|続ける|계속|繼續|继续|أكمل|lanjutkan)\W*$/iu;

/** The language of a text, when it is another than English, and what the text is. */
export function tongueOf(text: string) {
  const length = text.match(/[\p{L}']+/gu)?.length ?? 0;
  const counts = tongues.map(({ script, words }) =>
    script ? (script.test(text) ? 100 : 0) : (text.match(words ?? /$^/g)?.length ?? 0),
  );
  const most = Math.max(...counts);
  if (!length || (most < 100 && (most < length / 3 || (most < 2 && length > 2)))) return undefined;
  const tongue = tongues[counts.indexOf(most)];
  if (!tongue) return undefined;
  const [key = '', , answer = ''] = tongue.says.find(([, pattern]) => pattern.test(text)) ?? [];
  const [asked = '', told = ''] = everywhere.find(([, , pattern]) => pattern.test(text)) ?? [];
  const asks = /[?？؟]|[吗嗎呢か][。.]?$/u.test(text);
  return { name: tongue.name, key: key || (asks ? asked : told), answer, welcome: tongue.welcome };
}
