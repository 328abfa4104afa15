import type { StyleProp, ViewStyle } from 'react-native';
import { useAppSelector } from '#/core/store/appStore';
import { Text } from '#/shared/Text';
import { ZButton } from '#/shared/ZButton';
import { useProblemFlow } from '../useProblemFlow';

/** The green arrow: sends the answer, then goes on. */
export function ApplyButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const passing = useAppSelector(state => state.training.passing);
  const { applyAnswer, isLoading } = useProblemFlow(passing);
  if (!passing) return null;
  return (
    <ZButton
      accessibilityLabel="Answer"
      style={style}
      buttonColor="#35B075"
      borderColor="#238556"
      isLoading={isLoading}
      onPress={() => {
        applyAnswer().catch(() => {});
      }}
    >
      <Text>→</Text>
    </ZButton>
  );
}
