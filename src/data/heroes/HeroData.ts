// The player's heroes, what recruiting has used up, and what can be done for heroes (the red points).
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { QDictionary } from '#core/runtime/QDictionary';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import {
  type Hero,
  type HeroGetObj,
  type HeroObj,
  Pub,
  type SkillGetObj,
  type SkillObj,
  type Time,
} from '#protocol/index';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import type { MergeEventType } from '#types/cdef/items';
import { FunOpenType } from '#types/features';
import { changed, counted } from '../counted';
import { getTotalAmount } from '../items/amounts';
import { FunOpen } from '../progress/FunOpen';
import { HeroInfoData } from './HeroInfoData';
import { HeroSkillInfoData } from './HeroSkillInfoData';
import { inHeroOrder, sortHerosByWar } from './order';
import { recruit } from './recruiting';
import { heroesInPub } from './wishes';

/** Every hero may fight there, whatever he is doing. */
const FOR_ALL_HEROES: readonly number[] = [
  ConstFightOpenType.TYPE_22_Expedition,
  ConstFightOpenType.TYPE_24_Arena,
  ConstFightOpenType.TYPE_25_Arena_Challenge,
  ConstFightOpenType.TYPE_26_BattleTeamEdit,
];

const canBeMade = ({ Fragment, Merge }: Row<'Hero'>): boolean => getTotalAmount(Fragment) >= Merge;

export class HeroData {
  /** End of the hero gift activity. */
  heroGiftTime: Time = 0;
  /** The gift of the day hasn't been shown yet. */
  isShowHeroGiftTip = false;
  /** Kind of skill of the hero who is learning. */
  learnType = 0;
  private readonly heroes = new QDictionary<HeroInfoData>();
  /** Heroes that the player had when he last looked. */
  private known = new Set<number>();
  private draws: HeroGetObj | null;
  private skillDraws: SkillGetObj | null;
  /** The hero wished for in each pub; 0 is none. */
  private readonly wishes: Record<number, number>;

  constructor(hero: Hero | undefined) {
    this.draws = hero?.HeroGet ?? null;
    this.skillDraws = hero?.SkillGet ?? null;
    this.wishes = { [Pub.Normal]: hero?.LowCId ?? 0, [Pub.Special]: hero?.HighCId ?? 0 };
    for (const one of Object.values(hero?.List ?? {})) this.updateHeroInfo(one);
  }

  // ---- changes -----------------------------------------------------------------------------------------------------

  updateHeroInfo(hero: HeroObj | null | undefined): void {
    if (!hero) return;
    this.heroes.set(hero.Id, new HeroInfoData(hero));
    changed('heroes');
  }

  /** Without a skill the slot is empty. */
  updateHeroSkill(heroId: number, slot: number, skill?: SkillObj): void {
    const hero = this.getDataByID(heroId);
    if (!hero) return;
    hero.lstSkills[slot] = new HeroSkillInfoData(skill);
    changed('heroes');
  }

  updateHeroGet(draws: HeroGetObj): void {
    this.draws = draws;
  }

  updateSkillGet(draws: SkillGetObj): void {
    this.skillDraws = draws;
  }

  updateHeroSearch(pub: number, heroId: number): void {
    this.wishes[pub === Pub.Normal ? Pub.Normal : Pub.Special] = heroId;
  }

  // ---- questions ---------------------------------------------------------------------------------------------------

  get hasHero(): boolean {
    return this.heroes.length > 0;
  }

  getDataByID(id: number): HeroInfoData | null {
    return this.heroes.get(id);
  }

  getQDictionaryHeroData(): QDictionary<HeroInfoData> {
    return this.heroes;
  }

  getHeroGetData(): HeroGetObj | null {
    return this.draws;
  }

  getSkillGetData(): SkillGetObj | null {
    return this.skillDraws;
  }

  getNormalSearchHeroID(): number {
    return this.wishes[Pub.Normal] ?? 0;
  }

  getSpecialSearchHeroID(): number {
    return this.wishes[Pub.Special] ?? 0;
  }

  /** A hero without a post. */
  getHasAppointHeroState(): boolean {
    return this.heroes.values.some(({ appoint }) => appoint === 0);
  }

  /** From now on only heroes that come later are new. */
  syncHeroCache(): void {
    this.known = new Set(this.heroes.values.map(({ cfgID }) => cfgID));
  }

  checkIsNewHeroByID(id: number): boolean {
    return !this.known.has(id);
  }

  // ---- lists -------------------------------------------------------------------------------------------------------

