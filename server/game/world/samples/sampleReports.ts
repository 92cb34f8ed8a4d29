// One report of each kind for `npm run shot`, with what they must bear: long names, huge numbers, many armies.
import type { ItemPair } from '#protocol/common';
import { type MailText, MailType, type PVPMailReportInfo } from '#protocol/records/mail';
import { MapObjType } from '#protocol/records/world';
import { ItemId } from '#protocol/samples/items';
import { troopRow } from '../../../../content/city/troops';
import { heroTables } from '../../../../content/heroes/heroes';
import { now, type Player } from '../../players';

const Pos = { X: 1234, Y: 987 };
const SPOILS: ItemPair[] = [
  [ItemId.GranaryChest, 1_234_567_890],
  [ItemId.SpeedUp5Min, 2],
  [ItemId.GoldenSummons, 30],
  [ItemId.SpeedUp8H, 1],
  [ItemId.Jade, 90_000],
];

const heroes = (first: number): NonNullable<PVPMailReportInfo['Hero']> =>
  heroTables.Hero.slice(first, first + 2).map(({ Id }, i) => ({
    Id,
    Lv: 80 - i,
    Star: 7,
    Attr: [1200, 800, 450],
    Skills: [0, 1, 2].map((n) => ({ Id: 190_001 + n, Lv: 9 - n, Exp: 0 })),
  }));

function side(UId: number, Name: string, first: number, kinds: number): PVPMailReportInfo {
  const Arms = Array.from({ length: kinds }, (_, i) => ({
    CId: troopRow(i % 3, 8 - i),
    Num: 1_234_567,
    Alive: 1_000_000,
    Kill: 345_678,
    Loss: 0,
    Hurt: 234_567,
  }));
  const Attr = { BAtt: 12_345, BDef: 5, AAtt: 99_999, Dam: 1000, ArmVal: 12 };
  const Base = { UId, Name, Head: '', Lv: 99, Code: 'CRN', Pos };
  return { Base, Hero: heroes(first), Arms, Attr };
}

const LONG = 'Maximiliana of the Golden Mountains';
const power = {
  Power: 98_765_432_109,
  Num: 12_345_678,
  Loss: 0,
  Hurt: 234_567,
  Alive: 1_000_000,
  L2H: 5,
  H2A: 6,
};

export const sampleReports = ({
  user,
}: Player): [id: string, type: MailType, text: MailText, outcome?: number][] => {
  const own = side(user.UserID, user.Name, 0, 3);
  const foes = [side(50_001, LONG, 4, 2), side(50_006, 'Bo', 8, 1)];
  const battle = { Pos, Time: now(), AttPower: power, DefPower: power, AttInfo: [own], DefInfo: foes };
  const beast = {
    UId: 0,
    Name: 'world.monster.3',
    Head: '',
    Lv: 3,
    Code: '',
    Pos,
    CId: 305,
    Type: MapObjType.Monster,
  };
  const boss = { Id: 'b', BossId: 601, CurHp: 55_000, MaxHp: 100_000, Pos };
  const BuildInfo = {
    BGood: true,
    HpCur: 4000,
    HpMax: 5000,
    Do: 0,
    DoTime: now(),
    Check: 0,
    Arms: 250_000,
    MaxArms: 500_000,
  };
  return [
    [
      'fight',
      MailType.Battle,
      { Report: { ...battle, Win: true, Items: SPOILS, First: SPOILS.slice(1, 3) } },
    ],
    ['hunt', MailType.Battle, { Report: { ...battle, Win: false, DefInfo: [{ Base: beast }] } }],
    ['scouts', MailType.Look, { Look: { Sta: 1, Name: LONG, Head: '', Lv: 99, Pos, DefInfo: foes } }],
    ['lost', MailType.Look, { Look: { Sta: 3, Name: LONG, Head: '', Lv: 99, Pos } }],
    [
      ...(['building', MailType.Look] as const),
      {
        Look: {
          Sta: 1,
          Name: '',
          Head: '',
          Lv: 1,
          Pos,
          DefInfo: foes,
          Type: MapObjType.GangPagoda,
          Gang: { Pagoda: { Id: 'p', CId: 4, Time: 0, BuildInfo } as never },
        },
      },
    ],
    ['field', MailType.Collect, { Collect: { Type: 0, CId: 101, Pos, Items: SPOILS.slice(0, 1) } }],
    ['prey', MailType.Collect, { Collect: { Type: 4, CId: 305, Pos, Items: SPOILS } }],
    [
      ...(['captive', MailType.Capture] as const),
      { Capture: { Pos, UName: LONG, UHead: '', GId: 1, GCode: 'CRN' } },
      2,
    ],
    [
      ...(['dragon', MailType.Battle] as const),
      {
        Report: {
          ...battle,
          Win: false,
          DragonComing: { SelfAtt: 1000, AllAtt: 45_000, MonsterStatus: boss },
          Items: SPOILS,
        },
      },
    ],
  ];
};
