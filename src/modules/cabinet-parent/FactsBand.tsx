import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { GREY, PALE_BLUE, TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';

/** A few numbers side by side, each under its name. */
export function FactsBand({ facts }: { facts: { name: string; value: string | number }[] }) {
  return (
    <View style={styles.band}>
      {facts.map(({ name, value }, place) => (
        <Fragment key={name}>
          {place > 0 && <View style={styles.divider} />}
          <View style={styles.fact}>
            <Text style={styles.name}>{name}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    width: '100%',
    minHeight: moderateScale(72),
    borderRadius: moderateScale(SPACING.medium),
    backgroundColor: PALE_BLUE,
  },
  divider: { width: 2, backgroundColor: 'white' },
  fact: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(SPACING.xtiny),
    padding: moderateScale(SPACING.tiny),
  },
  name: { ...textObject('regular', 'tiny', 'text'), color: GREY, textAlign: 'center' },
  value: { ...textObject('bold', 'regular'), color: TEXT, textAlign: 'center' },
});
