/*
 * Lists the enabled languages and switches the app to the one that is pressed. A press goes
 * through `choose`, which decides how the app begins anew: by leaving it after a question, or by a
 * reset of the root. Both ways share `changeLanguage`, which gets that last step as a callback and
 * calls it when the new locale is set. If the locale can't be set, the user gets a message and
 * stays on the page.
 */
import { useContext, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Choices } from '#/core/account/Choices';
import { Analytics } from '#/core/analytics/Analytics';
import { i18n, useTranslation } from '#/core/language/i18n';
import { LanguageService } from '#/core/language/LanguageService';
import { getStoreUser } from '#/core/store/selectors';
import { showAlert } from '#/platform/alert';
import { exitApp } from '#/platform/appExit';
import { captureException } from '#/platform/crashReports';
import { GREEN, TEXT } from '#/shared/colors';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { RegionService } from '#/shared/RegionService';
import { SafeAreaInsetView } from '#/shared/SafeAreaInsetView';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { getFontByLangCode, textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { RootContext } from '#/shell/RootContext';
import type { LanguageRecord } from '#contract/locales';
import { usePageAnalytics } from './usePageAnalytics';

/**
 * `begin` has to come last: it ends or resets what is running, so the locale and the stored choice
 * must be settled before. It isn't called when the locale couldn't be set.
 */
async function changeLanguage(code: string, begin: () => void): Promise<void> {
  // Built before `setLocale`, as `i18n.language` still names the old language here. The event is
  // sent before the outcome is known, so it counts attempts, including those that end in the
  // offline message.
  const event = { trigger: 'onboarding', start_language: i18n.language, end_language: code };
  Analytics.reportEvent('language_changed', event, ['appsFlyer']);
  if (!(await LanguageService.setLocale(code))) {
    showAlert(i18n.t('cabinet:OfflinePopup.title'), i18n.t('shared:lostConnection'));
    return;
  }
  // During a first run there may be no user yet whose choice could be kept; then the locale alone
  // is set.
  if (getStoreUser()) Choices.choose('language', code);
  begin();
}

/** The languages by their own names; the choice starts the first run over. */
export function Languages() {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const { reset } = useContext(RootContext);
  // Filtered once per mount, so the list keeps its content and identity while the page is open.
  const [languages] = useState(() => LanguageService.languagesConfig.filter(({ enabled }) => enabled));
  usePageAnalytics('language_change');

  const choose = ({ code }: LanguageRecord) => {
    // The current language is left alone: no event, no restart.
    if (code === i18n.language) return;
    if (LanguageService.needToRestart(code)) {
      // The change itself waits in the callback, so nothing is reported or set until the alert
      // calls it. Errors are caught here because nobody awaits the promise.
      LanguageService.showAlert(() => changeLanguage(code, exitApp).catch(captureException));
    } else {
      // No restart is needed, so the root is reset in place once the locale is set.
      changeLanguage(code, reset).catch(captureException);
    }
  };

  // The speaker picture in the header belongs to the heading beside it and works as a legend for
  // the same picture in the rows.
  return (
    <SafeAreaInsetView style={styles.screen}>
      <View style={styles.header}>
        <SoundTouchable accessibilityLabel={t('shared:back')} onPress={goBack}>
          <ZImage source={require('./images/back-36@opt.png')} style={styles.back} />
        </SoundTouchable>
        <View style={styles.legend}>
          <Text style={styles.heading}>{t('start:Languages.header')}</Text>
          <Speaker />
        </View>
      </View>
      <FlatList
        data={languages}
        keyExtractor={({ code }) => code}
        contentContainerStyle={styles.list}
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={Line}
        renderItem={({ item }) => <Language language={item} onPress={() => choose(item)} />}
      />
    </SafeAreaInsetView>
  );
}

function Language({ language, onPress }: { language: LanguageRecord; onPress: () => void }) {
  // Each title is drawn in the font of its own language, not of the current one, as the names may
  // be in different scripts. The green of the current row comes last in the style list, so it wins
  // over the normal text colour.
  const { code, flag, title, soundAvailable } = language;
  const isCurrent = code === i18n.language;
  return (
    <SoundTouchable
      role="radio"
      aria-checked={isCurrent}
      accessibilityLabel={title}
      style={styles.row}
      onPress={onPress}
    >
      <ZImage source={RegionService.getFlagByRegionCountryCode(flag, 30)} style={styles.icon} />
      <Text style={[styles.title, { fontFamily: getFontByLangCode(code).bold }, isCurrent && styles.current]}>
        {title}
      </Text>
      {soundAvailable ? <Speaker /> : null}
    </SoundTouchable>
  );
}

/**
 * One component for the legend and the rows, so that both show the same picture in the same size.
 */
const Speaker = () => <ZImage source={require('./images/sound-30@opt.png')} style={styles.icon} />;
const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(SPACING.small),
    paddingVertical: moderateScale(SPACING.small),
    paddingLeft: moderateScale(SPACING.tiny),
    paddingRight: moderateScale(SPACING.medium),
  },
  back: { width: moderateScale(36), height: moderateScale(36) },
  legend: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: moderateScale(SPACING.tiny) },
  heading: { ...textObject('regular', 'small', 'text'), flexShrink: 1, color: '#6B7486' },
  list: { paddingHorizontal: moderateScale(SPACING.medium), paddingBottom: moderateScale(SPACING.medium) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.regular),
    height: moderateScale(60),
  },
  icon: { width: moderateScale(30), height: moderateScale(30) },
  title: { ...textObject('bold', 'regular', 'header'), flex: 1, color: TEXT },
  current: { color: GREEN },
  line: { height: 1, backgroundColor: '#E3E6EC' },
});
