/*
 * Italian texts for training: navigation, hints about answers, and the results of a quest, level
 * or quiz.
 */
import type { Translations } from '../Translations';

/**
 * The child is addressed as "tu", as in "Scegli" and "Il tuo punteggio"; new texts should keep to
 * it.
 */
export const training: Translations['training'] = {
  Navigation: { prev: 'Indietro', next: 'Avanti', menu: 'Rompicapi' },
  Tooltips: {
    emptyAnswerTooltip: 'Scegli una risposta',
    findAllAnswersTooltip: 'Trova TUTTE le risposte',
    fillAllItemsTooltip: 'Manca ancora qualcosa',
  },
  ExplanationTheory: { sound: 'Ascolta' },
  EventResult: { title: 'Missione compiuta!', buttonText: 'Prendi il premio' },
  BlockResult: { title: 'Livello superato!' },
  Theory: { title: 'Consigli' },
  QuizResult: {
    title: 'Quiz finito!',
    subtitle: 'Il tuo punteggio',
    button1Text: 'Altri quiz',
    button2Text: 'Rifai il quiz',
  },
};
