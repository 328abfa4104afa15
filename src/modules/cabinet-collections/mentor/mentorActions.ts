/*
 * Describes the mentor's actions as data, with voiceovers and inputs for his animation.
 * `useMentorAction` starts an action by its name, so a name changed here has to change at its
 * caller too.
 */
import type { MentorAction, MentorActionItem } from '#/shared/mentor/Mentor';

/**
 * Adds what the actions have in common. The items keep the order of the arguments, as in 'enter',
 * whose second item has an animation but no voiceover.
 */
const manual = (name: string, ...items: MentorActionItem[]): MentorAction => ({
  name,
  active: true,
  trigger: { type: 'manual' },
  items,
});

/** What the mentor says in the collections. */
export const COLLECTIONS_MENTOR_ACTIONS: readonly MentorAction[] = [
  manual(
    'enter',
    { voiceover: { name: 'collectionsHome' }, animation: { input: 'inactive 2' } },
    { animation: { input: 'pulse_start' } },
  ),
  manual('choose', { voiceover: { name: 'choose' }, animation: { input: 'inactive 2' } }),
  manual('heroes', { voiceover: { name: 'heroes' }, animation: { input: 'inactive 2' } }),
  manual('achievements', { voiceover: { name: 'achievements' }, animation: { input: 'onClick 3' } }),
  manual('gifs', { voiceover: { name: 'gifs' }, animation: { input: 'customNo 3' } }),
  manual('rewards', { voiceover: { name: 'rewards' }, animation: { input: 'inactive 2' } }),
];
