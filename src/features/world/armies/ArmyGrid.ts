// Heroes and troops of an army as one grid of icons.
import type { List } from '#kit/index';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import type { PVPBattleHero, PVPMailReportArm } from '#protocol/index';
import type { UI_ComAwardIcon } from '#ui/bindings/CommonRes';
import type { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { fateOf } from './MarchArmyInfoCell';

/**
 * Lays the heroes and troops of one march out as a single list, heroes first. `show` stores both
 * arrays before it sets the item count, because `draw`, which the owner hands to the list, reads
 * them by index. The count, rows and soldiers are worked out from the same arrays, so they
 * describe the march shown last.
 */
export class ArmyGrid {
  private heroes: readonly PVPBattleHero[] = [];
  private troops: readonly PVPMailReportArm[] = [];

  constructor(private readonly list: List<UI_ComAwardIcon>) {}

  show(march: WorldMarchData): void {
    this.heroes = march.getHeros();
    this.troops = march.getArms();
    this.list.itemCount = this.count;
  }

  get count(): number {
    return this.heroes.length + this.troops.length;
  }

  get rows(): number {
    // With 5 columns, 7 icons need ceil(7 / 5) = 2 rows.
    return Math.ceil(this.count / this.list.columns);
  }

  /** Of the living. */
  get soldiers(): number {
    return this.troops.reduce((sum, { Alive }) => sum + Alive, 0);
  }

  readonly draw = (icon: CAwardIcon, index: number): void => {
    icon.setLook({ name: true, amount: true });
    const hero = this.heroes[index];
    // With 2 heroes, index 3 is troop 1.
    const troop = this.troops[index - this.heroes.length];
    if (hero) icon.setHeroInfo(hero.Id, false, hero.Lv, hero.Star);
    else if (troop) icon.setArmyInfo(troop.CId, ...fateOf(troop));
  };
}
