// A bubble around a text: as wide as the text on one line, until it comes near the other edge of the row. Then the text
// wraps.
import { App } from '#core/hub/App';
import type { Component, Loader, TextView } from '#kit/index';

/** Between the text and the other edge of the row. */
const EDGE = 30;
const SIDE = 20;

export class Bubble {
  /** Bubbles grow away from the heads. */
  private readonly isAtRight: boolean;
  /** From the edge where the head is to the text. */
  private readonly margin: number;
  private readonly above: number;

  constructor(
    private readonly row: Component,
    private readonly text: TextView,
    private readonly ground: Loader,
    isOwn: boolean,
  ) {
    this.isAtRight = isOwn !== App.isRTFModel;
    this.margin = this.isAtRight ? row.width - text.x - text.width : text.x;
    this.above = text.y - ground.y;
  }

  /** Gives the bubble's lower edge. */
  show(words: string, markup: boolean): number {
    const { text, ground, row, margin, isAtRight } = this;
    const most = row.width - margin - EDGE;
    text.markup = markup;
    text.autoSize = 'both';
    text.text = words;
    if (text.width >= most) {
      text.autoSize = 'height';
      text.width = most;
    }
    text.x = isAtRight ? row.width - margin - text.width : margin;
    ground.setXY(text.x - SIDE, text.y - this.above);
    ground.setSize(text.width + 2 * SIDE, text.height + 2 * this.above);
    return ground.y + ground.height;
  }
}
