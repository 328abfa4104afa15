import { Event, type EventResult } from '#/core/content/Event';
import { ThemeService } from '#/core/launchers/ThemeService';
import { getStoreUser } from '#/core/store/selectors';
import { EventApi, EventResultApi } from './EventApi';

const TENANT = 'events';

/** The quest of this id belongs to Halloween. */
const HALLOWEEN_EVENT_ID = 1;

export const EventService = new (class EventService {
  async show(id: number, params: object = {}, tenant: string = TENANT): Promise<Event> {
    return new Event(await EventApi.show(id, params, tenant));
  }

  /** The event of these days, if there is one for this child. */
  async showActive(): Promise<Event | null> {
    const record = await EventApi.active({}, TENANT);
    const isOutOfSeason = record?.id === HALLOWEEN_EVENT_ID && !ThemeService.isActiveTheme(getStoreUser(), 'halloween');
    return record && !isOutOfSeason ? new Event(record) : null;
  }

  store(event: Event): Promise<EventResult> {
    return EventResultApi.store(event.id, TENANT);
  }
})();
