// What the chronicle of the emperor's city tells: who reigned, what was decreed, and who made trouble.
import { PLACE, TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { csvMgr } from '#core/tables/csvMgr';
import { DateUtils } from '#core/time/DateUtils';
import type { EmperorCityData, EmperorCityGCZLLog, Point, Time } from '#protocol/index';
import { type Decree, decrees } from './tables';

export interface ChronicleLine {
  time: Time;
  timeStr: string;
  desStr: string;
}

export const enum Chronicle {
  Emperor = 1,
  Decrees = 2,
  Mischief = 3,
}

const REIGNS = 54987;
const MISCHIEF = 54988;
const COLLECTED = 54972;
const ORDERED = 54973;
const HOUR = 3600;
export const wholeHours = (seconds: number | string | undefined): number =>
  Math.floor(Number(seconds) / HOUR);
/** `MinType` of decrees: all up to the seventh are for everybody; these are aimed at one player. */
const FOR_ALL = 7;
export const AT_PLAYERS = [8, 9, 10, 11];
export const EXILE = 10;

const decreeOf = (id: number): Decree | undefined => decrees().find(({ cfg }) => cfg.Id === Number(id));

export const timeText = (time: Time): string => {
  const { year, month, days, hours, minute } = DateUtils.it().getFormatBySecond9(time * 1000);
  return `${year}-${month}-${days}  ${hours}:${minute}`;
};

/** What players have typed is shown as it is. */
export const mentioned = (code: string | undefined, name = ''): string =>
  code ? LMgr.Targs(TAGGED, playerText(code), playerText(name)) : playerText(name);
const placeText = (pos: Point | undefined): string => (pos ? LMgr.Targs(PLACE, pos.X, pos.Y) : '');

export function getGCZLRecrodDes(kind: number, record: EmperorCityGCZLLog): string {
  const decree = decreeOf(record.Id);
  const isAimed = AT_PLAYERS.includes(kind);
  if (!decree || (!isAimed && !(kind >= 1 && kind <= FOR_ALL))) return '';
  const chief = csvMgr.getCsvData('EmperorCityPos')?.[1]?.Name;
  return LMgr.TargsStr(
    decree.sortTSData[0] ?? '',
    chief ? LMgr.TC(chief) : '',
    mentioned(record.GCode, record.UName),
    LMgr.TN(decree.cfg.Type === 1 ? COLLECTED : ORDERED),
    LMgr.TC(decree.cfg.Name),
    ...(isAimed ? [mentioned(record.TGCode, record.TUName)] : []),
    ...(kind === EXILE ? [placeText(record.TPos)] : []),
  );
}

function mischiefLines({ DLPHLogs = [] }: EmperorCityData): ChronicleLine[] {
  return DLPHLogs.flatMap(({ DLPH, Time: time, UName, GCode, Pos, Ex }) => {
    const row = csvMgr.getCsvData('EmperorCityDLPH')?.[DLPH];
    if (row?.Type !== 1 || Ex !== 0) return [];
    const buff = csvMgr.getCsvData('PlayerBuff')?.[row?.BuffID ?? ''];
    const desStr = buff
      ? LMgr.Targs(
          MISCHIEF,
          mentioned(GCode, UName),
          placeText(Pos),
          LMgr.TC(buff.Desc),
          wholeHours(buff.KeepTime),
        )
      : '';
    return [{ time, timeStr: timeText(time), desStr }];
  });
}

export function getRecordTypeListData(kind: number, city: EmperorCityData | null): ChronicleLine[] {
  if (!city) return [];
  if (kind === Chronicle.Emperor) {
    const { Set: isCrowned, GCode, UName, Time: time = 0 } = city.OwnerCur ?? {};
    return isCrowned === 1
      ? [{ time, timeStr: timeText(time), desStr: LMgr.Targs(REIGNS, mentioned(GCode, UName)) }]
      : [];
  }
  if (kind === Chronicle.Mischief) return mischiefLines(city);
  if (kind !== Chronicle.Decrees) return [];
  return (city.GCZLLog ?? []).flatMap((record) => {
    const decree = decreeOf(record.Id);
    if (!decree) return [];
    const desStr = getGCZLRecrodDes(decree.cfg.MinType, record);
    return [{ time: record.Time, timeStr: timeText(record.Time), desStr }];
  });
}
