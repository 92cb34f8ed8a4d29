// The page of the alliance's vault: what is in it, what towns bring, the player's share, and what was built with it.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { AttributeData } from '#data/attributes/AttributeData';
import { AttributeValue } from '#data/attributes/AttributeValue';
import { tell } from '#data/tell';
import { MapMgr } from '#map/messages/MapMgr';
import { type BoxLog, CollectType, type ItemPair } from '#protocol/index';
import { e } from '#types/events';
import type {
  UI_BuffAttribInfo,
  UI_ComResourceLog,
  UI_UnionResourceVaultObject,
} from '#ui/bindings/UnionRes';
import { numbered } from '#ui/common/controls/numbered';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { writeResources } from './resources';
import { showCosts } from './UnionBuildCell';

const AN_HOUR = 21156;
const ROOM = 21212;
const RESOURCE_TOWNS = 21211;
const BUFF_TOWNS = 21805;
const NO_TOWNS = 21200;
const NOTHING_YET = 21201;
const BUILT = 21159;
const TOWN_RULE = 10054;
const BUFF_RULE = 10055;
/**
 * Entries of the building log that are shown at most.
 */
const LONGEST_LOG = 30;

/** In the order of their icons. */
const BUFFS = ['AAtt', 'ADef', 'AHp', 'ArmSpeed', 'ResSpeed', 'MarchSpeed'] as const;

/** Of the big button: gold while there's something to collect. */
const enum Colour {
  Gold = 1,
  Blue = 2,
}

/**
 * `syncView` redraws the whole page from `App.F`, at the start and on e33008, while e33009 only
 * asks for new data. The button's colour and red dot have a method of their own, so they can be
 * brought up to date without redrawing the rest.
 */
export class UnionResourceVaultObject extends UIComponent<UI_UnionResourceVaultObject> {
  private buffs: UnionBuffAttribIcon[] = [];
  private showLog!: ShowRows<BoxLog>;

  override onInit(): void {
    const { view } = this;
    this.captions({ resTitle_1: 23032, resTitle_2: 23033, resTitle_3: 23034, resTitle_4: 23035 });
    this.captions({ resDesc_1: 23037, resDesc_2: 23036, resDesc_3: 23038, btnGetRes: 23039 });
    this.captions({ txtNoLog: 'alliance.nothingBuilt' });
    // Ties each icon to an attribute by its position. `showBuffs` later finds the icon by that
    // key, so the order of `BUFFS` must match the numbering of the icons.
    this.buffs = numbered<UI_BuffAttribInfo>(view, 'buffIcon_').map((icon, i) =>
      this.own(UnionBuffAttribIcon.on(icon, BUFFS[i] ?? '')),
    );
    view.lstLog.setVirtual();
    this.showLog = this.rowsOf(view.lstLog, UnionResourceCreateLogCell);
    // Last, because it uses both the buff icons and the function that shows the log.
    this.syncView();
  }

  protected override regEvent(): void {
    const { btnGetRes, btnResTownRule, btnBuffTownRule } = this.view;
    this.listen(e.e33008, this.syncView);
    // Asks for the vault again; the page itself changes only with e33008.
    this.listen(e.e33009, () => UnionMgr.it().sendQueryGangBoxInfo());
    btnGetRes.onClick(this.collect, this);
    btnResTownRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', TOWN_RULE), this);
    btnBuffTownRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', BUFF_RULE), this);
  }

  syncView(): void {
    const { view } = this;
    // Turns an amount into one per hour. Only the third group gets it; his share and the total
    // stand as plain amounts.
    const gains = (amount: string): string => LMgr.Targs(AN_HOUR, amount);
    writeResources(
      [view.txtResMoney, view.txtResFood, view.txtResWood, view.txtResIron],
      App.F.getSelfVaultList(),
    );
    writeResources(
      [view.txtTotalMoney, view.txtTotalFood, view.txtTotalWood, view.txtTotalIron],
      App.F.getGangVaultList(),
    );
    writeResources(
      [view.txtSpeedMoney, view.txtSpeedFood, view.txtSpeedWood, view.txtSpeedIron],
      App.F.getGangValutAddSpeed(),
      gains,
    );
    this.showRoom();
    view.txtTotalResTown.text = LMgr.Targs(RESOURCE_TOWNS, App.F.getTotalGangResTownCount());
    view.txtTotalBuffTown.text = LMgr.Targs(BUFF_TOWNS, App.F.getTotalGangBuffTownCount());
    this.showBuffs();
    // The list is copied because `sort` works in place and would reorder the one in `App.F`.
    // Sorting comes before the cut, so with 40 entries the 10 oldest are left out.
    const log = [...App.F.getGangCreateLogList()].sort((a, b) => b.Time - a.Time).slice(0, LONGEST_LOG);
    view.ShowBuildLog.isOn = log.length > 0;
    this.showLog(log);
    this.syncRedHotFlag();
  }

