import { DEEP_GREEN, GREEN } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';

interface ArrowButtonProps {
  accessibilityLabel: string;
  isLoading?: boolean;
  onPress: () => void;
}

/** The large green arrow that leads on, wherever the child is in a puzzle. */
export function ArrowButton({ accessibilityLabel, isLoading, onPress }: ArrowButtonProps) {
  return (
    <ZButton
      accessibilityLabel={accessibilityLabel}
      kind="xhuge"
      height={moderateScale(102)}
      buttonColor={GREEN}
      borderColor={DEEP_GREEN}
      isLoading={isLoading}
      onPress={onPress}
    >
      <ZImage source={require('../images/arrow-right-36@opt.png')} style={ARROW} />
    </ZButton>
  );
}

const ARROW = { width: moderateScale(SPACING.large), height: moderateScale(SPACING.large) };
