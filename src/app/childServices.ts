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

/**
 * Services that keep something of the signed-in child. `Storage` calls `configure` when a child is loaded, and `reset`
 * when one signs out. A module adds its own here.
 */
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

/** Asks for the stickers of presents that the last session couldn't get. The start doesn't wait for the answer. */
async function resumeClaims(): Promise<void> {
  claimStickers().catch(() => {
    // The next solved card asks again.
  });
}
