import type { Problem } from '#/core/content/Problem';

const WHITE = ['#fff', '#ffffff'];

/** The colour behind the answer cards: the problem's own, unless that is white like the cards. */
export function getPanelColor(problem: Problem | null): string {
  const color = problem?.settings.view.backgroundColor;
  return !color || WHITE.includes(color.toLowerCase()) ? '#f2f6ff' : color;
}
