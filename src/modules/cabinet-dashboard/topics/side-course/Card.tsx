import { useIsFocused } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { BOX_STATE } from '#/core/content/boxState';
import { File } from '#/core/content/File';
import type { SideProblem } from '#/core/content/SideProblem';
import { CabinetService } from '#/core/storage/CabinetService';
import { useKeptPicture } from '#/core/training/useKeptPicture';
import { useEmitterValue } from '#/core/useEmitterValue';
import { CARD_PICTURE_HEIGHT } from '#/shared/catalogue/getCardPicture';
import { FileView } from '#/shared/FileView';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { roomScale, SPACING } from '#/shared/scaling';
import { useInternetReachable } from '#/shell/useInternetReachable';
import { SolvedBadge } from '../../logic/SolvedBadge';
import { CardFrame, OfflineVeil } from '../../track/CardFrame';
import { Shimmer } from '../../track/CardLoading';
import { Lock } from '../../track/Lock';
import { pressedLook } from '../../track/pressedLook';

interface Props {
  item: SideProblem;
  /** Place in the course, for those who can't see the picture. */
  number: number;
  onPress: (item: SideProblem) => void;
}

/** The card has the proportions of its picture, so that the picture fills it. */
export const CARD_SIZE = { width: roomScale(240), height: roomScale(168) };

/** One problem of a side course: locked, open or solved. */
export function Card({ item, number, onPress }: Props) {
  const boxState = useEmitterValue(item, 'state:change', problem => problem.boxState);
  const isOnline = useInternetReachable();
  const isFocused = useIsFocused();
  const isLocked = boxState === BOX_STATE.UNAVAILABLE;
  const isFresh = boxState === BOX_STATE.CHANGE_STATE;

  const handlePress = () => {
    if (!isLocked && !isOnline) {
      CabinetService.showOfflinePopup();
      return;
    }
    onPress(item);
    if (isLocked) Analytics.reportEvent('blocked_task_pressed');
  };

  return (
    <SoundTouchable
      accessibilityLabel={String(number)}
      aria-disabled={isLocked}
      testID="side-problem"
      style={pressedLook}
      onPress={handlePress}
    >
      <CardFrame
        style={CARD_SIZE}
        picture={
          <>
            <Preview key={item.id} url={item.preview?.url} />
            {!isOnline && <OfflineVeil />}
            <Lock key={item.id} isLocked={isLocked} />
          </>
        }
      />
      {(boxState === BOX_STATE.COMPLETED || (isFresh && isFocused)) && <SolvedBadge key={item.id} isFresh={isFresh} />}
    </SoundTouchable>
  );
}

/** The picture of a card. The card can be pressed before the picture is loaded, and also if it can't be loaded. */
export function Preview({ url }: { url?: string }) {
  const address = useKeptPicture(url, CARD_PICTURE_HEIGHT);
  const file = useMemo(() => (address ? new File({ url: address }) : undefined), [address]);
  const [isLoading, setIsLoading] = useState(Boolean(url));
  const end = () => setIsLoading(false);
  return (
    <>
      <View style={styles.preview}>
        <FileView file={file} onLoadEnd={end} onError={end} />
      </View>
      {isLoading && <Shimmer />}
    </>
  );
}

const styles = StyleSheet.create({
  preview: { position: 'absolute', inset: 0, padding: roomScale(SPACING.tiny) },
});
