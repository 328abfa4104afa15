/*
 * Mexican Spanish texts for training: navigation, hints about answers, and the results of a quest,
 * level or quiz.
 */
import type { Translations } from '../Translations';

/**
 * The child is addressed as "tú", as in "Elige" and "Tu resultado"; new texts should keep to it.
 */
export const training: Translations['training'] = {
  Navigation: { prev: 'Anterior', next: 'Siguiente', menu: 'Acertijos' },
  Tooltips: {
    emptyAnswerTooltip: 'Elige una respuesta',
    findAllAnswersTooltip: 'Encuentra TODAS las respuestas',
    fillAllItemsTooltip: 'Te falta llenar algo',
  },
  ExplanationTheory: { sound: 'Escuchar' },
  EventResult: { title: '¡Misión cumplida!', buttonText: 'Recoger premio' },
  BlockResult: { title: '¡Nivel completado!' },
  Theory: { title: 'Tips' },
  QuizResult: {
    title: '¡Quiz completado!',
    subtitle: 'Tu resultado',
    button1Text: 'Ver otros quizzes',
    button2Text: 'Hacerlo otra vez',
  },
};
