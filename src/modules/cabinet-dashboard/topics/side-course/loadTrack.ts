import type { Course } from '#/core/content/Course';
import { queryClient } from '#/core/http/queryClient';
import { keepPicture } from '#/core/training/keepPicture';
import { SideCourseService } from '#/core/training/SideCourseService';
import { CARD_PICTURE_HEIGHT } from '#/shared/catalogue/getCardPicture';
import { buildTrack, isProblem, type SideTrackItem } from './buildTrack';

/** Cards that are seen when a track opens, also on a wide screen. */
const FIRST_CARDS = 4;

const getKey = ({ id }: Course) => ['side-course-track', id];

/** The track as it was at the last visit. It is shown until the track has loaded again. */
export const getKeptTrack = (course: Course) => queryClient.getQueryData<SideTrackItem[]>(getKey(course));

export function keepTrack(course: Course, items: SideTrackItem[]): void {
  queryClient.setQueryData(getKey(course), items);
}

export async function loadTrack({ id }: Course) {
  const thread = await SideCourseService.loadThread(Number(id), '@req:Thread');
  SideCourseService.configureSideProblems(thread);
  const problems = thread.sideProblems ?? [];
  return { items: buildTrack(problems, thread.view?.images ?? []), hasProblems: problems.length > 0 };
}

/** Brings a track with its first pictures before the child opens it for the first time. */
export async function preloadTrack(course: Course): Promise<void> {
  if (getKeptTrack(course)) return;
  const { items } = await loadTrack(course);
  // If the child has opened the track meanwhile, the kept one is newer.
  if (items.length === 0 || getKeptTrack(course)) return;
  keepTrack(course, items);
  const first = items.filter(isProblem).slice(0, FIRST_CARDS);
  await Promise.all(first.map(({ preview }) => preview && keepPicture(preview.url, CARD_PICTURE_HEIGHT)));
}
