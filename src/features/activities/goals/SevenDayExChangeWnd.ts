// The market of the seven days: packs for what their goals bring, each a few times.
import { App } from '#core/hub/App';
import { EXCHANGE, SOLD_OUT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { ActivityData } from '#data/activities/ActivityData';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import { ActivityVipData } from '#data/activities/awards';
import { isAmong } from '#data/activities/changedTabs';
import type { Leaf } from '#data/activities/entries';
import { inClaimOrder, progressOf } from '#data/activities/goals';
import { getTotalAmount } from '#data/items/amounts';
import { getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import { ActivitySwitchType, AwardStatu, type ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { type UI_SevenDayCheckAwardCell, UI_SevenDayExChangeWnd } from '#ui/bindings/ActivityRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const LEFT = 51211;
const VIP_NEEDED = 51511;
const CANT_PAY = 10209;

interface Pack {
  id: number;
  switchId: string;
  title: string;
  cost: readonly ItemPair[];
  reward: readonly ItemPair[];
  left: number;
  most: number;
  /** From this level on. */
  vip: number;
  /** `Claimable`: the player can have it now; `Claimed`: none is left. */
  state: AwardStatu;
}

function exchange({ id, switchId, state, vip, cost }: Pack): void {
  if (state === AwardStatu.Claimable) ActivityMgr.it().C2SActivityVipAward(id, switchId);
  else if (state === AwardStatu.Claimed) tell(SOLD_OUT);
  else if (App.P.getVip() < vip) tell(VIP_NEEDED, vip);
  else tell(CANT_PAY, cost.map(([item]) => getItemName(item)).join(', '));
}

export class SevenDayCheckAwardCell extends UIComponent<UI_SevenDayCheckAwardCell> {
  static {
    register('SevenDayCheckAwardCell', this);
  }

  private pack: Pack | null = null;
  private reward!: CItemIcon;
  private showCost!: ShowRows<ItemPair>;

  override onInit(): void {
    const { itemIR, exChangeList, getBtn } = this.view;
    this.reward = this.own(CItemIcon.on(itemIR));
    this.reward.isShowNum = true;
    this.showCost = this.rowsOf(exChangeList, CItemIcon, this.drawCost);
    getBtn.title = LMgr.TN(EXCHANGE);
  }

  protected override regEvent(): void {
    this.view.getBtn.onClick(() => {
      if (this.pack) exchange(this.pack);
    }, this);
  }

  show(pack: Pack): void {
    this.pack = pack;
    const { titleDes, jinduStr, getBtn } = this.view;
    const [[item, amount] = [0, 0]] = pack.reward;
    titleDes.text = pack.title;
    jinduStr.text = LMgr.Targs(LEFT, pack.left, pack.most);
    getBtn.grayed = pack.state !== AwardStatu.Claimable;
    this.reward.setConfigData(item, amount);
    this.showCost(pack.cost);
  }

  /** What the player has of it, and what is needed. */
  private drawCost(icon: CItemIcon, [item, amount]: ItemPair): void {
    icon.isShowNum = true;
    icon.setConfigData(item, amount);
    icon.setAmount(`${CMath.numToString(getTotalAmount(item))}/${amount}`);
  }
}

export class SevenDayExChangeWnd extends UIWindow<UI_SevenDayExChangeWnd> {
  static {
    this.register(UI_SevenDayExChangeWnd, { title: 51010 });
  }

  private market!: Leaf;
  private showPacks!: ShowRows<Pack>;

  override onInit(market: Leaf): void {
    const { list, loadBg } = this.view;
    this.market = market;
    loadBg.url = market.acData.cfg.AcTypeBg;
    list.setVirtual();
    this.showPacks = this.rowsOf(list, SevenDayCheckAwardCell);
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e50000, (changed) => {
      const { cfg } = this.market.acData;
      if (!isAmong(changed, cfg)) return;
      this.market = ActivityData.it().leafOf(cfg) ?? this.market;
      this.refresh();
    });
    this.listenToGoods(this.refresh);
  }

  private refresh(): void {
    const { cfg } = this.market.acData;
    const isMarket = cfg.ActivityType === ActivitySwitchType.Vip;
    const packs = isMarket ? Object.values(ActivityVipData.it().getActivityVipData(cfg.Id)) : [];
    const taken = progressOf(cfg)?.FlagMap ?? {};
    this.showPacks(
      inClaimOrder(
        packs.map(({ activityVipCfg: row, sortCost: cost, sortReward: reward }) => {
          const most = row.Value;
          const left = Math.max(0, most - (taken[row.Id] ?? 0));
          const canHave =
            App.P.getVip() >= row.Vip && cost.every(([item, amount]) => getTotalAmount(item) >= amount);
          const state = left === 0 ? AwardStatu.Claimed : canHave ? AwardStatu.Claimable : AwardStatu.Running;
          const { Id: id, SwitchId: switchId, Lab } = row;
          return {
            id: id,
            switchId,
            title: LMgr.TC(Lab),
            cost,
            reward,
            left,
            most,
            vip: row.Vip,
            state,
          };
        }),
      ),
    );
  }
}
