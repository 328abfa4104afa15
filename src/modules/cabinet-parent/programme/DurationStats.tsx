import { useTranslation } from '#/core/language/i18n';
import { durationSecondsConverter } from '#/core/utilities/durationSecondsConverter';
import { FactsBand } from '../FactsBand';
import type { Progress } from '../progress';

/** The number of solved puzzles, if the topic has any, and the time spent (`duration`, in seconds). */
export function DurationStats({ progress, duration }: { progress: Progress; duration: number }) {
  const { t } = useTranslation();
  const time = { name: t('personal:DurationStats.timeSpend'), value: durationSecondsConverter(duration) };
  const solved = {
    name: t('personal:DurationStats.tasksCompleted'),
    value: t('personal:DurationStats.tasks', { ...progress }),
  };
  return <FactsBand facts={progress.total ? [solved, time] : [time]} />;
}
