// Rows of rankings of players and alliances.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { Handler } from '#core/runtime/Handler';
import type { ItemPair } from '#protocol/index';
import type {
  UI_ComRankCell,
  UI_ComRankCell_2,
  UI_ComRankCell_3,
  UI_ComRankCell_4,
} from '#ui/bindings/CommonRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { ComUnionIcon } from '#ui/common/icons/ComUnionIcon';
import { medalOf } from '#ui/common/rows/medals';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/** Pages of `RankIndex`; the first three ranks follow `Ranked`. */
const enum Place {
  Unranked = 0,
  Ranked = 1,
  Own = 5,
}
/** Between a name and the server after it. */
const NAME_GAP = 10;

const placeOf = (rank: number, isOwn: boolean): number => {
  if (isOwn) return Place.Own;
  if (rank < 0) return Place.Unranked;
  return Place.Ranked + medalOf(rank);
};

export class ComRankCell_2 extends UIComponent<UI_ComRankCell_2 | UI_ComRankCell_4> {
  static {
    register('ComRankCell_2', this);
  }

  private head!: ComPlayerHeadIcon;
  private emblem!: ComUnionIcon;

  override onInit(): void {
    this.head = ComPlayerHeadIcon.on(this.view.userIcon);
    this.emblem = ComUnionIcon.on(this.view.huizhangIcon);
    this.setRankType(0);
  }

  /** 0 a player, 1 an alliance. */
  setRankType(page: number): void {
    this.view.rankType.selectedIndex = page;
  }

  setHead(url: string): void {
    this.head.setIcon(url);
    this.setShowHead(url !== '');
  }

  setShowHead(shown: boolean): void {
    this.head.isVisible = shown;
  }

  setVipLv(level: number, place = 0): void {
    this.head.setVipLv(level, place);
  }

  setUnionIcon(symbol: number, ground: number): void {
    this.emblem.setIcon(symbol, ground);
  }

  setShowUnionIcon(shown: boolean): void {
    this.emblem.isVisible = shown;
  }

  setName(name: string): void {
    this.view.txtName.text = name;
  }

  setScore(score: string): void {
    this.view.txtScore.text = score;
  }

  setRankValue(rank: string): void {
    this.view.txtRank.text = rank;
  }

  /** From 1; -1 for none. */
  setRankIndex(rank: number, isOwn = false, showBg = true): void {
    this.view.RankIndex.selectedIndex = placeOf(rank, isOwn);
    this.view.loadBg.visible = showBg;
  }

  protected override onDestroyChildren(): void {
    this.head.onDestroy();
    this.emblem.onDestroy();
  }
}

export class ComRankCell_4 extends ComRankCell_2 {
  static {
    register('ComRankCell_4', this);
  }
}

/** Pages of `rankindex`: three medals, and the own row; the others have page 0. */
const OWN_ROW = 4;

/** A player in a long ranking: a tap on him, on his head or on his alliance can lead on. */
export class ComRankCell extends UIComponent<UI_ComRankCell> {
  static {
    register('ComRankCell', this);
  }

