// Plans every battle and march: who goes, who leads, and whether it's enough.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { SoundControl } from '#core/sound/SoundControl';
import { FightData, TroopOrder } from '#data/battle/FightData';
import { FightMgr } from '#data/battle/FightMgr';
import { GlobalData } from '#data/player/GlobalData';
import { FunOpen } from '#data/progress/FunOpen';
import { now } from '#engine/index';
import { CMapData } from '#map/data/CMapData';
import { type BattleInfo, BuildType, PlanFor } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_FightNewPlanWnd } from '#ui/bindings/FightNewRes';
import { CommonFullScreenWnd } from '#ui/common/CommonFullScreenWnd';
import { CommonTip } from '#ui/common/CommonTip';
import { CPlayerTalentIcon } from '#ui/common/CPlayerTalentIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { FightNewArmyInfo } from './FightNewArmyInfo';
import { FightNewPlanArmyCell } from './FightNewPlanArmyCell';
import { Leaders } from './Leaders';
import { type Enemies, type PlanKind, planKinds, strengthOf } from './planKinds';
import { MOST_KINDS, type TroopRow, Troops } from './Troops';
import { FightNewPlanTeamCell } from './teamCells';

const TO_BATTLE = 20916;
const MARCH_TIME = 20915;
const POWER = 20920;
const NO_TROOPS = 21316;
const NOBODY_CHOSEN = 10207;
const TOO_MANY = 21403;
const STRONGER_ENEMY = 54314;
const HERO_IS_OUT = 20938;
const SHORT_OF_TROOPS = 21281;

/** By page of `BattleView`. */
const HINTS = [0, 54707, 54708, 54709];
const ORDERS = { [TroopOrder.Count]: 20917, [TroopOrder.Level]: 20918, [TroopOrder.Speed]: 20919 };
/** By page of `ResType`: what can be carried home. */
const LOAD = 54703;
/** A second tap within this time counts for nothing, ms. */
const TAP_PAUSE = 1000;
const MOST_TEAMS = 7;

/** Pages of `BattleView`. */
const enum Odds {
  Unknown = 0,
  Good = 1,
  Bad = 2,
  Even = 3,
}

/** The fight is even between a quarter more of theirs and twice as much of ours. */
function oddsOf(own: number, enemy: number): Odds {
  if (own <= 0 || enemy <= 0) return Odds.Unknown;
  if (own > 2 * enemy) return Odds.Good;
  return enemy > 1.25 * own ? Odds.Bad : Odds.Even;
}

export class FightNewPlanWnd extends UIWindow<UI_FightNewPlanWnd> {
  static {
    register('FightNewPlanWnd', this);
  }

  private leaders!: Leaders;
  private talent!: CPlayerTalentIcon;
  private kind: Kind = Kind.Type_0_Report;
  private plan: PlanKind<unknown> = { title: 0, send: () => true };
  private target: unknown = null;
  private more: unknown;
  private readonly troops = new Troops();
  private enemies: Enemies = [];
  private wanted = new Map<number, number>();
  private order = TroopOrder.Level;
  private team = -1;
  private talents = -1;
  private lastTap = Number.NEGATIVE_INFINITY;

  constructor() {
    super(UI_FightNewPlanWnd);
  }

  override onInit(kind: Kind = Kind.Type_0_Report, target: unknown = null, more?: unknown): void {
    const { view } = this;
    this.kind = kind;
    this.target = target;
    this.more = more;
    this.plan = (planKinds[kind] as PlanKind<unknown> | undefined) ?? this.plan;
    this.order = FightData.it().defaultSortType;
    this.own(CommonFullScreenWnd.on(view.comBg, LMgr.TN(this.plan.title), this));
    this.leaders = this.own(Leaders.on(view.heroGroup, kind, () => this.onLeadersChanged()));
    this.talent = this.own(CPlayerTalentIcon.on(view.btnTalent));
    this.enemies = this.plan.enemies?.(target, more) ?? [];
    this.list(view.lstArms, FightNewPlanArmyCell, this.drawTroops, (row: TroopRow, count: number) =>
      this.choose(row, count),
    );
    this.list(view.lstTeams, FightNewPlanTeamCell, this.drawTeam);
    this.showTexts();
    SoundControl.playBgm(SoundControl.music_fight);
  }

