/*
 * Polish texts for training: navigation, hints about answers, and the results of a quest, level or
 * quiz.
 */
import type { Translations } from '../Translations';

/**
 * "Poprzednia" and "Następna" are feminine, as "zagadka" is, so another noun may need other
 * endings.
 */
export const training: Translations['training'] = {
  Navigation: { prev: 'Poprzednia', next: 'Następna', menu: 'Wszystkie zagadki' },
  Tooltips: {
    emptyAnswerTooltip: 'Wybierz odpowiedź :)',
    findAllAnswersTooltip: 'Znajdź WSZYSTKIE dobre odpowiedzi :)',
    fillAllItemsTooltip: 'Czegoś tu jeszcze brakuje',
  },
  ExplanationTheory: { sound: 'Posłuchaj' },
  EventResult: { title: 'Misja ukończona!', buttonText: 'Odbierz nagrodę' },
  BlockResult: { title: 'Poziom ukończony!' },
  Theory: { title: 'Wskazówki' },
  QuizResult: {
    title: 'Quiz ukończony!',
    subtitle: 'Twój wynik',
    button1Text: 'Zobacz inne quizy',
    button2Text: 'Zagraj jeszcze raz',
  },
};
