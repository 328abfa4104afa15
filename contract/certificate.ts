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
  /** Of a side course: 0 for one course, 1 for the community's. */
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
