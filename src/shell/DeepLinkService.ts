import { DEFAULT_DEEP_LINK_SCHEME } from './links';

/** Carries out what a link asks for and says which link the navigator follows. */
class DeepLinks {
  async processLink(link: string | null | undefined): Promise<string> {
    return link?.startsWith(DEFAULT_DEEP_LINK_SCHEME) ? link : DEFAULT_DEEP_LINK_SCHEME;
  }

  async processLinkQuery(_query: string): Promise<void> {}

  async processAppLink(link: string): Promise<string> {
    return link;
  }

  async resolveLink(_link: string): Promise<{ resolvedLink?: string }> {
    return {};
  }

  async getReferrerLink(): Promise<{ deepLink?: string; resolvedLink?: string } | undefined> {
    return undefined;
  }
}

export const DeepLinkService = new DeepLinks();
