import type { GoalRecord } from '#contract/course';
import { GoalApi } from './GoalApi';

/** The learning goals that the course filter offers. */
export const GoalService = new (class GoalService {
  goals: GoalRecord[] = [];

  async configure(): Promise<void> {
    this.goals = await GoalApi.list();
  }
})();
