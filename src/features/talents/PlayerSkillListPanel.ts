// Skills that the player uses himself: his own, by plans of talents, and those of his divine beasts.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { GodBeastMgr } from '#data/beasts/GodBeastMgr';
import type { GodBeastSkillInfo } from '#data/beasts/GodBeastSkillInfo';
import { RoleInfoMgr } from '#data/player/RoleInfoMgr';
import type { PlayerSkillCellInfo } from '#data/talents/PlayerSkillCellInfo';
import { tell } from '#data/tell';
import { e } from '#types/events';
import { UI_PlayerSkillPanel } from '#ui/bindings/RoleInfoRes';
import { TabButton } from '#ui/common/controls/TabButton';
import { CPlayerTalentIcon } from '#ui/common/icons/CPlayerTalentIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { activate, planViews, showActivation, showPlan } from './plans';
import { GodBeastSkillIcon, isReady, PlayerCollegeSkillIcon } from './skillIcons';

/**
 * Lists the skills of one plan of talents or those of the beasts, describes the chosen one and
 * sends its use. ViewType picks between the two lists and PageIndex picks the plan. A change of
 * page, view or row ends in draw, which reads both lists afresh, settles the choice and then
 * refreshes rows, text and button. The choice is kept as an id and looked up again when needed, so
 * it outlives a new reading of the lists. On e99999 just the button is checked again, as a skill
 * may become ready without any other event.
 */
const OWN = 23325;
const BEASTS = 23326;
const NOT_IN_WAR = 21870;
const LEARN_FIRST = 'skills.learnFirst';
const RAISE_FIRST = 'skills.raiseFirst';
/** The branch whose skills also work in a war between servers. */
const WAR = 1;

export class PlayerSkillListPanel extends UIWindow<UI_PlayerSkillPanel> {
  static {
    this.register(UI_PlayerSkillPanel, { name: 'PlayerSkillListPanel', closedBy: ['bgMask'] });
  }

  /**
   * Index of the plan on view, counted from 0. It may differ from the active one,
   * defaultTalentIdx, which is where the window starts.
   */
  private plan = 0;
  private icons: readonly CPlayerTalentIcon[] = [];
  private skills: readonly PlayerSkillCellInfo[] = [];
  private beasts: readonly GodBeastSkillInfo[] = [];
  /** Ids of the chosen talent, and of the beast's skill. */
  private talent = 0;
  private beastSkill = 0;
  private showSkills!: ShowRows<PlayerSkillCellInfo>;
  private showBeasts!: ShowRows<GodBeastSkillInfo>;

  override onInit(): void {
    const { view } = this;
    this.own(TabButton.on(view.btnPage1)).setTabName(LMgr.TN(OWN), false);
    this.own(TabButton.on(view.btnPage2)).setTabName(LMgr.TN(BEASTS), false);
    this.captions({
      txtTitle_1: 20974,
      txtTitle_2: 23328,
      txtTitle_3: BEASTS,
      btnConfig: 23327,
      btnUse: 23329,
    });
    this.icons = planViews(view).map((icon) => this.own(CPlayerTalentIcon.on(icon)));
    this.showSkills = this.rowsOf(view.lstPlayerSkills, PlayerCollegeSkillIcon, (icon, skill) => {
      icon.setData(skill);
      // Read while the rows are drawn, so this.talent must be settled before showSkills runs.
      icon.isSelected = skill.collegeID === this.talent;
    });
    this.showBeasts = this.rowsOf(view.lstGodBeastSkills, GodBeastSkillIcon, (icon, skill) => {
      icon.setData(skill);
      icon.isSelected = skill.cfgID === this.beastSkill;
    });
    // The page is set from the active plan before the first drawing. The row functions above must
    // exist by then, since drawAll ends in draw, which calls one of them.
    this.plan = App.P.getPlayerSkillData().defaultTalentIdx;
    view.PageIndex.selectedIndex = this.plan;
    this.drawAll();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.PageIndex.onChange(this.onPlan, this);
    view.ViewType.onChange(this.draw, this);
    view.btnActive.onClick(() => activate(this.plan), this);
    view.btnConfig.onClick(() => CGame.ui.showPanel('PlayerCollegeWnd', this.plan), this);
    view.btnUse.onClick(this.use, this);
    view.lstPlayerSkills.onRowClick((_, index) => {
      // The list gives just an index, which holds for the skills last drawn. An index outside them
      // gives 0, and draw then falls back to the first skill.
      this.talent = this.skills[index]?.collegeID ?? 0;
      this.draw();
    }, this);
    view.lstGodBeastSkills.onRowClick((_, index) => {
      this.beastSkill = this.beasts[index]?.cfgID ?? 0;
      this.draw();
    }, this);
    this.listen(e.e15003, this.drawAll);
    // These events redraw the lists and the text but leave the plan icons alone. Anything that
    // changes an icon's name or lock has to go through drawAll, as e15003 does.
    for (const event of [e.e15002, e.e15004, e.e29007] as const) this.listen(event, this.draw);
    this.listen(e.e99999, this.showUse);
  }

