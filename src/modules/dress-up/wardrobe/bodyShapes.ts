/** The bare figure. The line round each part lies within its measures, and is left out where the next part grows on. */
const SKIN = '#AE7249';
const HAIR = '#242020';
const LINE = 'stroke="#4A3F6F" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"';

const svg = (width: number, height: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none">${shapes}</svg>`;

export const renderHead = (color = SKIN) =>
  svg(
    140,
    138,
    `<g fill="${color}" ${LINE}><ellipse cx="11" cy="86.5" rx="9.7" ry="11.2"/><ellipse cx="129" cy="86.5" rx="9.7" ry="11.2"/><path d="M17.3 90a52.7 52.7 0 0 1 105.4 0C122.7 118 101 136.7 70 136.7S17.3 118 17.3 90Z"/></g>`,
  );

/** The cap of hair that everybody has. */
export const renderHair = (color = HAIR) =>
  svg(140, 138, `<ellipse cx="69.5" cy="62.5" rx="56.2" ry="61.2" fill="${color}" ${LINE}/>`);

export const renderBody = (color = '#FFF') =>
  svg(
    86,
    74,
    `<path d="M35 1.3H51C59 1.3 63.5 6 65.5 13L76 64C77.4 70 75 72.7 70 72.7H16C11 72.7 8.6 70 10 64L20.5 13C22.5 6 27 1.3 35 1.3Z" fill="${color}" ${LINE}/>`,
  );

export const renderLegs = (color = SKIN) =>
  svg(
    56,
    68,
    `<path d="M1.3 3H54.7V57a9.7 9.7 0 0 1-19.4 0V14H20.7V57a9.7 9.7 0 0 1-19.4 0Z" fill="${color}" ${LINE}/><path d="M1.3 2H54.7V23H35.3V14H20.7V23H1.3Z" fill="#B3B3B3" ${LINE}/><path d="M1.3 1.3H54.7V5H1.3Z" fill="#A0A0A0"/>`,
  );

export const renderFoot = (color = SKIN) =>
  svg(
    40,
    18,
    `<rect x="2" y="2" width="36" height="14" rx="7" fill="${color}"/><path d="M2 0H19.4V9H2Z" fill="${color}"/><path d="M20.7 1.3H31a7.7 7.7 0 0 1 0 15.4H9A7.7 7.7 0 0 1 1.3 9V0" fill="none" ${LINE}/>`,
  );

/** Arm and hand end in the same curve about the wrist, so that the hand can wave without a gap. */
export const renderArm = (color = SKIN) =>
  svg(
    84,
    84,
    `<path d="M53.4 12.3L23.3 47.8A9.7 9.7 0 0 0 37.3 61.1L70.6 27.7A11.5 11.5 0 0 0 53.4 12.3Z" fill="${color}" ${LINE}/>`,
  );

export const renderHand = (color = SKIN) =>
  svg(
    39,
    40,
    `<g transform="scale(-1 1) rotate(-43.339 .779 56.208)"><path d="M1.9 3.3H20.7V20.7a9.4 9.4 0 0 1-18.8 0Z" fill="${color}"/><path d="M1.3 3.3V20.7a9.989 9.989 0 0 0 19.977 0V3.3" fill="none" ${LINE}/></g>`,
  );
