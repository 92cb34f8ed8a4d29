// What lower layers ask of the tutorial.

import type { BuildType } from '#protocol/index';

declare module '../ports' {
  interface Ports {
    GuideManage: {
      readonly isNewUser: boolean;
      /** The opening movie of a new player runs. */
      readonly IsGameInitMovie: boolean;
      readonly isInSoftGuide: boolean;
      /** A tutorial of a single feature runs. */
      readonly isInFunGuide: boolean;
      /** What a new player may already do. */
      readonly isShowBuildButton: boolean;
      /** No step runs that the player must follow. */
      readonly IsFreeStatue: boolean;
      showDesktopIconGuide(): void;
      /** Leads the player to a task: a main one, one of the day, a step of the story. */
      showTaskGuide?(id: number): void;
      showTaskDayGuide?(id: number): void;
      showPlotTaskDayGuide?(id: number): void;
      /** Leads the player to build the first of a kind. */
      showCreateBuildGuild?(type: BuildType): void;
      /** The hand that points the way comes back later. */
      resetGuideHandTime(): void;
      readonly isCanDrag: boolean;
      readonly isLockedDelete: boolean;
      readonly isShowUnlockMapTile: boolean;
      readonly isCanUnlockTile: boolean;
      /** The pointing hand follows what moves. */
      syncGuildInfo(): void;
      checkNextStep(isDone: boolean): void;
      /** Begins the lesson about new areas, if it waits. */
      checkUnlockMapGuide?(): void;
      /** Looks for a lesson about a function that waits; `anyway`: also while windows are open. */
      checkSpaceGuideInfo?(anyway: boolean): void;
      isInitMovieComplete(): void;
      initGuidInfo(): void;
      checkAndShowGuideInfo(): void;
      /** Full: the finished steps too. */
      cleanData(full?: boolean): void;
      updateGuidHistory(finished: readonly number[]): void;
      clearTestInfo(): void;
      checkFirstDuplicateInfo(): void;
      /** What the tutorial teaches just now. */
      IsHeroLearnSkillGuide(): boolean;
      IsHeroUpgradeStarGuide(): boolean;
      IsHeroUpgradeLevelGuide(): boolean;
      /** Leads to where a task is done; `kind`: 1 main, 2 daily, 3 story or road, 4 weekly. */
      setTmpTaskGuideInfo(type: number, target: number, count: number, kind: number): void;
    };
  }
}
