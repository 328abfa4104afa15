/*
 * German texts for training: navigation, hints about answers, and the results of a quest, level or
 * quiz.
 */
import type { Translations } from '../Translations';

/**
 * The child is addressed as "du", as in "Wähle" and "Dein Ergebnis"; new texts should keep to it.
 */
export const training: Translations['training'] = {
  Navigation: { prev: 'Zurück', next: 'Weiter', menu: 'Alle Aufgaben' },
  Tooltips: {
    emptyAnswerTooltip: 'Wähle eine Antwort',
    findAllAnswersTooltip: 'Hier gibt es mehrere Antworten. Finde alle!',
    fillAllItemsTooltip: 'Da fehlt noch etwas',
  },
  ExplanationTheory: { sound: 'Vorlesen' },
  EventResult: { title: 'Abenteuer geschafft!', buttonText: 'Belohnung holen' },
  BlockResult: { title: 'Level geschafft!' },
  Theory: { title: 'Tipps' },
  QuizResult: {
    title: 'Quiz geschafft!',
    subtitle: 'Dein Ergebnis',
    button1Text: 'Andere Quizze',
    button2Text: 'Noch einmal',
  },
};
