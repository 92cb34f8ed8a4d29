// Packs with a hero: bought once, they pay at once and give jade back later.
import { CGame } from '#core/hub/CGame';
import { CLAIMED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { itemInfo } from '#data/items/itemInfo';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { SuperShopData } from '#data/shops/SuperShopData';
import { SuperShopMgr } from '#data/shops/SuperShopMgr';
import {
  Item_Type,
  type ItemPair,
  RechType,
  type SHeroGiftObj,
  SHeroGiftState,
  TokenType,
} from '#protocol/index';
import { ButtonColor } from '#types/cdef/screens';
import { e } from '#types/events';
import { type UI_SuperShopTitleCell, UI_SuperShopWnd } from '#ui/bindings/SuperShopRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const ENDS = 21276;
const OVER = 21280;
const BUY = 21277;
const CLAIM = 21278;
const CLAIM_LATER = 21279;
const CONTENT = 23017;
const SKILL = 21598;
const HOUR = 3600;

const packRow = ({ CId }: SHeroGiftObj) => csvMgr.getDataById('SHeroGift', CId);
/**
 * Goes from the pack to its own row and from that row's Res to the look. A pack without a row is
 * looked up under id 0, so callers must be ready for null.
 */
const lookOf = (pack: SHeroGiftObj): Row<'SHeroGiftUI'> | null =>
  csvMgr.getDataById('SHeroGiftUI', packRow(pack)?.Res ?? 0);

/**
 * The recharge goods that carry the price: the first match for the pack's RechIndex among those of
 * the SHeroGift kind. It's undefined when the pack has no row or nothing matches, and both callers
 * handle that.
 */
function goodsOf(pack: SHeroGiftObj): Row<'RechargeShop'> | undefined {
  const row = packRow(pack);
  return row ? RechargeMgr.it().getRechargeCfg(RechType.SHeroGift, row.RechIndex)[0] : undefined;
}

/** Nobody has bought it in time. */
const isOver = ({ State, ETime }: SHeroGiftObj): boolean =>
  State === SHeroGiftState._0 && CGame.time.getLastSec(ETime) <= 0;

/**
 * Both checks are needed, since itemType is compared with a TokenType and that only makes sense
 * once the item is known to be a token. An unknown item counts as not jade.
 */
const isJade = ([item]: ItemPair): boolean => {
  const info = itemInfo(item);
  return info?.type === Item_Type.Token && info.itemType === TokenType.Cash;
};

/**
 * The list on the side picks a place, and the place picks the pack that everything else is drawn
 * from. refresh reads the packs anew, showPack draws what stays the same for a pack, and
 * everySecond draws what depends on the clock. The one button pays, claims the first part or
 * claims the second, depending on the pack's State.
 */
export class SuperShopWnd extends UIWindow<UI_SuperShopWnd> {
  static {
    this.register(UI_SuperShopWnd, { title: 21275 });
  }

  private packs: SHeroGiftObj[] = [];
  /**
   * An index into packs. It outlives a new list, so refresh has to pull it back into range.
   */
  private place = 0;
  private showPacks!: ShowRows<SHeroGiftObj>;
  private showAwards!: ShowRows<ItemPair>;

  override onInit(): void {
    const { lstTitle, lstAwards } = this.view;
    this.captions({ txtInfo_1: 23162, comAwards: CONTENT, checkSkillBtn: SKILL });
    this.showPacks = this.rowsOf(lstTitle, SuperShopTitleCell);
    this.showAwards = this.rowsOf(lstAwards, CAwardIcon, null, { amount: true });
    this.refresh();
    // refresh has filled the list and drawn the pack at this place already, so this only marks its
    // row.
    lstTitle.selectedIndex = this.place;
  }

  protected override regEvent(): void {
    const { lstTitle, btnAction, checkSkillBtn } = this.view;
    // Only the chosen pack is drawn again; the list of titles stays as it is.
    lstTitle.onRowClick((_, index) => {
      this.place = index;
      this.showPack();
    }, this);
    btnAction.onClick(this.act, this);
    checkSkillBtn.onClick(this.showSkill, this);
    this.listen(e.e99999, this.everySecond);
    // When the shop's icon may no longer be shown, the window hides itself instead of drawing the
    // packs again.
    this.listen(e.e34001, () => (SuperShopData.it().IsCanShowIcon() ? this.refresh() : this.hiddenSelf()));
    this.listen(e.e34002, this.refresh);
  }

  private get pack(): SHeroGiftObj | undefined {
    return this.packs[this.place];
  }

  private refresh(): void {
    this.packs = SuperShopData.it().getAllShopList();
    // Keeps the place when the list gets shorter. With place 2 and two packs left it becomes
    // min(2, 1) = 1; with none left it becomes 0, and pack is then undefined.
    this.place = Math.min(this.place, Math.max(0, this.packs.length - 1));
    this.showPacks(this.packs);
    this.showPack();
  }

  private showPack(): void {
    const { pack, view } = this;
    const [row, look] = pack ? [packRow(pack), lookOf(pack)] : [null, null];
    // Both rows are needed for what follows, so without either of them nothing is drawn.
    if (!pack || !row || !look) return;
    const isHero = look.ViewType === 1;
    view.ViewType.selectedIndex = isHero ? 0 : 1;
    view.bgLoader.url = look.BgImage;
    view.nameLoader.url = look.NameImage;
    view.loadDes.url = isHero ? look.HeroSkillDesImg : '';
    const later = listCell<ItemPair>(row.OtherRewards);
    // Only the jade among the later rewards is added up. Two jade pairs of 300 and 200 beside some
    // other item make 500, whatever the amount of the other item is.
    const jade = later.filter(isJade).reduce((sum, [, amount]) => sum + amount, 0);
    view.txtMoney.text = CMath.numToString(jade);
    // In these two states the first part has been claimed, so the list of awards changes from
    // Rewards to the ones that come later.
    const isPaid = pack.State === SHeroGiftState._2 || pack.State === SHeroGiftState._3;
    this.showAwards(isPaid ? later : listCell<ItemPair>(row.Rewards));
    // Draws the countdown and the button at once; otherwise they would belong to the pack chosen
    // before until the next tick.
    this.everySecond();
  }

  /** Who has bought it in time doesn't mind how long it's offered, but when the second part comes. */
  private everySecond(): void {
    const { pack } = this;
    if (!pack) return;
    const { btnAction, txtLastTime } = this.view;
    const left = CGame.time.getLastSec(pack.ETime);
    const time = left > 0 ? LMgr.Targs(ENDS, CGame.time.formatSec(left)) : LMgr.TN(OVER);
    // The time of the offer is told only while the pack can still be bought; after that the line
    // is emptied.
    txtLastTime.text = pack.State === SHeroGiftState._0 ? time : '';
    // Only state 2 has something to wait for. In the others wait is 0, which makes the button
    // yellow and lets caption choose a text without a countdown.
    const wait = pack.State === SHeroGiftState._2 ? CGame.time.getLastSec(pack.GTime) : 0;
    btnAction.ButtonColor.selectedIndex =
      wait > 0 ? ButtonColor.BTN_COLOR_BLUE : ButtonColor.BTN_COLOR_YELLOW;
    // A pack whose second part is still to come is not grayed: its button is blue and counts down
    // instead.
    btnAction.grayed = pack.State === SHeroGiftState._3 || isOver(pack);
    btnAction.title = this.caption(pack, wait);
  }

  /**
   * The states are taken in order: unbought tells the price, or nothing if the goods aren't found,
   * and state 3 says it's claimed. What remains is states 1 and 2, where a wait above 0 gives the
   * countdown and anything else the word for claiming.
   */
  private caption(pack: SHeroGiftObj, wait: number): string {
    const goods = goodsOf(pack);
    if (pack.State === SHeroGiftState._0) return goods ? LMgr.Targs(BUY, goods.UIMoney) : '';
    if (pack.State === SHeroGiftState._3) return LMgr.TN(CLAIMED);
    // The second argument turns true below an hour: 3599 seconds pass true, 3600 pass false.
    return wait > 0 ? LMgr.Targs(CLAIM_LATER, CGame.time.formatSec(wait, wait < HOUR)) : LMgr.TN(CLAIM);
  }

  private act(): void {
    const { pack } = this;
    // Asked again at the tap itself, so an offer that has run out isn't sold even if the button
    // hasn't been redrawn since.
    if (!pack || isOver(pack)) return;
    if (pack.State === SHeroGiftState._0) RechargeMgr.it().requireRechangeAc(goodsOf(pack) ?? null);
    else if (SuperShopData.it().checkGetRewardFlag(pack))
      SuperShopMgr.it().C2SSHeroGiftGet(pack.CId, pack.State === SHeroGiftState._1 ? 1 : 2);
  }

  /** The hero's own skill at its best. */
  private showSkill(): void {
    // The hero's id is the Value of the pack's look. Without a pack, a hero or a first skill, no
    // panel is opened.
    const cfg = this.pack && csvMgr.getDataById('Hero', lookOf(this.pack)?.Value ?? 0);
    const [skill] = listCell<number>(cfg?.SkillId);
    if (!cfg || !skill) return;
    // Takes the last row of the skill, so the rows of a skill have to stand in the table with the
    // highest level at the end. A skill without rows is shown at level 1.
    const best = csvMgr.getDataArr('HeroSkillLevel', { SkillId: skill }).at(-1);
    CGame.ui.showPanel('TipHeroSkillDescPanel', null, skill, best?.Level ?? 1, null, {
      cfg,
      heroLv: 1,
      heroStar: 0,
    });
  }
}

/**
 * Declared after the window that uses it, which works because the window names it only inside
 * onInit and not while the module loads.
 */
class SuperShopTitleCell extends UIComponent<UI_SuperShopTitleCell> {
  show(pack: SHeroGiftObj): void {
    const look = lookOf(pack);
    this.view.ShowRedDot.isOn = SuperShopData.it().checkGetRewardFlag(pack);
    this.view.title = LMgr.TC(look?.GiftName ?? '');
    this.view.loadIcon.url = look?.TopImage ?? '';
  }
}
