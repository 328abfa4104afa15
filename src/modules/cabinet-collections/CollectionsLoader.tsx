import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch } from '#/core/store/appStore';
import { loadCollections } from '#/core/store/globalThunks';
import { Waiting } from '#/shared/Waiting';

/** Loads the collections. A screen shows it until there are some. */
export function CollectionsLoader() {
  const dispatch = useAppDispatch();
  const [attempt, setAttempt] = useState(0);
  const [failedAttempt, setFailedAttempt] = useState<number>();

  useEffect(() => {
    const fail = () => setFailedAttempt(attempt);
    // An empty list also counts as a failure: this view stays then, and needs to offer another try.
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
