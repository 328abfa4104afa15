import { modifyUrl } from '#/core/http/modifyUrl';
import type { CertificateRecord, CertificateRequestRecord, UserCertificateRecord } from '#contract/certificate';
import { File } from './File';
import { fill } from './fill';

/** Kinds of side-course certificates. */
export const CertificateType = { COURSE: 0, COMMUNITY: 1 } as const;

/** A certificate that the child can earn, of the logic course or of a side course. */
export class Certificate {
  /** Earned: a request for it can be made. */
  canDoRequest = false;
  chaptersCount = 0;
  problemsCount = 0;
  description = '';
  id = 0;
  kind = '';
  requested = false;
  shortTitle = '';
  title = '';
  threadId = 0;
  targetLesson = 1;
  preview?: File;
  /** A file, or the picture's address. */
  image?: File | string;
  type?: CertificateRecord['type'];
  thread?: CertificateRecord['thread'];

  constructor({ preview, image, ...record }: Partial<CertificateRecord>) {
    if (preview) this.preview = new File(preview);
    if (image) this.image = typeof image === 'string' ? modifyUrl(image) : new File(image);
    fill(this, record);
  }
}

/** The parent's wish for a printed or electronic certificate with the child's name. */
export class CertificateRequest {
  static readonly TYPE = { PAPER: 0, ELECTRONIC: 1 } as const;
  static readonly STATUS = {
    NEW: -1,
    REQUESTED: 0,
    SENT: 1,
    REJECTED: 2,
    DELIVERED: 3,
    READY_FOR_DOWNLOAD: 4,
  } as const;

  certificateId = 0;
  /** Part of the download address. */
  id = 0;
  name = '';
  status: CertificateRequestRecord['status'] = CertificateRequest.STATUS.NEW;
  type: CertificateRequestRecord['type'] = CertificateRequest.TYPE.ELECTRONIC;

  constructor(record: Partial<CertificateRequestRecord>) {
    fill(this, record);
  }

  isStatusReadyForDownload(): boolean {
    return this.status === CertificateRequest.STATUS.READY_FOR_DOWNLOAD;
  }
}

/** A side-course certificate issued to the child. */
export class UserCertificate {
  shareLink = '';
  certificateId = 0;
  url = '';
  /** Set when the parent downloads it. */
  downloadedAt?: string;

  constructor(record: Partial<UserCertificateRecord & { shareLink: string }>) {
    fill(this, record);
  }
}
