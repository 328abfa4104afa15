import { Storage } from '#/core/storage/Storage';
import { LevelService } from './LevelService';

const NEW_LEAGUE_STORAGE_KEY = 'new-league';

/** Remembers that the child came into another league until the notice about it has been seen. */
export const LeagueService = new (class LeagueService {
  /** Whether the new stars belong to another league. If so, also remembers it for the notice. */
  isNewLeague(oldStars: number, newStars: number): boolean {
    const [oldLeague, newLeague] = [oldStars, newStars].map(stars => LevelService.getConfigLevelByStars(stars));
    if (oldLeague?.level === newLeague?.level) return false;
    // If this fails, the child only misses the notice.
    Storage.setItem(NEW_LEAGUE_STORAGE_KEY, true).catch(() => {});
    return true;
  }

  async isAllowToShowNewLeagueModal(): Promise<boolean> {
    return Boolean(await Storage.getItem(NEW_LEAGUE_STORAGE_KEY));
  }

  removeFromStorage(): Promise<void> {
    return Storage.removeItem(NEW_LEAGUE_STORAGE_KEY);
  }
})();
