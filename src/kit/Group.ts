// Holds children together: moving or hiding the group moves or hides them. It isn't seen itself and takes no taps.
import { Container } from '#engine/index';
import { Hidden, KitObject } from './KitObject';

export class Group extends KitObject {
  private readonly members: KitObject[] = [];

  constructor() {
    super(new Container());
  }

  add(member: KitObject): void {
    this.members.push(member);
    member.setHidden(Hidden.byGroup, !this.isShown);
  }

  /** Where the members are, whatever has moved them. */
  private edge(of: (member: KitObject) => number, outermost: (...values: number[]) => number): number {
    return outermost(...this.members.map(of));
  }

  override get x(): number {
    return this.members.length > 0 ? this.edge((member) => member.x, Math.min) : super.x;
  }
  override set x(x: number) {
    this.setXY(x, this.y);
  }
  override get y(): number {
    return this.members.length > 0 ? this.edge((member) => member.y, Math.min) : super.y;
  }
  override set y(y: number) {
    this.setXY(this.x, y);
  }

  override get width(): number {
    return this.members.length > 0
      ? this.edge((member) => member.x + member.width, Math.max) - this.x
      : super.width;
  }
  override set width(width: number) {
    super.width = width;
  }
  override get height(): number {
    return this.members.length > 0
      ? this.edge((member) => member.y + member.height, Math.max) - this.y
      : super.height;
  }
  override set height(height: number) {
    super.height = height;
  }

  override setXY(x: number, y: number): void {
    const [right, down] = [x - this.x, y - this.y];
    super.setXY(x, y);
    for (const member of this.members) member.carry(right, down);
  }

  override setHidden(reason: number, hidden: boolean): void {
    super.setHidden(reason, hidden);
    for (const member of this.members) member.setHidden(Hidden.byGroup, !this.isShown);
  }

  override get alpha(): number {
    return super.alpha;
  }

  override set alpha(alpha: number) {
    super.alpha = alpha;
    for (const member of this.members) member.alpha = alpha;
  }

  protected override takeTouches(): void {}
}
