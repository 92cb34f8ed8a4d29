// The world boss: when he comes, who fights on the map just now, and what the player's damage has earned.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import {
  type ArmType,
  type AttLog,
  DRAGON_LOG,
  DragonStep,
  type GameReplies,
  type ItemPair,
  type MonsterStatus,
  NewShopType,
  type Received,
  type Time,
} from '#protocol/index';
import { WorldMonsterType } from '#types/cdef/world';
import { e } from '#types/events';
import { changed, counted } from '../counted';
import { getTotalAmount } from '../items/amounts';
import { storeOf } from '../stores';

/** Opens for damage. */
export type BossBox = Row<'DragonComingScoreAward'>;
type AwardRow = Pick<BossBox, 'Id' | 'Value'>;

const [SMALL, BOSS] = [WorldMonsterType.TYPE_5, WorldMonsterType.TYPE_6];
const LAST_STEP_BEFORE_BOSS = 3;

const awards = fromTable('DragonComingScoreAward', [] as readonly BossBox[], ({ list }) =>
  list.toSorted((a, b) => a.Value - b.Value),
);

const goods = fromTable('NewShop', [] as readonly Row<'NewShop'>[], ({ byId }) =>
  Object.values(byId).filter(({ Type }) => Type === NewShopType._11),
);

const bossRow = fromTable(
  'WorldMapMonster',
  0,
  ({ byId }) => Object.values(byId).find(({ Type }) => Type === BOSS)?.Id ?? 0,
);

const kindOf = ({ BossId }: MonsterStatus): number =>
  csvMgr.getCsvData('WorldMapMonster')?.[BossId]?.Type ?? 0;

export class DragonComingData {
  static {
    register('DragonComingData', this);
  }

  startTime: Time = 0;
  endTime: Time = 0;
  currentStep = 0;
  totalDamage = 0;

  private comes = { kind: 0, time: 0 as Time };
  private army: ArmType = 0;
  private attacks = 0;
  private log: AttLog[] = [];
  /** Awards taken, and exchanges made, by row. */
  private taken = new Set<number>();
  private exchanges: Record<string, number> = {};
  private monsters = new Map<string, MonsterStatus>();
  /** Goods that the player doesn't want to be reminded of. */
  private readonly silenced = new Set<number>();
  private isNew = false;

  static it(): DragonComingData {
    return storeOf(DragonComingData);
  }

  // ---- changes -----------------------------------------------------------------------------------------------------

  updateInfo(reply: Received<GameReplies['S2C_DragonComingShowInfo']> | undefined): void {
    if (!reply) return;
    const start = Number(reply.StartTime ?? 0);
    if (start !== this.startTime) this.forgetDeeds();
    this.startTime = start;
    this.endTime = Number(reply.EndTime ?? 0);
    this.syncMonsterTime(Number(reply.MonType ?? 0), Number(reply.ComeTime ?? 0));
    this.army = Number(reply.SeedArm ?? 0);
    const step = reply.Po ?? 0;
    if (step !== this.currentStep || reply.Monster) this.monsters.clear();
    this.currentStep = step;
    const { UserInfo: own } = reply;
    if (own) {
      this.totalDamage = own.Score ?? 0;
      const taken = Object.entries(own.ScoreAward ?? {}).filter(([, flag]) => flag === 1);
      this.taken = new Set(taken.map(([id]) => Number(id)));
      this.exchanges = { ...own.VipLog };
      this.attacks = Object.keys(own.MarchesLog ?? {}).length;
    }
    this.updateMonsterList(Object.values(reply.Monster ?? {}));
    this.log = reply.AttLogs ?? this.log;
    changed('activities');
  }

  /** They were done in another visit; of this one there may be nothing to tell yet. */
  private forgetDeeds(): void {
    this.totalDamage = this.attacks = 0;
    this.taken.clear();
    this.exchanges = {};
    this.log = [];
  }

  updateVipAward(id: number): void {
    this.exchanges[id] = this.getExchangeTime(id) + 1;
  }

  updateDamageAward(id: number): void {
    this.taken.add(Number(id));
    changed('activities');
  }

  updateMonsterList(monsters: readonly MonsterStatus[] = []): void {
    for (const monster of monsters) this.updateMonsterInfo(monster);
  }

  updateMonsterInfo(monster: MonsterStatus | undefined): void {
    if (monster) this.monsters.set(monster.Id, monster);
  }

  syncMonsterTime(kind: number, time: Time): void {
    this.comes = { kind, time };
  }

  addLogList(lines: readonly AttLog[] = []): void {
    this.log.push(...lines);
  }

  setExchangeTipFlag(goodsId: number, isWanted: boolean): void {
    if (isWanted) this.silenced.delete(Number(goodsId));
    else this.silenced.add(Number(goodsId));
    changed('activities');
  }

