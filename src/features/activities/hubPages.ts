// The pages of the activity hub. Each registers itself in its own file; the hub knows none of them by name.
import type { Entry } from '#data/activities/entries';
import { type Component, createView, type ViewClass } from '#kit/index';
import type { ActivityPage, ActivityTab } from '#types/activities';
import type { TextKey } from '#ui/bindings/texts';
import type { UIComponent } from '#ui/framework/UIComponent';

/** What the page shows: a running activity, or for tabs that are always there which of several events of the kind. */
export type Subject = Entry | number;

export interface HubPage<Shown extends Subject> extends UIComponent<Component> {
  /** The page comes into sight. `isChosen`: the player has just tapped its tab. */
  upData(shown: Shown, isChosen: boolean): void;
  /** Progress or news have come while it's open. Without it `upData` is called again. */
  upDataUI?(shown: Shown): void;
  /** The player goes to another tab. */
  leave?(): void;
}

export interface PageKind<Shown extends Subject> {
  /** On first sight: `() => TotalLoginCell.on(viewOf(UI_TotalLoginCell))`. */
  make(): HubPage<Shown>;
  /** Picture behind page and tabs. */
  backdrop?(shown: Shown): string;
  /** Picture of an advert in the frame. */
  advert?: string;
}

export interface FixedKind extends PageKind<number> {
  title: TextKey;
  /** Without it the tab is always there. */
  isOpen?(): boolean;
  /** A tab for each: a war, say. */
  keys?(): readonly number[];
  /** Where it's another news than the main screen counts (`data/activities/fixedNews.ts`). */
  hasNews?(key: number): boolean;
}

export const activityPages = new Map<ActivityPage, PageKind<Entry>>();
export const fixedPages = new Map<ActivityTab, FixedKind>();

/** The page of running activities whose `UIMaxType` is one of `kinds`. */
export function activityPage(kinds: ActivityPage | readonly ActivityPage[], page: PageKind<Entry>): void {
  for (const kind of [kinds].flat()) activityPages.set(kind, page);
}

/** A page that has a tab without an activity that runs. */
export function fixedPage(tab: ActivityTab, page: FixedKind): void {
  fixedPages.set(tab, page);
}

/** A new view of the package that the hub stands on. */
export function viewOf<View extends Component>(view: ViewClass<View>): View {
  const made = createView(view);
  if (!made) throw new Error(`No view for a page of the hub: ${view.PACKAGE}/${view.COMPONENT}`);
  return made;
}
