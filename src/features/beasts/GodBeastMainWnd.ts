// The divine beasts: one is chosen, and hatched, fed or shown in the city.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { Utils } from '#core/runtime/Utils';
import { csvMgr } from '#core/tables/csvMgr';
import { GodBeastMgr } from '#data/heroes/GodBeastMgr';
import type { GodBeastRow } from '#data/heroes/tables';
import { e } from '#types/events';
import { UI_GodBeastMainWnd } from '#ui/bindings/GodBeastRes';
import { ComGodBeastIcon } from '#ui/common/ComGodBeastIcon';
import { CommonFullScreenWnd } from '#ui/common/CommonFullScreenWnd';
import { UIWindow } from '#ui/framework/UIWindow';
import { AttribLine, BeastView } from './BeastView';

const TITLE = 20982;
const [HATCH, AT_ONCE, FEED, SHOW, SHOWN] = [54757, 20108, 20984, 'beast.show', 'beast.shown'];
const [GIFTS, HATCHING] = [54764, 54203];
const MINUTE = 60;

/** Pages of `Model`. */
const enum Beast {
  Egg = 0,
  Hatched = 1,
  Shown = 2,
  Full = 3,
  FullShown = 4,
  Hatching = 5,
}

export class GodBeastMainWnd extends UIWindow<UI_GodBeastMainWnd> {
  static {
    register('GodBeastMainWnd', this);
  }

  private readonly rows: readonly GodBeastRow[] = csvMgr.getCsvDataArray('GodBeast') ?? [];
  private selected = 0;
  private beast!: BeastView;

  constructor() {
    super(UI_GodBeastMainWnd);
  }

  override onInit(): void {
    const { view } = this;
    const frame = this.own(CommonFullScreenWnd.on(view.comPanel, LMgr.TN(TITLE), this));
    frame.setWhiteBgVisible(false);
    frame.setExtendBackgroundVisible(true);
    frame.setExtendBackground('bgHeroInfo_4_png');
    this.beast = this.own(new BeastView(view));
    view.btnHatch.title = LMgr.TN(HATCH);
    view.btnFast.title = LMgr.TN(AT_ONCE);
    view.btnRaise.title = LMgr.TN(FEED);
    view.desStr_0.text = LMgr.TN(GIFTS);
    view.desStr_1.text = LMgr.TN(HATCHING);
    this.list(view.lstAttrib, AttribLine, (line, index) => {
      const attribute = App.P.getGodBeastData().getGodBeastAttrib(this.beastId)[index];
      if (attribute) line.show(attribute);
    });
    this.list(view.lstBeast, ComGodBeastIcon, this.drawIcon);
    const shown = this.rows.findIndex(({ Id }) => Number(Id) === App.P.getGodBeastData().viewId);
    this.selected = Math.max(0, shown);
  }

  protected override regEvent(): void {
    const { view } = this;
    view.lstBeast.onRowClick((_, index) => {
      this.selected = index;
      this.refresh();
    }, this);
    for (const button of [view.btnHatch, view.btnFast])
      button.onClick(() => CGame.ui.showPanelByName('GodBeastUnlockPanel', [this.rows[this.selected]]), this);
    view.btnRaise.onClick(() => CGame.ui.showPanelByName('GodBeastRaiseWnd', [this.beastId]), this);
    view.btnView.onClick(() => GodBeastMgr.it().sendGodBeastView(this.beastId), this);
    view.skillIcon.onClick(this.tellSkill, this);
    for (const changed of [e.e29001, e.e29003, e.e29004] as const) this.listen(changed, this.refresh);
    this.listen(e.e99999, this.countDown);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
    this.view.lstBeast.showRow(this.selected);
  }

  override reShow(): void {
    this.refresh();
  }

  private get beastId(): number {
    return Number(this.rows[this.selected]?.Id ?? 0);
  }

  private drawIcon(icon: ComGodBeastIcon, index: number): void {
    const id = Number(this.rows[index]?.Id);
    icon.setData(id, App.P.getGodBeastData().getGodBeastUnlockedFlag(id));
    icon.isSelected = index === this.selected;
  }

  private refresh(): void {
    const { view, beastId: id } = this;
    const store = App.P.getGodBeastData();
    view.lstBeast.itemCount = this.rows.length;
    this.beast.show(id, store.getData(id));
    view.Model.selectedIndex = this.model;
    view.btnView.title = store.viewId === id ? LMgr.TC(SHOWN) : LMgr.TC(SHOW);
    view.btnView.enabled = store.viewId !== id;
    App.U.setGObjectRedFlag(view.btnRaise, store.IsHasRedFlag(id));
    this.showSkill();
    this.countDown();
  }

  private get model(): Beast {
    const store = App.P.getGodBeastData();
    const { beastId: id } = this;
    if (!store.getData(id)) return Beast.Egg;
    if (!store.getGodBeastUnlockedFlag(id)) return Beast.Hatching;
    const isShown = store.viewId === id;
    if (store.getGodBeastIsMaxLevel(id)) return isShown ? Beast.FullShown : Beast.Full;
    return isShown ? Beast.Shown : Beast.Hatched;
  }

  private showSkill(): void {
    const { skillIcon } = this.view;
    const skill = csvMgr.getDataById('GodBeastSkill', this.rows[this.selected]?.UseSkill ?? 0);
    skillIcon.iconLoader.url = `godBeastIcon_${this.beastId}_png`;
    skillIcon.txtName.text = skill ? LMgr.TC(skill.Name) : '';
    skillIcon.Model.selectedIndex = App.P.getGodBeastData().getGodBeastSkillUnlockedFlag(this.beastId)
      ? 1
      : 0;
  }

  private tellSkill(): void {
    const corner = this.view.skillIcon.localToGlobal(0, 0);
    const level = App.P.getGodBeastData().getData(this.beastId)?.Lv ?? 0;
    CGame.ui.showPanelByName('TipGodBeastSkillPanel', [this.beastId, corner, level]);
  }

  /** Every second while an egg is being hatched. */
  private countDown(): void {
    const { barTime, Model } = this.view;
    const beast = App.P.getGodBeastData().getData(this.beastId);
    if (!beast || Model.selectedIndex !== Beast.Hatching) return;
    const left = CGame.time.getLastSec(beast.Time);
    barTime.max = MINUTE * Number(this.rows[this.selected]?.HatchTime ?? 1);
    barTime.value = barTime.max - left;
    barTime.titleStr.text = Utils.formatSec(left);
    if (left === 0) this.refresh();
  }
}
