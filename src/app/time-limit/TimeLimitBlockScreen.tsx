import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { MINUTE } from '#/core/account/timeLimit';
import { Analytics } from '#/core/analytics/Analytics';
import { ZDAnalyticsApi } from '#/core/analytics/ZDAnalyticsApi';
import { OtherTriggers, ParentGateTriggers } from '#/core/enums';
import { ANSWER_PATIENCE_MS } from '#/core/http/requestOptions';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteParams } from '#/core/navigation/routeParams';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { setActivityState } from '#/core/store/globalActions';
import { waitAtMost } from '#/core/utilities/waitAtMost';
import { captureException } from '#/platform/crashReports';
import { INK } from '#/shared/colors';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';
import { ZSound } from '#/shared/ZSound';
import { loadToday } from '#/shell/loadToday';
import { TimeZoneService } from '#/shell/TimeZoneService';
import { useCloseOnBack } from '#/shell/useCloseOnBack';
import { getDaySummary } from './getDaySummary';

const EXTRA_MINUTES = 10;

/** Tells the child that the daily limit is used up. A parent can allow more time or change the limit. */
export function TimeLimitBlockScreen() {
  const { t } = useTranslation();
  const { top, right } = useSafeArea();
  const { theme_id }: NonNullable<RouteParams['TimeLimitBlockScreen']> = useRoute().params ?? {};
  const maxActiveTime = useAppSelector(state => state.auth.analyticsPreferences?.maxActiveTime);
  const summary = useDaySummary();
  const leaveWithTime = useWayBack();
  useSilence();

  useEffect(() => ModalService.closeAll(), []);

  const goHome = () => NavigationService.goToTop();
  // The back button goes home, too: one step back would lead into the game that the limit has ended.
  useCloseOnBack(goHome);

  useEffect(() => {
    Analytics.reportEvent('reached_limit_showed', { theme_id });
  }, [theme_id]);

  const askParent = (onSuccess: () => void) =>
    ModalService.tryToActivateModal('ParentGateModal', {
      type: 'horizontal',
      trigger: ParentGateTriggers.TIME_LIMIT_SCREEN,
      onSuccess,
    });

  const allowMore = () => {
    leaveWithTime();
    addExtraTime().catch(captureException);
    Analytics.reportEvent('reached_limit_added', { theme_id });
  };

  const changeLimit = () =>
    NavigationService.navigate('Settings', {
      screen: 'TimeLimitScreen',
      params: { trigger: OtherTriggers.LIMIT_REACHED },
    });

  return (
    <View style={styles.screen}>
      <ZImage source={require('./images/clock-corner@opt.png')} style={styles.clock} />
      <ZImage source={require('./images/goodbye-corner@opt.png')} style={styles.goodbye} />
      <View style={styles.column}>
        <Text style={[textObject('bold', 'medium', 'header'), styles.text]}>
          {t('cabinet:TimeLimitBlockScreen.title')}
        </Text>
        {maxActiveTime ? (
          <View style={styles.limit}>
            <Text style={[textObject('bold', 'regular', 'header'), styles.text]}>
              {t('cabinet:TimeLimitBlockScreen.subtitle', { count: Math.floor(maxActiveTime / MINUTE) })}
            </Text>
          </View>
        ) : null}
        {summary === undefined ? (
          <Spinner size={moderateScale(SPACING.large)} color="#9A7CF0" />
        ) : (
          <Text style={[textObject('regular', 'small', 'text'), styles.text, styles.summary]}>
            {`${summary}\n${t('cabinet:TimeLimitBlockScreen.defaultText')}`.trim()}
          </Text>
        )}
        <ZButton kind="xhuge" buttonColor="#FFE566" borderColor="#F2C230" onPress={() => askParent(allowMore)}>
          <Text style={[textObject('bold', 'regular', 'header'), styles.text, styles.label]}>
            {t('cabinet:TimeLimitBlockScreen.extra', { count: EXTRA_MINUTES })}
          </Text>
        </ZButton>
        <SoundTouchable style={styles.change} onPress={() => askParent(changeLimit)}>
          <Text style={[textObject('bold', 'small', 'text'), styles.link]}>
            {t('cabinet:TimeLimitBlockScreen.changeLimit')}
          </Text>
        </SoundTouchable>
      </View>
      <View
        style={[styles.close, { top: top + moderateScale(SPACING.small), right: right + moderateScale(SPACING.small) }]}
      >
        <SoundTouchable onPress={goHome} accessibilityLabel={t('shared:close')}>
          <ZImage source={require('#/shared/images/close-red-54@opt.png')} style={styles.cross} />
        </SoundTouchable>
      </View>
    </View>
  );
}

