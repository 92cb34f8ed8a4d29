import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { LoadAsync } from '#core/resources/LoadAsync';
import { BaseScene } from '#core/scenes/BaseScene';
import { LayerDefine } from '#core/scenes/LayerDefine';
import { SceneManager } from '#core/scenes/SceneManager';
import { journey } from '#core/start/journey';
import { useService } from '#data/testing';
import { resources, stage, stepFrame, stopClock } from '#engine/index';
import { Component, type KitObject, packages, root } from '#kit/index';
import { addPackage, clearStage, square } from '#kit/testing';
import { e } from '#types/events';
import { SceneConsts } from '#types/screens';
import { announce } from './LateWindow';
import { UIManage } from './UIManage';
import { UIWindow } from './UIWindow';

declare module './UIWindow' {
  interface Windows {
    AlphaWnd: AlphaWnd;
    BetaWnd: BetaWnd;
    BrokenWnd: BrokenWnd;
    ShyWnd: ShyWnd;
    FaultyWnd: FaultyWnd;
    FarWnd: AlphaWnd;
    LastingWnd: LastingWnd;
  }
}

class UI_AlphaWnd extends Component {
  declare bgMask: KitObject;
  static readonly URL = 'ui://TestRes/Alpha';
  static readonly PACKAGE = 'TestRes';
  static readonly COMPONENT = 'Alpha';
}

const log: string[] = [];

class AlphaWnd extends UIWindow<UI_AlphaWnd> {
  static {
    this.register(UI_AlphaWnd, { name: 'AlphaWnd', closedBy: ['bgMask'] });
  }

  override onInit(text = ''): void {
    log.push(`open ${text}`);
  }

  protected override onOpenedAgain(text = ''): void {
    log.push(`again ${text}`);
  }

  protected override onTopAgain(): void {
    log.push('on top');
  }

  protected override onDestroyChildren(): void {
    log.push('clean up');
  }
}

class BetaWnd extends AlphaWnd {
  static {
    register('BetaWnd', this);
  }
}

/** Finds nothing to show and closes at once. */
class ShyWnd extends AlphaWnd {
  static {
    register('ShyWnd', this);
  }

  override onInit(): void {
    this.hiddenSelf();
  }
}

class BrokenWnd extends AlphaWnd {
  static {
    register('BrokenWnd', this);
  }

  override readonly data = (null as unknown as { name: string }).name;
}

class FaultyWnd extends AlphaWnd {
  static {
    register('FaultyWnd', this);
  }

  override onInit(): void {
    throw new Error('broken window');
  }
}

class LastingWnd extends AlphaWnd {
  static {
    register('LastingWnd', this);
  }

  override get outlivesLine(): boolean {
    return true;
  }
}

register('ComNetErrorPanel', class extends AlphaWnd {});

const ui = UIManage.it();
const owner = {};
const run = (ms: number): void => {
  for (let passed = 0; passed < ms; passed += 25) stepFrame(25);
};

beforeEach(() => {
  stopClock();
  log.length = 0;
  packages.register(UI_AlphaWnd.URL, UI_AlphaWnd);
  addPackage({ Alpha: { children: [square({ name: 'bgMask' })] } });
  root.attach(stage);
  for (const layer of [LayerDefine.it().UIMain, LayerDefine.it().UINetTip]) root.addLayer(layer);
});

afterEach(() => {
  ui.hideAllPanel(true);
  CGame.event.clear(owner);
  run(1000);
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  clearStage();
  packages.remove('TestRes');
});

test('a window opens on its layer, is shown again with new arguments, and leaves nothing behind', () => {
  const window = ui.showPanel('AlphaWnd', 'one');
  expect(window?.parent).toBe(LayerDefine.it().UIMain);
  expect(ui.showPanel('AlphaWnd', 'two')).toBe(window);
  ui.showPanel('BetaWnd', 'three');
  expect(ui.getTopPanelName()).toBe('BetaWnd');
  run(1000);
  ui.hidePanel('BetaWnd');
  run(1000);
  expect(log).toEqual(['open one', 'again two', 'open three', 'on top', 'clean up']);
  expect(LayerDefine.it().UIMain.children).toEqual([window]);
});

