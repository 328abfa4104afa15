/*
 * Holds what each scene draws and, for the drag scenes, which pictures can be dragged and what
 * they mean as an answer. bookZones reads such answers in two ways: either each picture carries
 * its own graphicState or selectedVariants, or the scene has a correctSequence whose exact match
 * yields its one correctState. The choice scenes have none of this, as their variants come with
 * the problem from the store. The helpers run while the module loads, so the records hold sizes
 * that are already scaled.
 */
import type { ViewStyle } from 'react-native';
import type { FillReport } from '#/core/content/Passing';
import type { AnySource } from '#/shared/getSource';
import { SPACING } from '#/shared/scaling';
import { fillZones } from '#contract/graphic';
import { sceneScale } from './sceneScale';
import type { SceneId } from './sceneVariants';

/** A picture that is dragged out of the tray. */
export interface GraphicVariant {
  /**
   * Must not be 0, which stands for an empty zone, and must be unique within the scene, as a zone
   * remembers its picture by this id alone.
   */
  id: number;
  image: AnySource;
  /**
   * Already put through sceneScale by drag, so it mustn't be scaled again. This is the size in the
   * tray; a picture of 96 at scale 1.25 is 120 wide when it has been picked up.
   */
  imageWidth: number;
  imageHeight: number;
  /** How much larger it is from the moment it is picked up until it is back in the tray. */
  scale: number;
  /** Its place in the tray. */
  style?: ViewStyle;
  /** The answer that it stands for, where one picture is the whole answer. */
  graphicState?: FillReport;
  /**
   * What bookZones passes to setVariants for the picture in the first zone. In 77071 each picture
   * names the variant with its own id and has no graphicState.
   */
  selectedVariants?: number[];
}

/** What the app adds to the server's record of a problem to show it as a scene. */
export interface TrainingV2ProblemConfig {
  /**
   * Lies under bg and is all that shows where there is none, as in 80322 and 79959.
   */
  backgroundColor: string;
  bg?: AnySource;
  /** The picture above the tiles, and their colour. */
  image?: AnySource;
  /**
   * Only the tiles read this, so it's set for the four scenes that have them.
   */
  variantColor?: string;
  /** The pictures under each thing to choose. */
  shelf?: AnySource;
  /**
   * Stays in place while the thing above it jumps. Without one, as in 76517, the thing is drawn
   * alone.
   */
  shadow?: AnySource;
  /**
   * Answers refer to these by id and not by position: the ids of 79959 start at 2, and its right
   * answer [4] is the last of three pictures.
   */
  graphicVariants?: readonly GraphicVariant[];
  /** Which pictures the zones hold in the right answer, 0 for none, and how the server knows that answer. */
  correctSequence?: readonly number[];
  /**
   * Needs correctSequence beside it. In 80819, held pictures [3, 1, 2] write this report into the
   * passing. With [1, 3, 2] the passing is marked as filled as well, since three pictures are
   * placed, but its graphic state stays reset, and that is how a wrong order differs from the
   * right one.
   */
  correctState?: FillReport;
}

/** A complete answer as the server's drawing would report it: `zones` tells which node lies in each zone. */
const filled = (zones: Record<string, string | null>): FillReport => ({
  state: { store: fillZones(zones) },
  isFilled: true,
});

/**
 * Builds a picture's record from unscaled sizes. The given style is spread after the default
 * margin, so marginHorizontal: 0 in 80007 replaces it. A marginRight or marginLeft doesn't: it
 * overrides one side, and the other keeps the default. The first picture of 79383 thus has GAP on
 * its right and the small margin on its left. The answer is left out where the scene has a
 * correctSequence, as one picture then decides nothing.
 */
const drag = (
  id: number,
  image: AnySource,
  [width, height]: readonly [number, number],
  scale: number,
  style: ViewStyle = {},
  answer: Pick<GraphicVariant, 'graphicState' | 'selectedVariants'> = {},
): GraphicVariant => ({
  id,
  image,
  imageWidth: sceneScale(width),
  imageHeight: sceneScale(height),
  scale,
  style: { marginHorizontal: sceneScale(SPACING.xtiny), ...style },
  ...answer,
});
/**
 * A positive number lifts the picture in the tray and a negative one lowers it: raised(12) gives
 * top: sceneScale(-12), raised(-6) gives sceneScale(6). As top only shifts the drawing, the
 * neighbours stay where they are.
 */
