// Donations to a fortress or warehouse of the alliance, for cash or gold.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LEVEL, NOT_ENOUGH } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import { type ItemPair, MapObjType } from '#protocol/index';
import { e } from '#types/events';
import { UI_UnionDonationWnd } from '#ui/bindings/UnionRes';
import { UIWindow } from '#ui/framework/UIWindow';

const enum Kind {
  Fortress = 0,
  Warehouse = 1,
}

const AREA = 54125;
const LEFT = 30115;
const NO_GOLD_LEFT = 54126;
const GAINS = 'alliance.gains';

export class UnionDonationWnd extends UIWindow<UI_UnionDonationWnd> {
  static {
    this.register(UI_UnionDonationWnd, { is: ['membersOnly'] });
  }

  private building = 0;
  private kind = Kind.Fortress;

  override onInit(building: number, kind = Kind.Fortress): void {
    const { view } = this;
    this.building = Number(building);
    this.kind = Number(kind);
    const row = csvMgr.getDataById('GangBuild', this.building);
    this.frame.setTitle(row ? LMgr.TC(row.Name) : '');
    this.captions({ desStr_0: 54124, donationBtn: 30105, donationBtn_2: 30105 });
    view.lvStr.text = LMgr.Targs(LEVEL, 1);
    const side = Global.it().getGangLandRange();
    view.hasArea.isOn = this.kind === Kind.Fortress;
    view.areaStr.text = LMgr.Targs(AREA, `${side}*${side}`);
    this.refresh();
  }

  protected override regEvent(): void {
    const { donationBtn, donationBtn_2 } = this.view;
    this.listen(e.e33013, this.refresh);
    this.listen(e.e33015, this.refresh);
    donationBtn.onClick(() => this.give(1), this);
    donationBtn_2.onClick(() => this.give(2), this);
  }

  /** What both kinds have under names of their own. */
  private get terms() {
    const limits = Global.it();
    const info = App.P.getGangInfo();
    return this.kind === Kind.Fortress
      ? {
          cash: limits.getGangLandCashGive(),
          gold: limits.getGangLandGoldGive(),
          goldADay: limits.getGangLandGoldNum(),
          gains: limits.getGangLandGiveNum(),
          cashGiven: info?.LandCashNum ?? 0,
          goldGiven: info?.LandGoldNum ?? 0,
          list: App.F.getMyGangLandInfo().List,
          type: MapObjType.GangLand,
        }
      : {
          cash: limits.getGangBagCashGive(),
          gold: limits.getGangBagGoldGive(),
          goldADay: limits.getGangBagGoldNum(),
          gains: limits.getGangBagGiveNum(),
          cashGiven: info?.BagCashNum ?? 0,
          goldGiven: info?.BagGoldNum ?? 0,
          list: App.F.getMyGangBagInfo().List,
          type: MapObjType.GangBag,
        };
  }

  private get costs(): readonly [cash: Readonly<ItemPair>, gold: Readonly<ItemPair>] {
    const { cash, gold, cashGiven } = this.terms;
    return [cash[cashGiven] ?? cash.at(-1) ?? [0, 0], gold[0] ?? [0, 0]];
  }

  private get goldLeft(): number {
    return Math.max(0, this.terms.goldADay - this.terms.goldGiven);
  }

  private refresh(): void {
    const { view } = this;
    const { list = {}, type, gains } = this.terms;
    const site = Object.values(list).find(({ CId }) => CId === this.building);
    const needed = csvMgr.getDataById('GangBuild', this.building)?.BuildValue ?? 0;
    view.loadBuildIcon.url = CMapData.it().getResURL(type, this.building);
    const points = site?.Exp ?? 0;
    Object.assign(view.probar, { min: 0, max: Math.max(1, needed), value: points });
    view.probar.titleStr.text = `${CMath.numToString(points)}/${CMath.numToString(needed)}`;
    view.getValue.text = LMgr.Targs(GAINS, gains);
    view.numStr.text = LMgr.TN(LEFT) + this.goldLeft;
    const places = [
      [view.loadExpIcon, view.txtCash],
      [view.loadExpIcon_1, view.txtGold],
    ] as const;
    for (const [i, [icon, amount]] of places.entries()) {
      const [item, count] = this.costs[i] ?? [0, 0];
      icon.url = csvMgr.getDataById('Item', item)?.Icon ?? '';
      amount.text = CMath.numToString(count);
    }
    view.donationBtn.enabled = view.donationBtn_2.enabled = site !== undefined && points < needed;
  }

  private give(way: 1 | 2): void {
    const [item, amount] = this.costs[way - 1] ?? [0, 0];
    if (way === 2 && this.goldLeft === 0) tell(NO_GOLD_LEFT);
    else if (App.U.getTotalAmount(item) < amount) tell(NOT_ENOUGH, getItemName(item));
    else if (this.kind === Kind.Fortress) UnionMgr.it().C2SGangLandGive(this.building, way);
    else UnionMgr.it().C2SGangBagGive(this.building, way);
  }
}
