import type { GoalRecord } from '#contract/course';
import { GoalApi } from './GoalApi';

/** What a child can learn for, as the course filter offers it. */
class LearningGoals {
  goals: GoalRecord[] = [];

  async configure(): Promise<void> {
    this.goals = await GoalApi.list();
  }
}

export const GoalService = new LearningGoals();
