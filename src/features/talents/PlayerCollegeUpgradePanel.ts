// Learns a talent of one plan: a level, or as many as there are points.
import { App } from '#core/hub/App';
import { LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { RoleInfoMgr } from '#data/player/RoleInfoMgr';
import { e } from '#types/events';
import { UI_PlayerCollegeUpgradePanel } from '#ui/bindings/RoleInfoRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { PlayerCollegeIcon } from './PlayerCollegeIcon';

/** Pages of `ViewModel`. */
const enum State {
  Open = 0,
  Highest = 1,
  Closed = 2,
}
const WORDS = { [State.Open]: 0, [State.Highest]: 23338, [State.Closed]: 23339 } as const;

/**
 * Shows one talent of one plan, both fixed when the panel opens. A tap only sends a request; the
 * level on the panel changes when the event it listens to makes it draw again from the player's
 * data.
 */
export class PlayerCollegeUpgradePanel extends UIWindow<UI_PlayerCollegeUpgradePanel> {
  static {
    this.register(UI_PlayerCollegeUpgradePanel, { closedBy: ['btnOK'] });
  }

  private plan = 0;
  private talent = 0;
  private icon!: PlayerCollegeIcon;

  override onInit(plan: number, talent: number): void {
    this.plan = plan;
    this.talent = talent;
    this.icon = this.own(PlayerCollegeIcon.on(this.view.iconCollege));
    this.captions({ btnOneKey: 23335, btnUpgrade: 23336, btnOK: 23337 });
    this.draw();
  }

  protected override regEvent(): void {
    const { btnOneKey, btnUpgrade } = this.view;
    btnOneKey.onClick(() => this.learn(true), this);
    btnUpgrade.onClick(() => this.learn(false), this);
    this.listen(e.e15003, this.draw);
  }

  /**
   * Belongs to the plan and not to the talent. It's read anew each time, both to enable the
   * buttons and before anything is sent.
   */
  private get hasPoints(): boolean {
    return App.P.getPlayerSkillData().getTalentRedHotFlag(this.plan);
  }

  private draw(): void {
    const { view, plan, talent, hasPoints } = this;
    const row = csvMgr.getDataById('PlayerCollege', talent);
    if (!row) return;
    const talents = App.P.getPlayerSkillData();
    const [level, highest] = [talents.getTalentCollegeLevel(plan, talent), row.Level];
    this.frame.setTitle(LMgr.TC(row.Name));
    // Passed as open in any case, so a closed talent doesn't look closed on its icon here;
    // ViewModel tells that instead.
    this.icon.setData(talent, level, true);
    view.IsPlayerSkill.isOn = row.PlayerBuff > 0;
    view.txtDesc.text = LMgr.TC(row.Desc);
    view.bar.max = highest;
    view.bar.value = level;
    view.bar.titleStr.text = talents.getCollegeAttribInfo(plan, talent);
    view.txtCurLev.text = LMgr.Targs(LV_SHORT, level);
    view.txtNextLev.text = LMgr.Targs(LV_SHORT, level + 1);
    const isOpen = talents.getCollegeIsUnlock(plan, talent);
    // Being closed is asked first, so the level matters only for an unlocked talent. Of 5 levels,
    // 3 gives Open and 5 gives Highest.
    const state = !isOpen ? State.Closed : level < highest ? State.Open : State.Highest;
    view.ViewModel.selectedIndex = state;
    this.captions({ txtUnlock: WORDS[state] });
    view.btnOneKey.enabled = view.btnUpgrade.enabled = hasPoints;
  }

  /**
   * With true it asks for as many levels as the points allow, with false for one. The points are
   * checked again here, as they may have been spent since the last drawing.
   */
  private learn(all: boolean): void {
    if (this.hasPoints) RoleInfoMgr.it().sendPlayerCollegeLearn(this.plan, this.talent, all);
  }
}
