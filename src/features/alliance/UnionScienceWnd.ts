// What the alliance can learn, as a tree on two pages.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { e } from '#types/events';
import {
  type UI_UnionScienceCell,
  type UI_UnionScienceSkillCell,
  UI_UnionScienceWnd,
} from '#ui/bindings/UnionRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { Lock, lockOf, type ScienceLine, treePages } from './scienceTree';

/**
 * The table is arranged into pages once, and after that `refresh` only picks a page. Each line
 * goes to a line cell, which passes its three places on to skill cells; what has been learnt is
 * looked up there at every redraw, so e33004 needs no new tree.
 */
export class UnionScienceWnd extends UIWindow<UI_UnionScienceWnd> {
  static {
    this.register(UI_UnionScienceWnd, { title: 30125, coversMap: true, is: ['closedInWar', 'membersOnly'] });
  }

  private pages: readonly (readonly ScienceLine[])[] = [];
  private showLines!: ShowRows<ScienceLine>;

  override onInit(): void {
    const { view } = this;
    this.captions({ scienceType1: 30126, scienceType2: 30127 });
    // Must come before `refresh`, which would find no page otherwise.
    this.pages = treePages(csvMgr.getCsvDataArray('GangScienceListUI') ?? []);
    this.showLines = this.rowsOf(view.scienceList, UnionScienceSkillLineCell);
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e33004, this.refresh);
    this.view.scienceType.onChange(this.refresh, this);
  }

  private refresh(): void {
    // A page that doesn't exist gives an empty list.
    this.showLines(this.pages[this.view.scienceType.selectedIndex] ?? []);
  }
}

/** Three places, and the branches that lead to the outer ones. */
export class UnionScienceSkillLineCell extends UIComponent<UI_UnionScienceCell> {
  private places: readonly UnionScienceSkillCell[] = [];

  override onInit(): void {
    const { skill1, skill2, skill3 } = this.view;
    // The three places are wrapped once; later lines only give them other data.
    this.places = [skill1, skill2, skill3].map((view) => this.own(UnionScienceSkillCell.on(view)));
  }

  show(line: ScienceLine): void {
    const { leftUp, rightUp, isTop } = this.view;
    // A place the line doesn't fill becomes 0, and the cell hides itself.
    for (const [i, place] of this.places.entries()) place.setCellData(line[i] ?? 0);
    isTop.selectedIndex = 1;
    // Only the outer places, 0 and 2, can have a branch; the middle one is passed over.
    leftUp.selectedIndex = branchTo(line[0]);
    rightUp.selectedIndex = branchTo(line[2]);
  }
}

/**
 * The `Type` of a row that is reached by a branch from the side. Other types get none from
 * `branchTo`.
 */
const SIDE = 3;

/**
 * Gives the page of the branch: 0 for none, 1 while the skill isn't learnt, 2 once it is. An empty
 * place has no branch.
 */
function branchTo(row: Row<'GangScienceListUI'> | 0 | undefined): number {
  if (!row || row.Type !== SIDE) return 0;
  return App.F.getGangSkillByType(row.SkillType) === -1 ? 1 : 2;
}

/** By `Type` of its row: how it hangs on the line above. */
const BRANCHES: Readonly<Record<number, number>> = { 3: 0, 4: 2, 5: 1 };

/**
 * One skill of the tree, or an empty place when its row is 0. `setCellData` draws all of it, and
 * e33004 makes the cell itself renew just the red mark.
 */
export class UnionScienceSkillCell extends UIComponent<UI_UnionScienceSkillCell> {
  private row: Row<'GangScienceListUI'> | 0 = 0;

  protected override regEvent(): void {
    this.listen(e.e33004, this.showNews);
    // An empty place has row 0, which ends the expression, so a click there opens nothing.
    this.view.onClick(() => this.row && CGame.ui.showPanel('UnionDonateWnd', this.row.Id, this.row), this);
  }

  setCellData(row: Row<'GangScienceListUI'> | 0): void {
    const { view } = this;
    this.row = row;
    view.visible = row !== 0;
    if (row === 0) return;
    // The id of the learnt level in `GangScienceSkill`, or -1 if there is none yet. The level
    // itself is in `Lv` of that row: level 3 of a skill with 10 reads 3/10, and a skill not learnt
    // has no text.
    const learnt = App.F.getGangSkillByType(row.SkillType);
    const level = csvMgr.getDataById('GangScienceSkill', learnt)?.Lv;
    this.viewName = `science_${row.SkillType}`;
    view.skillNameLabel.text = LMgr.TC(row.Name);
    view.skillIcon.imgLoader.url = row.Icon;
    view.isUp.isOn = learnt !== -1;
    view.levelLabel.text = learnt === -1 ? '' : `${level}/${row.Lv}`;
    view.lockType.selectedIndex = lockOf(row);
    // A `Type` other than 3, 4 or 5 hangs on nothing above, so it's marked as a top one.
    view.isTop.isOn = !(row.Type in BRANCHES);
    view.upType.selectedIndex = BRANCHES[row.Type] ?? 0;
    this.showNews();
  }

  /** It could do with a donation. */
  private showNews(): void {
    const { row, view } = this;
    // Three things have to hold: the place is filled, its lock state is `Learnt`, and `App.F`
    // allows a free upgrade. The test for 0 comes first because `lockOf` needs a row.
    view.ShowRedHot.isOn =
      row !== 0 && lockOf(row) === Lock.Learnt && App.F.IsCanFreeUpgradeSkill(row.SkillType);
  }
}
