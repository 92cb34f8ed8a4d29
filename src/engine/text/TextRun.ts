// A piece of text with looks of its own; what is absent comes from the field.

export interface TextRun {
  text: string;
  color?: number;
  size?: number;
  bold?: boolean;
  /** Outline width. */
  stroke?: number;
  strokeColor?: number;
  /** Handed over when the piece is tapped. */
  link?: string;
}
