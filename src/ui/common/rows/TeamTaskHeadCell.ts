// Places of a team: a member with his part in it, or a plus that invites somebody.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { UI_TeamTaskHeadCell, UI_TeamTaskHeadNameCell } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { Tappable } from '#ui/common/controls/Tappable';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';

const INVITE = 53840;

export enum TeamPart {
  Member = 0,
  Leader = 1,
  Me = 2,
}

export interface TeamPlace {
  jobValue: TeamPart;
  /** 1: nobody yet. */
  headType: 0 | 1;
  headStr: string;
  nameStr?: string;
}

/** A member at his task. */
export interface WorkingPlace {
  part: TeamPart;
  head: string;
  /** Text below his head; 0 is none. */
  status: TextKey | 0;
  isDone: boolean;
}

/** Outlines of who still works, and of who is done. */
const OUTLINES = [0x940a0a, 0x1b770a] as const;

export class TeamTaskHeadCell extends Tappable<UI_TeamTaskHeadCell> {
  static {
    register('TeamTaskHeadCell', this);
  }

  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.playerIcon));
  }

  /** Null is an empty place. */
  upData(place: WorkingPlace | null): void {
    const { iconState, showDesCell, showDes } = this.view;
    const { part = TeamPart.Member, head = '', status = 0, isDone = false } = place ?? {};
    iconState.selectedIndex = part;
    showDesCell.isOn = status !== 0;
    showDes.showType.isOn = isDone;
    showDes.desStr.text = LMgr.TN(status);
    showDes.desStr.strokeColor = OUTLINES[isDone ? 1 : 0];
    this.head.setIsAddModelIndex(place ? 0 : 1);
    this.head.setIcon(head);
  }

  upData_2({ jobValue, headType, headStr }: TeamPlace): void {
    this.view.iconState.selectedIndex = jobValue;
    this.head.setIsAddModelIndex(headType);
    this.head.setIcon(headStr);
    this.head.setShowDes(headType === 1 ? LMgr.TN(INVITE) : '');
    this.head.setShowDesIndex(headType);
  }
}

/** The same with the member's name below. */
export class TeamTaskHeadNameCell extends UIComponent<UI_TeamTaskHeadNameCell> {
  static {
    register('TeamTaskHeadNameCell', this);
  }

  private cell!: TeamTaskHeadCell;

  override onInit(): void {
    this.cell = this.own(TeamTaskHeadCell.on(this.view.headCell));
  }

  setCB<Args extends unknown[]>(call: (...args: Args) => unknown, owner: object, ...args: Args): void {
    this.cell.setCB(call, owner, ...args);
  }

  upData_2(place: TeamPlace): void {
    this.cell.upData_2(place);
    this.view.nameStr.text = place.nameStr ?? '';
  }
}
