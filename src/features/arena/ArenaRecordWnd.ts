// The player's last fights in the arena, told in a sentence each.
import { CGame } from '#core/hub/CGame';
import { NOTHING_YET } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { register } from '#core/registry';
import { DateUtils } from '#core/time/DateUtils';
import { ArenaMgr } from '#data/arena/ArenaMgr';
import type { ArenaLog } from '#protocol/index';
import { e } from '#types/events';
import { type UI_ArenaRecordCell, UI_ArenaRecordWnd } from '#ui/bindings/ArenaRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Asks for the log of arena fights and shows each as one coloured sentence, newest first. The
 * request goes out when the window opens; event e52003 brings the fights, and `describe` turns
 * each of them into text while its row is drawn. `describe` needs no window, so it can be tested
 * alone.
 */
const TITLE = 52602;
const TODAY = 52621;
const DAY = 52407;
const WON = 52616;
const LOST = 52617;
const ROSE = 52618;
const FELL = 52619;
/** Who attacked; then whether ranks have changed. */
const LINES = {
  own: { changed: 52615, same: 52614 },
  others: { changed: 52613, same: 52612 },
} as const;

const coloured = (text: string, color: string): string => `[color=${color}]${text}[/color]`;

function timeOf(time: number): string {
  // Battle times are in seconds. This helper is given milliseconds, while isSameDay gets the raw
  // seconds, in the same unit as the server's time.
  const { month, days, hours, minute } = DateUtils.it().getFormatBySecond9(time * 1000);
  const isToday = DateUtils.it().isSameDay(time, CGame.time.serverTime);
  return `${isToday ? LMgr.TN(TODAY) : LMgr.Targs(DAY, month, days)} ${hours}:${minute}`;
}

export function describe({ BattleTime, BattleType, Result, OtherName, RankOld, RankNew }: ArenaLog): string {
  // Type 1 means that the player himself attacked; with any other value the opponent did.
  const texts = BattleType === 1 ? LINES.own : LINES.others;
  // The order is fixed by the placeholders of the texts: {0} time, {1} opponent, {2} result. The
  // texts for changed ranks also take {3} up or down and {4} the new rank.
  const parts = [
    coloured(timeOf(BattleTime), '#be8150'),
    coloured(playerText(OtherName), '#ff2a00'),
    Result === 1 ? coloured(LMgr.TN(WON), '#4cba09') : coloured(LMgr.TN(LOST), '#645c4c'),
  ];
  // Must come before the test for a rise: 0 and 0 would otherwise be told as a climb, since an old
  // rank of 0 counts as lowest.
  if (RankOld === RankNew) return LMgr.Targs(texts.same, ...parts);
  // Who had no rank stood below all others.
  const hasRisen = RankOld === 0 || RankOld > RankNew;
  // A smaller number is the better place: 12 to 9 has risen, 9 to 12 has fallen, and 0 to 50 has
  // risen.
  return LMgr.Targs(texts.changed, ...parts, LMgr.TN(hasRisen ? ROSE : FELL), RankNew);
}

class ArenaRecordCell extends UIComponent<UI_ArenaRecordCell> {
  static {
    register('ArenaRecordCell', this);
  }

  setDesStr(text = ''): void {
    this.view.desStr.text = text;
  }
}

export class ArenaRecordWnd extends UIWindow<UI_ArenaRecordWnd> {
  static {
    this.register(UI_ArenaRecordWnd, { closedBy: ['closeBtn'] });
  }

  private showFights!: ShowRows<ArenaLog>;

  override onInit(): void {
    const { list, noDateStr } = this.view;
    this.captions({ titleStr: TITLE, noDateStr: NOTHING_YET });
    // Hidden until the answer is here, or the window would claim that there are no fights while
    // the log is still on its way.
    noDateStr.visible = false;
    list.setVirtual();
    this.showFights = this.rowsOf(list, ArenaRecordCell, (cell, fight: ArenaLog) =>
      cell.setDesStr(describe(fight)),
    );
    ArenaMgr.it().C2SArenaLog();
    // The page below shows the place to which the last of them has led.
    ArenaMgr.it().C2SArenaGSR();
  }

  protected override regEvent(): void {
    // An event without a list counts as an empty log and brings up the hint.
    this.listen(e.e52003, (fights = []) => {
      // Sorted as a copy, so the array of the event stays as it was.
      this.showFights(fights.toSorted((a, b) => b.BattleTime - a.BattleTime));
      this.view.noDateStr.visible = fights.length === 0;
    });
  }
}
