import { queryOptions, useQuery } from '@tanstack/react-query';
import { UserService } from '#/core/account/UserService';
import { isRuApp, WEB_SITE_URL } from '#/core/config/editions';
import { APP_DISTRIBUTION_REGION, APP_LINKS, type AppRegion, type AppType } from '#/core/navigation/links';
import { DeepLinkApi } from './DeepLinkApi';

const OWN_REGION = isRuApp ? APP_DISTRIBUTION_REGION.RU : APP_DISTRIBUTION_REGION.WORLD;

/** A token with which another device or the web site signs this account in. */
export const aTokenQuery = queryOptions({ queryKey: ['aToken'], queryFn: () => UserService.getUserToken() });

/** A short address that leads to `link`, with the texts and picture that messengers show. Waits for a `link`. */
export const shortLinkQuery = (
  appType: AppType,
  options: { link: string; st?: string; sd?: string; si?: string },
  region: AppRegion = OWN_REGION,
) =>
  queryOptions({
    queryKey: ['shortLink', appType, region, JSON.stringify(options)],
    queryFn: () => DeepLinkApi.createShortLink(region, appType, options),
    enabled: Boolean(options.link),
  });

/** An app's pages in the stores, and a link that signs this account in there. The link is empty until it is loaded. */
export function useAppLinks(appType: AppType, region: AppRegion = OWN_REGION) {
  const token = useQuery(aTokenQuery);
  const aToken = token.data && encodeURIComponent(token.data.token);
  const link = aToken ? `${WEB_SITE_URL}/cabinet?a-token=${aToken}&force=1` : '';
  const short = useQuery(shortLinkQuery(appType, { link }, region));
  const { android, ios } = APP_LINKS[region][appType];
  return {
    googlePlayLink: android,
    appStoreLink: ios,
    deepLink: short.data?.link ?? '',
    hasFailed: token.isError || short.isError,
    retry: () => (aToken ? short : token).refetch(),
  };
}
