// Icons of a table at an edge: makes them, shows those that the player has, and keeps their news and times.

import { CGame } from '#core/hub/CGame';
import type { Component, KitObject } from '#kit/index';
import { CMapData } from '#map/data/CMapData';
import { UIComponent } from '#ui/framework/UIComponent';
import type { EdgeIcon } from './EdgeIcon';
import { HudMenuIcon } from './HudMenuIcon';

const KEYLESS = [0] as const;
/** Pixels of the tray around its icons. */
const RIM = 14;
const SHADE = 0.6;

export abstract class EdgeMenu<
  V extends Component & { comView: Component; tray: KitObject },
> extends UIComponent<V> {
  protected abstract readonly rules: readonly EdgeIcon[];
  private readonly made = new Map<string, HudMenuIcon>();
  protected page = 0;
  /** Those beside the tray. */
  private alone: readonly KitObject[] = [];

  /** Where its icons lie over the map. */
  get parts(): readonly KitObject[] {
    return [this.view.tray, ...this.alone];
  }

  protected override onShowDone(): void {
    this.syncPage();
  }

  /** Once a second, and at once when something has changed that players wait for. */
  syncPage(page = this.page): void {
    this.page = page;
    const shown = this.rules.flatMap((rule) => this.shownOf(rule));
    for (const icon of this.made.values()) icon.isVisible = shown.includes(icon);
    this.place(shown);
    this.spreadTray(shown.filter(({ isVisible }) => isVisible));
  }

  /**
   * The city's signs look like the icons and step back behind them; the world stays clear. One that begins a further column
   * stands beside the tray.
   */
  private spreadTray(icons: readonly HudMenuIcon[]): void {
    const { tray } = this.view;
    tray.visible = icons.length > 0;
    tray.alpha = CMapData.it().IsInWorldMap ? 0 : SHADE;
    let [left, right, bottom] = [0, 0, 0];
    const alone: KitObject[] = [];
    for (const { view } of icons) {
      const isAlone = view.x !== 0 && !icons.some((other) => other.view.x === view.x && other.view !== view);
      if (isAlone) {
        alone.push(view);
        continue;
      }
      left = Math.min(left, view.x);
      right = Math.max(right, view.x + view.width);
      bottom = Math.max(bottom, view.y + view.height);
    }
    this.alone = alone;
    tray.setXY(left - RIM, -RIM);
    tray.setSize(right - left + 2 * RIM, bottom + 2 * RIM);
  }

  private shownOf(rule: EdgeIcon): HudMenuIcon[] {
    if (!this.fits(rule)) return [];
    const keys = (rule.keys?.() ?? KEYLESS).filter((key) => rule.shown(key));
    return keys.map((key) => {
      const icon = this.iconOf(rule, key);
      icon.setTime(rule.ends?.(key) ?? 0);
      icon.setMenuFlag(Number(rule.news?.(key) ?? 0));
      return icon;
    });
  }

  protected fits(_rule: EdgeIcon): boolean {
    return true;
  }

  protected abstract place(shown: readonly HudMenuIcon[]): void;

  protected decorate(_icon: HudMenuIcon): void {}

  private iconOf(rule: EdgeIcon, key: number): HudMenuIcon {
    const name = `${rule.type}.${key}`;
    const found = this.made.get(name);
    if (found) return found;
    const icon = this.own(HudMenuIcon.make(rule.type, key));
    icon.addToParent(this.view.comView);
    icon.view.onClick(() => this.open(rule, key), this);
    this.decorate(icon);
    this.made.set(name, icon);
    return icon;
  }

  private open(rule: EdgeIcon, key: number): void {
    if (rule.open) rule.open(key);
    else if (rule.window) CGame.ui.showPanelByName(rule.window, rule.args?.(key));
  }
}
