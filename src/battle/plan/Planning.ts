// A plan while it is made: whom it can choose from, what it is worth, and what still speaks against it.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { FightData, TroopOrder } from '#data/battle/FightData';
import { FightMgr } from '#data/battle/FightMgr';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { GlobalData } from '#data/player/GlobalData';
import { FunOpen } from '#data/progress/FunOpen';
import { CMapData } from '#map/data/CMapData';
import { type BattleInfo, type ChapterObj, GodBeastType, PlanFor } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { FunOpenType } from '#types/features';
import type { TextKey } from '#ui/bindings/texts';
import { amountOf, loadOf, Odds, oddsOf, powerOf, strengthOf } from './estimate';
import { leftOf, offeredTroops, Source, standIns, withDefence, withGuards, withKept } from './offers';
import { type Enemies, isStory, type PlanKind, planKinds } from './planKinds';
import { type TroopRow, Troops } from './Troops';

const ATTACK = 20912;
const NOBODY_CHOSEN = 10207;
const NOBODY_IN_CONTEST = 52611;
const TOO_MANY = 21403;
export const NO_ROOM = 'plan.noRoom';
const NOTHING_TO_CARRY = 54233;
export const STRONGER_ENEMY = 54314;
const HERO_IS_OUT = 20938;

const ANYWHERE = { X: -1, Y: -1 };

const whoIsHome = (): string => JSON.stringify(CMapData.it().getStandArms());

/** Who leads the troops. */
export interface Lead {
  readonly heroes: readonly number[];
  readonly beast: number;
  readonly power: number;
  /** One of them marches or is otherwise gone. */
  readonly isAway: boolean;
}

export class Planning {
  readonly rules: PlanKind<unknown>;
  readonly troops: Troops;
  readonly enemies: Enemies;
  /** What the player has kept for it. */
  readonly kept: BattleInfo | null;
  order: TroopOrder;
  /** For how many the place still has room; null isn't known. */
  room: number | null;
  /** Until they are there, s. */
  marchTime = 0;
  /** How many its heroes lead; null until the server has told it. */
  private led: number | null = null;
  /** Who was at home when they were last offered. */
  private home = '';
  /** By kind of troops: of a team that is kept, or what the player has chosen himself where soldiers come with the heroes. */
  private wanted = new Map<number, number>();
  /** As many go as may, until the player chooses otherwise. */
  private isFilled = false;

  constructor(
    readonly kind: Kind,
    readonly target: unknown,
    private readonly more: unknown,
    private readonly lead: Lead,
  ) {
    this.rules = planKinds[kind] ?? { title: 0, send: () => false };
    this.enemies = this.rules.enemies?.(target, more) ?? [];
    this.kept = this.rules.kept?.(target) ?? null;
    this.room = this.rules.room?.(target) ?? null;
    this.troops = new Troops(this.isTeam);
    this.order = this.rules.field ? TroopOrder.Count : FightData.it().defaultSortType;
    this.want(this.kept);
  }

  get title(): TextKey | 0 {
    const { rules, target, more } = this;
    if (rules.field?.(target)?.isHeld) return ATTACK;
    return rules.titleOf?.(target, more) || rules.title;
  }

  get isTeam(): boolean {
    return this.kind === Kind.TYPE_26_BattleTeamEdit;
  }

  get source(): Source {
    return this.rules.source ?? Source.City;
  }

  // ---- how it begins -----------------------------------------------------------------------------------------------

  /** As the player has kept them, as he last chose them, or the best that he has. */
  get firstHeroes(): readonly number[] {
    const kept = (this.kept?.Hero ?? []).map(({ CId }) => CId);
    if (this.isTeam || kept.some((id) => id > 0)) return kept;
    const last = this.source === Source.Expedition ? ExpeditionMgr.it().getSaveHeroData() : [];
    return last.length > 0 ? last : App.P.getHeroData().getPlanHeros(this.kind);
  }

