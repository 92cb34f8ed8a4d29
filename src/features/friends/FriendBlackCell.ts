// Somebody whom the player doesn't want to hear.
import { LEVEL } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { FriendsMgr } from '#data/friends/FriendsMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { FriendBaseInfo } from '#protocol/index';
import type { UI_FriendBlackCell } from '#ui/bindings/FriendsRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { showHead, showPerson } from './showPerson';

/**
 * Draws one blocked player and offers to lift the block. The head is made once in onInit, setData
 * fills the cell, and the button works from the id that setData stored, so another person can be
 * put into the same cell without binding the click again.
 */
const HEAR_AGAIN = 51103;
const UNBLOCK = 1;
const BADGE_LEFT = 1;

export class FriendBlackCell extends UIComponent<UI_FriendBlackCell> {
  private head!: ComPlayerHeadIcon;
  private userId = 0;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.headIR));
    this.captions({ btn: HEAR_AGAIN });
  }

  protected override regEvent(): void {
    // The id is read at the click and not when binding, so the request names whoever was drawn
    // last.
    this.view.btn.onClick(() => FriendsMgr.it().C2SBlackList(this.userId, UNBLOCK), this);
  }

  setData(person: FriendBaseInfo): void {
    const { playerName, playerLv, locLabel, areaIcon } = this.view;
    this.userId = person.FriendId;
    showHead(this.head, getPlayerHeadUrl(person.HeadId), person.Vip, BADGE_LEFT);
    showPerson(person, { name: playerName, region: locLabel, regionIcon: areaIcon });
    playerLv.text = LMgr.Targs(LEVEL, person.Identity);
  }
}
