import { ApiClient } from '#/core/http/ApiClient';
import { WATCHED } from '#/core/http/requestOptions';
import type { MaterialRecord } from '#contract/course';
import { SIDE_COURSES, trainingPath } from './trainingPath';

export enum MaterialType {
  TEACHER,
  PRINTABLE,
}

export interface MaterialList {
  data?: MaterialRecord[];
}

const path = (rest = '') => trainingPath(SIDE_COURSES, `/api/material${rest}`);

/** Worksheets to print. */
export class MaterialApi {
  static async getMaterials(params: object = {}): Promise<MaterialList> {
    return (await ApiClient.get<MaterialList>(path(), { params: { paginate: 0, ...params }, canWait: true })).data;
  }

  static async downloadMaterial(id: number): Promise<{ link: string }> {
    return (await ApiClient.get<{ link: string }>(path(`/${id}/download`), WATCHED)).data;
  }
}
