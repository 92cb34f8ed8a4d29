// The player: his record, and the stores that are made from it.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { GodBeastData } from '#data/beasts/GodBeastData';
import { MiningData } from '#data/games/MiningData';
import { MailData } from '#data/mail/MailData';
import { CollegeData } from '#data/research/CollegeData';
import { ShopData } from '#data/shops/ShopData';
import { SuperShopData } from '#data/shops/SuperShopData';
import type { BuffObj, Received, TokenType, UserData } from '#protocol/index';
import type { ResourceType } from '#types/cdef/items';
import { CityBuffType } from '#types/cdef/world';
import { RuinsData } from '../activities/RuinsData';
import { AttributeData } from '../attributes/AttributeData';
import { BagData } from '../bag/BagData';
import { WarHallData } from '../battle/WarHallData';
import { BuffData } from '../city/BuffData';
import { BuildData } from '../city/BuildData';
import { ChapterData } from '../city/ChapterData';
import { everythingChanged } from '../counted';
import { HeroData } from '../heroes/HeroData';
import { getCostCfgID } from '../items/amounts';
import { TokensData } from '../items/TokensData';
import { FirstRechargeData } from '../recharge/FirstRechargeData';
import { LimitRechargeData } from '../recharge/LimitRechargeData';
import { storeOf } from '../stores';
import { PlayerCollegeData } from '../talents/PlayerCollegeData';
import { RoadTaskData } from '../tasks/RoadTaskData';
import { TaskDData } from '../tasks/TaskDData';
import { TaskMData } from '../tasks/TaskMData';
import { handOut } from './fromRecord';
import { PowerData } from './PowerData';
import { ResetData } from './ResetData';
import { UserRecord } from './UserRecord';

/** Seconds; a longer cover was started by the second item of its row. */
const SHORT_COVER = 36_000;

export class Player extends UserRecord {
  static {
    register('Player', this);
  }

  private tokens!: TokensData;
  private bag!: BagData;
  private resets!: ResetData;
  private builds!: BuildData;
  private college!: CollegeData;
  private shop!: ShopData;
  private chapters!: ChapterData;
  private power!: PowerData;
  private warHall!: WarHallData;
  private mainTasks!: TaskMData;
  private dayTasks!: TaskDData;
  private roadTasks!: RoadTaskData;
  private mining!: MiningData;
  private mails!: MailData;
  private heroes!: HeroData;
  private recharge!: LimitRechargeData;
  private attributes!: AttributeData;
  private buffs!: BuffData;
  private beasts!: GodBeastData;
  private ruins!: RuinsData;
  private talents = new PlayerCollegeData();

  constructor() {
    super();
    // Who asks before the first login finds everything empty.
    this.buildStores({});
  }

  static it(): Player {
    return storeOf(Player);
  }

  /** Takes a new record: of a login, or of the server on which a war is fought. */
  setUserData(user: UserData): void {
    this.user = user;
    everythingChanged();
    this.buildStores(user);
    handOut(user);
    CGame.guild?.cleanData(true);
    CGame.guild?.updateGuidHistory(user.GuideId ?? []);
    CGame.guild?.clearTestInfo();
    if (CGame.initCommonRes && CGame.initConfigRes) this.initBaseData();
  }

  /** They keep the record's own lists and maps, so that both always tell the same. */
  private buildStores(user: Received<UserData>): void {
    this.tokens = new TokensData(user.Tokens);
    this.bag = new BagData(user.Bags);
    this.resets = new ResetData(user.Reset);
    this.builds = new BuildData(user.Build);
    this.college = new CollegeData(user.College);
    this.shop = new ShopData(user.NewShop, user.ShopUpdate);
    this.chapters = new ChapterData(user.Chapter);
    this.power = new PowerData(user.Power);
    this.warHall = new WarHallData(user.WarHall);
    this.mainTasks = new TaskMData(user.MTaskDatas);
    this.dayTasks = new TaskDData(user.DTaskDatas);
    this.roadTasks = new RoadTaskData(user.Road, user.RoadTaskDatas);
    this.mining = new MiningData(user.MiningTime, user.MiningArr, user.MiningNum);
    this.mails = new MailData();
    this.heroes = new HeroData(user.Hero);
    this.heroes.heroGiftTime = user.HeroGiftTime ?? 0;
    this.recharge = new LimitRechargeData(user.DayAward);
    this.attributes = new AttributeData(user.Attr);
    this.buffs = new BuffData(user.Buff);
    this.beasts = new GodBeastData(user.GodBeast);
    this.ruins = new RuinsData();
  }

