// The realm from inside: news, resources and decrees, each on its page.
import { UI_EmperorMainWnd } from '#ui/bindings/EmperorCityRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { EmperorSubInfoPage } from './EmperorSubInfoPage';
import { EmperorSubResPage } from './EmperorSubResPage';
import { EmperorSubSkillPage } from './EmperorSubSkillPage';

export class EmperorMainWnd extends UIWindow<UI_EmperorMainWnd> {
  static {
    this.register(UI_EmperorMainWnd, { title: 54948, coversMap: true });
  }

  /**
   * All three pages are built at once, whichever is shown first. They get no data from here, so
   * each has to fetch and refresh its own. A caller may pass the index of the page to open;
   * without one it's 0.
   */
  override onInit(page = 0): void {
    const { subInfoPage, subResPage, subSkillPage, PageIndex } = this.view;
    this.captions({ btnPage1: 54949, btnPage2: 54950, btnPage3: 54951 });
    this.own(EmperorSubInfoPage.on(subInfoPage));
    this.own(EmperorSubResPage.on(subResPage));
    this.own(EmperorSubSkillPage.on(subSkillPage));
    PageIndex.selectedIndex = page;
  }
}
