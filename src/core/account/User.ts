import { isCnApp } from '#/core/config/editions';
import { fill } from '#/core/content/fill';
import { modifyUrl } from '#/core/http/modifyUrl';
import type { AudioSettings, NamesRecord, ProfileRecord, PupilRecord, UserExperiments } from '#contract/profile';
import { i18n } from '../language/i18n';

export const TARGET_LESSONS = { PRESCHOOLER: 1, JUNIOR_SCHOOL: 2, ADULT: 3 } as const;

/** Accounts made in the app itself; all others came from the web site or another store's build. */
const APP_REGISTRATIONS: readonly number[] = [19, 20, 21, 24, 25];

export const getFirstName = ({ names, name }: Pick<PupilRecord, 'names' | 'name'>): string =>
  names.first || name.split(' ')[0] || i18n.t('course:dashboardV3.ProfileMenu.pupil');

/** The signed-in child, or the device's user while the onboarding runs. */
export class User implements ProfileRecord {
  userId = 0;
  username = '';
  email = '';
  name = '';
  names: NamesRecord = { first: '', last: '', middle: '' };
  displayName = '';
  avatar = '';
  avatarBorderUrl: string | null = null;
  locale = 'en';
  role = '';
  perms: string[] = [];
  targetLessons = 0;
  goal = 0;
  gradeId: number | null = null;
  /** All stars ever earned: they decide the level. */
  stars = 0;
  /** Stars still to spend on stickers. */
  starsOnBalance = 0;
  completedChapters = 0;
  completedProblems = 0;
  cardId: number | null = null;
  anonymous = false;
  globalPopup: ProfileRecord['globalPopup'] = {};
  socialNetworks: { name: string }[] = [];
  availableUsers: PupilRecord[] = [];
  region = { id: 0, countryCode: '' };
  cityCode = '';
  cityOther = '';
  timezone = '';
  audio: AudioSettings = { autoplay: true, sound: true, music: true, appMusic: true };
  withProblemsTextsApp = false;
  webAutoAnswerEnabled = true;
  experiments: UserExperiments = { mobile: {} };
  registrationType = 0;
  devices: string[] = [];

  constructor(record: Partial<ProfileRecord>) {
    fill(this, record);
    this.avatar = modifyUrl(this.avatar ?? '');
    if (this.avatarBorderUrl) this.avatarBorderUrl = modifyUrl(this.avatarBorderUrl);
    this.availableUsers = this.availableUsers.map(pupil => ({
      ...pupil,
      avatar: modifyUrl(pupil.avatar ?? ''),
      avatarBorderUrl: modifyUrl(pupil.avatarBorderUrl ?? ''),
    }));
  }

  isAccountSaved(): boolean {
    return isCnApp || (!this.anonymous && !this.globalPopup.saveProgress);
  }

  isAdmin(): boolean {
    return this.role.includes('admin');
  }

  isAllowedQuizEditor(): boolean {
    return this.perms.includes('quizEditor');
  }

  withAutoAnswer(): boolean {
    return this.webAutoAnswerEnabled;
  }

  getFirstName(): string {
    return getFirstName(this);
  }

  isFromWeb(): boolean {
    return !APP_REGISTRATIONS.includes(this.registrationType);
  }

  /** What every analytics event tells of the user. Only the first one after a sign-in was linked has a `save_type`. */
  getAnalyticsParams(): { goal: number; tl: number; grade_id: number | null; save_type?: string } {
    const params = { goal: this.goal, tl: this.targetLessons, grade_id: this.gradeId };
    if (!this.globalPopup.socialNetworkIsAttached) return params;
    this.globalPopup = { ...this.globalPopup, socialNetworkIsAttached: false };
    return { ...params, save_type: this.socialNetworks[0]?.name };
  }
}
