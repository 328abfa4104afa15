import { join } from 'node:path';
import { fillZones, type GraphicContent } from '../../contract/graphic';
import type { NarrationRecord, ProblemRecord, SolutionContent } from '../../contract/problem';
import { hashFile } from '../media/hashFile';
import { say } from '../texts/say';

/**
 * A problem that the app shows as a little scene, with pictures of its own. The backend only knows its question, the
 * ids that the scene sends, and the right answer.
 */
interface SceneProblem {
  question: string;
  /** Choice scenes: all variants and the right one. */
  variants?: number[];
  right?: number;
  /** Drag scenes: what lies in each zone of the right answer, by the scene's own node ids. */
  zones?: Record<string, string | null>;
}

const SCENES: Record<number, SceneProblem> = {
  79758: { question: 'Who lives here?', variants: [10214, 10215, 10216], right: 10214 },
  80054: { question: 'What flies to the moon?', variants: [10927, 10928, 10929], right: 10928 },
  72721: {
    question: 'Which animal comes next?',
    zones: { '641:13918': '641:13921', '641:13914': null, '641:13916': '641:13920' },
  },
  80506: { question: 'How many are there?', variants: [11782, 11783, 11784, 10687], right: 11783 },
  79475: { question: 'Which one is different?', variants: [9553, 9554, 9555, 9556], right: 9555 },
  80159: {
    question: 'Put the pictures where they belong.',
    zones: { '822:3': '822:7', '822:4': '822:8', '822:5': null, '822:6': null },
  },
  75931: { question: 'Which one is the shortest?', variants: [7019, 7020, 7021], right: 7021 },
  80322: {
    question: 'What belongs to these two?',
    zones: { '18:612': '18:628', '18:620': '18:622', '18:623': '18:625', '18:626': null },
  },
  79940: { question: 'What do you need in the rain?', variants: [10684, 10685, 10686, 10687], right: 10686 },
  80819: {
    question: 'Put the pictures in the right order.',
    zones: {
      '625:43533': '625:43540',
      '625:43534': '625:43539',
      '625:43535': '625:43541',
      '625:43536': null,
      '625:43537': null,
      '625:43538': null,
    },
  },
  77861: { question: 'Which one is bigger?', variants: [6589, 6590], right: 6590 },
  77071: { question: 'Which piece is missing?', variants: [5261, 5260, 5259], right: 5260 },
  76517: { question: 'Who can fly?', variants: [2977, 2978, 2979, 11730], right: 2978 },
  88311: {
    question: 'Put each picture on its shadow.',
    zones: {
      '3044:36619': null,
      '3044:36620': null,
      '3044:36621': null,
      '3044:36622': '3044:36638',
      '3044:36626': '3044:36668',
      '3044:36630': '3044:36694',
    },
  },
  79383: {
    question: 'Which piece is missing?',
    zones: {
      '808:2078': '808:2244',
      '808:2080': '808:2187',
      '808:2082': null,
      '808:2084': '808:2274',
      '808:2184': '808:2219',
    },
  },
  80007: {
    question: 'Where does this piece belong?',
    zones: { '336:407': null, '336:408': '336:410', '336:409': null },
  },
  79232: {
    question: 'Put the missing pieces where they belong.',
    zones: {
      '737:385': null,
      '737:387': null,
      '737:389': null,
      '737:485': '737:540',
      '737:487': '737:512',
      '737:489': '737:491',
    },
  },
  79959: {
    question: 'Which half is missing?',
    zones: { '1:869': '1:890', '1:884': '4:205', '1:886': '4:183', '1:888': null },
  },
};

/** In the order in which a child meets them. */
export const SCENE_PROBLEM_IDS: number[] = [
  79758, 80054, 72721, 80506, 79475, 80159, 75931, 80322, 79940, 80819, 77861, 77071, 76517, 88311, 79383, 80007, 79232,
  79959,
];

export const SCENE_NAME = 'Little scene';

export function getSceneProblem(id: number, locale = 'en') {
  const scene = SCENES[id];
  if (!scene) return null;
  const { variants = [], right, zones } = scene;
  const question = say(locale, scene.question);
  const solution: SolutionContent = {
    selectedVariants: right ? [right] : [],
    graphicState: zones ? fillZones(zones) : {},
    autoValidateString: '',
  };
  const problem: ProblemRecord = {
    id,
    name: say(locale, SCENE_NAME),
    content: `<p>${question}</p>`,
    contentImage: null,
    explanationImage: null,
    preview: { id: 0, url: `/media/scenes/${id}.svg` },
    emoji: '',
    confettiPattern: '',
    graphic: zones
      ? { id, fileKey: String(id), nodeId: 'scene', texts: {}, url: `/media/puzzles/graphic/${id}.json` }
      : null,
    theory: null,
    blockTheory: null,
    variants: variants.map(variant => ({ id: variant, content: null, image: null, backgroundColor: '' })),
    narration: findNarration(question, locale, id),
    settings: {
      autoAnswerSend: true,
      variants: { anyIsRight: false, noBorder: false, isAutoValidatingString: false, isMultiSelection: false },
      graphic: { isVerifiable: zones !== undefined },
      view: { preset: 'multiline-text-graphic-l', variantsInContent: false },
    },
    correctVariantsCount: 1,
  };
  // The app draws the scene. The graphic is empty, and only tells that there is something to fill.
  const graphic: GraphicContent | null = zones ? { width: 1, height: 1, pictures: [], items: [] } : null;
  const judge = ({ selectedVariants, graphicState }: SolutionContent) =>
    zones
      ? Object.entries(zones).every(([zone, item]) => {
          const node = graphicState[zone];
          return node && 'droppable' in node && node.droppable.items.join() === (item ?? '');
        })
      : selectedVariants.length === 1 && selectedVariants[0] === right;
  return { problem, solution, solutionComment: '', graphic, judge };
}

/** All questions of a language, each with the id of the scene that names its recording. Two scenes share a question. */
export const getSceneQuestions = (locale: string): ReadonlyMap<string, number> =>
  new Map(SCENE_PROBLEM_IDS.toReversed().map(id => [say(locale, SCENES[id].question), id]));

/** The scenes show no text, so each question has a recording. */
function findNarration(question: string, locale: string, itemId: number): NarrationRecord | null {
  const file = `${locale}/${getSceneQuestions(locale).get(question)}.mp3`;
  const hash = hashFile(join(__dirname, 'voices', file));
  if (!hash) return null;
  const audio = [`/media/scenes/voices/${file}?h=${hash}`];
  return { id: itemId, audio, itemId, itemType: 'problem', locale, ssml: question };
}
