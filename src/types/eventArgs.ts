// What each event carries. The compiler checks who raises and who listens. An event that isn't listed carries nothing;
// those that hand over the map model's own objects get their row with them.
import type { Side } from '#battle/field/FormationDefine';
import type { ActivitySwitchRow } from '#data/activities/tables';
import type { GuideGift } from '#data/alliance/FamilyMembers';
import type { EquipSelectInfo } from '#data/bag/equipFilter';
import type { Point } from '#engine/index';
import type { KitObject } from '#kit/index';
import type { WorldAttackMovieData } from '#map/data/WorldAttackMovieData';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import type { GameReplies, ItemPair, LoginReplies, PosReplies, Received } from '#protocol/index';
import type { BroadcastEntry } from './broadcast';
import type { CollegeType } from './CollegeType';
import type { ExpItemType } from './cdef/items';
import type { BattleEvent, e, GameEvent } from './events';

type Reply<Name extends keyof GameReplies> = Received<GameReplies[Name]>;
type Field<Name extends keyof GameReplies, Key extends keyof GameReplies[Name]> = GameReplies[Name][Key];
type Rewards = readonly ItemPair[];
type Tile = [column: number, row: number];
/** Coins, packets or experience fly from a point of the stage; without a target to the player's head. */
type Flight = [x: number, y: number, count?: number, target?: Point];
/** A building that is placed on the world map: `recordId` is empty for a new one. */
type Placement = [cfgId: number, recordId: string, ...Tile];

export interface EventArgs {
  [e.e96666]: [button: KitObject];

  // Main screen
  [e.e10006]: [playedToday: number];
  [e.e10010]: [x: number, y: number, target?: Point];
  [e.e10011]: Flight;
  [e.e10012]: Flight;
  [e.e10013]: [rewards: Rewards, from: Point];
  [e.e10015]: [...centre: Tile, x: number, y: number];
  /** The way to the own city; `pointer` is a point of the stage. */
  [e.e10016]: [distance: string, angle: number, pointer: [x: number, y: number], isFar: boolean];
  [e.e10018]: [buildType: number];
  /** Empty after a tap on free ground. */
  [e.e10021]: [marchId: string];
  [e.e10026]: [mailId: string, title: Field<'S2C_MailEvent', 'TitleD'>];
  [e.e10033]: [rallyId: string];

  // Player, start, mails
  [e.e11000]: [tokenType: number];
  [e.e11002]: [name: string];
  [e.e11010]: [pingMs: number];
  [e.e11012]: [wheel: { deltaY: number }];
  [e.e12002]: [loadMs: number];
  [e.e12003]: [percent: number];
  [e.e12004]: [tip: string];
  [e.e13002]: [mailId: [string]];
  [e.e13003]: [mailId: [string]];
  [e.e13004]: [mailId: [string]];
  [e.e13005]: [mailId: [string]];
  [e.e15003]: [talentTree: number];
  [e.e16001]: [ret: number];
  [e.e17005]: [isPlotPage: boolean];
  [e.e19001]: [marks: Field<'S2C_BigMapQuery', 'List'>];
  [e.e19002]: Tile;
  [e.e19003]: [lands: Field<'S2C_BMGangQuery', 'List'>];

  // City
  [e.e20004]: [buildCfgId: number];
  [e.e20005]: [campId: string];
  [e.e20006]: [unitId: string];
  [e.e20010]: [unitId: string];
  [e.e20011]: [unitId: string];
  [e.e20012]: [unitId: string, actionKey: number];
  [e.e20013]: [unitId: string, otherId: string, actionKey: number];
  [e.e20014]: [merge: Reply<'S2C_MCMerge'>];
  [e.e20016]: [build: { Type: number; CId: number }];
  [e.e20017]: [buildType: number];
  [e.e20018]: [box: { Id: string; Award: Rewards; Obj?: Field<'S2C_MCMerge', 'Objs'>[number] }];
  [e.e20019]: [unitId: string];
  /** Without a unit any of them may have changed. */
  [e.e20020]: [unitId?: string | null, isAddExp?: boolean, isHealed?: boolean, isMerged?: boolean];
  [e.e20023]: [unitId: string];
  /** Without a tile all masks are drawn again. */
  [e.e20025]: Tile | [];
  [e.e20027]: [houseId: string, amount: number];
  [e.e20028]: [unitId: string];
  [e.e20031]: [from: Point | null];
  [e.e20033]: [amount: number];
  [e.e20035]: [marchSeconds: number];
  [e.e20058]: [story: number];
  [e.e20072]: [visits: Field<'S2C_VisitRecord', 'List'>];
  [e.e20077]: [captureId: string];
  [e.e20079]: [userId: number];
  [e.e20081]: [prisonId: string, amount: number];
  [e.e20084]: [captureId: string];
  /** Row of table MapUnlock. */
  [e.e20088]: [unlockId: number];
  [e.e20090]: [cityLevel: number];

