/** Asks the maker's service whether links may show on the site where the game is played. */

interface LinkSettings {
  /** 'https://' and a host. Without it nothing is asked. */
  service: string;
  /** The address that counts where an embedding page keeps its own to itself. */
  portal: string;
  /** A partner's host, and the one that is named in its place. */
  partner: string;
  partnerPortal: string;
}

const linkSettings: LinkSettings = { service: '', portal: '', partner: '', partnerPortal: '' };

/** undefined while the service says nothing, or nothing sensible. `page` is the address of the outermost page. */
export async function checkLinkStatus(page: string, settings = linkSettings): Promise<boolean | undefined> {
  const { service } = settings;
  if (!service) return undefined;
  try {
    const about = new URLSearchParams({ domain_name: domainOf(page || settings.portal, settings) });
    const status = await fetch(`${service}/check_access/check_link.php?${about}`);
    if (status.status !== 200) return undefined;
    const { web_url } = await status.json();
    const body = new URLSearchParams({ url: typeof web_url === 'string' ? web_url : '' });
    const answer = await fetch(`${service}/check_access/check_adstext.php`, { method: 'POST', body });
    return answer.ok ? meanings.get((await answer.json()).adcode) : undefined;
  } catch {
    // No network, or no JSON: as if nobody had asked.
    return undefined;
  }
}

/** Whether links may show, by the service's code. */
const meanings = new Map<unknown, boolean>([
  ['0', true],
  [0, true],
  [false, true],
  ['1', false],
  [1, false],
  [true, false],
]);

/** The host of the site. Copies from a delivery network name it in their address, after six other letters. */
function domainOf(page: string, { partner, partnerPortal }: LinkSettings): string {
  if (page.includes('cdn')) {
    const named = [...new URL(page).searchParams].find(([name]) => name.toLowerCase() === 'ref');
    if (!named) throw new Error('The address names no site.');
    return named[1].slice(6);
  }
  const [host] = page.replace('http://', '').replace('https://', '').split(/[/?#]/);
  return host === partner ? partnerPortal : host;
}
