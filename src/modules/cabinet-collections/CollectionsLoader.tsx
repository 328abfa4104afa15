import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch } from '#/core/store/appStore';
import { loadCollections } from '#/core/store/globalThunks';
import { Waiting } from '#/shared/Waiting';

/** Stands where collections will be, and brings them. */
export function CollectionsLoader() {
  const dispatch = useAppDispatch();
  const [attempt, setAttempt] = useState(0);
  const [failedAttempt, setFailedAttempt] = useState<number>();

  useEffect(() => {
    const fail = () => setFailedAttempt(attempt);
    // An empty list replaces this view no more than a failure does.
    dispatch(loadCollections()).then(fail, fail);
  }, [dispatch, attempt]);

  return (
    <Waiting
      isOnDark
      hasFailed={failedAttempt === attempt}
      onRetry={() => setAttempt(attempt + 1)}
      style={styles.whole}
    />
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
