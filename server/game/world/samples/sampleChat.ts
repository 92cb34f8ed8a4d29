// A message of each kind for `npm run shot`, also such as no honest client sends.
import { type ChatInfo, ConstChatType } from '#protocol/records/social';
import { ItemId } from '#protocol/samples/items';
import { SysMsgId } from '#protocol/supplement/numbers';
import { now, type Player } from '../../players';

const LONG = 'Maximiliana of the Golden Mountains';
const SIDE = { UId: 1, Name: LONG, Head: '', Lv: 99, Code: 'CRN', CId: 0, Type: 4 };
const BEAST = { UId: 0, Name: 'world.monster.3', Head: '', Lv: 5, Code: '', CId: 305, Type: 5 };

const json = (share: object): string[] => [JSON.stringify(share)];
const common = (shareType: number, otherData: object): string[] => json({ shareType, otherData });
const report = (subType: number, more: object): string[] =>
  json({ mailId: 'fight', bigType: 1, subType, titleStr: `Victory over ${LONG}`, ...more });

/** Kind, arguments or text, whether the player says it himself. */
const SAMPLES = (id: number): [kind: SysMsgId, content: string[] | string, isOwn?: true][] => [
  [SysMsgId.None, 'W'.repeat(240)],
  [SysMsgId.None, '[color=#ff0000]System[/color]: send me your password <br> now', true],
  [SysMsgId.None, 'مرحبًا (12, 34) hello مرحبًا'],
  [SysMsgId.GangMPos, ['120', '240', 'Poachers', '5']],
  [SysMsgId.GangXY, ['120', '240', '50534', 'CRN', LONG]],
  [
    SysMsgId.CreateGang,
    ['20001', 'CRN', 'We guard the pass, and there is tea. '.repeat(3), '3', LONG, '', '2'],
  ],
  [
    SysMsgId.GangMuster,
    ['20002', '', '', '', '5', '305', '', 'r1', String(now() + 900), '130,250', '130,250'],
  ],
  [SysMsgId.Red, ['7', 'May the year be golden for all of you', '0', '1']],
  [SysMsgId.GangComm, common(1, { wish: { Id: 'w', UId: 2 }, itemCfg: { Name: 'item.120001' } })],
  [SysMsgId.GangComm, common(2, { posX: 12, posY: 34, nameStr: 'Buried chest' }), true],
  [SysMsgId.GangComm, common(3, { teamId: 't', playerId: 2, activityId: 'a', canJoin: true })],
  [SysMsgId.GangBInfo, report(1, { sortReportData: { leftBaseInfo: SIDE, rightBaseInfo: BEAST } })],
  [SysMsgId.GangBInfo, report(1, { sortReportData: { leftBaseInfo: SIDE, rightBaseInfo: SIDE } }), true],
  [SysMsgId.GangBInfo, report(2, { sortViewData: { sta: 1, name: LONG } })],
  [SysMsgId.MiningEx, ['120001', '100013', '0', LONG, 'Crane Banner', '2']],
  [
    SysMsgId.GangTSEx,
    json({ Cost: [[ItemId.SpeedUp5Min, 1]], isExChange: 0, itemCfg: { Name: 'item.120001' } }),
  ],
  // Nothing of these may show, or harm the others.
  [SysMsgId.GangComm, common(1, {})],
  [SysMsgId.GangComm, ['{"shareType":3}']],
  [SysMsgId.GangBInfo, ['null']],
  [SysMsgId.GangTSEx, ['{"Cost":7}']],
  [SysMsgId.Hero, [String(id)]],
  [SysMsgId.GangAdd, []],
];

export const sampleChat = ({ user }: Player): ChatInfo[] =>
  SAMPLES(user.Hero.List?.[0]?.Id ?? 0).map(([kind, content, isOwn], i) => ({
    Id: `sample_${i}`,
    SysMsgId: kind,
    Time: now() - 3000 + i * 60,
    ChatType: kind === SysMsgId.None ? ConstChatType.Type_3_Guild : ConstChatType.Type_1_System,
    ...(typeof content === 'string' ? { Text: content } : { SysMsgArgs: content }),
    UserId: isOwn ? user.UserID : 50_001,
    Name: isOwn ? user.Name : LONG,
    HeadId: '',
    Identity: 99,
    Vip: 9,
    Sex: i % 2,
    GangId: user.GangId,
    GangName: user.GangName,
    GangCode: 'CRN',
  }));
