// What lower layers ask of windows and what they tell the player.
import type { ItemPair } from '#protocol/index';
import type { UIManage } from '#ui/framework/UIManage';
import type { UIUtils } from '#ui/utils/UIUtils';

declare module '../ports' {
  interface Ports {
    UIManage: UIManage;
    UIUtils: UIUtils;
    UIRegister: { register(): void };
    CommonTip: {
      showLabelTip(text: string): void;
      /** In a dialog that the player closes. */
      inform(text: string): void;
      showPowerTip(from: number, to: number): void;
      showNetErrorTip(text: string, onOk: () => void, owner: object): void;
      hideNetErrorTip(): void;
      /** The popup of what the player has just received. */
      showAwards(pairs: readonly Readonly<ItemPair>[]): void;
      /** A question with yes and no. `canSilence` adds a box "don't ask again", which the answer tells. */
      ask(question: string, onYes: (ticked: boolean) => void, canSilence?: boolean): void;
    };
    WaitingSign: {
      /** Shows that the server is still being asked; the player can go on. */
      show(isWaiting: boolean): void;
      tellNoAnswer(): void;
    };
  }
}
