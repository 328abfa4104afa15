import type { GoalRecord } from '#contract/course';
import { GoalApi } from './GoalApi';

/** What a child can learn for, as the course filter offers it. */
export const GoalService = new (class GoalService {
  goals: GoalRecord[] = [];

  async configure(): Promise<void> {
    this.goals = await GoalApi.list();
  }
})();
