// What the player owns, at the top of every map.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CMath } from '#core/runtime/CMath';
import { formatServerTime } from '#core/time/serverZone';
import { getCostTotalAmount } from '#data/items/amounts';
import { tutorial } from '#map/data/tutorial';
import { TokenType } from '#protocol/index';
import { ResBoxType, ResourceType } from '#types/cdef/items';
import { e } from '#types/events';
import { GiftShopPage } from '#types/shops';
import { type UI_BtnCost, UI_HUDBannerWnd } from '#ui/bindings/HudRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { costs } from '#ui/utils/costs';
import { CountingNumber } from './CountingNumber';

/**
 * One entry drives everything about a button: its amount, its place, when it appears and what a
 * tap opens.
 */
interface Resource {
  button: 'btnEMoney' | 'btnMoney' | 'btnWood' | 'btnFood' | 'btnMetal';
  token: TokenType;
  /** What can't be traded counts, too. */
  bound?: TokenType;
  /** Shown from the level of the palace on that this resource needs. */
  unlocks?: ResourceType;
  /**
   * Without a box a tap leads to the gift shop instead.
   */
  box?: ResBoxType;
}

/**
 * The order here is the order on the screen, as arrange() walks through it. Entries without
 * unlocks are shown at every level.
 */
const RESOURCES: readonly Resource[] = [
  { button: 'btnEMoney', token: TokenType.Cash },
  { button: 'btnMoney', token: TokenType.Gold, bound: TokenType.BindGold, box: ResBoxType.MONEY },
  {
    button: 'btnWood',
    token: TokenType.Wood,
    bound: TokenType.BindWood,
    unlocks: ResourceType.TYPE_2,
    box: ResBoxType.WOOD,
  },
  {
    button: 'btnFood',
    token: TokenType.Food,
    bound: TokenType.BindFood,
    unlocks: ResourceType.TYPE_1,
    box: ResBoxType.FOOD,
  },
  {
    button: 'btnMetal',
    token: TokenType.Iron,
    bound: TokenType.BindIron,
    unlocks: ResourceType.TYPE_3,
    box: ResBoxType.IRON,
  },
];

const MARGIN = 10;

export class HUDBannerWnd extends UIWindow<UI_HUDBannerWnd> {
  static {
    this.register(UI_HUDBannerWnd, { is: ['background', 'lasting'] });
  }

  /**
   * One counter for each button, made when its amount is first shown and used again afterwards, so
   * that a change counts on from the figure on the screen.
   */
  private readonly amounts: Partial<Record<Resource['button'], CountingNumber>> = {};

  protected override regEvent(): void {
    for (const resource of RESOURCES) this.view[resource.button].onClick(() => this.open(resource), this);
    this.listen(e.e11000, this.onToken);
    this.listen(e.e63007, this.arrange);
    this.listen(e.e11009, this.arrange);
    this.listen(e.e21003, this.syncVisible);
    this.listen(e.e10014, this.syncVisible);
    // The clock line costs a listener only where logging or debugging is on, the same condition
    // that shows it.
    if (CGame.LOG_MESSAGE || CGame.DEBUG_MODEL) this.listen(e.e99999, this.syncServerTime);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.view.ShowServerTime.isOn = CGame.LOG_MESSAGE || CGame.DEBUG_MODEL;
    for (const resource of RESOURCES) this.showAmount(resource);
    this.arrange();
    this.syncVisible();
  }

  private onToken(token: number): void {
    // The bound token leads to the same button as the free one. Tokens without a button are
    // ignored.
    const resource = RESOURCES.find((one) => one.token === token || one.bound === token);
    if (resource) this.showAmount(resource);
  }

  private showAmount({ button, token }: Resource): void {
    const view: UI_BtnCost = this.view[button];
    view.CostType.selectedIndex = costs.getCostIndex(token);
    // The counter calls this for its first value at once and for each step after that, so the
    // title is written only here.
    this.amounts[button] ??= new CountingNumber((amount) => {
      view.title = CMath.numToString(amount);
    });
    this.amounts[button].set(getCostTotalAmount(token));
  }

  protected override onDestroyChildren(): void {
    // A count still running would go on writing to the title of a view that is gone.
    for (const amount of Object.values(this.amounts)) amount.stop();
  }

  /** Side by side, without those that the player doesn't know yet. */
  private arrange(): void {
    // In a view 640 wide that runs from right to left, buttons of 100 stand at 530, 430 and so on;
    // otherwise at 10, 110 and so on.
    let x = App.isRTFModel ? this.view.width - MARGIN : MARGIN;
    for (const { button, unlocks } of RESOURCES) {
      const view = this.view[button];
      const known =
        unlocks === undefined || App.P.getMainCityLev() >= Global.it().getResourceUnlockLev(unlocks);
      view.visible = known;
      // A hidden button takes no room: x stays, and the next one moves up into its place.
      if (!known) continue;
      // x is a button's left edge. From the right its width must come off before it is placed;
      // from the left it is added afterwards, for the next one.
      if (App.isRTFModel) x -= view.width;
      view.x = x;
      if (!App.isRTFModel) x += view.width;
    }
  }

  /** Not in the cities of others. */
  private syncVisible(): void {
    // Without a map IsLookModel is undefined, which counts as not looking at another's city.
    this.view.ShowInfo.isOn = tutorial.showsBuildButton && !CGame.map?.IsLookModel;
  }

  private syncServerTime(): void {
    // The server's time is in seconds, the formatter is given ms.
    this.view.txtLog.text = formatServerTime(CGame.time.serverTime * 1000, 'HH:MM:SS');
  }

  private open({ box }: Resource): void {
    if (!tutorial.showsBuildButton) return;
    // Compared with undefined and not just tested, so that a box type of 0 would still open its
    // panel. Only the cash button has no box, and its shop stays shut where the channel hides
    // payment.
    if (box !== undefined) CGame.ui.showPanel('CommonResourcePanel', box);
    else if (!ChannelMgr.it().hidePayAc()) CGame.ui.showPanel('GiftShopWnd', GiftShopPage.PAGE_EMONEY);
  }
}
