// Learns a talent of the smiths.
import { LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { EquipData } from '#data/equipment/EquipData';
import { EquipMgr } from '#data/equipment/EquipMgr';
import { e } from '#types/events';
import { UI_EquipCollegeUpgradePanel } from '#ui/bindings/EquipRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { EquipCollegeIcon } from './EquipCollegeIcon';

const HIGHEST = 23338;
const CLOSED = 23339;

/** Pages of `ViewModel`. */
const enum State {
  Open = 0,
  Highest = 1,
  Closed = 2,
}
const WORDS = { [State.Open]: 0, [State.Highest]: HIGHEST, [State.Closed]: CLOSED } as const;

export class EquipCollegeUpgradePanel extends UIWindow<UI_EquipCollegeUpgradePanel> {
  static {
    this.register(UI_EquipCollegeUpgradePanel, { closedBy: ['bgMask', 'btnOK'] });
  }

  private place = 0;
  private icon!: EquipCollegeIcon;

  override onInit(place: number): void {
    this.place = place;
    this.icon = this.own(EquipCollegeIcon.on(this.view.iconCollege));
    this.captions({ btnOneKey: 23335, btnUpgrade: 23336, btnOK: 23337 });
    this.draw();
  }

  protected override regEvent(): void {
    const { btnOneKey, btnUpgrade } = this.view;
    btnOneKey.onClick(() => this.learn(true), this);
    btnUpgrade.onClick(() => this.learn(false), this);
    this.listen(e.e37002, this.draw);
  }

  private draw(): void {
    const { view, place } = this;
    const equipment = EquipData.it();
    const row = equipment.getEquipCollegeCurrentCfg(place);
    if (!row) return;
    const [level, highest] = [row.Level, equipment.getCollegeMaxLevel(place)];
    this.frame.setTitle(LMgr.TC(row.Name));
    this.icon.setData(place, true);
    view.txtDesc.text = LMgr.TC(row.Desc);
    view.bar.max = highest;
    view.bar.value = level;
    view.bar.titleStr.text = `${level}/${highest}`;
    view.txtCurLev.text = LMgr.Targs(LV_SHORT, level);
    view.txtNextLev.text = LMgr.Targs(LV_SHORT, level + 1);
    const isOpen = equipment.getCollegeIsUnlock(place);
    const state = !isOpen ? State.Closed : level < highest ? State.Open : State.Highest;
    view.ViewModel.selectedIndex = state;
    this.captions({ txtUnlock: WORDS[state] });
    view.btnOneKey.enabled = view.btnUpgrade.enabled = equipment.curSkillPoint > 0;
  }

  private learn(isAll: boolean): void {
    const row = EquipData.it().getEquipCollegeCurrentCfg(this.place);
    if (row && EquipData.it().curSkillPoint > 0) EquipMgr.it().sendEquipCollegeLearn(row.Id, isAll);
  }
}
