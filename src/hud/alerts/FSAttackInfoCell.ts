// Who comes, with his heroes and troops.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { MapMgr } from '#map/messages/MapMgr';
import { e } from '#types/events';
import type { UI_AtkInfoCell } from '#ui/bindings/HudRes';
import { CArmyIcon } from '#ui/common/icons/CArmyIcon';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { senderOf } from './describeThreat';

/**
 * Shows the sender of one march with head, name, level, two hero places and the troops. setData
 * fills everything from the march and asks the server for details when the march doesn't have them
 * yet. When e20037 names the same march, setData runs again on the object kept in `march`, so new
 * details appear as far as that object holds them.
 */
const TROOPS = 20636;
const TEXT_SIZE = 22;

export class FSAttackInfoCell extends UIComponent<UI_AtkInfoCell> {
  static {
    register('FSAttackInfoCell', this);
  }

  private march: WorldMarchData | null = null;
  private showTroops!: ShowRows<ReturnType<WorldMarchData['getArms']>[number]>;
  private head!: ComPlayerHeadIcon;
  private heroes: readonly CHeroIcon[] = [];

  override onInit(): void {
    const { view } = this;
    this.head = this.own(ComPlayerHeadIcon.on(view.playerIcon));
    this.heroes = [view.heroIcon1, view.heroIcon2].map((icon) => this.own(CHeroIcon.on(icon)));
    view.titleCell.title = LMgr.TN(TROOPS);
    this.showTroops = this.rowsOf(view.lstArms, CArmyIcon, (icon, kind) => {
      icon.isShowName = icon.isShowNum = true;
      icon.fontSizeNumber = TEXT_SIZE;
      // A kind of troops without a number of living soldiers is shown with 0.
      icon.setData(kind.CId, kind.Alive ?? 0);
    });
  }

  protected override regEvent(): void {
    // The warning knows his troops, what everybody hears of him doesn't.
    this.listen(e.e20037, ({ objID }) => {
      // The event can name any march, so the id is compared. Before the first setData there is no
      // march, and nothing happens.
      if (this.march && objID === this.march.objID) this.setData(this.march);
    });
  }

  setData(march: WorldMarchData): void {
    const { view } = this;
    const { name, level, head } = senderOf(march);
    this.march = march;
    // Asked only while details are missing: once isFullInfo is set, the second pass through
    // setData sends nothing.
    if (!march.isFullInfo) MapMgr.it().sendQueryMarchInfo(march.objID);
    view.txtName.text = name;
    view.txtLevel.text = level;
    this.head.setIcon(App.U.getPlayerHeadUrl(head));
    const heroes = march.getHeros();
    for (const [place, icon] of this.heroes.entries()) {
      // With one hero, place 0 is filled and place 1 is cleaned; otherwise a block that is used
      // again would keep the hero of the march before. A third hero would have no place.
      const hero = heroes[place];
      if (hero) icon.setData(hero.Id, { picks: true, checkOwn: false, star: hero.Star, level: hero.Lv });
      else icon.clean();
    }
    this.showTroops(march.getArms(true));
  }
}
