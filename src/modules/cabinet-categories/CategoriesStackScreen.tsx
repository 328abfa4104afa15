import { createStackNavigator } from '@react-navigation/stack';
import { STACK_OPTIONS } from '#/core/navigation/screenOptions';
import { CategoriesScreen } from './CategoriesScreen';
import { CategoriesStack, type CategoriesStackParams } from './CategoriesStack';
import { CategoryScreen } from './CategoryScreen';

const Stack = createStackNavigator<CategoriesStackParams>();

/** All activities by theme: the list of themes, and the screen of each theme. */
export function CategoriesStackScreen() {
  return (
    <Stack.Navigator screenOptions={STACK_OPTIONS}>
      <Stack.Screen name={CategoriesStack.List} component={CategoriesScreen} />
      <Stack.Screen name={CategoriesStack.Category} component={CategoryScreen} />
    </Stack.Navigator>
  );
}
