import { isRuApp } from '#/core/config/editions';
import { getApiUrl } from '#/core/http/ApiService';
import { i18n } from '#/core/language/i18n';
import { openAddress } from '#/platform/openAddress';

const LANGUAGES_WITH_OWN_DOCUMENTS = ['ru', 'uk'];

type Document = 'privacy' | 'public';

/** Path of a legal document on our server. It depends on the edition and on the language of the app. */
export function getDocumentPath(document: Document, isRussianEdition: boolean, language: string): string {
  if (!isRussianEdition) return `/en/docs/${document}-app`;
  if (!LANGUAGES_WITH_OWN_DOCUMENTS.includes(language)) return `/en/docs/${document}`;
  return document === 'privacy' ? '/docs/privacy.pdf?v=4' : '/docs/public.pdf?v=5';
}

async function open(document: Document): Promise<void> {
  try {
    await openAddress(getApiUrl() + getDocumentPath(document, isRuApp, i18n.language));
  } catch {
    // A device without a browser can't show the document.
  }
}

export const AgreementsService = new (class AgreementsService {
  openPrivacyPolicy(): Promise<void> {
    return open('privacy');
  }

  openServiceTerms(): Promise<void> {
    return open('public');
  }
})();
