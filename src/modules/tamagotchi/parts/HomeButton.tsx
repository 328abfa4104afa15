import { CloseIcon } from '#/shared/CloseIcon';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale } from '#/shared/scaling';
import { FULL, type Need } from '../needs';
import { useOpenPet } from '../useOpenPet';
import { HelpHand, swing } from './HelpHand';

const WAY = swing({ x: 0, y: 0 }, { x: moderateScale(30), y: moderateScale(30) });

/** Leads out of a room; a hand points at it once the room's need is full. */
export function HomeButton({ need, onPress }: { need?: Need; onPress: () => void }) {
  const { left } = useSafeArea();
  const { stats } = useOpenPet();
  return (
    <>
      <CloseIcon onClose={onPress} />
      {need && stats?.[need] === FULL && (
        <HelpHand points="left-top" path={WAY} wait={2000} style={{ top: 0, left: left + moderateScale(24) }} />
      )}
    </>
  );
}