  private showTexts(): void {
    const { view } = this;
    const texts = [
      [view.desStr_0, 54696],
      [view.desStr_1, 54702],
      [view.desStr_2, 54706],
      [view.txtBuffInfo, 54699],
      [view.txtBuffInfo_2, 54701],
      [view.txtWeightTitle, LOAD],
    ] as const;
    for (const [field, id] of texts) field.text = LMgr.TN(id);
    const buttons = [
      [view.btnAuto, 54715],
      [view.btnCancelAll, 54716],
      [view.btnTeamSet, 21896],
      [view.btnUseSkill, 54695],
      [view.btnBattle, this.plan.button ?? TO_BATTLE],
      [view.comSelectInfo.btnCount, ORDERS[TroopOrder.Count]],
      [view.comSelectInfo.btnLevel, ORDERS[TroopOrder.Level]],
      [view.comSelectInfo.btnSpeed, ORDERS[TroopOrder.Speed]],
    ] as const;
    for (const [button, id] of buttons) button.title = LMgr.TN(id);
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnBattle.onClick(this.onBattle, this);
    view.btnAuto.onClick(() => this.change(() => this.troops.fill()), this);
    view.btnCancelAll.onClick(() => this.change(() => this.troops.clear()), this);
    view.btnTeamSet.onClick(() => CGame.ui.showPanelByName('FightHallWnd', [1]), this);
    view.btnUseSkill.onClick(() => CGame.ui.showPanelByName('PlayerSkillListPanel'), this);
    view.lstTeams.onRowClick((_, place) => this.takeTeam(place), this);
    view.btnSelect.onClick(() => this.showOrders(true), this);
    view.comSelectInfo.sprMask.onClick(() => this.showOrders(false), this);
    view.comSelectInfo.btnCount.onClick(() => this.sort(TroopOrder.Count), this);
    view.comSelectInfo.btnLevel.onClick(() => this.sort(TroopOrder.Level), this);
    view.comSelectInfo.btnSpeed.onClick(() => this.sort(TroopOrder.Speed), this);
    this.listen(e.e26001, this.refresh);
    this.listen(e.e20035, this.showMarchTime);
    this.listen(e.e26003, (slot, hero) => this.leaders.setHero(slot - 1, hero));
    this.listen(e.e29005, (beast) => this.leaders.setBeast(beast));
    this.listen(e.e15004, this.showTalents);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    const kept = this.keptLineUp();
    const heroes = kept
      ? (kept.Hero ?? []).map(({ CId }) => CId)
      : App.P.getHeroData().getPlanHeros(this.kind);
    this.want(kept);
    this.leaders.begin(heroes, kept?.GodId ?? 0);
    this.showPages();
    this.refresh();
    this.askCapacity();
    if (this.troops.rows.length === 0) this.tellNobodyIsHere();
  }

  private keptLineUp(): BattleInfo | null {
    if (this.kind !== Kind.TYPE_26_BattleTeamEdit) return null;
    return App.P.getWarHall().getTeamInfoById(Number(this.target))?.Info ?? { GodId: 0 };
  }

  private want(lineUp: BattleInfo | null | undefined): void {
    this.wanted = new Map((lineUp?.Plan ?? []).map(({ CId, Num }) => [CId, Num]));
  }

  private tellNobodyIsHere(): void {
    CommonTip.showTip({ text: LMgr.TN(NO_TROOPS) });
  }

  // ---- what is shown -------------------------------------------------------------------------------------------------

