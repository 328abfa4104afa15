import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * Leaves this screen and closes no other one. A second press, or a late answer after the child has left, changes
 * nothing. While another screen lies above, such as the notice that time is up, this one stays; it's left when it would
 * show again.
 */
export function useGoBack(): () => void {
  const navigation = useNavigation();
  const isOver = useRef(false);

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (isOver.current) navigation.goBack();
      }),
    [navigation],
  );
  return () => {
    if (navigation.isFocused()) navigation.goBack();
    else isOver.current = true;
  };
}
