/** The sticker album of a hero. `stickers` are the names of the drawings on them. */
export interface StickerAlbum {
  collectionId: number;
  name: string;
  /** The id of the first sticker. The others have the ids that follow. */
  firstCardId: number;
  stickers: readonly string[];
}

const album = (collectionId: number, name: string, firstCardId: number, stickers: string): StickerAlbum => ({
  collectionId,
  name,
  firstCardId,
  stickers: stickers.split(' '),
});

export const STICKER_ALBUMS: readonly StickerAlbum[] = [
  album(
    1,
    'Bromli’s friends',
    1,
    'cat dog rabbit mouse bear fox lion tiger elephant giraffe monkey panda koala penguin owl parrot frog turtle hedgehog squirrel unicorn',
  ),
  album(
    23,
    'Scout',
    435,
    'tent backpack boot cap tree fir leaf acorn mountain deer ladybird butterfly bee snail bicycle fire mushroom',
  ),
  album(
    25,
    'Detective',
    452,
    'magnifier key lock candle clock hat coat umbrella book envelope train lamp door telescope pencil gloves castle',
  ),
  album(
    26,
    'Skater',
    469,
    'skateboard scooter tShirt shorts socks shoe glasses ball football basketball yoyo kite slide bus car motorcycle racingCar',
  ),
  album(
    27,
    'Rock star',
    486,
    'guitar drum trumpet bell star helicopter television camera phone crown ring scarf dress trophy medal planet lollipop',
  ),
  album(
    28,
    'Scientist',
    503,
    'rocket robot magnet earth moon sun cloud rain rainbow snowflake drop dinosaur octopus crab whale dolphin ruler',
  ),
  album(
    30,
    'Trader',
    520,
    'house truck tram ship plane sailboat policeCar ambulance fireEngine handbag trousers treasure books scissors hammer chair crayon',
  ),
  album(
    31,
    'Cook',
    537,
    'bread cheese egg milk pizza sandwich soup pancakes honey spoon plate teapot cup tomato carrot pepper onion corn salad',
  ),
  album(
    32,
    'Party hero',
    556,
    'balloon present cake birthdayCake cupcake cookie doughnut sweet iceCream chocolate popcorn juice wand paints paintbrush puzzle teddy',
  ),
  album(
    33,
    'Farmer',
    573,
    'cow pig horse sheep goat duck rooster chick apple pear cherries strawberry pumpkin peas potato flower cucumber',
  ),
];