/**
 * Leaves the screen as soon as the child has time again, so that the child goes on where the limit has stopped it. That
 * is when a parent allows more, here or on another device, or a new day begins. Call the returned function when a
 * parent allows more here.
 */
function useWayBack(): () => void {
  const state = useAppSelector(({ global }) => global.activityState);
  // A link can open this screen while the child has time left. It then stays until a parent allows more.
  const [canLeave, setCanLeave] = useState(false);
  if (state === 'cooldown' && !canLeave) setCanLeave(true);
  useFocusEffect(
    useCallback(() => {
      if (canLeave && state === 'active') NavigationService.goBack();
    }, [canLeave, state]),
  );
  return () => setCanLeave(true);
}

/** Voices end. Music and lullabies go on when the child does. */
function useSilence(): void {
  useEffect(() => {
    const rest = () => ZSound.rest();
    rest();
    // An app that comes back from the background lets them go on.
    const subscription = AppState.addEventListener('change', rest);
    return () => {
      subscription.remove();
      ZSound.goOn();
    };
  }, []);
}

async function addExtraTime(): Promise<void> {
  // The extra time holds at once, also without a network. If the server refuses it, its answer to the next report of
  // active time stops the child.
  appStore.dispatch(setActivityState('active'));
  const { data } = await ZDAnalyticsApi.addExtraTime(EXTRA_MINUTES * MINUTE);
  appStore.dispatch(setActivityState(data.state));
}

/** What the child did today. Undefined while it loads, and empty if that takes too long. */
function useDaySummary(): string | undefined {
  const [summary, setSummary] = useState<string>();

  useEffect(() => {
    let isShown = true;
    const load = async () => {
      const text = await getDaySummary(await loadToday(), TimeZoneService.getToday());
      if (isShown) setSummary(text);
    };
    const loading = load();
    loading.catch(captureException);
    waitAtMost(ANSWER_PATIENCE_MS, loading).then(() => {
      if (isShown) setSummary(known => known ?? '');
    });
    return () => {
      isShown = false;
    };
  }, []);

  return summary;
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  clock: { position: 'absolute', top: 0, left: 0, width: moderateScale(206), height: moderateScale(120) },
  goodbye: { position: 'absolute', right: 0, bottom: 0, width: moderateScale(180), height: moderateScale(190) },
  column: { width: moderateScale(320), alignItems: 'center', gap: moderateScale(SPACING.small) },
  text: { color: INK, textAlign: 'center' },
  limit: {
    paddingVertical: moderateScale(SPACING.tiny),
    paddingHorizontal: moderateScale(SPACING.regular),
    borderRadius: moderateScale(SPACING.small),
    backgroundColor: '#E9E4FB',
  },
  /** Wider than the title, so that a sentence keeps to one line in most languages. */
  summary: { marginHorizontal: moderateScale(-SPACING.large) },
  label: { paddingHorizontal: moderateScale(SPACING.tiny) },
  /** Far enough from the button for a finger. */
  change: { marginTop: moderateScale(SPACING.tiny) },
  link: { color: '#7446EE', textDecorationLine: 'underline' },
  close: { position: 'absolute' },
  cross: { width: moderateScale(SPACING.xhuge), height: moderateScale(SPACING.xhuge) },
});
