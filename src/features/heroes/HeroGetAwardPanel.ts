// What a draw has brought: one prize after the other with a chime, then a card for each hero. A tap shows all at once.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { LoadAsync } from '#core/resources/LoadAsync';
import { SoundControl } from '#core/sound/SoundControl';
import { csvMgr } from '#core/tables/csvMgr';
import { AwardData, awardsOf } from '#data/items/AwardData';
import { getSortAwardList_2 } from '#data/items/awards';
import { itemInfo } from '#data/items/itemInfo';
import { Item_Type, type ItemPair, Pub } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { MergeEventType } from '#types/cdef/items';
import { e } from '#types/events';
import {
  type UI_BtnContinue,
  type UI_HeroAwardIcon,
  type UI_HeroGetAwardLine,
  UI_HeroGetAwardPanel,
} from '#ui/bindings/HeroRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { type DrawKind, draws } from './pubButtons';
import { QualityLight } from './QualityLight';

const FOUND = 'recruit.found';
const OWNED = 20509;
const AGAIN = [54782, 54783] as const;
const PER_LINE = 4;
const LINE = 212;
const TEN = 10;
/** Seconds until the first prize comes, and from one to the next. */
const FIRST = 0.4;
const NEXT = 0.2;
const CARD = 'HeroGetNewPanel';
const LIGHT = 'cjyingxiong';

/** What has been drawn. */
export const enum Drawn {
  Heroes = 1,
  Skills = 2,
}

/** Drawn twice at once, a new hero is new the first time; then he brings fragments. */
export function noteHero(news: Map<number, boolean>, hero: number, isNew: boolean): void {
  if (!news.has(hero)) news.set(hero, isNew);
}

const typeOf = (item: number): Item_Type | undefined => itemInfo(item)?.type;
const isHero = ({ itemCfgID }: AwardData): boolean => typeOf(itemCfgID) === Item_Type.Hero;

/** The draw that the button repeats. */
function kindOf(drawn: Drawn, pool: number, isTen: boolean): DrawKind {
  if (drawn === Drawn.Skills) return isTen ? MergeEventType.HERO_SKILL_TEN : MergeEventType.HERO_SKILL_ONCE;
  if (pool === Pub.Normal) return isTen ? MergeEventType.HERO_NORMAL_TEN : MergeEventType.HERO_NORMAL_ONCE;
  if (pool === Pub.Friends) return isTen ? MergeEventType.HERO_FRIENDL_TEN : MergeEventType.HERO_FRIENDL_ONCE;
  return isTen ? MergeEventType.HERO_SPECIAL_TEN : MergeEventType.HERO_SPECIAL_ONCE;
}

/** Of ten draws of heroes, what isn't a hero is added up. */
function gathered(prizes: readonly AwardData[], drawn: Drawn): readonly AwardData[] {
  if (drawn !== Drawn.Heroes || prizes.length < TEN) return getSortAwardList_2(prizes);
  const sums = new Map<number, number>();
  for (const { itemCfgID, amount } of prizes.filter((prize) => !isHero(prize)))
    sums.set(itemCfgID, (sums.get(itemCfgID) ?? 0) + amount);
  const others = [...sums].map(([item, amount]) => new AwardData(item, amount));
  return [...getSortAwardList_2(prizes.filter(isHero)), ...getSortAwardList_2(others)];
}

class HeroAwardIcon extends UIComponent<UI_HeroAwardIcon> {
  private icon!: CAwardIcon;

  override onInit(): void {
    this.icon = this.own(CAwardIcon.on(this.view.awardIcon, { name: true, amount: true }));
  }

  setData({ itemCfgID, amount }: AwardData): void {
    const isRare = [Item_Type.Hero, Item_Type.Skill].includes(typeOf(itemCfgID) as Item_Type);
    this.icon.clearEffect();
    this.icon.isShowNum = !isRare;
    if (typeOf(itemCfgID) === Item_Type.Hero) this.icon.setHeroInfo(itemInfo(itemCfgID)?.row.UseGain ?? 0);
    else this.icon.setConfigData(itemCfgID, amount);
    if (isRare) this.icon.showEffect(LIGHT);
  }

  /** Unseen until its turn. */
  reveal(delay: number, done: () => void): void {
    const { view } = this;
    view.awardIcon.alpha = 0;
    view.autoRun.setHook('playSound', () => SoundControl.playSoundE(SoundControl.sound_tipAWard), this);
    view.autoRun.play(done, this, 1, delay);
  }

  showNow(): void {
    this.view.autoRun.stop(true);
    this.view.awardIcon.alpha = 1;
  }
}

class HeroGetAwardLine extends UIComponent<UI_HeroGetAwardLine> {
  private cells: readonly HeroAwardIcon[] = [];
  shown: readonly HeroAwardIcon[] = [];

  override onInit(): void {
    const { cell_1, cell_2, cell_3, cell_4 } = this.view;
    this.cells = [cell_1, cell_2, cell_3, cell_4].map((cell) => this.own(HeroAwardIcon.on(cell)));
  }

  /** The row keeps few prizes in its middle. */
  setData(prizes: readonly AwardData[]): void {
    this.shown = this.cells.slice(0, prizes.length);
    for (const [place, cell] of this.cells.entries()) {
      const prize = prizes[place];
      cell.isVisible = prize !== undefined;
      if (prize) cell.setData(prize);
    }
  }
}

export class HeroGetAwardPanel extends UIWindow<UI_HeroGetAwardPanel> {
  static {
    this.register(UI_HeroGetAwardPanel, { closedBy: ['btnOK'] });
  }

