import { queryOptions, useQuery } from '@tanstack/react-query';
import { UserApi } from '#/core/account/UserApi';
import { WEB_SITE_URL } from '#/core/config/editions';
import { useTranslation } from '#/core/language/i18n';
import { APP_TYPE } from '#/core/navigation/links';
import { shortLinkQuery } from '#/shell/useAppLinks';

export const referralQuery = queryOptions({ queryKey: ['referralLink'], queryFn: UserApi.getReferralLink });

/** Tells the server that the invitation began at the settings' button. */
const SOURCE = new URLSearchParams({ zd: '1785', utm_source: 'kidsappinvitebutton' });

/** The account's invitation link, shortened if the link service answers. It's empty if the account has none. */
export function useReferralLink(): { link: string; isFetching: boolean } {
  const { t, i18n } = useTranslation();
  const referral = useQuery(referralQuery);
  const address = referral.data?.info?.refLink;
  const link = address ? `${address}${address.includes('?') ? '&' : '?'}${SOURCE}` : '';
  const short = useQuery(
    shortLinkQuery(APP_TYPE.KIDS, {
      link,
      st: t('personal:Share.ogTitle'),
      sd: t('personal:Share.ogDescription'),
      si: `${WEB_SITE_URL}/${i18n.language}/common-share-image.png?lang=${i18n.language}`,
    }),
  );
  return { link: short.data?.link || link, isFetching: referral.isFetching || short.isFetching };
}
