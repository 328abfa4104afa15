import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { TEXT } from '#/shared/colors';
import { useToggleTooltip } from '#/shared/hooks/useToggleTooltip';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { ZTooltip } from '#/shared/ZTooltip';

interface Props {
  /** The child's level from which the border can be worn. */
  level: number;
  /** The cell's place in the grid, which has six cells in a row. It decides where the explanation has room. */
  place: number;
  isOpen: boolean;
  canOpen: boolean;
  onOpen: () => void;
  onHidden: () => void;
}

/** A border that the child hasn't earned yet. A press explains at which level it will. */
export function LockedCell({ level, place, isOpen, canOpen, onOpen, onHidden }: Props) {
  const { t } = useTranslation();
  const [isShown, show] = useToggleTooltip(1000);
  const text = t('settings:SettingsScreen.modals.avatarSettings.borderTooltipText', { level });
  return (
    <View style={[styles.place, isOpen && styles.above]}>
      <ZTooltip
        show={isShown}
        direction={`${place < 6 ? 'bottom' : 'top'}-${place % 6 < 3 ? 'right' : 'left'}`}
        width={moderateScale(192)}
        tooltipStyle={styles.tooltip}
        style={styles.anchor}
        content={
          <View style={styles.hint}>
            <ZImage source={require('../images/lock-24@opt.png')} style={styles.lock} />
            <Text style={styles.hintText}>{text}</Text>
          </View>
        }
        onAnimationEnd={onHidden}
      >
        <SoundTouchable
          accessibilityLabel={text}
          style={styles.cell}
          onPress={() => {
            if (!canOpen) return;
            onOpen();
            show();
          }}
        >
          <ZImage source={require('../images/lock-24@opt.png')} style={styles.lock} />
          <View style={styles.badge}>
            <Text style={styles.level}>{level}</Text>
          </View>
        </SoundTouchable>
      </ZTooltip>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: `${100 / 6}%`, height: moderateScale(72), padding: moderateScale(SPACING.xtiny) },
  above: { zIndex: 10 },
  anchor: { flex: 1 },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(16),
    backgroundColor: '#5B31D4',
  },
  lock: { width: moderateScale(28), height: moderateScale(28) },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: moderateScale(24),
    height: moderateScale(20),
    borderRadius: moderateScale(10),
    backgroundColor: '#230D63',
  },
  level: { ...textObject('bold', 'tiny', 'header'), color: 'white' },
  tooltip: { borderWidth: 0, backgroundColor: '#E4DBFF' },
  hint: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(SPACING.small) },
  hintText: { ...textObject('bold', 'small', 'text'), flexShrink: 1, color: TEXT },
});
