// Nodes that an object draws beside its children: drawings of a sprite, the shape of a rectangular mask.
import { type Container as PixiContainer, Graphics as PixiGraphics, ViewContainer } from 'pixi.js';
import type { DisplayObject } from './DisplayObject';
import { drawGrey } from './grey';

export function addOwnNode<Node extends PixiContainer>(object: DisplayObject, node: Node): Node {
  // The drawing library warns of children below pictures, but draws them.
  object.view.allowChildren = true;
  object.view.addChildAt(node, 0);
  object.ownNodes++;
  if (object.isGrey) drawGrey(node, true);
  return node;
}

export function removeOwnNode(object: DisplayObject, node: PixiContainer): void {
  object.ownNodes--;
  node.destroy();
}

/** Frees what the graphics card keeps for a node and those of its own below it. */
export function unloadNodes(object: DisplayObject): void {
  unload(object.view);
  for (let i = 0; i < object.ownNodes; i++) unload(object.view.children[i]);
}

function unload(node: PixiContainer | undefined): void {
  if (node instanceof ViewContainer) node.unload();
  if (node instanceof PixiGraphics) node.context.unload();
}
