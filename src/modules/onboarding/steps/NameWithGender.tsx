/*
 * Collects the name and gender of a child on one page. Neither value is kept here: both are read
 * from FirstChildContext and written back there as a pair, so the faces and the text field redraw
 * from the context. Local state holds just whether the field has focus, which colours its border.
 * The button reports both values and then hands the name to `next`, while the gender stays behind
 * in the context.
 */
import { useContext, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Analytics, type AnalyticsChannel } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { GREY, LIGHT_GREEN, PALE_EDGE, TEXT } from '#/shared/colors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject, textStyle } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { ContinueButton } from '../ContinueButton';
import { FirstChildContext } from './FirstChild';
import { PageText } from './PageText';
import type { StepProps } from './stepMachine';

/**
 * `value` goes into the context and is compared with the current gender to mark the chosen face.
 * `text` is a translation key, used for the spoken label and for the visible one. `as const` keeps
 * the two values as literal types instead of plain strings.
 */
const GENDERS = [
  { value: 'female', text: 'start:Ob3Steps.NameAndGender.female', image: require('../images/female@opt.png') },
  { value: 'male', text: 'start:Ob3Steps.NameAndGender.male', image: require('../images/male@opt.png') },
] as const;

/** The services of other companies. They aren't told a child's name and gender. */
const OUTSIDE_CHANNELS: AnalyticsChannel[] = ['appsFlyer', 'firebase'];

export function NameWithGender({ next }: StepProps) {
  const { t } = useTranslation();
  // The handlers below pass both fields to the setter: the changed one and the current other one.
  // A handler that passed its own field alone would leave the pair incomplete.
  const [{ name, gender }, setChild] = useContext(FirstChildContext);
  const [isFocused, setFocused] = useState(false);

  // Neither answer is required. With an empty field and no face chosen, both events carry null and
  // the page still moves on.
  const goOn = () => {
    // `||` turns the empty string into null, which `??` would let through. `next` below still gets
    // the name as it stands, so an empty one arrives there as ''.
    Analytics.reportEvent('onb_name_set', { name: name || null }, OUTSIDE_CHANNELS);
    Analytics.reportEvent('onb_gender_set', { gender: gender ?? null }, OUTSIDE_CHANNELS);
    next({ name });
  };

  return (
    <View style={styles.page}>
      <View style={styles.page}>
        <PageText title={t('start:Ob3Steps.NameAndGender.choose')} />
        <View style={styles.faces} role="radiogroup">
          {GENDERS.map(({ value, text, image }) => (
            <SoundTouchable
              key={value}
              role="radio"
              accessibilityLabel={t(text)}
              aria-checked={gender === value}
              style={styles.face}
              onPress={() => setChild({ name, gender: value })}
            >
              <View style={[styles.ring, gender === value && styles.chosen]}>
                <ZImage source={image} style={styles.picture} />
              </View>
              <Text style={styles.label}>{t(text)}</Text>
            </SoundTouchable>
          ))}
        </View>
        <TextInput
          accessibilityLabel={t('start:Ob3Steps.NameAndGender.name')}
          placeholder={t('start:Ob3Steps.NameAndGender.name')}
          placeholderTextColor={GREY}
          allowFontScaling={false}
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="done"
          style={[styles.field, isFocused && styles.focused]}
          value={name}
          onChangeText={text => setChild({ name: text, gender })}
          onFocus={() => {
            setFocused(true);
            // Sent at each focus, so returning to the field reports it again. It carries nothing
            // about the child.
            Analytics.reportEvent('onb_pressed_enter_name');
          }}
          onBlur={() => setFocused(false)}
        />
      </View>
      <ContinueButton
        hint={t('start:Ob3Steps.NameAndGender.subInfo')}
        text={t('start:Ob3Steps.AvatarsScreen.next')}
        onPress={goOn}
      />
    </View>
  );
}

/**
 * Side of the picture and also corner radius of its ring. Before scaling the ring measures 120 + 2
 * × 4 padding + 2 × 4 border = 136, so a radius of 120 is more than half of it and gives a full
 * circle.
 */
const FACE = moderateScale(120);

/**
 * The ring has a white border even when not chosen, so choosing changes a colour and moves
 * nothing. In `field`, `lineHeight: undefined` must stay after the spread to override a line
 * height that comes from it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  faces: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginTop: moderateScale(SPACING.small),
    marginBottom: moderateScale(SPACING.big),
  },
  face: { alignItems: 'center', gap: moderateScale(SPACING.small) },
  ring: {
    padding: moderateScale(4),
    borderWidth: moderateScale(4),
    borderRadius: FACE,
    borderColor: '#FFF',
  },
  chosen: { borderColor: LIGHT_GREEN },
  picture: { width: FACE, height: FACE },
  label: { ...textObject('bold', 'regular', 'header'), color: TEXT },
  field: {
    ...textStyle('bold', 'regular'),
    height: moderateScale(54),
    lineHeight: undefined,
    paddingHorizontal: moderateScale(SPACING.regular),
    borderWidth: moderateScale(2),
    borderRadius: moderateScale(12),
    borderColor: PALE_EDGE,
    color: TEXT,
    textAlign: 'center',
  },
  focused: { borderColor: LIGHT_GREEN },
});
