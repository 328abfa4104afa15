import { block } from '../../../art/compose';
import { at, box, disc, inked, lettering, oval, path, round, stroke } from '../../../art/ink';
import {
  closeButton,
  cloud,
  flower,
  goldStar,
  grass,
  hills,
  motif,
  padlock,
  roundTree,
  sparkle,
} from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { drawMascot, MASCOT_POSES } from '../mascot';
import type { Picture } from '../picture';

const VIOLET = '#7446EE';

/** The cub stands on its name and waves: one foot on the n, one on the d. */
const logo = `${sparkle(52, 58, 9, PALETTE.yellow)}${sparkle(238, 44, 7, PALETTE.pink)}${sparkle(244, 128, 9, PALETTE.sky)}${sparkle(38, 126, 6, PALETTE.teal)}${inked(lettering('Zendry', 144, 222, 72, PALETTE.white), 5, PALETTE.white)}${lettering('Zendry', 144, 222, 72, VIOLET)}${at(70, 24.5, 0.63, drawMascot(MASCOT_POSES.wave))}`;

/** A branch of laurel, open to the right. */
function laurel(): string {
  const leaf = (x: number, y: number, turn: number, fill: string) =>
    at(x, y, 0.82, path('M0 0C-5 -4 -4.500 -9 0 -14C4.500 -9 5 -4 0 0Z', fill), turn);
  const pairs = Array.from({ length: 5 }, (_, index) => {
    const part = index / 5;
    const x = round(19 - 9 * Math.sin(Math.PI * (0.05 + part * 0.8)));
    const y = round(52 - part * 42);
    return leaf(x, y, -70 + part * 60, PALETTE.yellow) + leaf(x, y, -8 + part * 66, shade(PALETTE.yellow, -0.14));
  });
  return pairs.join('') + leaf(15, 12, 20, PALETTE.yellow);
}

const rocket = `${hills(360, 560, 780, '#BFEBC8', { waves: 2, height: 26 })}${hills(360, 620, 780, '#8EDBA0', { waves: 3, height: 22, shift: 60 })}${roundTree(42, 640, 90)}${roundTree(324, 652, 74)}${hills(360, 690, 780, '#63C97F', { waves: 2, height: 16, shift: 20 })}${flower(70, 728, 7, PALETTE.pink)}${flower(292, 738, 8, PALETTE.yellow)}${grass(120, 744, 14, shade(PALETTE.green, -0.2))}${grass(250, 722, 12, shade(PALETTE.green, -0.2))}${motif('rocket', 196, 452, 130, { rotate: 12 })}${at(60, 500, 0.94, drawMascot(MASCOT_POSES.cheer))}`;
const updateBackground = `<rect width="360" height="780" fill="#DDF2FF"/>${cloud(-20, 40, 130)}${cloud(256, 96, 140)}${cloud(30, 400, 90)}${cloud(230, 380, 120)}${rocket}`;

const wondering = `${cloud(2, 30, 60)}${at(16, 24, 0.64, drawMascot(MASCOT_POSES.think))}${lettering('?', 132, 46, 44, VIOLET)}${lettering('?', 22, 34, 30, PALETTE.pink)}${lettering('?', 143, 92, 26, PALETTE.teal)}`;

/** The way to the third block leads over the first and the second. */
const inOrder = `${at(30, 8, 0.62, drawMascot(MASCOT_POSES.point))}${at(1, 158, 0.62, block('1', PALETTE.green, -3))}${at(62, 158, 0.62, block('2', PALETTE.sky, 2))}${at(123, 158, 0.62, block('3', PALETTE.grey, -2))}${padlock(136, 138, 36)}${goldStar(32, 156, 14)}`;

/** Five stars over the cheering cub. */
const praise = (height: number) => {
  const top = height - 190;
  const stars = [
    [22, 34, 15],
    [54, 18, 18],
    [93, 11, 21],
    [132, 18, 18],
    [164, 34, 15],
  ].map(([x, y, size]) => goldStar(x, y + top, size));
  return `${cloud(-6, top + 92, 70)}${cloud(122, top + 70, 70)}${stars.join('')}${at(24, height - 140, 0.7, drawMascot(MASCOT_POSES.cheer))}${sparkle(16, height - 62, 8, PALETTE.pink)}${sparkle(170, height - 84, 8, PALETTE.teal)}`;
};

/** The cub runs round in a ring: a course that begins anew. */
const onceMore = `${disc(93, 116, 84, '#C7E2FF')}${stroke('M36 66A76 76 0 1 0 93 40', PALETTE.yellow, 15, 3)}${inked(path('M84 20L116 41L86 64Z', PALETTE.yellow), 3)}${at(34, 52, 0.6, drawMascot(MASCOT_POSES.cheer))}${sparkle(26, 24, 8)}${sparkle(166, 204, 7)}`;

