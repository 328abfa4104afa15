import { useTranslation } from '#/core/language/i18n';
import type { Locale } from '#/translations/locales';

/** From the top of the box to the eraser, for those who hear what others see. */
const NAMES: Record<Locale, string> = {
  en: `Brown, Grey, Black, White, Light pink, Pink, Purple, Violet, Dark blue, Blue,
    Light blue, Turquoise, Dark green, Green, Lime green, Yellow, Light orange, Orange, Red, Eraser`,
  de: `Braun, Grau, Schwarz, Weiß, Rosa, Pink, Lila, Violett, Dunkelblau, Blau,
    Hellblau, Türkis, Dunkelgrün, Grün, Hellgrün, Gelb, Hellorange, Orange, Rot, Radiergummi`,
  fr: `Marron, Gris, Noir, Blanc, Rose clair, Rose, Mauve, Violet, Bleu foncé, Bleu,
    Bleu clair, Turquoise, Vert foncé, Vert, Vert clair, Jaune, Orange clair, Orange, Rouge, Gomme`,
  it: `Marrone, Grigio, Nero, Bianco, Rosa chiaro, Rosa, Lilla, Viola, Blu scuro, Blu,
    Azzurro, Turchese, Verde scuro, Verde, Verde chiaro, Giallo, Arancione chiaro, Arancione, Rosso, Gomma`,
  'es-mx': `Café, Gris, Negro, Blanco, Rosa claro, Rosa, Lila, Morado, Azul oscuro, Azul,
    Azul claro, Turquesa, Verde oscuro, Verde, Verde claro, Amarillo, Naranja claro, Naranja, Rojo, Goma`,
  'pt-br': `Marrom, Cinza, Preto, Branco, Rosa-claro, Rosa, Lilás, Roxo, Azul-escuro, Azul,
    Azul-claro, Turquesa, Verde-escuro, Verde, Verde-claro, Amarelo, Laranja-claro, Laranja, Vermelho, Borracha`,
  pl: `Brązowy, Szary, Czarny, Biały, Jasnoróżowy, Różowy, Liliowy, Fioletowy, Granatowy, Niebieski,
    Błękitny, Turkusowy, Ciemnozielony, Zielony, Jasnozielony, Żółty, Jasnopomarańczowy, Pomarańczowy, Czerwony, Gumka`,
  cs: `Hnědá, Šedá, Černá, Bílá, Světle růžová, Růžová, Lila, Fialová, Tmavě modrá, Modrá,
    Světle modrá, Tyrkysová, Tmavě zelená, Zelená, Světle zelená, Žlutá, Světle oranžová, Oranžová, Červená, Guma`,
  ru: `Коричневый, Серый, Чёрный, Белый, Светло-розовый, Розовый, Сиреневый, Фиолетовый, Тёмно-синий, Синий,
    Голубой, Бирюзовый, Тёмно-зелёный, Зелёный, Салатовый, Жёлтый, Светло-оранжевый, Оранжевый, Красный, Ластик`,
  uk: `Коричневий, Сірий, Чорний, Білий, Світло-рожевий, Рожевий, Бузковий, Фіолетовий, Темно-синій, Синій,
    Блакитний, Бірюзовий, Темно-зелений, Зелений, Салатовий, Жовтий, Світло-помаранчевий, Помаранчевий, Червоний, Гумка`,
  tr: `Kahverengi, Gri, Siyah, Beyaz, Açık pembe, Pembe, Lila, Mor, Lacivert, Mavi,
    Açık mavi, Turkuaz, Koyu yeşil, Yeşil, Açık yeşil, Sarı, Açık turuncu, Turuncu, Kırmızı, Silgi`,
  'zh-cn': `棕色, 灰色, 黑色, 白色, 浅粉色, 粉色, 浅紫色, 紫色, 深蓝色, 蓝色,
    天蓝色, 青绿色, 深绿色, 绿色, 浅绿色, 黄色, 浅橙色, 橙色, 红色, 橡皮`,
};

export function useCrayonNames(): string[] {
  const { i18n } = useTranslation();
  return NAMES[i18n.language as Locale].split(',').map(name => name.trim());
}
