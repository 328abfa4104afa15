import type { Translations } from '../Translations';

export const training: Translations['training'] = {
  Navigation: { prev: 'Назад', next: 'Далі', menu: 'Усі задачі' },
  Tooltips: {
    emptyAnswerTooltip: 'Обери відповідь',
    findAllAnswersTooltip: 'Тут кілька відповідей. Знайди всі!',
    fillAllItemsTooltip: 'Заповни все до кінця',
  },
  ExplanationTheory: { sound: 'Послухати' },
  EventResult: { title: 'Квест пройдено!', buttonText: 'Забрати нагороду' },
  BlockResult: { title: 'Рівень пройдено!' },
  Theory: { title: 'Підказки' },
  QuizResult: {
    title: 'Вікторину пройдено!',
    subtitle: 'Твій результат',
    button1Text: 'До інших\u00a0вікторин',
    button2Text: 'Пройти ще раз',
  },
};
