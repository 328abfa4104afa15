/**
 * English texts for training, from navigation to quiz results. They carry no annotation because
 * Translations is derived from English: a key added here is required of the other languages too.
 */
export const training = {
  Navigation: { prev: 'Previous', next: 'Next', menu: 'Puzzle Menu' },
  Tooltips: {
    emptyAnswerTooltip: 'Select the answer',
    findAllAnswersTooltip: 'This puzzle needs more answers',
    fillAllItemsTooltip: 'Some fields are empty',
  },
  ExplanationTheory: { sound: 'Voice' },
  EventResult: { title: 'Quest completed!', buttonText: 'Collect award' },
  BlockResult: { title: 'Level completed!' },
  Theory: { title: 'Tips' },
  QuizResult: {
    title: 'Quiz completed!',
    subtitle: 'You scored',
    button1Text: 'View other\u00a0quizzes',
    button2Text: 'Do quiz again',
  },
};