/** The cub with what it has earned. */
const certificate = `${disc(93, 96, 82, '#C7E2FF')}${at(33, 4, 0.6, drawMascot(MASCOT_POSES.hold))}${at(0, 0, 1, inked(box(26, 118, 134, 92, 9, PALETTE.white), 3))}${stroke('M44 140H112M44 158H98M44 176H88', '#D4DCEB', 7)}${goldStar(130, 172, 22)}${disc(44, 118, 11, PALETTE.orange)}${disc(142, 118, 11, PALETTE.orange)}${sparkle(20, 40, 8)}${sparkle(166, 30, 9, PALETTE.yellow)}`;

/** A warning before something that can't be undone. */
const attention = `${inked(path('M82 16C88 6 100 6 106 16L176 132C182 143 175 154 163 154H25C13 154 6 143 12 132Z', PALETTE.yellow), 5)}${stroke('M94 58V100', PALETTE.ink, 15)}${disc(94, 126, 9, PALETTE.ink)}${stroke('M34 128L78 52', shade(PALETTE.yellow, 0.6), 7)}`;

/** The cub shows the way to the next shelf: puzzles for older ones. */
const otherApp = `${disc(93, 120, 84, '#B2E8E8')}${at(4, 76, 0.6, drawMascot(MASCOT_POSES.wave))}${at(124, 34, 1, inked(box(0, 0, 54, 96, 10, VIOLET) + box(6, 10, 42, 70, 5, PALETTE.white) + disc(27, 88, 4, PALETTE.white), 3.5))}${motif('puzzle', 132, 58, 38)}${sparkle(30, 40, 8, PALETTE.yellow)}${sparkle(160, 24, 7, PALETTE.pink)}`;

/** A new version comes down from the sky; the hill lies in the corner of a dark panel. */
const parcel = `${sparkle(14, 30, 7, PALETTE.yellow)}${sparkle(124, 20, 6, PALETTE.pink)}${at(8, 16, 0.5, drawMascot(MASCOT_POSES.cheer))}${motif('present', 78, 82, 56, { rotate: 6 })}`;
const darkHill = `${path('M0 240V84C40 60 92 84 108 132C140 134 168 180 170 240Z', '#4A2BA6')}${path('M0 240V150C44 132 96 168 112 240Z', '#5A38BC')}${sparkle(36, 40, 6, '#7B5CE0')}${sparkle(96, 76, 5, '#7B5CE0')}`;

/** Time is up: the clock says so, and the cub goes out to play. Each fills its corner of a white screen. */
const clockCorner = `${path('M0 0H206C204 34 176 44 150 46C150 78 118 92 86 84C72 116 30 122 0 104Z', '#DDF2FF')}${cloud(112, 6, 62)}${motif('clock', 20, 4, 84, { rotate: -8 })}${sparkle(122, 64, 8, PALETTE.yellow)}${sparkle(30, 98, 6, PALETTE.pink)}`;

const goodbyeCorner = `${path('M0 190C8 158 34 140 62 142C78 96 116 70 180 78V190Z', '#BFEBC8')}${path('M24 190C46 160 96 150 180 132V190Z', '#8EDBA0')}${at(56, 24, 0.6, drawMascot(MASCOT_POSES.wave))}${motif('football', 20, 138, 42)}${flower(164, 170, 7, PALETTE.pink)}${flower(72, 181, 5, PALETTE.yellow)}${grass(10, 185, 10, shade(PALETTE.green, -0.1))}`;

/** In similar tones, so that nothing distracts from the choice. */
const quietEvening = `<rect width="640" height="360" fill="#6A4BC9"/>${disc(560, 62, 92, '#7456D2')}${disc(560, 62, 58, '#8168DA')}${cloud(36, 34, 120, '#7456D2')}${cloud(392, 116, 90, '#7456D2')}${[
  [196, 40, 5],
  [300, 22, 4],
  [372, 62, 5],
  [120, 128, 4],
  [470, 30, 4],
  [604, 176, 5],
  [24, 196, 4],
]
  .map(([x, y, r]) => sparkle(x, y, r, '#A28DEB'))
  .join(
    '',
  )}${hills(640, 268, 360, '#6041BC', { waves: 2, height: 40 })}${hills(640, 316, 360, '#5637AC', { waves: 3, height: 30, shift: 90 })}`;

/** The app's icon: a sticker of the cub, seen at once among fifty others. Phones cut their own shape out of it. */
const iconGround = `<rect width="256" height="256" fill="${VIOLET}"/>${Array.from({ length: 8 }, (_, ray) => {
  const [from, to] = [ray, ray + 0.5].map(part => {
    const turn = (part / 8) * 2 * Math.PI;
    return `${round(128 + 200 * Math.cos(turn))} ${round(128 + 200 * Math.sin(turn))}`;
  });
  return path(`M128 128L${from}L${to}Z`, '#8258F2');
}).join('')}`;
const iconFace = inked(drawMascot({ bust: true, mouth: 'open' }), 9, PALETTE.white);

