// The controls beside the preview. Each change goes to a new address, so that every view can be linked.
import { resources } from '#engine/index';
import { type Component, Controller, type PackageDescription } from '#kit/index';
import { boards, GALLERY } from './gallery/index';
import { ARABIC, LANGUAGES, type Preview, toQuery } from './request';

type Option = [value: string, text: string];

/**
 * Only the paths are used. Without `eager` the glob yields functions that load on demand, so no
 * binding is loaded here.
 */
const files = Object.keys(import.meta.glob('../../content/ui/*Res/*.ts'));
/**
 * The folder is the package: '../../content/ui/BagRes/X.ts' gives 'BagRes', and the Set drops the
 * repeats from its other files.
 */
const PACKAGES = [...new Set(files.map((path) => path.split('/').at(-2) ?? ''))].sort();

/**
 * Appends without clearing, so it is meant to run once for each load of the page. Without a #panel
 * element it does nothing.
 */
export function showPanel(preview: Preview, view: Component | null): void {
  const panel = document.querySelector('#panel');
  if (!panel) return;
  const [packageName = '', component = ''] = preview.name.split('/');
  const go = (change: Partial<Preview>): void => {
    // Setting the address loads the page anew. Nothing else has to be updated, as the next start
    // reads everything back with fromQuery.
    location.search = toQuery({ ...preview, ...change });
  };

  const components = resources.get<PackageDescription>(packageName)?.components ?? [];
  // Boards keep the order in which they are declared; components are sorted by name. `map` makes a
  // new array first, so sorting leaves the package's own list alone.
  const names =
    packageName === GALLERY
      ? Object.keys(boards)
      : components.map(({ name }) => name).sort((a, b) => a.localeCompare(b));
  const controllers = (view?.members() ?? []).filter(({ value }) => value instanceof Controller);

  // A new package or component clears the pages, because they belong to the controllers of the old
  // one. A new package also leaves the component empty: 'BagRes/'.
  panel.append(
    choice([GALLERY, ...PACKAGES].map(same), packageName, (name) => go({ name: `${name}/`, pages: {} })),
    choice(names.map(same), component, (name) => go({ name: `${packageName}/${name}`, pages: {} }), 24),
    labelled(
      'Language',
      choice(
        LANGUAGES.map((text, i): Option => [`${i}`, text]),
        `${preview.language}`,
        (language) => go({ language: Number(language), rightToLeft: Number(language) === ARABIC }),
      ),
    ),
    labelled(
      'Right to left',
      check(preview.rightToLeft, (rightToLeft) => go({ rightToLeft })),
    ),
    labelled(
      'Sample contents',
      check(!preview.empty, (filled) => go({ empty: !filled })),
    ),
    ...controllers.map(({ name, value }) => {
      // The page from the address goes first, since showPanel runs before `place` applies it and
      // selectedIndex still has the initial page.
      const { pageCount, selectedIndex } = value as Controller;
      const pages = Array.from({ length: pageCount }, (_, i): Option => [`${i}`, `${i}`]);
      const change = (page: string): void => go({ pages: { ...preview.pages, [name]: Number(page) } });
      return labelled(name, choice(pages, `${preview.pages[name] ?? selectedIndex}`, change));
    }),
  );
}

const same = (name: string): Option => [name, name];

/**
 * `new Option` is the browser's constructor, while `Option` in the signature is the type above. If
 * `chosen` matches nothing, a drop-down falls back to its first entry, but the long list of 24
 * lines marks none.
 */
function choice(options: Option[], chosen: string, change: (value: string) => void, size = 1): HTMLElement {
  const select = document.createElement('select');
  select.size = size;
  select.append(...options.map(([value, text]) => new Option(text, value, false, value === chosen)));
  select.onchange = () => change(select.value);
  return select;
}

function check(checked: boolean, change: (checked: boolean) => void): HTMLElement {
  const input = Object.assign(document.createElement('input'), { type: 'checkbox', checked });
  input.onchange = () => change(input.checked);
  return input;
}

/**
 * The control sits inside its label, so a click on the text reaches it without an id.
 */
function labelled(text: string, control: HTMLElement): HTMLElement {
  const label = document.createElement('label');
  label.append(text, control);
  return label;
}
