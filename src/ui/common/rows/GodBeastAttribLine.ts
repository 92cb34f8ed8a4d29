// A skill of a divine beast: what it gives, and in the long form what the next level gives or which level unlocks it.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { GodBeastAttribData } from '#data/records/GodBeastAttribData';
import type { UI_GodBeastAttribLine } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';

const NEXT_LEVEL = 20992;
const UNLOCKED_AT = 20993;

export class CommonGodBeastAttribLine extends UIComponent<UI_GodBeastAttribLine> {
  static {
    register('CommonGodBeastAttribLine', this);
  }

  private skill: GodBeastAttribData | null = null;
  private isShort = true;

  setData(skill: GodBeastAttribData | null): void {
    this.skill = skill;
    this.draw();
  }

  set isShortModel(isShort: boolean) {
    this.isShort = isShort;
    this.draw();
  }

  protected override onShowDone(): void {
    this.draw();
  }

  private draw(): void {
    const { Model, IsUnlocked, txtDesc } = this.view;
    Model.selectedIndex = this.isShort ? 0 : 1;
    IsUnlocked.selectedIndex = this.skill?.isUnlocked ? 1 : 0;
    txtDesc.text = this.skill ? this.describe(this.skill) : '';
  }

  private describe({ attribName, currentAttrib, nextAttrib, isUnlocked, unlockLevel }: GodBeastAttribData) {
    const text = `${attribName} ${currentAttrib}`;
    if (this.isShort) return text;
    if (isUnlocked) return LMgr.Targs(NEXT_LEVEL, text, nextAttrib);
    return `${text} ${LMgr.Targs(UNLOCKED_AT, unlockLevel)}`;
  }
}

export class GodBeastAttribLine extends CommonGodBeastAttribLine {
  static {
    register('GodBeastAttribLine', this);
  }
}
