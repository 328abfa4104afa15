import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColoringReward } from '#/core/collections/useColoringReward';
import { CourseService } from '#/core/launchers/CourseService';
import { getContourPreview } from '#/core/launchers/getContourPreview';
import type { getUserPads } from '#/core/launchers/getUserPads';
import { BLANK_PAD_ID } from '#/core/launchers/ThemeService';
import { useDrawing } from '#/core/launchers/useDrawing';
import { captureException } from '#/platform/crashReports';
import { usePageName } from '#/shared/catalogue/usePageName';
import { PrizeReveal } from '#/shared/PrizeReveal';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { roomScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { DashboardContext } from '../../../DashboardContext';
import { pressedLook } from '../../../track/pressedLook';
import { getPencil } from './pencils';

export type Pad = ReturnType<typeof getUserPads>[number];

/** A colouring page: locked until it is earned, with a pencil until it is opened. */
export function ColoringCard({ pad }: { pad: Pad }) {
  const name = usePageName(pad.id);
  const { toggleColoringBlock } = use(DashboardContext);
  const { config, getEntity, openEntity } = useColoringReward();
  const drawing = useDrawing(pad);
  const page = Number(pad.id);
  const isBlank = page === BLANK_PAD_ID;
  const isNew = Boolean(config?.newEntities.includes(page));
  const isClosed = !isBlank && !isNew && !config?.completedEntities.includes(page);
  const isActive = config?.activeEntityId === page;
  const lines = getContourPreview(pad.id);

  const open = () => {
    if (isClosed) {
      toggleColoringBlock(true);
      return;
    }
    openEntity(pad.id).catch(captureException);
    // If this fails, the page's own screen tells the child.
    CourseService.runArtGame(pad).catch(() => {});
  };

  return (
    <View style={[styles.place, isActive && styles.inFront]}>
      <SoundTouchable
        accessibilityLabel={name}
        testID={isClosed ? 'closed-page' : 'open-page'}
        style={press => [styles.card, pressedLook(press)]}
        onPress={open}
      >
        {drawing && <ZImage source={drawing} resizeMode="contain" style={styles.picture} />}
        {isBlank ? (
          <ZImage source={require('../../../images/coloring-reward/pencils@opt.png')} style={styles.pencils} />
        ) : (
          <ZImage source={lines} resizeMode="contain" style={styles.picture} />
        )}
        {isClosed && (
          <View style={styles.veil}>
            <ZImage source={require('../../../images/lock-42@opt.png')} style={styles.lock} />
          </View>
        )}
        {isNew && <ZImage source={getPencil(page)} style={styles.pencil} />}
      </SoundTouchable>
      {isActive && (
        <PrizeReveal
          // Milliseconds in which the list scrolls the page to the middle.
          delay={500}
          stars={require('../../../images/sticker/stars@opt.png')}
          starsSize={roomScale(576)}
          onEnd={() => getEntity(pad.id).catch(captureException)}
        >
          <View style={styles.card}>
            <ZImage source={lines} resizeMode="contain" style={styles.picture} />
            <ZImage source={getPencil(page)} style={styles.pencil} />
          </View>
        </PrizeReveal>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { margin: roomScale(6), alignItems: 'center', justifyContent: 'center' },
  inFront: { zIndex: 1 },
  card: {
    width: roomScale(114),
    height: roomScale(90),
    padding: roomScale(6),
    borderRadius: roomScale(18),
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  picture: { position: 'absolute', inset: roomScale(6) },
  pencils: {
    position: 'absolute',
    bottom: roomScale(6),
    alignSelf: 'center',
    width: roomScale(90),
    height: roomScale(30),
  },
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(57, 45, 130, 0.4)',
  },
  lock: { width: roomScale(42), height: roomScale(42) },
  pencil: {
    position: 'absolute',
    right: roomScale(-12),
    bottom: roomScale(16),
    width: roomScale(70),
    height: roomScale(14),
    transform: [{ rotate: '-50deg' }],
  },
});
