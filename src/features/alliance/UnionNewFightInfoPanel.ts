// One fight of the alliance with the armies of its own side, and what the player can do about it.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { tell } from '#data/tell';
import { checks } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import { recallMarch } from '#map/messages/recallMarch';
import { ArrowType, type GangMuster, type ItemPair, type MarchData } from '#protocol/index';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { ItemUseExtendType, MergeEventType } from '#types/cdef/index';
import { e } from '#types/events';
import { UI_UnionNewFightInfoPanel } from '#ui/bindings/UnionRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { FightCard } from './FightCard';
import { FightSeats, placesOf } from './FightSeats';
import { hasSetOff, isOurs, isOwnCity, sidesOf, sideTexts } from './fights';
import { UnionNewFightInfoCell } from './UnionNewFightInfoCell';

const ARMIES = 23043;
const GATHERED = 54206;
const TROOPS_FULL = 54204;
const MEMBERS_FULL = 21317;
const NO_TARGET = 21322;
const NO_STAMINA = 20627;
const ASK_DISBAND = 54139;

/** Pages of `ButtonModel`: what the player has to do with the fight. */
const enum Part {
  /**
   * No page of actions: there is no `Obj`, or the fight is neither his army's nor one he can join
   * or that hits his alliance.
   */
  None = 0,
  CanJoin = 1,
  /** He leads a rally that has set off, or waits in one. */
  Committed = 2,
  Leads = 3,
  /**
   * His army is still moving to a rally that hasn't set off.
   */
  OnTheWay = 4,
  /**
   * He is in the rally without leading it, and it has set off.
   */
  Marches = 5,
  OwnCity = 6,
  Ally = 7,
}

/**
 * Everything here follows from one `GangMuster`. `show` stores and draws it, and `renew` swaps it
 * for the fresh one after e33020. `ownMarch`, `leads` and `part` are worked out from it on each
 * read, so they can't lag behind a renewed fight.
 */
export class UnionNewFightInfoPanel extends UIWindow<UI_UnionNewFightInfoPanel> {
  static {
    this.register(UI_UnionNewFightInfoPanel, { title: 54135, is: ['membersOnly'] });
  }

  private fight!: GangMuster;
  private card!: FightCard;
  private otherSide!: FightSeats;
  private showMarches!: ShowRows<MarchData>;

  override onInit(fight: GangMuster): void {
    const { view } = this;
    this.captions({ btnAdd: 23044, btnReturn: 23045, btnDelete: 23046, btnAddSpeed: 23047, txtDesc: ARMIES });
    this.card = this.own(
      new FightCard(view, [
        [view.AtkType, view.atkImgLoader],
        [view.DefType, view.buildImgLoader],
      ]),
    );
    this.otherSide = this.own(
      new FightSeats({
        isEmpty: view.ShowDesc,
        seats: view.lstTop,
        leader: view.txtTopUser,
        nobody: view.txtTopDesc,
      }),
    );
    // Each row asks `mayCommand` when it is drawn, which reads `this.fight`; the fight must be
    // stored before rows are shown.
    this.showMarches = this.rowsOf(view.lstMarch, UnionNewFightInfoCell, (cell, march) =>
      cell.setData(this.fight.Obj?.Id ?? '', march, this.mayCommand(march)),
    );
    // The fight that was passed in is drawn first, so the window isn't empty while fresh data is
    // asked for.
    this.show(fight);
    UnionMgr.it().C2SMusterUpdate();
  }

  protected override regEvent(): void {
    const { btnAdd, btnReturn, btnDelete, btnAddSpeed } = this.view;
    this.listen(e.e33020, this.renew);
    this.listen(e.e33022, () => UnionMgr.it().C2SMusterUpdate());
    this.listen(e.e33023, (leader) => leader === this.fight.Obj?.LId && this.hiddenSelf());
    // `payAndDisband` hands the same `UNION_MUSTERDEL` to the purchase, so this closes the window
    // when disbanding went by way of buying.
    this.listen(e.e23006, (event) => event === MergeEventType.UNION_MUSTERDEL && this.hiddenSelf());
    btnAdd.onClick(this.join, this);
    // `ownMarch` is read at the click, not when the button is set up, because the fight may have
    // been renewed since.
    btnReturn.onClick(() => this.ownMarch && recallMarch(this.ownMarch.Id, () => this.hiddenSelf()), this);
    btnDelete.onClick(this.askDisband, this);
    btnAddSpeed.onClick(
      () => this.ownMarch && CGame.ui.showPanel('WorldAddSpeedItemPanel', 0, this.ownMarch.Id),
      this,
    );
  }

  /**
   * Finds the same fight in the new list by the id of the leading march. If it isn't there, or the
   * fight has no `Obj`, the window keeps what it shows.
   */
  private renew(): void {
    const { Obj } = this.fight;
    const fresh = Obj && App.F.getGangFigghtList().find((one) => one.Obj?.LId === Obj.LId);
    if (fresh) this.show(fresh);
  }

  private get ownMarch(): MarchData | undefined {
    return sidesOf(this.fight).own.find(({ UId }) => UId === App.P.getUserId());
  }

