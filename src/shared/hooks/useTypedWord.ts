import { useState } from 'react';
import { isSameWord } from '#/core/language/isSameWord';

/**
 * A word that somebody types before something is lost for good. `field` goes to the input; `check` says whether one of
 * the words stands there, in any letter case, and marks the field when none does.
 */
export function useTypedWord(words: readonly string[]) {
  const [text, setText] = useState('');
  const [isWrong, setWrong] = useState(false);

  const check = (): boolean => {
    const isRight = words.some(word => isSameWord(text, word));
    setWrong(!isRight);
    return isRight;
  };
  return { field: { value: text, onChangeText: setText, errorMessage: isWrong }, check };
}
