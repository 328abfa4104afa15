import { getDocumentPath } from './AgreementsService';

test.each([
  ['privacy', true, 'uk', '/docs/privacy.pdf?v=4'],
  ['public', true, 'ru', '/docs/public.pdf?v=5'],
  ['privacy', true, 'de', '/en/docs/privacy'],
  ['public', false, 'ru', '/en/docs/public-app'],
] as const)('the document "%s" of the edition (Russian: %s) in %s is %s', (document, isRussian, language, path) => {
  expect(getDocumentPath(document, isRussian, language)).toBe(path);
});
