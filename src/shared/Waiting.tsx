import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { queryClient } from '#/core/http/queryClient';
import { RetryCub } from './RetryCub';
import { Spinner } from './Spinner';
import { moderateScale, SPACING } from './scaling';

interface Props {
  hasFailed?: boolean;
  onRetry: () => void;
  /** On a dark ground. */
  isOnDark?: boolean;
  /** What moves meanwhile, in place of the wheel. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Without a network an answer may take hours, and a server that is being mended refuses for a while. */
const PATIENCE = 12_000;

/** Asked again while its answer is still awaited, a query would go on waiting for that one, which may be lost. */
const askAnew = () => queryClient.resetQueries({ type: 'active', predicate: ({ state }) => state.data === undefined });

/** In place of what still loads. When it doesn't come, it offers another try. */
export function Waiting({ hasFailed = false, onRetry, isOnDark = false, children, style }: Props) {
  const [attempt, setAttempt] = useState(1);
  const [lostAttempt, setLostAttempt] = useState(0);
  const retry = () => {
    setAttempt(attempt + 1);
    askAnew();
    onRetry();
  };
  // What a server refuses comes with no network's return: it is asked for again.
  const loseOrRetry = useEffectEvent((own: number) => (hasFailed ? retry() : setLostAttempt(own)));
  useEffect(() => {
    const timer = setInterval(() => loseOrRetry(attempt), PATIENCE);
    return () => clearInterval(timer);
  }, [attempt]);

  const isLost = hasFailed || lostAttempt === attempt;
  return (
    <View role={isLost ? 'alert' : undefined} style={[styles.box, style]}>
      {isLost ? (
        <RetryCub onRetry={retry} />
      ) : (
        (children ?? <Spinner size={moderateScale(25)} color={isOnDark ? 'white' : '#4C66DC'} />)
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    padding: moderateScale(SPACING.regular),
  },
});
