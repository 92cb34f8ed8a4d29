// Skills that the player uses: whether they run, rest, or are ready.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { GodBeastSkillInfo } from '#data/beasts/GodBeastSkillInfo';
import type { PlayerSkillCellInfo } from '#data/talents/PlayerSkillCellInfo';
import { e } from '#types/events';
import type { UI_PlayerCollegeSkillIcon } from '#ui/bindings/RoleInfoRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { groundOf, OF_BEASTS } from './grounds';

/**
 * Works out whether a skill is ready, running or resting, and draws its icon accordingly. The
 * state isn't stored: stateOf asks the skill each time, both for the icons and for callers of
 * isReady. Each setData passes its table row's values to the shared show, which keeps the skill.
 * showTime then repeats on e99999 to move the countdown on.
 */
export type Skill = PlayerSkillCellInfo | GodBeastSkillInfo;

/** Pages of `Statue`. */
const enum State {
  Ready = 0,
  Running = 1,
  Resting = 2,
}
/**
 * Text ids for the caption under each state; a ready skill uses 0.
 */
const WORDS = { [State.Ready]: 0, [State.Running]: 23341, [State.Resting]: 23340 } as const;

/**
 * Running is tested first, so a skill that is running while its rest also counts shows as running.
 */
const stateOf = (skill: Skill): State =>
  skill.IsRunSkill() ? State.Running : skill.IsCDTime() ? State.Resting : State.Ready;

export const isReady = (skill: Skill): boolean => stateOf(skill) === State.Ready;

abstract class SkillIcon<S extends Skill> extends UIComponent<UI_PlayerCollegeSkillIcon> {
  protected skill: S | null = null;

  protected override regEvent(): void {
    this.listen(e.e99999, this.showTime);
  }

  getSkillInfo(): S | null {
    return this.skill;
  }

  protected show(skill: S, name: string, icon: string, ground: string, isOpen: boolean): void {
    const { view } = this;
    this.skill = skill;
    view.txtName.text = LMgr.TC(name);
    view.iconLoader.url = icon;
    view.bgLoader.url = ground;
    view.Model.isOn = isOpen;
    this.showTime();
  }

  private showTime(): void {
    const { view, skill } = this;
    // The event can arrive before setData has given the icon a skill.
    if (!skill) return;
    const state = stateOf(skill);
    // Each state counts down to its own end. For a ready skill cdTime is picked too, but the time
    // text below stays empty.
    const ends = state === State.Running ? skill.keepTime : skill.cdTime;
    view.Statue.selectedIndex = state;
    this.captions({ txtStatue: WORDS[state] });
    view.txtTime.text = state === State.Ready ? '' : CGame.time.formatSec(CGame.time.getLastSec(ends));
  }
}

export class PlayerCollegeSkillIcon extends SkillIcon<PlayerSkillCellInfo> {
  static {
    register('PlayerCollegeSkillIcon', this);
  }

  setData(skill: PlayerSkillCellInfo): void {
    const row = skill.getConfig();
    // Without a table row nothing is drawn, and the icon keeps its former skill. Level 0 counts as
    // not yet open.
    if (row) this.show(skill, row.Name, row.Icon, groundOf(row), skill.collegeLevel > 0);
  }

  set isSelected(isSelected: boolean) {
    this.view.IsSelected.selectedIndex = isSelected ? 1 : 0;
  }
}

export class GodBeastSkillIcon extends SkillIcon<GodBeastSkillInfo> {
  static {
    register('GodBeastSkillIcon', this);
  }

  setData(skill: GodBeastSkillInfo): void {
    const row = skill.getConfig();
    if (row) this.show(skill, row.Name, row.Icon, OF_BEASTS, skill.isUnlocked);
  }

  set isSelected(isSelected: boolean) {
    // Beasts use page 2 of IsSelected for the chosen icon, where the player's own skills use page
    // 1.
    this.view.IsSelected.selectedIndex = isSelected ? 2 : 0;
  }
}
