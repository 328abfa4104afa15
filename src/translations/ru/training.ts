import type { Translations } from '../Translations';

export const training: Translations['training'] = {
  Navigation: { prev: 'Назад', next: 'Дальше', menu: 'Все задачи' },
  Tooltips: {
    emptyAnswerTooltip: 'Выбери ответ',
    findAllAnswersTooltip: 'Здесь несколько ответов. Найди все!',
    fillAllItemsTooltip: 'Заполни всё до конца',
  },
  ExplanationTheory: { sound: 'Послушать' },
  EventResult: { title: 'Квест пройден!', buttonText: 'Забрать награду' },
  BlockResult: { title: 'Уровень пройден!' },
  Theory: { title: 'Подсказки' },
  QuizResult: {
    title: 'Викторина пройдена!',
    subtitle: 'Твой результат',
    button1Text: 'Другие викторины',
    button2Text: 'Пройти ещё раз',
  },
};
