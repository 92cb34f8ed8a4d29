// The name under a city, with the tag of its owner's alliance: the player's own in gold, his allies' in green.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { TextField } from '#engine/index';
import { MapObjType } from '#protocol/index';
import { objectTables } from '../data/objectTables';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';

const WIDTH = 260;
const SIZE = 22;
const OUTLINE = { stroke: 4, strokeColor: 0x2b1d14, size: SIZE, bold: true, align: 'center', width: WIDTH };
const COLORS = { own: 0xffd873, ally: 0xa8f0a0, other: 0xfff3dc } as const;

const OWN_CITY = 20816;
const WITH_TAG = 20643;

const NAMED: readonly MapObjType[] = [
  MapObjType.Player,
  MapObjType.FamousCity,
  MapObjType.EmperorCity,
  MapObjType.EmperorCityTa,
];

function relationOf({ userID, gangId }: WorldMapUnitData): keyof typeof COLORS {
  if (userID === App.P.getUserId()) return 'own';
  return gangId > 0 && gangId === App.P.getGangId() ? 'ally' : 'other';
}

function nameOf(unit: WorldMapUnitData): string {
  if (!NAMED.includes(unit.type)) return '';
  if (unit.type !== MapObjType.Player) return objectTables.getCfgTypeName(unit.type, unit.cfgID);
  const name = unit.userID === App.P.getUserId() ? LMgr.TN(OWN_CITY) : unit.userName;
  return unit.gangCode ? LMgr.Targs(WITH_TAG, unit.gangCode, name) : name;
}

export class SceneWorldTileNameMenu extends BaseSpriteLayer {
  private readonly text = new TextField();

  constructor() {
    super('objMenu');
    this.touchEnabled = this.touchChildren = false;
    Object.assign(this.text, OUTLINE);
    this.text.wordWrap = false;
    this.text.x = -WIDTH / 2;
    this.text.y = -SIZE / 2;
    this.addChild(this.text);
  }

  show(unit: WorldMapUnitData): void {
    this.name = `objMenu_${unit.type}_${unit.xTile}_${unit.yTile}`;
    this.text.text = nameOf(unit);
    this.text.color = COLORS[relationOf(unit)];
    this.visible = this.text.text !== '';
  }
}
