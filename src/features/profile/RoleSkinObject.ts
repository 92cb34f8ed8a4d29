// Skins of the city, or of marches: what they look like, what they add, and which one is worn.
import { platform } from '#core/channel/platform';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { RoleInfoMgr } from '#data/player/RoleInfoMgr';
import { RoleSkinData } from '#data/skins/RoleSkinData';
import { e } from '#types/events';
import type { UI_RoleInfoBaseCell, UI_RoleSkinObject } from '#ui/bindings/RoleInfoRes';
import { ComAnimotionAndImgCell } from '#ui/common/icons/ComAnimotionAndImgCell';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { gainsOf, kindOf, type SkinKind, showSkin, timeOf } from './skinLooks';

/**
 * Shows all skins of one kind in a list and the chosen one in detail, with buttons to get it, wear
 * it or take it off. The owner calls upUIAc to pick a kind and upData after a change; both rebuild
 * the list and go through choose, which draws everything else. The chosen skin is remembered by
 * id, so it survives a new order of the list. The buttons only send a request or open a window,
 * and the result shows after the next upData.
 */
const NOT_OWNED = 51606;
const WORN = 51607;
const OWNED = 51608;
const GET = 'skin.get';
const TAKE_OFF = 'skin.takeOff';
const WEAR = 'skin.wear';
const GIVES_OWNED = 51611;
const GIVES_WORN = 51612;

/**
 * A picture of the moment taken by skinsOf. It doesn't follow later changes, so upData has to
 * build the list anew.
 */
interface Skin {
  row: Row<'Castle'>;
  isOwned: boolean;
  isWorn: boolean;
  /** It can be bought, or worn while nothing else is. */
  calls: boolean;
}

/**
 * The worn skin comes first and the others follow by id: of 1, 2 and 3 with 2 worn, the order is
 * 2, 1, 3.
 */
function skinsOf(kind: SkinKind): Skin[] {
  const skins = RoleSkinData.it();
  const owned = App.P.getCastleInfo();
  return csvMgr
    .getDataArr('Castle', { SkinType: kind })
    .map((row) => {
      const info = owned[row.Id];
      // An owned skin is marked by a state shared by the whole kind, one that isn't owned by a
      // state of its own.
      const calls = info ? skins.getRPWearData(kind) === true : skins.getRPJiHuoIdData(kind, row.Id).redState;
      return { row, isOwned: info !== undefined, isWorn: info?.State === 1, calls };
    })
    .sort((a, b) => Number(b.isWorn) - Number(a.isWorn) || a.row.Id - b.row.Id);
}

export class RoleInfoBaseCell extends UIComponent<UI_RoleInfoBaseCell> {
  static {
    register('RoleInfoBaseCell', this);
  }

  private look!: ComAnimotionAndImgCell;

  override onInit(): void {
    this.look = this.own(ComAnimotionAndImgCell.on(this.view.comAnimotionAndImgCell));
  }

  setData({ row, isOwned, isWorn, calls }: Skin): void {
    const { view } = this;
    view.buildType.selectedIndex = kindOf(row) - 1;
    // Just one of the two texts is filled, depending on ownership; the other is emptied so that
    // nothing remains from an earlier skin.
    view.txtName.text = isOwned ? LMgr.TN(isWorn ? WORN : OWNED) : '';
    view.noJiHuoName.text = isOwned ? '' : LMgr.TN(NOT_OWNED);
    view.redDot.visible = calls;
    showSkin(this.look, row, 0.9);
  }
}

export class RoleSkinObject extends UIComponent<UI_RoleSkinObject> {
  static {
    register('RoleSkinObject', this);
  }

  private kind: SkinKind = 1;
  /**
   * Id of the skin shown in detail; 0 means none, and upData then takes the first.
   */
  private chosen = 0;
  private skins: Skin[] = [];
  private look!: ComAnimotionAndImgCell;
  private showSkins!: ShowRows<Skin>;

