import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { openServerLink } from '#/core/http/openServerLink';
import { useTranslation } from '#/core/language/i18n';
import { EventService } from '#/core/training/EventService';
import { showAlert } from '#/platform/alert';
import { captureException } from '#/platform/crashReports';
import { TEXT } from '#/shared/colors';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { CheeringCub } from '#/shared/mentor/CheeringCub';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';
import { SKY, TriumphScene } from './TriumphScene';
import { useResultParams } from './useResultParams';

/** The end of a quest, with the way to its reward. */
export function EventResultScreen() {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const { eventId } = useResultParams<'EventResult'>();
  const { left } = useSafeArea();
  const {
    data: event,
    isError,
    refetch,
  } = useQuery({ queryKey: ['event', eventId], queryFn: () => EventService.show(eventId) });

  const collect = async () => {
    try {
      await openServerLink(event?.rewardLink ?? '');
      goBack();
    } catch (error) {
      // The screen stays, so that the child can try again: the quest would begin anew.
      captureException(error);
      showAlert(t('personal:certificates.Certificate.somethingWentWrong'));
    }
  };

  return (
    <View style={styles.screen}>
      <ZButton
        accessibilityLabel={t('shared:close')}
        kind="xhuge"
        buttonColor="#FFFFFF"
        borderColor="#D8DFF0"
        style={[styles.home, { left: moderateScale(SPACING.small) + left }]}
        onPress={goBack}
      >
        <ZImage source={require('#/shared/images/home-36@opt.png')} style={styles.homePicture} />
      </ZButton>
      {event ? (
        <TriumphScene confettiAt={OPENS_AT} lightAt={OPENS_AT} renderFigure={height => <Treasure height={height} />}>
          <Text role="heading" style={styles.title}>
            {t('training:EventResult.title')}
          </Text>
          <Text style={styles.text}>{event.resultText}</Text>
          <SoundTouchable style={styles.button} onPress={collect}>
            <Text style={styles.label}>{t('training:EventResult.buttonText')}</Text>
          </SoundTouchable>
        </TriumphScene>
      ) : (
        <Waiting hasFailed={isError} onRetry={refetch} style={styles.waiting} />
      )}
    </View>
  );
}

/** The chest shakes, springs open and shines; the cub cheers behind it. */
function Treasure({ height }: { height: number }) {
  const width = height * 0.48;
  const chest = { width, height: width * CHEST_SHAPE };
  return (
    <View style={styles.treasure}>
      <View style={{ marginBottom: height * 0.13 }}>
        <CheeringCub height={height * 0.87} />
      </View>
      <View style={[styles.chest, chest]}>
        <Animated.View style={[styles.cover, styles.open]}>
          <ZImage source={require('./images/triumph/chest-open@opt.png')} style={styles.picture} />
        </Animated.View>
        <Animated.View style={[styles.cover, styles.closed]}>
          <ZImage source={require('./images/triumph/chest-closed@opt.png')} style={styles.picture} />
        </Animated.View>
      </View>
    </View>
  );
}

const CHEST_SHAPE = 176 / 200;
/** In milliseconds. */
const OPENS_AT = 1100;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: SKY },
  waiting: { flex: 1 },
  home: { position: 'absolute', zIndex: 10, top: moderateScale(SPACING.small), width: moderateScale(48) },
  homePicture: { width: moderateScale(36), height: moderateScale(36), marginHorizontal: moderateScale(-10) },
  title: {
    ...textObject('black', 'large'),
    marginBottom: moderateScale(SPACING.small),
    color: TEXT,
    textAlign: 'center',
  },
  text: {
    ...textObject('regular', 'medium'),
    width: '90%',
    marginBottom: moderateScale(SPACING.medium),
    color: TEXT,
    textAlign: 'center',
  },
  button: {
    minWidth: '70%',
    height: moderateScale(66),
    paddingHorizontal: moderateScale(SPACING.medium),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(18),
    borderBottomWidth: moderateScale(6),
    borderColor: '#E8B02E',
    backgroundColor: '#FFDF60',
  },
  label: { ...textObject('bold', 'medium'), color: TEXT },
  treasure: { alignItems: 'center', justifyContent: 'flex-end' },
  chest: { position: 'absolute', bottom: 0 },
  picture: { width: '100%', height: '100%' },
  cover: { position: 'absolute', width: '100%', height: '100%', transformOrigin: '50% 100%' },
  closed: {
    animationName: {
      '0%': { opacity: 1, transform: [{ rotate: '0deg' }] },
      '40%': { opacity: 1, transform: [{ rotate: '0deg' }] },
      '52%': { opacity: 1, transform: [{ rotate: '-4deg' }] },
      '64%': { opacity: 1, transform: [{ rotate: '4deg' }] },
      '76%': { opacity: 1, transform: [{ rotate: '-4deg' }] },
      '88%': { opacity: 1, transform: [{ rotate: '3deg' }] },
      '99%': { opacity: 1, transform: [{ rotate: '0deg' }] },
      '100%': { opacity: 0, transform: [{ rotate: '0deg' }] },
    },
    animationDuration: OPENS_AT,
    animationFillMode: 'forwards',
  },
  open: {
    animationName: {
      '0%': { opacity: 0, transform: [{ scaleY: 0.8 }] },
      '1%': { opacity: 1, transform: [{ scaleY: 0.8 }] },
      '35%': { opacity: 1, transform: [{ scaleY: 1.14 }] },
      '65%': { opacity: 1, transform: [{ scaleY: 0.96 }] },
      '100%': { opacity: 1, transform: [{ scaleY: 1 }] },
    },
    animationDuration: 600,
    animationDelay: OPENS_AT - 20,
    animationFillMode: 'both',
  },
});
