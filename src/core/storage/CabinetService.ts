import { showAlert } from '#/platform/alert';
import { NetInfoWatcher } from '../http/NetInfoWatcher';
import { i18n } from '../language/i18n';
import { Storage } from './Storage';

export const LAUNCHED_STORAGE_KEY = 'launched';
export const LOGIC_OPENED_STORAGE_KEY = 'logicOpened';
const COURSE_OPEN_TIME_STORAGE_KEY = 'courseOpenTime';
const COMPLETED_TASKS_STORAGE_KEY = 'completedTasksCount';

async function readCount(key: string): Promise<number> {
  return Number(await Storage.getItem<number>(key)) || 0;
}

/** How much this child has done on this device. */
export const CabinetService = new (class CabinetService {
  /** How often the app was started for this child, as last read or written. */
  sessionsCount = 0;
  logicOpened = 0;

  async getSessionsCount(): Promise<number> {
    this.sessionsCount = await readCount(LAUNCHED_STORAGE_KEY);
    return this.sessionsCount;
  }

  async isCabinetShown(): Promise<boolean> {
    return (await this.getSessionsCount()) > 0;
  }

  async setLaunched(): Promise<void> {
    this.sessionsCount = (await this.getSessionsCount()) + 1;
    await Storage.setItem(LAUNCHED_STORAGE_KEY, this.sessionsCount);
  }

  async setLogicOpen(): Promise<void> {
    this.logicOpened = (await readCount(LOGIC_OPENED_STORAGE_KEY)) + 1;
    await Storage.setItem(LOGIC_OPENED_STORAGE_KEY, this.logicOpened);
  }

  async setCourseOpen(course: { id: number | string; lastOpen?: number }): Promise<void> {
    const now = Date.now();
    course.lastOpen = now;
    await Storage.changeItem<object>(COURSE_OPEN_TIME_STORAGE_KEY, times => ({ ...times, [course.id]: now }));
  }

  getCompletedTasksCount(): Promise<number> {
    return readCount(COMPLETED_TASKS_STORAGE_KEY);
  }

  async incrementCompletedTasksCount(): Promise<void> {
    await Storage.changeItem<number>(COMPLETED_TASKS_STORAGE_KEY, count => (Number(count) || 0) + 1);
  }

  showOfflinePopup(): void {
    if (!NetInfoWatcher.getIsServerReachable()) {
      showAlert(i18n.t('shared:serverError'));
      return;
    }
    showAlert(i18n.t('cabinet:OfflinePopup.title'), i18n.t('cabinet:OfflinePopup.checkConnection'));
  }
})();
