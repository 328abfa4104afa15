import { Certificate, CertificateRequest, CertificateType } from './Certificate';
import { CertificateManager } from './CertificateManager';
import { File } from './File';

const manager = new CertificateManager({
  certificates: [
    { id: 1, targetLesson: 4, kind: 'a' },
    { id: 2, targetLesson: 1, kind: 'a', requested: true },
    { id: 3, targetLesson: 4, kind: 'b', canDoRequest: true },
  ] as never,
  requests: [{ certificateId: 2, id: 70, status: 4 }] as never,
  progressByTl: { 1: { a: 10 }, 4: { a: 20, b: 30 } },
});

test('sorts certificates by age level and knows their progress', () => {
  const { tlCertificatesMap, certificates } = manager;
  expect(tlCertificatesMap[4].map(({ id }) => id)).toEqual([1, 3]);
  expect(certificates.map(certificate => manager.getProgressByCertificate(certificate))).toEqual([20, 100, 100]);
  expect(manager.getProgressByCertificate(new Certificate({ id: 9, targetLesson: 5 }))).toBeUndefined();
});

test('finds a request or makes a new one without keeping it', () => {
  expect(manager.findOrCreateCertificateRequest(2).isStatusReadyForDownload()).toBe(true);
  const created = manager.findOrCreateCertificateRequest(1);
  const { STATUS, TYPE } = CertificateRequest;
  expect(created).toMatchObject({ certificateId: 1, id: 0, status: STATUS.NEW, type: TYPE.ELECTRONIC });
  expect(manager.requests).toHaveLength(1);
});

test('takes a picture as a file or as an address', () => {
  const type = CertificateType.COMMUNITY;
  expect(new Certificate({ type, image: { id: 1, url: '/a.png' } }).image).toBeInstanceOf(File);
  expect(new Certificate({ image: 'https://s/a.png' }).image).toBe('https://s/a.png');
});
