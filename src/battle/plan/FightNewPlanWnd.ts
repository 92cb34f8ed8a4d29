// Plans every battle and march: who goes, who leads, and whether it's enough.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FAILED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { nameOf } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { SoundControl } from '#core/sound/SoundControl';
import { TroopOrder } from '#data/battle/FightData';
import { GlobalData } from '#data/player/GlobalData';
import { PlayerMgr } from '#data/player/PlayerMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { endDoubleTap, now } from '#engine/index';
import { CMapData } from '#map/data/CMapData';
import { CollectType, type SetTeamObj } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { ButtonColor, HelpForm } from '#types/cdef/screens';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_FightNewPlanWnd } from '#ui/bindings/FightNewRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip } from '#ui/common/CommonTip';
import { UIWindow, type WindowArgs } from '#ui/framework/UIWindow';
import { BattleMgr } from '../BattleMgr';
import { Odds } from './estimate';
import { FightNewPlanArmyCell } from './FightNewPlanArmyCell';
import { Leaders } from './Leaders';
import { MOST_KINDS, type TroopRow } from './lineUp';
import { NO_ROOM, Planning, STRONGER_ENEMY } from './Planning';
import { roomIn } from './planKinds';
import { SavedTeams } from './SavedTeams';
import { Talents } from './Talents';
import { FightNewPlayerSkillIcon } from './teamCells';

const TO_BATTLE = 20916;
const MARCH_TIME = 20915;
const POWER = 20920;
const NO_TROOPS = 21316;
const SHORT_OF_TROOPS = 21281;
const GIVE_UP_CAPTURE = 21382;
const RENAMED = 21271;
const TEAM_NUMBER = 21264;
const TEAM = 54697;
const RENAME = 'plan.rename';
const RULES_OF_CAPTURE = 10038;

/** By page of `BattleView`. */
const HINTS = [0, 54707, 54708, 54709, 54711, 54712, 54713, 54714] as const;
const ORDERS = { [TroopOrder.Count]: 20917, [TroopOrder.Level]: 20918, [TroopOrder.Speed]: 20919 } as const;
/** By page of `ResType`: what can be carried home, what of a field, and the expedition's troops that are left. */
const LOADS = [54703, 54704, 54705] as const;
/** Pages of the icon of a cost. */
const RESOURCES: { readonly [Type in CollectType]?: number } = {
  [CollectType.Food]: 3,
  [CollectType.Wood]: 4,
  [CollectType.Iron]: 5,
  [CollectType.Gold]: 1,
};
/** A second tap within this time counts for nothing, ms. */
const TAP_PAUSE = 1000;
/** Page of `TeamModel`. */
const EDITING = 2;
const TOO_MANY = 0xc8402b;
/** They ask for the same heroes and beasts, and may lie over each other. */
const PLANNERS = ['FightNewPlanWnd', 'FightTeamPlanWnd', 'FightHallWnd'];

export class FightNewPlanWnd extends UIWindow<UI_FightNewPlanWnd> {
  static {
    this.register(UI_FightNewPlanWnd, { coversMap: true });
  }

  private planning!: Planning;
  private leaders!: Leaders;
  private talents!: Talents;
  private teams!: SavedTeams;
  private teamName = '';
  private textColor = 0;
  private lastTap = Number.NEGATIVE_INFINITY;
  /** Off they go as soon as it's known how many can, if the player still waits for it. */
  private isEager = false;