  get firstBeast(): number {
    if (this.kept) return this.kept.GodId;
    const isOpen = FunOpen.it().IsFunOpen(FunOpenType.TYPE_1026);
    return isOpen ? (App.P.getGodBeastData().getGodBeastList(GodBeastType._2)[0]?.CId ?? 0) : 0;
  }

  want(lineUp: BattleInfo | null | undefined): void {
    this.wanted = new Map((lineUp?.Plan ?? []).map(({ CId, Num }) => [CId, Num]));
  }

  /** How many can go, and how long they march: the server knows. */
  askCapacity(): void {
    FightData.it().asked++;
    const heroes = [...this.lead.heroes];
    if (this.source === Source.Expedition) FightMgr.it().sendC2SExpeditionMarchNum(heroes);
    else {
      const goal = this.rules.goal?.(this.target) ?? ANYWHERE;
      FightMgr.it().sendPlanNum(heroes, this.lead.beast, goal, PlanFor.Window);
    }
  }

  /** The server's answer; null if it doesn't say. */
  learn(led: number | null): void {
    this.led = led ?? this.led;
  }

  get isAsked(): boolean {
    return FightData.it().asked > 0;
  }

  /** Earlier answers are no longer waited for. */
  askAnew(): void {
    FightData.it().asked = 0;
    this.askCapacity();
  }

  /** How many go depends on an answer. */
  get isAwaited(): boolean {
    const isOpen = this.isFilled || this.wanted.size > 0 || this.troops.chosen.length > 0;
    return isOpen && (!this.isKnown || this.isAsked) && this.fixed === null;
  }

  // ---- troops ------------------------------------------------------------------------------------------------------

  /** Whoever leads them. */
  private get fixed(): number | null {
    return this.rules.capacity?.(this.target) ?? null;
  }

  private get isKnown(): boolean {
    return this.led !== null || this.fixed !== null;
  }

  private get capacity(): number {
    const led = this.led ?? 0;
    // The camp has only as many as are there, whatever their kind.
    if (this.source === Source.Expedition) return Math.min(led, App.P.getExpedition()?.ArmNum ?? 0);
    return this.fixed ?? (this.room ? Math.min(led, this.room) : led);
  }

  /** Meanwhile armies have come home, or soldiers have fallen. */
  get isOutdated(): boolean {
    return this.home !== whoIsHome();
  }

  /** Troops or their number have changed. */
  offer(): void {
    const { troops, source, kept, capacity } = this;
    this.home = whoIsHome();
    const hasChanged = troops.capacity !== capacity;
    troops.capacity = capacity;
    let offered = offeredTroops(source, troops.capacity);
    if (this.rules.alone) offered = withKept(offered, kept);
    if (this.isTeam) offered = withKept(offered, leftOf(kept));
    if (this.kind === Kind.TYPE_24_Arena) offered = withDefence(offered, kept, troops.capacity);
    if (this.kind === Kind.TYPE_39_CaptureChange) offered = withGuards(offered, kept);
    const isOfCity = source === Source.City;
    const wanted = isOfCity ? this.wanted : standIns(offered, this.wanted, capacity);
    troops.offer(offered, this.order, wanted);
    if (hasChanged && this.isFilled) this.fill();
  }

  /** Nobody can be chosen before it's known how many can go. */
  choose(row: TroopRow, count: number): void {
    if (!this.isKnown) return;
    this.isFilled = false;
    this.wanted.clear();
    this.troops.choose(row, count);
    // Weaker heroes lead fewer of them, until others take their place.
    if (this.source !== Source.City)
      for (const chosen of this.troops.chosen) this.wanted.set(chosen.info.armyCfgID, chosen.count);
  }

  clear(): void {
    this.isFilled = false;
    this.wanted.clear();
    this.troops.clear();
  }

