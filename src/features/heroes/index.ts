// The windows of heroes, by name.
import { HeroResBinder } from '#ui/bindings/HeroRes';
import type { HeroFragmentExchangePanel } from './HeroFragmentExchangePanel';
import type { HeroGetAwardPanel } from './HeroGetAwardPanel';
import type { HeroGetNewPanel } from './HeroGetNewPanel';
import type { HeroGetNewSkillPanel } from './HeroGetNewSkillPanel';
import type { HeroInfoMainWnd } from './HeroInfoMainWnd';
import type { HeroMainWnd } from './HeroMainWnd';
import type { HeroPubViewAwardPanel } from './HeroPubViewAwardPanel';
import type { HeroPubWnd } from './HeroPubWnd';
import type { HeroSelectWnd } from './HeroSelectWnd';
import type { HeroSkillLearnPanel } from './HeroSkillLearnPanel';
import type { HeroSkillUpgradeLevelPanel } from './HeroSkillUpgradeLevelPanel';
import type { HeroUpgradeLevelPanel } from './HeroUpgradeLevelPanel';
import type { HeroUpgradeStarResultPanel } from './HeroUpgradeStarResultPanel';
import type { HeroSkillForgetPanel, HeroSkillSplitOneKeyPanel, HeroSkillSplitPanel } from './skillPanels';

import './HeroFragmentExchangePanel';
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

declare module '#ui/framework/UIWindow' {
  interface Windows {
    HeroFragmentExchangePanel: HeroFragmentExchangePanel;
    HeroGetAwardPanel: HeroGetAwardPanel;
    HeroGetNewPanel: HeroGetNewPanel;
    HeroGetNewSkillPanel: HeroGetNewSkillPanel;
    HeroPubViewAwardPanel: HeroPubViewAwardPanel;
    HeroPubWnd: HeroPubWnd;
    HeroSelectWnd: HeroSelectWnd;
    HeroInfoMainWnd: HeroInfoMainWnd;
    HeroMainWnd: HeroMainWnd;
    HeroSkillForgetPanel: HeroSkillForgetPanel;
    HeroSkillLearnPanel: HeroSkillLearnPanel;
    HeroSkillSplitOneKeyPanel: HeroSkillSplitOneKeyPanel;
    HeroSkillSplitPanel: HeroSkillSplitPanel;
    HeroSkillUpgradeLevelPanel: HeroSkillUpgradeLevelPanel;
    HeroUpgradeLevelPanel: HeroUpgradeLevelPanel;
    HeroUpgradeStarResultPanel: HeroUpgradeStarResultPanel;
  }
}

HeroResBinder.bindAll();