  // World
  /** An empty id selects none. */
  [e.e20008]: [marchId: string, goesThere?: boolean];
  [e.e20036]: Tile;
  [e.e20037]: [march: WorldMarchData];
  [e.e20038]: [march: WorldMarchData];
  /** Without a record when it was unknown. */
  [e.e20039]: [marchId: string, march: WorldMarchData | null];
  [e.e20040]: [marchIds: readonly string[]];
  /** A battle begins, and is over: both tell whose marches it hides meanwhile. */
  [e.e20044]: [attack: WorldAttackMovieData];
  [e.e20045]: [attack: WorldAttackMovieData];
  [e.e20049]: Tile;
  [e.e20050]: [objectId: string];
  [e.e20051]: [objectId: string];
  [e.e20062]: [isPlaced: boolean];
  [e.e20063]: Placement;
  [e.e20067]: [cfgId: number, ...tile: Tile, fits: boolean];
  [e.e20070]: [objectType: number];
  [e.e20100]: [marchId: string];

  // Windows and tutorial
  [e.e21001]: [windowName: string];
  [e.e21002]: [windowName: string];
  [e.e21004]: [objectType: number, cfgId: number];
  [e.e21006]: [merged: Field<'S2C_MCMerge', 'Objs'>];
  [e.e21007]: [buildId: string];
  /** Row of table MapMask. */
  [e.e21008]: [maskId: number];
  [e.e21009]: [maskId: number];
  [e.e21019]: [viewName: string];
  [e.e21020]: [windowName: string];

  // Bag
  [e.e23001]: [itemIds: string[]];
  [e.e23002]: [itemIds: string[]];
  [e.e23003]: [rewards: Rewards];
  /** Empty where no item is. */
  [e.e23004]: [itemId: string];
  [e.e23006]: [event: number];
  [e.e23007]: [ret: number];
  [e.e23008]: [itemCfgId: number];
  [e.e23009]: [filter: EquipSelectInfo];

  // Chat, research, battle, friends, games
  [e.e24005]: [text: string, channel: Field<'S2C_ScreenWord', 'Flag'>];
  [e.e24006]: [phrase: string];
  [e.e25001]: [type?: CollegeType];
  [e.e25002]: [army: number, slot: number, itemId: number];
  [e.e25003]: [researchId: number];
  [e.e25004]: [type: CollegeType];
  [e.e26003]: [slot: number, heroId: number];
  [e.e26004]: [hero: Field<'S2C_GangRHQuery', 'List'>[number] | null];
  [e.e26005]: [plan: [Field<'S2C_WarHallPlan', 'Info'>]];
  [e.e26007]: [count: Reply<'S2C_WarHallGoNum'>];
  [e.e26011]: [teamId: number];
  [e.e26012]: [teamId: number, name: string];
  [e.e26013]: [talentPage: number];
  [e.e27001]: [page: number];
  [e.e27003]: [friendId: number];
  [e.e28003]: [ranks: PosReplies['C2S_GameRank']['Arrs']];
  [e.e28004]: [gameId: number];
  [e.e28005]: [gameId: number];
  [e.e28006]: [reply: Received<PosReplies['C2S_GameStart']>];
  [e.e28007]: [reply: Received<PosReplies['C2S_GameEnd']>];

  // Divine beasts and heroes
  [e.e29004]: [beast: Field<'S2C_GodBeastEat', 'Obj'> | null, crits: Field<'S2C_GodBeastEat', 'CritArr'>];
  [e.e29005]: [beastId: number, level: number];
  [e.e29006]: [event: number];
  [e.e30001]: [entries: Field<'S2C_ActivityCalendar', 'List'>];
  [e.e31001]: [pub: number, heroId: number];
  [e.e31002]: [pub: number, rewards: Rewards];
  [e.e31003]: [heroId: number, isNew: boolean];
  [e.e31004]: [heroId: number];
  [e.e31006]: [heroId: number, isSelectModel: boolean];
  [e.e31007]: [skillItemId: number];
  [e.e31008]: [rewards: Rewards];
  [e.e31010]: [index: number, count: number, type: ExpItemType];
  [e.e31011]: [heroId: number];
  [e.e31016]: [heroId: number, slot: number];
  [e.e31017]: [skills: Field<'S2C_SkillGetShow', 'List'>];

