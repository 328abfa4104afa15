import { AuthService } from '#/core/account/AuthService';
import { REFERRAL_CODE_STORAGE_KEY } from '#/core/account/RegistrationService';
import { WIDGET_PRESSED_STORAGE_KEY } from '#/core/account/UserService';
import { Analytics } from '#/core/analytics/Analytics';
import { TrackingService } from '#/core/config/TrackingService';
import { ApiClient } from '#/core/http/ApiClient';
import { getApiUrl } from '#/core/http/ApiService';
import {
  DEEP_LINK_DOMAINS,
  DEFAULT_DEEP_LINK_SCHEME,
  isOnSite,
  LINK_SERVICE_URL,
  ONE_LINK_DOMAIN,
} from '#/core/navigation/links';
import { NavigationService } from '#/core/navigation/NavigationService';
import { AUTH_TOKEN_STORAGE_KEY, Storage } from '#/core/storage/Storage';
import { getStoreUser } from '#/core/store/selectors';
import { captureException } from '#/platform/crashReports';
import { deviceInfo, getInstallReferrer } from '#/platform/deviceInfo';
import { keyValueStore } from '#/platform/keyValueStore';
import { openAddress } from '#/platform/openAddress';
import { getScreenSize } from '#/platform/screenSize';
import { askParentForLink } from './askParentForLink';
import { DeepLinkApi } from './DeepLinkApi';

const REFERRER_READ_STORAGE_KEY = 'INITIAL_DEEP_LINK_STORAGE_KEY';

/** Carries out what a link asks for, such as a sign-in, and answers which link to a screen the app then opens. */
export const DeepLinkService = new (class DeepLinkService {
  async processLink(link: string | null | undefined): Promise<string> {
    if (!link) return DEFAULT_DEEP_LINK_SCHEME;
    if (DEEP_LINK_DOMAINS.some(site => isOnSite(link, site))) return this.processWebLink(link);
    const isAppLink = link.startsWith(DEFAULT_DEEP_LINK_SCHEME);
    // Other sites' links are ignored: they could sign a child in to somebody else's account.
    if (isAppLink || isOnSite(link, ONE_LINK_DOMAIN)) await this.processLinkQuery(link);
    return isAppLink ? this.processAppLink(link) : DEFAULT_DEEP_LINK_SCHEME;
  }

  /** Everything a link can ask for besides a screen. */
  async processLinkQuery(text: string): Promise<void> {
    const { webToken, label, browserLink, sessionId, referralCode } = readInstructions(text);
    if (referralCode) keyValueStore.setItem(REFERRAL_CODE_STORAGE_KEY, referralCode).catch(captureException);
    if (label) TrackingService.setLabel(label);
    if (browserLink) openInBrowser(decodeURIComponent(browserLink));
    const isSignedIn = Boolean(await Storage.getItem(AUTH_TOKEN_STORAGE_KEY));
    if (webToken && isSignedIn) askParentForLink(() => signIn(webToken));
    else if (webToken) await signIn(webToken);
    else if (sessionId && !isSignedIn) await takeSession(sessionId);
  }

  processAppLink(link: string): string {
    if (link.startsWith(`${DEFAULT_DEEP_LINK_SCHEME}widget`)) {
      if (getStoreUser()) Analytics.reportEvent('widget_pressed');
      // `UserService` reports the press when it has loaded a user.
      else Storage.setItem(WIDGET_PRESSED_STORAGE_KEY, true).catch(captureException);
    }
    if (link.startsWith(`${DEFAULT_DEEP_LINK_SCHEME}audience-transfered`)) {
      Analytics.reportEvent('audience_transfered', { source: link.includes('adults') ? 'adult_app' : 'ru_app' });
    }
    return link;
  }

  resolveLink(link: string): Promise<{ resolvedLink?: string }> {
    return DeepLinkApi.resolveLink(link);
  }

  /**
   * The link that led to the installation: Android's store passes it on, for iOS the link service recognises the
   * device.
   */
  async getReferrerLink(): Promise<{ resolvedLink?: string } | undefined> {
    try {
      if (deviceInfo.platform === 'ios') return await DeepLinkApi.getInitialLink(describeDevice());
      if (deviceInfo.platform === 'android') return await readReferrer();
    } catch (error) {
      captureException(error);
    }
  }

  /** In links to our site, "applink" names the screen to open, and "link" holds what `processLinkQuery` carries out. */
  private async processWebLink(link: string): Promise<string> {
    const found = [...link.matchAll(/(app)?link=([^&]*)/g)];
    const query = found.find(([, app]) => !app)?.[2];
    const appLink = found.find(([, app]) => app)?.[2];
    if (query) await this.processLinkQuery(decodeURIComponent(query));
    return appLink ? this.processAppLink(decodeURIComponent(appLink)) : DEFAULT_DEEP_LINK_SCHEME;
  }
})();

function readInstructions(text: string) {
  const read = (pattern: RegExp) => pattern.exec(text)?.[1];
  return {
    webToken: read(/\?.*a-token=([a-z\d]+)/i),
    label: read(/zd=([^&]*)/),
    browserLink: read(/browser-link=([^&]*)/),
    sessionId: read(/session_id=([^&]*)/),
    referralCode: read(/(?:^|\/)st\/([^/?]*)/),
  };
}

function openInBrowser(address: string): void {
  if (!address.startsWith('https://') && !isOnSite(address, getApiUrl())) return;
  askParentForLink(() => {
    openAddress(address).catch(captureException);
  });
}

async function signIn(webToken: string): Promise<void> {
  try {
    if (await AuthService.authUserByToken(webToken, 'a-token')) NavigationService.resetRoot();
  } catch (error) {
    // The link is too old, or there is no network. The signed-in account stays.
    captureException(error);
  }
}

async function takeSession(refreshToken: string): Promise<void> {
  await Storage.setItem(AUTH_TOKEN_STORAGE_KEY, refreshToken);
  ApiClient.setToken(refreshToken);
  NavigationService.resetRoot();
}

function describeDevice() {
  const { width, height } = getScreenSize();
  return {
    screenWidth: Math.min(width, height),
    screenHeight: Math.max(width, height),
    osVersion: deviceInfo.systemVersion,
    deviceType: deviceInfo.isTablet ? 'tablet' : 'phone',
    bundleId: deviceInfo.bundleId,
  };
}

/** The link that Android's store has passed on. It is read only once in an installation. */
async function readReferrer(): Promise<{ resolvedLink: string } | undefined> {
  if (await keyValueStore.getItem(REFERRER_READ_STORAGE_KEY)) return undefined;
  await keyValueStore.setItem(REFERRER_READ_STORAGE_KEY, '1');
  const referrer = await getInstallReferrer();
  return referrer.includes('link') ? { resolvedLink: `${LINK_SERVICE_URL}?${referrer}` } : undefined;
}
