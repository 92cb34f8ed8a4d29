// Icons of people, troops, skills, talents and alliances.
import { csvMgr } from '#core/tables/csvMgr';
import { ItemId } from '#protocol/samples/items';
import { ArmyState } from '#types/cdef/world';
import { CMovieUnitType } from '#types/guide';
import {
  UI_ComAnimotionAndImgCell,
  UI_ComArmyIcon,
  UI_ComBigHeroIcon,
  UI_ComHeroSkillIcon,
  UI_ComPlayerHeadIcon,
  UI_ComPlayerTalentIcon,
  UI_ComSkillIcon,
  UI_ComUnionIcon,
  UI_TeamTaskHeadCell,
  UI_TeamTaskHeadNameCell,
} from '#ui/bindings/CommonRes';
import { CArmyIcon } from '#ui/common/icons/CArmyIcon';
import { CBigHeroIcon } from '#ui/common/icons/CBigHeroIcon';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { ComAnimotionAndImgCell } from '#ui/common/icons/ComAnimotionAndImgCell';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { ComUnionIcon } from '#ui/common/icons/ComUnionIcon';
import { CPlayerTalentIcon } from '#ui/common/icons/CPlayerTalentIcon';
import { CSkillIcon } from '#ui/common/icons/CSkillIcon';
import { TeamPart, TeamTaskHeadCell, TeamTaskHeadNameCell } from '#ui/common/rows/TeamTaskHeadCell';
import { Board } from './Board';
import { make } from './make';

/**
 * Builds two pages: one with players, team places and hero places, the other with troops, map
 * units, skills and talent plans. Most helpers make a view, wrap it, set what all examples share,
 * and then let a `change` callback add what is special to one example. The callback therefore has
 * the last word over the shared settings. The pages hang the returned views in the order in which
 * they should be read.
 */
const LONG = 'Wei Qingzhao of the Northern River';
const BOOK = 190002;
/**
 * Passed as `room` to Board.add for icons whose name stands below the view, outside its height.
 * Without it the word under the icon and the next line would be placed right below the view and
 * run into that name.
 */
const NAME = 56;

/**
 * The picture is set first, so each change starts from an icon that already has one;
 * showDefaultIcon, too, is called on an icon that was given head_1.
 */
function head(change: (icon: ComPlayerHeadIcon) => void): UI_ComPlayerHeadIcon {
  const made = ComPlayerHeadIcon.on(make(UI_ComPlayerHeadIcon));
  made.setIcon('head_1');
  change(made);
  return made.view;
}

/**
 * State 0 is this helper's default for troops without an ArmyState; the parameter's type allows it
 * beside the enum.
 */
function troops(amount: number, state: ArmyState | 0 = 0): UI_ComArmyIcon {
  const made = CArmyIcon.on(make(UI_ComArmyIcon));
  made.isShowName = made.isShowNum = true;
  // The id is looked up rather than fixed: the first row with type 1 and level 2. If the table
  // gives no such row, Number(undefined) passes NaN on as the id instead of throwing here.
  made.setData(Number(csvMgr.getDataArr('Arms', { Type: 1, Level: 2 })[0]?.Id), amount, state);
  return made.view;
}

function skill(change: (icon: CHeroSkillIcon) => void): UI_ComHeroSkillIcon {
  const made = CHeroSkillIcon.on(make(UI_ComHeroSkillIcon));
  made.isShowName = made.isShowLevel = made.isShowType = true;
  change(made);
  return made.view;
}

/**
 * Unlike the other helpers it sets nothing of its own, so a plan's whole state comes from
 * `change`.
 */
function talent(change: (icon: CPlayerTalentIcon) => void): UI_ComPlayerTalentIcon {
  const made = CPlayerTalentIcon.on(make(UI_ComPlayerTalentIcon));
  change(made);
  return made.view;
}

/**
 * An empty name stands for a free place. member(TeamPart.Member) sends headType 1 with no picture,
 * while member(TeamPart.Member, 'Shen') sends headType 0 with head_2.
 */
function member(jobValue: TeamPart, nameStr = ''): UI_TeamTaskHeadNameCell {
  const made = TeamTaskHeadNameCell.on(make(UI_TeamTaskHeadNameCell));
  made.upData_2({ jobValue, headType: nameStr ? 0 : 1, headStr: nameStr ? 'head_2' : '', nameStr });
  return made.view;
}

