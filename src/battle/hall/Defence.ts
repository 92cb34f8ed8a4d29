// Who defends the city: two heroes, a beast of each kind, and a plan of talents. Every choice is sent at once.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { FightMgr } from '#data/battle/FightMgr';
import { tell } from '#data/tell';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { TalentChangeType } from '#types/cdef/screens';
import type { UI_FightHallWnd } from '#ui/bindings/FightRes';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { ComGodBeastIcon } from '#ui/common/icons/ComGodBeastIcon';
import { CPlayerTalentIcon } from '#ui/common/icons/CPlayerTalentIcon';
import { Owner } from '#ui/framework/Owner';
import { pickBeast } from '../choose/pickBeast';

const NOBODY_FREE = 20713;

export class Defence extends Owner(Object) {
  private readonly heroes: readonly CHeroIcon[];
  private readonly beasts: readonly ComGodBeastIcon[];
  private readonly talent: CPlayerTalentIcon;

  constructor({ comHero1, comHero2, comGodBeastA, comGodBeastB, iconTalent }: UI_FightHallWnd) {
    super();
    this.heroes = [comHero1, comHero2].map((view, slot) => {
      const icon = this.own(CHeroIcon.on(view));
      icon.viewName = `comHero${slot + 1}`;
      icon.setClickFunc(() => this.pickHero(slot), this, []);
      icon.setDeleteClickFunc(() => this.setHero(slot, 0), this, []);
      return icon;
    });
    this.beasts = [comGodBeastA, comGodBeastB].map((view, slot) => {
      const icon = this.own(ComGodBeastIcon.on(view));
      icon.setViewType(slot + 1);
      icon.setClickCallBack(() => pickBeast(slot + 1, icon.getConfigID()), this, []);
      icon.setDeleteCallBack(() => this.putBeast(slot, 0), this, []);
      return icon;
    });
    this.talent = this.own(CPlayerTalentIcon.on(iconTalent));
    iconTalent.onClick(
      () => CGame.ui.showPanel('CommonTalentSelectPanel', TalentChangeType.Type_1_CityDefineTalent),
      this,
    );
  }

  /** As the server keeps it. */
  show(): void {
    const heroes = this.planned;
    for (const [slot, icon] of this.heroes.entries()) {
      const hero = heroes[slot] ?? 0;
      if (hero > 0) icon.setData(hero, { picks: true });
      else icon.clean(true);
      icon.isShowStatue = false;
      icon.isCanDeleted = hero > 0;
    }
    const kept = App.P.getWarHall().getGodBeastList();
    for (const [slot, icon] of this.beasts.entries()) {
      const beast = kept.find((id) => id > 0 && slotOf(id) === slot) ?? 0;
      icon.isInsertModel = beast === 0;
      icon.isShowDeleteButton = beast > 0;
      icon.setData(beast, true);
    }
    this.showTalents();
  }

  showTalents(): void {
    const tree = App.P.getPlayerSkillData().getCityDefineTalentInfo();
    if (tree) this.talent.setData(tree.talentIndex, true, tree.viewType, tree.talentName);
    else this.talent.clean();
  }

  private get planned(): [number, number] {
    const [first, second] = App.P.getWarHall().getPlanInfo()?.Hero ?? [];
    return [first?.CId ?? 0, second?.CId ?? 0];
  }

  // ---- heroes ------------------------------------------------------------------------------------------------------

  private pickHero(slot: number): void {
    const { planned } = this;
    if (App.P.getHeroData().getAllFreeHeros().length === 0) tell(NOBODY_FREE);
    else CGame.ui.showPanel('FightHeroSelectPanel', Kind.Type_3_City, slot + 1, planned[slot] ?? 0, planned);
  }

  /** The troops stay as the server has planned them. */
  setHero(slot: number, hero: number): void {
    const heroes = this.planned;
    heroes[slot] = hero;
    const hall = App.P.getWarHall();
    const plan = { Hero: heroes.map((CId) => ({ CId })), Plan: hall.getPlanInfo()?.Plan ?? [], GodId: 0 };
    hall.choose({ Info: plan });
    FightMgr.it().C2SWarHallPlan(plan);
    this.show();
  }

  // ---- beasts ------------------------------------------------------------------------------------------------------

  /** Each kind has its own place. */
  setBeast(beast: number): void {
    if (beast > 0 && csvMgr.getDataById('GodBeast', beast)) this.putBeast(slotOf(beast), beast);
  }

  private putBeast(slot: number, beast: number): void {
    const beasts = this.beasts.map((icon) => icon.getConfigID());
    beasts[slot] = beast;
    App.P.getWarHall().choose({ GodIds: beasts });
    FightMgr.it().C2SWarHallGod(beasts);
    this.show();
  }

  onDestroy(): void {
    this.giveBack();
  }
}

const slotOf = (beast: number): number => (csvMgr.getDataById('GodBeast', beast)?.Type === 1 ? 0 : 1);
