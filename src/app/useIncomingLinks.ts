import { useEffect } from 'react';
import { DEEP_LINK_DOMAINS, DEFAULT_DEEP_LINK_SCHEME, isOnSite } from '#/core/navigation/links';
import { NavigationService } from '#/core/navigation/NavigationService';
import { captureException } from '#/platform/crashReports';
import { getStartLink, onIncomingLink } from '#/platform/incomingLinks';
import { askParentForLink } from '#/shell/askParentForLink';
import { DeepLinkService } from '#/shell/DeepLinkService';
import { getLinkedState, isForParents, LINKING_CONFIG } from './linking';
import { getLinkedActivity, openLinkedActivity } from './openLinkedActivity';

const isOnOwnDomain = (link: string) => DEEP_LINK_DOMAINS.some(site => isOnSite(link, site));

/** Follows the links that open the app or reach it while it runs. The splash never waits for them. */
export function useIncomingLinks(): void {
  useEffect(() => {
    followStartLink().catch(captureException);
    return onIncomingLink(link => {
      if (isOnOwnDomain(link)) resolve(link).then(follow).catch(captureException);
      follow(link).catch(captureException);
    });
  }, []);
}

async function followStartLink(): Promise<void> {
  const [link, referrer] = await Promise.all([
    getStartLink().then(found => (found && isOnOwnDomain(found) ? resolve(found) : found)),
    DeepLinkService.getReferrerLink(),
  ]);
  await follow(referrer?.resolvedLink ?? link);
}

async function resolve(link: string): Promise<string | undefined> {
  return (await DeepLinkService.resolveLink(link)).resolvedLink;
}

async function follow(link: string | null | undefined): Promise<void> {
  if (!link) return;
  // In the browser a link is the path behind the app's own address.
  const isPath = !/^[\w-]+:/.test(link);
  const followed = await DeepLinkService.processLink(isPath ? DEFAULT_DEEP_LINK_SCHEME + link : link);
  const [, path] = followed.split(DEFAULT_DEEP_LINK_SCHEME);
  const state = path ? getLinkedState(path) : undefined;
  if (!state) return;
  const open = () => NavigationService.open(state, LINKING_CONFIG);
  const activity = getLinkedActivity(state);
  if (isForParents(state)) askParentForLink(open);
  else if (activity) NavigationService.whenReady(() => openLinkedActivity(activity, open));
  else open();
}
