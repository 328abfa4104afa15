import { ApiClient } from '#/core/http/ApiClient';
import { convertObjectKeys, snakeCase } from '#/core/http/convertObjectKeys';

/** What a child or parent found wrong with a problem. */
export class ProblemReport {
  errorMessage = '';
  questionId = 0;
  passingId = 0;
  problemId = 0;
  theoryId = 0;
  chapterId = 0;
  quizId = 0;
  type = 0;

  constructor(fields: Partial<ProblemReport> = {}) {
    Object.assign(this, fields);
  }

  toSnakeCase(): object {
    return convertObjectKeys({ ...this }, snakeCase) as object;
  }
}

export class ReportApi {
  static async sendError(report: ProblemReport): Promise<unknown> {
    const options = { saveCase: true };
    return (await ApiClient.post('/quiz/ajax/question/send-error', report.toSnakeCase(), options)).data;
  }
}
