import { useRef, useState } from 'react';
import { i18n } from '#/core/language/i18n';
import { ActivitiesApi } from '#/core/training/ActivitiesApi';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { showAlert } from '#/platform/alert';
import type { ContentEntry } from './contentGroups';

/** The server has a list for the logic course and one for all else. */
type Tenant = '' | typeof SIDE_COURSES;
type Id = ContentEntry['id'];
export type Bans = Record<Tenant, ReadonlySet<Id>>;

const NONE: Bans = { '': new Set(), [SIDE_COURSES]: new Set() };

/** What the parent keeps from the child. A switch moves at once, and back when the server refuses. */
export function useBans() {
  const [bans, setBans] = useState(NONE);
  /** Where the switches stand that the server hasn't confirmed yet. */
  const wished = useRef(new Map<string, boolean>());
  const changes = useRef(new Set<Promise<void>>());

  const mark = (tenant: Tenant, id: Id, isBanned: boolean) =>
    setBans(latest => {
      const ids = new Set(latest[tenant]);
      if (isBanned) ids.add(id);
      else ids.delete(id);
      return { ...latest, [tenant]: ids };
    });

  const setBanned = (tenant: Tenant, { id, name }: ContentEntry, isBanned: boolean) => {
    const key = `${tenant}/${id}`;
    const isOnTheWay = wished.current.has(key);
    wished.current.set(key, isBanned);
    mark(tenant, id, isBanned);
    // Two requests at once could arrive in the wrong order.
    if (isOnTheWay) return;

    const send = async () => {
      let stored = !isBanned;
      try {
        while (wished.current.get(key) !== stored) {
          const next = !stored;
          await ActivitiesApi.setBannedActivity({ banned: next ? [id] : [], unbanned: next ? [] : [id] }, tenant);
          stored = next;
        }
      } catch {
        mark(tenant, id, stored);
        showAlert(name, i18n.t('personal:certificates.Certificate.somethingWentWrong'));
      }
      wished.current.delete(key);
    };
    const change = send().finally(() => changes.current.delete(change));
    changes.current.add(change);
  };

  /** Ends when the server knows all changes, or has refused them. */
  const waitForServer = async () => {
    await Promise.all(changes.current);
  };

  return { bans, setBans, setBanned, waitForServer };
}
