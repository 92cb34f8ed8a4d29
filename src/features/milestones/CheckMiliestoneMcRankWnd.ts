// Which alliance holds each of the famous cities: the great ones first.
import { App } from '#core/hub/App';
import { GREAT_CITY, NOTHING_YET, SMALL_CITY } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { MilestoneData } from '#data/milestones/MilestoneData';
import type { GangRankNode } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import {
  UI_CheckMiliestoneMcRankWnd,
  type UI_MilestoneMCRankAwardCell,
  type UI_MilestoneMCRankCell,
} from '#ui/bindings/MilestoneRes';
import type { TextKey } from '#ui/bindings/texts';
import { ComUnionIcon } from '#ui/common/icons/ComUnionIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { type MilestoneRanks, Ranked } from './MilestoneRankWnd';

const ABOUT = 54302;
const NOBODY = 'milestone.nobody';

interface City {
  name: string;
  picture: string;
  holder: GangRankNode | undefined;
}

interface Cities {
  title: TextKey;
  /** Page of the ribbon. */
  ribbon: number;
  cities: readonly City[];
}

/** Kinds of cities in the order in which they are shown. */
const KINDS = [
  { type: 2, title: GREAT_CITY, ribbon: 1 },
  { type: 1, title: SMALL_CITY, ribbon: 0 },
] as const;

const PER_LINE = 2;
const LINE = 220;

export class CheckMiliestoneMcRankWnd extends UIWindow<UI_CheckMiliestoneMcRankWnd> {
  static {
    this.register(UI_CheckMiliestoneMcRankWnd, { title: 54301 });
  }

  override onInit({ Id = 0, GangRank = [] }: MilestoneRanks): void {
    const { txList, noDataDes } = this.view;
    this.captions({ desStr_0: ABOUT, noDataDes: NOTHING_YET });
    const milestone = MilestoneData.it().getSortMilestoneIdData(Id);
    const holders = milestone?.cfg.Comin === Ranked.Alliances ? GangRank : [];
    const groups = milestone
      ? KINDS.map(({ type, ...look }) => ({ ...look, cities: citiesOf(type, holders) }))
      : [];
    this.rowsOf(txList, MilestoneMCRankCell)(groups);
    noDataDes.visible = groups.length === 0;
  }
}

/** A holder's value is the city that he holds. */
function citiesOf(type: number, holders: readonly GangRankNode[]): City[] {
  const rows = (csvMgr.getCsvDataArray('FamousCity') ?? []).filter(({ Type }) => Type === type);
  const cities = rows.map(({ Id, Name, MapResId }) => ({
    name: LMgr.TC(Name),
    picture: ConstUI.getWorldCityResPath(MapResId),
    holder: holders.find(({ SumPower }) => SumPower === Id),
  }));
  return App.isRTFModel ? cities.reverse() : cities;
}

class MilestoneMCRankCell extends UIComponent<UI_MilestoneMCRankCell> {
  private showCities!: ShowRows<City>;

  override onInit(): void {
    this.showCities = this.rowsOf(this.view.list, MilestoneMCRankAwardCell);
  }

  upData({ title, ribbon, cities }: Cities): void {
    const { titleCell, list } = this.view;
    titleCell.title = LMgr.TN(title);
    titleCell.bgType.selectedIndex = ribbon;
    list.height = Math.ceil(cities.length / PER_LINE) * LINE;
    this.showCities(cities);
  }
}

class MilestoneMCRankAwardCell extends UIComponent<UI_MilestoneMCRankAwardCell> {
  private emblem!: ComUnionIcon;

  override onInit(): void {
    this.emblem = this.own(ComUnionIcon.on(this.view.gangImgLoader));
    this.view.headType.selectedIndex = 1;
  }

  upData({ name, picture, holder }: City): void {
    const { cityNameStr, loadIcon, gangName } = this.view;
    cityNameStr.text = name;
    loadIcon.url = picture;
    gangName.text = holder?.Name ?? LMgr.TN(NOBODY);
    this.emblem.isVisible = holder !== undefined;
    if (holder) this.emblem.setIcon(holder.Flag, holder.Color);
  }
}
