import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { MINUTE, TIME_LIMITS } from '#/core/account/timeLimit';
import { Analytics } from '#/core/analytics/Analytics';
import { ParentZoneTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { useTimeLimit } from '#/shared/hooks/useTimeLimit';
import { moderateScale, SPACING } from '#/shared/scaling';
import { DetailsPage, PageTitle } from '../DetailsPage';
import { RadioRow } from './RadioRow';

/** How long the child may play on a day. */
export function TimeLimitVerticalScreen() {
  const { t } = useTranslation();
  const { limit, choose } = useTimeLimit();

  useEffect(() => {
    Analytics.reportEvent('pz_child_limit_showed', { trigger: ParentZoneTriggers.PARENT_ZONE });
  }, []);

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
            isChosen={limit === minutes * MINUTE}
            onPress={() => choose(minutes)}
          />
        ))}
      </View>
    </DetailsPage>
  );
}

const styles = StyleSheet.create({ options: { gap: moderateScale(SPACING.small) } });
