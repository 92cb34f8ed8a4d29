// A rally as a card with the heads of both sides. Who shows it says what happens on a tap and when its time is up.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Handler } from '#core/runtime/Handler';
import { MapObjType, type Time } from '#protocol/index';
import { e } from '#types/events';
import type {
  UI_JiJieTeamCell,
  UI_UnionJiJieListCell,
  UI_UnionJiJieTeamListCell,
} from '#ui/bindings/UnionRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { ComAnimotionAndImgCell } from '#ui/common/icons/ComAnimotionAndImgCell';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/** By kind: joining and defending. */
const TEXTS = { state: [54149, 54202], clock: [54140, 54203] } as const;
/** Share of the width that the own side takes: the rest is for the button. */
const OWN_SIDE = 0.7;

/**
 * One head in a side's row. JiJieTeamCell.show hands these values on as they are, so the caller
 * has to settle the level's wording and the head's scale beforehand.
 */
export interface TeamMember {
  playerNameStr: string;
  headIconStr: string;
  sortLv: string;
  scalueValue: number;
}

/**
 * The setters each write their own part of the card. The countdown alone goes on by itself:
 * setTimeTypeValue stores an end, and tick is run again on each e99999 until that end is reached.
 */
export class UnionJiJieListCell extends Tappable<UI_UnionJiJieListCell> {
  private ownSide!: UnionJiJieTeamListCell;
  private other!: UnionJiJieTeamListCell;
  private target!: ComAnimotionAndImgCell;
  /**
   * End of the running countdown. At 0 or below there is none, and tick leaves the card alone.
   */
  private lastTimeValue: Time = 0;
  private onEnd: Handler | null = null;

  /**
   * The own side is narrowed here, from the width its view has at this moment. The other side
   * keeps the width of its layout.
   */
  override onInit(): void {
    const { view } = this;
    this.ownSide = this.own(UnionJiJieTeamListCell.on(view.woFangTeamListIR));
    this.other = this.own(UnionJiJieTeamListCell.on(view.diFangTeamListIR));
    this.target = this.own(ComAnimotionAndImgCell.on(view.comAnimotionAndImgCell));
    this.ownSide.setListWidth(OWN_SIDE);
  }

  /**
   * The button and the background both lead to the inherited tapped, so one tap action serves the
   * two.
   */
  protected override regEvent(): void {
    const { addBtn, clickBg } = this.view;
    for (const part of [addBtn, clickBg]) part.onClick(this.tapped, this);
    this.listen(e.e99999, this.tick);
  }

  /** Called once the countdown has run out. */
  setCB_2<Args extends unknown[]>(call: (...args: Args) => unknown, owner: object, ...args: Args): void {
    // The arguments are bound now and handed over when time is up. A second call replaces the
    // first.
    this.onEnd = new Handler(owner, call, args);
  }

  /**
   * Works the opposite way to its name: true shows the button, false hides it.
   */
  setHideAddBtn(shown: boolean): void {
    this.view.addBtn.visible = shown;
  }

  /**
   * The kind picks both the text and the page: 0 gives 54149 and page 0, 1 gives 54202 and page 1.
   */
  setJoinBtnPos(kind: 0 | 1): void {
    this.view.desStr.text = LMgr.TN(TEXTS.state[kind]);
    this.view.jiJieType.selectedIndex = kind;
  }

  setBossIcon(type: MapObjType, id: number, level = 0): void {
    // Shrinks what stands on the target by its type: DragonComing to 0.6, the rest to 0.7, while
    // Monster keeps its full size.
    const scale = type === MapObjType.DragonComing ? 0.6 : type === MapObjType.Monster ? 1 : 0.7;
    this.target.setData(type, id, level, scale);
  }

  setBossPos(text: string): void {
    this.view.posStr.text = text;
  }

  setDiFangIconNameStr(name: string): void {
    this.view.diFangIconNameStr.text = name;
  }

  /**
   * Draws at once instead of waiting for the next event. An end that has already passed runs the
   * callback inside this call, so setCB_2 has to come first.
   */
  setTimeTypeValue(end: Time, kind: 0 | 1): void {
    this.lastTimeValue = end;
    this.view.timeTypeTitle.text = LMgr.TN(TEXTS.clock[kind]);
    this.tick();
  }

  /**
   * Without a list the side is drawn with no heads, which also clears those of an earlier rally.
   */
  setWoFangTemaList(members: readonly TeamMember[] = []): void {
    this.ownSide.upData(members);
  }

  setDiFangTemaList(members: readonly TeamMember[] = []): void {
    this.other.upData(members);
  }

  private tick(): void {
    if (this.lastTimeValue <= 0) return;
    const left = CGame.time.getLastSec(this.lastTimeValue);
    if (left > 0) this.view.timeTypeDes.text = CGame.time.formatSec(left);
    else {
      // Cleared before the callback, so that one end is reported once, and so that a new end set
      // by the callback is not wiped afterwards.
      this.lastTimeValue = 0;
      this.onEnd?.run();
    }
  }
}

class UnionJiJieTeamListCell extends UIComponent<UI_UnionJiJieTeamListCell> {
  private showMembers!: ShowRows<TeamMember>;

  override onInit(): void {
    // A virtual list reuses its rows for other members while scrolling, which is why
    // JiJieTeamCell.show writes every field each time.
    this.view.list.setVirtual();
    this.showMembers = this.rowsOf(this.view.list, JiJieTeamCell);
  }

  upData(members: readonly TeamMember[]): void {
    this.showMembers(members);
  }

  /**
   * Measured against this cell's own width: a share of 0.7 in a cell 400 wide gives a list of 280.
   */
  setListWidth(share: number): void {
    this.view.list.width = this.view.width * share;
  }
}

class JiJieTeamCell extends UIComponent<UI_JiJieTeamCell> {
  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.headCell));
  }

  show({ playerNameStr, headIconStr, sortLv, scalueValue }: TeamMember): void {
    this.view.playerNameStr.text = playerNameStr;
    this.head.setIcon(headIconStr);
    this.head.setPlayerLv(sortLv);
    this.head.setScale(scalueValue);
  }
}
