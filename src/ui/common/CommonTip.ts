// The one door through which the client talks to the player: toasts, dialogs, errors.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { e } from '#types/events';
import type { TipPanel } from './TipPanel';
import { TipsLabelView } from './TipsLabelView';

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

  /** Must be confirmed; then the caller recovers. */
  static showNetErrorTip(text: string, onOk: () => void, owner: object, type = TipType.TIP_TYPE_0): void {
    if (ChannelMgr.it().isWxGameAc()) ChannelMgr.it().showHostMessage(text, () => onOk.call(owner));
    else if (CGame.initCommonRes) CGame.ui.showPanel('ComNetErrorPanel', text, () => onOk.call(owner), type);
    else CGame.ui.showPanel('LoginTipWnd', text, () => onOk.call(owner));
  }

  showLabelTip(text: string): void {
    CommonTip.showLabelTip(text);
  }

  showNetErrorTip(text: string, onOk: () => void, owner: object): void {
    CommonTip.showNetErrorTip(text, onOk, owner);
  }
}

/** Title of dialogs without one. */
export const defaultTitle = (): string => LMgr.TN(10105);