test('a tap beside a window closes it where its form says so, each time that it opens', () => {
  for (const opened of ['once', 'again']) {
    const object = ui.showPanel('AlphaWnd', opened)?.view.bgMask as KitObject;
    run(1000);
    object.takeClick({ stageX: 50, stageY: 50, object });
    expect(ui.isVisible('AlphaWnd')).toBe(false);
    run(1000);
  }
  expect(log).toEqual(['open once', 'clean up', 'open again', 'clean up']);
});

test('opened again while it closes: the old one is finished before the new one begins', () => {
  const old = ui.showPanel('AlphaWnd', 'old');
  run(1000);
  ui.hidePanel('AlphaWnd');
  run(100);
  const next = ui.showPanel('AlphaWnd', 'new');
  run(1000);
  expect(next).not.toBe(old);
  expect(log).toEqual(['open old', 'clean up', 'open new']);
  expect(next?.touchChildren).toBe(true);
  expect(LayerDefine.it().UIMain.children).toEqual([next]);
});

test('closing during the opening film ends that film; the window swallows taps during both', () => {
  const events: number[] = [];
  for (const id of [e.e21020, e.e21002]) CGame.event.on(id, () => events.push(id), owner);
  const window = ui.showPanel('AlphaWnd');
  const { displayObject } = window as AlphaWnd;
  const swallows = (): boolean => displayObject.hitTest(50, 50) === displayObject;
  run(100);
  expect(swallows()).toBe(true);
  ui.hidePanel('AlphaWnd');
  expect(swallows()).toBe(true);
  run(1000);
  expect(events).toEqual([e.e21002]);
});

test('what runs in a window goes on after the way back, over the main screen, and ends with the game', () => {
  const { UIMain } = LayerDefine.it();
  class Scene extends BaseScene {
    override onEnter(): void {
      super.onEnter();
      this.addLayer(UIMain);
      ui.hideAllPanel();
    }
  }
  for (const id of [SceneConsts.City, SceneConsts.Login]) SceneManager.it().register(id, new Scene());
  const enter = (scene: SceneConsts) => SceneManager.it().runScene(scene, false, false);
  enter(SceneConsts.City);
  const lasting = ui.showPanel('LastingWnd');
  ui.showPanel('BetaWnd');
  run(1000);
  enter(SceneConsts.City);
  const main = ui.showPanel('AlphaWnd');
  ui.bringBack();
  expect([ui.isVisible('BetaWnd'), ui.getTopPanelName()]).toEqual([false, 'LastingWnd']);
  expect(UIMain.children).toEqual([main, lasting]);
  enter(SceneConsts.Login);
  expect(ui.isVisible('LastingWnd')).toBe(false);
});

test('a window that closes itself while it is made doesn’t stay', () => {
  ui.showPanel('ShyWnd');
  expect(ui.isVisible('ShyWnd')).toBe(false);
  run(1000);
  expect(LayerDefine.it().UIMain.children).toEqual([]);
  ui.showPanel('ShyWnd');
  expect(ui.getTopPanelName()).toBe('');
});

test('a window that fails to start goes, and takes nothing else down', () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  ui.showPanel('AlphaWnd');
  ui.showPanel('FaultyWnd');
  expect(ui.showPanel('BrokenWnd')).toBeNull();
  expect(told).toHaveBeenCalledTimes(2);
  expect(ui.getTopPanelName()).toBe('AlphaWnd');
  run(1000);
  expect(LayerDefine.it().UIMain.children).toHaveLength(1);
});

