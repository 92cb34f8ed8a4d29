// Sends a red packet of the bag to the alliance, with a wish.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';
import { UnionBuyRedBagMgr } from '#data/redPackets/UnionBuyRedBagMgr';
import { UI_UnionSendRedBagWnd } from '#ui/bindings/UnionRedBagRes';
import { placeholder } from '#ui/common/controls/placeholder';
import { UIWindow } from '#ui/framework/UIWindow';

const SHARES = 52915;

export class UnionSendRedBagWnd extends UIWindow<UI_UnionSendRedBagWnd> {
  static {
    this.register(UI_UnionSendRedBagWnd, {
      closedBy: ['bgMask', 'closeBtn'],
      layer: 'TweenLayer',
      is: ['membersOnly'],
    });
  }

  private row!: Row<'GangRed'>;

  override onInit(row: Row<'GangRed'>): void {
    const { view } = this;
    this.row = row;
    view.loadIcon.url = `unionRedBagTitle_${row.Id}_png`;
    this.captions({ desStr: 52914, desStr_3: 52916, desStr_4: 30071, sendPrompt: 23142, sendBtn: 52917 });
    view.getValueStr.text = row.Num;
    view.desStr_2.text = LMgr.Targs(SHARES, Global.it().getGangRedBagNum());
    placeholder(view.sendDesStr, view.ShowPrompt);
  }

  protected override regEvent(): void {
    const { sendBtn } = this.view;
    sendBtn.onClick(this.send, this);
  }

  private send(): void {
    const packet = App.B.getBagItemDataByItemID(this.row.ItemId);
    const text = this.view.sendDesStr.text.trim() || LMgr.TC(this.row.SendDes);
    if (packet) UnionBuyRedBagMgr.it().C2SGSRedBag(packet.id, Global.it().getGangRedBagNum(), text);
  }
}
