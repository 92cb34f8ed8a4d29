// The one door through which the client talks to the player: toasts, dialogs, errors.

import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CGame } from '#core/hub/CGame';
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { AwardData } from '#data/items/AwardData';
import { now } from '#engine/index';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import type { TipAwardPanel } from './dialogs/TipAwardPanel';
import type { TipItemPanel } from './dialogs/TipItemPanel';
import type { TipPanel } from './dialogs/TipPanel';
import type { CommonGetRewardPanel, RewardKind } from './effects/CommonGetRewardPanel';
import { PromotePowerView } from './effects/PromotePowerView';
import { TipsLabelView } from './effects/TipsLabelView';

/** Layouts of the confirm dialog. */
export const enum TipType {
  /** One button. */
  TIP_TYPE_0 = 0,
  TIP_TYPE_1 = 1,
  /** Yes and no. */
  TIP_TYPE_2 = 2,
  /** Yes and no, with "do not ask again". */
  TIP_TYPE_3 = 3,
  /** One button that must be pressed. */
  TIP_TYPE_4 = 4,
  TIP_TYPE_5 = 5,
}

/** Layouts of the dialog about items. */
export const enum ItemTipType {
  ITEM_TIP_TYPE_0 = 0,
  /** With "do not ask again". */
  ITEM_TIP_TYPE_1 = 1,
}

/** ms */
const POWER_PAUSE = 1000;

export interface TipRequest {
  text: string;
  title?: string;
  type?: TipType;
  /** Told whether "do not ask again" is ticked. */
  onOk?: (ticked: boolean) => void;
  okName?: string;
  onCancel?: (ticked: boolean) => void;
  fontSize?: number;
}

export class CommonTip {
  static {
    register('CommonTip', this);
  }

  private static readonly instance = new CommonTip();
  /** Engine time of the last power effect. */
  private static lastFTime = Number.NEGATIVE_INFINITY;

  /** For the core, which finds services by name. */
  static it(): CommonTip {
    return CommonTip.instance;
  }

  static showLabelTip(text: string, altBg = false): void {
    if (CGame.initCommonRes) TipsLabelView.it().showTips(text, altBg);
    else CGame.dispatchEvent(e.e67005, text);
  }

  static showIconLabelTip(prefix: string, text: string, icon = ''): void {
    if (CGame.initCommonRes) TipsLabelView.it().showIconTips(prefix, text, icon);
  }

  /** Asks or tells in a dialog; a request that comes while one is open waits for its turn. */
  static showTip(request: TipRequest): TipPanel | null {
    if (CGame.initCommonRes) return CGame.ui.showPanel('TipPanel', request);
    CGame.dispatchEvent(e.e67005, request.text, request.onOk && (() => request.onOk?.(false)), CommonTip);
    return null;
  }

  /** Asks before items are spent or taken; a list of them, or one with its amount. */
  static showItemTip(
    text: string,
    item: number,
    amount: number,
    type = ItemTipType.ITEM_TIP_TYPE_0,
    onOk: TipRequest['onOk'] | null = null,
  ): TipItemPanel | null {
    return CommonTip.showItemListTip(text, [new AwardData(item, amount)], type, onOk);
  }

  static showItemListTip(
    text: string,
    items: readonly AwardData[],
    type = ItemTipType.ITEM_TIP_TYPE_0,
    onOk: TipRequest['onOk'] | null = null,
  ): TipItemPanel | null {
    if (CGame.initCommonRes) return CGame.ui.showPanel('TipItemPanel', text, type, items, onOk);
    CGame.dispatchEvent(e.e67005, text);
    return null;
  }

  /** What a box or a rank would bring. */
  static showAwardViewTip(pairs: readonly Readonly<ItemPair>[], title?: string): TipAwardPanel | null {
    return CGame.initCommonRes ? CGame.ui.showPanel('TipAwardPanel', pairs, title) : null;
  }

  /** The popup of rewards that the player has just received. */
  static showGetAwardTip(
    pairs: readonly Readonly<ItemPair>[],
    title = '',
    kind?: RewardKind,
  ): CommonGetRewardPanel | null {
    if (!CGame.initCommonRes || pairs.length === 0) return null;
    return CGame.ui.showPanel('CommonGetRewardPanel', pairs, title, kind);
  }

  /** Changes that follow each other within a second show once. */
  static showPowerTip(oldPower: number, newPower: number): void {
    if (!CGame.initCommonRes || now() - CommonTip.lastFTime <= POWER_PAUSE) return;
    CommonTip.lastFTime = now();
    PromotePowerView.it.setPower(oldPower, newPower);
  }

  /** Must be confirmed; then the caller recovers. */
  static showNetErrorTip(text: string, onOk: () => void, owner: object, type = TipType.TIP_TYPE_0): void {
    if (ChannelMgr.it().isWxGameAc()) ChannelMgr.it().showHostMessage(text, () => onOk.call(owner));
    else if (CGame.initCommonRes) CGame.ui.showPanel('ComNetErrorPanel', text, () => onOk.call(owner), type);
    else CGame.ui.showPanel('LoginTipWnd', text, () => onOk.call(owner));
  }

  showLabelTip(text: string): void {
    CommonTip.showLabelTip(text);
  }

  inform(text: string): void {
    CommonTip.showTip({ text });
  }

  showPowerTip(oldPower: number, newPower: number): void {
    CommonTip.showPowerTip(oldPower, newPower);
  }

  showAwards(pairs: readonly Readonly<ItemPair>[]): void {
    CommonTip.showGetAwardTip(pairs);
  }

  ask(text: string, onOk: (ticked: boolean) => void, canSilence = false): void {
    CommonTip.showTip({ text, onOk, type: canSilence ? TipType.TIP_TYPE_3 : TipType.TIP_TYPE_2 });
  }

  showNetErrorTip(text: string, onOk: () => void, owner: object): void {
    CommonTip.showNetErrorTip(text, onOk, owner);
  }

  hideNetErrorTip(): void {
    for (const name of ['ComNetErrorPanel', 'LoginTipWnd'] as const) CGame.ui.hidePanel(name);
  }
}

/** Title of dialogs without one. */
export const defaultTitle = (): string => LMgr.TN(NOTICE);
