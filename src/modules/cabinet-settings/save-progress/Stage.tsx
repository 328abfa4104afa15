import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';

interface StageProps {
  picture: number;
  title: string;
  subtitle?: string;
  children: ReactNode;
}

/** One step of the wizard: the cub at the left, what to do at the right. */
export function Stage({ picture, title, subtitle, children }: StageProps) {
  return (
    <View style={styles.row}>
      <ZImage source={require('../images/save-progress-bg@opt.png')} style={styles.corner} />
      <ZImage source={picture} style={styles.picture} />
      <View style={styles.column}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
        {children}
      </View>
    </View>
  );
}

const FACES = {
  yellow: { buttonColor: '#FFE566', borderColor: '#CCB029', loaderColor: TEXT },
  purple: { buttonColor: '#6B47DB', borderColor: '#4B2CB0' },
};

interface WideButtonProps {
  text: string;
  color?: keyof typeof FACES;
  icon?: number;
  isLoading?: boolean;
  onPress: () => void;
}

export function WideButton({ text, color = 'yellow', icon, ...props }: WideButtonProps) {
  return (
    <ZButton kind="huge" {...FACES[color]} {...props}>
      <View style={styles.label}>
        {icon ? <ZImage source={icon} style={styles.icon} /> : null}
        <Text style={[styles.buttonText, color === 'purple' && styles.lightText]}>{text}</Text>
      </View>
    </ZButton>
  );
}

/** What is wrong with the fields above. */
export function Message({ text }: { text: string }) {
  if (!text) return null;
  return (
    <Text accessibilityLiveRegion="polite" style={styles.message}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: moderateScale(270) },
  corner: { position: 'absolute', top: 0, left: 0, width: moderateScale(220), height: moderateScale(220) },
  picture: { width: moderateScale(170), height: moderateScale(201), marginHorizontal: moderateScale(SPACING.small) },
  column: {
    flex: 1,
    gap: moderateScale(SPACING.small),
    paddingVertical: moderateScale(SPACING.regular),
    paddingRight: moderateScale(SPACING.medium),
  },
  title: { ...textObject('bold', 'medium', 'header'), color: 'white', textAlign: 'center' },
  subtitle: { ...textObject('regular', 'small', 'text'), color: 'white', textAlign: 'center' },
  label: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(SPACING.tiny) },
  icon: { width: moderateScale(24), height: moderateScale(24) },
  buttonText: { ...textObject('bold', 'small', 'header'), flexShrink: 1, color: TEXT, textAlign: 'center' },
  lightText: { color: 'white' },
  message: {
    ...textObject('bold', 'tiny', 'text'),
    paddingVertical: moderateScale(SPACING.xtiny),
    paddingHorizontal: moderateScale(SPACING.small),
    borderRadius: moderateScale(SPACING.small),
    backgroundColor: '#C9302C',
    color: 'white',
    textAlign: 'center',
  },
});
