import { useEffect, useState } from 'react';
import type { TextProps } from 'react-native';
import { startLanguageLoaded } from '#/core/language/i18n';
import { loadFonts } from '#/shared/loadFonts';
import { Text } from '#/shared/Text';

/** The words of the start language and the letters to draw them. */
export const textsReady: Promise<void> = startLanguageLoaded.then(loadFonts);

export function useTextsReady(): boolean {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    textsReady.then(() => setIsReady(true));
  }, []);
  return isReady;
}

/**
 * A text that can't be seen until words and fonts are loaded. Words that change their language or font while they are
 * read look broken.
 */
export function SplashText({ style, ...props }: TextProps) {
  return <Text {...props} style={[style, { opacity: useTextsReady() ? 1 : 0 }]} />;
}
