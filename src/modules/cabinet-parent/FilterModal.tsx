import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { GREY, PALE_BLUE, TEXT } from '#/shared/colors';
import type { AnySource } from '#/shared/getSource';
import { OptionWithIcon } from '#/shared/OptionWithIcon';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { ZImage } from '#/shared/ZImage';
import { VerticalModal } from './VerticalModal';

interface Props<Id> {
  picture: AnySource;
  title: string;
  subtitle: string;
  options: readonly { id: Id; title: string }[];
  /** The option that counts now. It's marked until another one is pressed. */
  activeId: Id | undefined;
  /** Called when the button is pressed and another option was chosen. The cross and a press outside change nothing. */
  onSelect: (id: Id) => void;
  onClose: () => void;
}

/** Chooses what a tab shows. */
export function FilterModal<Id extends string | number>({
  picture,
  title,
  subtitle,
  options,
  activeId,
  onSelect,
  onClose,
}: Props<Id>) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<Id>();
  return (
    <VerticalModal onClose={onClose} style={styles.content}>
      <View style={styles.badge}>
        <ZImage source={picture} style={styles.picture} />
      </View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
      <View role="radiogroup" style={styles.options}>
        {options.map(option => {
          const isActive = option.id === (chosen ?? activeId);
          return (
            <OptionWithIcon
              key={option.id}
              role="radio"
              aria-checked={isActive}
              text={() => option.title}
              isActive={isActive}
              icon={isActive && <ZImage source={require('#/shared/images/check-18@opt.png')} style={styles.check} />}
              style={styles.option}
              textStyles={styles.optionText}
              activeWrapperStyles={styles.active}
              activeTextStyles={styles.activeText}
              onPress={() => setChosen(option.id)}
            />
          );
        })}
      </View>
      <ZBasicButton
        type={ZBasicButtonTypes.PRIMARY}
        size={ZBasicButtonSizes.REGULAR}
        text={t('shared:select')}
        onButtonPress={() => {
          if (chosen !== undefined && chosen !== activeId) onSelect(chosen);
          onClose();
        }}
      />
    </VerticalModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(66),
    height: moderateScale(66),
    borderRadius: moderateScale(33),
    backgroundColor: PALE_BLUE,
  },
  picture: { width: moderateScale(42), height: moderateScale(42) },
  title: {
    ...textObject('bold', 'medium'),
    marginTop: moderateScale(SPACING.small),
    marginBottom: moderateScale(SPACING.tiny),
    color: TEXT,
    textAlign: 'center',
  },
  subtitle: { ...textObject('regular', 'small', 'text'), color: GREY, textAlign: 'center' },
  options: { width: '100%', marginVertical: moderateScale(SPACING.small) },
  option: { borderColor: PALE_BLUE, backgroundColor: PALE_BLUE },
  optionText: { color: GREY },
  active: { borderColor: '#6EC161', backgroundColor: '#EFF9ED' },
  activeText: { color: TEXT },
  check: { width: moderateScale(18), height: moderateScale(18) },
});
