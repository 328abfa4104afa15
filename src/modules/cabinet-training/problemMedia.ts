import type { File } from '#/core/content/File';
import type { Problem } from '#/core/content/Problem';
import { Theory } from '#/core/content/Theory';
import { NarrationService } from '#/core/training/NarrationService';
import { getTheoryParams, HintType, type PreloadHint, PreloadService } from '#/core/training/PreloadService';
import { ProblemService } from '#/core/training/ProblemService';
import { TheoryApi } from '#/core/training/TheoryApi';
import { waitAtMost } from '#/core/utilities/waitAtMost';

/**
 * Longest wait for what makes a problem nicer: pictures, voices, clips. A puzzle that shows late is worse than a
 * picture that shows late.
 */
export const MEDIA_PATIENCE = 3000;

/**
 * Loads the files that the server lists for an opened block. It only waits for pictures, drawings and hints, and not
 * for sounds and clips.
 */
export async function preloadHinted(hints: PreloadHint[], tenant = ''): Promise<void> {
  const isSeen = ({ type }: PreloadHint) => type !== HintType.sound && type !== HintType.animation;
  const seen = PreloadService.processPreloadHints(hints.filter(isSeen), tenant);
  const later = hints.filter(hint => !isSeen(hint));
  // What fails here is fetched when it is played.
  PreloadService.processPreloadHints(later, tenant).catch(() => {});
  await waitAtMost(MEDIA_PATIENCE, seen);
}

/** Loads the problem's drawing. There is no puzzle without it, so this waits as long as it takes, and may fail. */
export async function loadDrawing({ graphic }: Problem): Promise<void> {
  if (!graphic?.url || graphic.content) return;
  graphic.content =
    PreloadService.getItem(HintType.graphicContent, graphic.url) ??
    (await ProblemService.loadGraphicContent(graphic.url));
}

/** Loads the hints that open from parts of the drawing. */
export async function preloadTheories(problem: Problem, tenant = ''): Promise<void> {
  const decorators = problem.graphic?.content?.items.flatMap(item => item.decorators) ?? [];
  const ids = decorators.flatMap(({ name, options }) => (name === 'Explainable' ? Number(options.theoryId) : []));
  if (ids.length === 0) return;

  const missing = ids.filter(id => !PreloadService.isLoaded(HintType.theory, id));
  const { data } = missing.length ? await TheoryApi.list(getTheoryParams(missing), tenant) : { data: [] };
  const found = [
    ...ids.flatMap(id => PreloadService.getItem<Theory>(HintType.theory, id) ?? []),
    ...data.map(record => new Theory(record)),
  ];
  problem.theories = [...new Map(found.map(theory => [theory.id, theory])).values()].sort((a, b) => a.id - b.id);
  await preloadFiles(problem.theories.map(({ image }) => image));
}

async function preloadSounds({ narration, solutionNarration }: Problem): Promise<void> {
  const requests = [narration, solutionNarration].flatMap(spoken =>
    spoken?.audio[0] && !PreloadService.isLoaded(HintType.sound, spoken.id)
      ? { id: spoken.id, link: spoken.audio[0], hash: spoken.hash }
      : [],
  );
  if (requests.length > 0) await NarrationService.preloadNarrations(requests);
}

/** Loads the pictures that the problem shows from the start. */
export async function preloadPictures({ background, contentImage, variants, emojis }: Problem): Promise<void> {
  await preloadFiles([background, contentImage, ...variants.map(({ image }) => image), ...emojis]);
}

/** Loads the problem's recordings, and the pictures that show after a press or after the answer. */
export async function preloadHelp(problem: Problem): Promise<void> {
  await Promise.all([preloadSounds(problem), preloadFiles([problem.explanationImage, problem.theory?.image])]);
}

async function preloadFiles(files: (File | null | undefined)[]): Promise<void> {
  await Promise.all(
    files.map(file => (file && !PreloadService.isLoaded(HintType.image, file.url) ? file.preload() : undefined)),
  );
}
