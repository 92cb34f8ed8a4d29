// Parts that several windows of SceneRes use.
import { ComArmyIcon, ComGodBestIcon, ComHeroIcon, CommGreenBar, EMoneyButton } from '../CommonRes';
import { bar, button, component, list, loader, pages, text } from '../form';

export const TilePosInfo = component('tpznoo', { state: pages(5), imgTile: loader });

/** The places that the largest object can cover. */
export const TILES = {
  tile_1: TilePosInfo,
  tile_2: TilePosInfo,
  tile_3: TilePosInfo,
  tile_4: TilePosInfo,
  tile_5: TilePosInfo,
  tile_6: TilePosInfo,
  tile_7: TilePosInfo,
  tile_8: TilePosInfo,
  tile_9: TilePosInfo,
  tile_10: TilePosInfo,
  tile_11: TilePosInfo,
  tile_12: TilePosInfo,
  tile_13: TilePosInfo,
  tile_14: TilePosInfo,
  tile_15: TilePosInfo,
  tile_16: TilePosInfo,
};

export const DuplicateBar = component('mwsccm', { title: text, txtStep: text, bar: CommGreenBar });

export const ArmyMovieSpace = component('hzckbk', { bgLoader: loader, imgArmyLoader: loader });

export const LevelUpInfoCom = component('rvicxe', { txtLevel: text });

export const UnlockBuildInfo = component('v3dkuk', { imgLoader: loader, txtInfo: text });

export const ArrowFull = component('cmqhd3', { TileSize: pages(5) });

export const BuildingBar = bar('viow3x');

export const FastMenuCell = button('lxngkz', {
  MenuType: pages(12),
  ShowRedHot: pages(2),
  BtnArrow: pages(2),
  ShowTime: pages(2),
  imgLoader: loader,
  comBar: BuildingBar,
  txtMonery: text,
  txtTime: text,
});

export const BtnUnlock = button('uhkn5b', { txtCost: text });

export const BtnDuplicate = button('nqngkn');

export const BossHPColorBar = component('jppx07', { ColorType: pages(5) });

export const BossHPBar = component('hn5560', {
  barBottom: BossHPColorBar,
  barTop: BossHPColorBar,
  txtCount: text,
  txtPercent: text,
});

export const BtnStrengthBattle = button('kljzlc', { txtStrength: text });

export const ComFastUsee = component('ihqmx8', { btnFast: EMoneyButton });

export const SchoolYardNewCell = component('r9k1nq', { armyIcon: ComArmyIcon, txtAmount: text });

export const WorldSearchInfoCell = button('mmehr3', {
  IsSelected: pages(2),
  ViewType: pages(2),
  imgLoader: loader,
  txtName: text,
});

export const MarchArmyInfo = component('sznnk2', {
  HasHero: pages(2),
  HasGodBeast: pages(2),
  heroIcon1: ComHeroIcon,
  heroIcon2: ComHeroIcon,
  iconGodBeast: ComGodBestIcon,
  lstArms: list(ComArmyIcon),
  txtInfo_1: text,
  txtInfo_2: text,
});
