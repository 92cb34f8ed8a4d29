// A friend, or somebody who would like to be one.
import { App } from '#core/hub/App';
import { LEVEL } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { inItsDirection, onOneLine } from '#core/language/playerText';
import { FriendsMgr } from '#data/friends/FriendsMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import type { FriendBaseInfo } from '#protocol/index';
import { LookMapModel } from '#types/cdef/index';
import type { UI_FriendsCell } from '#ui/bindings/FriendsRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { mayTakePoints } from './points';
import { showHead, showPerson } from './showPerson';

/**
 * One cell serves both friends and applicants, and setData's second argument decides which face it
 * shows. The buttons act on the person stored by setData, through small functions below the class
 * that check the person's state before they send anything. The cell changes no data itself: after
 * a request it looks the same until setData is called again.
 */
const SAYS = 30097;
const TAKEN_TODAY = 21405;
const SENT_TODAY = 21406;
const BADGE_LEFT = 1;
const [REFUSE, ACCEPT] = [0, 1] as const;
/** `Get` of a friend. */
const [WAITS, TAKEN] = [1, 2];

/** Pages of `HelpModel`. */
const enum Help {
  None = 0,
  Helped = 1,
  Wanted = 2,
}

export class FriendsCell extends UIComponent<UI_FriendsCell> {
  private head!: ComPlayerHeadIcon;
  private person: FriendBaseInfo | null = null;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.userIcon));
    // With touch off, the head doesn't catch presses, and they can reach what lies beneath it.
    this.head.touchEnabled = false;
    this.captions({ clearBtn: 50121, okBtn: 50122 });
  }

  protected override regEvent(): void {
    const { bgBox, clearBtn, okBtn, btnGetPoint, btnSendPoint, btnFriendGoto } = this.view;
    // Wraps an action so that it gets the person held at the moment of the click. A cell that was
    // never filled does nothing.
    const on = (act: (person: FriendBaseInfo) => unknown) => () => this.person && act(this.person);
    bgBox.onClick(
      on(({ FriendId }) => App.U.showUserInfoPanel(FriendId)),
      this,
    );
    clearBtn.onClick(
      on(({ FriendId }) => FriendsMgr.it().sendC2S_FriendDoApply(FriendId, REFUSE)),
      this,
    );
    okBtn.onClick(
      on(({ FriendId }) => FriendsMgr.it().sendC2S_FriendDoApply(FriendId, ACCEPT)),
      this,
    );
    btnGetPoint.onClick(on(takePoint), this);
    btnSendPoint.onClick(on(sendPoint), this);
    btnFriendGoto.onClick(on(visit), this);
  }

  setData(person: FriendBaseInfo, isApplication: boolean): void {
    const { view } = this;
    this.person = person;
    showHead(this.head, getPlayerHeadUrl(person.HeadId), person.Vip, BADGE_LEFT);
    showPerson(person, { name: view.userNameLabel, region: view.locLabel, regionIcon: view.areaIcon });
    // Nothing here fills these two labels, so they are blanked instead of keeping whatever text
    // they had.
    view.timeLabel.text = view.onLineLabel.text = '';
    view.cellType.isOn = isApplication;
    // An applicant's own words take the place of the level, put on one line to fit the label.
    // Without words the level is shown, as for a friend.
    view.userLvLabel.text =
      isApplication && person.Str
        ? LMgr.TN(SAYS) + inItsDirection(onOneLine(person.Str))
        : LMgr.Targs(LEVEL, person.Identity);
    // Only 1 leaves the button lit: with 0 or no value there is nothing to take, and with 2 it has
    // been taken.
    view.btnGetPoint.grayed = person.Get !== WAITS;
    view.btnSendPoint.grayed = Boolean(person.Send);
    view.HelpModel.selectedIndex = isApplication ? Help.None : helpOf(person);
  }
}

/**
 * Without TarInfo no help is shown. Otherwise a Get of 0 or none gives Wanted, and 1 or 2 gives
 * Helped, so taking the points doesn't turn the page back.
 */
function helpOf({ TarInfo, Get = 0 }: FriendBaseInfo): Help {
  if (!TarInfo) return Help.None;
  return Get >= WAITS ? Help.Helped : Help.Wanted;
}

/**
 * Taken points are answered with a notice, waiting ones are asked for if mayTakePoints agrees, and
 * any other value does nothing.
 */
function takePoint({ Get, FriendId }: FriendBaseInfo): void {
  if (Get === TAKEN) tell(TAKEN_TODAY);
  else if (Get === WAITS && mayTakePoints()) MapMgr.it().sendFriendGetPoint(FriendId);
}

function sendPoint({ Send, FriendId }: FriendBaseInfo): void {
  if (Send) tell(SENT_TODAY);
  else MapMgr.it().sendFriendSendPoint(FriendId);
}

/** Afterwards the friends open again. */
function visit({ FriendId }: FriendBaseInfo): void {
  // Set before the request goes out, so the mode is already in place when the answer comes.
  CMapData.it().showLookViewModel = LookMapModel.FRIEND_LST;
  MapMgr.it().sendUserCityLook(FriendId);
}
