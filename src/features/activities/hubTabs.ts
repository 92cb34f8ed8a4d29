// The tabs of the events' window. A new event brings its page and a row here.
import type { Component } from '#kit/index';
import { wars } from '#map/data/wars';
import { ActivityTab } from '#types/activities';
import type { UIComponent } from '#ui/framework/UIComponent';
import { CSScuffleActivityCell } from './CSScuffleActivityCell';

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

export const hubTabs: readonly HubTab[] = [
  {
    type: ActivityTab.CS_Scuffle,
    title: 21634,
    keys: () => wars.getScuffleBattleActivityList().map(({ Base }) => Number(Base?.CId)),
    hasNews: (war) => wars.getActivityRedFlag(wars.getCSActivityInfoByID(war)),
    make: () => CSScuffleActivityCell.make(),
  },
];
