import type { Passing } from '#/core/content/Passing';
import { Problem } from '#/core/content/Problem';
import { deviceEvents } from '#/core/deviceEvents';
import { ApiClient } from '#/core/http/ApiClient';
import { captureException } from '#/platform/crashReports';
import type { GraphicContent } from '#contract/graphic';
import { webSocketClient } from '../http/webSocketClient';
import { LanguageService } from '../language/LanguageService';
import { NavigationService } from '../navigation/NavigationService';
import { readTrainingParams } from '../navigation/trainingParams';
import { ProblemApi } from './ProblemApi';
import { ProblemReport, ReportApi } from './ReportApi';

export const ProblemService = new (class ProblemService {
  /** Lets the server open a problem on the child's device, until the socket closes. */
  watch(): void {
    webSocketClient.listen('zendry-training.forceOpenProblem', payload => {
      if (payload?.locale) this.openPushed(payload).catch(captureException);
    });
  }

  /** The drawing of a problem. */
  async loadGraphicContent(address: string): Promise<GraphicContent> {
    const { data } = await ApiClient.get<GraphicContent | string>(address, { endsWithScreen: true });
    return typeof data === 'string' ? JSON.parse(data) : data;
  }

  async loadProblem(problemId: number, params: object = {}, tenant = ''): Promise<Problem> {
    return new Problem(await ProblemApi.show(problemId, params, tenant));
  }

  /** Whether the answer is complete enough to be sent. */
  isValidAnswer(problem: Problem | null, passing: Passing | null): boolean {
    if (!problem) return false;
    const isTyped = problem.isAutoValidatingString();
    const isGraphicUntouched = problem.graphic && problem.settings.graphic.isVerifiable && !passing?.isDirty;
    if (isGraphicUntouched) return false;
    if (!passing) return true;
    if (isTyped) return !passing.isAutoValidateStringIsEmpty();
    return problem.variants.length === 0 || !passing.isSolutionIsEmpty();
  }

  sendError(problemId: number, type: number, errorMessage: string): Promise<unknown> {
    return ReportApi.sendError(new ProblemReport({ problemId, type, errorMessage }));
  }

  private async openPushed({ locale, ...fields }: { locale: string }): Promise<void> {
    await LanguageService.setLocale(locale);
    deviceEvents.emit('refresh-course', undefined);
    NavigationService.navigate('Training', { threadId: 0, updatedAt: Date.now(), ...readTrainingParams(fields) });
  }
})();
