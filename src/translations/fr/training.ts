/*
 * French texts for training: navigation, hints about answers, and the results of a quest, level or
 * quiz.
 */
import type { Translations } from '../Translations';

/**
 * The child is addressed as "tu". "Précédente" and "Suivante" are feminine, as "énigme" is, so
 * another noun may need other endings.
 */
export const training: Translations['training'] = {
  Navigation: { prev: 'Précédente', next: 'Suivante', menu: 'Énigmes' },
  Tooltips: {
    emptyAnswerTooltip: 'Choisis une réponse',
    findAllAnswersTooltip: 'Il y a plusieurs réponses. Trouve-les toutes !',
    fillAllItemsTooltip: 'Il manque encore quelque chose',
  },
  ExplanationTheory: { sound: 'Écouter' },
  EventResult: { title: 'Mission accomplie !', buttonText: 'Prendre ma récompense' },
  BlockResult: { title: 'Niveau réussi !' },
  Theory: { title: 'Astuces' },
  QuizResult: {
    title: 'Quiz fini !',
    subtitle: 'Ton score',
    button1Text: "Voir d'autres quiz",
    button2Text: 'Recommencer',
  },
};
