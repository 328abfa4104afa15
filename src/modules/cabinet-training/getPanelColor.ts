import type { Problem } from '#/core/content/Problem';

const WHITE = ['#fff', '#ffffff'];

/** Ground of what lies below a problem: its own colour, as long as the white cards show on it. */
export function getPanelColor(problem: Problem | null): string {
  const color = problem?.settings.view.backgroundColor;
  return !color || WHITE.includes(color.toLowerCase()) ? '#f2f6ff' : color;
}
