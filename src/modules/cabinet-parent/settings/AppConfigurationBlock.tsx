import { Choices } from '#/core/account/Choices';
import { SETTINGS } from '#/core/account/settings';
import { MINUTE } from '#/core/account/timeLimit';
import { Analytics } from '#/core/analytics/Analytics';
import { isCnApp } from '#/core/config/editions';
import { useTranslation } from '#/core/language/i18n';
import { LanguageService } from '#/core/language/LanguageService';
import { useAppSelector } from '#/core/store/appStore';
import { getStoreUser } from '#/core/store/selectors';
import { useStoredTimeLimit } from '#/shared/hooks/useTimeLimit';
import { SoundService } from '#/shared/SoundService';
import { ZSwitcher } from '#/shared/ZSwitcher';
import { SWITCH_OFF } from '../colors';
import { useZoneNavigation } from '../zoneRoutes';
import { ROW_ARROW, SettingsBlock, type SettingsRow } from './SettingsBlock';

type SwitchName = 'narration' | 'puzzleTexts' | 'music' | 'confirmation';

/** What the child's app speaks, shows and allows. */
export function AppConfigurationBlock() {
  const { t, i18n } = useTranslation();
  const navigation = useZoneNavigation();
  const user = useAppSelector(getStoreUser);
  const limit = useStoredTimeLimit();
  if (!user) return null;

  const switchRow = (id: string, icon: SettingsRow['icon'], name: SwitchName, isOn: boolean): SettingsRow => {
    const title = SETTINGS[name].getTitle(isOn);
    const turn = (next: boolean) => {
      Choices.choose(name, next);
      // A game may have stopped the music while it was switched off.
      if (name === 'music' && next) SoundService.playBackground(true);
      Analytics.reportEvent('pz_settings_changed', { type: id, state: next ? 'on' : 'off' });
    };
    const end = (
      <ZSwitcher accessibilityLabel={title} isActive={isOn} inactiveBackground={SWITCH_OFF} onChange={turn} />
    );
    return { id, icon, title, end };
  };

  const isSpoken = LanguageService.isSoundAvailableByLocale(i18n.language);
  return (
    <SettingsBlock
      rows={[
        ...(isCnApp
          ? []
          : [
              {
                id: 'language',
                icon: LanguageService.getFlagByLocale(i18n.language),
                title: LanguageService.getTextByLocale(i18n.language) ?? '',
                end: ROW_ARROW,
                onPress: () => navigation.navigate('ChangeLanguageVerticalScreen'),
              },
            ]),
        {
          id: 'content-settings',
          icon: require('./images/content-36@opt.png'),
          title: t('settings:SettingsScreen.contentSettings'),
          subtitle: t('settings:SettingsScreen.contentSettingsSubtitle'),
          end: ROW_ARROW,
          onPress: () => navigation.navigate('ContentFilterVerticalScreen'),
        },
        {
          id: 'time-limit',
          icon: require('./images/clock-36@opt.png'),
          title: t('settings:SettingsScreen.timeLimit'),
          subtitle: limit
            ? t('cabinet:TimeLimitBlockScreen.subtitle', { count: Math.floor(limit / MINUTE) })
            : limit === 0
              ? t('settings:TimeLimitScreen.unlimited')
              : undefined,
          end: ROW_ARROW,
          onPress: () => navigation.navigate('TimeLimitVerticalScreen'),
        },
        ...(isSpoken
          ? [
              switchRow('voice_over', require('./images/voice-36@opt.png'), 'narration', user.audio.autoplay),
              switchRow('task_text', require('./images/text-36@opt.png'), 'puzzleTexts', user.withProblemsTextsApp),
            ]
          : []),
        switchRow('music', require('./images/music-36@opt.png'), 'music', user.audio.appMusic),
        switchRow('answer_confirm', require('./images/confirm-36@opt.png'), 'confirmation', !user.withAutoAnswer()),
      ]}
    />
  );
}
