// What each message of the servers changes in the stores, and who hears of it: once, after the change.
import { beforeEach, expect, test, vi } from 'vitest';
import './index';
import '#ui/utils/UIUtils';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { MessageCenter } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { stepFrame } from '#engine/index';
import '#map/messages/MapMgr';
import {
  ConstChatType,
  type GameReplies,
  GangPosition,
  GHelp,
  HeroState,
  MailFlag,
  MailState,
  MailType,
  PlanFor,
  SysMsgId,
} from '#protocol/index';
import { sampleHero, sampleUser } from '#protocol/samples/user';
import { e, type GameEvent } from '#types/events';
import { UnionTaskData } from './alliance/UnionTaskData';
import { AutoBattData } from './battle/AutoBattData';
import { FightData } from './battle/FightData';
import { ChatData } from './chat/ChatData';
import { EmperorData } from './emperor/EmperorData';
import { EquipData } from './equipment/EquipData';
import { ExpeditionData } from './expedition/ExpeditionData';
import { FriendData } from './friends/FriendData';
import { MiniGameData } from './games/MiniGameData';
import { MilestoneData } from './milestones/MilestoneData';
import { takeLogin } from './player/newRecord';
import { GrandLoginData } from './recharge/GrandLoginData';
import { MakeWeekData } from './recharge/MakeWeekData';
import { resetStores } from './stores';
import { forgetTables } from './testing';
import { useWindows } from './testingWindows';
import { DragonComingData } from './worldBoss/DragonComingData';

const windows = useWindows();

const OWN = 20_000;

beforeEach(() => {
  forgetTables();
  resetStores();
  vi.restoreAllMocks();
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  Net.registerMsg();
  takeLogin(sampleUser({ UserID: 7, GangName: 'Jade Gate', GangId: OWN }));
  FriendData.it().setFriendList({ 9: friend(9) });
  App.F.setMyFamilyMemberInfo({
    MemberId: 7,
    Position: GangPosition.Owner,
    HuntingDayPoint: 0,
    HuntingDayFood: 0,
    MemberGiftBox: 0,
  });
});

const friend = (FriendId: number) => ({
  FriendId,
  FriendName: '',
  HeadId: '',
  Vip: 0,
  Identity: 1,
  Power: 5,
  Area: '',
  OffLine: 0,
});
const line = { Type: 3, CId: 3002, Time: 0 };
const title = { Title: '', Text: '', Flag: MailFlag.SYS, Type: MailType.Null, SType: 0, Time: 5, Num: 1 };
const beast = { CId: 1, Type: 0, Lv: 4, Exp: 0, Time: 0, FreeNum: 0, HighNum: 0, CritNum: 0 };
const help = { HId: 'a', UId: 9, Name: '', Head: '', Type: GHelp.Hospital, Status: 0, Secs: 60 };

type Case<Name extends keyof GameReplies = keyof GameReplies> = {
  [Key in Name]: [
    name: Key,
    message: Partial<GameReplies[Key]>,
    ask: () => unknown,
    answer: unknown,
    events: e[],
  ];
}[Name];

