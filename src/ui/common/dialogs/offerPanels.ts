// Prompts that come by themselves: a gift pack for what has just happened, and a reward for sharing the game.
import { CGame } from '#core/hub/CGame';
import { CANCEL, NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { WXShareData } from '#data/sharing/WXShareData';
import { TriggerGiftData } from '#data/shops/TriggerGiftData';
import { RechType, TriggerGiftType } from '#protocol/index';
import { e } from '#types/events';
import { UI_ShareTipPanel, UI_TipPanel } from '#ui/bindings/CommonRes';
import { TipType } from '#ui/common/CommonTip';
import { UIWindow } from '#ui/framework/UIWindow';
import { shareOffers } from '#ui/utils/shareOffers';

const LOOK = 20898;
const SHARE = 23007;
/** Place of the message among a gift's texts. */
const MESSAGE = 3;

export class TipPushGiftPanel extends UIWindow<UI_TipPanel> {
  static {
    this.register(UI_TipPanel, { name: 'TipPushGiftPanel', closedBy: ['btnCancel'], layer: 'UITips' });
  }

  private gift = 0;

  /** `kind` 0: a gift pack that something has set off. */
  override onInit(kind = 0, gift: number | string = 0): void {
    const { Model } = this.view;
    this.frame.setTitle(LMgr.TN(NOTICE));
    this.captions({ btnYes: LOOK, btnCancel: CANCEL });
    Model.selectedIndex = TipType.TIP_TYPE_2;
    this.listen(e.e61002, this.setData);
    this.setData(kind, gift);
  }

  protected override regEvent(): void {
    this.view.btnYes.onClick(this.look, this);
  }

  /** A newer gift takes the place of the shown one. */
  private setData(kind: number, gift: number | string): void {
    this.gift = kind === 0 ? Number(gift) : 0;
    this.view.label.text = TriggerGiftData.it().getGiftIdData(this.gift)?.sortDes[MESSAGE] ?? '';
  }

  private look(): void {
    const type = TriggerGiftData.it().getGiftIdData(this.gift)?.cfg.Type ?? 0;
    // After a lost battle the player goes on from where he is.
    if (this.gift === 0 || type === TriggerGiftType.zs) this.hiddenSelf();
    else CGame.ui.hideAllPanel();
    if (this.gift > 0) CGame.ui.showPanel('HeroGiftActivityPanel', RechType.TriggerGift, this.gift);
  }
}

type Answer = ((kind: number, data: never) => unknown) | null;

export class ShareTipPanel extends UIWindow<UI_ShareTipPanel> {
  static {
    this.register(UI_ShareTipPanel);
  }

  private kind = 0;
  private given: unknown;
  private onShare: (() => unknown) | null = null;
  private onCancel: (() => unknown) | null = null;

  /** Both callbacks get the kind of share and `data`. */
  override onInit(
    text: string,
    title = '',
    kind = 0,
    onShare: Answer = null,
    shareOwner: object | null = null,
    onCancel: Answer = null,
    cancelOwner: object | null = null,
    data?: unknown,
    cancelName = LMgr.TN(CANCEL),
  ): void {
    const { label, btnCancel, shareBtn } = this.view;
    this.frame.setTitle(title);
    label.text = text;
    btnCancel.title = cancelName;
    const share = WXShareData.it().getWXShareData(kind);
    if (share) {
      shareBtn.title = share.neeData[0] || LMgr.TN(SHARE);
      shareOffers.setShareBtn(shareBtn, share);
    }
    this.kind = kind;
    this.given = data;
    this.onShare = this.answer(onShare, shareOwner);
    this.onCancel = this.answer(onCancel, cancelOwner);
  }

  private answer(call: Answer, owner: object | null): () => unknown {
    return () => owner && call?.call(owner, this.kind, this.given as never);
  }

  protected override regEvent(): void {
    this.view.shareBtn.onClick(() => this.close(this.onShare), this);
    this.view.btnCancel.onClick(() => this.close(this.onCancel), this);
  }

  private close(then: (() => unknown) | null): void {
    this.hiddenSelf();
    then?.();
  }

  protected override onDestroyChildren(): void {
    this.onShare = this.onCancel = null;
  }
}
