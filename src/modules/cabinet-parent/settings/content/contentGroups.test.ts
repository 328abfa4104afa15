/*
 * Checks how activities are grouped and how toRows flattens the groups. The records are made by
 * hand, but the games come from the real catalogue. Rows are reduced to strings, so one comparison
 * covers order, nesting and omissions.
 */
import type { ActivityRecord } from '#contract/course';
import { groupCourses, groupGames, groupLogic, toRows } from './contentGroups';

/**
 * The cast permits records with just the fields that a case needs.
 */
const record = (type: ActivityRecord['type'], id: number, item: Partial<ActivityRecord['item']>) =>
  ({ id: `${type}:${id}`, type, name: `${type} ${id}`, item: { id, ...item } }) as ActivityRecord;

const titles = (rows: ReturnType<typeof toRows>) => rows.map(row => ('title' in row ? row.title : row.entry.id));

test('the logic course lists its threads under their top categories; a category that is off stands for its threads', () => {
  const groups = groupLogic([
    record('category', 1, { categoryId: null, weight: 10 }),
    record('category', 2, { categoryId: null, weight: 20 }),
    record('category', 3, { categoryId: null, weight: 30 }),
    record('category', 11, { categoryId: 1 }),
    record('category', 21, { categoryId: 2 }),
    record('category', 22, { categoryId: 2 }),
    record('category', 31, { categoryId: 3 }),
    record('thread', 5, { categoryId: 21, weight: 1 }),
    record('thread', 6, { categoryId: 21, weight: 2 }),
    record('thread', 7, { categoryId: 11 }),
    record('thread', 8, { categoryId: 2 }),
  ]);
  // Weight 20 goes before 10. Categories 3 and 22 have no threads below them, and thread 8 hangs
  // directly under a top category, so none of them is listed.
  expect(titles(toRows(groups, new Set()))).toEqual(['category 2', 'thread:6', 'thread:5', 'category 1', 'thread:7']);
  // The banned category replaces threads 6 and 5, while a banned thread keeps its row.
  expect(titles(toRows(groups, new Set(['category:21', 'thread:7'])))).toEqual([
    'category 2',
    'category:21',
    'category 1',
    'thread:7',
  ]);
});

test('a course stands once, under the topic that was met first; one without topics can’t be switched', () => {
  const [maths, words] = [
    { name: 'Maths', weight: 1 },
    { name: 'Words', weight: 2 },
  ];
  const groups = groupCourses([
    record('course', 1, { topics: [maths] }),
    record('course', 2, { topics: [words, maths] }),
    record('course', 3, { topics: [words] }),
    record('course', 4, {}),
  ]);
  // Maths is met first, so it takes course 2, but Words has the greater weight and leads.
  expect(titles(toRows(groups, new Set()))).toEqual(['Words', 'course:3', 'Maths', 'course:1', 'course:2']);
});

test('nineteen games are listed whatever the language', () => {
  expect(groupGames().map(({ entries }) => entries.length)).toEqual([5, 4, 10]);
});
