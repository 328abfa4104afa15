import { useAppSelector } from '#/core/store/appStore';
import { getStoreUser } from '#/core/store/selectors';
import { PresentProgress } from '#/modules/cabinet-dashboard';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale } from '#/shared/scaling';
import { isAutoAnswerMode } from '../answerRules';
import { useTrainingParams } from '../useTrainingParams';

/** Shows children who play the track in one go how full the next present is. It never covers the arrow. */
export function PresentBar() {
  const { top, left, right } = useSafeArea();
  const { tenant } = useTrainingParams();
  const user = useAppSelector(getStoreUser);
  const problem = useAppSelector(state => state.training.problem);
  if (!user?.experiments.kOnePuzzleInBlock || !problem || tenant) return null;

  const place = isAutoAnswerMode(user, problem)
    ? { left: moderateScale(30) + left, top: moderateScale(90) + top }
    : { right: moderateScale(30) + right, top: moderateScale(60) + top };
  return <PresentProgress style={[{ position: 'absolute' }, place]} />;
}
