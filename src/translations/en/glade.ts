/**
 * English glade names, whose shape the other languages must match.
 */
export const glade = { glade: { forest: 'Wood', stage: 'Playground' } };
