/** Claims the award that welcomes a new child. */
class WelcomeAward {
  async getWelcomeAward(): Promise<void> {}
}

export const DailyAwardService = new WelcomeAward();
