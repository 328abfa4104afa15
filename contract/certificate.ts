import type { FileRecord } from './file';

export interface CertificateRecord {
  id: number;
  kind: string;
  targetLesson: number;
  title: string;
  shortTitle: string;
  description: string;
  chaptersCount: number;
  problemsCount: number;
  canDoRequest: boolean;
  requested: boolean;
  threadId: number;
  preview?: FileRecord;
  image?: FileRecord | string;
  /** Only certificates of side courses have a type: 0 is for a course, 1 for the community. */
  type?: 0 | 1;
  thread?: { id: number; grades: number[] };
}

export interface CertificateRequestRecord {
  id: number;
  certificateId: number;
  name: string;
  status: -1 | 0 | 1 | 2 | 3 | 4;
  type: 0 | 1;
}

export interface CertificateManagerRecord {
  progress: number;
  certificates: CertificateRecord[];
  requests: CertificateRequestRecord[];
  /** Percent by age level, then by kind of certificate. */
  progressByTl: Record<string, Record<string, number>>;
}

export interface UserCertificateRecord {
  certificateId: number;
  url: string;
  /** Moment of the last download. */
  downloadedAt?: string;
}
