import { StyleSheet, View } from 'react-native';
import type { Course } from '#/core/content/Course';
import { CourseService } from '#/core/launchers/CourseService';
import { CabinetService } from '#/core/storage/CabinetService';
import { roomScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { useInternetReachable } from '#/shell/useInternetReachable';
import { DashboardCard } from './DashboardCard';

export function VideoCard({ video }: { video: Course }) {
  const isOnline = useInternetReachable();
  return (
    <View>
      <DashboardCard
        title={video.name}
        image={video.view?.dashboardImage}
        isInternetUnreachable={!isOnline}
        onPress={() => (isOnline ? CourseService.runVideo(video, video.topicId) : CabinetService.showOfflinePopup())}
      />
      {isOnline && (
        <View style={styles.place}>
          <ZImage source={require('#/shared/images/play@opt.png')} style={styles.play} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // At the top of the picture, where the play sign covers nothing important.
  place: { position: 'absolute', top: roomScale(8), right: roomScale(17), pointerEvents: 'none' },
  play: { width: roomScale(42), height: roomScale(42) },
});