  /** What needs the tables and the maps. */
  initBaseData(): void {
    const { user } = this;
    if (!user) return;
    this.fillMap(user);
    this.syncCrossWarInfo();
    CGame.guild?.checkFirstDuplicateInfo();
    this.talents = new PlayerCollegeData(user.PlayerCollege, user.PlayerBuff);
    this.talents.updateTotalTalentPoint();
    this.warHall.updateTeamData(user.SetTeam);
    SuperShopData.it().syncShopList(user.SHeroGift);
    this.initFirstRecharge();
  }

  private fillMap(user: Received<UserData>): void {
    const map = service('CMapData');
    if (!map) return;
    map.syncSelfWorldMapData(user.WorldMap);
    map.initMainMapData(user.MainCity);
    map.initBuildLevData(user.Build);
    map.updateHospitalInfo(user.Hospital);
    map.setVisitData(user.Visit);
    map.updateCityMapMaskData();
    map.syncUnitMapDistance();
    map.initArmyBuildInfo(user.ArmVal);
    map.initCaptureInfo(user.Capture);
    map.searchData.maxBattleMonsterLev = user.MonsterLv ?? 0;
  }

  initFirstRecharge(): void {
    FirstRechargeData.it().syncRechargeInfo(this.user?.Recharge2);
  }

  /** Tells the map of the war between servers which war the player is in. */
  syncCrossWarInfo(): void {
    const war = this.user?.CrossWarUser;
    if (war) service('CSMapData')?.setWarState(war);
  }

  // ---- stores -------------------------------------------------------------------------------------------------------

  getTokenData(): TokensData {
    return this.tokens;
  }

  getBagData(): BagData {
    return this.bag;
  }

  getResetData(): ResetData {
    return this.resets;
  }

  getBuildData(): BuildData {
    return this.builds;
  }

  getCollegeData(): CollegeData {
    return this.college;
  }

  getShopData(): ShopData {
    return this.shop;
  }

  getChapterData(): ChapterData {
    return this.chapters;
  }

  getPowerData(): PowerData {
    return this.power;
  }

  getWarHall(): WarHallData {
    return this.warHall;
  }

  getTaskMData(): TaskMData {
    return this.mainTasks;
  }

  getTaskDData(): TaskDData {
    return this.dayTasks;
  }

  getRoadTaskData(): RoadTaskData {
    return this.roadTasks;
  }

  getMiningData(): MiningData {
    return this.mining;
  }

  getMailData(): MailData {
    return this.mails;
  }

  getHeroData(): HeroData {
    return this.heroes;
  }

  getlimitRechargeData(): LimitRechargeData {
    return this.recharge;
  }

  getAttrib(): AttributeData {
    return this.attributes;
  }

  getCityBuff(): BuffData {
    return this.buffs;
  }

  getPlayerSkillData(): PlayerCollegeData {
    return this.talents;
  }

  getGodBeastData(): GodBeastData {
    return this.beasts;
  }

  getRuinsData(): RuinsData {
    return this.ruins;
  }

  // ---- city buffs ---------------------------------------------------------------------------------------------------

  /** The cover of the city on the world map is a buff too, but its times are fields of the record. */
  getCityBuffEndTimeByType(id: number): number {
    return id === CityBuffType.TYPE_1 ? this.getWorldCoverTime() : (this.buffs.getData(id)?.Time ?? 0);
  }

  getCityBuffObj(id: number): BuffObj | null {
    return this.buffs.getData(id);
  }

  getCityBuffCDTimeByType(id: number): number {
    return id === CityBuffType.TYPE_1 ? this.getWorldCoverCDTime() : 0;
  }

  /** The item that started the running buff, or 0. */
  getCityBuffUseItem(id: number): number {
    const items = listCell<number>(csvMgr.getDataById('CityBuff', id)?.Items);
    const cover = this.getWorldCoverTotalSec() > SHORT_COVER ? 1 : 0;
    const index = id === CityBuffType.TYPE_1 ? cover : (this.buffs.getData(id)?.Idx ?? 0);
    return Number(items[index] ?? 0);
  }

  // ---- what follows from the record -----------------------------------------------------------------------------------

  /** The item that stands for a currency. */
  getTokenCfgID(type: TokenType): number {
    return getCostCfgID(type);
  }

  getVIPTalentCount(): number {
    return csvMgr.getCsvData('Vip')?.[this.getVip()]?.PlayerCollegeNum ?? 1;
  }

  /** How much of a resource the warehouse protects. */
  getWarehouseAmount(type: ResourceType): number {
    return Math.ceil(this.attributes.getData('Warehouse') / Global.it().getResourceWeight(type));
  }

  /** Daily tasks that open the last box. */
  getMaxTaskDayTimes(): number {
    return csvMgr.getCsvDataArray('TaskBox')?.at(-1)?.Num ?? 0;
  }
}
