// A hero presents himself.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { LoadAsync } from '#core/resources/LoadAsync';
import { SoundControl } from '#core/sound/SoundControl';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { getHeroSkillDesc } from '#data/heroes/bonus';
import { HeroMgr } from '#data/heroes/HeroMgr';
import { getItemName } from '#data/items/names';
import { delay } from '#engine/index';
import { HeroQuality, SysMsgId } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { UI_HeroGetNewPanel } from '#ui/bindings/HeroRes';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { heroPages } from '#ui/common/icons/heroLooks';
import { UIWindow } from '#ui/framework/UIWindow';
import { QualityLight } from './QualityLight';
import { tellAlliance } from './tellAlliance';

const NAME = 20827;
const KNOWN = 20503;
const TELL = 54790;
/** ms */
const PATIENCE = 2000;

export class HeroGetNewPanel extends UIWindow<UI_HeroGetNewPanel> {
  static {
    this.register(UI_HeroGetNewPanel);
  }

  private heroId = 0;

  override onInit(heroId: number, isNew = true): void {
    this.heroId = heroId;
    HeroMgr.it().getAddHeroData().delete(heroId);
    const { btnShare_2 } = this.view;
    this.captions({ btnOK: OK, txtShare: TELL });
    btnShare_2.visible = ChannelMgr.it().isWxGameAc();
    const row = csvMgr.getDataById('Hero', heroId);
    if (row) this.present(row, isNew);
  }

  protected override regEvent(): void {
    this.view.btnOK.onClick(this.leave, this);
    this.view.btnShare_2.onClick(() => ChannelMgr.it().share(), this);
  }

  /** He comes when he can be seen; on a poor line at least his name does. */
  protected override onShowDone(): void {
    super.onShowDone();
    this.view.visible = false;
    LoadAsync.it().load(this.view.imgHero.url, this.appear, this);
    delay(PATIENCE, this.appear, this);
  }

  private appear(): void {
    if (!this.view || this.view.visible) return;
    this.view.visible = true;
    this.view.movShow.play();
    SoundControl.playSoundE(csvMgr.getDataById('Hero', this.heroId)?.Sound ?? 0, true);
  }

  private present(row: Row<'Hero'>, isNew: boolean): void {
    const { view } = this;
    const { type, quality } = heroPages(row);
    view.imgBgBottom.url = `bgHeroInfo_${quality}_png`;
    view.imgShandow.url = 'bgShandow_png';
    view.imgHero.url = ConstUI.getHeroImageResPath(row.Id);
    view.txtName.text = LMgr.Targs(NAME, LMgr.TC(row.Title), LMgr.TC(row.Name));
    view.HeroType.selectedIndex = type;
    view.Quality.selectedIndex = quality;
    const canTell = quality >= HeroQuality._3 && App.F.getHasFamily();
    view.ShowShare.selectedIndex = canTell ? 1 : 0;
    const fragments = `${getItemName(row.Fragment)} x${row.Split}`;
    view.txtDesc.text = isNew ? '' : LMgr.Targs(KNOWN, fragments);
    this.own(new QualityLight(view.comEffBottom, view.comEffTop)).show(quality);
    this.showSkill(row);
  }

  private showSkill(row: Row<'Hero'>): void {
    const { skillIcon, txtSkillDesc } = this.view;
    const skill = listCell<number>(row.SkillId).find((id) => id > 0);
    const icon = this.own(CHeroSkillIcon.on(skillIcon));
    icon.isVisible = skill !== undefined;
    icon.isShowLevel = false;
    icon.setHeroCfg({ cfg: row, heroLv: 1, heroStar: 0 });
    if (skill) icon.setData(skill, 1);
    txtSkillDesc.text = skill ? getHeroSkillDesc(this.heroId, skill, 1) : '';
  }

  private leave(): void {
    const { ShowShare, btnShare } = this.view;
    if (ShowShare.selectedIndex === 1 && btnShare.selected) tellAlliance(SysMsgId.Hero, [this.heroId]);
    this.hiddenSelf();
  }
}