  override onInit(kind: Kind = Kind.Type_0_Report, target: unknown = null, more?: unknown): void {
    const { view } = this;
    this.leaders = this.own(Leaders.on(view.heroGroup, kind, () => this.onLeadersChanged()));
    this.planning = new Planning(kind, target, more, this.leaders);
    const { title, rules } = this.planning;
    this.frame.setTitle(LMgr.TN(title));
    if (kind === Kind.TYPE_38_CaptureSet) this.frame.setCloseFunction(this.letGo, this);
    this.talents = this.own(new Talents(view.btnTalent, rules.isTeam ? this.team : null));
    this.teams = this.own(new SavedTeams(view, (team) => this.takeTeam(team)));
    this.list(view.lstArms, FightNewPlanArmyCell, this.drawTroops, (row: TroopRow, count: number) =>
      this.change(() => this.planning.choose(row, count)),
    );
    this.list(view.lstSkills, FightNewPlayerSkillIcon, (icon, index) =>
      icon.setData(App.P.getPlayerSkillData().getRunSkills()[index]?.collegeID ?? 0),
    );
    this.textColor = view.txtArms.color;
    view.ShowRule.isOn = kind === Kind.TYPE_38_CaptureSet || kind === Kind.TYPE_39_CaptureChange;
    this.showTexts();
    SoundControl.playBgm(SoundControl.music_fight);
  }

  /** Row of table SetTeam. */
  get team(): number {
    return Number(this.planning.target ?? 0);
  }

  private showTexts(): void {
    const { view } = this;
    const texts = [
      [view.desStr_1, 54702],
      [view.desStr_2, 54706],
      [view.txtBuffInfo, 54699],
      [view.txtBuffInfo_2, 54701],
    ] as const;
    for (const [field, id] of texts) field.text = LMgr.TN(id);
    const buttons = [
      [view.btnAuto, 54715],
      [view.btnCancelAll, 54716],
      [view.btnTeamSet, 21896],
      [view.btnUseSkill, 54695],
      [view.btnBattle, this.planning.rules.button ?? TO_BATTLE],
      [view.comSelectInfo.btnCount, ORDERS[TroopOrder.Count]],
      [view.comSelectInfo.btnLevel, ORDERS[TroopOrder.Level]],
      [view.comSelectInfo.btnSpeed, ORDERS[TroopOrder.Speed]],
    ] as const;
    for (const [button, id] of buttons) button.title = LMgr.TN(id);
    view.btnEdit.title = LMgr.TN(RENAME);
  }

