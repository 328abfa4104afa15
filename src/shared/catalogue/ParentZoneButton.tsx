/*
 * Draws the button to the parents' screen and guards the way there. A press first checks the
 * connection and ends in a popup when offline. Otherwise it asks for the gate's modal, and the
 * navigation waits in the callback for success. The look is a separate matter, decided by two
 * experiments and the place of the button.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { ParentGateTriggers, ParentZoneTriggers } from '#/core/enums';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import { NavigationService } from '#/core/navigation/NavigationService';
import { CabinetService } from '#/core/storage/CabinetService';
import { useExperiment } from '#/core/store/selectors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { GREY } from '../colors';

interface Props {
  propsStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Like `textStyle`, it has no effect on the short form, which shows a finished picture without
   * text.
   */
  colorPersonIcon?: string;
  /** What opened the gate, for the gate's reports. */
  trigger?: string;
  fromDashboard?: boolean;
}

/** Leads grown-ups through the gate into their zone. */
export function ParentZoneButton({
  propsStyle,
  textStyle,
  colorPersonIcon = 'gray',
  trigger = ParentGateTriggers.PARENTS_BUTTON,
  fromDashboard = false,
}: Props) {
  const { t } = useTranslation();
  const hasCategories = useExperiment('showcasesCategoriesDashboardV2');
  const hasPrintables = useExperiment('kPrintables');
  // One of the two experiments is enough, but outside the dashboard the button keeps its label
  // whatever they say.
  const isShort = fromDashboard && Boolean(hasCategories || hasPrintables);

  const navigateToParents = () => {
    // Read at the press and not while rendering, so the answer is current even if the button
    // wasn't drawn again since the connection changed.
    if (NetInfoWatcher.isOffline) {
      CabinetService.showOfflinePopup();
      return;
    }
    ModalService.tryToActivateModal('ParentGateModal', {
      type: 'horizontal',
      trigger,
      // The screen is told `MENU` whatever `trigger` was given: that one goes to the gate alone.
      onSuccess: () => NavigationService.navigate('Parent', { trigger: ParentZoneTriggers.MENU }),
    });
  };

  // The label is set here as well because the short form has no text that a screen reader could
  // read.
  return (
    <SoundTouchable accessibilityLabel={t('course:footer.Index.parent')} onPress={navigateToParents}>
      <View style={[styles.pill, propsStyle]}>
        {isShort ? (
          <ZImage source={require('./images/parent@opt.png')} style={styles.icon} />
        ) : (
          <>
            <PersonIconSVG color={colorPersonIcon} propsStyle={styles.person} />
            <Text style={[styles.label, textStyle]}>{t('course:footer.Index.parent')}</Text>
          </>
        )}
      </View>
    </SoundTouchable>
  );
}

/**
 * The coordinates belong to the 19 by 19 `viewBox` below. The drawn size can change freely, but
 * another `viewBox` needs another path.
 */
const PERSON =
  'M9.19 2.45a3.3 3.3 0 1 1 0 6.6a3.3 3.3 0 0 1 0-6.6ZM9.19 10.4c3.64 0 6.6 2.1 6.6 4.7v1c0 .36-.29.65-.65.65H3.24a.65.65 0 0 1-.65-.65v-1c0-2.6 2.96-4.7 6.6-4.7Z';

export function PersonIconSVG({ color, propsStyle }: { color: string; propsStyle?: StyleProp<ViewStyle> }) {
  const size = moderateScale(24);
  return (
    <Svg width={size} height={size} viewBox="0 0 19 19" fill="none" style={propsStyle}>
      <Path d={PERSON} fill={color} fillRule="evenodd" clipRule="evenodd" />
    </Svg>
  );
}

/**
 * The pill's radius is half its height, 18 of 36, which makes its ends round. The person's margin
 * of -6 takes back part of the padding of 18, so the icon begins 12 from the edge, before scaling.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: moderateScale(36),
    paddingHorizontal: moderateScale(18),
    borderRadius: moderateScale(18),
    backgroundColor: 'white',
  },
  icon: { width: moderateScale(24), height: moderateScale(24) },
  person: { marginLeft: moderateScale(-6), marginRight: moderateScale(6) },
  label: { ...textObject('bold', 'tiny', 'header'), color: GREY },
});
