import { useEffect } from 'react';
import { Analytics } from '#/core/analytics/Analytics';
import { CourseType } from '#/core/content/Course';
import { durationSecondsConverter } from '#/core/utilities/durationSecondsConverter';
import { TOPIC_VIEWS } from '#/shared/catalogue/topicViews';
import { BarRow } from '../BarRow';
import { CourseTile } from '../CourseTile';
import { DetailsPage, PageTitle } from '../DetailsPage';
import { getPercentage, sumProgress } from '../progress';
import { DurationStats } from './DurationStats';
import { getTopicProgramme } from './programme';
import { TopicPicture } from './tiles';
import { useProgramme } from './useProgramme';

/** The courses and games of a topic. */
export function ProgramDetailsScreen({ route: { params } }: { route: { params: { topicId: number } } }) {
  const { tl, topics, durationStats } = useProgramme();
  const topic = topics.find(({ id }) => id === params.topicId);
  const theme = topic?.name;

  useEffect(() => {
    Analytics.reportEvent('pz_theme_showed', { theme });
  }, [theme]);

  if (!topic) return <DetailsPage />;
  const { courses, progress, duration } = getTopicProgramme(topic, tl, durationStats);
  return (
    <DetailsPage
      data={courses}
      keyExtractor={({ _id, id }) => `${_id} ${id}`}
      renderItem={({ item: course }) => {
        const solved = sumProgress([course.progress]);
        return (
          <BarRow
            picture={<CourseTile view={course.view} />}
            title={course.name}
            value={getPercentage(solved)}
            text={
              course.type === CourseType.GAME
                ? durationSecondsConverter(durationStats[course._id])
                : `${solved.completed} / ${solved.total}`
            }
          />
        );
      }}
    >
      <PageTitle
        picture={<TopicPicture topic={topic} />}
        color={TOPIC_VIEWS[topic.id]?.backgroundColor}
        title={topic.name}
      />
      <DurationStats progress={progress} duration={duration} />
    </DetailsPage>
  );
}
