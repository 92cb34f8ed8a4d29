// Who fights: the two corners of the battle screen.
import { LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { BattleHero, BattleInfoEx } from '#protocol/index';
import type { UI_FightPVEWnd } from '#ui/bindings/FightPVERes';
import { CHeroItemIcon } from '#ui/common/icons/CHeroItemIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { UIComponent } from '#ui/framework/UIComponent';
import type { Formation } from '../field/Formation';

/**
 * The parts that both sides have in common, so that SideView can fill a corner without knowing
 * whose it is.
 */
export interface Corner {
  name: UI_FightPVEWnd['txtSelfName'];
  level: UI_FightPVEWnd['txtSelfLv'];
  force: UI_FightPVEWnd['txtSelfForce'];
  bar: UI_FightPVEWnd['barLeftHP'] | UI_FightPVEWnd['barRightHP'];
  /**
   * By place: the hero at index 0 of an army goes to the first view.
   */
  heroes: readonly UI_FightPVEWnd['leftHero1'][];
  head: UI_FightPVEWnd['leftPlayerIcon'];
}

export const ownCorner = (view: UI_FightPVEWnd): Corner => ({
  name: view.txtSelfName,
  level: view.txtSelfLv,
  force: view.txtSelfForce,
  bar: view.barLeftHP,
  heroes: [view.leftHero1, view.leftHero2],
  head: view.leftPlayerIcon,
});

export const enemyCorner = (view: UI_FightPVEWnd): Corner => ({
  name: view.txtEnemyName,
  level: view.txtEnemyLv,
  force: view.txtEnemyForce,
  bar: view.barRightHP,
  heroes: [view.rightHero1, view.rightHero2],
  head: view.rightPlayerIcon,
});

/**
 * Fills one corner from an army's data. Name, level and head come from either `showPlayer` or
 * `showTroops`, while `showHealth` can be called again and again as the battle goes on.
 */
export class SideView {
  private readonly head: ComPlayerHeadIcon;
  private readonly icons: readonly CHeroItemIcon[];
  /** Kept from the first look on, also when help comes. */
  private full = 0;

  constructor(private readonly corner: Corner) {
    this.head = ComPlayerHeadIcon.on(corner.head);
    this.icons = corner.heroes.map((view) => CHeroItemIcon.on(view));
    // Hidden until `showHeroes` knows who stands at each place.
    for (const icon of this.icons) icon.isVisible = false;
  }

  /** For the window to own. */
  get parts(): readonly UIComponent[] {
    return [this.head, ...this.icons];
  }

  /**
   * A missing name is left blank, and a missing level counts as 1.
   */
  showPlayer({ Info }: BattleInfoEx): void {
    this.introduce(Info.Name ?? '', Info.Lv ?? 1, getPlayerHeadUrl(Info.Head ?? ''));
  }

  /** Enemies without a name are known by their first troops. */
  showTroops({ Info }: BattleInfoEx): void {
    const first = Info.Plan?.[0];
    const troop = first && csvMgr.getDataById('Arms', first.CId);
    // Without troops, or with troops the table doesn't know, the corner stays as it was.
    if (!troop) return;
    const looks = csvMgr.getDataById('MapRes', troop.MapResId);
    this.introduce(LMgr.TC(troop.Name), troop.Level, looks?.UiIcon ?? '');
  }

  private introduce(name: string, level: number, head: string): void {
    this.corner.name.text = name;
    this.corner.level.text = LMgr.Targs(LV_SHORT, level);
    this.head.setIcon(head);
  }

  showHeroes(heroes: readonly BattleHero[] = []): void {
    // Goes through the places and not the heroes, so a place without a hero is hidden: with one
    // hero, the second icon disappears.
    for (const [place, icon] of this.icons.entries()) {
      const hero = heroes[place];
      // A hero whose CId is 0 stands for an empty place and stays hidden too.
      icon.isVisible = Boolean(hero && hero.CId > 0);
      if (hero) icon.setData(hero.CId, false, hero.Lv, hero.Star);
    }
  }

  showHealth(formation: Formation | undefined): void {
    if (!formation) return;
    const left = formation.getCurHp();
    // Taken while there is no positive value yet, then left alone. If the first look gives 1000,
    // then 400 left is shown as 400 of 1000, even when the formation's own maximum has grown to
    // 1500 since.
    if (this.full <= 0) this.full = formation.getMaxHp();
    this.corner.force.text = String(left);
    // At least 1, so the bar has a range to divide by even when the full health is 0.
    this.corner.bar.max = Math.max(1, this.full);
    this.corner.bar.value = left;
  }
}
