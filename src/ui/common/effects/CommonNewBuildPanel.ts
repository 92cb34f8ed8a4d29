// Presents a building that the player has for the first time. A tap anywhere goes on.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { FightData } from '#data/battle/FightData';
import { BuildType, MapObjType } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import { UI_CommonNewBuildDialog } from '#ui/bindings/CommonRes';
import { UIWindow } from '#ui/framework/UIWindow';

const NEW = 54686;
const GO_ON = 54685;
const NAME = 'CommonNewBuildPanel';
/** It waits itself until nothing else is open. */
const PATIENT = 'CommonFunOpenUnlockPanel';
/** They lie over it, also if they were there before. */
const FIRST = ['PlayerUpgradePanel', 'CommonGetRewardPanel'] as const;
/** Tiles; as large as that it's shown smaller. */
const LARGE = 9;
const SMALLER = 0.6;
/** Share of its picture's height at which a building stands: there it stays on its pedestal when it's shown smaller. */
const GROUND = 0.8;

const isCovered = (): boolean => FIRST.some((name) => CGame.ui.isVisible(name));

export class CommonNewBuildPanel extends UIWindow<UI_CommonNewBuildDialog> {
  static {
    this.register(UI_CommonNewBuildDialog, {
      name: 'CommonNewBuildPanel',
      closedBy: ['bgMask'],
      is: ['celebration', 'presentation'],
    });
  }

  /** A kind of map object, of which only buildings are shown, and its row. */
  override onInit(kind: MapObjType, id: number): void {
    const { view } = this;
    view.bgLoader1.url = 'bgView_1_png';
    view.bgLoader2.url = 'bgView_2_png';
    view.bgLoader3.url = 'bgView_3_png';
    this.captions({ txtTitle: NEW, desStr: GO_ON });
    view.visible = !FightData.it().isDuplicateModel && !isCovered();
    if (kind === MapObjType.Build) this.present(id);
    this.listen(e.e21001, this.onWindowShown);
    this.listen(e.e21002, this.onWindowClosed);
  }

  private present(id: number): void {
    const row = csvMgr.getDataById('Build', id);
    if (!row) return;
    const { txtName, txtDesc, imgBuild } = this.view;
    const about = csvMgr.getDataById('BuildDesc', row.Type)?.ShortDesc;
    txtName.text = LMgr.TC(row.Name);
    txtDesc.text = about ? LMgr.TC(about) : App.U.getBuildDescInfo(row);
    // The altar looks like one only from its next level on.
    const next = row.Type === BuildType.BeastAltar ? csvMgr.getDataById('Build', row.NextId) : null;
    imgBuild.url = ConstUI.getBuildResPath((next ?? row).MapResId);
    imgBuild.setPivot(0.5, GROUND);
    const isLarge = csvMgr.getDataById('MapRes', row.MapResId)?.Size === LARGE;
    imgBuild.setScale(isLarge ? SMALLER : 1, isLarge ? SMALLER : 1);
  }

  private onWindowShown(name: string): void {
    if (name !== NAME && name !== PATIENT && !CGame.ui.is(name, 'passing')) this.view.visible = false;
  }

  private onWindowClosed(): void {
    const waits = CGame.ui.isUnderOthers(NAME) && CGame.ui.getTopPanelName() !== PATIENT;
    if (this.view.visible || waits || isCovered()) return;
    this.view.visible = true;
    CGame.dispatchEvent(e.e21020, NAME);
  }

  /** The tutorial goes on. */
  protected override onDestroyChildren(): void {
    CGame.guild?.checkSpaceGuideInfo(true);
    const lesson = CGame.ui.getPanelByName('GuideWnd');
    if (lesson) lesson.visible = true;
  }
}
