// One office: who holds it, what it brings him, and what the emperor may do about it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { DateUtils } from '#core/time/DateUtils';
import { AttributeData } from '#data/attributes/AttributeData';
import { mentioned } from '#data/emperor/chronicle';
import { EmperorData } from '#data/emperor/EmperorData';
import { EmperorMgr } from '#data/emperor/EmperorMgr';
import { tell } from '#data/tell';
import type { EmperorCityPos, Time } from '#protocol/index';
import { ColorDef } from '#types/ColorDef';
import { e } from '#types/events';
import { UI_EmperorOfficeInfoWnd } from '#ui/bindings/EmperorCityRes';
import { ComAttrCell_0, Trend } from '#ui/common/rows/attributeRows';
import { UIWindow } from '#ui/framework/UIWindow';
import { Choice, chooseRuler } from './EmperorUserSelectWnd';
import { EmperorOfficalIcon, isMe, officeOf } from './portraits';

const OFFICE = 54936;
const DISGRACE = 54937;
const IN_DISGRACE = 2;
const VACANT = 54940;
const RESTS = 55014;
const RESTS_STILL = 55015;

export class EmperorOfficeInfoWnd extends UIWindow<UI_EmperorOfficeInfoWnd> {
  static {
    this.register(UI_EmperorOfficeInfoWnd);
  }

  private jobId = 0;
  private icon!: EmperorOfficalIcon;
  /**
   * Kept from the last `upData`, so that the taps act on the same person the window shows. Null
   * means the office is vacant.
   */
  private holder: EmperorCityPos | null = null;
  /** Until then nobody else can have it. */
  private lastTime: Time = 0;

  override onInit(jobId: number): void {
    const { view } = this;
    // Turns a numeric string into a number too, so "3" and 3 open the same office.
    this.jobId = Number(jobId);
    const row = csvMgr.getDataById('EmperorCityPos', this.jobId);
    // An office without a row in the table gets the ordinary title.
    const title = row?.JobMaxType === IN_DISGRACE ? DISGRACE : OFFICE;
    this.frame.setTitle(LMgr.TN(title));
    this.captions({ outgoingBtn: 54938, playerInfoBtn: 20709, chatBtn: 54939, appointBtn: 54905 });
    this.icon = this.own(EmperorOfficalIcon.on(view.jobCell));
    // A tap on the portrait does the same as the button for appointing, with the same checks.
    this.icon.setCB(this.appoint, this);
    // What the office brings comes from the table and doesn't depend on the holder, so it's drawn
    // once and `upData` leaves it alone.
    this.rowsOf(view.list, ComAttrCell_0, drawGain)(gainsOf(row?.Buff));
    this.upData();
  }

  protected override regEvent(): void {
    const { appointBtn, outgoingBtn, playerInfoBtn, chatBtn } = this.view;
    this.listen(e.e71003, this.upData);
    // Only the remaining time is redrawn on a tick; holder and buttons change with news about the
    // offices.
    this.listen(e.e99999, this.count);
    appointBtn.onClick(this.appoint, this);
    outgoingBtn.onClick(this.dismiss, this);
    playerInfoBtn.onClick(this.showHolder, this);
    chatBtn.onClick(this.write, this);
  }

  // ---- what it shows -----------------------------------------------------------------------------------------------

  private upData(): void {
    // Runs on opening and again on news, and first replaces `holder`, on which the buttons and the
    // taps depend.
    const { view, jobId } = this;
    const data = EmperorData.it();
    const holder = data.getJobPlayerData(jobId);
    this.holder = holder;
    this.icon.upData(officeOf(jobId, holder));
    view.desStr.text = holder ? mentioned(holder.GCode, holder.UName) : LMgr.TN(VACANT);
    view.Type.selectedIndex = holder ? 1 : 0;
    // Appointing and dismissing are for the emperor, and not for the office he holds himself. The
    // gray is only the look: `appoint` and `dismiss` check the same conditions.
    view.appointBtn.grayed = view.outgoingBtn.grayed = !data.isMyEmperorState() || isMe(holder);
    // The emperor can't dismiss himself, so in his own office the button is gone and not merely
    // gray.
    if (holder) view.outgoingBtn.visible = !(isMe(holder) && data.isMyEmperorState());
    view.chatBtn.grayed = !holder || isMe(holder);
    // Has to be set before `count`, which would otherwise show the previous time.
    this.lastTime = data.getJobCDData(jobId);
    this.count();
  }

