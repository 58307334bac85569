const WITHOUT_SCHEME = /^[\w-]+(\.[\w-]+)+([:/?#]|$)/;
const WEB_PAGE = /^https?:\/\//i;

/** The page behind a link that somebody typed: many leave out its "https://". */
export function webAddress(typed = ''): string | undefined {
  const link = typed.trim();
  if (WITHOUT_SCHEME.test(link)) return `https://${link}`;
  return WEB_PAGE.test(link) ? link : undefined;
}
