/*
 * Draws a sign-in button for one kind of account in three sizes, with an icon, an optional label
 * and an optional element after it. The caller owns the loading and disabled states and the press;
 * the button just shows them. While loading, a spinner takes the place of the whole content, but
 * the label stays available to screen readers.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { REGISTRATION_TYPES } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { PALE_EDGE, TEXT } from '#/shared/colors';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textStyle } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

/**
 * The `Record` type makes the compiler ask for an icon as soon as a new registration type is
 * added. The paths stay literal because Metro resolves `require` at build time.
 */
const ICONS: Record<REGISTRATION_TYPES, number> = {
  email: require('./images/email-24@opt.png'),
  google: require('./images/google-24@opt.png'),
  apple: require('./images/apple-24@opt.png'),
  orvin: require('./images/orvin-icon-24@opt.png'),
  yandex: require('./images/yandex-24@opt.png'),
  vkontakte: require('./images/vk-24@opt.png'),
};

interface Props {
  kind: REGISTRATION_TYPES;
  /** In place of "Sign in with ...". */
  text?: string;
  /** The company's sign alone, or a low button with small words. */
  size?: 'icon' | 'small' | 'large';
  /**
   * Blocks presses as well, so a caller needn't also set `disabled`.
   */
  isLoading?: boolean;
  disabled?: boolean;
  /** After the words. */
  end?: ReactNode;
  /**
   * Comes last in the style list, so it wins over the button's own styles.
   */
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** One way to sign in. */
export function SocialButton({
  kind,
  text,
  size = 'large',
  isLoading = false,
  disabled = false,
  end,
  style,
  onPress,
}: Props) {
  const { t } = useTranslation();
  // Computed for the icon size too, where no words are drawn: it is then the name that a screen
  // reader reads out. A kind without `text` needs a `start:Login1.` key with its own name, such as
  // `start:Login1.google`.
  const label = text ?? t(`start:Login1.${kind}`);
  return (
    <SoundOpacityTouchable
      accessibilityLabel={label}
      aria-busy={isLoading}
      activeOpacity={0.5}
      disabled={isLoading || disabled}
      style={[styles.button, size === 'large' ? styles.large : styles.centred, style]}
      onPress={onPress}
    >
      {isLoading ? (
        <Spinner size={moderateScale(18)} color={TEXT} style={styles.spinner} />
      ) : (
        <>
          <ZImage source={ICONS[kind]} style={size === 'small' ? styles.smallIcon : styles.icon} />
          {size !== 'icon' && (
            <Text style={size === 'small' ? styles.smallText : [styles.text, Boolean(end) && styles.wide]}>
              {label}
            </Text>
          )}
          {end}
        </>
      )}
    </SoundOpacityTouchable>
  );
}

/**
 * `centred` serves both the icon and the small size; its `flex: 1` lets such buttons share a row
 * equally. `wide` applies to large buttons with an `end`: the label grows over the free room and
 * pushes that element to the far edge.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.small),
    borderWidth: moderateScale(2),
    borderBottomWidth: moderateScale(4),
    borderColor: PALE_EDGE,
    backgroundColor: '#FFF',
  },
  large: {
    minHeight: moderateScale(60),
    // The longest names just fit on one line of the smallest phones.
    paddingHorizontal: moderateScale(SPACING.small),
    borderRadius: moderateScale(18),
  },
  centred: {
    flex: 1,
    justifyContent: 'center',
    minHeight: moderateScale(48),
    borderRadius: moderateScale(14),
  },
  icon: { width: moderateScale(24), height: moderateScale(24) },
  smallIcon: { width: moderateScale(18), height: moderateScale(18) },
  text: { ...textStyle('bold', 'regular', 'header'), flexShrink: 1, color: TEXT, textAlign: 'center' },
  wide: { flexGrow: 1, textAlign: 'left' },
  smallText: { ...textStyle('bold', 'small', 'header'), flexShrink: 1, color: TEXT, textAlign: 'center' },
  spinner: { flex: 1 },
});
