// Holds children together: moving or hiding the group moves or hides them. It is not seen and takes no taps.
import { Container } from '#engine/index';
import { KitObject } from './KitObject';

export class Group extends KitObject {
  readonly members: KitObject[] = [];

  constructor() {
    super(new Container());
  }

  protected override onMoved(right: number, down: number): void {
    for (const member of this.members) member.setXY(member.x + right, member.y + down);
  }

  protected override onSized(): void {}

  override setShown(reason: Parameters<KitObject['setShown']>[0], visible: boolean): void {
    super.setShown(reason, visible);
    for (const member of this.members) member.setShown('byGroup', this.displayObject.visible);
  }

  override get alpha(): number {
    return super.alpha;
  }

  override set alpha(alpha: number) {
    super.alpha = alpha;
    for (const member of this.members) member.alpha = alpha;
  }
}
