import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { openServerLink } from '#/core/http/openServerLink';
import { EventService } from '#/core/training/EventService';
import { captureException } from '#/platform/crashReports';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { LoadFailedView } from '#/shared/LoadFailedView';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';
import { useTranslation } from '#/shell/i18n';
import { useResultParams } from './useResultParams';

/** The end of a quest, with the way to its reward. */
export function EventResultScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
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
    } catch (error) {
      captureException(error);
    }
    navigation.goBack();
  };

  return (
    <View style={styles.screen}>
      <ZButton
        accessibilityLabel={t('shared:close')}
        kind="xhuge"
        buttonColor="#FFFFFF"
        borderColor="#D8DFF0"
        style={[styles.home, { left: moderateScale(SPACING.small) + left }]}
        onPress={navigation.goBack}
      >
        <ZImage source={require('#/shared/images/home-36@opt.png')} style={styles.homePicture} />
      </ZButton>
      {event ? (
        <>
          <Text role="heading" style={styles.title}>
            {t('training:EventResult.title')}
          </Text>
          <Text style={styles.text}>{event.resultText}</Text>
          <SoundTouchable style={styles.button} onPress={collect}>
            <Text style={styles.label}>{t('training:EventResult.buttonText')}</Text>
          </SoundTouchable>
        </>
      ) : isError ? (
        <LoadFailedView onRetry={refetch} />
      ) : (
        <Spinner size={28} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#7B56E3' },
  home: { position: 'absolute', zIndex: 10, top: moderateScale(SPACING.small), width: moderateScale(48) },
  homePicture: { width: moderateScale(36), height: moderateScale(36), marginHorizontal: moderateScale(-10) },
  title: {
    ...textObject('black', 'huge'),
    marginBottom: moderateScale(SPACING.small),
    color: '#FFFFFF',
    textAlign: 'center',
  },
  text: {
    ...textObject('regular', 'big'),
    width: '80%',
    marginBottom: moderateScale(SPACING.medium),
    color: '#FFFFFF',
    textAlign: 'center',
  },
  button: {
    width: '40%',
    height: moderateScale(66),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(18),
    backgroundColor: '#FFDF60',
  },
  label: { ...textObject('bold', 'medium'), color: '#39414B' },
});