  private head!: ComPlayerHeadIcon;
  private emblem!: ComUnionIcon;
  private onRow: Handler | null = null;
  private onEmblem: Handler | null = null;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.userIcon));
    this.emblem = this.own(ComUnionIcon.on(this.view.huizhangIcon));
  }

  protected override regEvent(): void {
    const { cellBg, huizhangIcon } = this.view;
    huizhangIcon.keepClicks = true;
    cellBg.onClick(() => this.onRow?.run(), this);
    huizhangIcon.onClick(() => (this.onEmblem ?? this.onRow)?.run(), this);
  }

  setBgCB<Args extends unknown[]>(call: (...args: Args) => void, owner: object, ...args: Args): void {
    this.onRow = new Handler(owner, call, args);
  }

  /** Where the row has a call of its own, the head has the same. */
  setHeadIconCB<Args extends unknown[]>(call: (...args: Args) => void, owner: object, ...args: Args): void {
    const own = new Handler(owner, call, args);
    this.head.setCB(() => (this.onRow ?? own).run(), this);
  }

  setHuiZhangCB<Args extends unknown[]>(call: (...args: Args) => void, owner: object, ...args: Args): void {
    this.onEmblem = new Handler(owner, call, args);
  }

  setHead(url: string): void {
    this.head.setIcon(url);
    this.head.isVisible = url !== '';
  }

  setPlayerLv(level: string | number = ''): void {
    this.head.setPlayerLv(level);
  }

  setVipLv(level: number, place = 0): void {
    this.head.setVipLv(level, place);
  }

  setName(name: string): void {
    this.view.nameLabel.text = name;
  }

  setPowerStr(power: string): void {
    this.view.powerLabel.text = power;
  }

  setRankValue(rank: string): void {
    this.view.indexLabel.text = rank;
  }

  /** 0 a player, 1 an alliance. */
  setRankType(page: number): void {
    this.view.rankType.selectedIndex = page;
  }

  setUnionIcon(symbol: number, ground: number): void {
    this.emblem.setIcon(symbol, ground);
  }

  /** From 0. */
  setRankIndex(index: number, isOwn = false): void {
    const medal = medalOf(index + 1);
    this.view.RankIcon.selectedIndex = medal;
    this.view.rankindex.selectedIndex = medal || (isOwn ? OWN_ROW : 0);
  }

  /** Where he lives, if the channel lets that be told. */
  setPosStr(shown = false, text = ''): void {
    const mayShow = ChannelMgr.it().getIsShowArea();
    this.view.localLabel.text = mayShow ? text : '';
    this.view.areaIcon.visible = mayShow && shown;
  }

  /** In rankings over several servers; in a war each has its colour. */
  setCSInfo(isWar: boolean, serverId: number, warId: number): void {
    this.showServer(isWar, serverId, App.U.getServerColorIndex(warId, serverId));
  }

  setServerNameCell(isWar: boolean, serverId: number): void {
    this.showServer(isWar, serverId, App.U.getServerColorIndex_2(serverId));
  }

  private showServer(isWar: boolean, serverId: number, colour: number): void {
    const { CSModel, serverName, nameLabel, localLabel, areaIcon } = this.view;
    CSModel.isOn = isWar;
    serverName.title = App.U.getServerName(serverId);
    serverName.Color.selectedIndex = colour;
    if (isWar && localLabel.text === '') {
      // There's no place to tell: it stands there, and the name has the whole line.
      areaIcon.visible = false;
      localLabel.text = ' '; // keeps its line
      serverName.y = localLabel.y;
      this.placeServer(0);
      return;
    }
    serverName.y = nameLabel.y;
    this.placeServer(nameLabel.textWidth + NAME_GAP);
  }

  /** Its text, which stands in the middle of it, begins so many pixels behind the name's beginning. */
  private placeServer(distance: number): void {
    const { serverName, nameLabel } = this.view;
    const spare = (serverName.width - (serverName.titleField?.textWidth ?? serverName.width)) / 2;
    serverName.x = App.isRTFModel
      ? nameLabel.x + nameLabel.width - distance - serverName.width + spare
      : nameLabel.x + distance - spare;
  }

  protected override onDestroyChildren(): void {
    this.onRow = this.onEmblem = null;
  }
}

interface RankedAward {
  awardData: Readonly<ItemPair>;
}

export interface RankReward {
  rankStr: string | number;
  awardData?: readonly RankedAward[];
}

/** What a place wins. */
export class ComRankCell_3 extends UIComponent<UI_ComRankCell_3> {
  static {
    register('ComRankCell_3', this);
  }

  private showAwards!: ShowRows<RankedAward>;

  override onInit(): void {
    this.view.list.setVirtual();
    this.showAwards = this.rowsOf(this.view.list, CItemIcon, this.drawAward);
  }

  /** `index` from 0. */
  upData({ rankStr, awardData = [] }: RankReward, index: number): void {
    this.view.RankIndex.selectedIndex = medalOf(index + 1);
    this.view.txtRank.text = rankStr;
    this.showAwards(awardData);
  }

  private drawAward(icon: CItemIcon, { awardData: [itemId, amount] }: RankedAward): void {
    icon.isShowNum = true;
    icon.setConfigData(itemId, amount);
  }
}