const CASES: readonly Case[] = [
  // Heroes and beasts
  ['S2C_Hero', { HeroObj: sampleHero(5, { Lv: 9 }) }, () => App.P.getHeroData().getDataByID(5)?.level, 9, []],
  [
    'S2C_SkillLearn',
    { Ret: 1, CId: 1001, Idx: 1, SkillObj: { Id: 190002, Lv: 1, Exp: 0 } },
    () => App.P.getHeroData().getDataByID(1001)?.lstSkills[1]?.cfgID,
    190002,
    [e.e31011, e.e31014],
  ],
  [
    'S2C_HeroLook',
    { Ret: 1, Type: 2, CId: 4 },
    () => App.P.getHeroData().getSpecialSearchHeroID(),
    4,
    [e.e31001],
  ],
  [
    'S2C_NHeroGiftTime',
    { HeroGiftTime: 900 },
    () => [App.P.getHeroData().heroGiftTime, App.P.getHeroData().isShowHeroGiftTip],
    [900, true],
    [e.e31018],
  ],
  [
    'S2C_Appoint',
    {
      Ret: 1,
      Appoints: { 9: { 0: 1001 } },
      NewHero: sampleHero(1001, { Appoint: 9, State: HeroState.Standby }),
    },
    () => [App.P.getAppoints()[9]?.[0], App.P.getHeroData().getDataByID(1001)?.appoint],
    [1001, 9],
    [e.e22001],
  ],
  [
    'S2C_GodBeast',
    { GodBeast: { State: 1, Lock: 1, ViewId: 1, List: { 1: beast } } },
    () => [App.P.getGodBeastData().IsComplete, App.P.getGodBeastData().getData(1)?.Lv],
    [true, 4],
    [e.e29001],
  ],
  [
    'S2C_GodBeastHatchFast',
    { Ret: 1, Obj: beast },
    () => App.P.getGodBeastData().getData(1)?.Lv,
    4,
    [e.e29004],
  ],
  ['S2C_GodBeastEat', { Ret: 1, Obj: beast }, () => App.P.getGodBeastData().getData(1)?.Lv, 4, [e.e29004]],
  [
    'S2C_GodBeastHatch',
    { Ret: 1, Obj: beast, ViewId: 1 },
    () => App.P.getGodBeastData().viewId,
    1,
    [e.e29004, e.e29003],
  ],

  // Research
  ['S2C_College', { CollegeObj: line }, () => App.C.getData(3)?.CId, 3002, [e.e25001]],
  ['S2C_CollegeLevel', { Ret: 1, CollegeObj: line }, () => App.C.getData(3)?.CId, 3002, [e.e25001, e.e25004]],
  [
    'S2C_ArmPart',
    { Ret: 1, Flag: 1, Slot: 4, CId: 180201 },
    () => App.C.getArmyPartItem(1, 4),
    180201,
    [e.e25002],
  ],
  ['S2C_CollegeMaxNum', { MaxNum: 3 }, () => App.C.getArmyCollegeTeamCount(), 3, []],

  // Equipment and battles
  [
    'S2C_EquipWear',
    { Ret: 1, Arm: 1, Slot: 2, Id: '9', Power: 40 },
    () => EquipData.it().checkEquipArtifaceInSlot(1, 2, '9'),
    true,
    [e.e37016],
  ],
  [
    'S2C_EquipCollegeLearn',
    { Ret: 1, Obj: { UIType: 4, CId: 4002, Lv: 2 }, UsePoint: 2 },
    () => EquipData.it().getCollegeByUIType(4)?.Lv,
    2,
    [e.e37002],
  ],
  [
    'S2C_PlanNum',
    { Ret: 1, CIds: [1001, 0], Num: 450, Flag: PlanFor.AutoMonster, Sec: 3 },
    () => [FightData.it().getPlanNum(), AutoBattData.it().IsCanAutoBattleMarch()],
    [450, true],
    [e.e10027, e.e20035, e.e26001],
  ],
  [
    'S2C_AutoMonsterUp',
    { AutoMonster: { Open: 1, MarchId: 'm' } },
    () => AutoBattData.it().HasTeamBattle(),
    true,
    [e.e10027],
  ],
  [
    'S2C_ExpeditionChapterGet',
    { Ret: 1, CId: 6, Items: [] },
    () => App.P.getExpedition()?.ChapterAward?.[6],
    1,
    [e.e54000, e.e54001, e.e54002],
  ],
  [
    'S2C_ExpeditionMingQuery',
    { Ret: 1, MingAward: { 6: { Head: '', Name: 'Wei' } } },
    () => ExpeditionData.it().mrtRP,
    true,
    [e.e54012, e.e54013],
  ],

  // Pastimes
  [
    'S2C_CircusTroupeInfo',
    { Ret: 1, CircusTroupeMap: { 4: { Id: 4, Free: 2, Play: 0, ScoreT: 0 } } },
    () => [MiniGameData.it().getInfoByID(4)?.Free, MiniGameData.it().getInfoByID(1)],
    [2, null],
    [e.e28001],
  ],
  [
    'S2C_CircusTroupeStart',
    { Ret: 1, Node: { Id: 3, Free: 1, Play: 0, ScoreT: 0 } },
    () => MiniGameData.it().getInfoByID(3)?.Free,
    1,
    [e.e28002, e.e28004],
  ],
  [
    'S2C_NMiningGet',
    { MiningArr: [[110013, 2]] },
    () => App.P.getMiningData().getMiningArr(),
    [[110013, 2]],
    [e.e14001],
  ],

  // Offers and events
  ['S2C_ArmValGet', { Ret: 1, Idx: 1 }, () => App.P.getArmValGet(), [0, 1, 0], [e.e50004, e.e10019]],
  [
    'S2C_HeroTJBuy',
    { Ret: 1, Tag: { 2: 1 } },
    () => App.P.getHeroTJ()?.Tag,
    { 2: 1 },
    [e.e61000, e.e61001, e.e31019],
  ],
  [
    'S2C_SelfChat',
    { Ret: 1, Type: ConstChatType.Type_0_World },
    () => [App.P.getLastWorldChatNum(), App.P.getLastWorldChatTime() === CGame.time.serverTime],
    [1, true],
    [],
  ],
  [
    'S2C_NWeekSTime',
    { WeekSTime: 9e9, WeekSAward: [[1, 1]], WeekSDayAward: 0 },
    () => MakeWeekData.it().getRPState(),
    true,
    [e.e51000, e.e10020],
  ],
  [
    'S2C_SendDayRecharge',
    { Award: { DaRecList: {} } },
    () => App.P.getlimitRechargeData().getDayRech(),
    { DaRecList: {} },
    [e.e50000],
  ],
  [
    'S2C_SendGrandLog',
    { GrandLogs: { LastDay: 7 }, Day: 8 },
    () => GrandLoginData.it().IsCanShowServerGiftWnd(),
    false,
    [e.e10032],
  ],
  [
    'S2C_EmperorCityInfo',
    { State: 0, StartTime: 9e9 },
    () => EmperorData.it().emperorOpenActivity.endTime,
    9e9,
    [e.e71003, e.e71005],
  ],
  [
    'S2C_NDragonComingChange',
    { MonsterStatus: [{ Id: 'm', BossId: 1, CurHp: 5, MaxHp: 9 }], MonType: 1, ComeTime: 9 },
    () => [DragonComingData.it().IsHaveMonster(), DragonComingData.it().getNextStepRefrethTime()],
    [true, 9],
    [e.e35002],
  ],
  [
    'S2C_NMilestoneInfo',
    { MilestoneData: { Id: 4, OpenTime: 0, CloseTime: 0, OkTime: 5, InMapSum: 0 } },
    () => MilestoneData.it().getOverMilestoneId(),
    4,
    [e.e69001],
  ],

  // Alliance
  [
    'S2C_GangMemInfo',
    {
      Ret: 1,
      MemberInfo: {
        MemberId: 7,
        Position: GangPosition.Tanger,
        HuntingDayPoint: 0,
        HuntingDayFood: 0,
        MemberGiftBox: 0,
      },
    },
    () => App.F.IsUnionManageUser(),
    false,
    [e.e33016],
  ],
  [
    'S2C_NGangWTaskOkReset',
    { GangWTaskOk: [7001] },
    () => UnionTaskData.it().checkWTaskCompleteById(7001),
    true,
    [e.e33045, e.e33046],
  ],
  ['S2C_NGangBox', { Box: [[400001, 8]] }, () => App.F.getGangVaultResAmount(400001), 8, [e.e33009]],
  ['S2C_NGangHelpInfo', { Help: help }, () => App.F.checkHelpRp(), true, [e.e33025, e.e10019]],
  [
    'S2C_NGangProbe',
    { Do: 1, ProbePos: { X: 3, Y: 5 }, ProbeOver: 9e9 },
    () => App.F.HasGangProbeEvent(),
    true,
    [e.e33041],
  ],
  [
    'S2C_GangPagodaObj',
    { Obj: { Id: 't', CId: 41, Pos: { X: 1, Y: 1 }, Time: 0 } },
    () => App.F.getGangPagodaCount(),
    1,
    [e.e33011],
  ],

  // Chat, friends, mails
  [
    'S2C_Chat',
    { ChatInfos: [{ Id: '1', ChatType: 0, SysMsgId: SysMsgId.None, Time: 5, Text: 'hi' }] },
    () => [
      ChatData.it().getChatTypeDataArr(ConstChatType.Type_0_World).length,
      ChatData.it().getChatTypeNum(0),
    ],
    [1, 1],
    [e.e10029, e.e24001],
  ],
  [
    'S2C_FriendPointOne',
    { Ret: 1, Obj: { UId: 9, Send: 1, Get: 2 }, GetNum: 3 },
    () => [FriendData.it().getFriendInfo(9)?.Get, FriendData.it().getFriendDayPoint()],
    [2, 3],
    [e.e27003],
  ],
  [
    'S2C_FriendPointAll',
    { Ret: 1, List: [{ UId: 9, Send: 1, Get: 2 }], GetNum: 4 },
    () => [FriendData.it().getFriendInfo(9)?.Get, FriendData.it().getFriendDayPoint()],
    [2, 4],
    [e.e27004],
  ],
  [
    'S2C_ShowFriendList',
    { Ret: 1, GetNum: 4, FriendMap: { 8: friend(8) } },
    () => [
      FriendData.it().isFriend('8'),
      FriendData.it().getFriendDayPoint(),
      FriendData.it().IsFriendRedFlag(),
    ],
    [true, 4, true],
    [e.e27001, e.e56003],
  ],
  [
    'S2C_ShowBlackList',
    { Ret: 1, BlackMap: { 8: friend(8) } },
    () => FriendData.it().isBlackFriend('8'),
    true,
    [e.e27001, e.e56000],
  ],
  [
    'S2C_MailList',
    { Titles: { 4: { ...title, State: MailState.Unread } } },
    () => [App.P.getMailData().getMailsByType(MailFlag.SYS), App.P.getMailData().getMailRedFlag()],
    [['4'], true],
    [e.e13001],
  ],
  [
    'S2C_QuestionnaireQuery',
    { Ret: 1, Id: 'q', Text: {} },
    () => App.P.getMailData().getFirstQuestionID(),
    'q',
    [e.e13007],
  ],
];

