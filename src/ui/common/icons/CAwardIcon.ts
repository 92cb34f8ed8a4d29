// The icon of a reward or a cost, whatever it is: an item, an army part, troops or a hero.
//
//   const icon = CAwardIcon.on(view.icon, { name: true, amount: true });
//   icon.setConfigData(itemId, amount);
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import type { BagItemData } from '#data/bag/BagItemData';
import { itemInfo } from '#data/items/itemInfo';
import { Item_Type, type ItemPair } from '#protocol/index';
import type { ArmyState } from '#types/cdef/world';
import type { UI_ComAwardIcon } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { CArmyIcon } from './CArmyIcon';
import { CCollegePartIcon } from './CCollegePartIcon';
import { CHeroItemIcon } from './CHeroItemIcon';
import { CItemIcon } from './CItemIcon';

/** Pages of `AwardType`. */
const enum Shows {
  Nothing = 0,
  Item = 1,
  Part = 2,
  Army = 3,
  Hero = 4,
}

export interface AwardLook {
  name?: boolean;
  amount?: boolean;
  selected?: boolean;
  /** A tap tells what it is, unless this is false. */
  tip?: boolean;
}

/** What all icons show, and the sizes of their texts. */
interface Dress extends AwardLook {
  numberSize?: number;
  nameSize?: number;
}

type Icon = CItemIcon | CCollegePartIcon | CArmyIcon | CHeroItemIcon;

function put(icon: Icon, { name, amount, selected, tip, numberSize, nameSize }: Dress): void {
  if (name !== undefined) icon.isShowName = name;
  if (selected !== undefined) icon.isSelected = selected;
  if (numberSize !== undefined) icon.fontSizeNumber = numberSize;
  if (nameSize !== undefined) icon.fontSizeName = nameSize;
  if (amount !== undefined) {
    if (icon instanceof CHeroItemIcon) icon.isShowLevel = amount;
    else icon.isShowNum = amount;
  }
  if (tip !== undefined && 'isShowDefaultTip' in icon) icon.isShowDefaultTip = tip;
}

export class CAwardIcon extends UIComponent<UI_ComAwardIcon> {
  static {
    register('CAwardIcon', this);
  }

  itemID = '';
  itemCfgID = 0;
  itemAmount = 0;
  private item!: CItemIcon;
  // Few awards are anything but items: these are made when first shown.
  private part: CCollegePartIcon | null = null;
  private army: CArmyIcon | null = null;
  private hero: CHeroItemIcon | null = null;
  private readonly dress: Dress = {};
  private onHeroTap: ((hero: CHeroItemIcon) => void) | null = null;
  private effect: Armature | null = null;

  override onInit(look: AwardLook = {}): void {
    this.item = CItemIcon.on(this.view.itemIcon);
    this.setLook(look);
  }

  private get icons(): readonly Icon[] {
    return [this.item, this.part, this.army, this.hero].filter((icon) => icon !== null);
  }

  private wear(change: Dress): void {
    Object.assign(this.dress, change);
    for (const icon of this.icons) put(icon, change);
  }

  private dressed<I extends Icon>(icon: I): I {
    put(icon, this.dress);
    return icon;
  }

  setLook({ name = false, amount = false, selected = false, tip = true }: AwardLook): void {
    this.wear({ name, amount, selected, tip });
  }

  // ---- what it shows -----------------------------------------------------------------------------------------------

  /** An item and its amount, as rewards and costs have them. */
  setData([itemId, amount]: Readonly<ItemPair>): void {
    this.setConfigData(itemId, amount);
  }

  setConfigData(itemId: number, amount: number): void {
    this.itemID = '';
    this.itemCfgID = Number(itemId);
    this.itemAmount = Number(amount);
    const type = itemInfo(this.itemCfgID)?.type;
    if (type === undefined) return;
    const isPart = type === Item_Type.ArmPart;
    this.show(isPart ? Shows.Part : Shows.Item);
    if (isPart) this.part ??= this.dressed(CCollegePartIcon.on(this.view.partIcon));
    (isPart ? this.part : this.item)?.setConfigData(this.itemCfgID, this.itemAmount);
  }

  /** A stack of the bag. */
  setItemData(item: BagItemData | null): void {
    if (!item) {
      this.clear();
      return;
    }
    this.setConfigData(item.itemCfgID, item.itemAmount);
    this.itemID = item.id;
    if (item.bigType !== Item_Type.ArmPart) this.item.setItemData(item);
  }

  setArmyInfo(armyId: number, amount: number, state: ArmyState | 0 = 0): void {
    this.show(Shows.Army);
    this.army ??= this.dressed(CArmyIcon.on(this.view.armyIcon));
    this.army.setData(armyId, amount, state);
  }

  /** With `checkOwn` the player's own hero shows his level and stars, if he has him. */
  setHeroInfo(heroId: number, checkOwn = false, level = 0, star = 0): void {
    this.show(Shows.Hero);
    if (!this.hero) {
      this.hero = this.dressed(CHeroItemIcon.on(this.view.heroIcon));
      this.onHeroTap?.(this.hero);
    }
    this.hero.setData(heroId, checkOwn, level, star);
  }

  private show(page: Shows): void {
    this.view.AwardType.selectedIndex = page;
  }

  // ---- looks -------------------------------------------------------------------------------------------------------

  set isShowName(shown: boolean) {
    this.wear({ name: shown });
  }

  set isShowNum(shown: boolean) {
    this.wear({ amount: shown });
  }

  set isShowTip(shown: boolean) {
    this.wear({ tip: shown });
  }

  set isSelected(selected: boolean) {
    this.wear({ selected });
  }

  set isEquipSelected(selected: boolean) {
    this.item.isEquipSelected = selected;
  }

  set fontSizeNumber(size: number) {
    this.wear({ numberSize: size });
  }

  set fontSizeName(size: number) {
    this.wear({ nameSize: size });
  }

  setItemIconTime(end: number): void {
    this.item.setLastTime(end);
  }

  setPartIsMerget(canMerge: boolean): void {
    this.part?.setIsMerget(canMerge);
  }

  setRedFlag(shown: boolean): void {
    this.view.ShowRedDot.isOn = shown;
  }

  /** Of items and heroes; called with the list of the arguments that are given here. */
  setCB<Args extends unknown[]>(call: (args: Args) => unknown, owner: object, ...args: Args): void {
    this.item.setCB(call, owner, args);
    this.onHeroTap = (hero) => hero.setCB(call, owner, args);
    if (this.hero) this.onHeroTap(this.hero);
  }

  /** Plays a skeletal animation over the icon until it is cleared. */
  showEffect(name: string): void {
    if (!name) return;
    this.clearEffect();
    this.effect = Armature.create(this.view.effectLoader.displayObject, name, name, 0, 0, 0);
  }

  clearEffect(): void {
    this.effect?.destroy();
    this.effect = null;
  }

  clear(): void {
    this.itemID = '';
    this.itemCfgID = this.itemAmount = 0;
    this.show(Shows.Nothing);
    for (const icon of this.icons) icon.clear();
    this.dress.selected = false;
    this.clearEffect();
    this.setRedFlag(false);
  }

  protected override onDestroyChildren(): void {
    this.clearEffect();
    for (const icon of this.icons) icon.onDestroy();
  }
}
