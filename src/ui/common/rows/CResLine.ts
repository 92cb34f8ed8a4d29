// What an upgrade needs: an amount of a resource, a building or a research of a level. Its button leads to what is missing.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { GO, NOT_IN_WAR } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { cashForPart } from '#data/city/cash';
import { itemInfo } from '#data/items/itemInfo';
import { tell } from '#data/tell';
import { BuildType, Item_Type, TokenType, WXShareType } from '#protocol/index';
import type { EasyBuyData } from '#types/records';
import { GiftShopPage } from '#types/shops';
import type { UI_ComResLine } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIComponent } from '#ui/framework/UIComponent';

const MORE = 54689;
const PALACE = 20853;
const BUILDING = 20854;
const RESEARCH = 20855;

/** Pages of `Flag`. */
const enum State {
  Missing = 0,
  Enough = 1,
  /** Missing, and there is no way to it. */
  Waiting = 2,
  GoThere = 3,
}

const BUTTONS: Partial<Record<State, TextKey>> = { [State.Missing]: MORE, [State.GoThere]: GO };

/** What the upgrade is, and the place of the resource among its costs. */
export interface Cost {
  kind: EasyBuyData['type'];
  index: number;
  cfgId: number;
  itemId: number;
  needed: number;
  /** In cash, for all of it. */
  price: number;
}

export class CResLine extends UIComponent<UI_ComResLine> {
  static {
    register('CResLine', this);
  }

  private drawAgain: () => void = () => {};
  private onJump: () => void = () => {};

  protected override regEvent(): void {
    this.view.btnJump.onClick(this.jump, this);
  }

  /** The owner calls it when something has changed. */
  syncInfo(): void {
    this.drawAgain();
  }

  private show(draw: () => void, onJump: () => void): void {
    this.drawAgain = draw;
    this.onJump = onJump;
    draw();
  }

  private jump(): void {
    if (App.CS?.InCSMap) tell(NOT_IN_WAR);
    else this.onJump();
  }

  private showState(state: State): void {
    const text = BUTTONS[state];
    this.view.Flag.selectedIndex = state;
    this.view.btnJump.title = LMgr.TN(text);
  }

  /** Its button leads to what is missing. */
  get leadsOn(): boolean {
    return [State.Missing, State.GoThere].includes(this.view.Flag.selectedIndex);
  }

  private showBar(has: number, needed: number): void {
    this.view.bar.max = needed;
    this.view.bar.value = Math.min(has, needed);
  }

  // ---- resources ---------------------------------------------------------------------------------------------------

  setData(cost: Cost): void {
    this.view.ResModel.isOn = false;
    App.U.setCommonCostInfo(this.view.iconCost, cost.itemId);
    this.show(
      () => this.drawCost(cost),
      () => getMore(cost.itemId, cost.needed, () => offerOf(cost)),
    );
  }

  private drawCost({ itemId, needed }: Cost): void {
    const owned = App.U.getTotalAmount(itemId);
    this.showBar(owned, needed);
    this.view.txtInfo.text = `${CMath.numToString(owned)}/${CMath.numToString(needed)}`;
    this.showState(owned < needed ? State.Missing : State.Enough);
  }

  // ---- buildings and research ----------------------------------------------------------------------------------------

  /** `onJump` leads to the building. */
  setBuildData(type: BuildType, level: number, onJump: () => void = () => {}): void {
    this.view.ResModel.isOn = true;
    this.view.imgLoader.url = `LimitBuildIcon_${type}`;
    this.show(() => this.drawBuilding(type, level), onJump);
  }

  private drawBuilding(type: BuildType, level: number): void {
    const row = csvMgr.getDataBy('Build', { Type: type, Level: level });
    if (!row) return;
    const current = App.M?.getMaxLevelBuildUnitByType(type)?.level ?? 0;
    const isPalace = type === BuildType.MainCity;
    this.view.txtInfo.text = isPalace
      ? LMgr.Targs(PALACE, level, current, level)
      : LMgr.Targs(BUILDING, level, LMgr.TC(row.Name), current, level);
    this.showBar(current, level);
    const missing = row.LvType === 1 ? State.GoThere : State.Waiting;
    this.showState(current >= level ? State.Enough : missing);
  }

  setCollectData(researchId: number, onJump: () => void = () => {}): void {
    this.view.ResModel.isOn = true;
    this.show(() => this.drawResearch(researchId), onJump);
  }

  private drawResearch(id: number): void {
    const row = csvMgr.getDataById('College', id);
    if (!row) return;
    const [level, current] = [row.Level, App.C.getConfigByType(row.Type)?.Level ?? 0];
    this.view.imgLoader.url = row.Icon;
    this.view.txtInfo.text = LMgr.Targs(RESEARCH, LMgr.TC(row.Name), level, current, level);
    this.showBar(current, level);
    this.showState(current >= level ? State.Enough : State.GoThere);
  }
}

/** A share may earn the resource, cash is sold in the shop; all else is told where it can be had. */
export function getMore(itemId: number, needed: number, offer?: () => EasyBuyData | null): void {
  const item = itemInfo(itemId);
  if (!item) return;
  if (item.type === Item_Type.Token) {
    if (App.U.getResTokenType(item.itemType) && App.U.isShowShareResTip([itemId], WXShareType._8)) return;
    if (item.itemType === TokenType.Cash) {
      // Where it isn't sold, that is said.
      if (ChannelMgr.it().hidesPayment()) App.U.gotoShopUI();
      else CGame.ui.showPanel('GiftShopWnd', GiftShopPage.PAGE_EMONEY);
      return;
    }
  }
  CGame.ui.showPanel('CommonAccessPanel', itemId, needed, offer);
}

/** Cash for what is missing: its share of the whole price. */
function offerOf({ kind, index, cfgId, itemId, needed, price }: Cost): EasyBuyData | null {
  const missing = Math.max(0, needed - App.U.getTotalAmount(itemId));
  const eMoney = price > 0 ? cashForPart(missing, needed, price) : 0;
  return eMoney > 0 ? { type: kind, cfgID: cfgId, index, num: missing, eMoney } : null;
}
