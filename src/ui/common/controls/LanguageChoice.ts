// Lets the player choose his language, on the login screen and in the game. A new language begins with a fresh page.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { GameConfig } from '#core/config/GameConfig';
import { GameMultilingual, type Language } from '#core/language/GameMultilingual';
import { LMgr } from '#core/language/LMgr';
import { DeviceText, LocalStorageMgr } from '#core/storage/LocalStorageMgr';
import type { Button, Component, List, TextView } from '#kit/index';
import type { UI_ComLanguageCell } from '#ui/bindings/CommonRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import type { FrameView } from '#ui/common/CommonWindow';
import { ComLanguageCell } from '#ui/common/rows/ComLanguageCell';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lists the languages, lets one be picked and stores it on the device. Two ids are kept: the
 * language in use, fixed when the window is created, and the picked one, which starts equal to it.
 * A tap on a row changes only the pick. The sure button compares the two: if they are equal it
 * stores and closes at once, otherwise it asks first, and only a yes stores the pick and, where
 * possible, reloads the page.
 */
const TITLE = 53208;
const CURRENT = 53209;
const ASK = 53210;
const UNKNOWN = 30018;

/** On the pages of most portals the new language waits for the next start, which only the portal can make. */
function canRestart(): boolean {
  const channel = ChannelMgr.it();
  return channel.isNativeSDK() || channel.agent === 'vuzevazA5' || !(GameConfig.useSdk() || channel.agent);
}

type ChoiceView = Component & {
  comWindow: FrameView;
  curLabel: TextView;
  list: List<UI_ComLanguageCell>;
  sureBtn: Button;
  cancelBtn: Button;
};

export abstract class LanguageChoice extends UIWindow<ChoiceView> {
  protected readonly Cell: typeof ComLanguageCell = ComLanguageCell;
  private readonly current = GameMultilingual.getCurrentLanguageIdx();
  /**
   * Fields are set from top to bottom, so this has to stay below `current`.
   */
  private chosen = this.current;

  override onInit(): void {
    const { curLabel, list } = this.view;
    this.frame.setTitle(LMgr.TN(TITLE));
    this.captions({ cancelBtn: 23223, sureBtn: 23224 });
    // The language in use may have no entry; a general text then takes the place of its title.
    const title = GameMultilingual.getDataByID(this.current)?.title ?? LMgr.TN(UNKNOWN);
    curLabel.text = LMgr.Targs(CURRENT, title);
    this.rowsOf(list, this.Cell, this.draw)(GameMultilingual.getLanguageList(ChannelMgr.it().agent));
  }

  private draw(cell: ComLanguageCell, language: Language): void {
    // The two flags are separate: the picked row and the row of the language in use differ once
    // another is tapped.
    cell.upData(language.title, language.id === this.chosen, language.id === this.current);
    cell.setCB(this.choose, this, language.id);
  }

  protected override regEvent(): void {
    const { sureBtn, cancelBtn } = this.view;
    sureBtn.onClick(this.onSure, this);
    cancelBtn.onClick(this.hiddenSelf, this);
  }

  private choose(id: number): void {
    this.chosen = id;
    // Redraws the rows, so that the mark leaves the former pick and appears on the new one.
    this.view.list.refresh();
  }

  private onSure(): void {
    const store = (): void => LocalStorageMgr.it().set(DeviceText.DEFAULT_LANGUAGE, String(this.chosen));
    if (this.chosen === this.current) {
      // Another one may be waiting for the next start.
      store();
      this.hiddenSelf();
      return;
    }
    const onOk = (): void => {
      // Stored before the reload, which ends this page. Without a reload the choice simply stays
      // stored.
      store();
      if (canRestart()) ChannelMgr.it().host.reload();
    };
    CommonTip.showTip({ text: LMgr.TN(ASK), type: TipType.TIP_TYPE_2, onOk });
  }
}
