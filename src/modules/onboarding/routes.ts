/** The screens of the first run, with what they are opened with. */
export type OnboardingRoutes = { Start: undefined; Languages: undefined; Adult: undefined };

export type StartRoutes = {
  Welcome: undefined;
  '3-Steps': undefined;
  Settings: undefined;
  Progress: { tl?: number; from: string };
};

export type LanguagesRoutes = { Languages: undefined };
