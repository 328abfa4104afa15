import { act, renderHook } from '@testing-library/react-native';
import { useTypedWord } from './useTypedWord';

it.each([
  [' delete ', 'Delete', true],
  // Screens show the word in capitals, and Turkish ones have a dot.
  ['SİL', 'Sil', true],
  ['deleted', 'Delete', false],
])('takes "%s" for "%s": %s', (typed, word, isRight) => {
  const { result } = renderHook(() => useTypedWord([word]));
  act(() => result.current.field.onChangeText(typed));
  let answer: boolean | undefined;
  act(() => {
    answer = result.current.check();
  });
  expect(answer).toBe(isRight);
  expect(result.current.field.errorMessage).toBe(!isRight);
});
