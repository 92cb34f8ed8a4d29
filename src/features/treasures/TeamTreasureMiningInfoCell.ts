// Somebody who digs at a treasure, with his troops when unfolded; or a place that is still free.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { CMath } from '#core/runtime/CMath';
import { getPlayerHeadUrl } from '#data/items/names';
import type { Digger } from '#data/treasures/treasure';
import { ArmyGrid } from '#features/world/armies/ArmyGrid';
import { worldMarches } from '#map/data/worldMarches';
import { MapMgr } from '#map/messages/MapMgr';
import { e } from '#types/events';
import type { UI_TeamTreasureMiningInfoCell } from '#ui/bindings/TeamTreasureRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';

/** Pages of `shouSuoState`. */
export const enum Fold {
  Open = 0,
  Folded = 1,
  Free = 2,
}

/**
 * The window owns these rows and changes fold in them; the cell only reads it. A row without a
 * digger has the fold Free.
 */
export interface DigRow {
  digger: Digger | null;
  fold: Fold;
}

interface Taps {
  fold(): void;
  join(): void;
}

/** Of a folded row, and of a line of troops; more than two lines are scrolled. */
export const ROW_HEIGHT = 148;
const LINE = 200;
const MOST_LINES = 2;
/** Above the troops. */
const HEADING = 24;

/** The arrow, in degrees. Where texts run from the right it points to the left by itself. */
const down = (): number => (App.isRTFModel ? -90 : 90);

const FREE = 53101;
const TROOPS = 23143;
const SOLDIERS = 54200;
const DIGS = 53137;
const SHARE = 53138;

/**
 * One row of the digging window, whose height depends on whether troops are shown. show stores the
 * row and the taps and draws everything; the handlers bound in regEvent read those fields when
 * they run, so a reused cell acts for its present row. The name and head come from the march on
 * the map, and numbers of soldiers and shares from the digger.
 */
export class TeamTreasureMiningInfoCell extends UIComponent<UI_TeamTreasureMiningInfoCell> {
  private head!: ComPlayerHeadIcon;
  private army!: ArmyGrid;
  private row: DigRow = { digger: null, fold: Fold.Free };
  private taps: Taps | null = null;

  override onInit(): void {
    const { headIcon, list } = this.view;
    this.head = this.own(ComPlayerHeadIcon.on(headIcon));
    this.army = new ArmyGrid(list);
    this.list(list, CAwardIcon, this.army.draw);
    this.captions({ desStr: FREE, desStr_2: TROOPS });
  }

  protected override regEvent(): void {
    this.view.btn.onClick(() => this.taps?.fold(), this);
    this.view.joinBtn.onClick(() => this.taps?.join(), this);
    // Details of a march may arrive after the row was drawn. Only the march of this row matters; a
    // free row has none and so matches nothing.
    this.listen(e.e20037, ({ objID }) => {
      if (objID === this.row.digger?.march) this.showTroops();
    });
  }

  show(row: DigRow, taps: Taps): void {
    const { view } = this;
    this.row = row;
    this.taps = taps;
    view.shouSuoState.selectedIndex = row.fold;
    // The arrow turns half round when unfolded: from 90 to -90 degrees, or from -90 to 90 where
    // texts run from the right.
    view.btn.rotation = row.fold === Fold.Open ? -down() : down();
    if (row.digger) this.showDigger(row.digger);
    this.showTroops();
  }

  private showDigger({ march, arms, percent }: Digger): void {
    const { playerName, curNum, miningJinDuStr } = this.view;
    // The march may not be known on the map; the head and the name then get empty texts, while the
    // numbers still show.
    const digging = worldMarches.getWorldMarchByID(march);
    this.head.setIcon(getPlayerHeadUrl(digging?.userHead ?? ''));
    playerName.text = playerText(digging?.userName ?? '');
    curNum.text = LMgr.TN(SOLDIERS) + arms;
    const share = LMgr.Targs(SHARE, CMath.getNumRoundString(percent, 2));
    miningJinDuStr.text = `${LMgr.TN(DIGS)}\n${share}`;
  }

  private showTroops(): void {
    const { view, row } = this;
    const march = row.digger && worldMarches.getWorldMarchByID(row.digger.march);
    // Asked for folded rows as well, so that the troops can be there by the time the row is
    // unfolded.
    if (march && !march.isFullInfo) MapMgr.it().sendQueryMarchInfo(march.objID);
    if (march?.battleInfo) this.army.show(march);
    else view.list.itemCount = 0;
    // Read after the list was filled or emptied, since an unfolded row without known troops keeps
    // the height of a folded one.
    const isOpen = row.fold === Fold.Open && view.list.itemCount > 0;
    const height = isOpen ? LINE * Math.min(MOST_LINES, this.army.rows) : 0;
    view.list.visible = isOpen;
    view.list.height = height;
    // One line of troops makes 148 + 24 + 200 = 372. Three lines count as two, which makes 572,
    // and the rest is scrolled.
    view.height = isOpen ? ROW_HEIGHT + HEADING + height : ROW_HEIGHT;
  }
}
