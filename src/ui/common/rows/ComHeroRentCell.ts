// A hero whom a member of the alliance lends: whose he is, what he adds, and how often he has been out today.
import { Global } from '#core/config/Global';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { GangRentHeroObj } from '#protocol/index';
import type { UI_ComHeroRentCell } from '#ui/bindings/CommonRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { CHeroItemIcon } from '#ui/common/icons/CHeroItemIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { ComAttrCell_5 } from './attributeRows';

const RENTED = 52564;

export interface RentedHero {
  itemData: GangRentHeroObj;
  /** His owner. */
  sortName: string;
  attrListData: readonly string[];
}

export class ComHeroRentCell extends Tappable<UI_ComHeroRentCell> {
  static {
    register('ComHeroRentCell', this);
  }

  private head!: ComPlayerHeadIcon;
  private hero!: CHeroItemIcon;
  private showAttributes!: ShowRows<string>;

  override onInit(): void {
    const { headIcon, heroIcon, attrList } = this.view;
    this.head = this.own(ComPlayerHeadIcon.on(headIcon));
    this.hero = this.own(CHeroItemIcon.on(heroIcon));
    this.hero.isShowLevel = this.hero.isShowName = true;
    attrList.setVirtual();
    this.showAttributes = this.rowsOf(attrList, ComAttrCell_5);
  }

  upData({ itemData, sortName, attrListData }: RentedHero): void {
    const { playerName, rentNum } = this.view;
    const { Id, Lv, Star } = itemData.Hero;
    this.head.setIcon(itemData.Head);
    this.hero.setData(Id, false, Lv, Star);
    playerName.text = sortName;
    rentNum.text = LMgr.Targs(RENTED, itemData.Num, Global.it().getRentHeroNum());
    this.showAttributes(attrListData);
  }

  isSelectedAc(selected: boolean): void {
    this.view.isSelected.isOn = selected;
  }
}
