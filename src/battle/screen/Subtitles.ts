// The lines over a chapter's battle with their buttons: hidden and shown again, and joined by the player's own words.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { ChatMgr } from '#data/chat/ChatMgr';
import { Tween } from '#engine/index';
import { ChatType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import type { UI_FightPVEWnd } from '#ui/bindings/FightPVERes';
import { captions } from '#ui/framework/captions';
import { SubtitleContainer } from './SubtitleContainer';
import { SubtitleCycle } from './SubtitleCycle';

const SAY_SOMETHING = 54718;
const SLIDE = 500;
/** Their players see no words of others over the battle. */
const SILENT_CHANNELS = ['vuzevazA5', 'zarazerAdadura'];

const isSilent = (): boolean =>
  ChannelMgr.it().isMirtashen() || SILENT_CHANNELS.includes(ChannelMgr.it().getUserInfo()?.agent ?? '');

/** Row of table SubtitleGroup; 0 for battles without words. */
function groupOf(kind: number, chapter: number | null): number {
  if (kind !== Kind.Type_2_Chapter || !chapter || isSilent()) return 0;
  const group = csvMgr.getDataById('Chapter', chapter)?.SubtitleId ?? 0;
  // An id without a row in SubtitleGroup counts as no words, so the constructor builds a cycle
  // just for a group that exists.
  return csvMgr.getDataById('SubtitleGroup', group) ? group : 0;
}

export class Subtitles {
  /**
   * Set together with `strip` or not at all. The methods below check for null, so the window may
   * call them in battles without words too.
   */
  private readonly cycle: SubtitleCycle | null = null;
  private readonly strip: SubtitleContainer | null = null;

  constructor(
    private readonly view: UI_FightPVEWnd,
    kind: number,
    chapter: number | null,
  ) {
    const group = groupOf(kind, chapter);
    view.subtitleGroup.visible = view.subtitleCmp.visible = group > 0;
    // Leaves before any listener is added; both fields stay null.
    if (group <= 0) return;
    this.cycle = new SubtitleCycle(group, kind);
    this.strip = new SubtitleContainer(this.cycle, view.width);
    // The strip starts at the right edge. A line enters at x 0 of the strip and moves to negative
    // x, so it needs the view's width plus its own to be gone.
    this.strip.x = view.width;
    this.strip.y = view.height / 2;
    view.displayListContainer.addChild(this.strip);
    this.nameButtons();
    // Brings back the choice kept from earlier battles. It runs through the same path as the
    // buttons, so page, strip and kept value agree from the start.
    this.hide(this.cycle.isHidden);
    // Just below the lower edge, which is the closed position that `slide` returns to.
    view.subtitleCmp.y = view.height;
    view.subtitleOpenBtn.onClick(() => this.hide(true), this);
    view.subtitleCloseBtn.onClick(() => this.hide(false), this);
    view.chatBtn.onClick(() => this.slide(true), this);
    view.ShowSkill.onChange(this.makeWay, this);
    view.subtitleCmp.sendBtn.onClick(this.send, this);
    view.subtitleCmp.txtInput.onFocusIn(() => this.prompt(false), this);
  }

  private nameButtons(): void {
    const { subtitleCmp } = this.view;
    captions(this.view, {
      chatBtn: 'battle.say',
      subtitleOpenBtn: 'battle.hideWords',
      subtitleCloseBtn: 'battle.showWords',
    });
    subtitleCmp.sendBtn.title = LMgr.TN('battle.send');
    subtitleCmp.desStr.text = LMgr.TN(SAY_SOMETHING);
  }

  update(): void {
    this.strip?.update();
  }

  /**
   * A hidden strip is still updated, so the cycle goes on and its lines keep moving unseen.
   */
  private hide(isHidden: boolean): void {
    if (!this.cycle || !this.strip) return;
    this.view.Subtile.selectedIndex = isHidden ? 1 : 0;
    this.strip.visible = !isHidden;
    this.cycle.isHidden = isHidden;
  }

  /** Nothing scrolls over a hero who uses his skill. */
  private makeWay(): void {
    // Uses alpha and leaves `visible` to `hide`. With one property for both, the end of a skill
    // would bring back lines that the player has hidden.
    if (this.strip) this.strip.alpha = this.view.ShowSkill.selectedIndex === 0 ? 1 : 0;
  }

  // ---- the player's own words ----------------------------------------------------------------------------------------

  private prompt(isShown: boolean): void {
    this.view.subtitleCmp.ShowPrompt.selectedIndex = isShown ? 0 : 1;
  }

  private empty(): void {
    this.view.subtitleCmp.txtInput.text = '';
    this.prompt(true);
  }

  /**
   * Drops what was typed, both on opening and on closing. In a view 1000 high, an input 80 high
   * goes to 920 when open and to 1000 when closed. The override replaces a slide under way, so two
   * of them don't pull at the same y.
   */
  private slide(isOpen: boolean): void {
    const { subtitleCmp, height } = this.view;
    this.empty();
    Tween.get(subtitleCmp, { override: true }).to({ y: height - (isOpen ? subtitleCmp.height : 0) }, SLIDE);
  }

  closeInput(): void {
    if (this.strip) this.slide(false);
  }

  /**
   * Shows nothing over the battle itself; that is left to `hear`. The input keeps its text when
   * the call returns false, so the player can change it and try again.
   */
  private send(): void {
    if (ChatMgr.it().C2SScreenWord(this.view.subtitleCmp.txtInput.text, ChatType.Subtitle)) this.empty();
  }

  /**
   * `say` keeps the text at the current place and returns it as a line, which is shown without
   * waiting for the next one due.
   */
  hear(text: string, flag: ChatType): void {
    if (this.cycle && flag === ChatType.Subtitle) this.strip?.show(this.cycle.say(text));
  }

  destroy(): void {
    // A slide still running would go on moving the input after the battle.
    Tween.removeAll(this.view.subtitleCmp);
    this.strip?.clear();
  }
}