  private get rests(): boolean {
    // The office is free again as soon as the server time equals `lastTime`.
    return this.lastTime > CGame.time.serverTime;
  }

  private count(): void {
    const { sortTimeStr } = DateUtils.countTimeAc(this.lastTime);
    // Once the time is over the text is emptied by the next tick, without news from the server.
    this.view.timeStr.text = this.rests ? LMgr.Targs(RESTS, sortTimeStr) : '';
  }

  // ---- what a tap does ---------------------------------------------------------------------------------------------

  private appoint(): void {
    if (!EmperorData.it().isMyEmperorState()) return;
    // The rest comes before the question of who holds the office, so the emperor is told about it
    // even where he couldn't appoint anyone anyway.
    if (this.rests) tell(RESTS_STILL);
    else if (!isMe(this.holder)) {
      // The player is picked in another window, which gets the office's id; this one closes and
      // doesn't wait for the outcome.
      chooseRuler(Choice.Appoint, this.jobId);
      this.hiddenSelf();
    }
  }

  private dismiss(): void {
    const { holder } = this;
    // A vacant office has nobody to dismiss. The request names the holder as well as the office,
    // and the window changes only when the news about the offices arrives.
    if (holder && !isMe(holder) && EmperorData.it().isMyEmperorState())
      EmperorMgr.it().C2SEmperorCityPos(this.jobId, holder.UId, 0);
  }

  private showHolder(): void {
    const { holder } = this;
    // The player's own office opens his own role window, another's the general one about a user.
    // In a vacant office the tap does nothing.
    if (isMe(holder)) CGame.ui.showPanel('RoleInfoWnd');
    else if (holder) App.U.showUserInfoPanel(holder.UId);
  }

  private write(): void {
    const { holder } = this;
    // Needs somebody else in the office: a vacant one or the player's own gives no chat.
    if (holder && !isMe(holder)) CGame.ui.showPanel('FriendPrivateChatWnd', holder.UId, holder.UName);
  }
}

interface Gain {
  name: string;
  value: string;
  rises: boolean;
}

function drawGain(cell: ComAttrCell_0, { name, value, rises }: Gain): void {
  cell.setAttrDes(name);
  cell.setAttrValue(value);
  // The arrow's direction is set for each row, since the sign may differ from one gain to the
  // next.
  cell.hideJianTouType(rises ? Trend.Up : Trend.Down);
  cell.hideJianTou(false);
}

/** What its buffs change, the losses in red. */
function gainsOf(buffs = ''): Gain[] {
  // The attributes of all buffs are gathered in one set before the first line is made, so the
  // lines describe the office as a whole and not buff by buff. An id without a row adds null.
  const sum = new AttributeData();
  for (const id of listCell<number>(buffs)) sum.addAttr(csvMgr.getDataById('PlayerBuff', id)?.AttrId ?? null);
  return Object.values(App.U.getAttributeCompare(sum)).flatMap((line) => {
    // An attribute that doesn't change in the end gets no line.
    if (!line || line.aSortValue === 0) return [];
    const rises = line.aSortValue > 0;
    const color = rises ? ColorDef.defaule_type.green_2 : ColorDef.defaule_type.red;
    // A negative value brings its own minus, so only a gain needs a sign: 5 becomes "+5" and -5
    // stays "-5". The color goes around the finished text, sign included.
    const value = `${rises ? '+' : ''}${line.aSortAttrValue}`;
    return [{ name: line.attrName, value: LMgr.TargsStr(color, value), rises }];
  });
}
