// What lower layers ask of the tutorial.
import type { ChapterObj } from '#protocol/index';
import type { UnionTaskModel } from '#types/cdef/index';
import type { GuideKey } from '#types/guide';

declare module '../ports' {
  interface Ports {
    GuideManage: {
      // ---- how far the player is ----
      readonly isNewUser: boolean;
      /** The opening movie of a new player runs; whoever plays it says when it's over. */
      readonly IsGameInitMovie: boolean;
      isInitMovieComplete: boolean;
      /** He has tapped the picture with which everything begins. */
      isGuildBegin: boolean;
      isFirstTouchReplair: boolean;
      readonly isInSoftGuide: boolean;
      /** A tutorial of a single feature runs. */
      readonly isInFunGuide: boolean;
      /** The main tutorial no longer runs. */
      readonly isMainGuildEnd: boolean;
      /** No step runs that the player must follow. */
      readonly IsFreeStatue: boolean;

      // ---- what he may already do ----
      readonly isShowBuildButton: boolean;
      readonly isCanDrag: boolean;
      readonly isLockedDelete: boolean;
      readonly isShowUnlockMapTile: boolean;
      readonly isAtBuilding: boolean;
      readonly isCanUnlockTile: boolean;
      IsShowFirstRechageIcon(): boolean;
      /** Whether a mini game still has to explain itself: 1 cards, 2 magic balls. */
      IsNeedShowMiniGameHelp(game: number): boolean;
      SetMiniGameHelpFlag(game: number): void;
      /** What the tutorial teaches just now. */
      IsHeroLearnSkillGuide(): boolean;
      IsHeroUpgradeStarGuide(): boolean;
      IsHeroUpgradeLevelGuide(): boolean;

      // ---- a login ----
      initGuidInfo(): void;
      /** Full: the finished steps too. */
      cleanData(full?: boolean): void;
      updateGuidHistory(finished: readonly number[]): void;
      clearTestInfo(): void;
      checkFirstDuplicateInfo(): void;
      checkAndShowGuideInfo(): void;
      /** A map is ready: hints may come. */
      startHandCheck(): void;
      /** Everything of the city has loaded. */
      startExGuideCheck(): void;

      // ---- the step that is due ----
      showGuideInfo(): void;
      /** `forget`: the overlay waits for the next step. */
      hideGuideInfo(forget?: boolean): void;
      /** Engine time until which no step comes up. */
      restsUntil: number;
      /** The pointing hand follows what moves. */
      syncGuildInfo(): void;
      checkNextStep(isDone: boolean): boolean;
      /** The hand that points the way comes back later. */
      resetGuideHandTime(): void;

      // ---- guides that others begin ----
      /** Begins the lesson about new areas, if it waits. */
      checkUnlockMapGuide(): boolean;
      /** Looks for a lesson about a function that waits; `anyway`: also while windows are open. */
      checkSpaceGuideInfo(anyway?: boolean): boolean;
      showDesktopIconGuide(): boolean;
      /** They have opened; what there is to say of them is said when the player has time. */
      tellOfFeatures(ids: readonly number[]): void;
      /** Says something in passing, once. */
      checkSmallTip(node: GuideKey): void;
      /** Leads the player to a task: a main one, one of the day, of a team, the alliance, the story or the road. */
      showTaskGuide(id: number): void;
      showTaskDayGuide(id: number): void;
      showTeamTaskGuide(id: number): void;
      showUnionTaskGuide(model: UnionTaskModel, id: number): void;
      showGangProbeTaskGuide(id: number): void;
      showPlotTaskDayGuide(id: number): void;
      showRoadTaskGuide(id: number): void;
      /** To where a building grows, or a kind of building is put up. */
      showPlotOpenGuideInfo(buildId: number): void;
      showCreateBuildGuild(buildType: number): void;
      /** To the next area's battle, and first to what it takes to win it. */
      showWayToNextArea(): void;
      /** Whether his soldiers are a match for those who hold an area. */
      canWin(battle: ChapterObj): boolean;
      /** The window of tasks has opened. */
      checkPlotTaskFirstOpen(): void;
      /** Leads to where a task is done; `kind`: 1 main, 2 daily, 3 story or road, 4 weekly. */
      setTmpTaskGuideInfo(type: number, target: number, count: number, kind: number): void;
    };
  }
}
