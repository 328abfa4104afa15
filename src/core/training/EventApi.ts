import { EventResult } from '#/core/content/Event';
import { ApiClient } from '#/core/http/ApiClient';
import type { EventRecord } from '#contract/course';
import { trainingPath } from './trainingPath';

export class EventApi {
  static async show(id: number, params: object = {}, tenant = ''): Promise<EventRecord> {
    const address = trainingPath(tenant, `/api/event/${id}`);
    return (await ApiClient.get<{ data: EventRecord }>(address, { params, endsWithScreen: true })).data.data;
  }

  static async active(params: object = {}, tenant = ''): Promise<EventRecord | null> {
    const { data } = await ApiClient.get<{ data: EventRecord | null }>(trainingPath(tenant, '/api/event/active'), {
      params,
      offlineKey: ['@req:DashboardScreenActiveEvent', tenant].filter(Boolean).join(':'),
    });
    return data.data;
  }
}

export class EventResultApi {
  static async store(id: number, tenant = ''): Promise<EventResult> {
    const address = trainingPath(tenant, `/api/event/${id}/result`);
    return new EventResult((await ApiClient.post<{ result: EventRecord['result'] }>(address, {})).data.result);
  }
}
