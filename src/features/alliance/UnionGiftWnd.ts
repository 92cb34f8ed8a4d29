// Gifts for all members: what their deeds have brought, opened one by one or all at once.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CLAIM, HIGHEST_REACHED, LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import type { GuideGift } from '#data/alliance/FamilyMembers';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { showAwards, tell } from '#data/tell';
import { type GGiftData, Item_Gang, Item_Type, type Time } from '#protocol/index';
import type { Reply } from '#types/eventArgs';
import { e } from '#types/events';
import { type UI_UnionGiftCell, UI_UnionGiftWnd } from '#ui/bindings/UnionRes';
import { ComRedDot, DotLook } from '#ui/common/controls/ComRedDot';
import { TabButton } from '#ui/common/controls/TabButton';
import { ComDesCell } from '#ui/common/rows/smallRows';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const TITLE = 50194;
const BACKGROUND = 'unionBg_1_png';
const OPENED = 50199;
const DAY_ENDS = 50198;
const OPEN_ALL = 54101;
const NONE = 54103;
const RULE = 10001;
const ABOUT_BOX = 10002;

const enum Tab {
  Common = 0,
  Rare = 1,
}

/** A gift of the server's, or one for newcomers. */
interface Gift {
  row: Row<'GangGiftList'> | null;
  server?: GGiftData;
}

export class UnionGiftWnd extends UIWindow<UI_UnionGiftWnd> {
  static {
    this.register(UI_UnionGiftWnd, { title: TITLE, coversMap: true, is: ['membersOnly'] });
  }

  /** The gifts have come: before, nobody can say that there are none. */
  private isKnown = false;
  private reply: Reply<'S2C_GangGiftList'> = {};
  private lists: readonly [common: readonly GGiftData[], rare: readonly GGiftData[]] = [[], []];
  private guide: readonly GuideGift[] = [];
  /** Gifts of whose end the server has been asked. */
  private readonly ended = new Set<string>();
  private tabs: readonly TabButton[] = [];
  private boxDot!: ComRedDot;
  private showGifts!: ShowRows<Gift>;

  override onInit(): void {
    const { view } = this;
    view.loadBg.url = BACKGROUND;
    this.captions({
      puTongTabBtn: 50196,
      xiYouTabBtn: 50197,
      txtNone: 'alliance.gift.none',
    });
    this.tabs = [view.puTongTabBtn, view.xiYouTabBtn].map((tab) => this.own(TabButton.on(tab)));
    this.boxDot = this.own(ComRedDot.on(view.boxDot));
    const key = csvMgr.getDataArr('Item', { Type: Item_Type.Gang, ItemType: Item_Gang.GangGiftKey })[0];
    if (key) App.U.setCommonCostInfo(view.costIcon, key.Id);
    const rule = csvMgr.getDataById('Rule', ABOUT_BOX);
    this.own(ComDesCell.on(view.checkDesIR, LMgr.list(rule?.Value ?? '')[1]));
    view.list.setVirtual();
    this.showGifts = this.rowsOf(view.list, UnionGiftCell, this.drawGift);
    this.refresh();
    UnionMgr.it().C2SGangGiftList();
  }

