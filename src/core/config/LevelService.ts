import { appStore } from '#/core/store/appStore';
import type { Config, ConfigLevel } from './Config';

export const MAX_USER_LEVEL = 100;

const getConfig = (): Config | null => appStore.getState().global.config;

/** For callers that run only once the content configuration is there. */
function getLoadedLevels(): Config['levels'] {
  const config = getConfig();
  if (!config) throw new Error('The content configuration is not loaded');
  return config.levels;
}

/** Turns stars into a level, and a level into its league. */
export const LevelService = new (class LevelService {
  getCurrentUserLevelNumber(user: { stars: number } | null = appStore.getState().auth.user): number {
    const config = getConfig();
    if (!config) return 1;
    const level = Math.floor((user?.stars ?? 0) / (config.levels.starsPerLevel || 1)) + 1;
    return Math.min(level, MAX_USER_LEVEL);
  }

  /** The league that the level belongs to; undefined for every level after the first one of the last league. */
  getConfigLevelByLevel(level: number): ConfigLevel | undefined {
    const namedLevels = getConfig()?.levels.namedLevels ?? [];
    const reached = namedLevels.filter(league => league.level <= level);
    const league = reached.at(-1);
    const isPastLast = reached.length === namedLevels.length && league !== undefined && league.level < level;
    return isPastLast ? undefined : league;
  }

  getConfigLevelByStars(stars: number): ConfigLevel | undefined {
    const levels = getConfig()?.levels;
    if (!levels) return undefined;
    const level = Math.floor(stars / levels.starsPerLevel) + 1;
    return this.getConfigLevelByLevel(level) ?? levels.namedLevels.at(-1);
  }

  getCurrentConfigLevel(): ConfigLevel {
    const { namedLevels } = getLoadedLevels();
    const level = this.getCurrentUserLevelNumber();
    return namedLevels.findLast(league => league.level <= level) ?? namedLevels[0];
  }

  getNextConfigLevel(): ConfigLevel {
    const { namedLevels } = getLoadedLevels();
    const level = this.getCurrentUserLevelNumber();
    return namedLevels.find(league => league.level > level) ?? namedLevels[namedLevels.length - 1];
  }

  /** The star count at which the next league begins. */
  getNextUserLeagueStars(): number {
    return (this.getNextConfigLevel().level - 1) * getLoadedLevels().starsPerLevel;
  }
})();
