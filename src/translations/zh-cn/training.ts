import type { Translations } from '../Translations';

export const training: Translations['training'] = {
  Navigation: { prev: '上一题', next: '下一题', menu: '谜题列表' },
  Tooltips: {
    emptyAnswerTooltip: '先选一个答案',
    findAllAnswersTooltip: '答案不止这些，都找出来吧',
    fillAllItemsTooltip: '还有地方空着呢',
  },
  ExplanationTheory: { sound: '听一听' },
  EventResult: { title: '任务完成！', buttonText: '领取奖励' },
  BlockResult: { title: '你过关了！' },
  Theory: { title: '小提示' },
  QuizResult: {
    title: '问答完成！',
    subtitle: '你答对了',
    button1Text: '看看别的问答',
    button2Text: '再玩一次',
  },
};