  // Famous cities and card games
  [e.e32005]: [owners: Field<'S2C_FCOwner', 'Owners'>];
  [e.e32007]: [losses: Field<'S2C_GangFCLoss', 'Loss'>];
  [e.e32008]: [shares: Field<'S2C_GangFCSplit', 'Split'>];
  [e.e32009]: [cityId: number];
  [e.e32010]: [count: Reply<'S2C_FCGoNum'>];
  [e.e32011]: [cityId: number];
  [e.e32013]: [card: Reply<'S2C_ActivityStarOpen'>];
  [e.e32014]: [checkType: number];
  [e.e32016]: [ranks: Field<'S2C_ActivityStarRank', 'Arr'>];
  [e.e32021]: [cards: Reply<'S2C_ActivityHeroLineOpen'>];
  [e.e32023]: [prizes: Reply<'S2C_ActivityHeroLineShowList'>];
  [e.e32024]: [prize: Field<'S2C_NActivityHeroLineShow', 'Show'>];
  [e.e32025]: [isReset: true];
  [e.e32026]: [ranks: Reply<'S2C_ActivitySwitchDInfo'>];
  [e.e32027]: [cityId: number];
  [e.e32028]: [cityId?: number];

  // Alliance
  [e.e33001]: [ranks: Field<'S2C_HuntingRank', 'List'>];
  /** By how much a donation was multiplied. */
  [e.e33004]: [multiplier?: number];
  /** 0 the alliance's auction, 1 the world's. */
  [e.e33005]: [auction: 0 | 1];
  /** Lots of an auction, fresh. */
  [e.e50009]: [lots: readonly object[]];
  [e.e33012]: [marches: Field<'S2C_GangBuildMarchsInfo', 'Marchs'>];
  [e.e33019]: [symbol: number, ground: number];
  [e.e33021]: [rallyId: string];
  [e.e33023]: [leaderId: string];
  [e.e33027]: [base: Field<'S2C_GangShow', 'GangData'>['GangDataBase'], power: number];
  [e.e33029]: [members: Reply<'S2C_GangMemberList'>];
  [e.e33033]: [
    gifts: Reply<'S2C_GangGiftList'>,
    common: Field<'S2C_GangGiftList', 'GiftsPT'>,
    rare: Field<'S2C_GangGiftList', 'GiftsGJ'>,
    guide: readonly GuideGift[],
  ];
  [e.e33048]: [picture: Reply<'S2C_GangDownloadImage'>];
  [e.e33024]: [ranks: Field<'S2C_GMRank', 'List'>];
  [e.e33028]: [allianceId: number];
  [e.e33031]: [applications: Reply<'S2C_GangApplyList'>];
  [e.e33034]: [stored: Reply<'S2C_GangBagQur'>];
  [e.e33035]: [stored: Reply<'S2C_GangBagSumW'>];
  [e.e33036]: [fights: Field<'S2C_MusterRecord', 'List'>];
  [e.e33038]: [rewards: Rewards];
  [e.e33039]: [keys: number];

  // Shops, ruins, equipment, experience road
  [e.e34002]: [offerId: number];
  [e.e35003]: [ranks: Field<'S2C_DragonComingRank', 'UserRank'>];
  [e.e35004]: [ranks: Field<'S2C_DragonComingRank', 'GangRank'>];
  [e.e36001]: [
    players: Field<'S2C_RuinsProbeRank', 'UserRank'>,
    alliances: Field<'S2C_RuinsProbeRank', 'GangRank'>,
  ];
  [e.e37001]: [rewards: Rewards];
  [e.e37002]: [treeLine: number];
  [e.e37005]: [stone: number];
  [e.e37007]: [socket: number, stoneId: number];
  [e.e37008]: [socket: number];
  [e.e37009]: [qualities: readonly boolean[], armies: readonly boolean[]];
  [e.e37011]: [itemId: string];
  [e.e37012]: [itemId: string];
  [e.e37013]: [itemId: string];
  [e.e37014]: [itemId: string];
  [e.e37016]: [itemId: string];
  /** 1 to the moulds, 2 to the stones. */
  [e.e37017]: [page: 1 | 2];
  [e.e38002]: [stepId: number];

