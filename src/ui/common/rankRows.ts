// Rows of rankings of players and alliances.
import { register } from '#core/registry';
import type { UI_ComRankCell_2, UI_ComRankCell_4 } from '#ui/bindings/CommonRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { ComPlayerHeadIcon } from './ComPlayerHeadIcon';
import { ComUnionIcon } from './ComUnionIcon';

/** Pages of `RankIndex`; the first three ranks follow `Ranked`. */
const enum Place {
  Unranked = 0,
  Ranked = 1,
  Own = 5,
}
const MEDALS = 3;

const placeOf = (rank: number, isOwn: boolean): number => {
  if (isOwn) return Place.Own;
  if (rank < 0) return Place.Unranked;
  return rank >= 1 && rank <= MEDALS ? Place.Ranked + rank : Place.Ranked;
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
    this.view.loadBg.url = '';
  }
}

export class ComRankCell_4 extends ComRankCell_2 {
  static {
    register('ComRankCell_4', this);
  }
}
