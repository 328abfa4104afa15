/** Tells which advertisement an installation came from. */
class InstallAttribution {
  init(): void {}
}

export const AppsFlyerService = new InstallAttribution();