  /** What the player has learnt decides how much there is to plan. */
  private showPages(): void {
    const { view } = this;
    const isOpen = (feature: FunOpenType): boolean => FunOpen.it().IsFunOpen(feature);
    const [heroes, talents] = [isOpen(FunOpenType.TYPE_1003), isOpen(FunOpenType.TYPE_1025)];
    view.ViewModel.selectedIndex = heroes ? (talents ? 3 : 1) : talents ? 7 : 0;
    const hasHall = CMapData.it().IsUnlockBuildByType(BuildType.WarHall);
    const teams = hasHall ? App.P.getWarHall().getAllCompleteTeams().length : 0;
    const isTeam = this.kind === Kind.TYPE_26_BattleTeamEdit;
    view.TeamModel.selectedIndex = isTeam ? 2 : teams === 0 ? 3 : teams > MOST_TEAMS ? 1 : 0;
    view.lstTeams.itemCount = Math.min(MOST_TEAMS, teams);
    this.showTalents();
  }

  private showTalents(): void {
    const tree = App.P.getPlayerSkillData().getDefaultTalentInfo();
    this.talents = tree?.talentIndex ?? -1;
    if (tree) this.talent.setData(tree.talentIndex, true, tree.viewType, tree.talentName);
    else this.talent.clean();
  }

  private drawTeam(cell: FightNewPlanTeamCell, place: number): void {
    const team = App.P.getWarHall().getAllCompleteTeams()[place];
    if (team) cell.setData(place, team.CId);
    cell.isSelected = place === this.team;
  }

  /** Troops or their number have changed. */
  private refresh(): void {
    const { troops, view } = this;
    troops.capacity = this.plan.capacity?.(this.target) ?? FightData.it().getPlanNum();
    troops.offer(this.available(), this.order, this.wanted);
    this.wanted.clear();
    view.btnSelect.title = LMgr.TN(ORDERS[this.order]);
    this.showCounts();
  }

  private available(): FightNewArmyInfo[] {
    const waiting = CMapData.it().getStandArms();
    return Object.entries(waiting).map(([id, count]) => new FightNewArmyInfo(Number(id), count));
  }

  private drawTroops(cell: FightNewPlanArmyCell, index: number): void {
    const row = this.troops.rows[index];
    if (!row) return;
    cell.viewName = `ArmyCell_${index}`;
    cell.show(row, this.troops.mostOf(row), this.standingOf(row));
  }

  /** 1: beats the enemy's only kind of troops, 2: is beaten by it. */
  private standingOf({ info }: TroopRow): number {
    const kinds = new Set(this.enemies.map(([id = 0]) => new FightNewArmyInfo(id, 0).armyType));
    const [enemy] = kinds;
    if (kinds.size !== 1 || enemy === undefined || enemy === info.armyType) return 0;
    return App.U.armyKeZhiData(info.armyType, enemy).keZhiState ? 1 : 2;
  }

  private showCounts(): void {
    const { view, troops } = this;
    view.lstArms.itemCount = troops.rows.length;
    view.txtArms.text = `${troops.used}/${troops.capacity}`;
    view.txtArmType.text = `${troops.chosen.length}/${MOST_KINDS}`;
    view.txtWeight.text = CMath.numToString(troops.sum(({ weight }) => weight));
    view.SelectType.selectedIndex = troops.used > 0 ? 1 : 0;
    const power = this.power;
    view.txtFight.text = LMgr.Targs(POWER, CMath.numToString(power));
    const odds = oddsOf(power, strengthOf(this.enemies).power);
    view.BattleView.selectedIndex = odds;
    const hint = HINTS[odds];
    view.desStr_3.text = hint ? LMgr.TN(hint) : '';
  }

  /** Leaders count by how full the march is. */
  private get power(): number {
    const { troops } = this;
    if (troops.capacity <= 0) return 0;
    const own = troops.sum(({ power }) => power);
    return Math.floor(own + this.leaders.power * Math.min(1, troops.used / troops.capacity));
  }

