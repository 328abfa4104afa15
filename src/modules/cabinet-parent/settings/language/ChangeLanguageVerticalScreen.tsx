import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { ParentZoneTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { LanguageService } from '#/core/language/LanguageService';
import { ModalService } from '#/core/modals/ModalService';
import { RegionService } from '#/shared/RegionService';
import { moderateScale, SPACING } from '#/shared/scaling';
import { getFontByLangCode } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { DetailsPage, PageTitle } from '../../DetailsPage';
import { RadioRow } from '../RadioRow';

/** The languages of texts and voices. Each is named in its own language. */
export function ChangeLanguageVerticalScreen() {
  const { t, i18n } = useTranslation();
  useEffect(() => {
    Analytics.reportEvent('pz_language_change_showed', { trigger: ParentZoneTriggers.PARENT_ZONE });
  }, []);

  return (
    <DetailsPage>
      <PageTitle title={t('personal:SettingsScreen.languageSelection')} />
      <View role="radiogroup" style={styles.languages}>
        {LanguageService.languagesConfig
          .filter(({ enabled }) => enabled)
          .map(({ code, flag, title, soundAvailable }) => (
            <RadioRow
              key={code}
              picture={<ZImage source={RegionService.getFlagByRegionCountryCode(flag)} style={styles.flag} />}
              text={title}
              textStyle={{ fontFamily: getFontByLangCode(code).bold }}
              note={soundAvailable ? undefined : t('personal:SettingsScreen.withoutVoiceover')}
              isChosen={code === i18n.language}
              onPress={() =>
                ModalService.tryToActivateModal('ChangeLanguageConfirmationModal', { locale: code, soundAvailable })
              }
            />
          ))}
      </View>
    </DetailsPage>
  );
}

const styles = StyleSheet.create({
  languages: { gap: moderateScale(SPACING.small) },
  flag: { width: moderateScale(30), height: moderateScale(30) },
});
