// An alliance invites the player, who has none.
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { Reply } from '#types/eventArgs';
import { UI_RandomJoinUnionWnd } from '#ui/bindings/UnionRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';

const JOIN = 50105;
const INVITES = 'alliance.invites';

export class RandomJoinUnionWnd extends UIWindow<UI_RandomJoinUnionWnd> {
  static {
    this.register(UI_RandomJoinUnionWnd, { title: JOIN });
  }

  override onInit({ GangId = 0, GangName = '', GangCode = '', OwnerHead = '' }: Reply<'S2C_RandomGang'>) {
    const { view } = this;
    this.own(ComPlayerHeadIcon.on(view.headIR)).setIcon(getPlayerHeadUrl(OwnerHead));
    view.desStr_0.text = `[${GangCode}] ${GangName}`;
    this.captions({ desStr_1: INVITES, joinBtn: JOIN });
    view.joinBtn.onClick(() => UnionMgr.it().C2SGangApply(GangId), this);
  }
}