test('windows whose package comes late, never, or after they have closed', () => {
  packages.remove('TestRes');
  resources.release('TestRes');
  vi.spyOn(resources, 'groupKeys').mockReturnValue(['TestRes']);
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const arrivals: (() => void)[] = [];
  vi.spyOn(resources, 'loadGroup').mockImplementation((_, done) => void arrivals.push(() => done([])));

  ui.showPanel('AlphaWnd', 'late');
  ui.showPanel('AlphaWnd', 'later');
  ui.showPanel('BetaWnd', 'closed before');
  ui.hidePanel('BetaWnd');
  ui.reSize(700, 1300);
  expect(log).toEqual([]);
  const told = vi.fn();
  useService('CommonTip', { showLabelTip: told });
  arrivals.shift()?.();
  expect(told, 'the player is told').toHaveBeenCalledOnce();
  expect(ui.isVisible('AlphaWnd')).toBe(false);
  expect(LayerDefine.it().UIMain.children).toEqual([]);

  ui.showPanel('AlphaWnd', 'late');
  ui.showPanel('AlphaWnd', 'later');
  ui.showPanel('AlphaWnd', 'last');
  ui.showPanel('ShyWnd');
  addPackage({ Alpha: { children: [square({ name: 'bgMask' })] } });
  for (const arrive of arrivals) arrive();
  run(1000);
  expect(log).toEqual(['open late', 'again later', 'again last', 'on top', 'clean up']);
  expect(LayerDefine.it().UIMain.children).toHaveLength(1);
});

/** Windows whose script comes when the test says so, or can't be had. */
function announceFar(name: string) {
  const script = { asked: 0, come: () => {}, fail: () => {} };
  const load = (): Promise<unknown> => {
    script.asked++;
    return new Promise<void>((done, refuse) => {
      script.come = () => {
        register(name, class extends AlphaWnd {});
        done();
      };
      script.fail = () => refuse(new Error('no line'));
    });
  };
  announce({ windows: [{ name, packageName: 'TestRes' }], load });
  return script;
}
/** For what follows from a promise. */
const settled = (): Promise<void> => new Promise((done) => setTimeout(done));

test('what a battle hides stays hidden when the window above it closes', () => {
  const covered = ui.showPanel('AlphaWnd');
  ui.showPanel('BetaWnd');
  ui.setPanelVisible('AlphaWnd', false);
  ui.setFullPanelVisible(false);
  expect(ui.isLockedVisiblePanel('AlphaWnd')).toBe(true);
  ui.setFullPanelVisible(true);
  expect(covered?.visible).toBe(true);
});

test('a window whose script is on its way counts as open, and comes where it was opened', async () => {
  const script = announceFar('FarWnd');
  const full = vi.spyOn(ui, 'tellClosed');
  expect(ui.getUINameClass('FarWnd'), 'known from the start').not.toBeNull();
  expect(ui.showPanel('FarWnd', 'one')).toBeNull();
  ui.showPanel('FarWnd', 'two');
  expect([ui.isVisible('FarWnd'), ui.hasPanelOpen(), ui.getTopPanelName()]).toEqual([true, true, 'FarWnd']);
  const above = ui.showPanel('BetaWnd', 'above');
  ui.setPanelVisible('FarWnd', false);
  script.come();
  await settled();
  const window = ui.getPanel('FarWnd');
  expect(LayerDefine.it().UIMain.children).toEqual([window, above]);
  expect([window?.visible, ui.getTopPanelName()]).toEqual([false, 'BetaWnd']);
  expect(log).toEqual(['open above', 'open one', 'again two']);
  expect(full).not.toHaveBeenCalled();
  expect(ui.showPanel('FarWnd', 'three')).toBe(window);
  expect(script.asked).toBe(1);
});