  protected override regEvent(): void {
    const { view } = this;
    const { btnCount, btnLevel, btnSpeed, sprMask } = view.comSelectInfo;
    view.btnBattle.onClick(this.onBattle, this);
    view.btnAuto.onClick(() => this.changeAll(() => this.planning.fill()), this);
    view.btnCancelAll.onClick(() => this.changeAll(() => this.planning.clear()), this);
    view.btnTeamSet.onClick(() => CGame.ui.showPanel('FightHallWnd', 1), this);
    view.btnUseSkill.onClick(() => CGame.ui.showPanel('PlayerSkillListPanel'), this);
    view.btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES_OF_CAPTURE), this);
    view.btnEdit.onClick(() => CGame.ui.showPanel('FightTeamReNamePanel', this.team, this.teamName), this);
    view.btnSelect.onClick(() => this.showOrders(true), this);
    sprMask.onClick(() => this.showOrders(false), this);
    btnCount.onClick(() => this.sort(TroopOrder.Count), this);
    btnLevel.onClick(() => this.sort(TroopOrder.Level), this);
    btnSpeed.onClick(() => this.sort(TroopOrder.Speed), this);
    view.restraintMask.onClick(() => {
      view.Restraint.isOn = false;
    }, this);
    this.listenToServer();
    this.listenToChoices();
  }

  private listenToServer(): void {
    this.listen(e.e26001, this.onCapacity);
    this.listen(e.e26014, this.onNoCapacity);
    this.listen(e.e20035, (seconds) => this.isPlanned && this.showMarchTime(seconds));
    for (const answer of [e.e26007, e.e32010, e.e71004] as const)
      this.listen(answer, (count) => this.makeRoom(roomIn(count)));
    this.listen(e.e99999, this.look);
    this.listen(e.e15004, this.showAll);
    this.listen(e.e15002, this.showSkills);
    this.listen(e.e26011, this.showTeamName);
    this.listen(e.e26002, () => this.leaders.hire(null));
    this.listen(e.e54017, () =>
      CGame.ui.showPanel('FightNewRentHeroChooseWnd', this.planning.kind, this.leaders.hired),
    );
  }

  private listenToChoices(): void {
    this.listen(e.e26003, (slot, hero) => this.isPlanned && this.leaders.setHero(slot - 1, hero));
    this.listen(e.e26004, (hired) => this.leaders.hire(hired));
    this.listen(e.e29005, (beast) => this.isPlanned && this.leaders.setBeast(beast));
    this.listen(e.e26013, (plan) => this.talents.setOfTeam(plan));
    this.listen(e.e26012, this.onRenamed);
  }

  /** This is the plan that the player makes; another one, or the war hall, may lie over it. */
  private get isPlanned(): boolean {
    return CGame.ui.getFullScreenWnd().findLast((window) => PLANNERS.includes(window)) === nameOf(this);
  }

  /** For another place, or another team: that's a plan of its own. */
  protected override onOpenedAgain(...args: WindowArgs<'FightNewPlanWnd'>): void {
    const [kind, target = null] = args;
    if (kind === this.planning.kind && target === this.planning.target) {
      this.onTopAgain();
      return;
    }
    this.hiddenSelf();
    CGame.ui.showPanelByName(nameOf(this), args);
  }

  /** Back from the war hall, where teams may have changed: what it was told isn't meant for these heroes, nor for this place. */
  protected override onTopAgain(): void {
    const { planning } = this;
    if (!this.isPlanned) return;
    this.showAll();
    planning.askCapacity();
    planning.rules.askRoom?.(planning.target);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    // After the battle another checkpoint may be the next.
    CGame.ui.hidePanelByName('ChallengeCheckPointWnd');
    const { planning } = this;
    this.leaders.begin(planning.firstHeroes, planning.firstBeast);
    this.showAll();
    planning.askCapacity();
    planning.rules.askRoom?.(planning.target);
    if (planning.troops.rows.length === 0) this.tellNobodyIsHere();
  }

  private tellNobodyIsHere(): void {
    CommonTip.showTip({ text: LMgr.TN(NO_TROOPS) });
  }

  // ---- what is shown -------------------------------------------------------------------------------------------------

  private showAll(): void {
    this.showPages();
    this.talents.refresh();
    this.showSkills();
    this.refresh();
  }

  /** What the player has learnt decides how much there is to plan. */
  private showPages(): void {
    const { view, planning } = this;
    const isOpen = (feature: FunOpenType): boolean => FunOpen.it().IsFunOpen(feature);
    const [heroes, talents] = [isOpen(FunOpenType.TYPE_1003), isOpen(FunOpenType.TYPE_1025)];
    view.ViewModel.selectedIndex = heroes ? (talents ? 3 : 1) : talents ? 7 : 0;
    view.ResType.selectedIndex = planning.rules.reserve ? 2 : planning.rules.field ? 1 : 0;
    if (!planning.rules.isTeam) {
      this.teams.refresh();
      return;
    }
    view.TeamModel.selectedIndex = EDITING;
    view.desStr_0.text = LMgr.TN(TEAM);
    this.showTeamName();
  }

  private showSkills(): void {
    const { length } = App.P.getPlayerSkillData().getRunSkills();
    this.view.lstSkills.itemCount = length;
    this.view.UseSkill.isOn = length > 0;
  }

  private showTeamName(): void {
    if (!this.planning.rules.isTeam) return;
    this.teamName = App.P.getWarHall().getTeamInfoById(this.team)?.Name || this.teamName;
    this.view.txtTCurrentName.text = this.teamName || LMgr.Targs(TEAM_NUMBER, this.team + 1);
  }

  /** Armies may have come home meanwhile, or left. Who is out may lead nobody else. */
  private look(): void {
    if (!this.isPlanned) return;
    if (this.leaders.look()) this.onLeadersChanged();
    if (this.planning.look()) this.showCounts();
  }

  private refresh(): void {
    this.planning.look();
    this.showCounts();
  }

  private drawTroops(cell: FightNewPlanArmyCell, index: number): void {
    const { planning } = this;
    const row = planning.troops.rows[index];
    if (!row) return;
    cell.viewName = `ArmyCell_${index}`;
    cell.show(row, planning.counterOf(row), (text) => this.explain(text, cell));
  }

  /** Why they are strong or weak against this enemy. */
  private explain(text: string, cell: FightNewPlanArmyCell): void {
    const { desStr, showRestraint, Restraint } = this.view;
    const { comFlag } = cell.view;
    desStr.text = text;
    const flag = comFlag.localToGlobal(comFlag.width / 2, 0);
    const { x, y } = this.view.globalToLocal(flag.x, flag.y);
    showRestraint.x = Math.max(0, x - showRestraint.width / 2);
    showRestraint.y = y - showRestraint.height / 2;
    Restraint.isOn = true;
  }

  private showCounts(): void {
    const { view, planning } = this;
    const { troops, power, odds } = planning;
    view.btnSelect.title = LMgr.TN(ORDERS[planning.order]);
    view.lstArms.itemCount = troops.rows.length;
    view.txtArms.text = planning.isKnown ? `${troops.used}/${troops.capacity}` : troops.used;
    view.txtArms.color = troops.used > troops.capacity ? TOO_MANY : this.textColor;
    view.txtArmType.text = `${troops.chosen.length}/${MOST_KINDS}`;
    const hasChosen = troops.chosen.length > 0;
    view.SelectType.isOn = hasChosen;
    view.btnBattle.ButtonColor.selectedIndex = hasChosen
      ? ButtonColor.BTN_COLOR_RED
      : ButtonColor.BTN_COLOR_BLUE;
    view.txtFight.text = LMgr.Targs(POWER, CMath.numToString(power));
    view.BattleView.selectedIndex = odds;
    view.desStr_3.text = LMgr.TN(planning.room === 0 ? NO_ROOM : HINTS[odds]);
    if (planning.rules.alone) view.btnBattle.enabled = odds === Odds.Ready;
    this.showLoad();
  }

  private showLoad(): void {
    const { view, planning } = this;
    view.txtWeightTitle.text = LMgr.TN(LOADS[view.ResType.selectedIndex]);
    const type = planning.rules.field?.(planning.target)?.type;
    view.costIcon.Type.selectedIndex = type === undefined ? 0 : (RESOURCES[type] ?? 0);
    const reserve = planning.rules.reserve?.();
    view.txtWeight.text = reserve
      ? `${reserve.left - planning.troops.used}/${reserve.most}`
      : CMath.numToString(planning.load);
  }

  private showMarchTime(seconds: number): void {
    this.planning.marchTime = seconds;
    if (this.planning.rules.goal && seconds > 0)
      this.view.btnBattle.title = LMgr.Targs(MARCH_TIME, CGame.time.formatSec(seconds));
  }

  // ---- what the player does ------------------------------------------------------------------------------------------

  private change(change: () => void): void {
    change();
    this.showCounts();
  }

  /** The button that takes it back comes up under the finger. */
  private changeAll(change: () => void): void {
    this.change(change);
    endDoubleTap();
  }

  private onLeadersChanged(): void {
    this.planning.askCapacity();
    this.showCounts();
  }

  private onCapacity(): void {
    if (!this.isPlanned) return;
    this.planning.hear();
    this.showCounts();
    if (!this.planning.isAwaited && this.endWait()) this.goToBattle();
  }

  private onNoCapacity(): void {
    if (!this.isPlanned) return;
    if (this.endWait()) tell(FAILED);
  }

  /** True if the player hasn't given it up. */
  private endWait(): boolean {
    const isAwaited = this.isEager && CGame.ui.isCovered;
    this.isEager = false;
    if (isAwaited) CGame.ui.hiddenDelayPanel();
    return isAwaited;
  }

  private makeRoom(room: number | null): void {
    if (!this.planning.rules.askRoom || !this.isPlanned) return;
    this.planning.room = room;
    this.refresh();
  }

  private showOrders(shown: boolean): void {
    this.view.comSelectInfo.SelectType.selectedIndex = this.planning.order;
    this.view.ShowSelect.isOn = shown;
  }

  private sort(order: TroopOrder): void {
    this.change(() => this.planning.sort(order));
    this.showOrders(false);
  }

  private onRenamed(team: number, name: string): void {
    if (!this.planning.rules.isTeam || team !== this.team || !name) return;
    tell(RENAMED);
    this.teamName = this.view.txtTCurrentName.text = name;
  }

  /** A kept team comes as far as its heroes and troops are here. */
  private takeTeam({ Info, Idx }: SetTeamObj): void {
    const { planning } = this;
    const heroes = App.P.getHeroData();
    const isOfCity = !planning.rules.isLent;
    const canCome = (id: number): boolean => !isOfCity || heroes.getDataByID(id)?.IsFree(false) === true;
    const isShort = (Info.Plan ?? []).some(({ CId, Num }) => Num > CMapData.it().getArmyFreeAmount(CId));
    if (isOfCity && isShort) tell(SHORT_OF_TROOPS);
    planning.takeOver(Info);
    this.talents.takeOver(Idx);
    this.leaders.begin(
      (Info.Hero ?? []).map(({ CId }) => (canCome(CId) ? CId : 0)),
      Info.GodId,
    );
    this.refresh();
    planning.askCapacity();
  }

  // ---- to battle -----------------------------------------------------------------------------------------------------

  private onBattle(): void {
    const { planning } = this;
    if (planning.troops.rows.length === 0) {
      this.tellNobodyIsHere();
      return;
    }
    if (now() - this.lastTap < TAP_PAUSE) return;
    this.lastTap = now();
    if (!planning.isAwaited) {
      this.goToBattle();
      return;
    }
    // An answer may have been lost. Who taps again has waited for it in vain.
    if (this.isEager) planning.askAnew();
    else planning.askCapacity();
    this.isEager = true;
    CGame.ui.showDelayPanel();
  }

  private goToBattle(): void {
    const { planning } = this;
    // Somebody may have left the place since.
    if (planning.room === 0) planning.rules.askRoom?.(planning.target);
    if (planning.fault) tell(planning.fault);
    else this.askThen(planning.doubts, () => this.send());
  }

  private askThen([text, ...rest]: readonly TextKey[], then: () => void): void {
    if (text === undefined) {
      then();
      return;
    }
    // At war the same question would come with every march.
    const canSilence = text === STRONGER_ENEMY && App.CS?.InCSMap === true;
    const goOn = (ticked: boolean): void => {
      if (canSilence) GlobalData.IsAskPVPBattle = !ticked;
      this.askThen(rest, then);
    };
    if (text === STRONGER_ENEMY && !canSilence) this.warn(text, () => this.askThen(rest, then));
    else CommonTip.it().ask(LMgr.TN(text), goOn, canSilence);
  }

  /** Shows what would make him stronger, too. */
  private warn(text: TextKey, callback: () => void): void {
    const goOn = (): void => {
      CGame.ui.hidePanelByName('HelpWnd');
      callback();
    };
    CGame.ui.showPanel('HelpWnd', HelpForm.Warning, { desStr: LMgr.TN(text), callback: goOn });
  }

  private send(): void {
    const { planning, talents, teamName, leaders } = this;
    if (planning.send(talents.index, teamName, leaders.hired?.Id ?? '')) this.hiddenSelf();
    // If the army is turned down, others may have filled the place meanwhile.
    else planning.rules.askRoom?.(planning.target);
  }

  /** Who doesn't capture a beaten player lets him go. */
  private letGo(): void {
    CommonTip.it().ask(LMgr.TN(GIVE_UP_CAPTURE), () => this.hiddenSelf());
  }

  protected override onDestroyChildren(): void {
    if (BattleMgr.it().getGoFight() || CGame.ui.isVisible('FightNewPlanWnd')) return;
    SoundControl.playBgm(SoundControl.music_default);
    PlayerMgr.it().hasFightOverTipAc();
  }
}

/** A team that is edited over a plan, which waits below as it is. */
export class FightTeamPlanWnd extends FightNewPlanWnd {
  static {
    this.register(UI_FightNewPlanWnd, { name: 'FightTeamPlanWnd', coversMap: true });
  }
}
