import { useEffect } from 'react';
import { UserApi } from '#/core/account/UserApi';
import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { GreenButton } from '../GreenButton';
import { StageForm } from './StageForm';

/** Tells the server not to ask again. */
export function Complete() {
  const { t } = useTranslation();
  useEffect(() => {
    // Without an answer the family is asked again at a later start.
    UserApi.updateUserProperties({ properties: { savedEmailWithRuBlockedSocialNetworks: true } }).catch(() => {});
  }, []);

  return (
    <StageForm
      title={t('cabinet:RuRegistrationScreen.Complete.title')}
      subtitle={t('cabinet:RuRegistrationScreen.Complete.subtitle')}
    >
      <GreenButton
        text={t('cabinet:RuRegistrationScreen.Complete.buttonText')}
        onPress={() => NavigationService.goToTop()}
      />
    </StageForm>
  );
}