  // Activities, arena, expedition
  /** Activities whose data changed, by `IsMain`, `UIMaxType` and id. */
  [e.e50000]: [changed: Record<string, Record<string, Record<string, true>>>];
  [e.e50001]: [piece: number];
  [e.e50002]: [team?: Reply<'S2C_ActivityTeamTaskShow'>];
  [e.e50004]: [tab: number, refresh: true];
  [e.e50005]: [activity: ActivitySwitchRow, refresh: true];
  [e.e50007]: [userId: number];
  [e.e50008]: [invitation: Reply<'S2C_NActivityTeamTaskOneAdd'>];
  [e.e50010]: [answer: Reply<'S2C_ActivityTeamTaskOneAddDo'>];
  [e.e50012]: [invited: Reply<'S2C_ReferrerList'>];
  [e.e50017]: [draw: Reply<'S2C_RedBlueBuy'>];
  [e.e51000]: [tab: number, refresh: true];
  [e.e51001]: [activity: ActivitySwitchRow, refresh: true];
  [e.e52001]: [rank: number];
  [e.e52002]: [opponents?: Field<'S2C_ArenaOL', 'ArenaObjs'>];
  [e.e52003]: [fights?: Field<'S2C_ArenaLog', 'Logs'>];
  [e.e53000]: [entry: BroadcastEntry];
  [e.e54005]: [sweep: Reply<'S2C_ExpeditionFast'>];
  [e.e54008]: [found: Reply<'S2C_ExpeditionFastGet'>];
  [e.e54011]: [team: Reply<'S2C_ExpeditionRankQuery'>];
  [e.e54015]: [heroes: Field<'S2C_GangRHQuery', 'List'>];
  [e.e54016]: [heroes: Field<'S2C_GangRHQuery', 'List'>];
  [e.e540234]: [equipment: Reply<'S2C_GetEquipData'>];

  // Friends, ranks, offers, profile
  [e.e56001]: [found: Field<'S2C_FriendFind', 'FindMap'>, text: string];
  [e.e56002]: [message: Field<'S2C_NChatToChat', 'ChatLog'>];
  [e.e56003]: [friends: Field<'S2C_ShowFriendList', 'FriendMap'>];
  [e.e57002]: [conversations: Field<'S2C_ChatToChatList', 'ChatToChatList'>];
  [e.e59001]: [ranks: Reply<'S2C_Rank'>];
  [e.e59002]: [ranks: Field<'S2C_Rank', 'List'>];
  [e.e61002]: [kind: number, giftId: number];
  [e.e62002]: [reply: Reply<'S2C_LoginCountAward'>];
  /** 0 skins of the city, 4 of marches. */
  [e.e63000]: [tab: 0 | 4];
  [e.e63002]: [sex: number];
  [e.e63003]: [place: string];
  [e.e63004]: [head: string];

  // Reservation and login
  [e.e66002]: [bag: Rewards];
  [e.e66003]: [reply: Received<PosReplies['C2S_ShareQuery']>];
  [e.e66004]: [shares: number];
  [e.e66005]: [reply: Received<PosReplies['C2S_ShareAward']>];
  [e.e66006]: [reply: Received<PosReplies['C2S_TeamQuery']>];
  [e.e66007]: [reply: Received<PosReplies['C2S_GameQuery']>];
  [e.e67001]: [reply: LoginReplies['S2C_Login']];
  [e.e67003]: [shown: boolean];
  [e.e67004]: [keepAccount?: 1];
  [e.e67005]: [text: string, done?: () => void, owner?: object];
  [e.e67008]: [text: string];
  [e.e68002]: [members: Field<'S2C_GangMemberList', 'MemberMap'>];
  [e.e70001]: [answer: [text: string]];

  // Emperor's city, wheel, update, war between servers
  [e.e71001]: [ranks: Field<'S2C_EmperorCityMoneyRank', 'UserRank'>];
  [e.e71004]: [count: Reply<'S2C_EmperorCityGoNum'>];
  /** A tower shoots; the places are in pixels of the map. */
  [e.e71006]: [from: { X: number; Y: number }, to: { X: number; Y: number }, towerId: number];
  [e.e71007]: [guards: Reply<'S2C_EmperorCityGoList'>];
  [e.e72001]: [draw: Reply<'S2C_DZPBuy'>];
  [e.e73001]: [done: number, total: number, packageName?: string, index?: number, count?: number];
  [e.e73002]: [status: string];
  [e.e73003]: [windowType: number];
  [e.e100100]: [warId: number, round: number];
  [e.e100101]: [warId: number];
  [e.e100102]: [warId: number];
  [e.e100103]: [place: { X: number; Y: number }];
  [e.e100106]: [warId: number, cities: Field<'S2C_CW1Map', 'List'>];

  // Battle
  [BattleEvent.UPDATE_HP]: [side: Side];
  [BattleEvent.UPDATE_TIME]: [secondsLeft: number];
  [BattleEvent.MAP_BATTLE_END]: [isWon: boolean];
}

export type ArgsOf<Id extends GameEvent> = Id extends keyof EventArgs ? EventArgs[Id] : [];
