// Changes one thing about the player. The first change of each is free; a new head always is.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { getTotalAmount } from '#data/items/amounts';
import { RoleInfoMgr } from '#data/player/RoleInfoMgr';
import { tell } from '#data/tell';
import { ownRows } from '#login/nameRuler';
import { LONGEST } from '#protocol/index';
import { MergeEventType } from '#types/cdef/items';
import { e } from '#types/events';
import { type UI_HeadCell, type UI_PlaceCell, UI_RoleInfoSecondWnd } from '#ui/bindings/RoleInfoRes';
import { TipType } from '#ui/common/CommonTip';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/** Also the pages of `StateControl`. */
export const enum Change {
  Name = 0,
  Sex = 1,
  Place = 2,
  Head = 3,
}

/**
 * Indexed by Change, so the order is name, sex, place, head. The numbers don't rise evenly:
 * Change.Place is 2 and takes 30007.
 */
const TITLES = [30004, 30005, 30007, 30006] as const;
const NO_NAME = 10009;
const FREE = 30153;

export class HeadCell extends UIComponent<UI_HeadCell> {
  static {
    register('HeadCell', this);
  }

  setData(head: string): void {
    this.view.headloader.url = head;
  }
}

export class PlaceCell extends UIComponent<UI_PlaceCell> {
  static {
    register('PlaceCell', this);
  }

  setData(place: string): void {
    this.view.title = place;
  }
}

export class RoleInfoSecondWnd extends UIWindow<UI_RoleInfoSecondWnd> {
  static {
    this.register(UI_RoleInfoSecondWnd, { closedBy: ['bgMask'] });
  }

  private kind: Change = Change.Name;
  /**
   * Kept in the order of the list, because the chosen head is found again by the selected index.
   */
  private heads: readonly string[] = [];
  /**
   * Same rule as for the heads; the index of a row is the index in this array.
   */
  private places: readonly string[] = [];

  override onInit(kind: Change = Change.Name): void {
    const { view } = this;
    // Has to be set before showPrice, which looks up the price by kind.
    this.kind = kind;
    this.frame.setTitle(LMgr.TN(TITLES[kind]));
    this.captions({
      btnName: OK,
      btnSex: OK,
      btnPlace: OK,
      btnHead: OK,
      hitLabel: FREE,
      lbName: 30154,
      lbPlace: 30156,
      btnMale: 'profile.man',
      btnFemale: 'profile.woman',
    });
    view.StateControl.selectedIndex = kind;
    view.txtInput.maxChars = LONGEST.ruler;
    view.txtInput.prompt = LMgr.Targs('profile.newName', LONGEST.ruler);
    // Starts at the present sex, so confirming without a choice sends nothing.
    view.sexType.selectedIndex = App.P.getRoleSex();
    this.showPrice();
    // The lists are filled only for the kind that shows them. In the other kinds both arrays stay
    // empty.
    if (kind === Change.Place) this.showPlaces();
    if (kind === Change.Head) this.showHeads();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnName.onClick(this.rename, this);
    view.btnSex.onClick(this.changeSex, this);
    view.btnPlace.onClick(this.move, this);
    view.btnHead.onClick(this.changeHead, this);
    // A tap only shows the chosen place; it is sent when the button is pressed.
    view.placeList.onRowClick(() => {
      view.txtPlace.text = this.places[view.placeList.selectedIndex] ?? '';
    }, this);
    // Second half of a rename that first needed a purchase: rename starts the purchase, and this
    // event lets the name go out. The check of the kind keeps a window opened for something else
    // from sending a name.
    this.listen(e.e23006, (action) => {
      if (this.kind === Change.Name && action === MergeEventType.CHANGE_NAME) this.sendName();
    });
  }

  // ---- prices --------------------------------------------------------------------------------------------------------

