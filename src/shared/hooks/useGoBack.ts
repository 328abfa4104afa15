import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * Leaves this screen and closes no other one. A second press, or a late answer after the child has left, changes
 * nothing; below another screen, such as the notice that time is up, it waits until this one shows again.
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
