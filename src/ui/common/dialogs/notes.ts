// Notes that open beside what was tapped and close at the next tap: items, research, skills.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import {
  attributesOfShown,
  describeSkill,
  getCurHeroDangeSkillAllAttrData,
  getNoGetHeroDangeSkillAllAttrData,
  type SkillBonus,
} from '#data/heroes/bonus';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { itemInfo } from '#data/items/itemInfo';
import { aboutItem } from '#data/items/names';
import type { Component, KitObject } from '#kit/index';
import {
  UI_CommonGodBeastSkillDescPanel,
  UI_CommonHeroSkillDescPanel,
  UI_ConQuestDanWnd,
  UI_TipItemInfoPanel,
} from '#ui/bindings/CommonRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShownHero } from '#ui/common/icons/CHeroSkillIcon';
import { UIWindow, type WindowArgs } from '#ui/framework/UIWindow';

const NAME_AND_LEVEL = 20526;
const LOCKED = 54687;
/** From the tapped icon to its note. */
const DISTANCE = 18;

type Place = { x: number; y: number } | null;

/** Above a point, or below the icon there if the screen ends. */
function standAt(note: KitObject, point: Place, iconHeight = 104): void {
  if (!point || point.y === 0) return;
  const above = point.y - note.height - DISTANCE;
  note.y = above > 0 ? above : point.y + iconHeight + DISTANCE;
}

/** What an item is. */
export class TipAwardInfoPanel extends UIWindow<UI_TipItemInfoPanel> {
  static {
    this.register(UI_TipItemInfoPanel, {
      name: 'TipAwardInfoPanel',
      closedBy: ['closeBtn', 'sprMask'],
      layer: 'UITips',
    });
  }

  private icon!: CAwardIcon;

  override onInit(itemId: number, tapped: Component | null = null): void {
    this.icon = this.own(CAwardIcon.on(this.view.awardIcon, { tip: false }));
    this.show(itemId, tapped);
  }

  protected override onOpenedAgain(...args: WindowArgs<'TipAwardInfoPanel'>): void {
    this.show(...args);
  }

  private show(itemId: number, tapped: Component | null = null): void {
    const { txtName, txtDesc, groupInfo } = this.view;
    this.icon.setConfigData(itemId, 1);
    const row = itemInfo(itemId)?.row;
    txtName.text = row ? LMgr.TC(row.Name) : '';
    txtDesc.text = row ? aboutItem(row) : '';
    if (tapped) standAt(groupInfo, tapped.localToGlobal(0, 0), tapped.height);
  }
}

/** A word about something, with an arrow to it. */
export class ConQuestDanWnd extends UIWindow<UI_ConQuestDanWnd> {
  static {
    this.register(UI_ConQuestDanWnd, { closedBy: ['sprMask'] });
  }

  override onInit(text: string, point: Place = null): void {
    const { desStr, jianIcon } = this.view;
    desStr.text = text;
    if (point) jianIcon.setXY(point.x, point.y);
  }
}

/** What `TipContentPanel` tells of. */
export const enum Content {
  Item = 1,
  Research = 2,
}

export class TipContentPanel extends UIWindow<UI_CommonHeroSkillDescPanel> {
  static {
    this.register(UI_CommonHeroSkillDescPanel, { name: 'TipContentPanel', closedBy: ['sprMask'] });
  }

  override onInit(point: Place, kind: Content, { cId }: { cId: number }): void {
    const { skillTipCell } = this.view;
    const [name, text] = kind === Content.Item ? itemNote(cId) : researchNote(cId);
    skillTipCell.txtName.text = name;
    skillTipCell.txtDesc.text = text;
    standAt(skillTipCell, point);
  }
}

function itemNote(id: number): readonly [string, string] {
  const row = itemInfo(id)?.row;
  return row ? [LMgr.TC(row.Name), aboutItem(row)] : ['', ''];
}

function researchNote(id: number): readonly [string, string] {
  const row = csvMgr.getDataById('College', id);
  return row
    ? [LMgr.Targs(NAME_AND_LEVEL, LMgr.TC(row.Name), row.Level), App.U.getCollegeDescInfo(row)]
    : ['', ''];
}

/** What a skill does, with the numbers that it has for this hero. */
export class TipHeroSkillDescPanel extends UIWindow<UI_CommonHeroSkillDescPanel> {
  static {
    this.register(UI_CommonHeroSkillDescPanel, {
      name: 'TipHeroSkillDescPanel',
      closedBy: ['sprMask'],
      layer: 'UITips',
    });
  }

  override onInit(
    own: HeroInfoData | null,
    skillId: number,
    level = 1,
    point: Place = null,
    shown: ShownHero | null = null,
  ): void {
    const { skillTipCell } = this.view;
    const bonus = own ? getCurHeroDangeSkillAllAttrData(own, skillId, level) : bonusOf(shown, skillId, level);
    const heroId = own?.cfgID ?? shown?.cfg.Id ?? 0;
    if (bonus) {
      const name = LMgr.TC(bonus.itemCfg.Name);
      const isFirst = firstSkillOf(heroId) === skillId;
      skillTipCell.txtName.text = isFirst ? name : LMgr.Targs(NAME_AND_LEVEL, name, Math.max(1, level));
      skillTipCell.txtDesc.text = describeSkill(bonus);
    }
    standAt(skillTipCell, point);
  }
}

function bonusOf(shown: ShownHero | null, skillId: number, level: number): SkillBonus | null {
  if (!shown) return null;
  const attributes = attributesOfShown(shown.cfg, shown.heroStar, shown.heroLv);
  return getNoGetHeroDangeSkillAllAttrData(attributes, skillId, Math.max(1, level));
}

/** Every hero's own skill has no level that players know of. */
const firstSkillOf = (heroId: number): number | undefined =>
  listCell<number>(csvMgr.getCsvData('Hero')?.[heroId]?.SkillId)[0];

/** The skill that a divine beast uses in battle. */
export class TipGodBeastSkillPanel extends UIWindow<UI_CommonGodBeastSkillDescPanel> {
  static {
    this.register(UI_CommonGodBeastSkillDescPanel, {
      name: 'TipGodBeastSkillPanel',
      closedBy: ['bgMask'],
      layer: 'UITips',
    });
  }

  override onInit(beastId = 0, point: Place = null, level = 0): void {
    const { skillTipCell } = this.view;
    const skill = csvMgr.getDataById('GodBeastSkill', csvMgr.getDataById('GodBeast', beastId)?.UseSkill ?? 0);
    skillTipCell.desStr.text = LMgr.TN(LOCKED);
    skillTipCell.txtName.text = skill ? LMgr.TC(skill.Name) : '';
    skillTipCell.txtDesc.text = skill ? LMgr.TC(skill.Desc) : '';
    skillTipCell.IsLocked.isOn = level < (skill?.Level ?? 0);
    standAt(skillTipCell, point);
  }
}
