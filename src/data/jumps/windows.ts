// Ways to a window: those of the alliance depend on the alliance that the player is in.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { JumpKind } from '#types/jumps';
import { type Jump, openOnly } from './jump';

const JOIN = 'CreateAndJoinUnionWnd';
const HUB = 'UnionMainWnd';

/** Alliances that the system leads have less than those of players: these ways end at their hub. */
const NOT_IN_SYSTEM_ALLIANCES = ['UnionScienceWnd', 'HuntingMainWnd', 'UnionBuildWnd'];

type Arguments = (jump: Jump) => readonly unknown[];
const none: Arguments = () => [];
const first: Arguments = ({ needData }) => [needData[0]];

/** Page of the alliance's treasures: those that wait to be dug out. */
const TO_DIG = 1;

/** Windows of the alliance, by the kind of way, with what they are opened with. */
const ALLIANCE: { readonly [Kind in JumpKind]?: Readonly<Record<string, Arguments>> } = {
  [JumpKind.Window]: {
    [HUB]: () => [0],
    UnionScienceWnd: none,
    UnionHelpWnd: none,
    HuntingMainWnd: none,
    UnionBuildWnd: first,
    UnionWishWnd: first,
    UnionShopWnd: none,
    TeamTreasureListWnd: () => [TO_DIG],
  },
  [JumpKind.WindowWithArgument]: { UnionBuildWnd: first, UnionWishWnd: first, UnionGiftWnd: first },
};

export function openNamed(jump: Jump): void {
  const [name] = jump.ui;
  const kind: JumpKind = jump.cfg.HandleType;
  const alliance = ALLIANCE[kind]?.[name];
  if (alliance) openOfAlliance(name, alliance(jump));
  else openOnly(name, kind === JumpKind.Window ? [] : first(jump));
}

function openOfAlliance(name: string, args: readonly unknown[]): void {
  if (!App.F.getHasFamily()) openOnly(JOIN, [0]);
  else if (NOT_IN_SYSTEM_ALLIANCES.includes(name) && App.P.getIsSystemFamily()) openOnly(HUB, [0]);
  else openOnly(name, args);
}

/** Groups of activities on the main screen. */
const GROUPS = [0, 1, 2];

/** Nothing happens while no activity of that kind runs. */
export function openActivity({ ui: [name], needData: [group = -1, kind, part] }: Jump): void {
  const activity = (service('ActivityData')?.getMainBtnTypeAcData(group) ?? []).find(
    ({ cfg }) => cfg.UIMaxType === Number(kind) && cfg.UIMinType === Number(part),
  );
  if (!activity) return;
  if (GROUPS.includes(Number(group))) openOnly(name, [null, activity.cfg]);
  else CGame.ui.hideAllPanel();
}

export function openTab({ ui: [name], needData: [group = -1, tab] }: Jump): void {
  if (GROUPS.includes(Number(group))) openOnly(name, [tab]);
  else CGame.ui.hideAllPanel();
}