  private drawn = Drawn.Heroes;
  private pool: number = Pub.Normal;
  private isTen = false;
  private prizes: readonly AwardData[] = [];
  /** Whose cards are still to be shown. */
  private heroes: number[] = [];
  private news = new Map<number, boolean>();
  private readonly lines = new Map<number, HeroGetAwardLine>();
  private light!: QualityLight;
  /** Where prizes may stand. */
  private room = { top: 0, height: 0 };
  private isDone = false;

  override onInit(
    drawn: Drawn,
    pool: number,
    prizes: readonly AwardData[],
    news: Map<number, boolean>,
  ): void {
    this.drawn = drawn;
    this.pool = pool;
    this.news = news;
    const { imgBg, listAwards, comLight } = this.view;
    imgBg.url = 'bgHeroPub_png';
    this.captions({ btnOK: OK, txtTitle: FOUND });
    this.light = this.own(new QualityLight(comLight, comLight));
    this.room = { top: listAwards.y, height: listAwards.height };
    listAwards.setVirtual();
    this.list(listAwards, HeroGetAwardLine, (line, index) => {
      this.lines.set(index, line);
      line.setData(this.prizes.slice(index * PER_LINE, (index + 1) * PER_LINE));
    });
    this.take(prizes);
  }

  protected override regEvent(): void {
    const { comContinue, sprMask } = this.view;
    comContinue.btn.onClick(this.drawAgain, this);
    sprMask.onClick(this.showAll, this);
    this.listenToGoods(() => this.showPrice(comContinue));
    const takeMore = (prizes: readonly ItemPair[]): void => {
      if (!this.isDone) return;
      this.take(awardsOf(prizes));
      this.reveal();
    };
    this.listen(e.e31002, (_, prizes) => takeMore(prizes));
    this.listen(e.e31008, takeMore);
    this.listen(e.e31003, (hero, isNew) => noteHero(this.news, hero, isNew));
    this.listen(e.e21002, (window) => window === CARD && this.showNextHero());
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.reveal();
  }

  private take(prizes: readonly AwardData[]): void {
    this.isTen = prizes.length >= TEN;
    this.prizes = gathered(prizes, this.drawn);
    this.heroes = this.prizes.filter(isHero).map(({ itemCfgID }) => itemInfo(itemCfgID)?.row.UseGain ?? 0);
    for (const hero of this.heroes) this.fetchPicture(ConstUI.getHeroImageResPath(hero));
  }

  /** Before his card needs it. */
  private fetchPicture(picture: string): void {
    LoadAsync.it().load(picture, () => {}, this, true);
    this.own({ onDestroy: () => LoadAsync.it().delResReference(picture) });
  }

  // ---- one after the other -------------------------------------------------------------------------------------------

  private get icons(): readonly HeroAwardIcon[] {
    const { listAwards } = this.view;
    const inView = [...this.lines]
      .filter(([index]) => listAwards.isRowInView(index))
      .sort(([a], [b]) => a - b);
    return inView.flatMap(([, line]) => line.shown);
  }

  private reveal(): void {
    const { view } = this;
    this.isDone = false;
    view.ShowButton.selectedIndex = 0;
    // A tap anywhere shows all at once.
    view.listAwards.touchable = false;
    this.lines.clear();
    this.layOut(Math.ceil(this.prizes.length / PER_LINE));
    this.showPrice(view.comContinue);
    this.light.show(Math.max(0, ...this.heroes.map((id) => csvMgr.getDataById('Hero', id)?.Quality ?? 0)));
    view.hiddenMask.play();
    view.playTitle.play();
    SoundControl.playSoundE(SoundControl.sound_mcMerge_2);
    const { icons } = this;
    for (const [place, icon] of icons.entries())
      icon.reveal(FIRST + place * NEXT, () => place === icons.length - 1 && this.finish());
    if (icons.length === 0) this.finish();
  }

  private layOut(lines: number): void {
    const { listAwards: list } = this.view;
    const { top, height } = this.room;
    const needed = Math.min(height, lines * LINE);
    list.setSize(list.width, needed);
    list.y = top + (height - needed) / 2;
    list.itemCount = lines;
    list.scrollToRow(0);
  }

  private showAll(): void {
    if (this.isDone) return;
    for (const icon of this.icons) icon.showNow();
    this.finish();
  }

  private finish(): void {
    if (this.isDone) return;
    this.isDone = true;
    this.view.listAwards.touchable = true;
    this.view.ShowButton.selectedIndex = 1;
    this.view.movButton.play();
    this.showNextHero();
  }

  private showNextHero(): void {
    if (!this.isDone) return;
    const hero = this.heroes.shift();
    if (hero) {
      CGame.ui.showPanel(CARD, hero, this.news.get(hero) ?? true);
      this.news.set(hero, false);
    } else {
      this.news.clear();
      App.U.buyHeroGiftAc();
    }
  }

  // ---- again ---------------------------------------------------------------------------------------------------------

  private showPrice(button: UI_BtnContinue): void {
    const [item, amount] = draws[kindOf(this.drawn, this.pool, false)].cost();
    button.ActModel.selectedIndex = this.drawn === Drawn.Heroes ? 0 : 1;
    button.desStr.text = LMgr.TN(AGAIN[button.ActModel.selectedIndex]);
    if (item === undefined || amount === undefined) return;
    button.itemIcon.url = itemInfo(item)?.row.Icon ?? '';
    button.txtCount.text = amount * (this.isTen ? TEN : 1);
    this.view.txtCount.text = LMgr.Targs(OWNED, App.U.getTotalAmount(item));
  }

  private drawAgain(): void {
    if (!this.isDone) return;
    this.news.clear();
    App.P.getHeroData().sendHeroPubMessage(kindOf(this.drawn, this.pool, this.isTen));
  }
}
