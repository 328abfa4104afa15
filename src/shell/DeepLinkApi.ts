import { ApiClient } from '#/core/http/ApiClient';
import { WATCHED } from '#/core/http/requestOptions';
import { type AppRegion, type AppType, DEEPLINK_HOST, LINK_SERVICE_URL } from '#/core/navigation/links';

/** Without a network these requests fail at once: to learn later where a link leads is of no use. */
const NOW_OR_NEVER = { saveCase: true, ignoreRepeat: true };

/** The service that answers where a link leads, and that makes short links. */
export const DeepLinkApi = {
  async getInitialLink(params: object): Promise<{ resolvedLink?: string }> {
    const address = `${LINK_SERVICE_URL}/api/getInitialLink`;
    return (await ApiClient.get<{ resolvedLink?: string }>(address, { ...NOW_OR_NEVER, params })).data;
  },

  async resolveLink(requestedLink: string): Promise<{ resolvedLink?: string }> {
    const address = `${LINK_SERVICE_URL}/api/resolveLink`;
    return (await ApiClient.post<{ resolvedLink?: string }>(address, { requestedLink }, NOW_OR_NEVER)).data;
  },

  async createShortLink(region: AppRegion, appType: AppType, body: { link: string }): Promise<{ link: string }> {
    const address = `${DEEPLINK_HOST[region][appType]}/api/createShortLink`;
    // The service needs no access token: the link itself names its account.
    return (await ApiClient.post<{ link: string }>(address, body, { ...WATCHED, disableTokenInjecting: true })).data;
  },
};
