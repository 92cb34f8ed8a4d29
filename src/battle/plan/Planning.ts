// A plan while it is made: what the player wants, what it is worth, and what still speaks against it.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { FightData, TroopOrder } from '#data/battle/FightData';
import { FightMgr } from '#data/battle/FightMgr';
import { GlobalData } from '#data/player/GlobalData';
import { FunOpen } from '#data/progress/FunOpen';
import { type BattleInfo, GodBeastType, PlanFor } from '#protocol/index';
import type { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { FunOpenType } from '#types/features';
import type { TextKey } from '#ui/bindings/texts';
import { amountOf, loadOf, Odds, oddsOf, powerOf, strengthOf } from './estimate';
import { countsIn, type LineUp, lineUp, sumOf, type TroopRow, toPlan, type Wish, withCount } from './lineUp';
import type { Enemies, PlanKind } from './PlanKind';
import { planKinds } from './planKinds';
import { atHome, type Pool, withEarlier } from './pools';

const ATTACK = 20912;
const NOBODY_CHOSEN = 10207;
const TOO_MANY = 21403;
export const NO_ROOM = 'plan.noRoom';
const NOTHING_TO_CARRY = 54233;
export const STRONGER_ENEMY = 54314;
const HERO_IS_OUT = 20938;

const ANYWHERE = { X: -1, Y: -1 };

/** Who leads the troops. */
export interface Lead {
  readonly heroes: readonly number[];
  readonly beast: number;
  readonly power: number;
  /** One of them marches or is otherwise gone. */
  readonly isAway: boolean;
}

/** In any order, without empty places. */
const listed = (heroes: readonly number[]): string =>
  heroes
    .filter((id) => id > 0)
    .sort()
    .join();

export class Planning {
  readonly rules: PlanKind<unknown>;
  readonly enemies: Enemies;
  /** For how many the place still has room; null isn't known. */
  room: number | null = null;
  /** Until they are there, s. */
  marchTime = 0;
  /** How many its heroes lead; null until the server has told it. */
  private led: number | null = null;
  /** The server has told it of those who lead now. */
  private isTold = false;
  /** What was kept when the plan began. */
  private readonly keptBefore: BattleInfo | null;
  /** Whom it may take. */
  private pool: Pool = [];
  /** What the player has said. */
  private wish: Wish;
  order: TroopOrder;
  /** Follows from the wish and from who is there; the same is shown, judged and sent. */
  troops!: LineUp;

  constructor(
    readonly kind: Kind,
    readonly target: unknown,
    private readonly more: unknown,
    private readonly lead: Lead,
  ) {
    this.rules = planKinds[kind] ?? { title: 0, send: () => false };
    this.enemies = this.rules.enemies?.(target, more) ?? [];
    this.order = this.rules.field ? TroopOrder.Count : FightData.it().defaultSortType;
    this.keptBefore = this.kept;
    this.wish = countsIn(this.keptBefore);
    this.look();
  }

  get title(): TextKey | 0 {
    const { rules, target, more } = this;
    if (rules.field?.(target)?.isHeld) return ATTACK;
    return rules.titleOf?.(target, more) || rules.title;
  }

  // ---- how it begins -----------------------------------------------------------------------------------------------

  /** What the player has kept for it. */
  private get kept(): BattleInfo | null {
    return this.rules.kept?.(this.target) ?? null;
  }

  /** As the player has kept them, as he last chose them, or the best that he has. */
  get firstHeroes(): readonly number[] {
    const kept = (this.kept?.Hero ?? []).map(({ CId }) => CId);
    if (this.rules.isTeam || kept.some((id) => id > 0)) return kept;
    const last = this.rules.lastHeroes?.() ?? [];
    return last.length > 0 ? last : App.P.getHeroData().getPlanHeros(this.kind);
  }

  get firstBeast(): number {
    if (this.kept) return this.kept.GodId;
    const isOpen = FunOpen.it().IsFunOpen(FunOpenType.TYPE_1026);
    return isOpen ? (App.P.getGodBeastData().getGodBeastList(GodBeastType._2)[0]?.CId ?? 0) : 0;
  }

  // ---- how many can go ---------------------------------------------------------------------------------------------

  /** How many can go, and how long they march: the server knows. */
  askCapacity(): void {
    const { rules, target, lead } = this;
    this.isTold = false;
    FightData.it().asked++;
    if (rules.askCapacity) rules.askCapacity([...lead.heroes]);
    else
      FightMgr.it().sendPlanNum(
        [...lead.heroes],
        lead.beast,
        rules.goal?.(target) ?? ANYWHERE,
        PlanFor.Window,
      );
  }

  /** Earlier answers that haven't come by now never will. */
  askAnew(): void {
    FightData.it().asked = 0;
    this.askCapacity();
  }

  /** The server has answered, maybe about others who were to lead before. The last answer means these, whomever it names. */
  hear(): void {
    const { asked, heroes } = FightData.it();
    if (asked === 0 || listed(heroes) === listed(this.lead.heroes)) this.learn(FightData.it().getPlanNum());
  }

  learn(led: number): void {
    this.led = led;
    this.isTold = true;
    this.look();
  }

  /** How many go depends on an answer. */
  get isAwaited(): boolean {
    const wantsAny = !(this.wish instanceof Map) || this.wish.size > 0;
    return wantsAny && !this.isTold && this.fixed === null;
  }

  /** Whoever leads them. */
  private get fixed(): number | null {
    return this.rules.capacity?.(this.target) ?? null;
  }

  /** How many can go. */
  get isKnown(): boolean {
    return this.led !== null || this.fixed !== null;
  }

  /** Before it's known everybody is offered who is there; nobody comes with heroes yet. */
  private get capacity(): number {
    const { fixed, led, room, rules } = this;
    const most = led ?? (rules.isLent ? 0 : Infinity);
    return fixed ?? Math.min(most, room || Infinity, rules.reserve?.().left ?? Infinity);
  }

  // ---- troops ------------------------------------------------------------------------------------------------------

  /** Who is there, and how many may go; true if that changes the plan. */
  look(): boolean {
    const { rules, target, wish, order } = this;
    const { pool = atHome } = rules;
    const before = JSON.stringify(this.troops);
    this.room = rules.room?.(target) ?? this.room;
    // What fights on its own sets out and comes home while the player plans.
    this.pool = rules.alone
      ? withEarlier(pool(this.keptBefore, this.capacity), this.pool)
      : pool(this.kept, this.capacity);
    this.troops = lineUp(this.pool, wish, order, this.limits);
    return JSON.stringify(this.troops) !== before;
  }

  private get limits() {
    const { capacity, lead, rules, target } = this;
    const field = rules.field?.(target);
    if (!field || field.isHeld) return { capacity, isLent: rules.isLent };
    const each = ({ weight }: { weight: number }) => amountOf(loadOf(weight, lead.heroes), field.type);
    return { capacity, harvest: { left: field.left, each } };
  }

  private want(wish: Wish): void {
    this.wish = wish;
    this.look();
  }

  choose(row: TroopRow, count: number): void {
    if (row.info.most === 0) return;
    const counts = withCount(this.troops, row, count);
    // Who can't be given more places still wants what he wanted.
    if ((counts.get(row.info.armyCfgID) ?? 0) === row.count) return;
    this.want(this.isKnown ? counts : { upTo: counts });
  }

  clear(): void {
    this.want(new Map());
  }

  /** The first in their order, also when others have come or more may go. */
  fill(): void {
    this.want({ best: this.order });
  }

  /** As many as a team has of each kind. */
  takeOver(team: BattleInfo): void {
    this.want(countsIn(team));
  }

  /** Who is chosen stays chosen. */
  sort(order: TroopOrder): void {
    this.order = FightData.it().defaultSortType = order;
    this.look();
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
    const weight = sumOf(this.troops, (info) => info.weight);
    const load = loadOf(weight, this.lead.heroes);
    const field = this.rules.field?.(this.target);
    return field ? Math.min(field.left, amountOf(load, field.type)) : Math.floor(load);
  }

  // ---- odds --------------------------------------------------------------------------------------------------------

  get power(): number {
    return this.isKnown ? Math.floor(powerOf(this.troops, this.lead)) : 0;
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
    const { troops, rules } = this;
    if (this.room === 0) return NO_ROOM;
    if (troops.chosen.length === 0) return rules.nobody ?? NOBODY_CHOSEN;
    if (troops.used > troops.capacity) return TOO_MANY;
    if (rules.field && this.load <= 0) return NOTHING_TO_CARRY;
    return rules.fault?.(this.target, this.more) ?? 0;
  }

  /** Texts of what the player should think over first. */
  get doubts(): TextKey[] {
    const { rules, target, lead } = this;
    const doubts: TextKey[] = [];
    if (this.odds === Odds.Bad && !rules.isStory?.(target) && GlobalData.IsAskPVPBattle)
      doubts.push(STRONGER_ENEMY);
    const heroes = App.P.getHeroData();
    const isOut = lead.heroes.some((id) => heroes.getDataByID(id)?.IsFree() === false);
    if (isOut && !rules.plansOnly) doubts.push(HERO_IS_OUT);
    const own = rules.doubt?.(target, this.marchTime) ?? 0;
    if (own) doubts.push(own);
    return doubts;
  }

  /** True when nothing more is to be done here. */
  send(talents: number, name: string, rentedHero: string): boolean {
    const { heroes, beast } = this.lead;
    const info: BattleInfo = {
      Hero: heroes.map((CId) => ({ CId })),
      Plan: toPlan(this.troops),
      GodId: beast,
    };
    const planned = { info, power: this.power, talents, name, rentedHero };
    return this.rules.send(planned, this.target, this.more);
  }
}
