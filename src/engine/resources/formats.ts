// The files of a resource root, as the content build writes them and the client reads them.

export type ResourceType = 'image' | 'sheet' | 'json' | 'text' | 'font' | 'sound' | 'bin';

export interface ResourceIndex {
  /** `keys`: names of resources, separated by commas. */
  groups: { name: string; keys: string }[];
  /** `subkeys`: names of a sheet's frames, separated by commas. */
  resources: { name: string; type: ResourceType; url: string; subkeys?: string }[];
}

/** A sheet: many pictures in one file beside it. */
export interface SheetFile {
  file: string;
  /** Pixels of the picture per pixel of a frame; 1 when absent. */
  density?: number;
  frames: Record<string, SheetFrame>;
}

export interface SheetFrame {
  x: number;
  y: number;
  w: number;
  h: number;
  /** Where the frame lies in the whole picture, whose empty borders were cut. */
  offX?: number;
  offY?: number;
  sourceW?: number;
  sourceH?: number;
}

/** A bitmap font, its glyphs in a picture beside it. */
export interface FontFile {
  file: string;
  /** Pixels of the picture per pixel of the text; 1 when absent. Only the glyphs' places in the picture count in these. */
  density?: number;
  size: number;
  lineHeight: number;
  glyphs: Record<
    string,
    { x: number; y: number; w: number; h: number; offX: number; offY: number; advance: number }
  >;
}
