// Notices windows that are opened in vain: one that is open already and goes on showing something else, and one that comes
// to lie beneath the window in which the player has asked for it.
import { CGame } from '#core/hub/CGame';
import { nameOf } from '#core/registry';
import { LayerDefine } from '#core/scenes/LayerDefine';
import { delay, stage, touchDone } from '#engine/index';
import { type Component, root } from '#kit/index';
import { ownersOf } from '#kit/touched';
import { LateWindow } from '#ui/framework/LateWindow';
import { UIManage } from '#ui/framework/UIManage';
import { UIWindow } from '#ui/framework/UIWindow';

/** ms after which one that gives way has begun to close. */
const PATIENCE = 400;

const vain: string[] = [];

/** Those since the last question. */
export const vainOpenings = (): string[] => vain.splice(0);

/** What each was opened with last, by name: a script that comes late brings another window. */
const given = new Map<string, readonly unknown[]>();

export const openedWith = (name: string): readonly unknown[] => given.get(name) ?? [];

const takesNew = (window: UIWindow): boolean =>
  window instanceof LateWindow || window['onOpenedAgain'] !== UIWindow.prototype['onOpenedAgain'];

const isOther = (name: string, args: readonly unknown[] = []): boolean =>
  args.some((arg, place) => arg !== given.get(name)?.[place]);

/** What lies higher, such as the tutorial, is meant to lie over everything. */
const depthOf = ({ parent }: UIWindow): number => {
  const { UIMain, TweenLayer, UITips } = LayerDefine.it();
  const layers: (Component | null)[] = [UIMain, TweenLayer, UITips];
  return layers.indexOf(parent);
};

/** The window that takes taps in the middle of the screen. */
function topmost(): UIWindow | undefined {
  const hit = stage.hitTest(CGame.stageWidth / 2, CGame.stageHeight / 2);
  return hit ? ownersOf(hit).find((owner) => owner instanceof UIWindow) : undefined;
}

function lookAbove(name: string, others: ReadonlySet<UIWindow>): void {
  const opened = ui.getPanelByName(name);
  // On a busy machine it's still loading: who gives way doesn't know of it yet.
  if (opened && !opened.isInited) delay(PATIENCE, () => lookAbove(name, others));
  else if (opened?.visible) {
    const top = topmost();
    const isOpen = top && ui.getPanelByName(nameOf(top)) === top;
    if (isOpen && others.has(top) && depthOf(top) > depthOf(opened))
      vain.push(`${name} has opened beneath ${top.viewName}`);
  }
}

/** A button's own work is being done. */
let isTapped = false;
root.reports.on('buttonClick', () => {
  isTapped = true;
});
touchDone.add(() => {
  isTapped = false;
});

const ui = UIManage.it();
const open = ui['openWindow'].bind(ui);

ui['openWindow'] = (name, args) => {
  const before = ui.getPanelByName(name);
  const others = new Set(ui['open'].values());
  const window = open(name, args);
  if (before && before === window && !takesNew(before) && isOther(name, args))
    vain.push(`${name} is open, and doesn't take what it's opened with again`);
  else if (window) given.set(name, args ?? []);
  // News may go on in that moment, but nobody has asked for them.
  if (isTapped && !ui.is(name, 'passing')) delay(PATIENCE, () => lookAbove(name, others));
  return window;
};
