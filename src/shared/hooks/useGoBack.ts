import { useNavigation } from '@react-navigation/native';

/** Leaves this screen. A second press, or what happens when the child has left already, closes no other one. */
export function useGoBack(): () => void {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) navigation.goBack();
  };
}
