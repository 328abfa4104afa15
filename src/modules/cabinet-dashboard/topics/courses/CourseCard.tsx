import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { Course } from '#/core/content/Course';
import type { File } from '#/core/content/File';
import { CourseService } from '#/core/launchers/CourseService';
import { CabinetService } from '#/core/storage/CabinetService';
import { DashboardService } from '#/core/training/DashboardService';
import { LOCAL_CARD_IMAGES } from '#/shared/catalogue/localCardImages';
import { useInternetReachable } from '#/shell/useInternetReachable';
import { DashboardCard } from './DashboardCard';
import { useCourseProgress } from './useCourseProgress';

/** The app's own picture where it has the same one as the server, else the server's. */
function choosePicture({ id, view }: Course): File | undefined {
  const own = LOCAL_CARD_IMAGES[id];
  const { appDashboardImage, dashboardImage } = view ?? {};
  const isOwn = !appDashboardImage || own?.url === appDashboardImage.url;
  return isOwn ? (own?.image ?? dashboardImage) : appDashboardImage;
}

export function CourseCard({ thread }: { thread: Course }) {
  const isOnline = useInternetReachable();
  const progress = useCourseProgress(thread);
  const [picture] = useState(() => choosePicture(thread));
  const opened = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (!opened.current) return;
      opened.current = false;
      // If this fails, the card shows the progress from before until the next visit.
      DashboardService.refreshProgress().catch(() => {});
    }, []),
  );

  return (
    <DashboardCard
      title={thread.name}
      image={picture}
      progress={progress}
      isInternetUnreachable={!isOnline}
      onPress={() => (isOnline ? CourseService.runCourse(thread, opened) : CabinetService.showOfflinePopup())}
    />
  );
}
