// What an alliance is described by, for its founder and for its leader: name and tag, whom it lets in, and its flag.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import type { NewAlliance } from '#data/alliance/messages/membership';
import { tell } from '#data/tell';
import type { Button, Component, TextView } from '#kit/index';
import { type GangDataBase, LONGEST } from '#protocol/index';
import { e } from '#types/events';
import type { UI_ComUnionIcon, UI_SwithBtn } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import type { UI_LvLimitUnionCell, UI_NameEditUnionCell } from '#ui/bindings/UnionRes';
import { placeholder } from '#ui/common/controls/placeholder';
import { SwithBtn } from '#ui/common/controls/SwithBtn';
import { ComUnionIcon } from '#ui/common/icons/ComUnionIcon';
import { UIBase } from '#ui/framework/UIBase';

/**
 * Runs the fields that describe an alliance in whatever view is handed in. The constructor wires
 * the inputs and sets defaults, `fill` replaces them with the data of an existing alliance, and
 * `read` checks the entries and returns them for a request. Name and tag live only in their
 * inputs, while level, recruiting and flag are held in fields; changing these through their
 * setters keeps the view in step. The flag is chosen in another window and comes back through
 * event `e33019`.
 */
const NAME = 50110;
const TAG = 50111;
const LEAST_LEVEL = 50113;
const ANY_LEVEL = 50127;
const CHOOSE_FLAG = 50109;
const FLAG = 50107;
const RECRUITS = 50108;
const LETS_ALL_IN = 50128;
const DECIDES = 50129;
const NO_NAME = 50124;
const NO_TAG = 50125;
const TAG_RULE = 54156;

/**
 * Two digits, which fits the two characters that the level input accepts.
 */
const HIGHEST_LEVEL = 99;
/**
 * Shared by the input's restriction and by `IS_TAG`, so typing and checking follow the same rule.
 */
const TAG_LETTERS = 'A-Za-z0-9';
const IS_TAG = new RegExp(`^[${TAG_LETTERS}]+$`);

export type FormView = Component & {
  unionNameEditCell: UI_NameEditUnionCell;
  unionDaiHaoEditCell: UI_NameEditUnionCell;
  unionLvLimitCell: UI_LvLimitUnionCell;
  chooseBtn: Button;
  iconIR: UI_ComUnionIcon;
  desStr_1: TextView;
  desStr_2: TextView;
  desStr_3: TextView;
  zhaoMuBtn: UI_SwithBtn;
};

/**
 * The form has no field for the cost; whoever needs a full `NewAlliance` has to add it.
 */
export type Described = Omit<NewAlliance, 'cost'>;

export class AllianceForm extends UIBase {
  private level = 0;
  private letsAllIn = true;
  private flag = { symbol: 1, ground: 1 };
  private readonly icon: ComUnionIcon;
  /**
   * One function for each of name and tag. `fill` calls them after it has set the texts, so that
   * the prompts match the new content.
   */
  private readonly showPrompts: (() => void)[] = [];
  private readonly recruits: SwithBtn;

  constructor(
    private readonly view: FormView,
    namePrompt: TextKey,
  ) {
    super();
    const { unionNameEditCell: name, unionDaiHaoEditCell: tag, unionLvLimitCell: level } = view;
    this.icon = this.own(ComUnionIcon.on(view.iconIR));
    this.recruits = this.own(SwithBtn.on(view.zhaoMuBtn));
    label(name, NAME, LONGEST.alliance);
    const prompts = [
      [name, namePrompt],
      [tag, TAG_RULE],
    ] as const;
    for (const [{ showDes, editTextStr, ShowPrompt }, text] of prompts) {
      showDes.text = LMgr.TN(text);
      this.showPrompts.push(placeholder(editTextStr, ShowPrompt));
    }
    const tagInput = label(tag, TAG, LONGEST.allianceTag);
    tagInput.restrict = TAG_LETTERS;
    const levelInput = label(level, LEAST_LEVEL, 2);
    levelInput.restrict = '0-9';
    // The level is taken when the input loses focus, not at each key. Until then `this.level`,
    // which `read` uses, still holds the previous value.
    levelInput.onFocusOut(this.takeLevel, this);
    level.leftBtn.onClick(() => this.setLevel(this.level - 1), this);
    level.rightBtn.onClick(() => this.setLevel(this.level + 1), this);
    view.chooseBtn.title = LMgr.TN(CHOOSE_FLAG);
    view.desStr_1.text = LMgr.TN(FLAG);
    view.desStr_2.text = LMgr.TN(RECRUITS);
    view.chooseBtn.onClick(() => CGame.ui.showPanel('ChooseIconUnionWnd'), this);
    view.zhaoMuBtn.onClick(() => this.setRecruiting(!this.letsAllIn), this);
    this.listen(e.e33019, this.setFlag);
    // These calls draw the defaults and need `icon` and `recruits` to exist already.
    this.setLevel(0);
    this.setRecruiting(true);
    this.setFlag(1, 1);
  }

