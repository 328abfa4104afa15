import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '#/core/store/appStore';
import { loadCollections } from '#/core/store/globalThunks';
import { LoadFailedView } from '#/shared/LoadFailedView';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';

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

  if (failedAttempt === attempt) return <LoadFailedView onRetry={() => setAttempt(attempt + 1)} />;
  return (
    <View style={styles.middle}>
      <Spinner size={moderateScale(SPACING.big)} />
    </View>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
