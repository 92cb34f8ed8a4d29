// Stands in for a window whose script is still on its way: it counts as open, and can be hidden and closed.
import { CGame } from '#core/hub/CGame';
import { classOf, nameOf } from '#core/registry';
import { offerNewPage } from '#core/start/newPage';
import { Component } from '#kit/index';
import { lateScript } from './lateScript';
import { UIWindow } from './UIWindow';
import type { WindowForm } from './WindowForm';

/** What is known of a window before its class is there. */
interface Announced extends Pick<WindowForm, 'layer' | 'coversMap' | 'is'> {
  name: string;
  packageName: string;
}

export interface Feature {
  windows: readonly Announced[];
  load(): Promise<unknown>;
}

type Late = Pick<Feature, 'load'> & Pick<Announced, 'packageName'>;

const late = new Map<string, Late>();
/** Windows whose script couldn't be had. */
const missed = new Set<string>();

/** How a window comes whose script wasn't there from the start. */
export const lateOf = (name: string): Late | null => late.get(name) ?? null;

/** Makes a feature's names known before its classes are there. */
export function announce({ windows, load }: Feature): void {
  for (const { packageName, ...form } of windows) {
    if (classOf(form.name)) continue;
    const view = Object.assign(class extends Component {}, { URL: '', PACKAGE: packageName, COMPONENT: '' });
    class StandIn extends LateWindow {}
    StandIn.register(view, form);
    late.set(form.name, { packageName, load: () => lateScript(load) });
  }
}

export class LateWindow extends UIWindow {
  /** What it was opened with, and what it was to show since. */
  private readonly shows: (readonly unknown[])[] = [];

  /** The package comes at the same time as the script. */
  override createWnd(args: readonly unknown[]): void {
    this.shows.push(args);
    this.hold.take();
    this.hold.load(() => {});
    const script = lateOf(nameOf(this))?.load() ?? Promise.reject();
    void script.then(
      () => this.giveWay(),
      (error) => {
        console.warn(error);
        this.tellMissing();
      },
    );
  }

  /** To the window itself. */
  private giveWay(): void {
    if (this.isClosed) return;
    const WindowClass = CGame.ui.getUINameClass(nameOf(this));
    if (!WindowClass || WindowClass === this.constructor) {
      this.tellMissing();
      return;
    }
    const [args = [], ...later] = this.shows;
    const window = CGame.ui.replace(this, WindowClass, args);
    for (const shown of later) window?.reShow(shown);
    this.hold.drop();
  }

  protected override tellMissing(): void {
    if (this.isClosed) return;
    const name = nameOf(this);
    if (missed.has(name)) void offerNewPage();
    missed.add(name);
    super.tellMissing();
  }

  override reShow(args?: readonly unknown[]): void {
    if (args) this.shows.push(args);
  }
}
