// A ruler to be chosen: his head, power and post, and how much he has had.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { UNION_JOB_TEXTS } from '#types/UnionDef';
import type { UI_EmperorPlayerIcon } from '#ui/bindings/CommonRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { ComPlayerHeadIcon } from './ComPlayerHeadIcon';

const NONE = -1;

export class EmperorPlayerIcon extends Tappable<UI_EmperorPlayerIcon> {
  static {
    register('EmperorPlayerIcon', this);
  }

  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.headIR));
  }

  /** Another ruler: nothing is left of the one before. */
  setPlayerInfo(name: string, head: string, level: number, power: number): void {
    const { view } = this;
    view.playerName.text = name;
    view.powerValue.text = power;
    this.head.setIcon(head);
    this.head.setPlayerLv(level);
    this.isSelected = false;
    this.setGangPosition(NONE);
    this.setExTitle('');
  }

  /** In his alliance; -1 has none. */
  setGangPosition(post: number): void {
    this.view.ShowOffice.isOn = post > NONE;
    const title = UNION_JOB_TEXTS[post];
    this.view.jobIR.title = LMgr.TN(title);
  }

  setExTitle(text: string): void {
    this.view.ShowCount.isOn = text !== '';
    this.view.txtCount.text = text;
  }

  set isSelected(chosen: boolean) {
    this.view.IsSelected.isOn = chosen;
  }
}
