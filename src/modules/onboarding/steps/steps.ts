import { isCnApp } from '#/core/config/editions';
import { TargetLesson } from '#/core/content/targetLessons';
import { i18n } from '#/core/language/i18n';
import { getExperimentValue } from '#/core/store/selectors';
import { ANDROID_33_MINUS } from '#/core/utilities/androidVersion';
import { OneSignal } from '#/shell/OneSignal';
import { WidgetService } from '#/shell/WidgetService';
import type { TextKey } from '#/translations/Translations';
import { AgeStep } from './AgeStep';
import { Complete, type CompleteParams } from './Complete';
import { GoalStep } from './GoalStep';
import { InterestsStep } from './InterestsStep';
import { NameWithGender } from './NameWithGender';
import { NotificationScreen } from './NotificationScreen';
import { ScheduleStep } from './ScheduleStep';
import { SkillStep } from './SkillStep';
import type { OnboardingSettings, OnboardingStep } from './stepMachine';
import { UseDeviceStep, WhoseDeviceStep } from './UseDeviceStep';
import { Widget } from './Widget';

const always = () => true;
/** The oldest children are asked neither for goals nor for skills. */
const isForYounger = ({ tl }: OnboardingSettings) => tl !== TargetLesson.TL2;
const hasDeviceQuestions = () => Boolean(getExperimentValue('kobQuestionsAboutDevice'));
const text = (key: TextKey) => () => i18n.t(key);

const skill = (number: number): OnboardingStep => ({
  id: `skill-${number}`,
  component: SkillStep,
  params: { index: number - 1 },
  analyticsParams: { pageName: `kid_skills_${number}`, pageIndex: 60 + 10 * number },
  inCohort: always,
  isVisible: isForYounger,
  getNextStepId: () => (number < 6 ? `skill-${number + 1}` : 'complete-2'),
});

/** The questions in their order. */
export const STEPS: readonly OnboardingStep[] = [
  {
    id: 'name-with-gender',
    component: NameWithGender,
    params: {},
    analyticsParams: { pageName: 'avatar', pageIndex: 20 },
    inCohort: always,
    isVisible: always,
    getNextStepId: () => 'age',
  },
  {
    id: 'age',
    component: AgeStep,
    params: {},
    analyticsParams: { pageName: 'choose_age', pageIndex: 30 },
    inCohort: always,
    isVisible: always,
    getNextStepId: () => 'goal',
    onReset: ({ tl, ...others }) => others,
  },
  {
    id: 'goal',
    component: GoalStep,
    params: {},
    analyticsParams: { pageName: 'choose_goal', pageIndex: 40 },
    inCohort: always,
    isVisible: isForYounger,
    getNextStepId: () => (hasDeviceQuestions() ? 'whose-device' : 'interests'),
  },
  {
    id: 'whose-device',
    component: WhoseDeviceStep,
    params: {},
    analyticsParams: { pageName: 'whose_device', pageIndex: 41 },
    inCohort: hasDeviceQuestions,
    isVisible: always,
    getNextStepId: () => 'use-device',
  },
  {
    id: 'use-device',
    component: UseDeviceStep,
    params: {},
    analyticsParams: { pageName: 'use_device', pageIndex: 42 },
    inCohort: hasDeviceQuestions,
    isVisible: always,
    getNextStepId: () => 'interests',
  },
  {
    id: 'interests',
    component: InterestsStep,
    params: {},
    analyticsParams: { pageName: 'interests', pageIndex: 50 },
    inCohort: always,
    isVisible: isForYounger,
    getNextStepId: () => 'complete-1',
  },
  {
    id: 'complete-1',
    component: Complete,
    params: {
      image: require('../images/profile-complete@opt.png'),
      title: text('start:Ob3Steps.ProfileComplete.title'),
      subtitle: text('start:Ob3Steps.ProfileComplete.subtitle'),
    } satisfies CompleteParams,
    analyticsParams: { pageName: 'profile_complete', pageIndex: 60 },
    inCohort: always,
    isVisible: isForYounger,
    getNextStepId: () => 'skill-1',
  },
  ...[1, 2, 3, 4, 5, 6].map(skill),
  {
    id: 'complete-2',
    component: Complete,
    params: {
      image: require('../images/skills-complete@opt.png'),
      title: text('start:Ob3Steps.SkillsComplete.title'),
      subtitle: text('start:Ob3Steps.SkillsComplete.subtitle'),
    } satisfies CompleteParams,
    analyticsParams: { pageName: 'skills_check', pageIndex: 130 },
    inCohort: always,
    isVisible: isForYounger,
    getNextStepId: () => 'notification',
  },
  {
    id: 'notification',
    component: NotificationScreen,
    params: {},
    analyticsParams: { pageName: 'notification', pageIndex: 140 },
    // Families that are asked at the app's start aren't asked again.
    inCohort: () => !getExperimentValue('enablepushOnStart') && !isCnApp,
    isVisible: () => OneSignal.status === 'denied' && !ANDROID_33_MINUS,
    getNextStepId: () => 'SCHEDULE',
  },
  {
    id: 'SCHEDULE',
    component: ScheduleStep,
    params: {},
    analyticsParams: { pageName: 'schedule', pageIndex: 150 },
    inCohort: always,
    isVisible: always,
    getNextStepId: () => 'WIDGET',
  },
  {
    id: 'WIDGET',
    component: Widget,
    params: {},
    analyticsParams: { pageName: 'widget', pageIndex: 155 },
    inCohort: () => Boolean(getExperimentValue('widgetAndroid')),
    isVisible: () => WidgetService.pinAppWidgetSupported && !WidgetService.isWidgetInstalled,
    getNextStepId: () => 'complete-3',
  },
  {
    id: 'complete-3',
    component: Complete,
    params: {
      image: require('../images/schedule-complete@opt.png'),
      title: text('start:Ob3Steps.ScheduleComplete.title'),
      subtitle: text('start:Ob3Steps.ScheduleComplete.subtitle'),
      buttonText: text('start:Ob3Steps.ScheduleComplete.buttonText'),
    } satisfies CompleteParams,
    analyticsParams: { pageName: 'schedule_set', pageIndex: 160 },
    inCohort: always,
    isVisible: always,
    getNextStepId: () => null,
  },
];
