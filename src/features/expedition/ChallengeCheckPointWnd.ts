// One checkpoint: who holds it, who beats them, and the way to the battle if it's the next one.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { ExpeditionCfgData } from '#data/expedition/checkpoints';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { getSortAwardList } from '#data/items/awards';
import { TaskPlotData } from '#data/tasks/TaskPlotData';
import { tell } from '#data/tell';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { UI_ChallengeCheckPointWnd } from '#ui/bindings/ExpeditionRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { ComKeZhiCell } from '#ui/common/rows/attributeRows';
import { UIWindow } from '#ui/framework/UIWindow';
import { LineUpOf } from './lineUps';
import { checkpointName } from './places';

const LABELS = { desStr_0: 52509, desStr_1: 52504, desStr_2: 52510, desStr_3: 52578 } as const;
const BUTTONS = { challengeBtn: 52511, checkAttrBtn: 52512 } as const;
const CITY_TOO_SMALL = 52624;
const STORY_FIRST = 52625;
const NOBODY_IN_CAMP = 52574;
const LOOK = { name: true, amount: true } as const;

/**
 * Heroes and soldiers are drawn by different methods of the icon. Each entry becomes a function
 * that draws itself, so one list can hold both kinds.
 */
type Guard = (icon: CAwardIcon) => void;

/**
 * Opening looks up the checkpoint once and draws everything from it; the taps on both buttons use
 * that same stored entry. Without data the title and description stay empty, `show` is skipped and
 * neither button leads anywhere.
 */
export class ChallengeCheckPointWnd extends UIWindow<UI_ChallengeCheckPointWnd> {
  static {
    this.register(UI_ChallengeCheckPointWnd);
  }

  private chapter = 1;
  private stage = 1;
  private checkpoint: ExpeditionCfgData | null = null;

  override onInit(chapter = 1, stage = 1): void {
    this.chapter = chapter;
    this.stage = stage;
    this.checkpoint = ExpeditionData.it().getCheckPointData(chapter)?.cfgData[stage] ?? null;
    const { view, checkpoint } = this;
    const title = checkpoint ? checkpointName(checkpoint.expeditionCfg) : '';
    this.frame.setTitle(title);
    this.captions({ ...LABELS, ...BUTTONS });
    view.contentStr.text = LMgr.TC(checkpoint?.expeditionCfg.Desc ?? '');
    // Set once when the window opens. `challenge` therefore asks `isNext` again, since the
    // progress may have moved on in the meantime.
    view.challengeBtn.enabled = this.isNext;
    if (checkpoint) this.show(checkpoint);
    else console.warn('远征关卡数据异常');
  }

  protected override regEvent(): void {
    const { challengeBtn, checkAttrBtn } = this.view;
    challengeBtn.onClick(this.challenge, this);
    checkAttrBtn.onClick(() => {
      if (this.checkpoint)
        CGame.ui.showPanel('ExpeditionCheckFightInfoWnd', LineUpOf.checkType_cfg, this.checkpoint);
    }, this);
  }

  /**
   * Once `isMax` is set, no checkpoint counts as next, even if chapter and stage still match the
   * stored position.
   */
  private get isNext(): boolean {
    const { curFightChapterId, curFightCheckPointId, isMax } = ExpeditionData.it().getCurFightData();
    return !isMax && curFightChapterId === this.chapter && curFightCheckPointId === this.stage;
  }

  private show({ sortFirstAward, monsterHeroData }: ExpeditionCfgData): void {
    const { view } = this;
    this.rowsOf(view.awardList, CAwardIcon, null, LOOK)(getSortAwardList(sortFirstAward));
    // Entries with a hero id of 0 or less are dropped, so they leave no blank icon in the list.
    const heroes = (monsterHeroData?.sortHeroData ?? [])
      .filter(({ heroId }) => heroId > 0)
      .map(
        ({ heroId, heroLv, heroStar }): Guard =>
          (icon) =>
            icon.setHeroInfo(heroId, false, heroLv, heroStar),
      );
    const troops = monsterHeroData?.sortArms ?? [];
    const soldiers = troops.map(
      ([id = 0, count = 0]): Guard =>
        (icon) =>
          icon.setArmyInfo(id, count),
    );
    this.rowsOf(
      view.heroList,
      CAwardIcon,
      (icon, guard: Guard) => guard(icon),
      LOOK,
    )([...heroes, ...soldiers]);
    // Only the first troop decides the kind shown in the two cells. Without troops the id falls
    // back to 0, `kind` stays undefined and both cells are hidden.
    const [first = 0] = troops[0] ?? [];
    const kind = first > 0 ? csvMgr.getDataById('Arms', first)?.Type : undefined;
    const cells = [view.keZhiCell_0, view.keZhiCell_1];
    for (const [i, cell] of cells.entries()) {
      cell.visible = kind !== undefined;
      // The two cells differ just in the flag: the first asks with true, the second with false.
      if (kind !== undefined) this.own(ComKeZhiCell.on(cell)).upData(App.U.armyKeZhiData_2(kind, i === 0));
    }
  }

  /**
   * The conditions are tested in a fixed order: city level, story, then soldiers in the camp. The
   * first one that fails gives its message and ends the attempt, so the player hears of one
   * obstacle at a time.
   */
  private challenge(): void {
    if (!this.isNext || !this.checkpoint) return;
    // An empty list asks for nothing: the level becomes 0 and the story check is skipped. For [5,
    // 3] a city of level 4 is turned away, one of level 5 goes on to the check of story chapter 3.
    const [level = 0, story] = this.checkpoint.limitData;
    if (level > App.P.getMainCityLev()) {
      tell(CITY_TOO_SMALL, level);
      return;
    }
    const unfinished = story === undefined ? null : unfinishedStory(story);
    if (unfinished) tell(STORY_FIRST, unfinished);
    else if ((App.P.getExpedition()?.ArmNum ?? 0) <= 0) tell(NOBODY_IN_CAMP);
    else CGame.ui.showPanel('FightNewPlanWnd', ConstFightOpenType.TYPE_22_Expedition, this.checkpoint);
  }
}

/** The chapter of the story that must be over first, if one must. */
function unfinishedStory(needed: number): string | null {
  const current = App.P.getPlot();
  // A needed chapter equal to the current one still counts as unfinished: for 3, the check lets
  // the player through from chapter 4 on. A chapter without task data never blocks.
  if (needed < current || !TaskPlotData.it().getZJTaskData(needed)) return null;
  const end = TaskPlotData.it().getZJTaskData(current)?.zjServerTaskData;
  const row = end && csvMgr.getCsvData('TaskPlot')?.[end.Id];
  return row ? LMgr.TC(row.ZJName) : null;
}
