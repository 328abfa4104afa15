/*
 * Fills the shared Explanation frame with one translated line, a picture and a recording for each
 * language listed below. It keeps no state of its own: closing goes through the dashboard context,
 * which is told that the info is no longer shown.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { moderateScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { DashboardContext } from '../../../DashboardContext';
import { Explanation } from './Explanation';

/**
 * The bundler resolves `require` ahead of time, so every path must be a literal string and can't
 * be built from the language code. A further language needs its own line here.
 */
const VOICES = {
  de: require('../assets/voices/present/DE@opt.mp3'),
  en: require('../assets/voices/present/EN@opt.mp3'),
  'es-mx': require('../assets/voices/present/ES-MX@opt.mp3'),
  pl: require('../assets/voices/present/PL@opt.mp3'),
  'pt-br': require('../assets/voices/present/PT-BR@opt.mp3'),
  ru: require('../assets/voices/present/RU@opt.mp3'),
  tr: require('../assets/voices/present/TR@opt.mp3'),
  uk: require('../assets/voices/present/UK@opt.mp3'),
};

/** Explains the locked presents of the track. */
export function PresentInfo() {
  const { t } = useTranslation();
  // The handler below passes false rather than flipping a value, so a repeated close can't bring
  // the explanation back.
  const { togglePresentInfo } = use(DashboardContext);
  return (
    <Explanation
      trigger="locked_box"
      voices={VOICES}
      picture={require('../../../images/present-info@opt.png')}
      pictureStyle={styles.picture}
      onClose={() => togglePresentInfo(false)}
    >
      <Text style={styles.caption}>{t('course:PresentInfo.title')}</Text>
    </Explanation>
  );
}

const styles = StyleSheet.create({
  picture: { width: moderateScale(564), height: moderateScale(204) },
  caption: { ...textObject('bold', 'medium', 'text'), color: 'white', textAlign: 'center' },
});
