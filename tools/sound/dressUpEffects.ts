import type { Effect } from './Effect';

const FOLDER = 'src/modules/dress-up/assets/sounds';

/** Wooden hangers and a drawer. They are quiet, as one sounds at every press. */
export const dressUpEffects: Effect[] = [
  {
    file: `${FOLDER}/hero-select@opt.mp3`,
    seconds: 0.8,
    offset: -4,
    voices: [
      {
        instrument: 12,
        volume: 0.9,
        notes: [
          { at: 0, length: 0.6, pitch: 72, force: 0.6 },
          { at: 0.15, length: 0.6, pitch: 79, force: 0.65 },
          { at: 0.3, length: 0.8, pitch: 84, force: 0.65 },
        ],
      },
    ],
  },
  {
    file: `${FOLDER}/entity-select@opt.mp3`,
    formula:
      '0.7*sin(2*PI*520*t)*exp(-55*t)+0.4*sin(2*PI*1390*t)*exp(-90*t)+0.3*gte(t,0.07)*sin(2*PI*760*t)*exp(-70*(t-0.07))',
    seconds: 0.2,
    offset: -6,
  },
  {
    file: `${FOLDER}/variation-select@opt.mp3`,
    formula: '0.8*sin(2*PI*(420*t+1700*t*t))*exp(-30*t)*(1-exp(-700*t))',
    seconds: 0.2,
    offset: -5,
  },
];
