// All posts have been filled at once: what each adds now, and what it added before.
import { App } from '#core/hub/App';
import { OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { AppointData } from '#data/posts/AppointData';
import type { Appoints } from '#protocol/index';
import { UI_OneKeyAppointWnd } from '#ui/bindings/AppointRes';
import { ComAttrCell_4, type ComparedAttribute, Trend } from '#ui/common/rows/attributeRows';
import { UIWindow } from '#ui/framework/UIWindow';
import { bonusOf } from './bonus';

/** By how the value changes. */
const TRENDS = [Trend.Same, Trend.Up, Trend.Down] as const;

/**
 * One heading with its lines, as ComAttrCell_4 takes them.
 */
interface Group {
  titleStr: string;
  listData: readonly ComparedAttribute[];
}

function compare(before: Appoints, after: Appoints): Group[] {
  // Turns the places of one post into heroes; a post that is absent from the record gives an empty
  // list.
  const heroesOf = (posts: Appoints, post: string) =>
    Object.values(posts[post] ?? {}).map((hero) => App.P.getHeroData().getDataByID(hero));
  return Object.entries(AppointData.it().getAllAppointIdData()).flatMap(([id, post]) => {
    // Both sides use the heroes as they are now, so a difference comes from who stands where and
    // not from a hero's growth since the earlier filling.
    const [old, now] = [before, after].map((posts) => bonusOf(post, heroesOf(posts, id)));
    // An attribute that is 0 both before and after is dropped, while one that goes from 0 to 12 or
    // from 12 to 0 stays. addState serves as the index into TRENDS, so 1 gives Trend.Up.
    const listData = Object.values(App.U.getAttributeCompare_2(old ?? null, now ?? null))
      .filter(({ aAttrValue, bAttrValue }) => aAttrValue !== 0 || bAttrValue !== 0)
      .map((line) => ({
        des_0: line.attrName,
        value_0: line.aSortAttrValue,
        value_1: line.bSortAttrValue,
        hideJianTou: true,
        jianTouType: TRENDS[line.addState],
      }));
    // A post without lines gives an empty array, which flatMap removes, so no heading stands
    // alone.
    return listData.length > 0 ? [{ titleStr: LMgr.TC(post.appointCfg.WRTypeName), listData }] : [];
  });
}

export class OneKeyAppointWnd extends UIWindow<UI_OneKeyAppointWnd> {
  static {
    this.register(UI_OneKeyAppointWnd, { title: 51313, closedBy: ['closeBtn'] });
  }

  override onInit({ oldData, newData }: { oldData: Appoints; newData: Appoints }): void {
    const { closeBtn, list } = this.view;
    closeBtn.title = LMgr.TN(OK);
    const groups = compare(oldData, newData);
    list.setVirtual();
    this.rowsOf(list, ComAttrCell_4)(groups);
  }
}
