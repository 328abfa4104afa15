import type { ReactElement } from 'react';
import { Trans } from 'react-i18next';
import { type TextValues, useTranslation } from '#/core/language/i18n';
import type { TextKey } from '#/translations/Translations';

type Props = {
  i18nKey: TextKey;
  values?: TextValues;
  /** The element that draws the words inside a tag, by the tag's name: `{ bold: <Text style={...} /> }`. */
  components: Record<string, ReactElement>;
};

/** A text with tags such as `<bold>`; goes inside a `Text`, whose style holds for all of it. */
export function RichText({ i18nKey, values, components }: Props) {
  const { t } = useTranslation();
  return (
    <Trans
      // `as never` spares TypeScript the library's own types, which it would work out from all keys at once.
      t={t as never}
      i18nKey={i18nKey as never}
      count={values?.count}
      values={values}
      components={components}
      // A value that looks like a tag stays a plain word: it is escaped while the tags are found, then restored.
      tOptions={{ interpolation: { escapeValue: true } }}
      shouldUnescape
    />
  );
}
