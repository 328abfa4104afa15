/*
 * Shows the platform's activity indicator with a default size and colour and a translated label
 * for screen readers; further props from the caller override the role and label.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useTranslation } from '#/core/language/i18n';

/** The turning wheel of everything that loads. */
export function Spinner({ size = 24, color = '#fff', ...props }: ActivityIndicatorProps) {
  const { t } = useTranslation();
  return (
    <ActivityIndicator
      accessibilityRole="progressbar"
      accessibilityLabel={t('shared:loading')}
      size={size}
      color={color}
      {...props}
    />
  );
}
