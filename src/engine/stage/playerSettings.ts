// Reads what the page says of the game on its player element.
import type { ScaleMode } from './layout';

export interface PlayerSettings {
  entryClass: string;
  scaleMode: ScaleMode;
  frameRate: number;
  contentWidth: number;
  contentHeight: number;
  orientation: string;
}

export function readPlayerSettings({ dataset }: HTMLElement): PlayerSettings {
  return {
    entryClass: dataset.entryClass ?? 'Main',
    scaleMode: (dataset.scaleMode as ScaleMode | undefined) ?? 'showAll',
    frameRate: Number(dataset.frameRate ?? 60),
    contentWidth: Number(dataset.contentWidth ?? 750),
    contentHeight: Number(dataset.contentHeight ?? 1334),
    orientation: dataset.orientation ?? 'auto',
  };
}
