// One skill of a divine beast at a level: what it gives now, and at the next level.
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { AttributeData } from '../attributes/AttributeData';
import { AttributeValue } from '../attributes/AttributeValue';

/**
 * Everything is worked out once in the constructor. An unknown skill keeps the defaults, so it
 * reads as locked and without texts.
 */
export class GodBeastAttribData {
  readonly unlockLevel: number = 0;
  readonly isUnlocked: boolean = false;
  readonly attribName: string = '';
  readonly currentAttrib: string = '';
  readonly nextAttrib: string = '';

  constructor(skillId: number, level: number) {
    const row = csvMgr.getDataById('GodBeastSkill', skillId);
    if (!row) return;
    this.unlockLevel = row.Level;
    this.isUnlocked = level >= this.unlockLevel;
    this.attribName = LMgr.TC(row.Desc);
    // Skills with a `PlayerBuff` get no texts. Otherwise attributes go before limits: null from
    // the first reader means that the row isn't of its kind, and only then is the second one
    // tried.
    const textAt = !row.PlayerBuff && (attributeTexts(row) ?? limitTexts(row));
    if (!textAt) return;
    this.currentAttrib = textAt(level);
    this.nextAttrib = textAt(level + 1);
  }
}

type TextAt = (level: number) => string;

function attributeTexts({ AttrId, LvAttrId }: Row<'GodBeastSkill'>): TextAt | null {
  if (!(AttrId > 0 && LvAttrId > 0)) return null;
  const [base, growth] = [AttrId, LvAttrId].map((id) =>
    new AttributeData().formatFromConfigID(Number(id)).getFirstValue(),
  );
  // Base and growth can be added only if they are the same attribute; otherwise both texts are
  // empty, and the limit isn't tried.
  if (!base || base.key !== growth?.key) return () => '';
  return (level) => `+${new AttributeValue(base.key, base.value + growth.value * level).getValueString()}`;
}

function limitTexts({ Limit, ExtLv }: Row<'GodBeastSkill'>): TextAt | null {
  const limit = listCell<number>(Limit);
  if (limit.length < 3 || !(ExtLv > 0)) return null;
  // A second entry of 150 with `ExtLv` 25 makes 200 at level 2, shown as 2%, and 225 at level 3,
  // shown as 2.25%.
  return (level) => `${CMath.getNumRoundString((Number(limit[1]) + ExtLv * level) / 100, 2)}%`;
}
