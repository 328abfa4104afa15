import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import type { AnySource } from '#/shared/getSource';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { ContinueButton } from '../ContinueButton';
import { PageText } from './PageText';
import type { StepProps } from './stepMachine';

export interface CompleteParams {
  image: AnySource;
  // Looked up when the page draws, in the language of that moment.
  title: () => string;
  subtitle: () => string;
  buttonText?: () => string;
}

/** Ends a section. The progress header finds the sections' ends by this component. */
export function Complete({ next, image, title, subtitle, buttonText }: StepProps & CompleteParams) {
  const { t } = useTranslation();
  return (
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <View style={styles.news}>
        <ZImage source={image} style={styles.picture} />
        <PageText title={title()} subtitle={subtitle()} />
      </View>
      <ContinueButton text={buttonText?.() ?? t('shared:continue')} onPress={() => next()} />
    </ScrollView>
  );
}
Complete.displayName = 'Complete';

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  news: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: moderateScale(212), height: moderateScale(212), marginBottom: moderateScale(SPACING.medium) },
});