  /** The heavier a resource, the less of it fits. Without a limit there's nothing to say. */
  private showRoom(): void {
    const { txtWeightMoney, txtWeightFood, txtWeightWood, txtWeightIron, resDesc_3 } = this.view;
    // At 0 or less the four amounts and their caption are all hidden.
    const room = App.F.getGangValutWeight();
    for (const text of [txtWeightMoney, txtWeightFood, txtWeightWood, txtWeightIron, resDesc_3])
      text.visible = room > 0;
    // Divides the room by the weight of one unit and rounds up: room 1000 at weight 4 gives 250,
    // at weight 3 it gives 334. A weight that is missing or 0 counts as 1, so nothing is divided
    // by zero.
    const fits = (kind: CollectType): string =>
      LMgr.Targs(ROOM, Math.ceil(room / (Global.it().getResourceWeight(kind) || 1)));
    // Money gets the room undivided, as if one unit weighed 1.
    txtWeightMoney.text = LMgr.Targs(ROOM, room);
    txtWeightFood.text = fits(CollectType.Food);
    txtWeightWood.text = fits(CollectType.Wood);
    txtWeightIron.text = fits(CollectType.Iron);
  }

  /**
   * Goes from a kind of town to the id of its attribute, from there to the set of values, and then
   * to the icon whose key has a value above 0 in that set.
   */
  private showBuffs(): void {
    for (const { SupplyId, Num } of App.F.getGangBuffTowenList()) {
      // Without a town of this kind the id is taken as 0, so the entry is skipped and the
      // configuration isn't asked.
      const attribute = Num > 0 ? Global.it().getWorldResTownMemberAttribId(SupplyId) : 0;
      if (attribute <= 0) continue;
      const set = new AttributeData().formatFromConfigID(attribute);
      // The first key in the order of `BUFFS` wins, so a kind of town adds to one icon only, even
      // if its set holds more.
      const key = BUFFS.find((one) => set.getAttr(one) > 0);
      const buff = this.buffs.find((one) => one.key === key);
      // The value is that of one town, so it's multiplied: 2 for each of 3 towns shows 6.
      if (key) buff?.show(set.getAttr(key) * Num);
    }
  }

  /** Every second while the page is open. */
  syncRedHotFlag(): void {
    const { btnGetRes } = this.view;
    // Colour and dot are separate questions to `App.F`: gold says there is something to collect,
    // and the dot may stay off all the same.
    btnGetRes.ButtonColor.selectedIndex = App.F.hasVaultResource() ? Colour.Gold : Colour.Blue;
    btnGetRes.ShowRedDot.isOn = App.F.IsShowVaultResourceRedFlag();
  }

  private collect(): void {
    // With nothing to collect, the message depends on the towns: with at least one he only has to
    // wait, without any nothing comes in.
    if (App.F.hasVaultResource()) UnionMgr.it().sendGetGangResSupply();
    else tell(App.F.getTotalGangResTownCount() > 0 ? NOTHING_YET : NO_TOWNS);
  }
}

export class UnionBuffAttribIcon extends UIComponent<UI_BuffAttribInfo> {
  key = '';

  /**
   * Starts at 0, so an attribute that no town supports still has its name and a value.
   */
  override onInit(key: string): void {
    this.key = key;
    this.view.buffIcon.Type.selectedIndex = App.U.getUnionBuffIconIndex(key);
    this.show(0);
  }

  show(value: number): void {
    // The key decides both the name and how the number is written; only the plus sign is added
    // here.
    const attribute = new AttributeValue(this.key, value);
    this.view.txtBuffName.text = attribute.getKeyName();
    this.view.txtBuffValue.text = `+${attribute.getValueString()}`;
  }
}

/**
 * One building in the log. The table gives its name and cost, the entry who built it, when and
 * where, and a click leads to that place on the map.
 */
export class UnionResourceCreateLogCell extends UIComponent<UI_ComResourceLog> {
  private entry: BoxLog | null = null;

  protected override regEvent(): void {
    this.view.onClick(this.goThere, this);
  }

  show(entry: BoxLog): void {
    const row = csvMgr.getCsvData('GangBuild')?.[entry.BuildId];
    // Kept before the row is checked, so the click leads to the place even if the table doesn't
    // know the building.
    this.entry = entry;
    if (!row) return;
    const time = CGame.time.formatDataString(entry.Time, 'mm-dd HH:MM');
    this.view.txtInfo.text = LMgr.Targs(
      BUILT,
      time,
      playerText(entry.Name),
      entry.Pos.X,
      entry.Pos.Y,
      LMgr.TC(row.Name),
    );
    // The cost is taken from the building's row in the table, not from the log entry.
    showCosts(this.view, listCell<ItemPair>(row.Cost));
  }

  private goThere(): void {
    if (!this.entry) return;
    // The windows are closed first, so the map is in view when it moves to the place.
    CGame.ui.hideAllPanel();
    MapMgr.it().sendWorldMapInfo(this.entry.Pos.X, this.entry.Pos.Y, false);
  }
}
