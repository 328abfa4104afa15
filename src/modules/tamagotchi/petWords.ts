import { useTranslation } from '#/shell/i18n';
import type { Locale } from '#/translations/locales';

const KEYS = [
  'unicorn',
  'dog',
  'cat',
  'food',
  'purity',
  'education',
  'sleep',
  'lamp',
  'lullaby',
  'wateringCan',
  'soap',
  'washcloth',
  'towel',
] as const;
export type PetWord = (typeof KEYS)[number];

/** Nothing here is written on the screen: these are the names for those who hear what others see. */
const WORDS: Record<Locale, string> = {
  en: 'Unicorn, Dog, Cat, Food, Bath, Puzzles, Sleep, Lamp, Lullaby, Watering can, Soap, Sponge, Towel',
  ru: 'Единорог, Собака, Кошка, Еда, Купание, Задачи, Сон, Лампа, Колыбельная, Лейка, Мыло, Губка, Полотенце',
  de: 'Einhorn, Hund, Katze, Essen, Baden, Rätsel, Schlafen, Lampe, Schlaflied, Gießkanne, Seife, Schwamm, Handtuch',
  uk: 'Єдиноріг, Собака, Кішка, Їжа, Купання, Задачі, Сон, Лампа, Колискова, Лійка, Мило, Губка, Рушник',
  cs: 'Jednorožec, Pes, Kočka, Jídlo, Koupel, Hádanky, Spánek, Lampa, Ukolébavka, Konev, Mýdlo, Houba, Ručník',
  pl: 'Jednorożec, Pies, Kot, Jedzenie, Kąpiel, Zagadki, Sen, Lampa, Kołysanka, Konewka, Mydło, Gąbka, Ręcznik',
  tr: 'Tek boynuz, Köpek, Kedi, Yemek, Banyo, Bulmacalar, Uyku, Lamba, Ninni, Sulama kabı, Sabun, Sünger, Havlu',
  'pt-br':
    'Unicórnio, Cachorro, Gato, Comida, Banho, Desafios, Sono, Abajur, Canção de ninar, Regador, Sabonete, Esponja, Toalha',
  'es-mx':
    'Unicornio, Perro, Gato, Comida, Baño, Acertijos, Dormir, Lámpara, Canción de cuna, Regadera, Jabón, Esponja, Toalla',
  'zh-cn': '独角兽, 小狗, 小猫, 食物, 洗澡, 谜题, 睡觉, 台灯, 摇篮曲, 洒水壶, 肥皂, 海绵, 毛巾',
  fr: 'Licorne, Chien, Chat, Repas, Bain, Énigmes, Dormir, Lampe, Berceuse, Arrosoir, Savon, Éponge, Serviette',
  it: 'Unicorno, Cane, Gatto, Cibo, Bagno, Indovinelli, Dormire, Lampada, Ninna nanna, Annaffiatoio, Sapone, Spugna, Asciugamano',
};

export function usePetWords(): (word: PetWord) => string {
  const { i18n } = useTranslation();
  const words = (WORDS[i18n.language as Locale] ?? WORDS.en).split(', ');
  return word => words[KEYS.indexOf(word)];
}
