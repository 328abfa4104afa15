import { createStackNavigator } from '@react-navigation/stack';
import { STACK_OPTIONS } from '#/core/navigation/screenOptions';
import { CategoriesScreen } from './CategoriesScreen';
import { CategoriesStack, type CategoriesStackParams } from './CategoriesStack';
import { CategoryScreen } from './CategoryScreen';

const Stack = createStackNavigator<CategoriesStackParams>();

/** All content by theme: the shelves, and what stands on each. */
export function CategoriesStackScreen() {
  return (
    <Stack.Navigator screenOptions={STACK_OPTIONS}>
      <Stack.Screen name={CategoriesStack.List} component={CategoriesScreen} />
      <Stack.Screen name={CategoriesStack.Category} component={CategoryScreen} />
    </Stack.Navigator>
  );
}