  protected override regEvent(): void {
    const { view } = this;
    this.listen(e.e33033, (reply, common, rare, guide) => {
      const soonest = (gifts: readonly GGiftData[]) => gifts.toSorted((a, b) => a.OutTime - b.OutTime);
      this.isKnown = true;
      this.reply = reply;
      this.lists = [soonest(common), soonest(rare)];
      this.guide = guide;
      this.refresh();
    });
    this.listen(e.e33038, (awards) => showAwards(awards));
    this.listen(e.e33039, (keys) => {
      this.reply = { ...this.reply, GiftKey: keys };
      this.showHead();
    });
    this.listen(e.e99999, this.tick);
    view.tabType.onChange(this.refresh, this);
    view.oneKeyBtn.onClick(this.openAll, this);
    view.boxArea.onClick(this.openBox, this);
    view.sprMask.onClick(() => (view.checkIcon.isOn = false), this);
    view.ruleBtn.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULE), this);
  }

  // ---- what it shows -----------------------------------------------------------------------------------------------

  private get tab(): Tab {
    return this.view.tabType.selectedIndex;
  }

  /** The player has opened as many common gifts as a day allows. */
  private get isDayOver(): boolean {
    return App.P.getGangGiftNum() >= Global.it().getGangDayGetGiftNum();
  }

  /** Only common gifts are opened together. */
  private get canOpenAll(): boolean {
    return this.guide.length > 0 || (this.lists[Tab.Common].length > 0 && !this.isDayOver);
  }

  private get gifts(): readonly Gift[] {
    if (this.tab === Tab.Common && this.guide.length > 0)
      return this.guide.map(({ curCfg }) => ({ row: curCfg }));
    return this.lists[this.tab].map((server) => ({
      server,
      row: csvMgr.getDataById('GangGiftList', server.GGift),
    }));
  }

  private refresh(): void {
    const [common, rare] = this.lists;
    for (const [i, count] of [this.guide.length || common.length, rare.length].entries()) {
      this.tabs[i]?.setRedType(DotLook.Number);
      this.tabs[i]?.setNumStr(count);
      this.tabs[i]?.setHideRed(count > 0);
    }
    const { oneKeyBtn } = this.view;
    oneKeyBtn.touchable = this.isKnown;
    // Beside rare gifts, "all" would promise those, too.
    oneKeyBtn.title = LMgr.TN(this.tab === Tab.Rare ? 'alliance.gift.openCommon' : OPEN_ALL);
    this.showHead();
    const { gifts } = this;
    this.view.hasAny.isOn = gifts.length > 0 || !this.isKnown;
    this.showGifts(gifts);
    this.tick();
  }

  private showHead(): void {
    const { view } = this;
    const { GiftId = 1, GiftExp = 0, GiftKey = 0 } = this.reply;
    const level =
      csvMgr.getDataById('GangGiftBase', GiftId) ?? csvMgr.getDataById('GangGiftBase', GiftId - 1);
    const needed = level?.UpExp ?? 0;
    view.curLvStr.text = `${LMgr.TN(TITLE)}  ${LMgr.Targs(LV_SHORT, level?.Lv ?? 1)}`;
    Object.assign(view.lvProgressBar, { min: 0, max: Math.max(1, needed), value: needed > 0 ? GiftExp : 1 });
    view.lvProgressBar.titleStr.text = needed > 0 ? `${GiftExp}/${needed}` : LMgr.TN(HIGHEST_REACHED);
    view.costValue.text = `${GiftKey}/${level?.NeedKey ?? 0}`;
    const boxes = App.F.getMyFamilyMemberInfo()?.MemberGiftBox ?? 0;
    this.boxDot.isVisible = boxes > 0;
    this.boxDot.setRedType(DotLook.Number);
    this.boxDot.setNumStr(boxes);
    view.getNumStr.text = `${LMgr.TN(OPENED)}${App.P.getGangGiftNum()}/${Global.it().getGangDayGetGiftNum()}`;
    view.oneKeyBtn.grayed = this.isKnown && !this.canOpenAll;
  }

  private drawGift(cell: UnionGiftCell, gift: Gift): void {
    const isBarred = gift.server !== undefined && this.tab === Tab.Common && this.isDayOver;
    // First: one that has ended asks at once.
    cell.setCB(() => this.open(gift), this);
    cell.setCB_2(() => this.askAfter(gift), this);
    cell.show(gift, isBarred);
  }

  /** Once for each: the server's answer may still list it. */
  private askAfter({ server }: Gift): void {
    if (!server || this.ended.has(server.MapId)) return;
    if (UnionMgr.it().C2SGangGiftList()) this.ended.add(server.MapId);
  }

  private tick(): void {
    const { hours, minute, second } = CGame.time.getCurDayResiduaTime();
    this.view.refreshTimeStr.text = labelled(LMgr.TN(DAY_ENDS), `${hours}:${minute}:${second}`);
  }

  // ---- what a tap does ---------------------------------------------------------------------------------------------

  private open({ server, row }: Gift): void {
    if (!server && row) UnionMgr.it().C2SGangGiftSelf([row.Id]);
    else if (server && this.tab === Tab.Rare) UnionMgr.it().C2SGangGiftOpen(2, server.MapId);
    else if (server && !this.isDayOver) UnionMgr.it().C2SGangGiftOpen(1, server.MapId);
  }

  /** The common ones, whichever tab is open. */
  private openAll(): void {
    if (this.guide.length > 0) UnionMgr.it().C2SGangGiftSelf(this.guide.map(({ curCfg }) => curCfg.Id));
    else if (this.canOpenAll) UnionMgr.it().C2SGangGiftOpen(1);
    else if (!this.isDayOver) tell(NONE);
  }

  private openBox(): void {
    if ((App.F.getMyFamilyMemberInfo()?.MemberGiftBox ?? 0) > 0) UnionMgr.it().C2SGangGiftKey();
    else this.view.checkIcon.isOn = true;
  }
}

const TIME_LEFT = 54100;
/** Seconds by which the server's clock may be late. */
const LATE = 2;

export class UnionGiftCell extends UIComponent<UI_UnionGiftCell> {
  private ends: Time = 0;
  private isTimed = false;
  private onOpen = (): void => {};
  private onExpired = (): void => {};

  override onInit(): void {
    this.captions({ getBtn: CLAIM, desStr_1: TIME_LEFT });
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.tick);
    this.view.getBtn.onClick(() => this.onOpen(), this);
  }

  setCB(call: () => void, owner: object): void {
    this.onOpen = call.bind(owner);
  }

  /** Its time is over. */
  setCB_2(call: () => void, owner: object): void {
    this.onExpired = call.bind(owner);
  }

  show({ row, server }: Gift, isBarred: boolean): void {
    const { view } = this;
    view.iconStr.url = (row && csvMgr.getDataById('Item', row.Des)?.Icon) ?? '';
    view.giftNameStr.text = row ? LMgr.TC(row.Name) : '';
    view.getBtn.grayed = isBarred;
    view.giftType.isOn = this.isTimed = server !== undefined;
    this.ends = server?.OutTime ?? 0;
    this.tick();
  }

  private tick(): void {
    // Rows that the list keeps for later still hear of every second.
    if (!this.isTimed || !this.isShow()) return;
    this.view.timeStr.text = CGame.time.formatSec(CGame.time.getLastSec(this.ends));
    if (CGame.time.getLastSec(this.ends + LATE) === 0) this.onExpired();
  }
}
