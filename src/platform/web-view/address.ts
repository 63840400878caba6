/** A caller's address as a page may load it: what is not a web address shows an empty page. */
export const webAddress = (url: string) => (/^https?:\/\//i.test(url.trim()) ? url.trim() : '');

type LinkKind = 'page' | 'system' | 'refused';

/** Where a link inside a page leads. Links into the device's files or into scripts lead nowhere. */
export function linkKind(address: string): LinkKind {
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(address)?.[1].toLowerCase() ?? '';
  if (['http', 'https', 'about', 'blob', 'data'].includes(scheme)) return 'page';
  return ['', 'file', 'content', 'javascript'].includes(scheme) ? 'refused' : 'system';
}