  // ---- the event -----------------------------------------------------------------------------------------------------

  IsRuning(): boolean {
    const now = CGame.time.serverTime;
    return this.startTime <= now && now < this.endTime;
  }

  getLastSec(): number {
    return Math.max(0, this.endTime - CGame.time.serverTime);
  }

  getNextStepRefrethTime(): Time {
    return this.comes.kind === DragonStep.Wave ? this.comes.time : 0;
  }

  getBossRefreshTime(): Time {
    return this.comes.kind === DragonStep.Boss ? this.comes.time : 0;
  }

  /** The troops that do best. */
  getSeedArmyType(): ArmType {
    return this.army;
  }

  get totalBattleTime(): number {
    return Global.it().getDragonComingMaxBattleTime();
  }

  get lastBattleTime(): number {
    return this.totalBattleTime - this.attacks;
  }

  getLastLog(lines = 0): readonly AttLog[] {
    return this.log.slice(-(lines > 0 ? lines : DRAGON_LOG));
  }

  // ---- monsters ------------------------------------------------------------------------------------------------------

  getMonsterInfo(id: string): MonsterStatus | null {
    return this.monsters.get(id) ?? null;
  }

  IsHaveMonster(): boolean {
    return [...this.monsters.values()].some(({ CurHp }) => CurHp > 0);
  }

  getWorldBossCfgID(): number {
    return bossRow();
  }

  /** Until he is there, one who has no life yet stands for him. */
  getBossInfo(): MonsterStatus | null {
    const boss = [...this.monsters.values()].find((monster) => kindOf(monster) === BOSS);
    if (boss || this.currentStep > LAST_STEP_BEFORE_BOSS) return boss ?? null;
    return { Id: '', CurHp: 0, MaxHp: 100, BossId: this.getWorldBossCfgID(), Pos: { X: 0, Y: 0 } };
  }

  /** The living first. */
  getMonsterList(): MonsterStatus[] {
    const small = [...this.monsters.values()].filter((monster) => kindOf(monster) === SMALL);
    return small.sort((a, b) => Number(b.CurHp > 0) - Number(a.CurHp > 0));
  }

  get boxes(): readonly BossBox[] {
    return awards();
  }

  /** What points buy. */
  get goods(): readonly Row<'NewShop'>[] {
    return goods();
  }

  remindsOf(goodsId: number): boolean {
    return !this.silenced.has(goodsId);
  }

  // ---- awards --------------------------------------------------------------------------------------------------------

  getExchangeTime(id: number): number {
    return this.exchanges[id] ?? 0;
  }

  getDamageAwardCompleteFlag(row: AwardRow | null): boolean {
    return row !== null && this.totalDamage >= row.Value;
  }

  getDamageAwardFinish(row: AwardRow | null): boolean {
    return row !== null && this.taken.has(row.Id);
  }

  IsHaveDamageAwardComplete(): boolean {
    const rows = awards();
    return (
      rows.length > 1 &&
      this.IsRuning() &&
      rows.some((row) => this.getDamageAwardCompleteFlag(row) && !this.getDamageAwardFinish(row))
    );
  }

  /** How full the bar is, 0 to 100: it grows with each award, and between two by their distance. */
  getDamageAwardPercent(): number {
    const values = awards()
      .map(({ Value }) => Value)
      .sort((a, b) => a - b);
    const step = Math.ceil(100 / (values.length - 1));
    const next = values.findIndex((value) => this.totalDamage < value);
    if (values.length <= 1 || next < 0) return 100;
    const [last = 0, coming = 1] = values.slice(next - 1);
    return next === 0 ? 0 : Math.min(100, (next - 1) * step + Math.floor((last / coming) * step));
  }

  private readonly canExchange = counted(['activities', 'items', 'tokens', 'player', 'shops'], () =>
    goods().some(({ Id, Vip, Cost, Limit }) => {
      const [cost] = listCell<ItemPair>(Cost);
      return (
        cost !== undefined &&
        !this.silenced.has(Id) &&
        Vip <= App.P.getVip() &&
        getTotalAmount(cost[0]) >= cost[1] &&
        (App.P.getShopData().getData(Id)?.Num ?? 0) < Limit
      );
    }),
  );

  IsHaveExchangeTipFlag(): boolean {
    return this.canExchange();
  }

  get isShowRedHot(): boolean {
    return this.isNew || this.IsHaveDamageAwardComplete() || this.IsHaveExchangeTipFlag();
  }

  set isShowRedHot(isNew: boolean) {
    this.isNew = isNew;
    CGame.dispatchEvent(e.e32002);
  }
}
