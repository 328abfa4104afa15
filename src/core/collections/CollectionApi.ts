import { ApiClient } from '#/core/http/ApiClient';
import type { Source } from '#/core/http/bringOrKept';
import type { CollectionCardRecord, CollectionRecord } from '#contract/collection';
import { i18n } from '../language/i18n';

export class CollectionApi {
  static async list(source: Source = ApiClient): Promise<{ collections?: CollectionRecord[] }> {
    // The names come in the interface language, so each language has a copy of its own.
    const offlineKey = `@req:CollectionApiList${i18n.language}`;
    return (await source.get<{ collections?: CollectionRecord[] }>('/collection/list.json', { offlineKey })).data;
  }

  static async openCard(cardId: number, params: object = {}): Promise<unknown> {
    const address = `/collection/card/ajax/open/${cardId}`;
    return (await ApiClient.post(address, {}, { params })).data;
  }

  static async getSituationalCard(
    params?: object,
    claim?: string,
  ): Promise<{ card?: CollectionCardRecord | null; currentDayState?: { openedCollections?: number } | null }> {
    const headers = claim ? { 'Idempotency-Key': claim } : undefined;
    const address = '/collection/card/situational';
    return (await ApiClient.get<{ card?: CollectionCardRecord }>(address, { params, headers })).data;
  }
}