  private get price(): readonly [item: number, amount: number] {
    const limits = Global.it();
    const { P } = App;
    const prices = {
      [Change.Name]: [P.getReName(), limits.getRoleInfoNameCost()],
      [Change.Sex]: [P.getReSex(), limits.getRoleInfoSexCost()],
      [Change.Place]: [P.getRePlace(), limits.getRoleInfoPosCost()],
      [Change.Head]: [0, []],
    } as const;
    // The first entry is how often this was changed, the second its cost. With 0 changes the
    // result is [0, 0]; with 2 changes and a cost of [8, 100] it is [8, 100]. An empty cost falls
    // back to zeros as well, and a head has 0 changes written in, so it never costs anything.
    const [changes, [item = 0, amount = 0]] = prices[this.kind];
    return changes === 0 ? [0, 0] : [item, amount];
  }

  private showPrice(): void {
    const { view } = this;
    const [item, amount] = this.price;
    // On means that there is a price, the reverse of what the name suggests.
    view.FreeModel.isOn = amount > 0;
    // Without a price the item is 0 and there is no cost to draw.
    if (amount === 0) return;
    App.U.setCommonCostInfo(view.costCom, item);
    view.txtMoney.text = `${amount}`;
  }

  // ---- name ----------------------------------------------------------------------------------------------------------

  private rename(): void {
    const [item, amount] = this.price;
    // The name is checked before any money is spent, so an empty one never leads to a purchase.
    if (!this.view.txtInput.text.trim()) tell(NO_NAME);
    else if (amount > 0 && getTotalAmount(item) < amount)
      App.U.speedyBuyByUse(item, amount, MergeEventType.CHANGE_NAME, TipType.TIP_TYPE_2);
    else this.sendName();
  }

  /** As it stands now, also after a purchase. */
  private sendName(): void {
    const name = this.view.txtInput.text.trim();
    // Checked again because the player can empty the field between the purchase and its event.
    if (!name) {
      tell(NO_NAME);
      return;
    }
    ChannelMgr.it().checkText(name, () => {
      // A second tap while the platform read it.
      if (this.isClosed) return;
      // Sends the name that was checked, not what the field holds by now.
      RoleInfoMgr.it().sendReName(name);
      this.hiddenSelf();
    });
  }

  // ---- the others ----------------------------------------------------------------------------------------------------

  private changeSex(): void {
    // The page index is itself the value that is sent, so the pages must be numbered like
    // getRoleSex.
    const sex = this.view.sexType.selectedIndex;
    if (sex !== App.P.getRoleSex()) RoleInfoMgr.it().sendSex(sex);
    this.hiddenSelf();
  }

  private showPlaces(): void {
    const { placeList, txtPlace } = this.view;
    this.places = ownRows(csvMgr.getCsvDataArray('City')).map(({ Province }) => Province);
    this.rowsOf(placeList, PlaceCell)(this.places);
    // A present place that isn't in the list gives -1, so no row is marked. The text below still
    // shows it, and move then finds no place and sends nothing.
    placeList.selectedIndex = this.places.indexOf(App.P.getPlace());
    txtPlace.text = App.P.getPlace();
  }

  private move(): void {
    const place = this.places[this.view.placeList.selectedIndex];
    // Choosing the place the player already has closes the window without a request.
    if (place && place !== App.P.getPlace()) RoleInfoMgr.it().sendRePlace(place);
    this.hiddenSelf();
  }

  private showHeads(): void {
    const { headList } = this.view;
    const avatar = ChannelMgr.it().host.wxUserInfo?.userInfo?.avatarUrl;
    // The heads of the table come first and the picture from the chat platform last, if there is
    // one. With 10 heads in the table it has index 10.
    this.heads = [
      ...(csvMgr.getCsvDataArray('Head') ?? []).map(({ Head }) => Head),
      ...(avatar ? [avatar] : []),
    ];
    this.rowsOf(headList, HeadCell)(this.heads);
    // A present head that isn't in the list gives -1, which becomes 0, so the first head is
    // marked.
    headList.selectedIndex = Math.max(0, this.heads.indexOf(App.P.getUserHead()));
  }

  private changeHead(): void {
    const head = this.heads[this.view.headList.selectedIndex];
    // The present head is not sent again; the window just closes.
    if (head && head !== App.P.getUserHead()) RoleInfoMgr.it().sendReHead(head);
    this.hiddenSelf();
  }
}
