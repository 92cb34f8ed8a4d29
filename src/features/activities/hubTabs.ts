// The tabs of the events' window. Each page adds its own, in its file.
import type { Component } from '#kit/index';
import type { ActivityTab } from '#types/activities';
import type { UIComponent } from '#ui/framework/UIComponent';

export interface HubPage extends UIComponent<Component> {
  /** `key`: which of several events of the kind. */
  upData(key: number): void;
}

export interface HubTab {
  type: ActivityTab;
  title: number;
  /** One tab for each: a war, say. */
  keys(): readonly number[];
  hasNews?(key: number): boolean;
  make(): HubPage;
}

export const hubTabs: HubTab[] = [];
