import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { CategoriesScreen } from './CategoriesScreen';
import { CategoriesStack, type CategoriesStackParams } from './CategoriesStack';
import { CategoryScreen } from './CategoryScreen';

const Stack = createStackNavigator<CategoriesStackParams>();

const OPTIONS: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'slide_from_right',
  cardStyle: { flex: 1 },
};

/** All content by theme: the shelves, and what stands on each. */
export function CategoriesStackScreen() {
  return (
    <Stack.Navigator screenOptions={OPTIONS}>
      <Stack.Screen name={CategoriesStack.List} component={CategoriesScreen} />
      <Stack.Screen name={CategoriesStack.Category} component={CategoryScreen} />
    </Stack.Navigator>
  );
}
