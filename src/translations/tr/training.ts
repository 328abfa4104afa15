import type { Translations } from '../Translations';

export const training: Translations['training'] = {
  Navigation: { prev: 'Önceki', next: 'Sonraki', menu: 'Tüm bulmacalar' },
  Tooltips: {
    emptyAnswerTooltip: 'Bir cevap seçin :)',
    findAllAnswersTooltip: 'TÜM doğru cevapları bulun :)',
    fillAllItemsTooltip: 'Boş yerleri doldurun :)',
  },
  ExplanationTheory: { sound: 'Dinle' },
  EventResult: { title: 'Macera tamamlandı!', buttonText: 'Ödülü al' },
  BlockResult: { title: 'Seviye tamamlandı!' },
  Theory: { title: 'İpuçları' },
  QuizResult: {
    title: 'Quiz bitti!',
    subtitle: 'Sonucunuz',
    button1Text: 'Diğer quizler',
    button2Text: 'Bir daha oyna',
  },
};
