import type { ComponentType } from 'react';
import type { ServerMessageRecord } from '#contract/appConfig';
import type { AchievementRecord } from '#contract/collection';
import type { Certificate } from '../content/Certificate';
import type { TRIGGER_FOR_LOGINS } from '../enums';

type Callback = () => void;
interface Triggered {
  trigger?: string;
}

/** Every modal of the app by its name, with the data that its caller gives. */
export interface ModalData {
  EditUserModal: Triggered;
  ChangePasswordModal: Triggered;
  DeleteAccount: Triggered;
  SaveProgressModal: object;
  RateModal: Triggered;
  LocaleResetProgressModal: { onConfirm?: Callback };
  ResetProgressModal: { onConfirm?: Callback };
  SoftUpdateModal: object;
  RatingGoalModal: object;
  AvatarSettingsModal: Triggered;
  GradeSettingsModal: object;
  NewLeagueModal: object;
  SideCourseResetProgressModalV2: { themeId?: number; threadId: number; thread?: object };
  SideCourseCertificateModal: { threadId: number };
  ChangeTLModal: Triggered;
  MessageModal: ServerMessageRecord;
  SideProblemBlockModal: { theme_id?: number };
  WhyDoNotStartModal: ServerMessageRecord;
  TransferAccessModal: { fromParent?: boolean };
  CourseFilterModal: Triggered;
  AgeFilterVerticalModal: { activeFilter: string; setFilter: (filter: string) => void };
  SaveProgressModalVertical: object;
  SuccessVerticalModal: { text: string; wrapperStyles?: object };
  ChangePasswordVerticalModal: object;
  LinkSocialsVerticalModal: { trigger: TRIGGER_FOR_LOGINS };
  ChangeLanguageConfirmationModal: { locale: string; soundAvailable?: boolean };
  AccountDeletionVerticalModal: Triggered;
  ResetProgressVerticalModal: object;
  ConfirmAccountDeletionVerticalModal: Triggered;
  AccountDeletionFeedbackModal: object;
  VerticalParentZoneSurveyModal: object;
  ProgramFilterVerticalModal: Triggered;
  DownloadCertificateVerticalModal: Triggered & { certificate: Certificate; isSide: boolean; isCommunity: boolean };
  SaveProgressEmailModal: object;
  AchievementPreviewModal: { achievement: AchievementRecord };
  ParentGateModal: Triggered & {
    type: 'horizontal' | 'vertical';
    onSuccess: Callback;
    onFail?: Callback;
    playSound?: boolean;
  };
}

export type ModalName = keyof ModalData;

export interface ModalProps {
  onClose: () => void;
}

export interface ModalRegistryEntry {
  modalName: ModalName;
  component: ComponentType<ModalProps>;
  condition: (args: { trigger?: string }) => boolean | Promise<boolean>;
  /** Of the waiting modals the lowest weight shows first; equal ones show in the order they were asked for. */
  weight: number;
}

/** A modal that is shown, or waits until the one before it closes. */
export interface ActiveModal extends ModalRegistryEntry {
  data: object;
  /** Counts the requests for modals, so that two of the same modal in a row can be told apart. */
  number: number;
}
