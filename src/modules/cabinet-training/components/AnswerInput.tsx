import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import type { Passing } from '#/core/content/Passing';
import { useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { FONTS } from '#/shared/typography';
import { DeleteKey, DigitKeys, useDigitRows } from './DigitKeys';

/** The typed answer: numbers with keys of our own, words with the system's keyboard. */
export function AnswerInput({ passing }: { passing: Passing | null }) {
  const { t } = useTranslation();
  const problem = useAppSelector(state => state.training.problem);
  const [typed, setTyped] = useState({ passing, text: getTyped(passing) });
  if (typed.passing !== passing) setTyped({ passing, text: getTyped(passing) });

  const { type, characterLimit = 0 } = problem?.settings.variants.autoValidatingParams ?? {};
  const isNumber = type === 'number';
  const { text } = typed;
  // Two rows of keys stand beside the field. Below it they would be too high.
  const isBeside = useDigitRows() > 1 && isNumber;

  const change = (next: string) => {
    if (!passing || passing.id || next.length > characterLimit) return;
    passing.setAutoValidateString(next);
    setTyped({ passing, text: next });
  };

  return (
    <View style={[styles.area, isBeside && styles.beside]}>
      <View style={[styles.line, isBeside && styles.shortLine]}>
        <TextInput
          accessibilityLabel={t('training:Tooltips.emptyAnswerTooltip')}
          allowFontScaling={false}
          autoCorrect={false}
          disableFullscreenUI
          editable={!isNumber && !passing?.id}
          value={text}
          onChangeText={change}
          style={[styles.field, { fontFamily: FONTS().regular }]}
        />
        {isNumber && <DeleteKey isIdle={!text} onPress={() => change(text.slice(0, -1))} />}
      </View>
      {isNumber && (
        <DigitKeys style={isBeside ? styles.keysBeside : styles.keys} onDigit={digit => change(text + digit)} />
      )}
    </View>
  );
}

const getTyped = (passing: Passing | null): string => passing?.solution.content.autoValidateString ?? '';

const styles = StyleSheet.create({
  area: { height: moderateScale(120), justifyContent: 'center', paddingHorizontal: moderateScale(SPACING.small) },
  beside: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(SPACING.tiny) },
  line: { flexDirection: 'row', alignItems: 'center' },
  shortLine: { flex: 1 },
  field: {
    flex: 1,
    // Otherwise browsers make the field wide enough for twenty letters.
    minWidth: 0,
    height: moderateScale(42),
    padding: 0,
    paddingBottom: moderateScale(4),
    borderRadius: moderateScale(12),
    borderWidth: moderateScale(2),
    borderColor: '#457ae5',
    backgroundColor: '#FFFFFF',
    color: TEXT,
    fontSize: moderateScale(26),
    textAlign: 'center',
  },
  keys: { height: moderateScale(48), marginTop: moderateScale(SPACING.tiny) },
  keysBeside: { flex: 2, height: moderateScale(102) },
});
