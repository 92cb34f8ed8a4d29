// The dragon's visit: which wave it is, when the next comes, and the way to each of the beasts.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { DragonComingData } from '#data/worldBoss/DragonComingData';
import { DragonComingMgr } from '#data/worldBoss/DragonComingMgr';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import type { MonsterStatus, Time } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_WorldBossListPanel } from '#ui/bindings/SceneRes';
import { Figure } from '#ui/common/icons/Figure';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { beastRow, distanceTo, showBeast, showLife } from './dragon';
import { WorldBossMonsterCell } from './WorldBossMonsterCell';

/**
 * Shows the dragon's visit: its wave, its times, the dragon itself and its young. Fresh data is
 * asked for when the window is made, and what DragonComingData holds is drawn when it is shown and
 * again on e35001 and e35002. The times alone are also redrawn on e99999, and that same step hides
 * the window once the visit is over. The boss's button and a tap on a young one take the same way
 * to the beast on the map.
 */
const BOSS = 23232;
const GO_THERE = 23233;
const YOUNG = 20963;
const WAVE = 20957;
const ENDS_IN = 20958;
const ATTACKS_LEFT = 20959;
const BEATEN = 21037;
const BOSS_COMES = 21038;
const NEXT_WAVE = 21039;

const HEIGHT = 196;

/** Pages of the upper part. */
const enum Step {
  /**
   * The numbers are page indexes of StepModel and must follow the order of its pages.
   */
  Waiting = 0,
  Young = 1,
  Dragon = 2,
}

const leftUntil = (time: Time): string => CGame.time.formatSec(CGame.time.getLastSec(time), true);

export class WorldBossListPanel extends UIWindow<UI_WorldBossListPanel> {
  static {
    this.register(UI_WorldBossListPanel, { title: 20948 });
  }

  private figure!: Figure;
  /**
   * A tap finds its beast here by row index, so this must stay the very list that the rows were
   * drawn from, in the same order.
   */
  private young: readonly MonsterStatus[] = [];
  private showYoung!: ShowRows<MonsterStatus>;

  override onInit(): void {
    const { bossInfo, monstList } = this.view;
    this.figure = this.own(new Figure(bossInfo.comSpace));
    bossInfo.txtTitle.text = LMgr.TN(BOSS);
    bossInfo.btnJump.title = LMgr.TN(GO_THERE);
    this.showYoung = this.rowsOf(monstList.lstMonster, WorldBossMonsterCell);
    DragonComingMgr.it().sendQueryInfo();
  }

  protected override regEvent(): void {
    const { bossInfo, monstList } = this.view;
    // The boss is read at the tap and not when the button is set up, since it may appear or change
    // in between.
    bossInfo.btnJump.onClick(() => this.goTo(DragonComingData.it().getBossInfo()), this);
    monstList.lstMonster.onRowClick((_, index) => this.goTo(this.young[index]), this);
    this.listen(e.e35001, this.refresh);
    this.listen(e.e35002, this.refresh);
    this.listen(e.e99999, this.count);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  private refresh(): void {
    const { StepModel, monstList } = this.view;
    const visit = DragonComingData.it();
    const boss = visit.getBossInfo();
    const isWaiting = visit.getNextStepRefrethTime() > CGame.time.serverTime;
    // Waiting for the next wave comes first, even if a boss is already known. After that a boss
    // decides for the dragon's page, and without one the young are shown.
    StepModel.selectedIndex = isWaiting ? Step.Waiting : boss ? Step.Dragon : Step.Young;
    // Drawn whichever page is up, so the boss's part is filled in even while the waiting page
    // shows.
    if (boss) this.showBoss(boss);
    this.young = visit.getMonsterList();
    // The dead are left out of the count but stay in the list: five young with two at zero life
    // give 3 and 5.
    const living = this.young.filter(({ CurHp }) => CurHp > 0).length;
    monstList.txtTitle.text = LMgr.Targs(YOUNG, living, this.young.length);
    this.showYoung(this.young);
    this.count();
  }

  private showBoss(boss: MonsterStatus): void {
    const { bossInfo } = this.view;
    bossInfo.Model.isOn = boss.CurHp <= 0;
    // Without a table row for the boss an empty text is used as its name.
    bossInfo.txtBossName.text = LMgr.TC(beastRow(boss.BossId)?.Name ?? '');
    bossInfo.txtDistance.text = distanceTo(boss);
    showLife(bossInfo.hpBar, boss);
    showBeast(this.figure, boss.BossId, HEIGHT);
  }

  private count(): void {
    const { view } = this;
    const visit = DragonComingData.it();
    // As refresh ends here too, a window opened after the visit hides itself at once.
    if (!visit.IsRuning()) {
      this.hiddenSelf();
      return;
    }
    const now = CGame.time.serverTime;
    const [nextWave, bossAt] = [visit.getNextStepRefrethTime(), visit.getBossRefreshTime()];
    view.txtStep.text = LMgr.Targs(WAVE, visit.currentStep);
    view.txtLastCount.text = LMgr.Targs(ATTACKS_LEFT, visit.lastBattleTime, visit.totalBattleTime);
    view.txtLastTime.text = LMgr.Targs(ENDS_IN, leftUntil(visit.endTime));
    // Emptied when no later wave is due, so that an old countdown doesn't stay.
    view.txtRefrechTime.text = nextWave > now ? LMgr.Targs(NEXT_WAVE, leftUntil(nextWave)) : '';
    view.bossInfo.txtTime.text = bossAt > now ? LMgr.Targs(BOSS_COMES, leftUntil(bossAt)) : LMgr.TN(BEATEN);
  }

  /** What is asked for is selected once the world shows it. */
  private goTo(beast: MonsterStatus | null | undefined): void {
    // A missing beast, one without a position or a dead one is dropped before the feature check,
    // so IsFunOpen is asked just for a beast that can be visited. In each of these cases the
    // window stays open.
    if (!beast?.Pos || beast.CurHp <= 0 || !FunOpen.it().IsFunOpen(FunOpenType.TYPE_1006, true)) return;
    CMapData.it().upateSearchPos(0, 0);
    MapMgr.it().sendWorldMapInfo(beast.Pos.X, beast.Pos.Y, true);
    this.hiddenSelf();
  }
}
