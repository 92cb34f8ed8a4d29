// How a text looks: what runs without looks of their own take from their field.

export interface TextLook {
  /** Names of fonts, as in CSS; empty for the usual ones. */
  font: string;
  size: number;
  bold: boolean;
  color: number;
  /** Outline width. */
  stroke: number;
  strokeColor: number;
  /** The ground is light: light colours become ink. */
  onPaper?: boolean;
}

export const cssColor = (color: number): string => `#${color.toString(16).padStart(6, '0')}`;
