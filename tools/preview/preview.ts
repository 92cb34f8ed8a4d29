// Shows any component of any package, in every page, language and direction. Developers look at their layouts here.

import { CGame } from '#core/hub/CGame';
import { AFTools, resources, stage, startEngine } from '#engine/index';
import { type Component, packages, root } from '#kit/index';
import '#ui/bindings/index';
import { Board } from './gallery/Board';
import { boards, GALLERY } from './gallery/index';
import { startGame } from './gallery/start';
import { showPanel } from './panel';
import { fromQuery, type Preview } from './request';
import { fillWithSamples } from './sample';
import { textsOf } from './texts';

declare global {
  interface Window {
    /** Where the component lies on the page, as soon as it is drawn; for screenshots. Null if there is none. */
    previewArea?: { x: number; y: number; width: number; height: number } | null;
    /** Shows another board of the gallery without starting anew. */
    showBoard(name: string): Promise<void>;
  }
}

const ROOT = '/resource/';

/**
 * The order is strict: engine, indexes, package, game, and only then the view, which needs them
 * all.
 */
async function show(preview: Preview): Promise<void> {
  const [packageName = '', component = ''] = preview.name.split('/');
  const player = document.querySelector<HTMLElement>('#player') as HTMLElement;
  await startEngine(player, { preserveDrawing: true });
  AFTools.textRTL = preview.rightToLeft;
  const texts = textsOf(preview.language);
  // A key without a text is shown as it is, which makes gaps visible. A text that is present but
  // empty stays empty.
  packages.textSource = (key) => texts.get(key) ?? key;

  await index('default.res.json');
  await index('default_cfg.res.json');
  if (preview.rightToLeft) await index('language_ar.res.json');
  const isGallery = packageName === GALLERY;
  // The gallery is no package of its own, so CommonRes is loaded in its place.
  await load(isGallery ? 'CommonRes' : packageName);
  if (isGallery) await startGame(preview.language);

  // An unknown board gives null, and previewArea then becomes null as well.
  const view = isGallery ? (boards[component]?.() ?? null) : packages.create(packageName, component);
  showPanel(preview, view);
  if (view) await place(view, preview);
  else window.previewArea = null;
  // Assigned only after the first view is placed, so its presence tells a script that the start is
  // over. Language, direction and pages stay those of the first address.
  window.showBoard = async (name) => {
    // Open windows are closed first, while their layers still hang on the root; the next line
    // takes those away.
    CGame.ui.hideAllPanel(true);
    root.removeChildren();
    const board = boards[name]?.();
    if (board) await place(board, preview);
  };
}

const index = (file: string): Promise<boolean> =>
  new Promise((done) => resources.loadIndex(`${ROOT}${file}`, ROOT, done));

/** A package and those that it takes parts of. */
async function load(name: string): Promise<void> {
  for (const group of [name, 'CommonMore']) await new Promise((done) => resources.loadGroup(group, done));
  // Of the group's keys only bare package names count: 'BagRes' passes, a key such as
  // 'BagRes_atlas0' does not. Keys of CommonMore are loaded but not added here.
  for (const key of resources.groupKeys(name)) if (/^\w+Res$/.test(key)) packages.add(key);
}

async function place(view: Component, { pages, empty }: Preview): Promise<void> {
  root.attach(stage);
  root.addChild(view);
  // A board brings its own contents, so samples go only into bare components.
  if (view instanceof Board) view.onShown();
  else if (!empty) fillWithSamples(view);
  // Comes after the samples, which may switch the AwardType controller themselves; this way the
  // address has the last word. Names that the view lacks are skipped.
  for (const [name, page] of Object.entries(pages)) {
    const controller = view.getController(name);
    if (controller) controller.selectedIndex = page;
  }
  // Views with the size of a whole screen are stretched to the stage, all others centred: 200 ×
  // 100 on a stage of 750 × 1334 lands at 275, 617.
  const isScreen = view.width === 750 && view.height >= 1334;
  if (isScreen) view.setSize(stage.stageWidth, stage.stageHeight);
  else view.setXY((stage.stageWidth - view.width) / 2, (stage.stageHeight - view.height) / 2);
  await new Promise((done) => setTimeout(done, 300));
  const canvas = document.querySelector('canvas')?.getBoundingClientRect() ?? new DOMRect();
  // Turns stage units into page pixels. A canvas 375 wide for a stage of 750 gives 0.5, so a view
  // at x 275 starts 137.5 to the right of the canvas's edge.
  const scale = canvas.width / stage.stageWidth;
  window.previewArea = {
    x: canvas.x + view.x * scale,
    y: canvas.y + view.y * scale,
    width: view.width * scale,
    height: view.height * scale,
  };
}

// Read straight from the address because Preview has no field for it.
if (new URLSearchParams(location.search).has('bare')) document.body.classList.add('bare');
await show(fromQuery(location.search));
