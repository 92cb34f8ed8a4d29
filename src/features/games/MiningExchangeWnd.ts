// Offers the alliance one mining stone for another.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import type { BagItemData } from '#data/bag/BagItemData';
import { ChatMgr } from '#data/chat/ChatMgr';
import { MiningMgr } from '#data/games/MiningMgr';
import { tell } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { SysMsgId } from '#protocol/supplement/numbers';
import { UI_MiningExchangeWnd } from '#ui/bindings/MiningRes';
import type { TextKey } from '#ui/bindings/texts';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lets the player pick a stone to give and one to get, then posts the pair to the chat.
 * chooseIndex holds the side being filled, and listed, the hint and the selected slot all follow
 * from it. Each tap on a slot or a stone changes that side or chosen and ends in refresh, which
 * redraws everything. offer posts only when refusal finds nothing in the way.
 */
const LABELS = { noneTip: 30162, hitLabel1: 50025, hitLabel2: 50026, sureBtn: 50027 } as const;
const JOIN_FIRST = 30074;
const CHOOSE_YOURS = 50511;
const CHOOSE_OTHER = 30168;
const TOO_SOON = 50510;

/** Which of the two stones is chosen. */
const enum Side {
  /**
   * The numbers are also the pages of chooseIndex and the places in chosen and slots, so they must
   * stay 0 and 1.
   */
  Given = 0,
  Wanted = 1,
}
const HINTS = { [Side.Given]: 50003, [Side.Wanted]: 50004 } as const;
const OPEN = '0';

export class MiningExchangeWnd extends UIWindow<UI_MiningExchangeWnd> {
  static {
    this.register(UI_MiningExchangeWnd, { title: 50002, closedBy: ['bgMask'] });
  }

  /** Those that may be exchanged. */
  private readonly stones = Global.it().getMiningExchangeItemArray();
  /**
   * Stone and amount, taken from the materials once when the window opens.
   */
  private owned: ItemPair[] = [];
  /** By side; 0 is none. */
  private readonly chosen: [given: number, wanted: number] = [0, 0];
  private slots: readonly CItemIcon[] = [];
  private showStones!: ShowRows<ItemPair>;

  override onInit(materials: readonly BagItemData[] = []): void {
    const { view } = this;
    this.captions(LABELS);
    this.owned = materials
      .filter(({ itemCfgID }) => this.stones.includes(itemCfgID))
      .map(({ itemCfgID, itemAmount }) => [itemCfgID, itemAmount]);
    // The order is that of Side: the place in this array becomes the side that a tap turns to.
    this.slots = [view.haveItem, view.needItem].map((slot, side) => {
      const icon = this.own(CItemIcon.on(slot));
      icon.isShowDefaultTip = false;
      icon.isShowNum = true;
      slot.onClick(() => this.turnTo(side), this);
      return icon;
    });
    view.lstItems.setVirtual();
    this.showStones = this.rowsOf(view.lstItems, CItemIcon, (icon, stone: ItemPair) => {
      icon.isShowDefaultTip = false;
      icon.isShowNum = true;
      icon.setConfigData(...stone);
    });
    this.refresh();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.sureBtn.onClick(this.offer, this);
    // listed is worked out afresh at the tap and matches the rows because each change of side or
    // stone redraws them. A place outside it gives 0, which is no stone.
    view.lstItems.onRowClick((_, place) => this.choose(this.listed[place]?.[0] ?? 0), this);
  }

  private get side(): Side {
    return this.view.chooseIndex.selectedIndex;
  }

  /** What can be chosen now: nobody wants the stone that he gives. */
  private get listed(): readonly ItemPair[] {
    if (this.side === Side.Given) return this.owned;
    // Wanted stones need not be owned, so each is listed with an amount of 1.
    return this.stones.filter((stone) => stone !== this.chosen[Side.Given]).map((stone) => [stone, 1]);
  }

  private turnTo(side: Side): void {
    this.view.chooseIndex.selectedIndex = side;
    this.refresh();
  }

  private refresh(): void {
    const { view, side, listed } = this;
    this.showStones(listed);
    view.noneTip.visible = listed.length === 0;
    view.hitLabel3.text = LMgr.TN(HINTS[side]);
    for (const [place, icon] of this.slots.entries()) {
      const stone = this.chosen[place];
      if (stone) icon.setConfigData(stone, 1);
      else icon.clear();
      icon.isSelected = place === side;
    }
  }

  private choose(stone: number): void {
    const { side, chosen } = this;
    // The stone wanted so far might be the very one now given, so another given stone clears it.
    // Tapping the same one again keeps it.
    if (side === Side.Given && stone !== chosen[Side.Given]) chosen[Side.Wanted] = 0;
    chosen[side] = stone;
    this.refresh();
  }

  /**
   * The text for the first condition that isn't met, or 0 when the offer may go out.
   */
  private refusal(): TextKey | 0 {
    const { delayExTime } = MiningMgr.it();
    const [given, wanted] = this.chosen;
    if (!App.F.getHasFamily()) return JOIN_FIRST;
    if (!given) return CHOOSE_YOURS;
    if (!wanted) return CHOOSE_OTHER;
    // A delayExTime of 0 means no wait. With a wait of 60 and a post at 1000, 1060 is still too
    // soon and 1061 is not.
    const isTooSoon = delayExTime && CGame.time.serverTime - delayExTime <= Global.it().getMiningExTime();
    return isTooSoon ? TOO_SOON : 0;
  }

  private offer(): void {
    const refusal = this.refusal();
    if (refusal) {
      tell(refusal);
      return;
    }
    const poster = [App.P.getName(), App.F.getFamilyName(), String(App.P.getUserId())];
    const isPosted = ChatMgr.it().C2SChatShare(SysMsgId.MiningEx, [
      ...this.chosen.map(String),
      OPEN,
      ...poster,
    ]);
    // Noted only after a successful post, so a failed one doesn't make the player wait.
    if (isPosted) MiningMgr.it().delayExTime = CGame.time.serverTime;
  }
}