  /** On a free field no more than it takes to empty it. */
  fill(): void {
    this.isFilled = true;
    this.wanted.clear();
    const field = this.rules.field?.(this.target);
    const each = ({ weight }: { weight: number }): number =>
      field ? amountOf(loadOf(weight, this.lead.heroes), field.type) : 0;
    if (field && !field.isHeld) this.troops.fillToCarry(field.left, each);
    else this.troops.fill();
  }

  /** How they stand against an enemy who has only one kind of troops. */
  counterOf({ info }: TroopRow): { keZhiState: boolean; desStr: string } | null {
    const kinds = new Set(this.enemies.map(([id = 0]) => csvMgr.getDataById('Arms', id)?.Type ?? 0));
    const [enemy] = kinds;
    if (kinds.size !== 1 || enemy === undefined || enemy === info.armyType) return null;
    return App.U.armyKeZhiData(info.armyType, enemy);
  }

  /** What they can carry home; of a field no more than is left. */
  get load(): number {
    const weight = this.troops.sum((info) => info.weight);
    const load = loadOf(weight, this.lead.heroes);
    const field = this.rules.field?.(this.target);
    return field ? Math.min(field.left, amountOf(load, field.type)) : Math.floor(load);
  }

  // ---- odds --------------------------------------------------------------------------------------------------------

  get power(): number {
    return Math.floor(powerOf(this.troops, this.lead));
  }

  get odds(): Odds {
    const { rules, enemies, target } = this;
    if (rules.alone) return this.readiness(rules.alone);
    if (enemies.length === 0) return Odds.Unknown;
    return oddsOf(this.power, strengthOf(enemies) + (rules.enemyLead?.(target) ?? 0));
  }

  /** Whether those who fight on their own could set out now. */
  private readiness(incomplete: Odds): Odds {
    const { troops, lead } = this;
    if (lead.isAway || troops.isShort) return incomplete;
    if (troops.used === 0) return Odds.Unknown;
    return troops.used <= troops.capacity ? Odds.Ready : Odds.HuntIncomplete;
  }

  // ---- off they go -------------------------------------------------------------------------------------------------

  /** Text of what forbids it; 0 is nothing. */
  get fault(): TextKey | 0 {
    const { troops } = this;
    if (this.room === 0) return NO_ROOM;
    if (troops.chosen.length === 0)
      return this.kind === Kind.TYPE_24_Arena ? NOBODY_IN_CONTEST : NOBODY_CHOSEN;
    if (troops.used > troops.capacity) return TOO_MANY;
    if (this.rules.field && this.load <= 0) return NOTHING_TO_CARRY;
    return this.rules.fault?.(this.target, this.more) ?? 0;
  }

  /** Texts of what the player should think over first. */
  get doubts(): TextKey[] {
    const doubts: TextKey[] = [];
    if (this.odds === Odds.Bad && !this.isStory && GlobalData.IsAskPVPBattle) doubts.push(STRONGER_ENEMY);
    const heroes = App.P.getHeroData();
    const isOut = this.lead.heroes.some((id) => heroes.getDataByID(id)?.IsFree() === false);
    if (isOut && !this.rules.plansOnly) doubts.push(HERO_IS_OUT);
    const own = this.rules.doubt?.(this.target, this.marchTime) ?? 0;
    if (own) doubts.push(own);
    return doubts;
  }

  private get isStory(): boolean {
    return this.kind === Kind.Type_2_Chapter && isStory(this.target as ChapterObj);
  }

  /** True when nothing more is to be done here. */
  send(talents: number, name: string, rentedHero: string): boolean {
    const { heroes, beast } = this.lead;
    const info: BattleInfo = {
      Hero: heroes.map((CId) => ({ CId })),
      Plan: this.troops.toPlan(),
      GodId: beast,
    };
    const planned = { info, power: this.power, talents, name, rentedHero };
    return this.rules.send(planned, this.target, this.more);
  }
}
