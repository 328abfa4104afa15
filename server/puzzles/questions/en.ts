/**
 * What the puzzles say. Questions and hints are whole sentences without {values}: they are recorded as they stand, and
 * no language has to change words to fit a number. Explanations may contain {values}; `recordings.ts` tells which of
 * these are spoken.
 */
const questions = {
  oddThing: {
    question: 'One of these is different. Which one?',
    hint: 'Look at them one after the other. What do most of them have in common?',
    explanation: 'All the others are the same.',
  },
  oddGroup: {
    question: 'All but one of these belong together. Which one does not?',
    hint: 'Say what each of them is. Where would you find it?',
  },
  oddSide: {
    question: 'One of these looks the other way. Which one?',
    hint: 'Start with the first one. Which way does it look? And the next?',
    explanation: 'This one looks the other way.',
  },
  oddFigure: {
    question: 'All but one of these follow the same rule. Which one breaks it?',
    hint: 'First look only at the shapes, then only at the colors. What is the same on nearly all of them?',
  },
  nextThing: {
    question: 'What comes next in the row?',
    hint: 'Say the row aloud from the start. When does it begin again?',
  },
  nextNumber: {
    question: 'Which number comes next?',
    hint: 'How far is it from each number to the next one?',
  },
  shadowOwner: {
    question: 'Whose shadow is this?',
    hint: 'Look at the edge of the shadow. Can you see ears, wheels or a stalk?',
    explanation: 'Its edge is just like the edge of the shadow.',
  },
  shadowOf: {
    question: 'Which shadow belongs to the picture?',
    hint: 'Look which way it faces, and go round its edge with your finger.',
    explanation: 'This shadow has the same edge and faces the same way.',
  },
  shadowGroup: {
    question: 'They stand together. Which shadow do they make?',
    hint: 'Find the one on the left first. Then look at the one next to it.',
    explanation: 'Here everyone stands in the right place.',
  },
  most: {
    question: 'Which plate has the most?',
    hint: 'Count them with your finger, one plate after the other.',
    explanation: 'There are {answer} here. That is the most.',
  },
  howMany: {
    question: 'How many are there?',
    hint: 'Touch each one once while you count.',
    explanation: 'There are {answer}.',
  },
  howManyLike: {
    question: 'How many are just like the one in the frame?',
    hint: 'Go through them row by row. Don’t count the others.',
    explanation: 'There are {answer}.',
  },
  howManyMore: {
    question: 'There are more of one thing than of the other. How many more?',
    hint: 'Make pairs, one of each. How many are left without a partner?',
    explanation: '{more} − {less} = {answer}',
  },
  blocks: {
    question: 'How many blocks is the building made of?',
    hint: 'Some blocks are hidden: a block never floats. Count tower by tower.',
    explanation: 'Tower by tower: {towers} = {answer}.',
  },
  missingOne: {
    question: 'Something has gone from the lower shelf. What is it?',
    hint: 'Take the things on the upper shelf one by one and look for them below.',
    explanation: 'It stands on the upper shelf only.',
  },
  missingTwo: {
    question: 'Two things have gone from the lower shelf. Which ones?',
    hint: 'Take the things on the upper shelf one by one and look for them below.',
    explanation: 'These two stand on the upper shelf only.',
  },
  missingTile: {
    question: 'Every shape should be there in every color. Which tile is missing?',
    hint: 'Take one shape and look for it in all the colors. Then take the next.',
    explanation: 'With this tile every shape is there in every color.',
  },
  missingTiles: {
    question: 'Every shape should be there in every color. Which two tiles are missing?',
    hint: 'Take one shape and look for it in all the colors. Then take the next.',
    explanation: 'With these two every shape is there in every color.',
  },
  sortColor: {
    question: 'Put everything into the basket of its color.',
    hint: 'Look at the color of the basket.',
    explanation: 'Each basket holds one color.',
  },
  sortGroup: {
    question: 'Put everything into the basket where it belongs.',
    hint: 'The picture on the basket shows what goes inside.',
    explanation: 'Each basket holds things of one kind.',
  },
  sortTable: {
    question: 'Which shape is it, and which color? Put every piece into the right box.',
    hint: 'Find the row with its shape. Then go along to its color.',
    explanation: 'The row tells the shape, the column the color.',
  },
  sortRule: {
    question: 'Find out what belongs in each basket. Then put the other pieces in.',
    hint: 'What do all the pieces in one basket have in common, and none in the other?',
  },
  fillTable: {
    question: 'Put the pieces into the empty boxes where they fit.',
    hint: 'Look along the row, then up and down the column.',
  },
  matrix: {
    question: 'Which piece belongs in the empty box?',
    hint: 'What happens from left to right in each row? Look at one thing at a time: shape, color, dots.',
  },
  mirrorPieces: {
    question: 'The line in the middle is a mirror. What belongs on the other side?',
    hint: 'What is close to the mirror on one side is close to it on the other.',
    explanation: 'Both sides match, like in a mirror.',
  },
  mirrorPicture: {
    question: 'What does the picture look like in the mirror?',
    hint: 'The side that touches the mirror stays at the mirror.',
    explanation: 'Left and right have changed places.',
  },
  mirrorTwice: {
    question: 'The picture is mirrored to the side and then downwards. What does it look like at the end?',
    hint: 'Do one mirror first. Then mirror what you got.',
    explanation: 'Left and right have changed places, and so have top and bottom.',
  },
  heaviest: {
    question: 'Which one is the heaviest?',
    hint: 'The heavier side goes down.',
    explanation: 'Only this one never goes up.',
  },
  lightest: {
    question: 'Which one is the lightest?',
    hint: 'The lighter side goes up.',
    explanation: 'Only this one never goes down.',
  },
  weigh: {
    question: 'How many balls do you need to balance the last scales?',
    hint: 'Both sides weigh the same. What could you put in place of each thing?',
  },
  sudoku: {
    question: 'Every row and every column needs each picture once. Fill the empty boxes.',
    hint: 'Begin where only one picture is missing.',
    explanation: 'Each picture is there once in every row and every column.',
  },
  sudokuBoxes: {
    question: 'Every row, every column and every colored square needs each picture once. Fill the empty boxes.',
    hint: 'Begin where only one picture can go.',
    explanation: 'Each picture is there once in every row, column and square.',
  },
  sum: {
    question: 'Fill in what is missing.',
    hint: 'Both sides of the equals sign must come to the same number.',
  },
  wall: {
    question: 'Each stone is the sum of the two stones under it. Which numbers are missing?',
    hint: 'Begin where you know two of the three stones.',
  },
  hiddenNumber: {
    question: 'A number is hiding behind the cloud. Which one?',
    hint: 'Count along the path.',
  },
  clues: {
    question: 'Which number is behind the cloud? Every line is true.',
    hint: 'The open side of the beak shows the bigger number. Try one number after the other.',
    explanation: 'Only one number fits every line: {answer}.',
  },
  pictureSums: {
    question: 'Every picture stands for a number. Which number belongs where the question mark is?',
    hint: 'Begin with the line that has only one kind of picture.',
  },
  oddDots: {
    question: 'All but one of these follow the same rule. Which one breaks it?',
    hint: 'Look at one thing at a time: shape, color, dots. What is the same on nearly all of them?',
  },
  oddInside: {
    question: 'All but one of these follow the same rule. Which one breaks it?',
    hint: 'Compare the small white shape with the big one around it.',
  },
  oddCorners: {
    question: 'All but one of these follow the same rule. Which one breaks it?',
    hint: 'Count the corners. Then count the dots.',
  },
  oddLink: {
    question: 'All but one of these follow the same rule. Which one breaks it?',
    hint: 'Take one color after the other. Which shape goes with it?',
  },
  nextGrowing: {
    question: 'What comes next in the row?',
    hint: 'Count how many of the same stand side by side. What changes?',
  },
  nextBeats: {
    question: 'What comes next in the row?',
    hint: 'More than one thing changes here. Follow only one of them first, then the next.',
  },
  missingDots: {
    question: 'Every shape should be there in every color with one, two and three dots. Which tile is missing?',
    hint: 'Take one shape in one color and look for all three of its dots.',
    explanation: 'With this tile none is missing from the set.',
  },
  together: {
    question: 'How many are there together?',
    hint: 'Count the first ones. Then go on counting with the others.',
    explanation: '{a} + {b} = {sum}',
  },
  howManyMissing: {
    question: 'How many are still missing?',
    hint: 'There should be as many as on the right. Start with those on the left and count on.',
    explanation: '{a} + {b} = {sum}',
  },
  fewest: {
    question: 'Which plate has the fewest?',
    hint: 'Count them with your finger, one plate after the other.',
    explanation: 'Only {answer} here. That is the fewest.',
  },
  blocksMissing: {
    question: 'How many more blocks fit into the box until it is full?',
    hint: 'Take one square of the floor after the other. How many blocks still fit on it?',
    explanation: 'Tower by tower: {towers} = {answer}.',
  },
  blocksHidden: {
    question: 'Some blocks can’t be seen at all. How many?',
    hint: 'Count the blocks of each tower. Of how many can you see a piece?',
    explanation: 'These are covered by the others: {answer}.',
  },
  shadowPair: {
    question: 'Two of the pictures make this shadow together. Which two?',
    hint: 'Look at the left end of the shadow first, then at the right end.',
    explanation: 'One is on the left, the other on the right.',
  },
  layTogether: {
    question: 'Which picture belongs in the empty box?',
    hint: 'Lay the first two pictures of a row on top of each other. Which sticks are left in the third?',
  },
  middle: {
    question: 'Which one is neither the heaviest nor the lightest?',
    hint: 'First find the heaviest one. Then find the lightest one.',
    explanation: 'It is lighter than one of them and heavier than the other.',
  },
  comparedSums: {
    question: 'Every picture stands for a number. Which number belongs where the question mark is?',
    hint: 'Compare two lines. What is the same, and what is different?',
  },
  sortShape: {
    question: 'Put everything into the basket with its shape.',
    hint: 'Only the shape counts here, not the color.',
    explanation: 'Each basket holds one shape.',
  },
  weighLess: {
    question: 'How many balls do you need to balance the last scales?',
    hint: 'Take the same number of balls away from both sides. They still weigh the same.',
  },
  howManyFacing: {
    question: 'How many are like the one in the frame and look the same way?',
    hint: 'First see which way the one in the frame looks. Then go row by row.',
    explanation: 'There are {answer}.',
  },
  mirrorFacing: {
    question: 'The line in the middle is a mirror. What belongs on the other side?',
    hint: 'See which way each one looks. In the mirror it looks the other way.',
    explanation: 'In the mirror everyone looks the other way.',
  },
};

