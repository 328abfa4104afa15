import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { BOX_STATE } from '#/core/content/boxState';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import { File } from '#/core/content/File';
import { CabinetService } from '#/core/storage/CabinetService';
import { useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import { useEmitterValue } from '#/core/useEmitterValue';
import { getCardPicture } from '#/shared/catalogue/getCardPicture';
import { LOCAL_CARD_IMAGES, OFFLINE_IMAGE } from '#/shared/catalogue/localCardImages';
import { FileView } from '#/shared/FileView';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { roomScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { useInternetReachable } from '#/shell/useInternetReachable';
import { CardFrame, CardName, OfflineVeil } from '../track/CardFrame';
import { Shimmer } from '../track/CardLoading';
import { Lock } from '../track/Lock';
import { pressedLook } from '../track/pressedLook';
import { SolvedBadge } from './SolvedBadge';

interface Props {
  item: ExerciseItem;
  /** The track decides what a press on a locked or solved card does. */
  onPress: (item: ExerciseItem) => void;
  /** Solves the cards up to this one. Only developers can do that. */
  onLongPress: (item: ExerciseItem) => void;
}

const LONG_PRESS = 1000;

/** One card of the logic track: locked, open or solved. */
export function LogicCard({ item, onPress, onLongPress }: Props) {
  const boxState = useEmitterValue(item, 'state:change', box => box.boxState);
  const isDisabled = useEmitterValue(item, 'state:change', box => box.disabled);
  const playsAllAtOnce = useAppSelector(isOnePuzzleInBlock);
  const isOnline = useInternetReachable();
  const isDeveloper = Boolean(useExperiment('developerMode'));
  const isLocked = item.isPredict || (boxState === BOX_STATE.UNAVAILABLE && !playsAllAtOnce);
  const isSolved = boxState === BOX_STATE.COMPLETED || boxState === BOX_STATE.CHANGE_STATE;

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
      accessibilityLabel={item.name}
      aria-disabled={isLocked}
      testID={isLocked ? 'locked-card' : 'logic-card'}
      style={pressedLook}
      delayLongPress={LONG_PRESS}
      onPress={handlePress}
      // With `onLongPress`, `onPress` isn't called when a finger stays long. So children's cards don't have it.
      onLongPress={isDeveloper ? () => onLongPress(item) : undefined}
    >
      <CardFrame
        style={isDisabled && styles.disabled}
        picture={
          <>
            <Picture item={item} isOnline={isOnline} />
            {!isOnline && <OfflineVeil />}
            <ZImage source={require('../images/shadow@opt.png')} resizeMode="stretch" style={styles.shadow} />
            <Lock key={item.id} isLocked={isLocked} />
          </>
        }
        footer={<CardName name={item.name} isBesideBadge={boxState === BOX_STATE.COMPLETED} />}
      />
      {isSolved && <SolvedBadge key={item.id} isFresh={boxState === BOX_STATE.CHANGE_STATE} />}
    </SoundTouchable>
  );
}

function Picture({ item, isOnline }: { item: ExerciseItem; isOnline: boolean }) {
  const { id, preview } = item;
  const [isLoading, setIsLoading] = useState(true);
  const [missing, setMissing] = useState<File>();
  const own = useMemo(() => LOCAL_CARD_IMAGES[id]?.image ?? new File({ url: getCardPicture(preview) }), [id, preview]);
  const file = missing === own && !isOnline ? OFFLINE_IMAGE : own;
  const isWide = id in LOCAL_CARD_IMAGES || file === OFFLINE_IMAGE;
  const end = () => setIsLoading(false);
  const miss = () => {
    end();
    setMissing(own);
  };
  return (
    <>
      <View style={[styles.picture, !isWide && styles.padded]}>
        <FileView file={file} resizeMode={isWide ? 'cover' : 'contain'} onLoadEnd={end} onError={miss} />
      </View>
      {isLoading && file.url !== '' && <Shimmer />}
    </>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.6 },
  picture: { position: 'absolute', inset: 0 },
  padded: { padding: roomScale(12) },
  shadow: { position: 'absolute', bottom: 0, width: '100%', height: roomScale(42) },
});
