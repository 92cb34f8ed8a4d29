// How the alliance's fights have ended, the latest first.
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { CMapData } from '#map/data/CMapData';
import { type GangMusterRecord, MapObjType } from '#protocol/index';
import { e } from '#types/events';
import { type UI_UnionFightListCell, UI_UnionFightListWnd } from '#ui/bindings/UnionRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

export class UnionFightListWnd extends UIWindow<UI_UnionFightListWnd> {
  static {
    this.register(UI_UnionFightListWnd, { title: 54133, is: ['membersOnly'] });
  }

  private showFights!: ShowRows<GangMusterRecord>;

  override onInit(): void {
    const { view } = this;
    this.captions({ des_0: 54145, des_1: 54146, des_2: 54147, txtNone: 'alliance.noFights' });
    view.hasAny.isOn = true;
    view.list.setVirtual();
    this.showFights = this.rowsOf(view.list, UnionFightListCell);
    UnionMgr.it().C2SMusterRecord();
  }

  protected override regEvent(): void {
    this.listen(e.e33036, (fights) => {
      this.view.hasAny.isOn = fights.length > 0;
      this.showFights(fights.toReversed());
    });
  }
}

const tag = (code: string): string => (code ? `[${code}]` : '');

class UnionFightListCell extends UIComponent<UI_UnionFightListCell> {
  private ours!: ComPlayerHeadIcon;
  private theirs!: ComPlayerHeadIcon;

  override onInit(): void {
    this.ours = this.own(ComPlayerHeadIcon.on(this.view.woFangHeadIR));
    this.theirs = this.own(ComPlayerHeadIcon.on(this.view.diFangHeadIR));
  }

  show({ Type, CId, SHead, SGang, SName, THead, TGang, TName, Win }: GangMusterRecord): void {
    const { view } = this;
    const isPlayer = Type === MapObjType.Player;
    const map = CMapData.it();
    this.ours.setIcon(getPlayerHeadUrl(SHead));
    this.theirs.setIcon(isPlayer ? getPlayerHeadUrl(THead) : map.getResURL(Type, CId));
    view.woFangDaiHaoStr.text = tag(SGang);
    view.woFangNameStr.text = SName;
    view.diFangDaiHaoStr.text = isPlayer ? tag(TGang) : '';
    view.diFangNameStr.text = isPlayer ? TName : map.getCfgTypeName(Type, CId);
    view.resultIconIR.resultType.selectedIndex = Win ? 0 : 1;
  }
}
