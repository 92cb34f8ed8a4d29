// How much the player has of the four resources, how much of it the warehouse protects, and the boxes that bring more.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { allItems, type ItemInfo } from '#data/items/itemInfo';
import { Item_Type, TokenType } from '#protocol/index';
import { ResBoxType, ResourceType } from '#types/cdef/items';
import { UI_CommonResourceInfoPanel, UI_CommonResourceWnd } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonResourceLine } from '#ui/common/rows/useOrBuyLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

const IN_ALL = 20608;
const FREE = 20609;
const SAFE = 20610;

interface Resource {
  kind: ResBoxType;
  name: TextKey;
  about: TextKey;
  /** What the warehouse protects is bound. */
  bound: TokenType;
  free: TokenType;
  type: ResourceType;
}

/** In the order of the pages. */
const PAGES: readonly Resource[] = [
  {
    kind: ResBoxType.MONEY,
    name: 20611,
    about: 21301,
    bound: TokenType.BindGold,
    free: TokenType.Gold,
    type: ResourceType.TYPE_4,
  },
  {
    kind: ResBoxType.WOOD,
    name: 20612,
    about: 21302,
    bound: TokenType.BindWood,
    free: TokenType.Wood,
    type: ResourceType.TYPE_2,
  },
  {
    kind: ResBoxType.FOOD,
    name: 20613,
    about: 21303,
    bound: TokenType.BindFood,
    free: TokenType.Food,
    type: ResourceType.TYPE_1,
  },
  {
    kind: ResBoxType.IRON,
    name: 20614,
    about: 21304,
    bound: TokenType.BindIron,
    free: TokenType.Iron,
    type: ResourceType.TYPE_3,
  },
];

export class CommonResourcePanel extends UIWindow<UI_CommonResourceWnd> {
  static {
    this.register(UI_CommonResourceWnd, { name: 'CommonResourcePanel', title: 20615, coversMap: true });
  }

  private showBoxes!: ShowRows<ItemInfo>;

  override onInit(kind = ResBoxType.MONEY): void {
    const { view } = this;
    view.imgLoader.url = 'CommResBanner_png';
    const level = App.P.getMainCityLev();
    for (const [page, tab] of [view.btnPage1, view.btnPage2, view.btnPage3, view.btnPage4].entries()) {
      const { name, type, kind: ofTab } = PAGES[page] as Resource;
      tab.title = LMgr.TN(name);
      tab.visible = ofTab === ResBoxType.MONEY || Global.it().getResourceUnlockLev(type) <= level;
    }
    view.lstItem.setVirtual();
    this.showBoxes = this.rowsOf(view.lstItem, CommonResourceLine);
    view.PageIndex.selectedIndex = Math.max(
      0,
      PAGES.findIndex((page) => page.kind === kind),
    );
    this.listenToGoods(this.refresh);
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.PageIndex.onChange(this.refresh, this);
    this.view.btnInfo.onClick(() => CGame.ui.showPanel('CommonResourceInfoPanel', this.shown.kind), this);
  }

  private get shown(): Resource {
    return (PAGES[this.view.PageIndex.selectedIndex] ?? PAGES[0]) as Resource;
  }

  private refresh(): void {
    const { kind, name: nameId, bound, free, type } = this.shown;
    const { txtTotal, txtSafe, txtNormal } = this.view;
    const [safe, loose] = [bound, free].map((token) => App.P.getTokenData().getToken(token)) as [
      number,
      number,
    ];
    const [name, show] = [LMgr.TN(nameId), CMath.numToString];
    txtTotal.text = LMgr.Targs(IN_ALL, name, show(safe + loose));
    txtSafe.text = LMgr.Targs(SAFE, name, `${show(safe)}/${show(App.P.getWarehouseAmount(type))}`);
    txtNormal.text = LMgr.Targs(FREE, name, show(loose));
    this.showBoxes(
      [...allItems().values()].filter((item) => item.type === Item_Type.Box && item.itemType === kind),
    );
  }
}

export class CommonResourceInfoPanel extends UIWindow<UI_CommonResourceInfoPanel> {
  static {
    this.register(UI_CommonResourceInfoPanel, { title: 21300, closedBy: ['bgMask'] });
  }

  override onInit(kind: ResBoxType): void {
    const about = PAGES.find((page) => page.kind === kind)?.about;
    this.view.txtDesc.text = LMgr.TN(about);
  }
}
