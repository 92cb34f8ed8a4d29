// The realm from inside: news, resources and decrees, each on its page.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { UI_EmperorMainWnd } from '#ui/bindings/EmperorCityRes';
import { CommonFullScreenWnd } from '#ui/common/CommonFullScreenWnd';
import { UIWindow } from '#ui/framework/UIWindow';
import { EmperorSubInfoPage } from './EmperorSubInfoPage';
import { EmperorSubResPage } from './EmperorSubResPage';
import { EmperorSubSkillPage } from './EmperorSubSkillPage';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    EmperorMainWnd: EmperorMainWnd;
  }
}

const TITLE = 54948;

export class EmperorMainWnd extends UIWindow<UI_EmperorMainWnd> {
  static {
    register('EmperorMainWnd', this);
  }

  constructor() {
    super(UI_EmperorMainWnd);
  }

  override onInit(page = 0): void {
    const { comPanel, subInfoPage, subResPage, subSkillPage, PageIndex } = this.view;
    this.own(CommonFullScreenWnd.on(comPanel, LMgr.TN(TITLE), this));
    this.captions({ btnPage1: 54949, btnPage2: 54950, btnPage3: 54951 });
    this.own(EmperorSubInfoPage.on(subInfoPage));
    this.own(EmperorSubResPage.on(subResPage));
    this.own(EmperorSubSkillPage.on(subSkillPage));
    PageIndex.selectedIndex = page;
  }
}
