// The windows of the city's buildings, by name.
import type { ArmyBuildInfoPanel } from './ArmyBuildInfoPanel';
import type { BuildInfoPanel } from './BuildInfoPanel';
import type { BuildUnlockInfoPanel } from './BuildUnlockInfoPanel';
import type { BuildUpgradePanel } from './BuildUpgradePanel';
import type { HospitalPanel } from './HospitalPanel';
import type { MoveCityWnd } from './MoveCityWnd';
import type { SchoolYardArmyInfoPanel } from './SchoolYardArmyInfoPanel';
import type { SchoolYardCompNewPanel } from './SchoolYardCompNewPanel';
import type { SchoolYardEditPanel } from './SchoolYardEditPanel';
import type { SchoolYardNewPanel } from './SchoolYardNewPanel';
import type { SpeedUpPanel } from './SpeedUpPanel';
import type { StrongPartOneKeyMergePanel } from './StrongPartOneKeyMergePanel';
import type { SupllyHallPanel } from './SupllyHallPanel';
import type { TexCollectionPanel } from './TexCollectionPanel';
import type { TexCollectionUpgradePanel } from './TexCollectionUpgradePanel';

import './ArmyBuildInfoPanel';
import './BuildInfoPanel';
import './BuildUnlockInfoPanel';
import './BuildUpgradePanel';
import './HospitalPanel';
import './MoveCityWnd';
import './SchoolYardArmyInfoPanel';
import './SchoolYardCompNewPanel';
import './SchoolYardEditPanel';
import './SchoolYardNewPanel';
import './SpeedUpPanel';
import './StrongPartOneKeyMergePanel';
import './SupllyHallPanel';
import './TexCollectionPanel';
import './TexCollectionUpgradePanel';

/**
 * Adds these names to the `Windows` interface of the framework, for the type checker only. The
 * imports above make this file a module, without which the block would declare a module of its own
 * instead of extending the existing one.
 */
declare module '#ui/framework/UIWindow' {
  // Each key ties a window's name to its class. An entry alone loads nothing: the bare imports
  // above run the files, and the static blocks in them register the windows. A new window
  // therefore needs its type import, its bare import and its line here.
  interface Windows {
    ArmyBuildInfoPanel: ArmyBuildInfoPanel;
    BuildInfoPanel: BuildInfoPanel;
    BuildUnlockInfoPanel: BuildUnlockInfoPanel;
    BuildUpgradePanel: BuildUpgradePanel;
    HospitalPanel: HospitalPanel;
    MoveCityWnd: MoveCityWnd;
    SchoolYardArmyInfoPanel: SchoolYardArmyInfoPanel;
    SchoolYardCompNewPanel: SchoolYardCompNewPanel;
    SchoolYardEditPanel: SchoolYardEditPanel;
    SchoolYardNewPanel: SchoolYardNewPanel;
    SpeedUpPanel: SpeedUpPanel;
    StrongPartOneKeyMergePanel: StrongPartOneKeyMergePanel;
    SupllyHallPanel: SupllyHallPanel;
    TexCollectionPanel: TexCollectionPanel;
    /**
     * `TexCollectionPanel` opens this window by its name as a string, so renaming the key means
     * changing that call too.
     */
    TexCollectionUpgradePanel: TexCollectionUpgradePanel;
  }
}