function moving(kind: string, id: number): UI_ComAnimotionAndImgCell {
  const made = ComAnimotionAndImgCell.on(make(UI_ComAnimotionAndImgCell));
  made.setBg();
  made.setData_2(kind, id);
  return made.view;
}

export const icons: Record<string, () => Board> = {
  people() {
    const emblem = ComUnionIcon.on(make(UI_ComUnionIcon));
    emblem.setIcon(3, 2);
    const busy = TeamTaskHeadCell.on(make(UI_TeamTaskHeadCell));
    busy.upData_2({ jobValue: TeamPart.Member, headType: 0, headStr: 'head_3' });
    // The note goes straight to parts of the view, since the data given to upData_2 holds only the
    // place and the head. The switch and the text are set separately.
    busy.view.showDesCell.isOn = true;
    busy.view.showDes.desStr.text = 'Needs your help';
    // This one gets a hero; the last piece of the page is the same icon, wrapped but given no
    // data, to show the place while it's empty.
    const place = CBigHeroIcon.on(make(UI_ComBigHeroIcon));
    place.setData(1001);
    return new Board('paper')
      .heading('Players')
      .add(head((icon) => icon.setPlayerLv(45)))
      .add(head((icon) => icon.setVipLv(12)))
      .add(head((icon) => icon.showDefaultIcon()))
      .add(head((icon) => icon.setIsAddModelIndex(1)))
      .add(emblem.view, 'alliance')
      .heading('Places of a team')
      .add(member(TeamPart.Leader, LONG))
      .add(member(TeamPart.Me, 'Lin Yue'))
      .add(member(TeamPart.Member, 'Shen'))
      .add(member(TeamPart.Member))
      .add(busy.view)
      .heading('Places for heroes')
      .add(place.view)
      .add(CBigHeroIcon.on(make(UI_ComBigHeroIcon)).view);
  },
  skills() {
    const book = CSkillIcon.on(make(UI_ComSkillIcon));
    book.isShowName = book.isShowNum = true;
    book.setConfigData(BOOK, 12);
    // Kept apart because it takes two steps: the skill first, then the selection on top of it.
    const selected = (icon: CHeroSkillIcon): void => {
      icon.setData(BOOK, 3);
      icon.isSelected = true;
    };
    // Where the word is empty, Board writes none, and NAME alone keeps the room. With a word such
    // as "locked", it goes below that room, 4 under it, so it doesn't cover the icon's own name.
    return new Board()
      .heading('Troops')
      .add(troops(250), '', NAME)
      .add(troops(999_999_999, ArmyState.Hospital), '', NAME)
      .add(troops(12, ArmyState.Hurt), '', NAME)
      .add(troops(1, ArmyState.Set), '', NAME)
      .heading('On maps')
      .add(moving(CMovieUnitType.ARMY, 101))
      .add(moving(CMovieUnitType.ARMY, 201))
      .heading('Skills')
      .add(
        skill((icon) => icon.setData(BOOK, 12)),
        'known',
        NAME,
      )
      .add(skill(selected), 'selected', NAME)
      .add(
        skill((icon) => icon.setUnlockFlag(true)),
        'open',
        NAME,
      )
      .add(
        skill((icon) => icon.setUnlockFlag(false, 40)),
        'locked',
        NAME,
      )
      .add(
        skill((icon) => icon.setData(0)),
        'none',
        NAME,
      )
      .add(
        skill((icon) => {
          icon.setData(BOOK, 1);
          // Comes after setData, so that it is applied to an icon that already holds skill BOOK at
          // level 1.
          icon.setLearnModel(1);
        }),
        'learnt',
        NAME,
      )
      .add(book.view, 'book', NAME)
      .heading('Plans of talents')
      .add(talent((icon) => icon.setData(0, true, 1, 'For the wall')))
      .add(talent((icon) => icon.setData(1, true, 2, LONG)))
      .add(talent((icon) => icon.setData(2, false, 0, '')))
      .add(talent((icon) => icon.setUnlockCost(ItemId.Jade, 500)))
      .add(talent((icon) => icon.showSetView()));
  },
};
