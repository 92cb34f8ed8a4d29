// An update takes the old scripts away, and some browsers never ask again for one that has failed once: then only a new
// page helps.
import { ChannelMgr } from '../channel/ChannelMgr';
import { service } from '../hub/services';
import { LMgr } from '../language/LMgr';

const QUESTION = 'window.newPage';

/** Without a line it wouldn't come either. */
export async function offerNewPage(): Promise<void> {
  const page = await fetch(location.href, { cache: 'no-store' }).catch(() => null);
  if (page?.ok) service('CommonTip')?.ask(LMgr.TN(QUESTION), () => ChannelMgr.it().host.reload());
}
