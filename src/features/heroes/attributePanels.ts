// Windows that explain heroes: all attributes of one, two side by side, what attributes are for, whom he leads best.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LV, OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import type { Post } from '#data/posts/AppointData';
import type { Point } from '#engine/index';
import { UI_HeroArmTypeDesTipPanel } from '#ui/bindings/CommonRes';
import {
  UI_ComCheckHeroAttribInfoComPareWnd,
  UI_ComCheckHeroAttribInfoPanel,
  UI_HeroAttribDescPanel,
} from '#ui/bindings/HeroRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { ComAttrCell_2, ComAttrCell_3, ComAttrCell_4 } from '#ui/common/rows/attributeRows';
import { UIWindow } from '#ui/framework/UIWindow';
import { compareHeroes, comparison, detailsOf } from './attributeDetails';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ComCheckHeroAttribInfoPanel: ComCheckHeroAttribInfoPanel;
    ComCheckHeroAttribInfoComPareWnd: ComCheckHeroAttribInfoComPareWnd;
    HeroAttribDescPanel: HeroAttribDescPanel;
    HeroArmTypeDesTipPanel: HeroArmTypeDesTipPanel;
  }
}

const COMPARE = 20572;
const DETAILS = 20576;
const ABOUT = 20575;
const POWER = 40003;
const BONUSES = 51321;
const NAMES = [20517, 20518, 20519, 21320] as const;
const USES = [20523, 20524, 20525, 21321] as const;

interface OfPost {
  appointData?: Post;
}

export class ComCheckHeroAttribInfoPanel extends UIWindow<UI_ComCheckHeroAttribInfoPanel> {
  static {
    register('ComCheckHeroAttribInfoPanel', this);
  }

  constructor() {
    super(UI_ComCheckHeroAttribInfoPanel);
  }

  override onInit(shown: HeroInfoData, _for = 0, { appointData }: OfPost = {}): void {
    const { comPanel, closeBtn, txtHeroName, txtHeroLevel, comHeroStar, list } = this.view;
    this.own(CommonWindow.on(comPanel, LMgr.TN(DETAILS), this));
    closeBtn.title = LMgr.TN(OK);
    closeBtn.onClick(this.hiddenSelf, this);
    const hero = App.P.getHeroData().getDataByID(shown.cfgID);
    if (!hero) return;
    txtHeroName.text = hero.getName();
    txtHeroLevel.text = LMgr.Targs(LV, hero.level);
    comHeroStar.StarCount.selectedIndex = hero.starBig;
    const groups = detailsOf(hero, appointData);
    this.rowsOf(list, ComAttrCell_2)(groups);
  }
}

export class ComCheckHeroAttribInfoComPareWnd extends UIWindow<UI_ComCheckHeroAttribInfoComPareWnd> {
  static {
    register('ComCheckHeroAttribInfoComPareWnd', this);
  }

  constructor() {
    super(UI_ComCheckHeroAttribInfoComPareWnd);
  }

  override onInit({
    appointData,
    oldData,
    newData,
  }: OfPost & Record<'oldData' | 'newData', HeroInfoData>): void {
    const { comPanel, closeBtn, comAttrCell_3, nameStr_0, nameStr_1, list } = this.view;
    this.own(CommonWindow.on(comPanel, LMgr.TN(COMPARE), this));
    this.captions({ closeBtn: OK, desStr: BONUSES });
    closeBtn.onClick(this.hiddenSelf, this);
    nameStr_0.text = oldData.getName();
    nameStr_1.text = newData.getName();
    this.own(ComAttrCell_3.on(comAttrCell_3)).show(comparison(LMgr.TN(POWER), oldData.power, newData.power));
    const groups = compareHeroes([oldData, newData], appointData);
    this.rowsOf(list, ComAttrCell_4)(groups);
  }
}

export class HeroAttribDescPanel extends UIWindow<UI_HeroAttribDescPanel> {
  static {
    register('HeroAttribDescPanel', this);
  }

  constructor() {
    super(UI_HeroAttribDescPanel);
  }

  override onInit(): void {
    const { view } = this;
    this.own(CommonWindow.on(view.comPanel, LMgr.TN(ABOUT), this));
    view.btnOK.title = LMgr.TN(OK);
    view.btnOK.onClick(this.hiddenSelf, this);
    const names = [view.txtAttrib1, view.txtAttrib2, view.txtAttrib3, view.txtAttrib4];
    const uses = [view.txtDesc1, view.txtDesc2, view.txtDesc3, view.txtDesc4];
    for (const [i, name] of names.entries()) name.text = LMgr.TN(NAMES[i]);
    for (const [i, use] of uses.entries()) use.text = LMgr.Targs(USES[i], Global.it().getHeroBaseAttrOdds());
  }
}

/** Part of the button's width that the note leaves free. */
const BESIDE = 0.9;

export class HeroArmTypeDesTipPanel extends UIWindow<UI_HeroArmTypeDesTipPanel> {
  static {
    register('HeroArmTypeDesTipPanel', this);
  }

  constructor() {
    super(UI_HeroArmTypeDesTipPanel);
  }

  /** Beside a button whose corner is given, or above its middle. */
  override onInit(text: string, corner: Point | null = null, width = 0, isAbove = false): void {
    const { note, sprMask } = this.view;
    note.desStr.text = text;
    sprMask.onClick(this.hiddenSelf, this);
    if (!corner) return;
    const { x, y } = corner;
    const left = isAbove ? x + width / 2 - note.width / 2 : x + BESIDE * width;
    const fits = Math.min(left, this.view.width - note.width);
    note.setXY(
      Math.max(0, App.isRTFModel ? x - note.width : fits),
      Math.max(0, isAbove ? y - note.height : y),
    );
  }
}
