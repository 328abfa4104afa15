/** Measures the child's active time and books it to what is on the screen. */
class ActiveTime {
  private activityType = 'other';

  init(): void {}

  destroy(): void {}

  setActivityType(type: string | undefined): void {
    this.activityType = type || 'other';
  }

  getActivityType(): string {
    return this.activityType;
  }

  async sendActivity(_now?: number, _queryParams?: Record<string, string>): Promise<void> {}
}

export const ActivityService = new ActiveTime();
