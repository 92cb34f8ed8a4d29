// Reads what the page says of the game on its player element.
import type { ScaleMode } from './layout';

export interface PlayerSettings {
  scaleMode: ScaleMode;
  frameRate: number;
  contentWidth: number;
  contentHeight: number;
}

export function readPlayerSettings({ dataset }: HTMLElement): PlayerSettings {
  return {
    scaleMode: (dataset.scaleMode as ScaleMode | undefined) ?? 'showAll',
    frameRate: Number(dataset.frameRate ?? 60),
    contentWidth: Number(dataset.contentWidth ?? 750),
    contentHeight: Number(dataset.contentHeight ?? 1334),
  };
}
