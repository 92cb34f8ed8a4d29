// Books of skills and their pages, five to a row.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { mergeRecipe } from '#data/bag/MergeItemData';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { itemInfo } from '#data/items/itemInfo';
import type { List } from '#kit/index';
import { Item_Type } from '#protocol/index';
import { SkillLearnModel } from '#types/cdef/screens';
import { e } from '#types/events';
import type { UI_HeroSkillList, UI_HeroSkillListCell, UI_HeroSkillListLine } from '#ui/bindings/HeroRes';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { UIComponent } from '#ui/framework/UIComponent';

const BOOKS = 54809;
const PAGES = 54810;
const NO_BOOKS = 51901;
const PER_ROW = 5;
const ROW = 184;
const GAP = 12;
const PAGES_OF_A_BOOK = 10;

export class HeroSkillListObjectCell extends UIComponent<UI_HeroSkillListCell> {
  static {
    register('HeroSkillListObjectCell', this);
  }

  private icon!: CHeroSkillIcon;
  private itemId = 0;
  /** In place of what the player has. */
  private amount = -1;

  override onInit(): void {
    this.icon = this.own(CHeroSkillIcon.on(this.view.skillIcon));
    this.icon.isShowDefaultTip = false;
    this.icon.isShowType = this.icon.isShowName = true;
    this.icon.isShowLevel = false;
    this.icon.setClickFunc(() => CGame.dispatchEvent(e.e31007, this.itemId), this);
  }

  getConfig(): number {
    return this.itemId;
  }

  setConfig(itemId: number, recommended = 0, known = SkillLearnModel.LEARN_NONE): void {
    this.itemId = itemId;
    const item = itemInfo(itemId);
    this.icon.setData(itemId);
    this.icon.setLearnModel(known);
    this.icon.setFragmentFlag(item?.type === Item_Type.SkillMate);
    this.view.IsRecommend.selectedIndex = recommended > 0 && item?.skillType === recommended ? 1 : 0;
    this.showAmount();
  }

  setAmount(amount: number): void {
    this.amount = amount;
    this.showAmount();
  }

  private showAmount(): void {
    const isPage = itemInfo(this.itemId)?.type === Item_Type.SkillMate;
    const owned = CMath.numToString(App.U.getTotalAmount(this.itemId));
    const shown = this.amount >= 0 ? this.amount : isPage ? `${owned}/${PAGES_OF_A_BOOK}` : owned;
    this.view.txtCount.text = shown;
  }

  set isSelected(selected: boolean) {
    this.icon.isSelected = selected;
  }
}

/** Whose skills are marked as known; nobody's without a hero. */
export interface Reader {
  heroId: number;
  recommended: number;
}

export class HeroSkillListLine extends UIComponent<UI_HeroSkillListLine> {
  static {
    register('HeroSkillListLine', this);
  }

  private cells: readonly HeroSkillListObjectCell[] = [];

  override onInit(): void {
    const { skillIcon1, skillIcon2, skillIcon3, skillIcon4, skillIcon5 } = this.view;
    this.cells = [skillIcon1, skillIcon2, skillIcon3, skillIcon4, skillIcon5].map((cell) =>
      this.own(HeroSkillListObjectCell.on(cell)),
    );
  }

  setData(first: number, skills: readonly number[], { heroId, recommended }: Reader, selected: number): void {
    const hero = App.P.getHeroData().getDataByID(heroId);
    for (const [place, cell] of this.cells.entries()) {
      const skill = skills[place];
      cell.isVisible = skill !== undefined;
      if (skill === undefined) continue;
      cell.viewName = `haveCell_${first}${place}`;
      cell.setConfig(skill, recommended, hero ? learning(hero, skill) : SkillLearnModel.LEARN_NONE);
      cell.isSelected = skill === selected;
    }
  }

  setSelected(selected: number): void {
    for (const cell of this.cells) cell.isSelected = cell.getConfig() === selected;
  }
}

/** A book can be learnt, and so can pages that make one. */
function learning(hero: HeroInfoData, skill: number): SkillLearnModel {
  const item = itemInfo(skill);
  const binding = item?.type === Item_Type.SkillMate ? mergeRecipe(item.row.MergeId) : null;
  const isKnown = hero.lstSkills.some(({ cfgID }) => cfgID === skill || binding?.getProductAmount(cfgID));
  if (isKnown) return SkillLearnModel.LEARN_YES;
  const needed = binding ? PAGES_OF_A_BOOK : 1;
  return App.U.getTotalAmount(skill) >= needed ? SkillLearnModel.LEARN_NO : SkillLearnModel.LEARN_NONE;
}

export class HeroSkillListObject extends UIComponent<UI_HeroSkillList> {
  static {
    register('HeroSkillListObject', this);
  }

  private books: readonly number[] = [];
  private pages: readonly number[] = [];
  private reader: Reader = { heroId: 0, recommended: 0 };
  private selected = 0;
  private readonly lines = new Set<HeroSkillListLine>();

  override onInit(): void {
    const { lstHeroHave, lstHerosNo } = this.view;
    this.captions({ txtTitle1: BOOKS, txtTitle2: PAGES, desStr_0: NO_BOOKS });
    this.list(lstHeroHave, HeroSkillListLine, (line, row) => this.draw(line, this.books, row));
    this.list(lstHerosNo, HeroSkillListLine, (line, row) => this.draw(line, this.pages, row));
  }

  setData(books: readonly number[], pages: readonly number[], reader: Reader, selected: number): void {
    this.books = books;
    this.pages = pages;
    this.reader = reader;
    this.selected = selected;
    const { desStr_0, lstHeroHave, lstHerosNo, txtTitle2 } = this.view;
    desStr_0.visible = books.length === 0;
    fill(lstHeroHave, books.length, 100);
    txtTitle2.y = lstHeroHave.y + lstHeroHave.height + GAP;
    lstHerosNo.y = txtTitle2.y + txtTitle2.height + GAP;
    fill(lstHerosNo, pages.length, 1);
  }

  private draw(line: HeroSkillListLine, skills: readonly number[], row: number): void {
    this.lines.add(line);
    const first = row * PER_ROW;
    line.setData(first, skills.slice(first, first + PER_ROW), this.reader, this.selected);
  }

  changeSelectID(selected: number): void {
    this.selected = selected;
    for (const line of this.lines) line.setSelected(selected);
  }
}

/** As high as its rows: both lists scroll together. */
function fill(list: List<UI_HeroSkillListLine>, count: number, whenEmpty: number): void {
  const rows = Math.ceil(count / PER_ROW);
  list.setSize(list.width, rows > 0 ? rows * ROW : whenEmpty);
  list.itemCount = rows;
}
