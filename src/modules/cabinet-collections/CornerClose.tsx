import { CloseIcon } from '#/shared/CloseIcon';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';

/** The close button of every page. It's closer to the corner than in games. */
export function CornerClose() {
  const { left, top } = useSafeArea();
  return <CloseIcon style={{ left, top: top + moderateScale(SPACING.tiny) }} onClose={useGoBack()} />;
}
