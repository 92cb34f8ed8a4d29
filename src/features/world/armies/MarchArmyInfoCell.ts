// What an army consists of: its troops by what became of them, its heroes and its beast. Of a march only its id is
// needed; what it consists of is asked for once somebody looks.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { worldMarches } from '#map/data/worldMarches';
import { MapMgr } from '#map/messages/MapMgr';
import type { PVPBattleInfo, PVPMailReportArm } from '#protocol/index';
import { ArmyState } from '#types/cdef/world';
import { e } from '#types/events';
import type { UI_MarchArmyInfo } from '#ui/bindings/SceneRes';
import { CArmyIcon } from '#ui/common/icons/CArmyIcon';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { ComGodBeastIcon } from '#ui/common/icons/ComGodBeastIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Draws heroes, beast and troops from one battle info, which comes either from a march looked up
 * by id or straight from the caller. Each of the two setters clears the other source, then
 * `syncDisplay` picks the one that applies. While a march lacks its full info it is asked for on
 * each pass, and the event that carries the march's id runs `syncDisplay` again.
 */
const LEADERS = 23256;
const TROOPS = 23254;
const NAME_SIZE = 20;

/** How many there are of a row, and the badge of the wounded and the lost. */
export function fateOf({ Alive, Hurt, Loss }: PVPMailReportArm): [amount: number, state: ArmyState | 0] {
  // The living come first: 50 alive, 10 hurt and 5 lost give [50, 0], and the other two numbers
  // aren't shown. Without living, 10 hurt and 5 lost give [10, Hospital]; only with neither is the
  // loss returned, even if it is 0.
  if (Alive > 0) return [Alive, 0];
  return Hurt > 0 ? [Hurt, ArmyState.Hospital] : [Loss, ArmyState.Hurt];
}

export class MarchArmyInfoCell extends UIComponent<UI_MarchArmyInfo> {
  static {
    register('MarchArmyInfoCell', this);
  }

  private march = '';
  private info: PVPBattleInfo | null = null;
  private heroes: readonly CHeroIcon[] = [];
  private beast!: ComGodBeastIcon;
  private showTroops!: ShowRows<PVPMailReportArm>;

  override onInit(): void {
    const { heroIcon1, heroIcon2, iconGodBeast, lstArms } = this.view;
    // The order here is the order of the places: `draw` gives `Hero[0]` to the first icon and
    // `Hero[1]` to the second.
    this.heroes = [heroIcon1, heroIcon2].map((view) => this.own(CHeroIcon.on(view)));
    this.beast = this.own(ComGodBeastIcon.on(iconGodBeast));
    this.captions({ txtInfo_1: LEADERS, txtInfo_2: TROOPS });
    this.showTroops = this.rowsOf(lstArms, CArmyIcon, (icon, troop) => {
      icon.isShowNum = icon.isShowName = true;
      icon.fontSizeName = NAME_SIZE;
      icon.setData(troop.CId, ...fateOf(troop));
    });
  }

  protected override regEvent(): void {
    this.listen(e.e20037, ({ objID }) => {
      if (objID === this.march) this.syncDisplay();
    });
  }

  setMarchID(id: string): void {
    this.march = id;
    // Drops the info of an earlier army, which would otherwise be drawn if the new march isn't
    // found.
    this.info = null;
    this.syncDisplay();
  }

  /** An army that is on no march. */
  setBattleInfo(info: PVPBattleInfo | null): void {
    this.march = '';
    this.info = info;
    this.syncDisplay();
  }

  private syncDisplay(): void {
    // A march that is found wins over the stored info, even while its own battle info is still
    // empty.
    const march = worldMarches.getWorldMarchByID(this.march);
    if (march && !march.isFullInfo) MapMgr.it().sendQueryMarchInfo(march.objID);
    const info = march ? march.battleInfo : this.info;
    // Without info the cell keeps what it showed before.
    if (info) this.draw(info);
  }

  private draw(info: PVPBattleInfo): void {
    const { HasHero, HasGodBeast } = this.view;
    const { Hero = [], God } = info;
    for (const [place, icon] of this.heroes.entries()) {
      const hero = Hero[place];
      if (hero) icon.setData(hero.Id, { checkOwn: false, star: hero.Star, level: hero.Lv });
      // Set both ways, since an icon hidden for one army may be needed again for the next.
      icon.isVisible = hero !== undefined;
    }
    // The loose comparison covers null as well as undefined.
    HasHero.isOn = Hero.length > 0 || God != null;
    HasGodBeast.isOn = God != null;
    // The switch above goes by the army alone; the icon is filled only if the table knows the
    // beast.
    if (God && csvMgr.getDataById('GodBeast', God.CId)) {
      this.beast.isInsertModel = this.beast.isShowDeleteButton = false;
      this.beast.setData(God.CId, true);
    }
    this.showTroops(App.U.getPVPBattleInfoArms(info));
  }
}
