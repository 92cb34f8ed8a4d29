// Small questions about skills: forget one, split some books, or split all.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { BagMgr } from '#data/bag/BagMgr';
import { experienceInItems } from '#data/heroes/experience';
import { HeroMgr } from '#data/heroes/HeroMgr';
import type { HeroSkillInfoData } from '#data/heroes/HeroSkillInfoData';
import { skillLevelRow } from '#data/heroes/levelRows';
import { itemInfo } from '#data/items/itemInfo';
import type { Button } from '#kit/index';
import type { ItemPair } from '#protocol/index';
import {
  UI_HeroSkillForgetPanel,
  UI_HeroSkillSplitOneKeyPanel,
  UI_HeroSkillSplitPanel,
} from '#ui/bindings/HeroRes';
import { CommonGroupSlider } from '#ui/common/controls/CommonGroupSlider';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { HeroSkillListObjectCell } from './HeroSkillList';

const FORGET = 20534;
const YOU_GET = 54813;
const ALL_OF_KIND = 54811;
const RARE_TOO = 54812;

/**
 * Shared by the three panels, so that their buttons carry the same words.
 */
function name(btnOK: Button, btnCancel: Button): void {
  btnOK.title = LMgr.TN(23224);
  btnCancel.title = LMgr.TN(23223);
}

export class HeroSkillForgetPanel extends UIWindow<UI_HeroSkillForgetPanel> {
  static {
    this.register(UI_HeroSkillForgetPanel, { title: 20579, closedBy: ['btnCancel'] });
  }

  private heroId = 0;
  private slot = 0;
  private showGiven!: ShowRows<ItemPair>;

  /**
   * The slot counts from 0, as in `lstSkills`. Without a skill in it, title and list aren't
   * filled.
   */
  override onInit(heroId: number, slot: number): void {
    this.heroId = heroId;
    this.slot = slot;
    const { txtTitle, btnOK, btnCancel, lstAwards } = this.view;
    name(btnOK, btnCancel);
    const skill = App.P.getHeroData().getDataByID(heroId)?.lstSkills[slot];
    if (!skill) return;
    txtTitle.text = LMgr.Targs(FORGET, skill.getName());
    this.showGiven = this.rowsOf(lstAwards, CAwardIcon, (icon, item) => {
      icon.setLook({ name: true, amount: true });
      icon.setConfigData(...item);
    });
    this.showGiven(givenBack(skill));
  }

  protected override regEvent(): void {
    // The panel closes at once and doesn't wait for the answer; whoever shows the skill has to
    // follow the hero's data.
    this.view.btnOK.onClick(() => {
      HeroMgr.it().sendHeroSkillDel(this.heroId, this.slot);
      this.hiddenSelf();
    }, this);
  }
}

/** What the level names, and a part of all experience. */
function givenBack({ cfgID, level, exp }: HeroSkillInfoData): ItemPair[] {
  // Without a row for this level nothing is listed, not even the experience.
  const row = skillLevelRow(cfgID, level);
  if (!row) return [];
  let experience = exp;
  // Adds up what all levels below the present one took, from level 0 on. At level 3 with 40
  // experience, and rows of 0, 100 and 200 for levels 0 to 2, the sum is 340. Missing rows count
  // as 0.
  for (let passed = 0; passed < level; passed++) experience += skillLevelRow(cfgID, passed)?.Exp ?? 0;
  const items = Global.it().getHeroUpgradeSkillItems();
  return [
    ...listCell<ItemPair>(row.Del),
    ...experienceInItems(experience * Global.it().getHeroSkillForgetPer(), items),
  ];
}

/**
 * The slider is the only source of the amount: each change runs `show`, and OK sends the value
 * that it has at that moment.
 */
export class HeroSkillSplitPanel extends UIWindow<UI_HeroSkillSplitPanel> {
  static {
    this.register(UI_HeroSkillSplitPanel, { title: 20581, closedBy: ['btnCancel'] });
  }

  private book = 0;
  private amount!: CommonGroupSlider;
  private cell!: HeroSkillListObjectCell;
  private product!: CItemIcon;

  override onInit(book: number): void {
    this.book = book;
    const { btnOK, btnCancel, desStr, skillIcon, itemIcon, comBar } = this.view;
    name(btnOK, btnCancel);
    desStr.text = LMgr.TN(YOU_GET);
    this.cell = this.own(HeroSkillListObjectCell.on(skillIcon));
    this.product = this.own(CItemIcon.on(itemIcon));
    this.product.isShowNum = this.product.isShowName = true;
    this.amount = this.own(CommonGroupSlider.on(comBar));
    // At least one book and at most all that the player owns when the panel opens.
    this.amount.setRange(1, App.U.getTotalAmount(book), 1);
    this.amount.setChangeFunction(this.show, this);
    this.cell.setConfig(book);
    // Fills cell and product for the first value, without waiting for a move of the slider.
    // Slider, cell and product have to exist by now.
    this.show();
  }

  protected override regEvent(): void {
    this.view.btnOK.onClick(this.split, this);
  }

  /**
   * 0 means that the book can't be split; `split` then sends nothing.
   */
  private get recipe(): number {
    return itemInfo(this.book)?.row.MergeId ?? 0;
  }

  private show(): void {
    const { value } = this.amount;
    this.cell.setAmount(value);
    // Only the first product of the recipe is shown. The empty default keeps the unpacking from
    // failing when the list has no entries.
    const [[item, each] = []] = listCell<ItemPair>(csvMgr.getDataById('MergeItem', this.recipe)?.Item);
    // If one book gives 5, a slider at 3 shows 15.
    if (item !== undefined && each !== undefined) this.product.setConfigData(item, each * value);
  }

  private split(): void {
    // Recipe and amount are sent, not the book itself. The panel closes even when there is nothing
    // to send.
    if (this.amount.value > 0 && this.recipe > 0) BagMgr.it().sendMergeItem(this.recipe, this.amount.value);
    this.hiddenSelf();
  }
}

export class HeroSkillSplitOneKeyPanel extends UIWindow<UI_HeroSkillSplitOneKeyPanel> {
  static {
    this.register(UI_HeroSkillSplitOneKeyPanel, { title: 20580, closedBy: ['btnCancel'] });
  }

  private kind = 0;

  override onInit(kind: number): void {
    this.kind = kind;
    const { btnOK, btnCancel } = this.view;
    name(btnOK, btnCancel);
    this.captions({ desStr_0: ALL_OF_KIND, desStr_1: RARE_TOO });
  }

  protected override regEvent(): void {
    const { btnOK, btnCheck } = this.view;
    btnOK.onClick(() => {
      // The check box is read at the tap, so the last choice counts. It decides whether rare books
      // go too.
      HeroMgr.it().sendHeroSkillSqlitOneKey(this.kind, btnCheck.selected);
      this.hiddenSelf();
    }, this);
  }
}
