// Gift packs with heroes: bought once, and paid out in two steps.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { QDictionary } from '#core/runtime/QDictionary';
import { storeOf } from '#data/stores';
import { type SHeroGift, type SHeroGiftObj, SHeroGiftState, type Time } from '#protocol/index';

export class SuperShopData {
  static {
    register('SuperShopData', this);
  }

  private readonly packs = new QDictionary<SHeroGiftObj>();

  static it(): SuperShopData {
    return storeOf(SuperShopData);
  }

  syncShopList(offers: SHeroGift | null | undefined): void {
    if (!offers) return;
    this.packs.clear();
    for (const pack of Object.values(offers.List ?? {})) this.syncShopData(pack);
  }

  syncShopData(pack: SHeroGiftObj | null | undefined): void {
    if (pack) this.packs.set(pack.CId, pack);
  }

  /** Without those that are over and done. */
  getAllShopList(): SHeroGiftObj[] {
    return this.packs.values.filter(
      ({ ETime, State }) => State !== SHeroGiftState._3 || CGame.time.getLastSec(ETime) > 0,
    );
  }

  /** Also for what is paid and hasn't all been taken, however long ago the offer ended. */
  IsCanShowIcon(): boolean {
    const { values } = this.packs;
    const isOwed = ({ State }: SHeroGiftObj): boolean =>
      State === SHeroGiftState._1 || State === SHeroGiftState._2;
    return values.some(isOwed) || CGame.time.getLastSec(lastEnd(values)) > 0;
  }

  getEndTime(): Time {
    return lastEnd(this.packs.values.filter(({ State }) => State !== SHeroGiftState._3));
  }

  IsCanGetReward(id: number): boolean {
    const pack = this.packs.get(id);
    return pack !== null && this.checkGetRewardFlag(pack);
  }

  IsShowRedHot(): boolean {
    return this.packs.values.some((pack) => this.checkGetRewardFlag(pack));
  }

  /** A payout waits: the first at once, the second when its time has come. */
  checkGetRewardFlag({ State, GTime }: SHeroGiftObj): boolean {
    if (State === SHeroGiftState._1) return true;
    return State === SHeroGiftState._2 && CGame.time.getLastSec(GTime) <= 0;
  }
}

const lastEnd = (packs: readonly SHeroGiftObj[]): Time =>
  packs.reduce((latest, { ETime }) => Math.max(latest, ETime ?? 0), 0);
