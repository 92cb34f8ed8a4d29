// What a dark fortress gives to those who hold it, stage by stage.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { getSortAwardList_3 } from '#data/items/awards';
import type { List } from '#kit/index';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { worldObjects } from '#map/data/worldObjects';
import { MapMgr } from '#map/messages/MapMgr';
import type { ItemPair } from '#protocol/index';
import { ColorDef } from '#types/ColorDef';
import { e } from '#types/events';
import type { UI_ComAwardIcon } from '#ui/bindings/CommonRes';
import { UI_WorldDarkFortressEarningsPanel } from '#ui/bindings/SceneRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { type FortressState, Hold, holdOf, StageBar, stageOf } from './fortress';

const SPECIAL = 52209;
const SURE = 52210;
const POSSIBLE = 52211;
const PROGRESS = 52212;
const ABOUT = 52213;
const STAGES = 52214;
const STAGES_LEFT = 52215;
const LENGTH = 52218;

type Show = (items: readonly Readonly<ItemPair>[]) => void;

export class WorldDarkFortressEarningsPanel extends UIWindow<UI_WorldDarkFortressEarningsPanel> {
  static {
    this.register(UI_WorldDarkFortressEarningsPanel, { title: 52204, closedBy: ['bgMask'] });
  }

  private unitId = '';
  private bar!: StageBar;
  private showSpecial!: Show;
  private showSure!: Show;
  private showPossible!: Show;

  override onInit(unitId: string): void {
    const { view } = this;
    this.unitId = unitId;
    this.captions({
      titleCell_1: SPECIAL,
      titleCell_2: SURE,
      titleCell_3: POSSIBLE,
      desStr: PROGRESS,
      desStr_2: ABOUT,
    });
    this.bar = new StageBar(this.own(ComProgressbar.on(view.comProgressBar)));
    [this.showSpecial, this.showSure, this.showPossible] = [view.list_1, view.list_2, view.list_3].map(
      (list) => this.spoilsIn(list),
    ) as [Show, Show, Show];
  }

  /** The best first. */
  private spoilsIn(list: List<UI_ComAwardIcon>): Show {
    const show = this.rowsOf(list, CAwardIcon, null, { name: true, amount: true });
    return (items) => show(getSortAwardList_3(items).map(({ awardData }) => awardData));
  }

  protected override regEvent(): void {
    this.listen(e.e20034, this.refresh);
    this.listen(e.e20049, this.refresh);
    this.listen(e.e99999, () => this.bar.count());
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  /** Null closes the window: the fortress has fallen to dust. */
  private get unit(): WorldMapUnitData | null {
    const unit = worldObjects.getWorldUnitByID(this.unitId);
    if (!unit) this.hiddenSelf();
    return unit;
  }

  private rowOf = ({ cfgID }: WorldMapUnitData) => csvMgr.getDataById('WorldMapDarkFortress', cfgID);

  private refresh(): void {
    const { unit } = this;
    if (!unit) return;
    this.view.loadIcon.url = CMapData.it().getResURL(unit.type, unit.cfgID);
    this.showSpecial(listCell<ItemPair>(this.rowOf(unit)?.SpecialReward));
    MapMgr.it().sendC2SDarkFortressShowInfo(unit.xTile, unit.yTile);
  }

  /** The server has told how the fortress stands. */
  upData(state: FortressState): void {
    const { unit, view } = this;
    const row = unit && this.rowOf(unit);
    if (!row) return;
    if (!state.Num) {
      this.hiddenSelf();
      return;
    }
    const hold = holdOf(state);
    const stage = stageOf(row, state);
    const green = (count: number): string => LMgr.TargsStr(ColorDef.defaule_type.green, count);
    view.hideTime.isOn = hold !== Hold.Untouched;
    view.desStr_3.text = LMgr.Targs(STAGES, stage.count);
    view.desStr_4.text = LMgr.Targs(STAGES_LEFT, green(state.Num ?? 0));
    view.desStr_5.text = LMgr.Targs(LENGTH, ...CGame.time.formatSec(stage.length).split(':'));
    this.showSure(stage.sure);
    this.showPossible(stage.possible);
    this.bar.show(stage, hold);
  }
}
