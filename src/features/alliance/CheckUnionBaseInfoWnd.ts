// What everybody may know of an alliance: its flag, leader, strength and notice. Who has none can apply.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { POWER } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { inItsDirection } from '#core/language/playerText';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import type { GangData, GangDataBase, GangNode } from '#protocol/index';
import { MemberListFor } from '#types/cdef/social';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import type { TextKey } from '#ui/bindings/texts';
import { UI_CheckUnionBaseInfoWnd } from '#ui/bindings/UnionRes';
import { ComUnionIcon } from '#ui/common/icons/ComUnionIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { applyTo, showApplied } from './applying';

/**
 * Shows an alliance that was handed over whole, or asks for it by id and fills the view when the
 * event with its data arrives. Each of the three events names an alliance and is passed over
 * unless it's the one shown here. They fill the view, close the window or mark the alliance as
 * applied for. Applying is held back until the data has been shown once, while the member list
 * needs no more than an id.
 */
const NOTICE = 23139;
const NO_NOTICE = 21197;
const LEADER = 50131;
const MEMBERS = 50119;
const GONE = 50178;

export class CheckUnionBaseInfoWnd extends UIWindow<UI_CheckUnionBaseInfoWnd> {
  static {
    this.register(UI_CheckUnionBaseInfoWnd, { title: 20404 });
  }

  private flag!: ComUnionIcon;
  /**
   * What the events are compared with, so it's set before the request goes out; 0 means that no
   * alliance is named.
   */
  private allianceId = 0;
  /**
   * Turns true in `show` and stays so; `apply` does nothing before.
   */
  private isKnown = false;
  private hasApplied = false;

  /** With its id alone the rest is asked for. */
  override onInit(alliance: GangData | GangNode | null, id = 0): void {
    const { view } = this;
    this.flag = this.own(ComUnionIcon.on(view.iconIR));
    this.captions({ desStr: NOTICE, noticStr: NO_NOTICE });
    view.applyBtn.visible = !App.F.getHasFamily();
    // Data without a `State` counts as not applied for. With one, 0 means the same and any other
    // value means that an application is there.
    this.noteApplied(alliance !== null && 'State' in alliance && alliance.State !== 0);
    this.allianceId = alliance?.GangDataBase.GangId ?? id;
    // Data at hand is shown at once and nothing is asked for. With neither data nor an id above 0
    // the view stays unfilled.
    if (alliance) this.show(alliance.GangDataBase, alliance.Power);
    else if (id > 0) UnionMgr.it().C2SGangShow(id);
  }

  protected override regEvent(): void {
    const { memberBtn, applyBtn } = this.view;
    // Answers for other alliances may arrive while this one is open, and without the comparison
    // they'd overwrite it.
    this.listen(e.e33027, (base, power) => base.GangId === this.allianceId && this.show(base, power));
    this.listen(e.e33028, (alliance) => alliance === this.allianceId && this.leave());
    this.listen(e.e33050, (alliance) => alliance === this.allianceId && this.noteApplied(true));
    memberBtn.onClick(this.openMembers, this);
    applyBtn.onClick(this.apply, this);
  }

  private show({ Flag, Color, Code, Name, OwerName, Count, Limit, Notice }: GangDataBase, power: number) {
    const { view } = this;
    this.isKnown = true;
    this.flag.setIcon(Flag, Color);
    view.unionNameStr.text = Name;
    view.daiHaoStr.text = `[${Code}]`;
    view.playerNameStr.text = line(LEADER, OwerName);
    view.powerStr.text = line(POWER, power);
    view.memberNumStr.text = line(MEMBERS, `${Count}/${Limit}`);
    view.noticStr.text = inItsDirection(Notice) || LMgr.TN(NO_NOTICE);
  }

  /** Rankings and cards may name an alliance that has disbanded since. */
  private leave(): void {
    tell(GONE);
    this.hiddenSelf();
  }

  private openMembers(): void {
    if (this.allianceId > 0) CGame.ui.showPanel('UnionMemberListWnd', MemberListFor.Looking, this.allianceId);
  }

  /**
   * Sets the field and the button together, since `apply` passes on the field while the player
   * goes by the button.
   */
  private noteApplied(hasApplied: boolean): void {
    this.hasApplied = hasApplied;
    showApplied(this.view.applyBtn, hasApplied);
  }

  private apply(): void {
    // `isKnown` stands first, so the feature isn't even looked up while there's nothing to apply
    // to.
    if (this.isKnown && FunOpen.it().IsFunOpen(FunOpenType.TYPE_1004, true))
      applyTo(this.allianceId, this.hasApplied);
  }
}

const line = (name: TextKey, value: string | number): string => labelled(LMgr.TN(name), value);
