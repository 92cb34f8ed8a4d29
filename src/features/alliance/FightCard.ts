// What a fight is about: who faces whom, or what is fought over, where that is, and how long it takes.
import { CGame } from '#core/hub/CGame';
import { PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { FunOpen } from '#data/progress/FunOpen';
import type { Controller, Loader } from '#kit/index';
import { citySkinOf } from '#map/data/objectTables';
import { MapMgr } from '#map/messages/MapMgr';
import { type GangMuster, MapObjType, type Point } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import type { UI_UnionNewFightListCell } from '#ui/bindings/UnionRes';
import { ComAnimotionAndImgCell } from '#ui/common/icons/ComAnimotionAndImgCell';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIBase } from '#ui/framework/UIBase';
import { countdownOf, isDuel, isMonster, isOurs, opponents, type Side, targetOf } from './fights';

/** Pages of what says who an opponent is. */
const enum Who {
  Player = 0,
  Thing = 1,
  Monster = 2,
}

/**
 * Names just the parts that the card touches, so any view that has them will do. Each opponent's
 * controller and picture are handed in apart, as `sides`.
 */
type FightView = Pick<
  UI_UnionNewFightListCell,
  | ('AtkModel' | 'leftPlayerIcon' | 'rightPlayerIcon' | 'leftPos' | 'rightPos' | 'leftName' | 'rightName')
  | ('comMonster' | 'viewMonster' | 'txtBuildName' | 'buildPos' | 'txtLastTime')
>;
/** Of an opponent who may be a thing. */
type Opponent = readonly [is: Controller, picture: Loader];

/**
 * Draws one fight into a view that somebody else made. `show` may be called again with another
 * fight: it picks between two layouts, a duel with two opponents or a single target, and then sets
 * the countdown, which `tick` keeps up. Before the first `show` there's no fight, and ticks and
 * clicks do nothing.
 */
export class FightCard extends UIBase {
  private fight: GangMuster | null = null;
  private readonly heads: readonly ComPlayerHeadIcon[];
  private readonly opponent: ComAnimotionAndImgCell;
  private readonly target: ComAnimotionAndImgCell;

  constructor(
    private readonly view: FightView,
    private readonly sides: readonly [left: Opponent, right: Opponent],
  ) {
    super();
    const { leftPlayerIcon, rightPlayerIcon, leftPos, rightPos, buildPos } = view;
    this.heads = [leftPlayerIcon, rightPlayerIcon].map((icon) => this.own(ComPlayerHeadIcon.on(icon)));
    this.opponent = this.own(ComAnimotionAndImgCell.on(view.comMonster));
    this.target = this.own(ComAnimotionAndImgCell.on(view.viewMonster));
    this.listen(e.e99999, this.tick);
    // The handlers look up the fight when clicked, so they're set once here and still lead to the
    // place of the fight shown last.
    buildPos.onClick(() => this.fight && goTo(targetOf(this.fight).place), this);
    for (const [side, button] of [leftPos, rightPos].entries())
      button.onClick(() => this.fight && goTo(opponents(this.fight)[side as Side].place), this);
  }

  show(fight: GangMuster): void {
    this.fight = fight;
    const isAlone = isDuel(fight);
    // Two yes-or-no answers make one page: 0 is our duel, 1 a duel that isn't ours, 2 our fight
    // over a target and 3 such a fight of others.
    this.view.AtkModel.selectedIndex = (isOurs(fight) ? 0 : 1) + (isAlone ? 0 : 2);
    if (isAlone) this.showDuel(fight);
    else this.showTarget(fight);
    // Without this the countdown of the fight shown before would stay until the next `e.e99999`.
    this.tick();
  }

  private showDuel(fight: GangMuster): void {
    const { leftName, rightName, leftPos, rightPos } = this.view;
    const names = [leftName, rightName] as const;
    const ways = [leftPos, rightPos] as const;
    const { Tar } = fight;
    // Looked for in the target alone, yet used below for whichever side isn't a player.
    const monster = Tar && isMonster(Tar) ? Tar : null;
    for (const [side, { name, picture, isPlayer, level, place }] of opponents(fight).entries()) {
      const [is, thing] = this.sides[side as Side];
      is.selectedIndex = isPlayer ? Who.Player : monster ? Who.Monster : Who.Thing;
      // Emptied for a side that isn't a player, as the card may still hold the head from an
      // earlier fight; the picture below is emptied for the same reason.
      this.heads[side]?.setIcon(isPlayer ? picture : '');
      // Level 0 is shown as nothing rather than as a number.
      this.heads[side]?.setPlayerLv(level || '');
      thing.url = isPlayer || monster ? '' : picture;
      names[side as Side].text = name;
      ways[side as Side].title = LMgr.Targs(PLACE, place.X, place.Y);
    }
    if (monster) this.opponent.setData(monster.Type, monster.CId);
  }

  /** Monsters move; a ruler's city wears its skin. */
  private showTarget(fight: GangMuster): void {
    const { view } = this;
    const { Tar } = fight;
    const { name, picture, place } = targetOf(fight);
    view.txtBuildName.text = name;
    view.buildPos.title = LMgr.Targs(PLACE, place.X, place.Y);
    // A monster is drawn by its type and id, and a player's city by the skin for its `Castle` and
    // `MLv`, taken as 0 and 1 if absent. Anything else has a ready picture.
    if (Tar && isMonster(Tar)) this.target.setData(Tar.Type, Tar.CId);
    else if (Tar?.Type === MapObjType.Player)
      this.target.setData_3(citySkinOf(Tar.Castle ?? 0, Tar.MLv ?? 1));
    else this.target.setData_3(picture);
  }

  private tick(): void {
    if (!this.fight) return;
    const { text, end } = countdownOf(this.fight);
    // Never below 0: an end at 1000 leaves 60 seconds at 940, and still 0 at 1010, when the fight
    // may not have been taken away yet.
    const left = Math.max(0, end - CGame.time.serverTime);
    // An end of 0 means that there's nothing to count down to, and the text is cleared.
    this.view.txtLastTime.text = end > 0 ? LMgr.Targs(text, CGame.time.formatSec(left)) : '';
  }

  override onDestroy(): void {
    super.onDestroy();
    // These loaders belong to the view that was handed in, so their pictures are let go by hand.
    for (const [, thing] of this.sides) thing.url = '';
    this.giveBack();
  }
}

function goTo({ X, Y }: Point): void {
  // Comes before the panels are hidden, so a player who may not go there keeps his windows open.
  if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1006, true)) return;
  CGame.ui.hideAllPanel();
  MapMgr.it().sendWorldMapInfo(X, Y, true);
}
