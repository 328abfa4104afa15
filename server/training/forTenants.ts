import type { Tenant } from './Progress';

/** Calls back for each course that answers under its own part of the training service's paths. */
export function forTenants(tenants: readonly Tenant[], add: (path: string, tenant: Tenant) => void): void {
  for (const tenant of tenants) add(`/service/training${tenant && `/${tenant}`}/api`, tenant);
}
