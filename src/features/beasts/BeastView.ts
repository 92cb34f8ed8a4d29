// What all windows of divine beasts show of one: picture, name, power, and what it adds.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { csvMgr } from '#core/tables/csvMgr';
import { GodBeastData } from '#data/heroes/GodBeastData';
import type { Component, List, Loader, ProgressBar, TextView } from '#kit/index';
import type { GodBeastObj } from '#protocol/index';
import type { UI_AttribLine } from '#ui/bindings/GodBeastRes';
import { UIComponent } from '#ui/framework/UIComponent';

const POWER = 20985;
const LEVEL = 10130;
const [NEXT_LEVEL, FROM_LEVEL] = [20992, 20993];
const LIGHT = 'cheng';

interface Views {
  comEffBottom: Component;
  comEffTop: Component;
  imgHero: Loader;
  txtName: TextView;
  txtFight: TextView;
  txtLevel: TextView;
  expBar: ProgressBar;
  lstAttrib: List<UI_AttribLine>;
}

export const neededAt = (beastId: number, level: number): number =>
  Number(csvMgr.getCsvData('GodBeastLevel')?.[GodBeastData.getGodBeastLevelId(beastId, level)]?.Exp ?? 0);

export class AttribLine extends UIComponent<UI_AttribLine> {
  show({
    attribName,
    currentAttrib,
    nextAttrib,
    isUnlocked,
    unlockLevel,
  }: ReturnType<GodBeastData['getGodBeastAttrib']>[number]): void {
    const text = `${attribName} ${currentAttrib}`;
    this.view.IsUnlocked.selectedIndex = isUnlocked ? 1 : 0;
    this.view.txtDesc.text = isUnlocked
      ? LMgr.Targs(NEXT_LEVEL, text, nextAttrib)
      : `${text} ${LMgr.Targs(FROM_LEVEL, unlockLevel)}`;
  }
}

export class BeastView {
  private readonly lights: readonly Armature[];

  constructor(private readonly views: Views) {
    this.lights = [
      Armature.create(views.comEffBottom.displayObject, LIGHT, 'xia', 0, 0, 0),
      Armature.create(views.comEffTop.displayObject, LIGHT, 'shang', 0, 0, 0),
    ];
  }

  show(beastId: number, beast: GodBeastObj | null): void {
    const { views } = this;
    const level = beast?.Lv ?? 0;
    views.imgHero.url = `godBeastImage_${beastId}_png`;
    views.txtName.text = LMgr.TC(csvMgr.getDataById('GodBeast', beastId)?.Name ?? '');
    views.txtFight.text = LMgr.Targs(POWER, App.U.getGodBeastPower(beastId, level));
    this.showExperience(beastId, level, beast?.Exp ?? 0);
    views.lstAttrib.itemCount = App.P.getGodBeastData().getGodBeastAttrib(beastId).length;
  }

  showExperience(beastId: number, level: number, experience: number): void {
    const { expBar, txtLevel } = this.views;
    const needed = neededAt(beastId, level);
    txtLevel.text = LMgr.Targs(LEVEL, level);
    expBar.max = needed || 1;
    expBar.value = needed ? experience : 1;
  }

  onDestroy(): void {
    for (const light of this.lights) light.destroy();
    this.views.imgHero.url = '';
  }
}
