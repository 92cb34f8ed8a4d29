// What the player can do with free ground of the world, and where his alliance may build.
import { App } from '#core/hub/App';
import { beforeLogin } from '#core/start/beforeRecord';
import { TMapSpace } from './TMapSpace';
import { territory } from './territory';
import { worldObjects } from './worldObjects';

const LARGE = 4;
const SMALL = 1;

/** What the menu of a free tile offers; its pages are sums of these. */
const enum Offer {
  MoveCity = 1,
  Camp = 2,
  Build = 4,
  Invite = 8,
}

const covered = (x: number, y: number, size: number) => TMapSpace.getTileSpacArray(x, y, size);

beforeLogin(() => Object.assign(worldGround, { gangBuildCfgID: 0, gangBuildUnitID: '' }));

export const worldGround = {
  /** A building of the alliance that was chosen elsewhere: it's placed as soon as the world shows. */
  gangBuildCfgID: 0,
  gangBuildUnitID: '',

  /** No alliance claims it. */
  IsFreeUnit: (x: number, y: number, size: number): boolean =>
    covered(x, y, size).every(([tx, ty]) => territory.getGangLandTileInfo(tx, ty) === null),

  /** It lies in the land of the player's alliance. */
  IsSelfGangRecUnit: (x: number, y: number, size: number): boolean =>
    territory.checkBuildInGangLane(x, y, size),

  IsCanPutGangLand: (x: number, y: number): boolean =>
    worldObjects.IsCanPutUnit(x, y, LARGE) && worldGround.IsFreeUnit(x, y, LARGE),

  /** Towers carry the border further out, from land that the alliance has. */
  IsCanPutGangFlag: (x: number, y: number): boolean =>
    worldObjects.IsCanPutUnit(x, y, SMALL) && worldGround.IsSelfGangRecUnit(x, y, SMALL),

  IsCanPutGangResource: (x: number, y: number): boolean =>
    worldObjects.IsCanPutUnit(x, y, LARGE) && worldGround.IsSelfGangRecUnit(x, y, LARGE),

  IsCanPutGangWarehouse: (x: number, y: number): boolean => worldGround.IsCanPutGangResource(x, y),

  GetWorldFloorPlaceInfo(_x: number, _y: number): { menuType: number } {
    const isMember = App.P.getGangId() > 0;
    const canInvite = isMember && App.F.IsUnionManageUser();
    const canBuild = canInvite && !App.P.getIsSystemFamily();
    return {
      menuType: Offer.MoveCity + Offer.Camp + (canBuild ? Offer.Build : 0) + (canInvite ? Offer.Invite : 0),
    };
  },
};