  private missingRows(type = 0): Row<'Hero'>[] {
    const rows = csvMgr.getCsvDataArray('Hero') ?? [];
    return rows.filter((row) => (type === 0 || row.Type === type) && !this.heroes.contentsKey(row.Id));
  }

  /** Owned heroes, and those whose pieces are complete: first, but for the tutorial's sake. */
  getHerosByType(type = 0, completeFirst = true): number[] {
    const owned = this.heroes.values.filter((hero) => type === 0 || hero.type === type);
    const sorted = inHeroOrder(owned.map(({ cfgID }) => cfgID));
    const complete = this.missingRows(type)
      .filter(canBeMade)
      .map(({ Id }) => Id);
    const { guild } = CGame;
    const isGuiding =
      guild?.IsHeroLearnSkillGuide() || guild?.IsHeroUpgradeStarGuide() || guild?.IsHeroUpgradeLevelGuide();
    return completeFirst && !isGuiding ? [...complete.reverse(), ...sorted] : [...sorted, ...complete];
  }

  getNotGetHeros(type = 0): number[] {
    const rows = this.missingRows(type).filter((row) => !canBeMade(row));
    return inHeroOrder(rows.map(({ Id }) => Id));
  }

  /** Whom a pub may bring, of those that the player has. */
  getSelectHerosByType(pub: number, type = 0): number[] {
    return inHeroOrder(heroesInPub(pub, type).filter((id) => this.heroes.contentsKey(id)));
  }

  getSelectNoGetHeroByType(pub: number, type = 0): number[] {
    return inHeroOrder(heroesInPub(pub, type).filter((id) => !this.heroes.contentsKey(id)));
  }

  /** `strict`: not even those who defend the city. */
  getAllFreeHeros(strict = true, battle = -1): number[] {
    const all = FOR_ALL_HEROES.includes(battle);
    return this.heroes.values.filter((hero) => all || hero.IsFree(strict)).map(({ cfgID }) => cfgID);
  }

  getAllPlanHeros(battle: number, without: readonly number[] | null = null, strict = true): number[] {
    const free = this.getAllFreeHeros(strict, battle).filter((id) => !without?.includes(id));
    return free.sort(sortHerosByWar);
  }

  /** Whom a new plan begins with; 0 is nobody. */
  getPlanHeros(battle: number): [number, number] {
    const isOpen = [FunOpenType.TYPE_1003, FunOpenType.TYPE_1038].every((id) => FunOpen.it().IsFunOpen(id));
    const [first = 0, second = 0] = isOpen ? this.getAllPlanHeros(battle) : [];
    return [first, second];
  }

  // ---- red points --------------------------------------------------------------------------------------------------

  readonly getHeroCompFlag = counted(['heroes', 'items'], () => this.missingRows().some(canBeMade));

  readonly getHeroUpgradeStarFlag = counted(['heroes', 'items'], () =>
    this.heroes.values.some((hero) => hero.IsCanUpgradeStar()),
  );

  readonly getHeroUpgradeLevelFlag = counted(['heroes', 'items'], () =>
    this.heroes.values.some((hero) => hero.IsCanLevelUp()),
  );

  readonly getHeroLearnSkillFlag = counted(['heroes', 'items'], () =>
    this.heroes.values.some((hero) => hero.IsCanLearnSkill(true)),
  );

  getHeroRedHotFlag(): boolean {
    return this.getHeroCompFlag() || this.getHeroUpgradeStarFlag() || this.getHeroLearnSkillFlag();
  }

  getHeroPubFreeFlag(): boolean {
    return isFreeDrawDue(FunOpenType.TYPE_1020, this.draws, Global.it().getHeroPubNormalFreeCount());
  }

  getSkillPubFreeFlag(): boolean {
    return isFreeDrawDue(FunOpenType.TYPE_1021, this.skillDraws, Global.it().getHeroSkillFreeCount());
  }

  // ---- recruiting --------------------------------------------------------------------------------------------------

  /** `justBought`: what was missing has been bought, so this draws or tells what's short, and never buys again. */
  sendHeroPubMessage(kind: MergeEventType, justBought = false): void {
    recruit(kind, justBought);
  }
}

function isFreeDrawDue(feature: FunOpenType, draws: SkillGetObj | null, free: number): boolean {
  if (!draws || !FunOpen.it().IsFunOpen(feature)) return false;
  return draws.LowNum < free && CGame.time.getLastSec(draws.LowTime) === 0;
}
