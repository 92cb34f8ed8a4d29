// The two teams that fight on their own: one joins against the great monsters of a level, one hunts one kind.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { AutoMonster, AutoMonsterComSet, AutoMonsterSet, BattleInfo, Time } from '#protocol/index';
import { FuncUnlock, PlanFor } from '#protocol/index';
import { FunOpenType } from '#types/features';
import { fromRecord } from '../player/fromRecord';
import { FunOpen } from '../progress/FunOpen';
import { FunUnlock } from '../progress/FunUnlock';
import { storeOf } from '../stores';
import { AutoTeam } from './AutoTeam';
import { askCapacity } from './capacity';

export class AutoBattData {
  static {
    register('AutoBattData', this);
    fromRecord(({ AutoMonster, AutoMonsterCom }) => {
      AutoBattData.it().updateInfo(AutoMonster);
      AutoBattData.it().updateMonsterInfo(AutoMonsterCom);
    });
  }

  private readonly group = new AutoTeam<AutoMonsterSet>();
  private readonly hunt = new AutoTeam<AutoMonsterComSet>();
  /** Row of table WorldMapMonster. */
  private target = 0;

  static it(): AutoBattData {
    return storeOf(AutoBattData);
  }

  // ---- against the great monsters ------------------------------------------------------------------------------------

  updateInfo(team: AutoMonster<AutoMonsterSet> | undefined): void {
    if (team) this.group.update(team);
  }

  updateOpenFlag(isOn: boolean): void {
    this.group.isOn = isOn;
  }

  updateBattleInfo(info?: BattleInfo | null): void {
    this.group.info = info ?? null;
  }

  updateOptionInfo(settings?: AutoMonsterSet | null): void {
    this.group.settings = settings ?? null;
  }

  updateAutoBattleMarchID(id = ''): void {
    this.group.marchId = id;
  }

  updateAutoBattleNum(fought: number): void {
    this.group.setBattles(fought);
  }

  updateAutoGroupMarchNum(capacity: number): void {
    this.group.capacity = capacity;
  }

  getAutoBattleInfo(): BattleInfo | null {
    return this.group.info;
  }

  getOptionInfo(): AutoMonsterSet | null {
    return this.group.settings;
  }

  getLastTime(): Time {
    return this.group.end;
  }

  HasTeamBattle(): boolean {
    return this.group.isMarching;
  }

  IsFunOpenAutoBattleTeam(): boolean {
    return FunUnlock.it().IsFunOpen(FuncUnlock.AutoMonster);
  }

  IsAutoBattleTeamRuning(): boolean {
    return this.group.isRunning;
  }

  IsCanAutoBattleMarch(): boolean {
    return this.group.fits;
  }

  /** What is out is ready; without a team of his own the player's best goes. */
  IsTeamReady(): boolean {
    return this.group.isMarching || this.group.info === null || this.group.canSetOut;
  }

  CheckQueryAutoGroupMarch(): void {
    const { leaders } = this.group;
    if (leaders) askCapacity(...leaders, PlanFor.AutoMonster);
  }

  IsAutoGroupStop(): boolean {
    if (!this.IsAutoBattleTeamRuning()) return false;
    return App.P.getStrength() < Global.it().getWorldMonsterGroupBattleStrength() || this.group.isStuck;
  }

  // ---- against one kind of monster -----------------------------------------------------------------------------------

  updateMonsterInfo(team: AutoMonster<AutoMonsterComSet> | undefined): void {
    if (!team) return;
    this.hunt.update(team);
    this.target = team.Set?.TarCId ?? 0;
  }

  updateMonsterOpenFlag(isOn: boolean): void {
    this.hunt.isOn = isOn;
  }

  updateMonsterBattleInfo(info?: BattleInfo | null): void {
    this.hunt.info = info ?? null;
  }

  updateMonsterOptionInfo(settings?: AutoMonsterComSet | null): void {
    if (settings) this.hunt.settings = settings;
  }

  updateMonsterAutoBattleMarch(id = ''): void {
    this.hunt.marchId = id;
  }

  updateMonsterAutoBattleNum(fought: number): void {
    this.hunt.setBattles(fought);
  }

  updateAutoMonsterMarchNum(capacity: number): void {
    this.hunt.capacity = capacity;
  }

  updateMonsterTargetID(monster: number): void {
    this.target = monster;
    if (this.hunt.settings) this.hunt.settings.TarCId = monster;
  }

  getMonsterAutoBattleInfo(): BattleInfo | null {
    return this.hunt.info;
  }

  getMonsterOptionInfo(): AutoMonsterComSet | null {
    return this.hunt.settings;
  }

  getMonsterLastTime(): Time {
    return this.hunt.end;
  }

  getAutoBattleMonsterID(): number {
    return this.target;
  }

  getMonsterMarchID(): string {
    return this.hunt.marchId;
  }

  HasMonsterBattle(): boolean {
    return this.hunt.isMarching;
  }

  IsFunOpenAutoBattleMonster(): boolean {
    return FunOpen.it().IsFunOpen(FunOpenType.TYPE_1045, false);
  }

  IsAutoBattleMonsterRuning(): boolean {
    return this.hunt.isRunning;
  }

  IsCanMonsterAutoBattleMarch(): boolean {
    return this.hunt.fits;
  }

  IsMonsterTeamReady(): boolean {
    return this.hunt.isMarching || this.hunt.canSetOut;
  }

  CheckQueryAutoMonsterMarch(): void {
    const { leaders } = this.hunt;
    if (leaders) askCapacity(...leaders, PlanFor.AutoMonsterCom);
  }

  IsAutoMonsterStop(): boolean {
    if (!this.IsAutoBattleMonsterRuning()) return false;
    const sweep = csvMgr.getCsvData('WorldMapMonster')?.[this.target]?.Sweep ?? 0;
    const isTired =
      App.P.getStrength() < Global.it().getWorldMonsterBattleStrength() || App.P.getSweep() < sweep;
    return isTired || this.hunt.isStuck;
  }
}
