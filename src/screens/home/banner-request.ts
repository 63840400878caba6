import type { HomeBanner } from '@/core/home/types';
import type { HomeRouteRequest } from '@/navigation/routes/home-page-codes';

/** The link itself and the fields of its query, as they are written. */
function getParamsFromLink(link: string | undefined): HomeRouteRequest {
  if (!link) return {};
  const [, query = ''] = link.split('?');
  const fields = query
    .split('&')
    .filter(Boolean)
    .map((pair) => pair.split('='));
  return { url: link, ...Object.fromEntries(fields) };
}

/** Where a banner leads: a code in its link wins over its own. */
export const requestOf = ({ app_page, link }: HomeBanner): HomeRouteRequest => ({
  appPage: app_page,
  ...getParamsFromLink(link),
});
