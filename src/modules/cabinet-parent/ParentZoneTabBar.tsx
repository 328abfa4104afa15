import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ParentZoneTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { GREEN, GREY } from '#/shared/colors';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { ParentZoneScreens, type TabParams, useZoneNavigation } from './zoneRoutes';

const TABS = [
  {
    routeName: ParentZoneScreens.STATISTICS,
    label: 'statistics',
    image: require('./images/statistics-icon-36@opt.png'),
    imageActive: require('./images/statistics-icon-active-36@opt.png'),
  },
  {
    routeName: ParentZoneScreens.PROGRAM,
    label: 'program',
    image: require('./images/program-icon-36@opt.png'),
    imageActive: require('./images/program-icon-active-36@opt.png'),
  },
  {
    routeName: ParentZoneScreens.CERTIFICATES,
    label: 'certificates',
    image: require('./images/certificates-icon-36@opt.png'),
    imageActive: require('./images/certificates-icon-active-36@opt.png'),
  },
  {
    routeName: ParentZoneScreens.RATING,
    label: 'rating',
    image: require('./images/rating-icon-36@opt.png'),
    imageActive: require('./images/rating-icon-active-36@opt.png'),
  },
  {
    routeName: ParentZoneScreens.ACCOUNT_SETTINGS,
    label: 'settings',
    image: require('./images/settings-icon-36@opt.png'),
    imageActive: require('./images/settings-icon-active-36@opt.png'),
  },
] as const;

/** So many presses on the programme's tab open the developer screen, if the build allows it. */
const DEVELOPER_PRESSES = 10;
const HAS_DEVELOPER_PRESSES = __DEV__ || Boolean(process.env.EXPO_PUBLIC_DEVELOPER_PRESSES);

/** The bar at the bottom of the screen, with the five tabs. */
export function ParentZoneTabBar() {
  const { t } = useTranslation();
  const { bottom } = useSafeArea();
  const navigation = useZoneNavigation();
  const route = useRoute();
  const active = (route.params as TabParams)?.routeName ?? route.name;
  const programPresses = useRef(0);

  const open = (routeName: (typeof TABS)[number]['routeName']) => {
    if (HAS_DEVELOPER_PRESSES && routeName === ParentZoneScreens.PROGRAM) {
      programPresses.current += 1;
      if (programPresses.current === DEVELOPER_PRESSES) {
        programPresses.current = 0;
        NavigationService.navigate('Developer');
      }
    }
    // With `pop` a tab that was open before is shown again and all above it are closed. Each tab is therefore open only
    // once.
    if (routeName !== active) {
      navigation.navigate(routeName, { trigger: ParentZoneTriggers.TAB, routeName }, { pop: true });
    }
  };

  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: bottom }]}>
      {TABS.map(({ routeName, label, image, imageActive }) => {
        const isActive = routeName === active;
        return (
          <SoundOpacityTouchable
            key={routeName}
            role="tab"
            aria-selected={isActive}
            style={styles.tab}
            onPress={() => open(routeName)}
          >
            <ZImage source={image} style={styles.icon} />
            {/* Always drawn, though hidden, so that it's loaded when the tab is pressed. */}
            <ZImage source={imageActive} style={[styles.icon, styles.activeIcon, !isActive && styles.hidden]} />
            <Text numberOfLines={1} style={[styles.label, isActive && styles.active]}>
              {t(`personal:BottomTabsNavigator.${label}`)}
            </Text>
          </SoundOpacityTouchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingHorizontal: moderateScale(SPACING.xtiny),
    borderTopWidth: 1,
    borderTopColor: '#E3E7F2',
    backgroundColor: 'white',
  },
  // Each tab is as wide as its words. The bar then fits on the smallest phone in every language.
  tab: { flexGrow: 1, flexShrink: 1, alignItems: 'center', paddingVertical: moderateScale(SPACING.tiny) },
  icon: { width: moderateScale(30), height: moderateScale(30) },
  activeIcon: { position: 'absolute', top: moderateScale(SPACING.tiny) },
  hidden: { opacity: 0 },
  label: { ...textObject('bold', 'xtiny'), marginTop: moderateScale(2), color: GREY },
  active: { color: GREEN },
});