const raised = (top: number): ViewStyle => ({ top: sceneScale(-top) });
/**
 * Both margins have to be defined above the configs, which read them while the module loads; a
 * const can't be read before its own line has run.
 */
const SMALL_GAP = sceneScale(SPACING.tiny);
const GAP = sceneScale(SPACING.small);

export const TRAINING_V2_PROBLEM_CONFIGS: Readonly<Record<SceneId, TrainingV2ProblemConfig>> = {
  79758: {
    backgroundColor: '#DCF6F6',
    bg: require('./images/bg-79758@opt.png'),
    image: require('./images/image-79758@opt.webp'),
    variantColor: '#FFF',
  },
  80054: {
    backgroundColor: '#371A67',
    bg: require('./images/bg-80054@opt.png'),
    image: require('./images/image-80054@opt.png'),
    variantColor: '#58309C',
  },
  79940: {
    backgroundColor: '#6A74CD',
    bg: require('./images/bg-79940@opt.png'),
    image: require('./images/image-79940@opt.png'),
    variantColor: '#D6E9FF',
  },
  80506: {
    backgroundColor: '#FDD592',
    bg: require('./images/bg-80506@opt.png'),
    image: require('./images/image-80506@opt.png'),
    variantColor: '#FFFFFF',
  },
  75931: {
    backgroundColor: '#E2D8C7',
    bg: require('./images/bg-75931@opt.webp'),
    shelf: require('./images/shelf-75931@opt.png'),
  },
  77861: {
    backgroundColor: '#7856DA',
    bg: require('./images/bg-77861@opt.webp'),
    shelf: require('./images/shelf-77861@opt.png'),
  },
  79475: {
    backgroundColor: '#FFF0A0',
    bg: require('./images/bg-79475@opt.png'),
    shadow: require('./images/shadow-79475@opt.png'),
  },
  76517: { backgroundColor: '#C9EB9F', bg: require('./images/bg-76517@opt.png') },
  80322: {
    backgroundColor: '#EAF6FB',
    graphicVariants: [
      drag(1, require('./images/variant-80322-2@opt.png'), [72, 72], 1.17, raised(12), {
        graphicState: filled({ '18:612': '18:625', '18:620': '18:622', '18:623': null, '18:626': '18:628' }),
      }),
      drag(2, require('./images/variant-80322-3@opt.png'), [72, 72], 1.17, raised(12), {
        graphicState: filled({ '18:612': '18:628', '18:620': '18:622', '18:623': '18:625', '18:626': null }),
      }),
      drag(3, require('./images/variant-80322-4@opt.png'), [72, 72], 1.17, raised(12), {
        graphicState: filled({ '18:612': '18:622', '18:620': null, '18:623': '18:625', '18:626': '18:628' }),
      }),
    ],
  },
  72721: {
    backgroundColor: '#BFECCC',
    bg: require('./images/bg-72721@opt.png'),
    graphicVariants: [
      drag(1, require('./images/variant-72721-1@opt.webp'), [90, 90], 1.27, raised(24), {
        graphicState: filled({ '641:13918': '641:13920', '641:13914': '641:13921', '641:13916': null }),
      }),
      drag(2, require('./images/variant-72721-2@opt.png'), [90, 90], 1.27, raised(24), {
        graphicState: filled({ '641:13918': '641:13921', '641:13914': null, '641:13916': '641:13920' }),
      }),
    ],
  },
  77071: {
    backgroundColor: '#3A6F95',
    graphicVariants: [
      drag(5261, require('./images/variant-77071-1@opt.png'), [60, 60], 2.9, raised(-6), { selectedVariants: [5261] }),
      drag(5260, require('./images/variant-77071-2@opt.png'), [60, 60], 2.9, raised(-6), { selectedVariants: [5260] }),
      drag(5259, require('./images/variant-77071-3@opt.png'), [60, 60], 2.9, raised(-6), { selectedVariants: [5259] }),
    ],
  },
  80819: {
    backgroundColor: '#FFEDBF',
    bg: require('./images/bg-80819@opt.png'),
    graphicVariants: [
      drag(1, require('./images/variant-80819-4@opt.png'), [72, 72], 1, { ...raised(12), marginHorizontal: SMALL_GAP }),
      drag(2, require('./images/variant-80819-5@opt.png'), [72, 72], 1, { ...raised(12), marginHorizontal: SMALL_GAP }),
      drag(3, require('./images/variant-80819-3@opt.png'), [72, 72], 1, { ...raised(12), marginHorizontal: SMALL_GAP }),
    ],
    correctSequence: [3, 1, 2],
    correctState: filled({
      '625:43533': '625:43540',
      '625:43534': '625:43539',
      '625:43535': '625:43541',
      '625:43536': null,
      '625:43537': null,
      '625:43538': null,
    }),
  },
  88311: {
    backgroundColor: '#80D2E0',
    bg: require('./images/bg-79795@opt.png'),
    graphicVariants: [
      drag(1, require('./images/variant-79795-3@opt.png'), [90, 90], 1.27, raised(24)),
      drag(2, require('./images/variant-79795-4@opt.webp'), [90, 90], 1.27, raised(24)),
      drag(3, require('./images/variant-79795-2@opt.png'), [90, 90], 1.27, raised(24)),
    ],
    correctSequence: [3, 1, 2],
    correctState: filled({
      '3044:36619': null,
      '3044:36620': null,
      '3044:36621': null,
      '3044:36622': '3044:36638',
      '3044:36626': '3044:36668',
      '3044:36630': '3044:36694',
    }),
  },
  80159: {
    backgroundColor: '#B5FBFF',
    bg: require('./images/bg-80159@opt.png'),
    graphicVariants: [
      drag(1, require('./images/variant-80159-1@opt.png'), [90, 90], 1, raised(30)),
      drag(2, require('./images/variant-80159-2@opt.webp'), [90, 90], 1, raised(30)),
    ],
    correctSequence: [2, 1],
    correctState: filled({ '822:3': '822:7', '822:4': '822:8', '822:5': null, '822:6': null }),
  },
  79383: {
    backgroundColor: '#C9F4F9',
    bg: require('./images/bg-79383@opt.png'),
    graphicVariants: [
      drag(1, require('./images/varriant-79383-1@opt.png'), [96, 70.4], 1.25, { ...raised(10), marginRight: GAP }),
      drag(2, require('./images/varinat-79383-2@opt.png'), [36, 36], 1, { ...raised(-22), marginHorizontal: GAP }),
      drag(3, require('./images/varinat-79383-3@opt.png'), [48, 48], 1.25, { ...raised(-10), marginHorizontal: GAP }),
      drag(4, require('./images/variant-79383-4@opt.png'), [72, 57.6], 1.25, { marginLeft: GAP }),
    ],
    correctSequence: [4],
    correctState: filled({
      '808:2078': '808:2244',
      '808:2080': '808:2187',
      '808:2082': null,
      '808:2084': '808:2274',
      '808:2184': '808:2219',
    }),
  },
  80007: {
    backgroundColor: '#4A228B',
    bg: require('./images/bg-80007@opt.png'),
    graphicVariants: [drag(2, require('./images/variant-80007-1@opt.png'), [78, 78], 1, { marginHorizontal: 0 })],
    correctSequence: [0, 2],
    correctState: filled({ '336:407': null, '336:408': '336:410', '336:409': null }),
  },
  79232: {
    backgroundColor: '#35B075',
    bg: require('./images/bg-79232@opt.png'),
    graphicVariants: [
      drag(1, require('./images/variant-79232-1@opt.png'), [78.93, 54], 1.44, { ...raised(-6), marginRight: GAP }),
      drag(2, require('./images/variant-79232-2@opt.png'), [41.54, 41.54], 1.44, {
        ...raised(-18),
        marginHorizontal: GAP,
      }),
      drag(3, require('./images/variant-79232-3@opt.png'), [45.69, 54], 1.44, { ...raised(-6), marginLeft: GAP }),
    ],
    correctSequence: [2, 3, 1],
    correctState: filled({
      '737:385': null,
      '737:387': null,
      '737:389': null,
      '737:485': '737:540',
      '737:487': '737:512',
      '737:489': '737:491',
    }),
  },
  79959: {
    backgroundColor: '#FF9D66',
    graphicVariants: [
      drag(2, require('./images/variant-79959-2@opt.png'), [42, 90], 2.34, raised(18)),
      drag(3, require('./images/variant-79959-3@opt.png'), [42, 90], 2.34, {
        ...raised(18),
        marginHorizontal: sceneScale(SPACING.medium),
      }),
      drag(4, require('./images/variant-79959-4@opt.png'), [42, 90], 2.34, raised(18)),
    ],
    correctSequence: [4],
    correctState: filled({ '1:869': '1:890', '1:884': '4:205', '1:886': '4:183', '1:888': null }),
  },
};