/** For the home screen of a tablet, of this many pixels. Android may cut a circle out of the one with more ground. */
const homeIcon = (name: string, pixels: number, scale = 1): Picture => ({
  file: `public/${name}.png`,
  width: 256,
  height: 256,
  art: iconGround + at(128 - 110 * scale, 128 - 102 * scale, 1.1 * scale, iconFace),
  sharpness: pixels / 256,
});

/** Android shows a notification by its shape alone, as big as a letter: the cub's head with holes for the face. */
const headShape = `<mask id="face">${disc(42, 44, 26, 'white')}${disc(158, 44, 26, 'white')}${oval(100, 92, 84, 68, 'white')}${oval(64, 84, 14, 18, 'black')}${oval(136, 84, 14, 18, 'black')}${oval(100, 116, 17, 12, 'black')}</mask><rect width="200" height="200" fill="white" mask="url(#face)"/>`;

const icon = (name: string, art: string): Picture => ({
  file: `src/app/images/${name}.png`,
  width: 256,
  height: 256,
  art,
  sharpness: 4,
});

export const shell: Picture[] = [
  icon('icon', `${iconGround}${at(18, 26, 1.1, iconFace)}`),
  // Android moves the two against each other and shows only what lies in the middle.
  icon('icon-ground', iconGround),
  icon('icon-face', at(56, 62, 0.72, iconFace)),
  {
    file: 'src/app/images/icon-notification.png',
    width: 24,
    height: 24,
    art: at(1, 2.2, 0.11, headShape),
    sharpness: 4,
  },
  homeIcon('home-180', 180),
  homeIcon('home-192', 192),
  homeIcon('home-512', 512),
  homeIcon('home-maskable', 512, 0.87),
  // Shown by the browser and by the phone's system until the app can draw; phones cut a circle out of theirs.
  { file: 'public/start-picture.webp', width: 288, height: 246, art: logo, sharpness: 2 },
  // In the browser's tab.
  { file: 'public/icon.png', width: 64, height: 64, art: at(0, 3, 0.32, drawMascot({ bust: true })), sharpness: 2 },
  {
    file: 'src/modules/splash/images/start-picture.png',
    width: 288,
    height: 288,
    art: at(58, 70, 0.6, logo),
    sharpness: 4,
  },
  { file: 'src/modules/splash/images/logo@opt.png', width: 288, height: 246, art: logo },
  { file: 'src/modules/splash/images/wing-left@opt.png', width: 24, height: 54, art: laurel() },
  {
    file: 'src/modules/splash/images/wing-right@opt.png',
    width: 24,
    height: 54,
    art: `<g transform="matrix(-1 0 0 1 24 0)">${laurel()}</g>`,
  },
  { file: 'src/app/images/update-background@opt.png', width: 360, height: 780, art: updateBackground },
  { file: 'src/app/time-limit/images/clock-corner@opt.png', width: 206, height: 120, art: clockCorner },
  { file: 'src/app/time-limit/images/goodbye-corner@opt.png', width: 180, height: 190, art: goodbyeCorner },
  { file: 'src/app/time-limit/images/evening@opt.webp', width: 640, height: 360, art: quietEvening },
  { file: 'src/modules/cabinet/images/soft-update-img@opt.png', width: 136, height: 144, art: parcel },
  { file: 'src/modules/cabinet/images/soft-update-bg@opt.png', width: 170, height: 240, art: darkHill },
  { file: 'src/modules/cabinet/images/star-24@opt.png', width: 24, height: 24, art: goldStar(12, 12.5, 10) },
  { file: 'src/modules/cabinet/images/why-do-not-start@opt.png', width: 156, height: 192, art: wondering },
  { file: 'src/modules/cabinet/images/side-problem-block-image@opt.png', width: 186, height: 229, art: inOrder },
  { file: 'src/modules/cabinet/images/rate-modal-android@opt.png', width: 186, height: 264, art: praise(264) },
  { file: 'src/modules/cabinet/images/rate-ios-image@opt.png', width: 186, height: 229, art: praise(229) },
  { file: 'src/modules/cabinet/images/side-course-reset-v2@opt.png', width: 186, height: 228, art: onceMore },
  { file: 'src/modules/cabinet/images/side-course-certificate@opt.png', width: 186, height: 228, art: certificate },
  {
    file: 'src/modules/cabinet/images/attention-160@opt.png',
    width: 160,
    height: 160,
    art: at(0, 12, 0.85, attention),
  },
  { file: 'src/modules/cabinet/images/change-tl-image@opt.png', width: 186, height: 229, art: otherApp },
  { file: 'src/shared/images/close-red-54@opt.png', width: 54, height: 54, art: closeButton(54) },
];
