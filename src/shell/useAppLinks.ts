import { queryOptions, useQuery } from '@tanstack/react-query';
import { UserService } from '#/core/account/UserService';
import { isRuApp, WEB_SITE_URL } from '#/core/config/editions';
import { DeepLinkApi } from './DeepLinkApi';
import { APP_DISTRIBUTION_REGION, APP_LINKS, type AppRegion, type AppType } from './links';

const OWN_REGION = isRuApp ? APP_DISTRIBUTION_REGION.RU : APP_DISTRIBUTION_REGION.WORLD;

/** A token with which another device or the web site signs this account in. */
export const aTokenQuery = queryOptions({ queryKey: ['aToken'], queryFn: UserService.getUserToken });

/** Nothing until it is known. */
export function useAToken(): { aToken?: string } {
  const { data } = useQuery(aTokenQuery);
  return { aToken: data?.token };
}

/** A short address that leads to `link`; empty until there is one. */
export function useShortLink(
  appType: AppType,
  region: AppRegion,
  options: { link: string },
): { shortLink: string; isFetching: boolean } {
  const { data, isFetching } = useQuery({
    queryKey: ['shortLink', appType, region, JSON.stringify(options)],
    queryFn: () => DeepLinkApi.createShortLink(region, appType, options),
    enabled: Boolean(options.link),
  });
  return { shortLink: data?.link ?? '', isFetching };
}

/** Ways to one of our apps: its pages in the stores and a link that signs this account in. */
export function useAppLinks(appType: AppType, region: AppRegion = OWN_REGION) {
  const { aToken } = useAToken();
  const link = aToken ? `${WEB_SITE_URL}/cabinet?a-token=${aToken}&force=1` : '';
  const { shortLink: deepLink } = useShortLink(appType, region, { link });
  const { android, ios } = APP_LINKS[region][appType];
  return { googlePlayLink: android, appStoreLink: ios, deepLink };
}
