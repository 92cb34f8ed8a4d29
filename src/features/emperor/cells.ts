// Small parts of the court's windows: resources of the box, costs, and signs of decrees and trouble.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { Row } from '#core/tables/Tables';
import type {
  UI_EmperorResCell_2,
  UI_EmperorResSmall,
  UI_EmperorSkillIcon,
} from '#ui/bindings/EmperorCityRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { UIComponent } from '#ui/framework/UIComponent';

const SKILL = 54796;

export class EmperorResCell_2 extends UIComponent<UI_EmperorResCell_2> {
  /**
   * Runs once, when the module is first imported; until then the name isn't registered by this
   * class.
   */
  static {
    register('EmperorResCell_2', this);
  }

  /**
   * The name is translated here, while the amount arrives as finished text, so the caller decides
   * how it's formatted.
   */
  upData({ Icon, Name }: Row<'Item'>, amount: string): void {
    this.view.loadIcon.url = Icon;
    this.view.resName.text = LMgr.TC(Name);
    this.view.resValue.text = amount;
  }
}

export class EmperorResSmall extends UIComponent<UI_EmperorResSmall> {
  static {
    register('EmperorResSmall', this);
  }

  /**
   * The cost cell is filled from the item id alone; the text goes to the title beside it and isn't
   * checked against the item.
   */
  upData(itemId: number, text: string): void {
    App.U.setCommonCostInfo(this.view.costCell, itemId);
    this.view.title.text = text;
  }
}

export class EmperorSkillIcon extends Tappable<UI_EmperorSkillIcon> {
  static {
    register('EmperorSkillIcon', this);
  }

  override onInit(): void {
    this.captions({ desStr: SKILL });
  }

  setIcon(url: string): void {
    this.view.imgLoader.url = url;
  }

  setNameStr(name: string): void {
    this.view.nameStr.text = name;
  }

  /**
   * Independent of setChooseState(): neither touches the other's sign, so a caller who reuses an
   * icon has to set both.
   */
  setShowFlag(shown: boolean): void {
    this.view.ShowFlag.isOn = shown;
  }

  setChooseState(chosen: boolean): void {
    this.view.isChoose.isOn = chosen;
  }
}
