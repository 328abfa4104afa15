import { useMemo } from 'react';
import { type Course, CourseType } from '#/core/content/Course';
import type { Topic } from '#/core/content/Topic';
import { useAppSelector } from '#/core/store/appStore';
import { CourseCard } from './courses/CourseCard';
import { GameCard } from './courses/GameCard';
import { orderCourses } from './courses/orderCourses';
import { VideoCard } from './courses/VideoCard';
import { DashboardCardList } from './DashboardCardList';

/** A topic's side courses, games and films in one row. */
export function Courses({ topic }: { topic: Topic }) {
  const tl = useAppSelector(state => state.course.tl);
  const goal = useAppSelector(state => state.course.goal);
  const items = useMemo(
    () => orderCourses(topic.courses.filter(course => course.isAvailableForTLAndGoal(tl, goal))),
    [topic.courses, tl, goal],
  );
  return <DashboardCardList items={items} renderItem={renderCard} />;
}

function renderCard(course: Course) {
  if (course.type === CourseType.VIDEO) return <VideoCard video={course} />;
  return course.type === CourseType.GAME ? <GameCard game={course} /> : <CourseCard thread={course} />;
}
