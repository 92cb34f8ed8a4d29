// Shortcuts to what is ready in the city; folded, they show the first and how many there are.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { isOpen } from '#data/progress/FunOpen';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import { BuildType } from '#protocol/index';
import { FunOpenType } from '#types/features';
import type { UI_HudJumpButtons, UI_JumpButton } from '#ui/bindings/HudRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIComponent } from '#ui/framework/UIComponent';
import type { WindowName } from '#ui/framework/UIWindow';

interface Shortcut {
  /** Page of the button's picture. */
  kind: number;
  name: TextKey;
  window: WindowName;
  args?: readonly unknown[];
  isReady(): boolean;
  before?(): void;
}

/** Ruins are of no use yet. */
const has = (building: BuildType): boolean =>
  CMapData.it().getBuildUnitByType(building, false, true) !== null;
const isPast = (time: number): boolean => CGame.time.getLastSec(time) <= 0;

const SHORTCUTS: readonly Shortcut[] = [
  {
    kind: 0,
    name: 23483,
    window: 'HeroPubWnd',
    args: [0],
    isReady: () =>
      isOpen(FunOpenType.TYPE_1003) &&
      isOpen(FunOpenType.TYPE_1020) &&
      App.P.getHeroData().getHeroPubFreeFlag(),
  },
  {
    kind: 1,
    name: 23484,
    window: 'HeroPubWnd',
    args: [1],
    isReady: () =>
      isOpen(FunOpenType.TYPE_1003) &&
      isOpen(FunOpenType.TYPE_1021) &&
      App.P.getHeroData().getSkillPubFreeFlag(),
  },
  {
    kind: 3,
    name: 23486,
    window: 'SupllyHallPanel',
    isReady: () => {
      const supply = App.P.getSupplyData();
      return has(BuildType.SupplyHall) && !!supply && isPast(supply.Time);
    },
  },
  {
    kind: 4,
    name: 23487,
    window: 'TaxHallWnd',
    isReady: () => has(BuildType.TaxHall) && App.P.getTaxTHit() < Global.it().getTaxFreeNum(),
  },
  {
    kind: 2,
    name: 23485,
    window: 'HospitalPanel',
    isReady: () => has(BuildType.Hospital) && CMapData.it().HasHospitalWoundedArmy(),
  },
  {
    kind: 5,
    name: 23488,
    window: 'MiningMainWnd',
    isReady: () => has(BuildType.Mine) && App.P.getMiningData().getMiningGameCount() > 0,
  },
  {
    kind: 6,
    name: 23489,
    window: 'TexCollectionPanel',
    isReady: () => has(BuildType.Harvester) && isPast(Number(App.P.getHarvesterEndTime()) || 0),
    before: () => {
      if (CMapData.it().getHarvesteMoney() > 0) MapMgr.it().sendHarvesterGetMoney();
    },
  },
];

const BUTTON = 60;
const MOST = 6;
const GAP = 10;

export class HudJumpButtons extends UIComponent<UI_HudJumpButtons> {
  static {
    register('HudJumpButtons', this);
  }

  private isFolded = true;
  private ready: readonly Shortcut[] = [];
  /** Where the buttons begin in languages that run from right to left. */
  private rightEdge = 0;

  override onInit(): void {
    const { lstMenu } = this.view;
    this.rightEdge = lstMenu.x + lstMenu.width;
    lstMenu.renderer = (index, row) => this.drawButton(index, row);
  }

  protected override regEvent(): void {
    this.view.btnHidden.onClick(this.fold, this);
    this.view.lstMenu.onRowClick((_, index) => this.open(index), this);
  }

  protected override onShowDone(): void {
    this.syncView();
  }

  private fold(): void {
    this.isFolded = !this.isFolded;
    this.syncView();
  }

  /** Each second. */
  syncView(): void {
    this.ready = SHORTCUTS.filter(({ isReady }) => isReady());
    const { view } = this;
    const count = this.ready.length;
    const shown = this.isFolded ? Math.min(1, count) : count;
    view.ViewCount.isOn = count > 0;
    view.btnHidden.Model.isOn = this.isFolded;
    view.ShowRedFlag.isOn = this.isFolded && count > 1;
    view.txtRedHotCount.text = count;
    view.lstMenu.width = BUTTON * Math.min(shown, MOST);
    view.lstMenu.itemCount = shown;
    this.arrange();
  }

  private arrange(): void {
    const { lstMenu, btnHidden, bgMask } = this.view;
    if (App.isRTFModel) lstMenu.x = this.rightEdge - lstMenu.width;
    btnHidden.x = App.isRTFModel ? lstMenu.x - btnHidden.width - GAP : lstMenu.x + lstMenu.width + GAP;
    bgMask.width = lstMenu.width + btnHidden.width + 3 * GAP;
    if (App.isRTFModel) bgMask.x = btnHidden.x - GAP;
  }

  private drawButton(index: number, row: UI_JumpButton): void {
    const shortcut = this.ready[index];
    if (!shortcut) return;
    row.Type.selectedIndex = shortcut.kind;
    row.title = LMgr.TN(shortcut.name);
  }

  private open(index: number): void {
    const shortcut = this.ready[index];
    if (!shortcut) return;
    shortcut.before?.();
    CGame.ui.showPanelByName(shortcut.window, shortcut.args);
  }
}
