import { Certificate } from '#/core/content/Certificate';
import { CertificateManager } from '#/core/content/CertificateManager';
import { Course } from '#/core/content/Course';
import { Topic } from '#/core/content/Topic';
import { AGE_FILTERS, getFilterOfAge, getSections } from './certificates';
import { groupThreads } from './groupThreads';
import { getTopicProgramme } from './programme';

const logic = new CertificateManager({
  certificates: [
    { id: 11, targetLesson: 1, kind: 'easy', canDoRequest: true },
    { id: 12, targetLesson: 1, kind: 'hard' },
    { id: 41, targetLesson: 4, kind: 'easy', requested: true },
  ] as never,
  progressByTl: { 1: { hard: 30 } } as never,
});
const course = (id: number, grades?: number[]) =>
  new Certificate({ id, threadId: id, type: 0, thread: grades && { id, grades } });
const side = {
  communityCertificates: [],
  coursesCertificates: [course(71, [1, 2]), course(72, [3]), course(73)],
  userCertificates: [{ certificateId: 71, url: '', downloadedAt: '2027-01-31' }],
};
// The child has finished course 71 and begun it anew.
const progressOfThreads = { 71: { completed: 2, total: 9 }, 72: { completed: 0, everCompleted: 199, total: 200 } };

it.each([
  ['tl1', 'title-tl12 11:100 12:30 sideCourses 71:100* 73:0'],
  // There are no certificates of the main course for this age, only those of side courses.
  ['tl2', 'sideCourses 72:99 73:0'],
  ['all', 'title-tl47 41:100* title-tl12 11:100 12:30 sideCourses 71:100* 72:99 73:0'],
])('lists the certificates of "%s" with the way to each, "*" downloaded', (id, expected) => {
  const sections = getSections({ logic, side, progressOfThreads }, AGE_FILTERS.find(filter => filter.id === id)!);
  const told = sections.flatMap(({ heading, entries }) => [
    heading,
    ...entries.map(entry => `${entry.certificate.id}:${entry.progress}${entry.isDownloaded ? '*' : ''}`),
  ]);
  expect(told.join(' ')).toBe(expected);
});

it('begins with the filter of the age, or with all', () =>
  expect([5, 2, 3].map(tl => getFilterOfAge(tl).id)).toEqual(['tl45', 'tl2', 'all']));

it('counts the films of a topic towards its time, but lists only what can be learned', () => {
  const topic = new Topic({ id: 32 });
  const [quiz, film] = [
    new Course({ id: 'course:71', itemInternalId: 71, type: 'course', grades: [1] }),
    new Course({ id: 5, itemInternalId: 5, type: 'video', grades: [1] }),
  ];
  topic.setCourses([quiz, film]);
  const { courses, duration } = getTopicProgramme(topic, 1, { 'course:71': 30, 'video:5': 1500, 'video:6': 9 });
  expect([courses, duration]).toEqual([[quiz], 1530]);
});

it('puts threads under their parent categories, the weightiest first', () => {
  const thread = (id: number, categoryId: number, weight: number) =>
    ({ thread: { id, category: { categoryId, weight } }, progress: { completed: 0, total: 1 } }) as never;
  const groups = groupThreads(
    [thread(1, 10, 1), thread(2, 20, 5), thread(3, 10, 9), thread(4, 30, 9)],
    [
      { id: 10, name: 'Numbers' },
      { id: 20, name: 'Thinking' },
    ],
  );
  expect(groups.map(({ name, threads }) => [name, ...threads.map(entry => entry.thread.id)])).toEqual([
    ['Thinking', 2],
    ['Numbers', 1, 3],
  ]);
});
