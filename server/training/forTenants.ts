import type { Tenant } from './Progress';

/** Calls `add` for each tenant, with the path under which its routes of the training service begin. */
export function forTenants(tenants: readonly Tenant[], add: (path: string, tenant: Tenant) => void): void {
  for (const tenant of tenants) add(`/service/training${tenant && `/${tenant}`}/api`, tenant);
}
