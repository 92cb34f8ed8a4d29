// How full the player's experience, stamina or sweeps are, when they will be full by themselves, and what fills them now.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { HIGHEST, LEVEL } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { DateUtils } from '#core/time/DateUtils';
import { allItems, type ItemInfo } from '#data/items/itemInfo';
import { neededExperience } from '#data/player/experience';
import { FuncType, Item_Type } from '#protocol/index';
import { ItemUseExtendType } from '#types/cdef/items';
import { e } from '#types/events';
import { UI_CommonItemUseExtendPanel } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonItemUseExtendLine } from '#ui/common/rows/useOrBuyLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

const FULL_IN = 20726;

interface Filling {
  title: TextKey;
  items: FuncType;
  label(): string;
  value(): number;
  max(): number;
  /** What refills by itself: since when, and seconds for each point. */
  refill?: { since(): number; seconds(): number; fullText: TextKey };
}

const FILLINGS: Record<ItemUseExtendType, Filling> = {
  [ItemUseExtendType.PLAYER_EXP]: {
    title: 20731,
    items: FuncType.Exp,
    label: () => LMgr.Targs(LEVEL, App.P.getRoleLev()),
    value: () => App.P.getRoleExp(),
    max: neededExperience,
  },
  [ItemUseExtendType.STRENGTH]: {
    title: 20732,
    items: FuncType.Strength,
    label: () => LMgr.TN(20725),
    value: () => App.P.getStrength(),
    max: () => App.P.getMaxStrength(),
    refill: {
      since: () => App.P.getStrengthTime(),
      seconds: () => Global.it().getStrengthRecoveryTime(),
      fullText: 20733,
    },
  },
  [ItemUseExtendType.AUTO_BATTLE_MONSTER]: {
    title: 21245,
    items: FuncType.Sweep,
    label: () => LMgr.TN(21246),
    value: () => App.P.getSweep(),
    max: () => App.P.getMaxSweep(),
    refill: {
      since: () => App.P.getSweepTime(),
      seconds: () => Global.it().getSweepRecoveryTime(),
      fullText: 21249,
    },
  },
};

export class CommonItemUseExtendPanel extends UIWindow<UI_CommonItemUseExtendPanel> {
  static {
    this.register(UI_CommonItemUseExtendPanel, { closedBy: ['bgMask'] });
  }

  private filling!: Filling;
  private items: ItemInfo[] = [];
  private showItems!: ShowRows<ItemInfo>;
  /** 0 while nothing refills. */
  private fullAt = 0;

  override onInit(kind: ItemUseExtendType): void {
    const { lstItems } = this.view;
    this.filling = FILLINGS[kind];
    const { title, items } = this.filling;
    this.items = [...allItems().values()].filter(
      ({ type, itemType }) => type === Item_Type.Function && itemType === items,
    );
    this.frame.setTitle(LMgr.TN(title));
    this.showItems = this.rowsOf(lstItems, CommonItemUseExtendLine);
    this.listen(e.e99999, this.showTime);
    for (const change of [e.e11001, e.e63006, e.e23001, e.e23002] as const) this.listen(change, this.refresh);
    this.refresh();
  }

  private refresh(): void {
    const { txtLevel, barExp, txtDesc, WinType } = this.view;
    const { label, value, max, refill } = this.filling;
    const missing = Math.max(0, max() - value());
    // Experience is only full at the end of all levels, where more of it would be lost.
    const isAtEnd = !refill && missing === 0;
    WinType.isOn = refill !== undefined || isAtEnd;
    txtLevel.text = label();
    barExp.max = max();
    barExp.value = Math.min(value(), max());
    barExp.titleStr.text = `${value()}/${max()}`;
    this.fullAt = refill && missing > 0 ? refill.since() + refill.seconds() * missing : 0;
    txtDesc.text = LMgr.TN(refill?.fullText ?? HIGHEST);
    this.showTime();
    this.showItems(isAtEnd ? [] : this.items);
  }

  private showTime(): void {
    const { refill } = this.filling;
    if (this.fullAt === 0 || !refill) return;
    const isFull = CGame.time.getLastSec(this.fullAt) <= 0;
    if (isFull) this.fullAt = 0;
    this.view.txtDesc.text = isFull
      ? LMgr.TN(refill.fullText)
      : LMgr.Targs(FULL_IN, DateUtils.countTimeAc(this.fullAt).sortTimeStr);
  }
}
