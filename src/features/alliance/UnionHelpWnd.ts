// Calls for help: members heal, research and gather faster when others help them.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CLAIM } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { CMath } from '#core/runtime/CMath';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { GHelp, type GHelpData } from '#protocol/index';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { type UI_UnionHelpCell, UI_UnionHelpWnd } from '#ui/bindings/UnionRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const isOwn = ({ UId }: GHelpData): boolean => UId === App.P.getUserId();
const hasHelped = ({ Arr = [] }: GHelpData): boolean => Arr.includes(App.P.getUserId());

export class UnionHelpWnd extends UIWindow<UI_UnionHelpWnd> {
  static {
    this.register(UI_UnionHelpWnd, { title: 54182, is: ['membersOnly'] });
  }

  private showCalls!: ShowRows<GHelpData>;

  override onInit(): void {
    const { view } = this;
    this.captions({ helpBtn: 30142, noneTip: 23070 });
    view.helpList.setVirtual();
    this.showCalls = this.rowsOf(view.helpList, UnionHelpCell);
    this.refresh();
    UnionMgr.it().sendC2S_GangHelpList();
  }

  protected override regEvent(): void {
    this.listen(e.e33025, this.refresh);
    this.view.helpBtn.onClick(() => UnionMgr.it().sendC2S_GangSupplyHelp(''), this);
  }

  /** The player's own calls, and those of others with which he hasn't helped yet. */
  private refresh(): void {
    const { view } = this;
    const calls = App.F.getGangHelpList().filter((call) => isOwn(call) || !hasHelped(call));
    view.hasAny.isOn = calls.length > 0;
    view.helpBtn.enabled = calls.some((call) => !isOwn(call));
    this.showCalls(calls);
  }

  protected override onDestroyChildren(): void {
    CGame.dispatchEvent(e.e33017);
  }
}

const NEEDS = 30145;
const KINDS: { readonly [Kind in GHelp]?: TextKey } = {
  [GHelp.Hospital]: 52227,
  [GHelp.ArmEnhance]: 52228,
  [GHelp.Collection]: 52229,
};
const SAVES = 30143;
const FASTER = 53405;
const HELP = 30144;
const OVER = 30147;
const HELPED = 30146;
const WAITS = 'alliance.help.waits';

/** `Status` of a call. */
const enum Status {
  Open = 0,
  Ready = 1,
}
/** Pages of `ButtonColor`. */
const [GOLD, BLUE] = [1, 2];

const green = (text: string): string => `[color=#24653f]${text}[/color]`;

export class UnionHelpCell extends UIComponent<UI_UnionHelpCell> {
  private head!: ComPlayerHeadIcon;
  private call: GHelpData | null = null;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.userIcon));
  }

  protected override regEvent(): void {
    this.view.helpBtn.onClick(this.answer, this);
  }

  show(call: GHelpData): void {
    const { view } = this;
    this.call = call;
    const { Arr = [], Type, Secs, Text = '', UId } = call;
    this.viewName = `help_${UId}`;
    const most = Global.it().getFamilyHelpMax(Type);
    view.isSelf.isOn = isOwn(call);
    this.head.setIcon(getPlayerHeadUrl(call.Head));
    view.userNameLabel.text = call.Name;
    const kind = KINDS[Type];
    view.hitLabel1.text = LMgr.TN(NEEDS) + green(kind ? LMgr.TN(kind) : playerText(Text));
    view.helpNumLabel.text = `${Arr.length}/${most}`;
    Object.assign(view.helpProgress, { min: 0, max: most, value: Arr.length });
    const isGathering = Type === GHelp.Collection;
    const effect = isGathering ? CMath.getNumRoundString(Secs / 100) : CGame.time.formatSec(Secs);
    view.timeLabel.text = LMgr.Targs(isGathering ? FASTER : SAVES, green(String(effect)));
    this.showButton(call);
  }

  private showButton(call: GHelpData): void {
    const { helpBtn } = this.view;
    const { Status: status } = call;
    const waits = isOwn(call) && status === Status.Open;
    helpBtn.enabled = !waits && !hasHelped(call) && status <= Status.Ready;
    helpBtn.ButtonColor.selectedIndex = status === Status.Ready ? GOLD : BLUE;
    const text = hasHelped(call) ? HELPED : waits ? WAITS : (([HELP, CLAIM] as const)[status] ?? OVER);
    helpBtn.title = LMgr.TN(text);
  }

  private answer(): void {
    const { HId = '', Status: status } = this.call ?? {};
    if (status === Status.Open) UnionMgr.it().sendC2S_GangSupplyHelp(HId);
    if (status === Status.Ready) UnionMgr.it().sendC2S_GangRecHelp(HId);
  }
}