  override onInit(): void {
    const { view } = this;
    view.bgImage.url = 'roleInfo_bg_jpg';
    this.look = this.own(ComAnimotionAndImgCell.on(view.comAnimotionAndImgCell));
    this.showSkins = this.rowsOf(view.listBase, RoleInfoBaseCell, (cell, skin: Skin) => {
      cell.setData(skin);
      cell.view.isSelected.isOn = skin.row.Id === this.chosen;
    });
  }

  protected override regEvent(): void {
    const { listBase, skinGetBtn, useBtn } = this.view;
    // The index fits because showSkins is given this same array in the same order.
    listBase.onRowClick((_, index) => this.choose(this.skins[index]?.row.Id ?? 0), this);
    skinGetBtn.onClick(this.getSkin, this);
    useBtn.onClick(this.wearOrTakeOff, this);
    this.listen(e.e99999, this.showTime);
  }

  private get skin(): Skin | undefined {
    return this.skins.find(({ row }) => row.Id === this.chosen);
  }

  /** Another kind, from its first skin on. */
  upUIAc(kind: SkinKind): void {
    this.kind = kind;
    // Forgets the old choice, as an id from the other kind wouldn't be found among the new skins.
    this.chosen = 0;
    this.upData();
  }

  /** The same skins as they are now. */
  upData(): void {
    this.skins = skinsOf(this.kind);
    // An earlier choice is kept even if its row has moved. With no skins at all the id is 0, and
    // choose stops after drawing the empty list.
    this.choose(this.chosen || (this.skins[0]?.row.Id ?? 0));
  }

  private choose(id: number): void {
    // Set before the rows are drawn, because each row compares its id with it to show the
    // selection, and the skin getter searches by it.
    this.chosen = id;
    this.showSkins(this.skins);
    const { view, skin } = this;
    if (!skin) return;
    const { row, isOwned, isWorn } = skin;
    view.buildType.selectedIndex = this.kind - 1;
    // Off only for a skin owned for good. One that isn't owned gives undefined and one owned for a
    // while gives its end, and both differ from 0.
    view.jiHuoType.isOn = App.P.getCastleInfo()[id]?.EndTime !== 0;
    view.isUse.isOn = isOwned;
    view.rightDes.text = LMgr.TC(row.Name);
    view.useBtn.title = LMgr.TN(isWorn ? TAKE_OFF : WEAR);
    view.skinGetBtn.title = LMgr.TN(GET);
    App.U.setGObjectRedFlag(view.useBtn, RoleSkinData.it().getRPWearData(this.kind) === true);
    App.U.setGObjectRedFlag(view.skinGetBtn, RoleSkinData.it().getRPJiHuoIdData(this.kind, id).redState);
    showSkin(this.look, row, 1.3, true);
    this.showGains(row);
    this.showTime();
  }

  private showGains({ HasAttrId, WearAttrId }: Row<'Castle'>): void {
    const { leftDes_0, leftDes_1, leftDes_2, leftDes_3 } = this.view;
    const [owned, worn] = [gainsOf(HasAttrId), gainsOf(WearAttrId)];
    // Without gains the heading is empty too, so no heading stands above nothing.
    leftDes_0.text = owned && LMgr.TN(GIVES_OWNED);
    leftDes_1.text = owned;
    leftDes_2.text = worn && LMgr.TN(GIVES_WORN);
    leftDes_3.text = worn;
  }

  private showTime(): void {
    this.view.isUseLabel.text = timeOf(this.chosen);
  }

  private getSkin(): void {
    // The chat platform's button belongs to the profile's head and would lie over the window that
    // opens.
    void platform.removeShouQuanBtnAc(2);
    CGame.ui.showPanel('RoleBuildSkinWnd', this.chosen);
  }

  private wearOrTakeOff(): void {
    // Sends 0 to take the skin off and 1 to wear it. Nothing is changed here, so the button keeps
    // its title until upData runs.
    if (this.skin) RoleInfoMgr.it().C2SCastleState(this.chosen, this.skin.isWorn ? 0 : 1);
  }
}
