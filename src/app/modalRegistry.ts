import type { ComponentType } from 'react';
import { LeagueService } from '#/core/config/LeagueService';
import { ModalService } from '#/core/modals/ModalService';
import type { ModalName, ModalProps, ModalRegistryEntry } from '#/core/modals/modals';
import { RateService } from '#/shell/RateService';
import { SoftUpdateManager } from '#/shell/SoftUpdateManager';
import { lazyModal } from './lazyModal';

const modal = (
  modalName: ModalName,
  component: ComponentType<ModalProps>,
  condition: ModalRegistryEntry['condition'] = () => true,
): ModalRegistryEntry => ({ modalName, component, condition, weight: 100 });

/** Opens the parental gate before modals that could give others access to the account, whoever asks for them. */
const askGrownUp = () =>
  new Promise<boolean>(resolve => {
    ModalService.tryToActivateModal('ParentGateModal', {
      type: 'horizontal',
      onSuccess: () => resolve(true),
      onFail: () => resolve(false),
    });
  });

export const ParentGateModal = lazyModal(() =>
  import('#/shared/parent-gate/ParentGateModal').then(m => m.ParentGateModal),
);

/** Every modal of the app. They load on first use. */
export const MODAL_REGISTRY: readonly ModalRegistryEntry[] = [
  modal(
    'EditUserModal',
    lazyModal(() => import('#/modules/cabinet-settings/pupil/EditUserModal').then(m => m.EditUserModal)),
  ),
  modal(
    'ChangePasswordModal',
    lazyModal(() => import('#/modules/cabinet-settings/account/ChangePasswordModal').then(m => m.ChangePasswordModal)),
    askGrownUp,
  ),
  modal(
    'DeleteAccount',
    lazyModal(() => import('#/modules/cabinet-settings/account/DeleteAccountModal').then(m => m.DeleteAccountModal)),
  ),
  modal(
    'SaveProgressModal',
    lazyModal(() =>
      import('#/modules/cabinet-settings/save-progress/SaveProgressModal').then(m => m.SaveProgressModal),
    ),
    askGrownUp,
  ),
  modal(
    'RateModal',
    lazyModal(() => import('#/modules/cabinet/RateModal').then(m => m.RateModal)),
    args => RateService.isAllowToShowRateModal(args),
  ),
  modal(
    'LocaleResetProgressModal',
    lazyModal(() => import('#/modules/cabinet/LocaleResetProgressModal').then(m => m.LocaleResetProgressModal)),
  ),
  modal(
    'ResetProgressModal',
    lazyModal(() => import('#/modules/cabinet/ResetProgressModal').then(m => m.ResetProgressModal)),
  ),
  modal(
    'SoftUpdateModal',
    lazyModal(() => import('#/modules/cabinet/SoftUpdateModal').then(m => m.SoftUpdateModal)),
    () => SoftUpdateManager.isAllowToShowModal(),
  ),
  modal(
    'RatingGoalModal',
    lazyModal(() => import('#/modules/cabinet/RatingGoalModal').then(m => m.RatingGoalModal)),
  ),
  modal(
    'AvatarSettingsModal',
    lazyModal(() => import('#/modules/cabinet-settings/avatars/AvatarSettingsModal').then(m => m.AvatarSettingsModal)),
  ),
  modal(
    'GradeSettingsModal',
    lazyModal(() => import('#/modules/cabinet-settings/pupil/GradeSettingsModal').then(m => m.GradeSettingsModal)),
  ),
  modal(
    'NewLeagueModal',
    lazyModal(() => import('#/modules/cabinet/NewLeagueModal').then(m => m.NewLeagueModal)),
    () => LeagueService.isAllowToShowNewLeagueModal(),
  ),
  modal(
    'SideCourseResetProgressModalV2',
    lazyModal(() =>
      import('#/modules/cabinet/SideCourseResetProgressModalV2').then(m => m.SideCourseResetProgressModalV2),
    ),
  ),
  modal(
    'SideCourseCertificateModal',
    lazyModal(() => import('#/modules/cabinet/SideCourseCertificateModal').then(m => m.SideCourseCertificateModal)),
  ),
  modal(
    'ChangeTLModal',
    lazyModal(() => import('#/modules/cabinet/ChangeTLModal').then(m => m.ChangeTLModal)),
  ),
  modal(
    'MessageModal',
    lazyModal(() => import('#/modules/cabinet/MessageModal').then(m => m.MessageModal)),
  ),
  modal(
    'SideProblemBlockModal',
    lazyModal(() => import('#/modules/cabinet/SideProblemBlockModal').then(m => m.SideProblemBlockModal)),
  ),
  modal(
    'WhyDoNotStartModal',
    lazyModal(() => import('#/modules/cabinet/WhyDoNotStartModal').then(m => m.WhyDoNotStartModal)),
  ),
  modal(
    'TransferAccessModal',
    lazyModal(() => import('#/modules/cabinet-settings/account/TransferAccessModal').then(m => m.TransferAccessModal)),
    askGrownUp,
  ),
  modal(
    'CourseFilterModal',
    lazyModal(() => import('#/modules/cabinet/CourseFilterModal').then(m => m.CourseFilterModal)),
  ),
  modal(
    'AgeFilterVerticalModal',
    lazyModal(() =>
      import('#/modules/cabinet-parent/programme/AgeFilterVerticalModal').then(m => m.AgeFilterVerticalModal),
    ),
  ),
  modal(
    'SaveProgressModalVertical',
    lazyModal(() =>
      import('#/modules/cabinet-parent/settings/access/SaveProgressModalVertical').then(
        m => m.SaveProgressModalVertical,
      ),
    ),
  ),
  modal(
    'SuccessVerticalModal',
    lazyModal(() => import('#/modules/cabinet-parent/settings/SuccessVerticalModal').then(m => m.SuccessVerticalModal)),
  ),
  modal(
    'ChangePasswordVerticalModal',
    lazyModal(() =>
      import('#/modules/cabinet-parent/settings/access/ChangePasswordVerticalModal').then(
        m => m.ChangePasswordVerticalModal,
      ),
    ),
  ),
  modal(
    'LinkSocialsVerticalModal',
    lazyModal(() =>
      import('#/modules/cabinet-parent/settings/access/LinkSocialsVerticalModal').then(m => m.LinkSocialsVerticalModal),
    ),
  ),
  modal(
    'ChangeLanguageConfirmationModal',
    lazyModal(() =>
      import('#/modules/cabinet-parent/settings/language/ChangeLanguageConfirmationModal').then(
        m => m.ChangeLanguageConfirmationModal,
      ),
    ),
  ),
  modal(
    'AccountDeletionVerticalModal',
    lazyModal(() =>
      import('#/modules/cabinet-parent/settings/deletion/AccountDeletionVerticalModal').then(
        m => m.AccountDeletionVerticalModal,
      ),
    ),
  ),
  modal(
    'ResetProgressVerticalModal',
    lazyModal(() =>
      import('#/modules/cabinet-parent/settings/deletion/ResetProgressVerticalModal').then(
        m => m.ResetProgressVerticalModal,
      ),
    ),
  ),
  modal(
    'ConfirmAccountDeletionVerticalModal',
    lazyModal(() =>
      import('#/modules/cabinet-parent/settings/deletion/ConfirmAccountDeletionVerticalModal').then(
        m => m.ConfirmAccountDeletionVerticalModal,
      ),
    ),
  ),
  modal(
    'AccountDeletionFeedbackModal',
    lazyModal(() =>
      import('#/modules/cabinet-parent/settings/deletion/AccountDeletionFeedbackModal').then(
        m => m.AccountDeletionFeedbackModal,
      ),
    ),
  ),
  modal(
    'VerticalParentZoneSurveyModal',
    lazyModal(() =>
      import('#/modules/cabinet-parent/VerticalParentZoneSurveyModal').then(m => m.VerticalParentZoneSurveyModal),
    ),
  ),
  modal(
    'ProgramFilterVerticalModal',
    lazyModal(() =>
      import('#/modules/cabinet-parent/programme/ProgramFilterVerticalModal').then(m => m.ProgramFilterVerticalModal),
    ),
  ),
  modal(
    'DownloadCertificateVerticalModal',
    lazyModal(() =>
      import('#/modules/cabinet-parent/programme/DownloadCertificateVerticalModal').then(
        m => m.DownloadCertificateVerticalModal,
      ),
    ),
  ),
  modal(
    'SaveProgressEmailModal',
    lazyModal(() =>
      import('#/modules/cabinet-parent/settings/access/SaveProgressEmailModal').then(m => m.SaveProgressEmailModal),
    ),
  ),
  modal(
    'AchievementPreviewModal',
    lazyModal(() =>
      import('#/modules/cabinet-collections/achievements/AchievementPreviewModal').then(m => m.AchievementPreviewModal),
    ),
  ),
  modal('ParentGateModal', ParentGateModal),
];