  /**
   * `LId` is the id of a march, not of a player, so it's compared with the id of his own army.
   */
  private get leads(): boolean {
    return this.ownMarch !== undefined && this.ownMarch.Id === this.fight.Obj?.LId;
  }

  /**
   * Sending others home is for the leader, as long as the rally gathers, and never applies to his
   * own army.
   */
  private mayCommand({ UId }: MarchData): boolean {
    return this.leads && !hasSetOff(this.fight) && UId !== App.P.getUserId();
  }

  private show(fight: GangMuster): void {
    const { view } = this;
    // First of all, since `part`, `leads` and the rows below read the stored fight and would
    // otherwise describe the one before.
    this.fight = fight;
    this.card.show(fight);
    this.otherSide.show(sideTexts(fight).other, placesOf(sidesOf(fight).other));
    view.txtTotalArms.text = fight.Obj ? LMgr.Targs(GATHERED, fight.Obj.Num, fight.Obj.MNum) : '';
    this.showMarches(sidesOf(fight).own);
    const part = this.part;
    const { leads } = this;
    view.ButtonModel.selectedIndex = part;
    view.btnAdd.visible = part === Part.CanJoin;
    view.btnDelete.visible = leads;
    // `Committed` covers two cases that `leads` tells apart: a member who waits in the rally may
    // go back, while the leader of a rally under way may speed it up.
    view.btnReturn.visible = !leads && (part === Part.Committed || part === Part.OnTheWay);
    view.btnAddSpeed.visible = part === Part.OnTheWay || (leads && part === Part.Committed);
  }

  /**
   * Asks for his own army first, then for the alliance of the rally, then for that of the target.
   * A member's moving army gives `OnTheWay`, the same army with `ArrowType.Stop` gives
   * `Committed`, and once the rally sets off both give `Marches`.
   */
  private get part(): Part {
    const { fight, ownMarch } = this;
    if (!fight.Obj) return Part.None;
    if (ownMarch) {
      if (this.leads) return hasSetOff(fight) ? Part.Committed : Part.Leads;
      if (hasSetOff(fight)) return Part.Marches;
      return ownMarch.Arrow === ArrowType.Stop ? Part.Committed : Part.OnTheWay;
    }
    // He has no army in it here, so a rally of his own side is open to him until it sets off.
    if (isOurs(fight)) return hasSetOff(fight) ? Part.None : Part.CanJoin;
    const isAlly = fight.Tar?.Gang?.Id === App.P.getGangId();
    return !isAlly ? Part.None : isOwnCity(fight) ? Part.OwnCity : Part.Ally;
  }

  // ---- actions -----------------------------------------------------------------------------------------------------

  private join(): void {
    // The checks go from the limits of the rally to those of the player, and the first that fails
    // ends the attempt. `XNum` limits the armies: with 5 of them there and `XNum` 5 he is turned
    // away, while 0 sets no limit.
    const { Obj, Tar } = this.fight;
    if (!Obj) return;
    if (Obj.Num >= Obj.MNum) tell(TROOPS_FULL);
    else if (Obj.XNum > 0 && sidesOf(this.fight).own.length >= Obj.XNum) tell(MEMBERS_FULL);
    else if (!Tar) tell(NO_TARGET);
    else if (!checks.hasTroops() || !checks.hasSlot()) return;
    else if (!App.U.getIsCanBattle(Tar.Type, Tar.CId, true)) {
      // Besides the message he gets the window with items for stamina; joining takes another press
      // afterwards.
      tell(NO_STAMINA);
      CGame.ui.showPanel('CommonItemUseExtendPanel', ItemUseExtendType.STRENGTH);
    } else if (checks.mayFight())
      CGame.ui.showPanel('FightNewPlanWnd', ConstFightOpenType.Type_12_JoinArmyGroup, this.fight);
  }

  /** Once it has set off it costs something, also when that happens while the player is asked. */
  private askDisband(): void {
    const question = LMgr.TN(ASK_DISBAND);
    const [cost] = Global.it().getGangMusterDelCost();
    // The state is looked up again when he answers, because `renew` may have replaced the fight
    // meanwhile. If the rally has set off by then, `askDisband` starts over and reaches the
    // question with the price.
    if (!hasSetOff(this.fight))
      CommonTip.it().ask(question, () => (hasSetOff(this.fight) ? this.askDisband() : this.disband()));
    else if (cost) CommonTip.showItemTip(question, ...cost, undefined, () => this.payAndDisband(cost));
  }

  /**
   * With enough of the item the rally is disbanded straight away: holding 3 with an amount of 3 is
   * enough, holding 2 leads to the purchase.
   */
  private payAndDisband([item, amount]: Readonly<ItemPair>): void {
    if (App.U.getTotalAmount(item) >= amount) {
      this.disband();
      return;
    }
    // The purchase takes no rally as an argument, so its id is left here before the call.
    CMapData.it().curActionMarchID = this.fight.Obj?.Id ?? '';
    App.U.speedyBuyByUse(item, amount, MergeEventType.UNION_MUSTERDEL, TipType.TIP_TYPE_2);
  }

  /**
   * Closes the window right after sending, without waiting for an answer.
   */
  private disband(): void {
    UnionMgr.it().C2SMusterDel(this.fight.Obj?.Id ?? '');
    this.hiddenSelf();
  }
}
