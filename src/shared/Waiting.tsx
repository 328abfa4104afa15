import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { queryClient } from '#/core/http/queryClient';
import { RetryCub } from './RetryCub';
import { Spinner } from './Spinner';
import { moderateScale, SPACING } from './scaling';

interface Props {
  hasFailed?: boolean;
  onRetry: () => void;
  /** Shows a white spinner for dark backgrounds. */
  isOnDark?: boolean;
  /** Shown in place of the spinner. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Milliseconds after which another try is offered, or a failed request repeated. Without a network an answer may take
 * hours, and a server that is being repaired refuses for a while.
 */
const PATIENCE = 12_000;

/**
 * Cancels queries that have no data yet and sends them again. A plain `refetch` would go on waiting for the first
 * answer, which may be lost.
 */
const askAnew = () => queryClient.resetQueries({ type: 'active', predicate: ({ state }) => state.data === undefined });

/** Shown while something loads. If it takes long or fails, another try is offered. */
export function Waiting({ hasFailed = false, onRetry, isOnDark = false, children, style }: Props) {
  const [attempt, setAttempt] = useState(1);
  const [lostAttempt, setLostAttempt] = useState(0);
  const retry = () => {
    setAttempt(attempt + 1);
    askAnew();
    onRetry();
  };
  // A request that the server has refused isn't repeated when the network is back, so it is repeated here.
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
