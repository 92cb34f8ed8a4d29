// What the camp has found: the window asks for it when it opens, and shows it piece by piece.
import { App } from '#core/hub/App';
import { OK } from '#core/language/commonTexts';
import { SoundControl } from '#core/sound/SoundControl';
import { csvMgr } from '#core/tables/csvMgr';
import { DateUtils } from '#core/time/DateUtils';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { getCostCfgID } from '#data/items/amounts';
import { getSortAwardList } from '#data/items/awards';
import { itemInfo } from '#data/items/itemInfo';
import { type GameReplies, type ItemPair, type Received, TokenType } from '#protocol/index';
import { e } from '#types/events';
import { UI_ChapterGetAwardWnd, type UI_ExpeditionChapterAwardLineCell } from '#ui/bindings/ExpeditionRes';
import { ComTweenAwardIcon } from '#ui/common/icons/ComTweenAwardIcon';
import { inLines } from '#ui/framework/inLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { checkpointName } from './places';

export const enum AwardKind {
  /** What came while the player was away. */
  type_addTime = 1,
  type_sweeping = 2,
}

/**
 * Both replies are handled alike, so one type serves `show` for either event and for a result
 * passed in at opening.
 */
type Found = Received<GameReplies['S2C_ExpeditionFast'] | GameReplies['S2C_ExpeditionFastGet']>;

const MERIT = 52514;
const PER_LINE = 4;
/** Lines that appear piece by piece; those below are there at once. */
const REVEALED = 3;
/** s */
const BETWEEN = 0.2;

/**
 * `upData` has to run before `reveal`, which takes the number of pieces from the stored pairs.
 */
class ExpeditionChapterAwardLineCell extends UIComponent<UI_ExpeditionChapterAwardLineCell> {
  private icons!: ComTweenAwardIcon[];
  private pairs: readonly Readonly<ItemPair>[] = [];

  override onInit(): void {
    const { item_0, item_1, item_2, item_3 } = this.view;
    this.icons = [item_0, item_1, item_2, item_3].map((item) => this.own(ComTweenAwardIcon.on(item)));
  }

  upData(pairs: readonly Readonly<ItemPair>[]): void {
    this.pairs = pairs;
    for (const [i, icon] of this.icons.entries()) {
      const pair = pairs[i];
      // A last line may have fewer than four pieces; the icons left over are hidden, as a cell may
      // have shown more before.
      icon.isVisible = pair !== undefined;
      if (pair) icon.getAwardIcon().setData(pair);
    }
  }

  /** The first piece comes after so many seconds; `done` when the last one is there. */
  reveal(delay: number, done: () => void): void {
    // `done` hangs on the last filled icon. For a line without pieces this is -1, nothing matches
    // and `done` is not called.
    const last = this.pairs.length - 1;
    for (const [i, icon] of this.icons.slice(0, this.pairs.length).entries()) {
      icon.onShown(() => SoundControl.playSoundE(SoundControl.sound_tipAWard), this);
      // Starting at 0.8 s, four pieces are set to 0.8, 1.0, 1.2 and 1.4 s.
      icon.setTweenAc(delay + i * BETWEEN, () => i === last && done(), this);
    }
  }
}

export class ChapterGetAwardWnd extends UIWindow<UI_ChapterGetAwardWnd> {
  static {
    this.register(UI_ChapterGetAwardWnd, { title: 52513, closedBy: ['qdBtn'] });
  }

  private showLines!: ShowRows<Readonly<ItemPair>[]>;
  /**
   * Filled by the row renderer under the index of each line. `reveal` finds its cells here, which
   * is why `showLines` has to come before it in `show`.
   */
  private readonly lines = new Map<number, ExpeditionChapterAwardLineCell>();

  override onInit(kind = AwardKind.type_addTime, _shareKind = 0, found: Found | null = null): void {
    const { view } = this;
    this.captions({ desStr: MERIT, qdBtn: OK });
    view.loadBg.url = 'expeditionMinBg_2_png';
    view.loadIcon.url = itemInfo(getCostCfgID(TokenType.Expedition))?.row.Icon ?? '';
    const row = csvMgr.getCsvData('Expedition')?.[App.P.getExpedition()?.CId ?? 0];
    view.chatperNameStr.text = row ? checkpointName(row) : '';
    // Both stay blank until `show` fills them, so no figures appear while the answer is awaited.
    view.getValue.text = view.timeStr.text = '';
    this.showLines = this.rowsOf(
      view.list,
      ExpeditionChapterAwardLineCell,
      (line, pairs: Readonly<ItemPair>[], i) => {
        this.lines.set(i, line);
        line.upData(pairs);
      },
    );
    // Both listeners are in place before anything is asked, so an answer cannot arrive unheard.
    // Whichever request was sent, its result ends up in `show`.
    this.listen(e.e54005, this.show);
    this.listen(e.e54008, this.show);
    // Opened again before the answer is there, it asks no second time: the line holds back equal questions.
    if (found) this.show(found);
    else if (kind === AwardKind.type_addTime) ExpeditionMgr.it().C2SExpeditionFastGet();
    else ExpeditionMgr.it().C2SExpeditionFast();
  }

  private show({ Items = [], FastSec = 0 }: Found): void {
    const { view } = this;
    const merit = getCostCfgID(TokenType.Expedition);
    // Sums only the entries with the merit's id, which may occur more than once: if that id is 7,
    // [[7, 10], [3, 2], [7, 5]] gives 15.
    view.getValue.text = Items.reduce((sum, [id, amount]) => (id === merit ? sum + amount : sum), 0);
    view.timeStr.text = DateUtils.it().getFormatBySecond1(FastSec);
    const lines = inLines(getSortAwardList(Items), PER_LINE);
    this.showLines(lines);
    this.reveal(lines.slice(0, REVEALED));
  }

  private reveal(lines: readonly (readonly Readonly<ItemPair>[])[]): void {
    const { list } = this.view;
    let delay = 0;
    // The list cannot be touched while pieces are still appearing. With no lines there is no last
    // piece to release it, so it must be touchable from the start.
    list.touchable = lines.length === 0;
    for (const [i, pairs] of lines.entries()) {
      const isLast = i === lines.length - 1;
      this.lines.get(i)?.reveal(delay, () => {
        if (isLast) list.touchable = true;
      });
      // Each line waits for the pieces of those above, so the rhythm runs on without a gap. Three
      // full lines start at 0, 0.8 and 1.6 s, and the last piece is set to 2.2 s.
      delay += pairs.length * BETWEEN;
    }
  }
}
