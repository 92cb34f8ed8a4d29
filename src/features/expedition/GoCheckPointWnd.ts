// What a whole chapter brings, once all of its checkpoints are taken.
import { App } from '#core/hub/App';
import { CLAIM, CLAIMED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { getSortAwardList_3 } from '#data/items/awards';
import { e } from '#types/events';
import { UI_GoCheckPointWnd } from '#ui/bindings/ExpeditionRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { chapterName } from './places';

/**
 * Shows the award of one chapter and lets the player claim it. The getter last finds the row that
 * holds the award, and the list, the claimed state and the request all rest on it. A claim only
 * sends the request; the button changes when e54000 calls refresh.
 */
const PICTURE = 'expeditionMinBg_1_png';
const AWARD = 52532;
const HOW = 52531;

export class GoCheckPointWnd extends UIWindow<UI_GoCheckPointWnd> {
  static {
    this.register(UI_GoCheckPointWnd);
  }

  private chapter = 1;

  override onInit(chapter = 1): void {
    // Set before the awards are read, because last looks up this chapter and would otherwise find
    // chapter 1.
    this.chapter = chapter;
    const { loadBg, list } = this.view;
    this.frame.setTitle(chapterName(chapter));
    this.captions({ desStr: AWARD, desStr_2: HOW });
    loadBg.url = PICTURE;
    const awards = getSortAwardList_3(this.last?.sortChapterAward ?? []);
    this.rowsOf(list, CItemIcon, (icon, { awardData: [id, amount] }: (typeof awards)[number]) => {
      icon.isShowNum = true;
      icon.setConfigData(id, amount);
    })(awards);
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.goBtn.onClick(this.claim, this);
    this.listen(e.e54000, this.refresh);
  }

  /** The row that bears the chapter's award. */
  private get last() {
    return ExpeditionData.it().getCheckPointData(this.chapter)?.sortChapterData ?? null;
  }

  private get isClaimed(): boolean {
    const id = this.last?.expeditionCfg.Id;
    // ChapterAward is keyed by the Id of the row, not by the chapter's number; without a row
    // nothing counts as claimed.
    return id !== undefined && Boolean(App.P.getExpedition()?.ChapterAward?.[id]);
  }

  private refresh(): void {
    const { goBtn } = this.view;
    const { curFightChapterId: current, isMax } = ExpeditionData.it().getCurFightData();
    // With current at 3, chapter 2 shows the button, while chapter 3 shows it only if isMax is
    // set.
    goBtn.visible = this.chapter < current || (isMax && this.chapter === current);
    goBtn.title = LMgr.TN(this.isClaimed ? CLAIMED : CLAIM);
    goBtn.enabled = !this.isClaimed;
  }

  private claim(): void {
    // A missing row gives 0, for which no request is sent.
    const id = this.last?.expeditionCfg.Id ?? 0;
    if (id > 0 && !this.isClaimed) ExpeditionMgr.it().C2SExpeditionChapterGet(id);
  }
}