test('where a window lies and what it is are known before its script has come', () => {
  const form = { layer: 'UINetTip', coversMap: true, is: ['background', 'membersOnly'] } as const;
  announce({
    windows: [{ name: 'WideWnd', packageName: 'TestRes', ...form }],
    load: () => new Promise(() => {}),
  });
  ui.showPanelByName('WideWnd');
  expect(ui.getFullScreenWnd()).toEqual(['WideWnd']);
  expect(LayerDefine.it().UINetTip.children).toEqual([ui.getPanelByName('WideWnd')]);
  expect([ui.hasPanelOpen(), ui.openOf('celebration')]).toEqual([false, []]);
  ui.hideAllOf('membersOnly');
  expect(ui.getPanelByName('WideWnd')).toBeNull();
});

test('a window that is closed before its script has come stays closed', async () => {
  const script = announceFar('LeftWnd');
  ui.showPanelByName('LeftWnd');
  ui.hidePanelByName('LeftWnd');
  script.come();
  await settled();
  expect([ui.getTopPanelName(), log]).toEqual(['', []]);
  ui.showPanelByName('LeftWnd', ['anew']);
  expect(log).toEqual(['open anew']);
});

test('a window whose script can’t be had says so, asks again at the next tap, and then offers a new page', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.stubGlobal('location', { href: 'http://game/' });
  vi.stubGlobal('fetch', async () => ({ ok: true }));
  const [told, asked] = [vi.fn(), vi.fn()];
  useService('CommonTip', { showLabelTip: told, ask: asked });
  const script = announceFar('LostWnd');
  for (const times of [1, 2]) {
    ui.showPanelByName('LostWnd');
    script.fail();
    await settled();
    expect([told.mock.calls.length, asked.mock.calls.length]).toEqual([times, times - 1]);
    expect(ui.getTopPanelName()).toBe('');
  }
  ui.showPanelByName('LostWnd', ['at last']);
  script.come();
  await settled();
  expect([script.asked, log]).toEqual([3, ['open at last']]);
});

test('a network error waits for its answer whatever closes', () => {
  ui.showPanel('AlphaWnd');
  const error = ui.showPanel('ComNetErrorPanel', 'lost', () => {});
  ui.hideAllPanel(true);
  expect(ui.getTopPanel()).toBe(error);
  ui.hidePanelByName('ComNetErrorPanel', true);
  expect(ui.getTopPanel()).toBeNull();
});

test('a window that closes with all others opens nothing in answer to them', () => {
  class WaitingWnd extends AlphaWnd {
    override onInit(): void {
      this.listen(e.e21002, (name) => name === 'BetaWnd' && ui.showPanel('BetaWnd', 'next'));
    }
  }
  register('WaitingWnd', WaitingWnd);
  ui.showPanelByName('WaitingWnd');
  ui.showPanel('BetaWnd');
  ui.hidePanelByName('BetaWnd', true);
  expect(ui.getTopPanelName()).toBe('BetaWnd');
  ui.hideAllPanel();
  expect(ui.getTopPanel()).toBeNull();
});

test('a closed window gives back all files that it held', () => {
  vi.spyOn(resources, 'groupKeys').mockReturnValue(['TestRes', 'TestRes_atlas0']);
  const taken = vi.spyOn(LoadAsync.it(), 'addResReference').mockImplementation(() => {});
  const given = vi.spyOn(LoadAsync.it(), 'delResReference').mockReturnValue(true);
  ui.showPanel('AlphaWnd');
  ui.hidePanel('AlphaWnd');
  run(1000);
  expect([taken.mock.calls.length, given.mock.calls.length]).toEqual([2, 2]);
});

test('the cover stays while the player is brought back into the game', () => {
  class Cover extends Component {
    createWnd(): void {}
    show(): void {}
    hidden(): void {
      this.removeFromParent();
    }
  }
  register('CommonDelayPanel', Cover);
  CGame.initCommonRes = true;
  const returning = vi.spyOn(journey, 'isReturning', 'get').mockReturnValue(true);
  ui.showDelayPanel();
  ui.hiddenDelayPanel();
  expect(ui.isCovered).toBe(true);
  returning.mockReturnValue(false);
  ui.hiddenDelayPanel();
  expect(ui.isCovered).toBe(false);
});
