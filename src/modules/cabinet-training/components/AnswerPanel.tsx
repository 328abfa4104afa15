import { useAppSelector } from '#/core/store/appStore';
import { VariantsRow } from './VariantsRow';

/** Where the child answers, below the problem. */
export function AnswerPanel() {
  const problem = useAppSelector(state => state.training.problem);
  const passing = useAppSelector(state => state.training.passing);
  return problem?.variants.length ? <VariantsRow passing={passing} /> : null;
}
