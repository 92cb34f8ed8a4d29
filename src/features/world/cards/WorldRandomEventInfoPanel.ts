// Something stirs on the world map: scouts of the player find out what it is.
import { App } from '#core/hub/App';
import { PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { checks, say } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import { MapPicture, MIDDLE } from '#map/view/MapPicture';
import { UI_WorldRandomEventInfoPanel } from '#ui/bindings/SceneRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { placeBeside } from './placeBeside';

/**
 * Shows a cloud picture with a short text and the place held in App.F.gangProbePos, and sends
 * scouts there on a tap. It has no object id, unlike the other cards: onInit gets just a position
 * on the stage, and both the text and the tap read the tile from App.F.
 */
const ABOUT = 21836;
const EXPLORE = 21837;
const ON_ITS_WAY = 21866;

export class WorldRandomEventInfoPanel extends UIWindow<UI_WorldRandomEventInfoPanel> {
  static {
    this.register(UI_WorldRandomEventInfoPanel, { closedBy: ['bgMask'] });
  }

  private at = { x: 0, y: 0 };
  private readonly cloud = new MapPicture(MIDDLE);

  /** With the middle of its sign on the stage. */
  override onInit(x: number, y: number): void {
    this.at = { x, y };
    const { txtDesc, btnGo, comSpace } = this.view.comInfo;
    // The picture is no component of the card, so it is hung into the display object of an empty
    // space kept for it.
    comSpace.displayObject.addChild(this.cloud);
    this.cloud.show('yun_png', true);
    txtDesc.text = LMgr.TN(ABOUT);
    btnGo.title = LMgr.TN(EXPLORE);
  }

  protected override regEvent(): void {
    this.view.comInfo.btnGo.onClick(this.explore, this);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    const tile = App.F.gangProbePos;
    if (tile) this.view.comInfo.txtPos.text = LMgr.Targs(PLACE, tile.X, tile.Y);
    placeBeside(this.view.comInfo, this.at);
  }

  private explore(): void {
    // Read afresh at the tap, as the place may have changed or gone since the card was shown.
    const tile = App.F.gangProbePos;
    if (!tile || !checks.hasSlot()) return;
    // Looks for an own march at that tile whatever its type; if there is one, the card stays open
    // and only the message appears.
    if (CMapData.it().getSelfMarchByPos(tile.X, tile.Y)) {
      say(ON_ITS_WAY);
      return;
    }
    UnionMgr.it().sendGangProbeMarch(tile.X, tile.Y);
    this.hiddenSelf();
  }
}
