// What the windows of divine beasts show of one: how it moves, who it is, its power, its skill and what it adds.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LEVEL } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import type { CMovie2D } from '#core/movie/CMovie2D';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { GodBeastData } from '#data/beasts/GodBeastData';
import type { GodBeastAttribData } from '#data/records/GodBeastAttribData';
import type { Component, Controller, List, Loader, ProgressBar, TextView } from '#kit/index';
import type { GodBeastObj } from '#protocol/index';
import { GodBeastMovieType } from '#types/cdef/world';
import { CMovieUnitType } from '#types/guide';
import type { UI_AttribLine, UI_GodBeastSkillIcon } from '#ui/bindings/GodBeastRes';
import { GodBeastAttribLine } from '#ui/common/rows/GodBeastAttribLine';
import type { ShowRows } from '#ui/framework/Owner';
import { UIBase } from '#ui/framework/UIBase';
import { GodBeastUnlockSkillIcon } from './GodBeastUnlockSkillIcon';

const POWER = 20985;
const LIGHT = 'cheng';
const SPEED = 3;
const SCALE = 2;

interface GiftViews {
  skillIcon: UI_GodBeastSkillIcon;
  lstAttrib: List<UI_AttribLine>;
}

interface Views extends GiftViews {
  HeroType: Controller;
  comEffBottom: Component;
  comEffTop: Component;
  imgHero: Component;
  imgName: Loader;
  txtName: TextView;
  txtFight: TextView;
  txtLevel: TextView;
  expBar: ProgressBar & { titleStr: TextView };
}

/** Experience that it needs at a level; 0 is the last one. */
export const neededAt = ({ Type }: Row<'GodBeast'>, level: number): number =>
  csvMgr.getCsvData('GodBeastLevel')?.[GodBeastData.getGodBeastLevelId(Type, level)]?.Exp ?? 0;

/** Its skill, and what it always adds. */
export class BeastGifts extends UIBase {
  private readonly skill: GodBeastUnlockSkillIcon;
  private readonly showGifts: ShowRows<GodBeastAttribData>;
  private beast: Row<'GodBeast'> | null = null;

  /** `isShort`: not what the next level brings. */
  constructor(
    private readonly views: GiftViews,
    isShort: boolean,
  ) {
    super();
    this.skill = this.own(GodBeastUnlockSkillIcon.on(views.skillIcon));
    views.skillIcon.onClick(this.tellSkill, this);
    this.showGifts = this.rowsOf(views.lstAttrib, GodBeastAttribLine, (line, gift) => {
      line.isShortModel = isShort;
      line.setData(gift);
    });
  }

  show(beast: Row<'GodBeast'>): void {
    this.beast = beast;
    this.skill.setData(beast.UseSkill, beast.Id);
    this.showGifts(App.P.getGodBeastData().getGodBeastAttrib(beast.Id));
  }

  override onDestroy(): void {
    this.giveBack();
    super.onDestroy();
  }

  private tellSkill(): void {
    const id = this.beast?.Id ?? 0;
    const corner = this.views.skillIcon.localToGlobal(0, 0);
    const level = App.P.getGodBeastData().getData(id)?.Lv ?? 0;
    CGame.ui.showPanel('TipGodBeastSkillPanel', id, corner, level);
  }
}

export class BeastView extends BeastGifts {
  private readonly figure: CMovie2D = App.U.getCacheMovie2D();
  private played = { id: 0, movie: GodBeastMovieType.Type_UI };

  constructor(private readonly stage: Views) {
    super(stage, false);
    const { comEffBottom, comEffTop, imgHero } = stage;
    for (const [place, action] of [
      [comEffBottom, 'xia'],
      [comEffTop, 'shang'],
    ] as const) {
      const light = Armature.create(place.displayObject, LIGHT, action, 0, 0, 0);
      this.own({ onDestroy: () => light.destroy() });
    }
    this.figure.setSpeed(SPEED);
    this.figure.setScale(SCALE);
    imgHero.displayListContainer.addChild(this.figure);
  }

  /** Who hasn't hatched yet is seen in the egg. */
  present(row: Row<'GodBeast'>, beast: GodBeastObj | null, isHatched: boolean): void {
    const { stage, figure } = this;
    const id = row.Id;
    stage.HeroType.selectedIndex = row.Type;
    stage.imgName.url = `godBeastName_${id}_png`;
    stage.txtName.text = LMgr.TC(row.Name);
    stage.txtFight.text = LMgr.Targs(POWER, App.U.getGodBeastPower(id, beast?.Lv ?? 0));
    const movie = isHatched ? GodBeastMovieType.Type_UI : GodBeastMovieType.Type_UI_Egg;
    if (this.played.id !== id || this.played.movie !== movie) {
      // Its egg stays until the beast itself is there.
      if (this.played.id !== id) figure.clearMovie();
      this.played = { id, movie };
      figure.setData(CMovieUnitType.GOD_BEAST, id);
      figure.playMovie(id, movie);
    }
    this.showExperience(row, beast?.Lv ?? 0, beast?.Exp ?? 0);
    this.show(row);
  }

  showExperience(row: Row<'GodBeast'>, level: number, experience: number): void {
    const { expBar, txtLevel } = this.stage;
    const needed = neededAt(row, level);
    txtLevel.text = LMgr.Targs(LEVEL, level);
    expBar.max = needed || 1;
    expBar.value = needed ? experience : 1;
    expBar.titleStr.text = needed ? `${experience}/${needed}` : '';
  }

  override onDestroy(): void {
    super.onDestroy();
    App.U.pushCacheMovie2D(this.figure);
    this.stage.imgName.url = '';
  }
}
