// The hall of emperors: who reigns, who reigned before, and how long until the next war for the throne.
import { CGame } from '#core/hub/CGame';
import { SURE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { DateUtils } from '#core/time/DateUtils';
import { EmperorData } from '#data/emperor/EmperorData';
import type { EmperorCityBattleLog, EmperorCityOwner, Time } from '#protocol/index';
import { e } from '#types/events';
import {
  type UI_EmperorBattleRecordCell,
  UI_EmperorBattleRecordWnd,
  type UI_EmperorHistoryCell,
  UI_EmperorStatueWnd,
} from '#ui/bindings/EmperorCityRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { EmperorUserIcon } from './portraits';

const RECORDS = 20808;
const THE_NTH = 54918;
const WITH_TAG = 54919;
const WITHOUT = 54920;
const CROWNED = 20804;
const PEACE = 20755;
const WAR = 54921;
const TIME_LEFT = 54915;
const CLOSED = 55022;
const PICTURE = 'emperorBg_4_png';

/** Pages of `ActType`. */
const enum Throne {
  Taken = 0,
  Empty = 1,
}

/**
 * Serves past and present emperors as well as fighters, which share these fields. A GId of 0 means
 * no alliance, and then the text without a tag is used.
 */
const labelOf = ({ GId, GCode, UName }: EmperorCityBattleLog): string =>
  GId > 0
    ? LMgr.Targs(WITH_TAG, playerText(GCode), playerText(UName))
    : LMgr.Targs(WITHOUT, playerText(UName));

/**
 * Time counts in seconds and is multiplied by 1000 for the formatter. The parts are joined as they
 * come, so year 2030, month 3 and day 7 read 2030-3-7.
 */
function crownedAt(time: Time): string {
  const { year, month, days } = DateUtils.it().getFormatBySecond9(time * 1000);
  return LMgr.Targs(CROWNED, `${year}-${month}-${days}`);
}

/**
 * The number is fixed while the list still runs from the first emperor to the last, so it survives
 * the reversal for display.
 */
interface Reign {
  emperor: EmperorCityOwner;
  number: number;
}

/**
 * Draws one past reign; the number fills the same text that the window uses for the emperor of
 * today.
 */
class EmperorHistoryCell extends UIComponent<UI_EmperorHistoryCell> {
  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.userIcon));
  }

  upData({ emperor, number }: Reign): void {
    const { txtName, txtTime, txtDesc } = this.view;
    this.head.setIcon(emperor.UHead);
    txtName.text = LMgr.Targs(THE_NTH, number);
    txtTime.text = crownedAt(emperor.Time);
    txtDesc.text = labelOf(emperor);
  }
}

/**
 * The present emperor, the list of past ones and a countdown share one window. upData redraws all
 * of it on e71005, while e99999 only runs count, so the remaining time can move without the list
 * being built again.
 */
export class EmperorStatueWnd extends UIWindow<UI_EmperorStatueWnd> {
  static {
    this.register(UI_EmperorStatueWnd, { title: 55008, coversMap: true });
  }

  private emperor!: EmperorUserIcon;
  private showHistory!: ShowRows<Reign>;
  /** Of the war that runs, or the start of the next one. */
  private lastTime: Time = 0;

  override onInit(): void {
    const { view } = this;
    this.captions({ recordBtn: RECORDS, desStr_1: 54914, desStr_2: 52007 });
    view.loadIcon.url = PICTURE;
    this.emperor = this.own(EmperorUserIcon.on(view.headCell));
    // The list is made virtual before the first rows go in, which happens in upData at the end.
    view.list.setVirtual();
    this.showHistory = this.rowsOf(view.list, EmperorHistoryCell);
    this.upData();
  }

  protected override regEvent(): void {
    this.listen(e.e71005, this.upData);
    this.listen(e.e99999, this.count);
    this.view.recordBtn.onClick(() => CGame.ui.showPanel('EmperorBattleRecordWnd'), this);
  }

  private upData(): void {
    const data = EmperorData.it();
    const { isOpen, endTime } = data.emperorOpenActivity;
    // Has to be stored before count runs at the end of this method, or the old time would be
    // shown.
    this.lastTime = endTime;
    // Three past emperors are numbered 1, 2 and 3 and shown as 3, 2 and 1; the one who reigns now
    // is then number 4, which is past.length + 1.
    const past = data.historyEmperorData().map((emperor, i): Reign => ({ emperor, number: i + 1 }));
    // Reverses in place, which touches only the array that map has just made and leaves its length
    // as it was.
    this.showHistory(past.reverse());
    this.view.desStr_0.text = LMgr.TN(isOpen ? WAR : PEACE);
    // While the war is on the throne counts as empty, whoever may still be on record. Only the
    // page is switched then; the fields of the present emperor are not filled.
    if (isOpen) this.view.ActType.selectedIndex = Throne.Empty;
    else this.showEmperor(data.isEmperorData(), past.length + 1);
    this.count();
  }

  /**
   * Both cases set the same fields, so nothing of a former emperor stays behind when the throne
   * falls empty.
   */
  private showEmperor(emperor: EmperorCityOwner | null, number: number): void {
    const { view } = this;
    view.ActType.selectedIndex = emperor ? Throne.Taken : Throne.Empty;
    view.txtCurName.text = emperor ? LMgr.Targs(THE_NTH, number) : '';
    view.txtCurTime.text = emperor ? crownedAt(emperor.Time) : LMgr.Targs(CROWNED, '');
    view.txtCurDesc.text = emperor ? labelOf(emperor) : '';
    this.emperor.upData(emperor);
  }

  private count(): void {
    const { txtLastTime } = this.view;
    // The closed text goes before any countdown. With the function open but no end time, the text
    // is left as it is.
    if (!EmperorData.it().getEmperorFunOpen()) txtLastTime.text = LMgr.TN(CLOSED);
    else if (this.lastTime > 0)
      txtLastTime.text = LMgr.Targs(TIME_LEFT, DateUtils.countTimeAc(this.lastTime).sortTimeStr);
  }
}

/**
 * Shows one fighter with the same label as an emperor, but without number or date.
 */
class EmperorBattleRecordCell extends UIComponent<UI_EmperorBattleRecordCell> {
  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.userIcon));
  }

  upData(fighter: EmperorCityBattleLog): void {
    this.head.setIcon(fighter.UHead);
    this.view.txtDesc.text = labelOf(fighter);
  }
}

/** Who fought for the city, the last one first. */
export class EmperorBattleRecordWnd extends UIWindow<UI_EmperorBattleRecordWnd> {
  static {
    this.register(UI_EmperorBattleRecordWnd, { title: 'court.fighters', closedBy: ['closeBtn'] });
  }

  override onInit(): void {
    const { lstRecord } = this.view;
    this.captions({ closeBtn: SURE });
    lstRecord.setVirtual();
    // Copied before it is reversed, because reverse works in place and would turn round the log
    // kept by EmperorData.
    this.rowsOf(lstRecord, EmperorBattleRecordCell)([...EmperorData.it().getBattleLog()].reverse());
  }
}
