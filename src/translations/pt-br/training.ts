import type { Translations } from '../Translations';

export const training: Translations['training'] = {
  Navigation: { prev: 'Anterior', next: 'Próximo', menu: 'Todos os desafios' },
  Tooltips: {
    emptyAnswerTooltip: 'Escolha uma resposta',
    findAllAnswersTooltip: 'Tem mais de uma resposta. Encontre todas!',
    fillAllItemsTooltip: 'Ainda falta alguma coisa',
  },
  ExplanationTheory: { sound: 'Ouvir' },
  EventResult: { title: 'Aventura concluída!', buttonText: 'Pegar o prêmio' },
  BlockResult: { title: 'Nível concluído!' },
  Theory: { title: 'Dicas' },
  QuizResult: {
    title: 'Fim do quiz!',
    subtitle: 'Seu resultado',
    button1Text: 'Outros quizzes',
    button2Text: 'Fazer de novo',
  },
};
