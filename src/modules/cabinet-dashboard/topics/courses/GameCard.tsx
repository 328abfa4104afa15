import { useState } from 'react';
import type { Course } from '#/core/content/Course';
import { CourseService } from '#/core/launchers/CourseService';
import { CabinetService } from '#/core/storage/CabinetService';
import { AssetsService } from '#/shared/AssetsService';
import { LOCAL_CARD_IMAGES } from '#/shared/catalogue/localCardImages';
import { useInternetReachable } from '#/shell/useInternetReachable';
import { DashboardCard } from './DashboardCard';

const isComplete = ({ assetPackId }: Course) => !assetPackId || AssetsService.isAssetPackComplete(assetPackId);

export function GameCard({ game }: { game: Course }) {
  const isOnline = useInternetReachable();
  const isPlayable = isOnline || (game.isOffline && isComplete(game));
  const [picture] = useState(
    () => LOCAL_CARD_IMAGES[game.id]?.image ?? game.view?.appDashboardImage ?? game.view?.dashboardImage,
  );

  const openGame = () => {
    if (!isPlayable) {
      CabinetService.showOfflinePopup();
      return;
    }
    // If this fails, the game's own screen tells the child.
    CourseService.runCourseGame(game, game.topicId).catch(() => {});
  };
  return (
    <DashboardCard
      title={game.name}
      image={picture}
      flag={game.view?.flag}
      isInternetUnreachable={!isPlayable}
      onPress={openGame}
    />
  );
}
