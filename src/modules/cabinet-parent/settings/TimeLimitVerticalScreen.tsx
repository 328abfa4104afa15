import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MINUTE, saveTimeLimit, TIME_LIMITS } from '#/core/account/timeLimit';
import { Analytics } from '#/core/analytics/Analytics';
import { ParentZoneTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { appStore } from '#/core/store/appStore';
import { captureException } from '#/platform/crashReports';
import { moderateScale, SPACING } from '#/shared/scaling';
import { DetailsPage, PageTitle } from '../DetailsPage';
import { RadioRow } from './RadioRow';

const getLimit = () => appStore.getState().auth.analyticsPreferences?.maxActiveTime ?? 0;

/** How long the child may play on a day. The choice counts when the page is left. */
export function TimeLimitVerticalScreen() {
  const { t } = useTranslation();
  const [stored] = useState(getLimit);
  const [chosen, setChosen] = useState<number>();

  useEffect(() => {
    Analytics.reportEvent('pz_child_limit_showed', { trigger: ParentZoneTriggers.PARENT_ZONE });
  }, []);

  const keepChoice = useEffectEvent(() => {
    if (chosen !== undefined && chosen !== getLimit()) saveTimeLimit(chosen).catch(captureException);
  });
  useEffect(() => () => keepChoice(), []);

  return (
    <DetailsPage>
      <PageTitle title={t('settings:TimeLimitScreen.title')} subtitle={t('settings:TimeLimitScreen.subtitle')} />
      <View role="radiogroup" style={styles.options}>
        {TIME_LIMITS.map(minutes => (
          <RadioRow
            key={minutes}
            text={
              minutes
                ? t('settings:TimeLimitScreen.minutes', { count: minutes })
                : t('settings:TimeLimitScreen.unlimited')
            }
            isChosen={(chosen ?? stored) === minutes * MINUTE}
            onPress={() => {
              Analytics.reportEvent('pz_child_limit_changed', { time: minutes });
              setChosen(minutes * MINUTE);
            }}
          />
        ))}
      </View>
    </DetailsPage>
  );
}

const styles = StyleSheet.create({ options: { gap: moderateScale(SPACING.small) } });