/** Explanations that single puzzles name as their `rule`, shown after solving. They may contain {values}. */
const rules = {
  allCircles: 'All the others are circles.',
  allSquares: 'All the others are squares.',
  allTriangles: 'All the others are triangles.',
  allStars: 'All the others are stars.',
  allRed: 'All the others are red.',
  allBlue: 'All the others are blue.',
  allYellow: 'All the others are yellow.',
  allGreen: 'All the others are green.',
  alwaysMore: 'Always {step} more.',
  alwaysLess: 'Always {step} less.',
  allAnimals: 'All the others are animals.',
  allVehicles: 'You can ride in or on all the others.',
  allFruits: 'All the others are fruit.',
  allClothes: 'All the others are things to wear.',
  allFly: 'You find all the others in the sky.',
  allSwim: 'You find all the others in the water.',
  allDots: 'All the others have {dots} dots.',
  allSameInside: 'On all the others the small shape is like the big one.',
  allDifferentInside: 'On all the others the small shape differs from the big one.',
  allCorners: 'All the others have as many dots as corners.',
  allLinked: 'On the others each color has a shape of its own.',
  rowRepeats: 'After {count} pictures the row begins again.',
  rowGrows: 'Each time there is one more.',
  animalBeats: 'The animals take turns, and every third one looks the other way.',
  figureBeats: 'The shapes begin again after 2, the colors after 3.',
  dotBeats: 'The shapes begin again after 2, the colors after 3, the dots after 4.',
  upAndDown: 'By turns {up} more and {down} less.',
  longerSteps: 'Each step is longer than the last one by {step}.',
  doubles: 'Always twice as much.',
  doubleLessOne: 'By turns twice as much and 1 less.',
  sumOfTwo: 'Each number is the sum of the two before it.',
  placeAndSide: 'Here everyone stands in the right place and looks the right way.',
  oneOfTwo: 'Above there are two of them, below only one.',
  steps: '{steps}',
  rowShape: 'Each row has one shape, each column one color.',
  rowColor: 'Each row has one color, each column one shape.',
  rowShapeOnce: 'Each row has one shape, and every color once.',
  columnShapeOnce: 'Each column has one shape, and every color once.',
  allOnce: 'Each row and each column has every shape and every color once.',
  dotsGrow: 'Each row has one color, every shape once, and one dot more each time.',
  dotsGrowOnce: 'Each row has every shape and every color once, and one dot more each time.',
  dotsAdd: 'The last piece of a row has as many dots as the first two together.',
  bothTogether: 'The third picture has all the sticks of the first two.',
  inBothGone: 'A stick that is in both pictures disappears. All the others stay.',
  basketShapes: 'Each basket has its own shape.',
  basketColors: 'Each basket has its own color.',
  basketDots: 'In each basket all have the same number of dots.',
  basketInside: 'In one basket the small shape is always like the big one, in the other never.',
  basketPairs: 'In one basket the dots can be paired, in the other one is always left over.',
  basketCorners: 'In one basket there are always as many dots as corners, in the other never.',
};

