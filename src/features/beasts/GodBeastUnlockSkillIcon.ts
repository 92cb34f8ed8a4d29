// The skill of a divine beast that its ruler uses himself: locked, ready, in effect or resting.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { Time } from '#protocol/index';
import { e } from '#types/events';
import type { UI_GodBeastSkillIcon } from '#ui/bindings/GodBeastRes';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Shows a beast's skill with its lock, its state and the seconds until that state ends. The
 * refresh derives the state from two times of the player's buff and stores the nearer end that
 * applies in end. Each second countDown either rewrites the time from it or, once it has been
 * reached, refreshes to find the next state.
 */
const LOCKED = 54763;

/** Pages of `Statue`, and the texts that say so. */
const enum Use {
  Ready = 0,
  Running = 1,
  Resting = 2,
}
/**
 * Indexed by Use, so the order must match. The first entry only fills the place of Ready, which
 * shows no text.
 */
const USES = ['', 23319, 23340] as const;

export class GodBeastUnlockSkillIcon extends UIComponent<UI_GodBeastSkillIcon> {
  static {
    register('GodBeastUnlockSkillIcon', this);
  }

  private skillId = 0;
  private beastId = 0;
  /** When it stops running or resting; 0 is never. */
  private end: Time = 0;

  protected override regEvent(): void {
    this.listen(e.e99999, this.countDown);
  }

  setData(skillId: number, beastId: number): void {
    this.skillId = skillId;
    this.beastId = beastId;
    this.refresh();
  }

  private refresh(): void {
    const { view, skillId, beastId } = this;
    const skill = csvMgr.getDataById('GodBeastSkill', skillId);
    view.iconLoader.url = skill?.Icon ?? '';
    view.txtName.text = skill ? LMgr.TC(skill.Name) : '';
    view.txtUnlockLev.text = LMgr.TN(LOCKED);
    view.Model.selectedIndex = App.P.getGodBeastData().getGodBeastSkillUnlockedFlag(beastId) ? 1 : 0;
    const buff = App.P.getPlayerSkillData().getPlayerBuffByID(skill?.PlayerBuff ?? 0);
    const isAhead = (time: Time = 0): boolean => CGame.time.getLastSec(time) > 0;
    // The effect is tested before the rest, as both times may lie ahead. With 10 seconds of effect
    // and 60 until the rest ends, it is Running; 10 seconds later it becomes Resting with 50 left.
    const use = isAhead(buff?.KeepTime) ? Use.Running : isAhead(buff?.CDTime) ? Use.Resting : Use.Ready;
    this.end = (use === Use.Running ? buff?.KeepTime : use === Use.Resting ? buff?.CDTime : 0) ?? 0;
    view.Statue.selectedIndex = use;
    view.desStr.text = use === Use.Ready ? '' : LMgr.TN(USES[use]);
    this.showTime();
  }

  private countDown(): void {
    // An end of 0 is left out, or a ready skill would be refreshed in full each second.
    if (this.end > 0 && CGame.time.getLastSec(this.end) === 0) this.refresh();
    else this.showTime();
  }

  private showTime(): void {
    this.view.txtTime.text = this.end > 0 ? CGame.time.formatSec(CGame.time.getLastSec(this.end)) : '';
  }
}