  private get isOfBeasts(): boolean {
    return this.view.ViewType.isOn;
  }

  private onPlan(): void {
    this.plan = this.view.PageIndex.selectedIndex;
    this.draw();
  }

  private drawAll(): void {
    for (const [index, icon] of this.icons.entries()) {
      showPlan(icon, index);
      // isUnlocked must be read after showPlan, which hands the icon its lock. A plan the player
      // doesn't have can't be tapped here.
      icon.view.touchable = icon.isUnlocked;
    }
    this.draw();
  }

  private draw(): void {
    const { view, plan, isOfBeasts } = this;
    const talents = App.P.getPlayerSkillData();
    this.frame.setTitle(LMgr.TN(isOfBeasts ? BEASTS : OWN));
    // On for the player's own skills when the plan on view isn't the active one. With plan 2
    // active, looking at plan 0 turns it on; switching to the beasts turns it off.
    view.UseModel.isOn = !isOfBeasts && plan !== talents.defaultTalentIdx;
    showActivation(view.btnActive);
    this.skills = talents.getTalentSkills(plan);
    this.beasts = talents.getAllGodBeastSkills();
    // Zero means that nothing is chosen yet, so the first skill is taken, or 0 stays if the list
    // is empty. An id already set is kept on a change of plan. If the new plan has no such skill,
    // chosen is undefined, the description is empty and btnUse is disabled.
    this.talent ||= this.skills[0]?.collegeID ?? 0;
    this.beastSkill ||= this.beasts[0]?.cfgID ?? 0;
    if (isOfBeasts) this.showBeasts(this.beasts);
    else this.showSkills(this.skills);
    const row = (isOfBeasts ? this.chosenOfBeasts : this.chosen)?.getConfig();
    // The description comes first and the reason for a lock, if there is one, goes on a line of
    // its own. Without a table row the text is cleared, so nothing of the former skill remains.
    view.txtDesc.text = row ? [LMgr.TC(row.Desc), ...this.lack].join('\n') : '';
    this.showUse();
  }

  private get chosen(): PlayerSkillCellInfo | undefined {
    return this.skills.find(({ collegeID }) => collegeID === this.talent);
  }

  private get chosenOfBeasts(): GodBeastSkillInfo | undefined {
    return this.beasts.find(({ cfgID }) => cfgID === this.beastSkill);
  }

  /** What a skill that is still locked waits for. */
  private get lack(): string[] {
    const { chosen, chosenOfBeasts: skill } = this;
    if (!this.isOfBeasts) return chosen?.collegeLevel === 0 ? [LMgr.TN(LEARN_FIRST)] : [];
    // Compared with false on purpose: with no beast skill chosen the value is undefined, and no
    // beast is looked up.
    const beast = skill?.isUnlocked === false ? csvMgr.getDataById('GodBeast', skill.godBeastID) : null;
    return beast ? [LMgr.Targs(RAISE_FIRST, LMgr.TC(beast.Name), skill?.getConfig()?.Level ?? 1)] : [];
  }

  private showUse(): void {
    const { chosen, chosenOfBeasts } = this;
    // Both kinds must be unlocked and ready. For the player's own skills, unlocked means a level
    // above 0. The comparisons also turn a missing choice into false.
    this.view.btnUse.enabled = this.isOfBeasts
      ? chosenOfBeasts?.isUnlocked === true && isReady(chosenOfBeasts)
      : chosen !== undefined && chosen.collegeLevel > 0 && isReady(chosen);
  }

  private use(): void {
    if (this.isOfBeasts) this.useBeast();
    else this.useTalent();
  }

  private useTalent(): void {
    const { chosen } = this;
    // Readiness is tested again at the tap, since the button shows the state of its last refresh.
    if (!chosen || !isReady(chosen)) return;
    // On such a map a skill of another branch gets a message and isn't sent. For example, Type 2
    // is refused and Type 1 goes through. A skill without a table row is refused too, because
    // undefined differs from WAR.
    if (App.CS?.InCSMap && chosen.getConfig()?.Type !== WAR) tell(NOT_IN_WAR);
    else RoleInfoMgr.it().sendPlayerCollegeUse(chosen.collegeID);
  }

  private useBeast(): void {
    const { chosenOfBeasts: skill } = this;
    if (skill && isReady(skill)) GodBeastMgr.it().sendGodBeastSkillUse(skill.godBeastID, skill.cfgID);
  }
}