  fill({ Name, Code, Sets, Flag, Color }: GangDataBase): void {
    // Same order as `read` writes: the first entry is skipped, then recruiting, then level. `[0,
    // 1, 12]` lets everybody in from level 12; without `Sets` both become 0, so there is no least
    // level and applicants are decided on.
    const [, letsAllIn = 0, level = 0] = Sets ?? [];
    this.view.unionNameEditCell.editTextStr.text = Name;
    this.view.unionDaiHaoEditCell.editTextStr.text = Code;
    for (const show of this.showPrompts) show();
    this.setLevel(level);
    this.setRecruiting(letsAllIn === 1);
    // Symbol and ground count from 1, so a 0 in the data becomes the first of each.
    this.setFlag(Math.max(1, Flag), Math.max(1, Color));
  }

  /** Null, once the player knows what is missing. */
  read(): Described | null {
    // A name of blanks alone counts as missing. The tag is not trimmed, but a blank in it fails
    // `IS_TAG`. Only the first problem is told.
    const name = this.view.unionNameEditCell.editTextStr.text.trim();
    const code = this.view.unionDaiHaoEditCell.editTextStr.text;
    if (name === '') tell(NO_NAME);
    else if (code === '') tell(NO_TAG);
    else if (!IS_TAG.test(code)) tell(TAG_RULE);
    else return { name, code, sets: [0, this.letsAllIn ? 1 : 0, this.level], ...this.flag };
    return null;
  }

  /**
   * An empty input or the words for any level mean 0. Digits are taken as a number, so "07" gives
   * 7; anything else puts the last valid level back into the input.
   */
  private takeLevel(): void {
    const { text } = this.view.unionLvLimitCell.editTextStr;
    if (text === '' || text === LMgr.TN(ANY_LEVEL)) this.setLevel(0);
    else this.setLevel(/^\d+$/.test(text) ? Number(text) : this.level);
  }

  /**
   * Holds the level within 0 to 99, so the arrow buttons can pass one step too far: -1 becomes 0,
   * and 100 becomes 99. Level 0 is shown in words.
   */
  private setLevel(level: number): void {
    this.level = Math.max(0, Math.min(HIGHEST_LEVEL, level));
    this.view.unionLvLimitCell.editTextStr.text = this.level > 0 ? this.level : LMgr.TN(ANY_LEVEL);
  }

  private setRecruiting(letsAllIn: boolean): void {
    this.letsAllIn = letsAllIn;
    this.recruits.setSwithAc(letsAllIn);
    this.view.desStr_3.text = LMgr.TN(letsAllIn ? LETS_ALL_IN : DECIDES);
  }

  private setFlag(symbol: number, ground: number): void {
    this.flag = { symbol, ground };
    this.icon.setIcon(symbol, ground);
  }

  override onDestroy(): void {
    super.onDestroy();
    this.giveBack();
  }
}

/**
 * Returns the input, so that the caller can go on to restrict it or listen to it.
 */
function label(cell: UI_NameEditUnionCell | UI_LvLimitUnionCell, name: TextKey, longest: number) {
  cell.nameStr.text = labelled(LMgr.TN(name));
  cell.editTextStr.maxChars = longest;
  return cell.editTextStr;
}
