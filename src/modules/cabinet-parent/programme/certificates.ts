import { queryOptions } from '@tanstack/react-query';
import { CONFIG } from '#/core/config/ageLevels';
import type { Certificate } from '#/core/content/Certificate';
import type { CertificateManager } from '#/core/content/CertificateManager';
import { TL_GRADE } from '#/core/content/targetLessons';
import { CertificateService } from '#/core/training/CertificateService';
import { DashboardService } from '#/core/training/DashboardService';
import { checkArrayNumberContains } from '#/core/utilities/checkArrayNumberContains';
import type { CourseProgressRecord } from '#contract/course';
import { getPercentage, sumProgress } from '../progress';

/** Certificates of the main course, with the child's way towards them. */
export const logicCertificatesQuery = queryOptions({
  queryKey: ['logicCertificates'],
  queryFn: CertificateService.loadCertificateManager,
  staleTime: 0,
});

/** Certificates of side courses and the community, and which of them the child was given. */
export const sideCertificatesQuery = queryOptions({
  queryKey: ['sideCertificates'],
  queryFn: async () => {
    await DashboardService.loadCertificates();
    return getSideCertificates();
  },
  staleTime: 0,
});

export const getSideCertificates = () => {
  const { communityCertificates, coursesCertificates, userCertificates } = DashboardService;
  return { communityCertificates, coursesCertificates, userCertificates };
};

type SideCertificates = ReturnType<typeof getSideCertificates>;

interface AgeFilter {
  /** Also the end of the key under which the filter's name is translated. */
  id: 'tl45' | 'tl1' | 'tl2' | 'all';
  levels: readonly number[];
  /** The heading over the certificates of the main course. */
  heading?: 'title-tl47' | 'title-tl12' | 'title-tl34';
}

export const AGE_FILTERS: readonly AgeFilter[] = [
  { id: 'tl45', levels: [4, 5], heading: 'title-tl47' },
  { id: 'tl1', levels: [1], heading: 'title-tl12' },
  { id: 'tl2', levels: [2], heading: 'title-tl34' },
  { id: 'all', levels: [1, 2, 4, 5] },
];

/** Whether parents can choose the filter. Some languages have no main course for some ages. */
export const isOffered = ({ heading, levels: [tl] }: AgeFilter): boolean =>
  !heading || (CONFIG.find(level => level.tl === tl)?.isVisible() ?? true);

export const getFilterOfAge = (tl: number): AgeFilter =>
  AGE_FILTERS.find(({ levels }) => levels.includes(tl)) ?? AGE_FILTERS[AGE_FILTERS.length - 1];

export interface CertificateEntry {
  certificate: Certificate;
  /** How much of the way to the certificate is done, in per cent. */
  progress: number;
  isDownloaded: boolean;
  isSide: boolean;
  isCommunity: boolean;
}

interface Section {
  heading: 'community' | 'sideCourses' | NonNullable<AgeFilter['heading']>;
  entries: CertificateEntry[];
}

interface Sources {
  logic: CertificateManager;
  side: SideCertificates;
  progressOfThreads: CourseProgressRecord['progressOfThreads'];
}

/** What the tab lists for an age: the community's certificates, the main course's, those of other courses. */
export function getSections({ logic, side, progressOfThreads }: Sources, filter: AgeFilter): Section[] {
  const describeSide = (certificate: Certificate, progress: number, isCommunity = false): CertificateEntry => {
    const issued = side.userCertificates.find(({ certificateId }) => certificateId === certificate.id);
    const isDownloaded = Boolean(issued?.downloadedAt);
    // An issued certificate stays the child's, even if the course is begun anew.
    return { certificate, progress: issued ? 100 : progress, isDownloaded, isSide: true, isCommunity };
  };
  const describeLogic = (certificate: Certificate): CertificateEntry => ({
    certificate,
    progress: logic.getProgressByCertificate(certificate) ?? 0,
    isDownloaded: certificate.requested,
    isSide: false,
    isCommunity: false,
  });

  const ages = AGE_FILTERS.filter(age => (filter.id === 'all' || filter.id === age.id) && isOffered(age));
  const grades = filter.levels.flatMap(tl => TL_GRADE[tl]);
  const suits = ({ thread }: Certificate) =>
    filter.id === 'all' || checkArrayNumberContains(grades, thread?.grades ?? []);

  const sections: Section[] = [
    { heading: 'community', entries: side.communityCertificates.map(known => describeSide(known, 100, true)) },
    ...ages.flatMap(({ heading, levels }) =>
      heading ? [{ heading, entries: levels.flatMap(tl => logic.tlCertificatesMap[tl] ?? []).map(describeLogic) }] : [],
    ),
    {
      heading: 'sideCourses',
      entries: side.coursesCertificates
        .filter(suits)
        .map(known => describeSide(known, getPercentage(sumProgress([progressOfThreads[known.threadId]])))),
    },
  ];
  return sections.filter(({ entries }) => entries.length > 0);
}
