import { appParts } from '#/core/appParts';
import { type Certificate, CertificateType, type UserCertificate } from '#/core/content/Certificate';
import { Course, type CourseInput, CourseType } from '#/core/content/Course';
import { Topic } from '#/core/content/Topic';
import { Video } from '#/core/content/Video';
import { deviceEvents } from '#/core/deviceEvents';
import type { Source } from '#/core/http/bringOrKept';
import { appStore } from '#/core/store/appStore';
import { setCourseProgress } from '#/core/store/courseActions';
import { getStoreUser } from '#/core/store/selectors';
import { LOGIC_TOPIC_ID } from '#contract/ids';
import { ActivitiesApi } from './ActivitiesApi';
import { CertificateService } from './CertificateService';
import { loadCourseProgress } from './loadCourseProgress';
import { TopicApi } from './TopicApi';
import { SIDE_COURSES } from './trainingPath';

const LOGIC_ITEM: CourseInput = {
  id: 'logic',
  topicId: LOGIC_TOPIC_ID,
  type: CourseType.LOGIC,
  grades: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
};

/** The child's dashboard: its tabs with their items, and the certificates of the side courses. */
export const DashboardService = new (class DashboardService {
  certificates: Certificate[] = [];
  communityCertificates: Certificate[] = [];
  coursesCertificates: Certificate[] = [];
  /** The certificates that were issued to the child. */
  userCertificates: (Pick<UserCertificate, 'certificateId' | 'url'> & Partial<UserCertificate>)[] = [];
  /** The tab that is shown. */
  activeTopicId?: number;

  async loadTopics(source?: Source): Promise<Topic[]> {
    const [topics, { progressOfThreads }, activities, videos] = await Promise.all([
      TopicApi.list({}, SIDE_COURSES, '@req:DashboardScreenCabinetTopicList', source),
      loadCourseProgress({ progressOfThreads: true }, SIDE_COURSES, '@req:DashboardScreenThreadProgress', source),
      ActivitiesApi.loadActivities({}, SIDE_COURSES, '@req:DashboardScreenActivities', source),
      ActivitiesApi.loadActivities({ types: ['video'] }, SIDE_COURSES, '@req:VideoActivities', source),
    ]);
    const films = videos.filter(({ type }) => type === CourseType.VIDEO).map(video => new Video(video));
    const items: CourseInput[] = [...activities, ...films, LOGIC_ITEM];
    const courses = items.filter(isPlayable).map(item => new Course(item));
    for (const course of courses) course.setProgress(progressOfThreads[course.id]);
    const filled = topics.map(record => {
      const topic = new Topic(record);
      topic.setCourses(courses.filter(({ topicId }) => topicId && String(topicId) === String(topic.id)));
      return topic;
    });
    return filled.filter(topic => topic.courses.length > 0);
  }

  async refreshProgress(): Promise<void> {
    const { progressOfThreads } = await loadCourseProgress({ progressOfThreads: true }, SIDE_COURSES);
    appStore.dispatch(setCourseProgress(progressOfThreads));
    deviceEvents.emit('thread-progresses:updated', undefined);
  }

  async loadCertificates(): Promise<void> {
    const { COURSE, COMMUNITY } = CertificateType;
    const [certificates, userCertificates] = await Promise.all([
      CertificateService.loadSideCertificates(
        { paginate: 0, types: [COMMUNITY, COURSE] },
        SIDE_COURSES,
        '@req:DashboardSideCertificates',
      ),
      CertificateService.loadUserSideCertificate({ paginate: 0 }, SIDE_COURSES, '@req:DashboardUserSideCertificates'),
    ]);
    this.certificates = certificates;
    this.communityCertificates = certificates.filter(({ type }) => type === COMMUNITY);
    this.coursesCertificates = certificates.filter(({ type }) => type === COURSE);
    this.userCertificates = userCertificates;
  }
})();

/** False for a game that this version of the app doesn't know, as it can't be opened. */
function isPlayable({ id, type }: CourseInput): boolean {
  return type !== CourseType.GAME || Boolean(appParts.games[id ?? '']?.(getStoreUser()).topicId);
}
