import type { Effect } from './Effect';

const FOLDER = 'src/modules/tamagotchi/assets/sounds';
const NOISE = '(random(0)-0.5)';

/** A sound that repeats for as long as a hand moves. It has only whole waves, so that it ends where it began. */
const rub = (name: string, middle: number, width: number, strokes: number): Effect => ({
  file: `${FOLDER}/${name}@opt.mp3`,
  formula: `${NOISE}*(0.25+0.75*pow(sin(PI*${strokes}*t),2))`,
  filter: `bandpass=f=${middle}:t=h:w=${width}`,
  seconds: 1,
  offset: -9,
});

const chime = (pitches: number[], step: number): Effect['voices'] => [
  {
    instrument: 9,
    volume: 0.6,
    room: 0.6,
    notes: pitches.map((pitch, i) => ({ at: i * step, length: 1.2, pitch, force: 0.45 })),
  },
];

export const petEffects: Effect[] = [
  {
    file: `${FOLDER}/crunch@opt.mp3`,
    // Three bites, each a handful of crackles.
    formula: `${NOISE}*(exp(-26*t)+0.8*gte(t,0.17)*exp(-28*(t-0.17))+0.6*gte(t,0.33)*exp(-24*(t-0.33)))*(0.3+gt(random(1),0.72))`,
    filter: 'bandpass=f=2300:t=h:w=2600',
    seconds: 0.62,
    offset: -3,
  },
  {
    file: `${FOLDER}/lamp@opt.mp3`,
    formula: '0.7*sin(2*PI*900*t)*exp(-120*t)+0.6*gte(t,0.07)*sin(2*PI*620*t)*exp(-110*(t-0.07))',
    seconds: 0.2,
    offset: -5,
  },
  {
    file: `${FOLDER}/watering-can@opt.mp3`,
    formula: `0.6*${NOISE}+0.5*${NOISE}*pow(sin(PI*7*t),8)`,
    filter: 'bandpass=f=3200:t=h:w=3600',
    seconds: 2,
    offset: -10,
  },
  rub('soap', 1500, 900, 3),
  rub('washcloth', 2600, 1800, 4),
  rub('towel', 800, 700, 3),
  { file: `${FOLDER}/shine@opt.mp3`, seconds: 1.8, offset: -2, voices: chime([84, 88, 91, 96, 100, 103], 0.18) },
];