test.each(CASES)('%s', (name, message, ask, answer, events) => {
  const raised: [GameEvent, unknown][] = [];
  vi.spyOn(CGame, 'dispatchEvent').mockImplementation((...[id]) => void raised.push([id, ask()]));
  MessageCenter.it().dispatch(name, message);
  stepFrame();
  expect(ask()).toEqual(answer);
  expect(raised).toEqual(events.map((id) => [id, answer]));
});

test.each([
  ...(['S2C_RoadTaskOk', 'S2C_DTaskOk', 'S2C_DTaskBox', 'S2C_PTaskOk'] as const),
  ...(['S2C_GangMTaskOk', 'S2C_GangDTaskOk', 'S2C_GangWTaskOk', 'S2C_GangForbesAward'] as const),
  ...(['S2C_GDShopBuy', 'S2C_GangProbeEnd', 'S2C_GGod'] as const),
  ...(['S2C_MailGet', 'S2C_MailGetByFlag'] as const),
  ...(['S2C_ExpeditionChapterGet', 'S2C_ExpeditionMingGet', 'S2C_MilestoneAward', 'S2C_MSTaskOk'] as const),
  ...(['S2C_OnlineAward', 'S2C_GrandLog', 'S2C_ArmValGet', 'S2C_SupplyGet', 'S2C_SHeroGiftGet'] as const),
  ...(['S2C_DayRecharge', 'S2C_Activation', 'S2C_RechargeGift', 'S2C_Recharge2Get'] as const),
  ...(['S2C_SkillSplit', 'S2C_EquipStone', 'S2C_EquipSplit', 'S2C_MiningEnd'] as const),
])('%s shows what the player got, once; a refusal shows nothing', (name) => {
  const got = [[110013, 2]];
  const rewards = { Award: got, Items: got, Item: got, Reward: got, Rewards: got };
  for (const Ret of [0, 1]) {
    MessageCenter.it().dispatch(name, { Ret, ...rewards, Task: { Id: 1 } });
    stepFrame();
    expect(windows.awards).toEqual(Ret ? [got] : []);
  }
});

test.each([
  ...(['S2C_BagUseItem', 'S2C_MergeItem', 'S2C_NewShop', 'S2C_HeroGet', 'S2C_SkillGet'] as const),
  ...(['S2C_GDShopBuy', 'S2C_GangAuctionItemDo', 'S2C_GlobalAuctionItemDo', 'S2C_GangMoveCityOne'] as const),
  ...(['S2C_ExpeditionGetArm', 'S2C_ActivityHeroLineBuy', 'S2C_LookAttr'] as const),
  ...([
    'S2C_HarvesterUp',
    'S2C_ArmFastEx',
    'S2C_SquareOut',
    'S2C_HospitalRepair',
    'S2C_HospitalFast',
  ] as const),
  ...(['S2C_WMRecall', 'S2C_WMMarchFast'] as const),
])('a refused %s gives the screen back', (name) => {
  CGame.ui.showDelayPanel();
  MessageCenter.it().dispatch(name, { Ret: 0 });
  stepFrame();
  expect(windows.isCovered).toBe(false);
});
