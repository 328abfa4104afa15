import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import type { Thread } from '#/core/content/Thread';
import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { resetCourse } from '#/core/training/resetCourse';
import { isSolved, type ThreadAnswers, ThreadApi } from '#/core/training/ThreadApi';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { captureException } from '#/platform/crashReports';
import { CloseIconWithoutCircle } from '#/shared/CloseIconWithoutCircle';
import { LOCAL_CARD_IMAGES } from '#/shared/catalogue/localCardImages';
import { GREEN, TEXT } from '#/shared/colors';
import { FileView } from '#/shared/FileView';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import { ZImage } from '#/shared/ZImage';
import { SKY, TriumphScene } from './TriumphScene';
import { useResultParams } from './useResultParams';

/**
 * The cub that holds up the quiz's card. The second, proud one is for children with at least half of the answers right.
 * `card` is the card's place between its paws.
 */
const QUIZ_RESULT_IMAGES = [
  {
    back: require('./images/mentor-result-1-back@opt.png'),
    front: require('./images/mentor-result-1-front@opt.png'),
    card: { top: moderateScale(79), left: moderateScale(46) },
  },
  {
    back: require('./images/mentor-result-2-back@opt.png'),
    front: require('./images/mentor-result-2-front@opt.png'),
    card: { top: moderateScale(84), left: moderateScale(42) },
  },
];

interface Score {
  correct: number;
  total: number;
}

/** The end of a quiz: how many answers were right. */
export function QuizResult() {
  const { thread } = useResultParams<'QuizResult'>();
  const { data: score, isError, refetch } = useScore(thread);
  return (
    <View style={styles.screen}>
      {score ? (
        <TriumphScene
          confettiAt={isProud(score) ? 500 : undefined}
          lightAt={200}
          renderFigure={height => <ResultPicture thread={thread} score={score} height={height} />}
        >
          <ScoreColumn thread={thread} score={score} />
        </TriumphScene>
      ) : (
        <Waiting hasFailed={isError} onRetry={refetch} style={styles.waiting} />
      )}
      <CloseIconWithoutCircle />
    </View>
  );
}

function useScore({ id }: Thread) {
  const query = useQuery({
    queryKey: ['quiz-score', id],
    queryFn: async () => countAnswers((await ThreadApi.progress(id, {}, SIDE_COURSES)).progress.problems),
    // The score isn't kept, as the child can play the quiz again.
    gcTime: 0,
  });
  const { data: score } = query;

  useEffect(() => {
    if (!score?.total) return;
    const params = { thread_id: id, score: score.correct / score.total, content_type: 'quiz' };
    Analytics.reportEvent('quiz_result_screen_showed', params);
  }, [score, id]);
  return query;
}

function countAnswers(problems: ThreadAnswers['progress']['problems']): Score {
  const answers = Object.values(problems ?? {});
  return { correct: answers.filter(isSolved).length, total: answers.length };
}

function ScoreColumn({ thread, score: { correct, total } }: { thread: Thread; score: Score }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const [isResetting, setResetting] = useState(false);

  const openOthers = () => {
    Analytics.reportEvent('quiz_result_screen_button_pressed', { button_type: 'other_tests' });
    goBack();
  };

  const startAgain = async () => {
    if (isResetting) return;
    Analytics.reportEvent('quiz_result_screen_button_pressed', { button_type: 'start_again' });
    setResetting(true);
    try {
      const topicId = await beginAnew(thread);
      // The child may have gone elsewhere meanwhile.
      if (navigation.isFocused()) reopen(thread, topicId);
    } catch (error) {
      captureException(error);
      setResetting(false);
    }
  };

  return (
    <View style={styles.column}>
      <Text role="heading" style={styles.title}>
        {t('training:QuizResult.title')}
      </Text>
      <Text style={styles.subtitle}>{t('training:QuizResult.subtitle')}</Text>
      <Text style={styles.score}>
        {correct}/{total}
      </Text>
      <SoundOpacityTouchable style={[styles.button, styles.mainButton]} onPress={openOthers}>
        <Text style={styles.label}>{t('training:QuizResult.button1Text')}</Text>
      </SoundOpacityTouchable>
      <SoundOpacityTouchable
        aria-busy={isResetting}
        accessibilityLabel={t('training:QuizResult.button2Text')}
        style={[styles.button, styles.otherButton]}
        onPress={startAgain}
      >
        {isResetting ? (
          <Spinner size={18} color={TEXT} />
        ) : (
          <Text style={styles.label}>{t('training:QuizResult.button2Text')}</Text>
        )}
      </SoundOpacityTouchable>
    </View>
  );
}

/** Has the quiz begin anew, and returns the topic that it belongs to. */
async function beginAnew(thread: Thread): Promise<number | undefined> {
  const course = await resetCourse(thread.id);
  // A quiz that was opened by a link may be missing on the dashboard. Then the topic is the thread's own.
  return course?.topicId ?? thread.topicId;
}

/** Opens the quiz in place of its result, so that closing it leads to the screen from which it was opened first. */
function reopen({ id }: Thread, topicId: number | undefined): void {
  NavigationService.goBack();
  NavigationService.navigate('Training', { threadId: id, topicId, tenant: SIDE_COURSES });
}

const isProud = ({ correct, total }: Score): boolean => !total || correct / total >= 0.5;

interface ResultPictureProps {
  thread: Thread;
  score: Score;
  height: number;
}

function ResultPicture({ thread: { id, view }, score, height }: ResultPictureProps) {
  const { back, front, card } = QUIZ_RESULT_IMAGES[isProud(score) ? 1 : 0];
  return (
    <View style={{ width: height, height }}>
      <View style={[styles.picture, { transform: [{ scale: height / PICTURE_SIZE }] }]}>
        <ZImage source={back} style={styles.layer} />
        <View style={[styles.card, card]}>
          <FileView
            file={LOCAL_CARD_IMAGES[id]?.image ?? view?.appDashboardImage ?? view?.dashboardImage}
            resizeMode="cover"
          />
        </View>
        <ZImage source={front} style={styles.layer} />
      </View>
    </View>
  );
}

const PICTURE_SIZE = moderateScale(282);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: SKY },
  waiting: { flex: 1 },
  column: { width: moderateScale(264) },
  title: {
    ...textObject('black', 'large'),
    marginBottom: moderateScale(SPACING.small),
    color: TEXT,
    textAlign: 'center',
  },
  subtitle: {
    ...textObject('bold', 'regular'),
    marginBottom: moderateScale(SPACING.tiny),
    color: TEXT,
    textAlign: 'center',
  },
  score: {
    ...textObject('black', 'large'),
    marginBottom: moderateScale(SPACING.regular),
    color: GREEN,
    textAlign: 'center',
  },
  button: {
    height: moderateScale(42),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(12),
  },
  mainButton: { marginBottom: moderateScale(SPACING.small), backgroundColor: '#FFDF60' },
  otherButton: { backgroundColor: '#FFFFFF' },
  label: { ...textObject('bold', 'regular'), color: TEXT },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, transformOrigin: '0% 0%' },
  layer: { position: 'absolute', width: PICTURE_SIZE, height: PICTURE_SIZE },
  card: {
    position: 'absolute',
    width: moderateScale(130),
    height: moderateScale(130),
    overflow: 'hidden',
    borderRadius: moderateScale(22),
    transform: [{ rotate: '-8deg' }],
  },
});
