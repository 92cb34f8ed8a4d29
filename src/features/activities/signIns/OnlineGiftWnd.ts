// Gifts for the time that the player is online today: one after the other, or all that are due at once.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CLAIMED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { OnlineGiftMgr } from '#data/activities/OnlineGiftMgr';
import { OnlineSecsAwardData } from '#data/activities/OnlineSecsAwardData';
import { tell } from '#data/tell';
import { e } from '#types/events';
import {
  type UI_OnlineAwardCell,
  type UI_OnlineGiftLine,
  UI_OnlineGiftWnd,
} from '#ui/bindings/OnlineGiftRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { inLines } from '#ui/framework/inLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lists the gifts by Id, four to a line, and claims one by a tap on its icon or all that are due
 * by the button. A claim only sends the Ids; what a cell shows is worked out from the player's
 * data and the server's clock each time it refreshes. Cells refresh on e99999 by themselves, while
 * the window rebuilds its lines on e10005.
 */
const NOTHING_YET = 53205;
const READY = 52918;
const CLOCK = 52522;
const PER_LINE = 4;

type Gift = NonNullable<ReturnType<OnlineSecsAwardData['getOnlineSecsAwardData']>>;

/**
 * Seconds since the start of this stay plus those counted before: a start at 1000, a clock at 1600
 * and 300 counted before give 900.
 */
const online = (): number => CGame.time.serverTime - App.P.getOnlineStart() + App.P.getOnlineSecs();
/**
 * The Id's presence as a key is enough; the value under it plays no part.
 */
const isClaimed = ({ cfg }: Gift): boolean => cfg.Id in App.P.getOnlineLs();
const isDue = (gift: Gift): boolean => !isClaimed(gift) && online() >= gift.cfg.Value;

export class OnlineGiftWnd extends UIWindow<UI_OnlineGiftWnd> {
  static {
    this.register(UI_OnlineGiftWnd, { closedBy: ['closeBtn', 'bgMask'] });
  }

  private showLines!: ShowRows<readonly Gift[]>;

  override onInit(): void {
    const { loadBg, list } = this.view;
    loadBg.url = 'onlineGiftBg_png';
    this.captions({ onlineBtn: 23368 });
    this.showLines = this.rowsOf(list, OnlineGiftLine);
    this.refresh();
  }

  protected override regEvent(): void {
    const { onlineBtn } = this.view;
    onlineBtn.onClick(this.claimAll, this);
    this.listen(e.e10005, this.refresh);
  }

  private get gifts(): Gift[] {
    const all = Object.values(OnlineSecsAwardData.it().getAllData());
    // Object.values makes a new array, so sorting it in place leaves the store's own data in its
    // order.
    return all.sort((a, b) => a.cfg.Id - b.cfg.Id);
  }

  private refresh(): void {
    const { gifts } = this;
    // An empty list passes this test as well, so the window also closes when there are no gifts.
    if (gifts.every(isClaimed)) {
      this.hiddenSelf();
      return;
    }
    this.showLines(inLines(gifts, PER_LINE));
  }

  private claimAll(): void {
    const due = this.gifts.filter(isDue).map(({ cfg }) => cfg.Id);
    if (due.length > 0) OnlineGiftMgr.it().C2SOnlineAward(due);
    else tell(NOTHING_YET);
  }
}

class OnlineGiftLine extends UIComponent<UI_OnlineGiftLine> {
  private cells: OnlineAwardCell[] = [];

  override onInit(): void {
    const { cell_1, cell_2, cell_3, cell_4 } = this.view;
    // The number of cells has to match PER_LINE, since a fifth gift in a line would find no cell.
    this.cells = [cell_1, cell_2, cell_3, cell_4].map((cell) => this.own(OnlineAwardCell.on(cell)));
  }

  show(gifts: readonly Gift[]): void {
    // A line that is not full gives null to the cells left over, which hide themselves: with two
    // gifts, the third and fourth cells vanish.
    for (const [i, cell] of this.cells.entries()) cell.show(gifts[i] ?? null);
  }
}

class OnlineAwardCell extends UIComponent<UI_OnlineAwardCell> {
  private gift: Gift | null = null;
  private icon!: CItemIcon;
  private light!: Armature;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemIcon));
    this.icon.isShowNum = true;
    this.light = Armature.create(this.view.loadArmature.displayObject, 'zaixian', 'zaixian', 0, 0, 0);
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.refresh);
    this.view.itemIcon.onClick(() => {
      // The test is made at the tap, not taken from the last drawing, so a gift already claimed is
      // not asked for again.
      if (this.gift && isDue(this.gift)) OnlineGiftMgr.it().C2SOnlineAward([this.gift.cfg.Id]);
    }, this);
  }

  protected override onDestroyChildren(): void {
    // The light is made directly and not through own, so the cell has to destroy it itself.
    this.light.destroy();
  }

  show(gift: Gift | null): void {
    this.gift = gift;
    this.isVisible = gift !== null;
    const [item, amount] = gift?.awardData[0] ?? [];
    if (item && amount) this.icon.setConfigData(item, amount);
    this.refresh();
  }

  private refresh(): void {
    const { gift } = this;
    if (!gift) return;
    const { isGet, showRed, itemName } = this.view;
    isGet.isOn = isClaimed(gift);
    showRed.isOn = isDue(gift);
    this.light.visible = isDue(gift);
    // A due gift gives up the icon's tip, because the tap then claims it.
    this.icon.isShowDefaultTip = !isDue(gift);
    itemName.text = stateText(gift);
  }
}

/** A countdown begins when the gift before is reached. */
function stateText(gift: Gift): string {
  if (isClaimed(gift)) return LMgr.TN(CLAIMED);
  if (isDue(gift)) return `[color=#01ff55]${LMgr.TN(READY)}[/color]`;
  // Until addTime is reached the gift shows its own text; the countdown is for the gift whose turn
  // it is.
  if (online() < gift.addTime) return LMgr.TC(gift.cfg.BG);
  const left = gift.cfg.Value - online();
  const two = (n: number): string => String(Math.floor(n)).padStart(2, '0');
  // Each part is rounded down and filled to two digits: 3725 seconds left give 01, 02 and 05.
  return `[color=#ffe956]${LMgr.Targs(CLOCK, two(left / 3600), two((left % 3600) / 60), two(left % 60))}[/color]`;
}
