import { StyleSheet, View } from 'react-native';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { useTranslation } from '#/shell/i18n';
import { ParentZoneTabBar } from './ParentZoneTabBar';
import { ScrollViewWrapper } from './ScrollViewWrapper';

/** Stands in for a screen of the zone that isn't built yet. */
export function Unfinished() {
  const { t } = useTranslation();
  return (
    <View style={styles.screen}>
      <ScrollViewWrapper>
        <Text style={styles.text}>{t('shared:comingSoon')}</Text>
      </ScrollViewWrapper>
      <ParentZoneTabBar />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  text: { ...textObject('bold', 'medium'), color: '#858BAD', textAlign: 'center' },
});
