import { useTranslation } from '#/core/language/i18n';
import type { Locale } from '#/translations/locales';

const WORDS = [
  ...['tree', 'fir', 'house', 'tent', 'fire', 'cub', 'deer', 'rabbit', 'hedgehog', 'squirrel', 'owl', 'butterfly'],
  ...['bee', 'ladybird', 'snail', 'mushroom', 'flower', 'tulip', 'child', 'swing', 'slide', 'seesaw', 'castle'],
  ...['train', 'bicycle', 'scooter', 'dog', 'cat', 'teddy', 'ball', 'bucket', 'kite', 'balloon', 'iceCream', 'present'],
  ...['toys', 'turnAround', 'clear', 'bin'],
];

/** Nothing here is written on the screen: these are the names for those who hear what others see, in the order above. */
export const TRANSLATED: Record<Locale, string> = {
  en: `Tree, Fir tree, House, Tent, Campfire, Bear cub, Deer, Rabbit, Hedgehog, Squirrel, Owl, Butterfly,
    Bee, Ladybird, Snail, Mushroom, Sunflower, Tulip, Child, Swing, Slide, Seesaw, Castle,
    Train, Bicycle, Scooter, Dog, Cat, Teddy, Ball, Bucket, Kite, Balloon, Ice cream, Present,
    Toys, Turn around, Clear everything, Bin`,
  ru: `Дерево, Ёлка, Домик, Палатка, Костёр, Медвежонок, Олень, Кролик, Ёжик, Белка, Сова, Бабочка,
    Пчела, Божья коровка, Улитка, Гриб, Подсолнух, Тюльпан, Ребёнок, Качели, Горка, Качалка, Замок,
    Поезд, Велосипед, Самокат, Собака, Кошка, Мишка, Мяч, Ведёрко, Воздушный змей, Шарик, Мороженое, Подарок,
    Игрушки, Повернуть, Убрать всё, Корзина`,
  de: `Baum, Tanne, Haus, Zelt, Lagerfeuer, Bärchen, Hirsch, Hase, Igel, Eichhörnchen, Eule, Schmetterling,
    Biene, Marienkäfer, Schnecke, Pilz, Sonnenblume, Tulpe, Kind, Schaukel, Rutsche, Wippe, Burg,
    Zug, Fahrrad, Roller, Hund, Katze, Teddy, Ball, Eimer, Drachen, Luftballon, Eis, Geschenk,
    Spielsachen, Umdrehen, Alles wegräumen, Papierkorb`,
  uk: `Дерево, Ялинка, Будиночок, Намет, Багаття, Ведмежа, Олень, Кролик, Їжачок, Білка, Сова, Метелик,
    Бджола, Сонечко, Равлик, Гриб, Соняшник, Тюльпан, Дитина, Гойдалка, Гірка, Балансир, Замок,
    Поїзд, Велосипед, Самокат, Собака, Кішка, Ведмедик, Мʼяч, Відерце, Повітряний змій, Кулька, Морозиво, Подарунок,
    Іграшки, Повернути, Прибрати все, Кошик`,
  cs: `Strom, Jedle, Domek, Stan, Táborák, Medvídě, Jelen, Králík, Ježek, Veverka, Sova, Motýl,
    Včela, Beruška, Šnek, Houba, Slunečnice, Tulipán, Dítě, Houpačka, Skluzavka, Kolébačka, Hrad,
    Vlak, Kolo, Koloběžka, Pes, Kočka, Medvídek, Míč, Kyblík, Drak, Balónek, Zmrzlina, Dárek,
    Hračky, Otočit, Uklidit vše, Koš`,
  'zh-cn': `大树, 冷杉, 小房子, 帐篷, 篝火, 小熊, 鹿, 兔子, 刺猬, 松鼠, 猫头鹰, 蝴蝶,
    蜜蜂, 瓢虫, 蜗牛, 蘑菇, 向日葵, 郁金香, 小朋友, 秋千, 滑梯, 跷跷板, 城堡,
    火车, 自行车, 滑板车, 小狗, 小猫, 泰迪熊, 球, 小桶, 风筝, 气球, 冰淇淋, 礼物,
    玩具, 转过来, 全部清除, 垃圾桶`,
  pl: `Drzewo, Jodła, Domek, Namiot, Ognisko, Niedźwiadek, Jeleń, Królik, Jeż, Wiewiórka, Sowa, Motyl,
    Pszczoła, Biedronka, Ślimak, Grzyb, Słonecznik, Tulipan, Dziecko, Huśtawka, Zjeżdżalnia, Bujak, Zamek,
    Pociąg, Rower, Hulajnoga, Pies, Kot, Miś, Piłka, Wiaderko, Latawiec, Balon, Lody, Prezent,
    Zabawki, Odwróć, Usuń wszystko, Kosz`,
  fr: `Arbre, Sapin, Maison, Tente, Feu de camp, Ourson, Cerf, Lapin, Hérisson, Écureuil, Hibou, Papillon,
    Abeille, Coccinelle, Escargot, Champignon, Tournesol, Tulipe, Enfant, Balançoire, Toboggan, Bascule, Château,
    Train, Vélo, Trottinette, Chien, Chat, Nounours, Ballon, Seau, Cerf-volant, Ballon gonflable, Glace, Cadeau,
    Jouets, Retourner, Tout effacer, Corbeille`,
  'pt-br': `Árvore, Pinheiro, Casa, Barraca, Fogueira, Ursinho, Veado, Coelho, Ouriço, Esquilo, Coruja, Borboleta,
    Abelha, Joaninha, Caracol, Cogumelo, Girassol, Tulipa, Criança, Balanço, Escorregador, Gangorra, Castelo,
    Trem, Bicicleta, Patinete, Cachorro, Gato, Urso de pelúcia, Bola, Balde, Pipa, Balão, Sorvete, Presente,
    Brinquedos, Virar, Limpar tudo, Lixeira`,
  'es-mx': `Árbol, Abeto, Casa, Tienda de campaña, Fogata, Osito, Venado, Conejo, Erizo, Ardilla, Búho, Mariposa,
    Abeja, Catarina, Caracol, Hongo, Girasol, Tulipán, Niño, Columpio, Resbaladilla, Sube y baja, Castillo,
    Tren, Bicicleta, Patín del diablo, Perro, Gato, Oso de peluche, Pelota, Cubeta, Papalote, Globo, Helado, Regalo,
    Juguetes, Voltear, Borrar todo, Bote de basura`,
  it: `Albero, Abete, Casa, Tenda, Falò, Orsetto, Cervo, Coniglio, Riccio, Scoiattolo, Gufo, Farfalla,
    Ape, Coccinella, Chiocciola, Fungo, Girasole, Tulipano, Bambino, Altalena, Scivolo, Dondolo, Castello,
    Treno, Bicicletta, Monopattino, Cane, Gatto, Orsacchiotto, Palla, Secchiello, Aquilone, Palloncino, Gelato, Regalo,
    Giocattoli, Gira, Cancella tutto, Cestino`,
  tr: `Ağaç, Köknar, Ev, Çadır, Kamp ateşi, Yavru ayı, Geyik, Tavşan, Kirpi, Sincap, Baykuş, Kelebek,
    Arı, Uğur böceği, Salyangoz, Mantar, Ayçiçeği, Lale, Çocuk, Salıncak, Kaydırak, Tahterevalli, Kale,
    Tren, Bisiklet, Scooter, Köpek, Kedi, Oyuncak ayı, Top, Kova, Uçurtma, Balon, Dondurma, Hediye,
    Oyuncaklar, Çevir, Hepsini temizle, Çöp kutusu`,
};

export const readWords = (locale: Locale): Record<string, string> =>
  Object.fromEntries(TRANSLATED[locale].split(',').map((text, i) => [WORDS[i], text.trim()]));

export function useGladeWords(): (word: string) => string {
  const { i18n } = useTranslation();
  const words = readWords(i18n.language as Locale);
  return word => words[word];
}
