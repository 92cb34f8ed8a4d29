// What all rows of people begin with: his head, his name, and where he lives.

import { ChannelMgr } from '#core/channel/ChannelMgr';
import { onOneLine } from '#core/language/playerText';
import { getLocalName } from '#data/items/names';
import type { Loader, TextView } from '#kit/index';
import type { FriendBaseInfo } from '#protocol/index';
import type { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';

interface Fields {
  name: TextView;
  region: TextView;
  regionIcon: Loader;
}

export function showPerson({ FriendName, Area }: FriendBaseInfo, { name, region, regionIcon }: Fields): void {
  name.text = onOneLine(FriendName);
  region.text = getLocalName(Area);
  // This reads back the text set just above, so it has to come after it: an area without a name
  // hides the icon, and so does a channel that shows no areas. The region text itself is set in
  // either case.
  regionIcon.visible = ChannelMgr.it().getIsShowArea() && region.text !== '';
}

export function showHead(head: ComPlayerHeadIcon, url: string, vip: number, vipPlace = 0): void {
  head.setIcon(url);
  head.setVipLv(vip, vipPlace);
}
