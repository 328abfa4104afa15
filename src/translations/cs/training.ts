/*
 * Czech texts for training: navigation, hints about answers, and the results of a quest, level or
 * quiz.
 */
import type { Translations } from '../Translations';

/**
 * The no-break space in button1Text keeps the short "na" on the same line as "další".
 */
export const training: Translations['training'] = {
  Navigation: { prev: 'Předchozí', next: 'Další', menu: 'Všechny úkoly' },
  Tooltips: {
    emptyAnswerTooltip: 'Vyberte odpověď :)',
    findAllAnswersTooltip: 'Najdi VŠECHNY správné odpovědi :)',
    fillAllItemsTooltip: 'Ještě tu něco chybí',
  },
  ExplanationTheory: { sound: 'Poslechnout' },
  EventResult: { title: 'Quest je splněný!', buttonText: 'Vyzvednout odměnu' },
  BlockResult: { title: 'Úroveň je hotová!' },
  Theory: { title: 'Tipy' },
  QuizResult: {
    title: 'Kvíz je hotový!',
    subtitle: 'Tvůj výsledek',
    button1Text: 'Přejít na\u00a0další kvízy',
    button2Text: 'Zkusit znovu',
  },
};
