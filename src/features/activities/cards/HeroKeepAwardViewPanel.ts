// What the lines of the nine cards win, the best above.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { awardsOf } from '#data/activities/cardLines';
import type { Entry } from '#data/activities/entries';
import { HeroLookData, type PrizeGroup } from '#data/heroes/HeroLookData';
import type { ItemPair } from '#protocol/index';
import { type UI_HeroKeepAwardCell, UI_HeroKeepAwardViewPanel } from '#ui/bindings/ActivityRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { HeroKeepIconObject } from './HeroKeepIconObject';

/** The name of a tier, or three cards with what they win. */
type Line = { title: string } | { cards: readonly number[]; awards: readonly Readonly<ItemPair>[] };

/**
 * Prizes and their cards are two lists joined by index: boxData[i] holds the cards that win
 * itemData[i]. The first prize names the whole tier, so a tier of three prizes gives four lines,
 * the title and three rows. A tier without prizes gives no line, not even a title.
 */
function linesOf({ itemData, boxData }: PrizeGroup): Line[] {
  const [first] = itemData;
  const rows = itemData.map((prize, i) => ({ cards: boxData[i] ?? [], awards: awardsOf(prize) }));
  return first ? [{ title: LMgr.TC(first.cfg.Des) }, ...rows] : [];
}

export class HeroKeepAwardViewPanel extends UIWindow<UI_HeroKeepAwardViewPanel> {
  static {
    this.register(UI_HeroKeepAwardViewPanel, { title: 21456 });
  }

  override onInit({ cfg }: Entry): void {
    const { topLoader, iconT1, iconT2, iconT3, lstAwards, lstRank } = this.view;
    this.captions({ txtTitle: 55102 });
    topLoader.url = 'herpKeep_bgView_png';
    // The first tier is taken out for the large display at the top; the rest fill the list below.
    const [best, ...others] = HeroLookData.it().getAcIdHeroLookCardData(cfg.Id);
    // Of the best tier only the first prize is shown. Where a card is missing, show gets undefined
    // and leaves it face down.
    for (const [i, view] of [iconT1, iconT2, iconT3].entries())
      this.own(HeroKeepIconObject.on(view)).show(best?.boxData[0]?.[i]);
    const [top] = best?.itemData ?? [];
    this.rowsOf(lstAwards, CAwardIcon, null, { amount: true })(top ? awardsOf(top) : []);
    lstRank.setVirtual();
    // A tier that isn't there adds nothing. The others are joined into one flat list, in which
    // titles and rows alternate as linesOf made them.
    this.rowsOf(lstRank, HeroKeepAwardLine)(others.flatMap((tier) => (tier ? linesOf(tier) : [])));
  }
}

class HeroKeepAwardLine extends UIComponent<UI_HeroKeepAwardCell> {
  static {
    register('HeroKeepAwardLine', this);
  }

  private cards: readonly HeroKeepIconObject[] = [];
  private showAwards!: ShowRows<Readonly<ItemPair>>;

  override onInit(): void {
    const { icon_1, icon_2, icon_3, lstAwards } = this.view;
    this.cards = [icon_1, icon_2, icon_3].map((card) => this.own(HeroKeepIconObject.on(card)));
    this.showAwards = this.rowsOf(lstAwards, CAwardIcon, null, { amount: true });
  }

  /**
   * The list is virtual, so the same row may be given a title after it has shown cards, or the
   * other way round. That's why ViewModel is set in both cases: on for cards, off for a title.
   */
  upData(line: Line): void {
    const isTitle = 'title' in line;
    this.view.ViewModel.isOn = !isTitle;
    if (isTitle) this.view.txtTitle.title = line.title;
    else {
      for (const [i, card] of this.cards.entries()) card.show(line.cards[i]);
      this.showAwards(line.awards);
    }
  }
}