  private showMarchTime(seconds: number): void {
    if (!this.plan.goal || seconds <= 0) return;
    this.view.btnBattle.title = LMgr.Targs(MARCH_TIME, CGame.time.formatSec(seconds));
  }

  // ---- what the player does ------------------------------------------------------------------------------------------

  private choose(row: TroopRow, count: number): void {
    this.change(() => this.troops.choose(row, count));
  }

  private change(change: () => void): void {
    change();
    this.showCounts();
  }

  private onLeadersChanged(): void {
    this.askCapacity();
    this.showCounts();
  }

  private askCapacity(): void {
    const { heroes, beast } = this.leaders;
    const goal = this.plan.goal?.(this.target) ?? { X: -1, Y: -1 };
    FightMgr.it().sendPlanNum([...heroes], beast, goal, PlanFor.Window);
  }

  private showOrders(shown: boolean): void {
    this.view.comSelectInfo.SelectType.selectedIndex = this.order;
    this.view.ShowSelect.selectedIndex = shown ? 1 : 0;
  }

  private sort(order: TroopOrder): void {
    this.order = FightData.it().defaultSortType = order;
    this.showOrders(false);
    this.refresh();
  }

  /** A kept team comes as far as its heroes and troops are here. */
  private takeTeam(place: number): void {
    const team = App.P.getWarHall().getAllCompleteTeams()[place];
    if (!team?.Info) return;
    this.team = place;
    const heroes = App.P.getHeroData();
    const free = (team.Info.Hero ?? []).map(({ CId }) => (heroes.getDataByID(CId)?.IsFree(false) ? CId : 0));
    this.troops.clear();
    this.want(team.Info);
    const isShort = [...this.wanted].some(([id, count]) => count > CMapData.it().getArmyFreeAmount(id));
    if (isShort) CommonTip.showLabelTip(LMgr.TN(SHORT_OF_TROOPS));
    this.leaders.begin(free, team.Info.GodId);
    this.refresh();
    this.askCapacity();
    this.view.lstTeams.refresh();
  }

  // ---- to battle -----------------------------------------------------------------------------------------------------

  private onBattle(): void {
    const { troops } = this;
    if (troops.rows.length === 0) {
      this.tellNobodyIsHere();
      return;
    }
    if (now() - this.lastTap < TAP_PAUSE) return;
    this.lastTap = now();
    if (troops.used === 0) CommonTip.showLabelTip(LMgr.TN(NOBODY_CHOSEN));
    else if (troops.used > troops.capacity) CommonTip.showLabelTip(LMgr.TN(TOO_MANY));
    else this.confirmOdds(() => this.confirmHeroes(() => this.send()));
  }

  private confirmOdds(then: () => void): void {
    const isBad = this.view.BattleView.selectedIndex === Odds.Bad;
    if (!isBad || !GlobalData.IsAskPVPBattle) then();
    else this.confirm(STRONGER_ENEMY, then);
  }

  private confirmHeroes(then: () => void): void {
    const heroes = App.P.getHeroData();
    const isOut = this.leaders.heroes.some((id) => heroes.getDataByID(id)?.IsFree() === false);
    if (!isOut || this.plan.plansOnly) then();
    else this.confirm(HERO_IS_OUT, then);
  }

  private confirm(text: number, then: () => void): void {
    CommonTip.it().ask(LMgr.TN(text), then);
  }

  private send(): void {
    const { heroes, beast } = this.leaders;
    const info: BattleInfo = {
      Hero: heroes.map((CId) => ({ CId })),
      Plan: this.troops.toPlan(),
      GodId: beast,
    };
    const planned = { info, power: this.power, talents: this.talents, name: '', rentedHero: '' };
    if (this.plan.send(planned, this.target, this.more)) this.hiddenSelf();
  }

  protected override onDestroyChildren(): void {
    const isBattle = CGame.ui.isVisible('FightPVEWnd' as never);
    if (!isBattle) SoundControl.playBgm(SoundControl.music_default);
  }
}
