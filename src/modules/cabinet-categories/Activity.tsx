import { StyleSheet, View } from 'react-native';
import { useDrawing } from '#/core/launchers/useDrawing';
import { CabinetService } from '#/core/storage/CabinetService';
import { getStoreUser } from '#/core/store/selectors';
import { GAMES_CONFIG } from '#/shared/catalogue/gamesConfig';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { ZSmartAsset } from '#/shared/ZSmartAsset';
import { useInternetReachable } from '#/shell/useInternetReachable';
import { getActivityPicture } from './getActivityPicture';
import { openActivity } from './openActivity';
import type { CategoryActivityItem } from './useCategoryActivities';

interface Props {
  activity: CategoryActivityItem;
  categoryId: number;
  width: `${number}%`;
}

/** The tile of an activity. It gets a frame when the child has done the activity. */
export function Activity({ activity, categoryId, width }: Props) {
  const isOnline = useInternetReachable();
  const { type, gameData, threadProblemData, fullInfo, completed } = activity;
  const onPress = () => {
    if (isOnline) openActivity(activity, categoryId);
    else CabinetService.showOfflinePopup();
  };
  const game = GAMES_CONFIG[fullInfo.id]?.(getStoreUser());
  const name = gameData?.name || threadProblemData?.name || fullInfo.name || game?.name() || type;

  return (
    <SoundTouchable accessibilityLabel={name} style={[styles.cell, { width }]} onPress={onPress}>
      <Picture activity={activity} />
      {completed && <ZImage testID="done" source={require('./images/complete-border@opt.png')} style={styles.border} />}
    </SoundTouchable>
  );
}

function Picture({ activity }: Pick<Props, 'activity'>) {
  const { id, type, gameData } = activity;
  const url = getActivityPicture(activity);
  if (gameData?.id && gameData.draw) {
    return (
      <View style={styles.box}>
        <Drawing id={gameData.id} draw={gameData.draw} />
        <ZSmartAsset url={url} resizeMode="contain" style={styles.layer} />
      </View>
    );
  }
  if (type === 'video') {
    return (
      <View style={styles.box}>
        <ZSmartAsset url={url} resizeMode="cover" />
        <ZImage source={require('#/shared/images/play@opt.png')} style={styles.play} />
      </View>
    );
  }
  const isGame = type === 'game';
  const color = isGame ? GAMES_CONFIG[id]?.(getStoreUser()).view.dashboardColor : 'white';
  return (
    <View style={[styles.box, !isGame && styles.padded, { backgroundColor: color }]}>
      <ZSmartAsset url={url} resizeMode={gameData ? 'cover' : 'contain'} />
    </View>
  );
}

function Drawing(contour: { id: number | string; draw: string }) {
  return <ZSmartAsset url={useDrawing(contour)} resizeMode="contain" style={styles.layer} />;
}

const styles = StyleSheet.create({
  cell: { aspectRatio: 1, padding: moderateScale(9) },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: moderateScale(16),
    backgroundColor: 'white',
  },
  padded: { padding: moderateScale(6) },
  layer: { position: 'absolute' },
  play: {
    position: 'absolute',
    top: moderateScale(6),
    right: moderateScale(6),
    width: moderateScale(30),
    height: moderateScale(30),
  },
  border: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
});
