// An alliance invites the player, who has none.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { Reply } from '#types/eventArgs';
import { UI_RandomJoinUnionWnd } from '#ui/bindings/UnionRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    RandomJoinUnionWnd: RandomJoinUnionWnd;
  }
}

const JOIN = 50105;
const INVITES = 'alliance.invites';

export class RandomJoinUnionWnd extends UIWindow<UI_RandomJoinUnionWnd> {
  static {
    register('RandomJoinUnionWnd', this);
  }

  constructor() {
    super(UI_RandomJoinUnionWnd);
  }

  override onInit({ GangId = 0, GangName = '', GangCode = '', OwnerHead = '' }: Reply<'S2C_RandomGang'>) {
    const { view } = this;
    this.own(CommonWindow.on(view.comWindow, LMgr.TN(JOIN), this));
    this.own(ComPlayerHeadIcon.on(view.headIR)).setIcon(getPlayerHeadUrl(OwnerHead));
    view.desStr_0.text = `[${GangCode}] ${GangName}`;
    this.captions({ desStr_1: INVITES, joinBtn: JOIN });
    view.joinBtn.onClick(() => UnionMgr.it().C2SGangApply(GangId), this);
  }
}
