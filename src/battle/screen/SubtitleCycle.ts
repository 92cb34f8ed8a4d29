// Which line scrolls over a battle next: the chapter's, or what the player said at that place before.
import { LMgr } from '#core/language/LMgr';
import { parseJson } from '#core/runtime/parseJson';
import { DeviceText, LocalStorageMgr } from '#core/storage/LocalStorageMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { SubtitleDefine, type SubtitleObjs, subtitleHeight } from '#types/battle';

export interface SubtitleLine {
  text: string;
  speed: number;
  isMine: boolean;
  /** From the middle of the screen. */
  height: number;
}

/** What was kept; damaged parts count as absent. */
function readKept(): SubtitleObjs {
  const kept = parseJson(LocalStorageMgr.it().get(DeviceText.SUBTITLE)) as Partial<SubtitleObjs> | undefined;
  return { open: kept?.open === 1 ? 1 : 0, objs: { ...kept?.objs } };
}

export class SubtitleCycle {
  private readonly kept = readKept();
  private readonly own: { txts: string[]; idxs: number[] };
  private readonly texts: readonly string[];
  private readonly speeds: readonly number[];
  private slot = 0;
  private lastTime = 0;
  private waited = 0;

  constructor(group: number, kind: number) {
    const row = csvMgr.getDataById('SubtitleGroup', group);
    this.texts = listCell<number>(row?.SubtitleIds).map((id) =>
      LMgr.TC(csvMgr.getDataById('Subtitle', id)?.Title ?? ''),
    );
    this.speeds = listCell<number>(row?.Speeds);
    const { objs } = this.kept;
    const types = { ...objs[kind]?.types };
    objs[kind] = { types };
    const { txts, idxs } = types[group] ?? {};
    this.own = { txts: Array.isArray(txts) ? txts : [], idxs: Array.isArray(idxs) ? idxs : [] };
    types[group] = this.own;
  }

  /** The line that is due, one a second. */
  next(time: number): SubtitleLine | null {
    this.waited += time - this.lastTime;
    this.lastTime = time;
    if (this.waited <= SubtitleDefine.SUBTITLE_TIME) return null;
    if (this.slot >= this.texts.length) this.slot = 0;
    const own = this.own.txts[this.own.idxs.indexOf(this.slot)];
    return own === undefined
      ? this.take(this.texts[this.slot] ?? '', false, this.speeds[this.slot])
      : this.take(own, true);
  }

  /** The player's own words come at once, and again in later battles at the same place. */
  say(text: string): SubtitleLine {
    this.own.txts.push(text);
    this.own.idxs.push(this.slot);
    this.save();
    return this.take(text, true);
  }

  private take(text: string, isMine: boolean, speed: number = SubtitleDefine.SPEED): SubtitleLine {
    this.waited = 0;
    return { text, speed, isMine, height: subtitleHeight(this.slot++) };
  }

  get isHidden(): boolean {
    return this.kept.open === 1;
  }

  set isHidden(isHidden: boolean) {
    this.kept.open = isHidden ? 1 : 0;
    this.save();
  }

  private save(): void {
    LocalStorageMgr.it().set(DeviceText.SUBTITLE, JSON.stringify(this.kept));
  }
}
