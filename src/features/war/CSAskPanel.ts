// Asks who comes back to a war between servers whether he goes on fighting or stays at home.
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMapData } from '#map/data/CMapData';
import { wars } from '#map/data/wars';
import { CSMapMgr } from '#map/messages/CSMapMgr';
import { MapMgr } from '#map/messages/MapMgr';
import { CMapIndex } from '#types/map';
import { UI_CSAskPanel } from '#ui/bindings/CrossServiceRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Offers two ways out of the panel: leaving the war, which has to be confirmed first, or joining
 * it. Both depend on the map the player is on, and both note in CMapData where he is bound before
 * the world map is quit. The panel hides itself once a way is taken.
 */
const LEAVE = 21654;

export class CSAskPanel extends UIWindow<UI_CSAskPanel> {
  static {
    this.register(UI_CSAskPanel);
  }

  override onInit(): void {
    this.view.imgLoader.url = 'talk_101_png';
    this.captions({ txtName: 200000, txtDesc: 21758, btnExit: 21760, btnOK: 21759 });
  }

  protected override regEvent(): void {
    this.view.btnExit.onClick(this.askToLeave, this);
    this.view.btnOK.onClick(this.join, this);
  }

  private askToLeave(): void {
    // Outside the map of the war there is nothing to leave, so the tap does nothing and the panel
    // stays open.
    if (!wars.InCSMap) return;
    CommonTip.showTip({
      text: LMgr.TN(LEAVE),
      title: LMgr.TN(NOTICE),
      type: TipType.TIP_TYPE_2,
      onOk: () => this.leave(),
    });
  }

  private leave(): void {
    const map = CMapData.it();
    // Set before the quit is sent, so that the target is already in place when anything reacts to
    // the quit.
    if (map.IsInCityMap) map.prevMap = CMapIndex.CITY_MAP;
    else if (map.IsInWorldMap) map.prevMap = CMapIndex.WORLD_MAP;
    MapMgr.it().sendWorldMapQuit();
    this.hiddenSelf();
  }

  private join(): void {
    const map = CMapData.it();
    const war = Number(wars.crossWarStatue?.CId ?? 0);
    // From the city the join is sent at once. From the world map only the quit is sent, and the
    // war waits in prevCrossCId with prevMap pointing to its map. On any other map the panel just
    // closes.
    if (map.IsInCityMap) CSMapMgr.it().sendCrossWarJoin(war);
    else if (map.IsInWorldMap) {
      map.prevMap = CMapIndex.CSMAP_Scuffle;
      map.prevCrossCId = war;
      MapMgr.it().sendWorldMapQuit();
    }
    this.hiddenSelf();
  }
}
