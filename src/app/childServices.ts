import { Choices } from '#/core/account/Choices';
import { UserAnimationService } from '#/core/account/UserAnimationService';
import { AchievementService } from '#/core/collections/AchievementService';
import { claimStickers } from '#/core/collections/present';
import { ActivityProgressService } from '#/core/launchers/ActivityProgressService';
import { ThemeService } from '#/core/launchers/ThemeService';
import type { PerUserService } from '#/core/storage/Storage';
import { adoptLevel } from '#/core/store/ageLevel';
import { GifsService } from '#/core/training/GifsService';
import { LogicRewardService } from '#/core/training/LogicRewardService';
import { LogicBgService, LogicThreeBgService } from '#/core/training/trackBackgrounds';
import { LeftAnswers } from './LeftAnswers';

/** What turns to the child who is loaded, and forgets the one who signs out. A module adds its own here. */
export const CHILD_SERVICES: PerUserService[] = [
  Choices,
  { configure: adoptLevel },
  UserAnimationService,
  ThemeService,
  ActivityProgressService,
  LogicRewardService,
  LogicBgService,
  LogicThreeBgService,
  { configure: () => GifsService.followUser(), reset: () => GifsService.reset() },
  { reset: () => AchievementService.clearPendingAchievements() },
  { configure: resumeClaims },
  LeftAnswers,
];

/** Presents whose sticker couldn't be had when the app was last open. Nobody waits for the server here. */
async function resumeClaims(): Promise<void> {
  claimStickers().catch(() => {
    // The next solved card asks again.
  });
}