const names = {
  oddOneOut: 'Odd one out',
  continueRow: 'What comes next?',
  findShadow: 'Shadows',
  countAndCompare: 'Count and compare',
  whatIsMissing: 'What is missing?',
  sortByFeature: 'Sorting',
  gridPattern: 'Patterns',
  mirror: 'In the mirror',
  balance: 'Scales',
  sudoku: 'Little sudoku',
  sums: 'Sums',
  numberRiddle: 'Number riddles',
};

/** Said in place of the pictures to people who can't see them. */
const things = {
  red: 'red',
  blue: 'blue',
  yellow: 'yellow',
  green: 'green',
  basket: 'basket',
  box: 'empty box',
  number: 'missing number',
  hint: 'Hint',
  circle: 'circle',
  square: 'square',
  triangle: 'triangle',
  star: 'star',
  heart: 'heart',
  pentagon: 'pentagon',
  inside: 'inside',
  dots1: 'one dot',
  dots2: 'two dots',
  dots3: 'three dots',
  dots4: 'four dots',
  dots5: 'five dots',
  apple: 'apple',
  pear: 'pear',
  banana: 'banana',
  lemon: 'lemon',
  strawberry: 'strawberry',
  grapes: 'grapes',
  carrot: 'carrot',
  cat: 'cat',
  cow: 'cow',
  rabbit: 'rabbit',
  duck: 'duck',
  elephant: 'elephant',
  turtle: 'turtle',
  snail: 'snail',
  penguin: 'penguin',
  frog: 'frog',
  butterfly: 'butterfly',
  car: 'car',
  bus: 'bus',
  tractor: 'tractor',
  train: 'train',
  plane: 'plane',
  rocket: 'rocket',
  bicycle: 'bicycle',
  sailboat: 'sailboat',
  tShirt: 'T-shirt',
  dress: 'dress',
  trousers: 'pants',
  socks: 'socks',
  cap: 'cap',
  boot: 'boot',
  sun: 'sun',
  moon: 'moon',
  tree: 'tree',
  flower: 'flower',
  mushroom: 'mushroom',
  house: 'house',
  ball: 'ball',
  balloon: 'balloon',
  teddy: 'teddy bear',
  kite: 'kite',
};

export type QuestionKey = keyof typeof questions;
export type RuleKey = keyof typeof rules;
export type PuzzleName = keyof typeof names;
export type ThingName = keyof typeof things;

export interface PuzzleTexts {
  /** A question without an explanation has a `rule` in each of its puzzles. */
  questions: Record<QuestionKey, { question: string; hint: string; explanation?: string }>;
  rules: Record<RuleKey, string>;
  names: Record<PuzzleName, string>;
  things: Record<ThingName, string>;
}

export const en: PuzzleTexts = { questions, rules, names, things };
