// The emperor's gifts: a preview for everybody, and the emperor gives them.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { SURE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { timeText } from '#data/emperor/chronicle';
import { EmperorData } from '#data/emperor/EmperorData';
import type { ItemPair } from '#protocol/index';
import { ColorDef } from '#types/ColorDef';
import { e } from '#types/events';
import {
  type UI_EmperorGiftCell,
  UI_EmperorGiftRecordWnd,
  UI_EmperorGiftWnd,
} from '#ui/bindings/EmperorCityRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { EmperorGiftRecordCell } from '#ui/common/rows/textRows';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { Choice, chooseRuler } from './EmperorUserSelectWnd';

const RECORDS = 54929;
const RULE = 54930;
const COUNT = 54901;
const GIVE = 52917;
const ALL_GIVEN = 54902;
const GAVE = 54931;

/** What it's opened for. */
const enum Look {
  /**
   * The gift log isn't counted for this look, so `hasNum` keeps the 0 it was given in `onInit`.
   */
  Preview = 0,
  Others = 1,
  /**
   * The one look in which the count is written out and a tap on the button leads on to the choice
   * of a receiver.
   */
  Emperor = 2,
}

interface Content {
  cfg: Row<'Item'>;
  awardData: Readonly<ItemPair>;
}

interface Gift {
  cfg: Row<'EmperorCityGift'>;
  sortAward: readonly Content[];
  /** Left to give. */
  hasNum: number;
}

/** What its boxes hold. */
function contentsOf({ Award }: Row<'EmperorCityGift'>): readonly Content[] {
  // Goes from the gift's item to its `UseGain`, and from there to the row in `dropItem` that lists
  // the contents. An item without such a row adds nothing. Only the id of each pair is used, not
  // its amount.
  const drops = listCell<ItemPair>(Award).flatMap(([id]) => {
    const drop = csvMgr.getDataById('dropItem', csvMgr.getDataById('Item', id)?.UseGain ?? 0);
    return drop ? App.U.dropAwardAndDrop(drop.DropList, listCell<ItemPair>(drop.Reward)) : [];
  });
  return App.U.getSortAwardList_3(drops);
}

/**
 * A row of a virtual list: the same cell is drawn again for other gifts, so `show` sets everything
 * that differs between them.
 */
class EmperorGiftCell extends UIComponent<UI_EmperorGiftCell> {
  private showContents!: ShowRows<Content>;

  override onInit(give: (cell: EmperorGiftCell) => void): void {
    this.view.lstAwards.setVirtual();
    this.showContents = this.rowsOf(this.view.lstAwards, CItemIcon, (icon, { awardData: [item, amount] }) => {
      icon.isShowNum = true;
      icon.setConfigData(item, amount);
    });
    // Hands over the cell and not a gift, because the handler is attached once while the gift
    // changes with each `show`. The window reads `cell.gift` at the moment of the tap.
    this.view.btnUse.onClick(() => give(this), this);
  }

  /**
   * The gift drawn last, and null before the first `show`; `give` in the window accepts that null
   * and does nothing.
   */
  gift: Gift | null = null;

  show(gift: Gift, look: Look): void {
    const { view } = this;
    const { cfg, sortAward, hasNum } = gift;
    this.gift = gift;
    view.loadBox.url = cfg.Icon;
    view.titleCell.title = LMgr.TC(cfg.Name);
    this.showContents(sortAward);
    const gives = look === Look.Emperor;
    // A gift that has run out shows its number in red. With 3 of 5 left, the text gets 3 and 5.
    const left = hasNum > 0 ? hasNum : LMgr.TargsStr(ColorDef.defaule_type.red, hasNum);
    view.hideBtn.isOn = gives;
    view.txtCount.text = gives ? LMgr.Targs(COUNT, left, cfg.SumNum) : '';
    // The title and the gray look both follow from `hasNum` alone, whatever the window was opened
    // for.
    view.btnUse.title = LMgr.TN(hasNum > 0 ? GIVE : ALL_GIVEN);
    view.btnUse.grayed = hasNum <= 0;
  }
}

export class EmperorGiftWnd extends UIWindow<UI_EmperorGiftWnd> {
  static {
    this.register(UI_EmperorGiftWnd, { title: 54923, coversMap: true });
  }

