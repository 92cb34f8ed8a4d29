// Windows that explain heroes: all attributes of one, two side by side, what attributes are for, whom he leads best.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LV, OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import type { Post } from '#data/posts/AppointData';
import type { Point } from '#engine/index';
import { UI_HeroArmTypeDesTipPanel } from '#ui/bindings/CommonRes';
import {
  UI_ComCheckHeroAttribInfoComPareWnd,
  UI_ComCheckHeroAttribInfoPanel,
  UI_HeroAttribDescPanel,
} from '#ui/bindings/HeroRes';
import { ComAttrCell_2, ComAttrCell_3, ComAttrCell_4 } from '#ui/common/rows/attributeRows';
import { UIWindow } from '#ui/framework/UIWindow';
import { compareHeroes, comparison, detailsOf } from './attributeDetails';

const POWER = 40003;
const BONUSES = 51321;
/**
 * NAMES and USES go together by index, and with the four text fields of HeroAttribDescPanel. A
 * fifth attribute needs an entry in each of them.
 */
const NAMES = [20517, 20518, 20519, 21320] as const;
const USES = [20523, 20524, 20525, 21321] as const;

/**
 * The post is optional: without it the windows explain a hero's bonuses in general, with it those
 * that count at this post.
 */
interface OfPost {
  appointData?: Post;
}

export class ComCheckHeroAttribInfoPanel extends UIWindow<UI_ComCheckHeroAttribInfoPanel> {
  static {
    this.register(UI_ComCheckHeroAttribInfoPanel, { title: 20576, closedBy: ['closeBtn'] });
  }

  override onInit(shown: HeroInfoData, _for = 0, { appointData }: OfPost = {}): void {
    const { closeBtn, txtHeroName, txtHeroLevel, comHeroStar, list } = this.view;
    closeBtn.title = LMgr.TN(OK);
    // The hero passed in serves just for his id; level, stars and bonuses are read from the
    // player's own data. If he is not found there, the window keeps its button caption and fills
    // in nothing else.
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
    this.register(UI_ComCheckHeroAttribInfoComPareWnd, { title: 20572, closedBy: ['closeBtn'] });
  }

  /**
   * The old hero takes the first column and the new one the second, here and in the lists below,
   * so an upward trend means that the new one is better.
   */
  override onInit({
    appointData,
    oldData,
    newData,
  }: OfPost & Record<'oldData' | 'newData', HeroInfoData>): void {
    const { comAttrCell_3, nameStr_0, nameStr_1, list } = this.view;
    this.captions({ closeBtn: OK, desStr: BONUSES });
    nameStr_0.text = oldData.getName();
    nameStr_1.text = newData.getName();
    // Power is not among the groups of compareHeroes, so it has a fixed cell above the list. It is
    // a plain total and, unlike the bonuses, carries no plus sign.
    this.own(ComAttrCell_3.on(comAttrCell_3)).show(comparison(LMgr.TN(POWER), oldData.power, newData.power));
    const groups = compareHeroes([oldData, newData], appointData);
    this.rowsOf(list, ComAttrCell_4)(groups);
  }
}

export class HeroAttribDescPanel extends UIWindow<UI_HeroAttribDescPanel> {
  static {
    this.register(UI_HeroAttribDescPanel, { title: 20575, closedBy: ['btnOK'] });
  }

  override onInit(): void {
    const { view } = this;
    view.btnOK.title = LMgr.TN(OK);
    // Listed in the order of NAMES and USES, because the loops below pair them by index.
    const names = [view.txtAttrib1, view.txtAttrib2, view.txtAttrib3, view.txtAttrib4];
    const uses = [view.txtDesc1, view.txtDesc2, view.txtDesc3, view.txtDesc4];
    for (const [i, name] of names.entries()) name.text = LMgr.TN(NAMES[i]);
    // Each text gets the same odds as its argument, read from the global settings instead of being
    // written into the text.
    for (const [i, use] of uses.entries()) use.text = LMgr.Targs(USES[i], Global.it().getHeroBaseAttrOdds());
  }
}

/** Part of the button's width that the note leaves free. */
const BESIDE = 0.9;

export class HeroArmTypeDesTipPanel extends UIWindow<UI_HeroArmTypeDesTipPanel> {
  static {
    this.register(UI_HeroArmTypeDesTipPanel, { closedBy: ['sprMask'] });
  }

  /** Beside a button whose corner is given, or above its middle. */
  override onInit(text: string, corner: Point | null = null, width = 0, isAbove = false): void {
    const { note } = this.view;
    // The text goes in first, since the note's width and height are read below and may depend on
    // it.
    note.desStr.text = text;
    // Without a corner the note stays where the layout puts it.
    if (!corner) return;
    const { x, y } = corner;
    // For a button at x 100 with width 80 and a note 200 wide, above gives 100 + 40 - 100 = 40,
    // centred on the button; beside gives 100 + 72 = 172, overlapping its last tenth.
    const left = isAbove ? x + width / 2 - note.width / 2 : x + BESIDE * width;
    // Keeps the right edge inside the window: if that is 300 wide, 172 becomes 100.
    const fits = Math.min(left, this.view.width - note.width);
    note.setXY(
      Math.max(0, App.isRTFModel ? x - note.width : fits),
      Math.max(0, isAbove ? y - note.height : y),
    );
  }
}
