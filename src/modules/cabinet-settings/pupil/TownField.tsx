/*
 * Joins a text field with a list of matching towns. Typed text goes two ways, to the caller, who
 * holds the value, and to `useTownSearch`, whose answer fills the list. A pressed row hands its
 * town to the caller and empties the list.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { TEXT } from '#/shared/colors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { PupilField } from './PupilField';
import { useTownSearch } from './useTownSearch';

interface Props {
  value: string;
  error?: string;
  /**
   * Gets free text, which has no town code. It runs on each edit, before the search starts.
   */
  onType: (town: string) => void;
  /**
   * Gets a town from the list, with the code that belongs to its name.
   */
  onPick: (town: { name: string; code: string }) => void;
}

/** The field for the child's town. A list above it offers the towns that begin with the typed text. */
export function TownField({ value, error, onType, onPick }: Props) {
  const { t } = useTranslation();
  const { towns, search, clear } = useTownSearch();
  return (
    <View style={styles.box}>
      <PupilField
        title={t('cabinet:EditUserModal.city')}
        value={value}
        error={error}
        onChange={text => {
          onType(text);
          search(text);
        }}
      />
      {towns.length > 0 && (
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.list}>
          {towns.map(town => (
            <SoundTouchable
              key={town.code}
              style={styles.row}
              onPress={() => {
                // `keyboardShouldPersistTaps` lets this press arrive while the keyboard is open;
                // otherwise the first tap would only close it.
                onPick(town);
                // Besides hiding the list, this makes the answer to a search still under way out
                // of date, so it can't open the list again.
                clear();
              }}
            >
              <Text numberOfLines={1} style={styles.town}>
                {town.formattedName}
              </Text>
            </SoundTouchable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * Room for three rows, as each is a third of this height. Further towns are reached by scrolling.
 */
const LIST_HEIGHT = moderateScale(109);

/**
 * `bottom: '100%'` sets the list on the upper edge of the box, so it covers what lies above and
 * doesn't push the form about.
 */
const styles = StyleSheet.create({
  box: { zIndex: 1 },
  list: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    right: 0,
    marginBottom: moderateScale(SPACING.xtiny),
    maxHeight: LIST_HEIGHT,
    borderRadius: moderateScale(12),
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
  },
  row: {
    justifyContent: 'center',
    height: LIST_HEIGHT / 3,
    paddingHorizontal: moderateScale(SPACING.regular),
    borderBottomWidth: 1,
    borderColor: '#DFE5F2',
  },
  town: { ...textObject('regular', 'small', 'text'), color: TEXT },
});