  private look = Look.Preview;
  private gifts: readonly Gift[] = [];
  private showGifts!: ShowRows<Gift>;

  override onInit(look: number = Look.Preview): void {
    const { view } = this;
    this.look = look;
    this.captions({ btnRecord: RECORDS, desStr: RULE });
    view.isCheck.isOn = look === Look.Emperor;
    view.lstGift.setVirtual();
    // The last argument reaches `onInit` of each cell as its `give`. The look is fixed for as long
    // as the window is open, so the drawing function can simply hold on to it.
    this.showGifts = this.rowsOf(
      view.lstGift,
      EmperorGiftCell,
      (cell, gift) => cell.show(gift, look),
      (cell: EmperorGiftCell) => this.give(cell.gift),
    );
    // The contents are worked out once here, since they come from tables alone. Later updates
    // carry them over and replace only `hasNum`, which starts at 0 until `upData` below has
    // counted.
    this.gifts = (csvMgr.getCsvDataArray('EmperorCityGift') ?? []).map((cfg) => ({
      cfg,
      sortAward: contentsOf(cfg),
      hasNum: 0,
    }));
    this.upData();
  }

  protected override regEvent(): void {
    this.listen(e.e71005, this.upData);
    this.view.btnRecord.onClick(() => CGame.ui.showPanel('EmperorGiftRecordWnd'), this);
  }

  private upData(): void {
    const given = EmperorData.it().getGiftLog();
    if (this.look !== Look.Preview)
      this.gifts = this.gifts.map((gift) => {
        // The log is keyed by gift and then by receiver, so the number of keys is the number given
        // away. A `SumNum` of 5 with two receivers leaves 3; a gift absent from the log leaves all
        // 5.
        const receivers = Object.keys(given[gift.cfg.Id] ?? {});
        // Counted from `SumNum` each time and not from the previous `hasNum`, so repeated news
        // can't subtract the same receiver twice.
        return { ...gift, hasNum: gift.cfg.SumNum - receivers.length };
      });
    this.showGifts(this.gifts);
  }

  private give(gift: Gift | null): void {
    // Sends nothing itself: it opens the choice of a player for this gift. The new count comes
    // back through `upData` once the log has changed.
    if (gift && this.look === Look.Emperor && gift.hasNum > 0) chooseRuler(Choice.Gift, gift.cfg.Id);
  }
}

/** Whom the emperor has given something, the last one first. */
export class EmperorGiftRecordWnd extends UIWindow<UI_EmperorGiftRecordWnd> {
  static {
    this.register(UI_EmperorGiftRecordWnd, { title: RECORDS, closedBy: ['btnClose'] });
  }

  override onInit(): void {
    const { lstRecord } = this.view;
    this.captions({ btnClose: SURE });
    lstRecord.setVirtual();
    // `rowsOf` returns the function that fills the list, and it's called at once. The window
    // listens for no news, so the lines stay as they were when it opened.
    this.rowsOf(lstRecord, EmperorGiftRecordCell, (cell, { time, text }: GiftLine) => {
      cell.setTimeStr(time);
      cell.setDesStr(text);
    })(giftLines());
  }
}

interface GiftLine {
  time: string;
  text: string;
}

function giftLines(): GiftLine[] {
  const data = EmperorData.it();
  const emperor = data.isEmperorData();
  // Each line names the emperor as the giver, so without one there is nothing to write and the
  // list stays empty.
  if (!emperor) return [];
  // Flattens gift and receiver into one list of records. It's a new array, so sorting it in place
  // leaves the log's own order alone.
  const given = Object.values(data.getGiftLog()).flatMap((receivers) => Object.values(receivers));
  return given
    .sort((a, b) => b.Time - a.Time)
    .flatMap(({ Gift, UName, Time }) => {
      // A record whose gift has no row in the table is left out, since its line couldn't name the
      // gift.
      const row = csvMgr.getDataById('EmperorCityGift', Gift);
      const names = [playerText(emperor.UName), playerText(UName)] as const;
      return row ? [{ time: timeText(Time), text: LMgr.Targs(GAVE, ...names, LMgr.TC(row.Name)) }] : [];
    });
}
