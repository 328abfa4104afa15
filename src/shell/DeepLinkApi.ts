import { ApiClient } from '#/core/http/ApiClient';
import { WATCHED } from '#/core/http/requestOptions';
import { type AppRegion, type AppType, DEEPLINK_HOST, LINK_SERVICE_URL } from '#/core/navigation/links';

/** Without a network nobody waits for where a link leads. */
const NOW_OR_NEVER = { saveCase: true, ignoreRepeat: true };

/** The service that knows what is behind a link and makes short ones. */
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
    // The service needs no account: whose link it is stands in the link.
    return (await ApiClient.post<{ link: string }>(address, body, { ...WATCHED, disableTokenInjecting: true })).data;
  },
};
