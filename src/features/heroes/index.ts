// The windows of heroes, by name.
import type {
  ComCheckHeroAttribInfoComPareWnd,
  ComCheckHeroAttribInfoPanel,
  HeroArmTypeDesTipPanel,
  HeroAttribDescPanel,
} from './attributePanels';
import type { HeroTJTypeAwardListWnd, HeroTJTypeInfoListWnd, HeroTJTypeListWnd } from './catalogue';
import type { HeroFragmentExchangePanel } from './HeroFragmentExchangePanel';
import type { HeroGetAwardPanel } from './HeroGetAwardPanel';
import type { HeroGetNewPanel } from './HeroGetNewPanel';
import type { HeroGetNewSkillPanel } from './HeroGetNewSkillPanel';
import type { HeroInfoMainWnd } from './HeroInfoMainWnd';
import type { HeroJBWnd } from './HeroJBWnd';
import type { HeroMainWnd } from './HeroMainWnd';
import type { HeroPubViewAwardPanel } from './HeroPubViewAwardPanel';
import type { HeroPubWnd } from './HeroPubWnd';
import type { HeroSelectWnd } from './HeroSelectWnd';
import type { HeroSkillLearnPanel } from './HeroSkillLearnPanel';
import type { HeroSkillUpgradeLevelPanel } from './HeroSkillUpgradeLevelPanel';
import type { HeroStrategyWnd } from './HeroStrategyWnd';
import type { HeroUpgradeLevelPanel } from './HeroUpgradeLevelPanel';
import type { HeroUpgradeStarResultPanel } from './HeroUpgradeStarResultPanel';
import type { HeroSkillForgetPanel, HeroSkillSplitOneKeyPanel, HeroSkillSplitPanel } from './skillPanels';

import './HeroFragmentExchangePanel';
import './attributePanels';
import './catalogue';
import './HeroJBWnd';
import './HeroStrategyWnd';
import './HeroGetAwardPanel';
import './HeroGetNewPanel';
import './HeroGetNewSkillPanel';
import './HeroPubViewAwardPanel';
import './HeroPubWnd';
import './HeroSelectWnd';
import './HeroInfoMainWnd';
import './HeroMainWnd';
import './HeroSkillLearnPanel';
import './HeroSkillUpgradeLevelPanel';
import './HeroUpgradeLevelPanel';
import './HeroUpgradeStarResultPanel';
import './skillPanels';

/**
 * Adds the windows of this folder to the framework's own interface by declaration merging, so
 * their names are known to the type checker wherever `Windows` is used. This exists for types
 * only. The imports with `import type` vanish at run time; the bare imports above are what loads
 * the modules and lets their static blocks register the classes. A new window therefore needs
 * both: an entry here and a bare import of its module.
 */
declare module '#ui/framework/UIWindow' {
  interface Windows {
    /**
     * Keys are the names by which windows are opened, so they have to match the registered
     * spelling to the letter, capitals included.
     */
    ComCheckHeroAttribInfoComPareWnd: ComCheckHeroAttribInfoComPareWnd;
    ComCheckHeroAttribInfoPanel: ComCheckHeroAttribInfoPanel;
    HeroArmTypeDesTipPanel: HeroArmTypeDesTipPanel;
    HeroAttribDescPanel: HeroAttribDescPanel;
    /**
     * Several windows can come from one module: the three `HeroTJType` entries share
     * `./catalogue`, which is imported once for all of them.
     */
    HeroTJTypeAwardListWnd: HeroTJTypeAwardListWnd;
    HeroTJTypeInfoListWnd: HeroTJTypeInfoListWnd;
    HeroTJTypeListWnd: HeroTJTypeListWnd;
    HeroJBWnd: HeroJBWnd;
    HeroStrategyWnd: HeroStrategyWnd;
    HeroFragmentExchangePanel: HeroFragmentExchangePanel;
    HeroGetAwardPanel: HeroGetAwardPanel;
    HeroGetNewPanel: HeroGetNewPanel;
    HeroGetNewSkillPanel: HeroGetNewSkillPanel;
    HeroPubViewAwardPanel: HeroPubViewAwardPanel;
    HeroPubWnd: HeroPubWnd;
    HeroSelectWnd: HeroSelectWnd;
    HeroInfoMainWnd: HeroInfoMainWnd;
    HeroMainWnd: HeroMainWnd;
    /**
     * This panel and the two for splitting live together in `./skillPanels`, so that one bare
     * import registers all three.
     */
    HeroSkillForgetPanel: HeroSkillForgetPanel;
    HeroSkillLearnPanel: HeroSkillLearnPanel;
    HeroSkillSplitOneKeyPanel: HeroSkillSplitOneKeyPanel;
    HeroSkillSplitPanel: HeroSkillSplitPanel;
    HeroSkillUpgradeLevelPanel: HeroSkillUpgradeLevelPanel;
    HeroUpgradeLevelPanel: HeroUpgradeLevelPanel;
    HeroUpgradeStarResultPanel: HeroUpgradeStarResultPanel;
  }
}
