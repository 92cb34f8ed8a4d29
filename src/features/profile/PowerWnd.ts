// The player's power: how far it reaches, where it comes from, and how he has fought.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Power } from '#protocol/index';
import { e } from '#types/events';
import { type UI_PowerIR, UI_PowerWnd } from '#ui/bindings/PowerRes';
import type { TextKey } from '#ui/bindings/texts';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { Change } from './RoleInfoSecondWnd';

const RANK = 40002;
const TOTAL = 40003;
const NEXT = 40004;

/**
 * Names in the tables below are checked against the fields of Power, so a misspelt one does not
 * compile.
 */
type Count = Exclude<keyof Power, 'MaxSum'>;
const SOURCES: readonly [text: TextKey, count: Count][] = [
  [40005, 'Build'],
  [40006, 'Arm'],
  [40007, 'Hero'],
  [40008, 'College'],
  [21222, 'ArmPart'],
  [21223, 'Castle'],
  [51422, 'GodBeast'],
];
const BATTLES: readonly [text: TextKey, count: Count][] = [
  [40009, 'ZWin'],
  [40010, 'ZLose'],
  [40011, 'JWin'],
  [40012, 'JLose'],
  [40013, 'FWin'],
  [40014, 'Odds'],
  [40015, 'Kill'],
  [40016, 'Loss'],
];

type Line = readonly [name: TextKey, value: string | number];

export class PowerIR extends UIComponent<UI_PowerIR> {
  show([name, value]: Line, index: number): void {
    // Rows 0, 2, 4 and so on get the background, which makes stripes.
    this.view.ShowBackground.isOn = index % 2 === 0;
    this.view.nameLabel.text = LMgr.TN(name);
    this.view.valueLabel.text = value;
  }
}

export class PowerWnd extends UIWindow<UI_PowerWnd> {
  static {
    this.register(UI_PowerWnd, { title: 40001, coversMap: true });
  }

  private head!: ComPlayerHeadIcon;
  private lists: readonly ShowRows<Line>[] = [];

  override onInit(): void {
    const { view } = this;
    this.head = this.own(ComPlayerHeadIcon.on(view.headIcon));
    this.captions({ txtInfo_1: 23364, txtInfo_2: 23365, txtInfo_3: 23322, txtInfo_4: 23366 });
    this.captions({ btnEdit: 'profile.change' });
    // The order matters: updateInfo takes the lists apart by position as info, sources and
    // battles.
    this.lists = [view.infoList, view.powerList, view.statusList].map((list) =>
      this.rowsOf(list, PowerIR, (row, line: Line, index) => row.show(line, index)),
    );
    this.updateTop();
    this.updateInfo();
  }

  protected override regEvent(): void {
    this.view.btnEdit.onClick(() => CGame.ui.showPanel('RoleInfoSecondWnd', Change.Name), this);
    // These two events touch only the picture, the name and the server; the figures wait for
    // e63005.
    for (const event of [e.e11002, e.e63004] as const) this.listen(event, this.updateTop);
    this.listen(e.e63005, this.updateInfo);
  }

  private updateTop(): void {
    const { view } = this;
    this.head.setIcon(App.P.getHeadUrl());
    view.nameLabel.text = App.P.getName();
    view.serverName.text = App.U.getServerName(App.U.getCurrentServerIdx());
  }

  /** Above the last rank there is nothing left to reach. */
  private updateInfo(): void {
    const power = App.P.getPowerData().getPower();
    // Until the power is there the lists stay unfilled, and e63005 calls this again.
    if (!power) return;
    const ranks = csvMgr.getCsvDataArray('Power') ?? [];
    // Both ends of a range belong to the rank. A sum that fits no range gets the last rank of the
    // table, and an empty table gives undefined, which the lines below turn into empty texts.
    const rank =
      ranks.find(({ Power: range }) => {
        const [least = 0, most = 0] = listCell<number>(range);
        return power.Sum >= least && power.Sum <= most;
      }) ?? ranks.at(-1);
    // The next rank starts one above the end of this one. In a range of 100 to 199 a sum of 150
    // gives 200. With a last rank ending at 999 and a sum of 1200, the 1000 found here is not
    // above the sum, and a dash is shown instead.
    const next = (listCell<number>(rank?.Power)[1] ?? 0) + 1;
    this.view.level.text = rank ? LMgr.Targs('power.rank', rank.Level) : '';
    // Odds is a percentage, so 45 is shown as 45%; the other counts go through as numbers.
    const count = ([text, name]: readonly [TextKey, Count]): Line => [
      text,
      name === 'Odds' ? `${power[name]}%` : power[name],
    ];
    // Must name the lists in the order in which onInit made them, or the lines land in the wrong
    // list.
    const [showInfo, showSources, showBattles] = this.lists;
    showInfo?.([
      [RANK, LMgr.TC(rank?.Name ?? '')],
      [TOTAL, power.Sum],
      [NEXT, next > power.Sum ? next : '—'],
    ]);
    showSources?.(SOURCES.map(count));
    showBattles?.(BATTLES.map(count));
  }
}
