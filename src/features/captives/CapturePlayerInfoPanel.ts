// The player is held captive: by whom, for how long, and the ways out.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { callForHelp } from '#data/chat/callForHelp';
import { FriendData } from '#data/friends/FriendData';
import { FriendsMgr } from '#data/friends/FriendsMgr';
import { AwardData } from '#data/items/AwardData';
import { getLocalName } from '#data/items/names';
import { tell } from '#data/tell';
import { setButton } from '#features/world/cards/setButton';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import type { CaptureObj } from '#protocol/index';
import { ButtonColor } from '#types/cdef/index';
import { e } from '#types/events';
import { UI_CapturePlayerInfoPanel } from '#ui/bindings/SceneRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip, ItemTipType } from '#ui/common/CommonTip';
import type { TipItemPanel } from '#ui/common/dialogs/TipItemPanel';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { showRuler } from './rulerLine';

/**
 * Shows a captive player who holds him, the ransom and the time left, with six buttons for dealing
 * with the captor. The captor isn't stored: a getter reads him from CMapData on each use.
 * syncDisplay draws him and rebuilds the actions, which belong to the buttons by index, so both
 * lists must keep the same order. Events redraw the window, or close it once there is no captor.
 */
const HELD = 21332;
const FROM = 21335;
const FREE_IN = 21379;
const CANT_PAY = 21389;
const PAY = 21341;

/**
 * The handler is given the captor as he is at the tap, not as he was when the button was drawn.
 */
type Action = readonly [color: ButtonColor, title: TextKey, act: (captor: CaptureObj) => unknown];

const [RED, YELLOW, BLUE] = [
  ButtonColor.BTN_COLOR_RED,
  ButtonColor.BTN_COLOR_YELLOW,
  ButtonColor.BTN_COLOR_BLUE,
];

export class CapturePlayerInfoPanel extends UIWindow<UI_CapturePlayerInfoPanel> {
  static {
    this.register(UI_CapturePlayerInfoPanel, { title: 21331, closedBy: ['bgMask'] });
  }

  private head!: ComPlayerHeadIcon;
  private actions: readonly Action[] = [];
  /**
   * The payment dialog that was opened last, kept so that syncDisplay can renew the price in it
   * while it's open.
   */
  private question: TipItemPanel | null = null;

  override onInit(): void {
    const { userIcon, txtTitle } = this.view;
    this.head = this.own(ComPlayerHeadIcon.on(userIcon));
    txtTitle.text = LMgr.TN(HELD);
    this.syncDisplay();
  }

  private get buttons() {
    const { btnAct1, btnAct2, btnAct3, btnAct4, btnAct5, btnAct6 } = this.view;
    // In the order of the array from actionsFor: index 4 pays, index 5 asks for help.
    return [btnAct1, btnAct2, btnAct3, btnAct4, btnAct5, btnAct6];
  }

  protected override regEvent(): void {
    // Handlers are attached once and look their action up by place at the tap, so syncDisplay can
    // replace the actions without touching them. A place without an action does nothing.
    for (const [place, button] of this.buttons.entries())
      button.onClick(() => {
        const { captor } = this;
        if (captor) this.actions[place]?.[2](captor);
      }, this);
    this.listen(e.e99999, this.showTime);
    this.listen(e.e20078, () => (this.captor ? this.syncDisplay() : this.hiddenSelf()));
    for (const event of [e.e56000, e.e56003] as const) this.listen(event, this.syncDisplay);
  }

  private get captor(): CaptureObj | null {
    return CMapData.it().selfCaptureMaster;
  }

  private syncDisplay(): void {
    const { captor, view } = this;
    if (!captor?.Obj) return;
    showRuler(view, this.head, captor.Obj);
    const region = getLocalName(captor.Obj.UPos ?? '');
    view.txtLocal.text = region ? LMgr.Targs(FROM, region) : '';
    view.txtMoney.text = captor.Money?.[0]?.[1] ?? '';
    // It has changed while he's asked whether he pays.
    if (this.question?.isInited) this.question.updateInfo(LMgr.TN(PAY), ransomOf(captor));
    // Paying needs this window, for the dialog it keeps and to close itself, so it's passed in.
    // The arrow keeps `this` bound.
    this.actions = actionsFor(captor, () => this.payRansom());
    for (const [place, button] of this.buttons.entries()) {
      const action = this.actions[place];
      if (action) setButton(button, action[0], action[1]);
    }
    this.showTime();
  }

  private payRansom(): void {
    const { captor } = this;
    if (!captor) return;
    const ransom = ransomOf(captor);
    // The player must own enough of every part: 499 of an item against a price of 500 is refused.
    // The length is checked because every() is true for an empty list, which would open a dialog
    // with nothing to pay.
    if (ransom.length > 0 && ransom.every((part) => App.U.getTotalAmount(part.itemCfgID) >= part.amount))
      this.question = CommonTip.showItemListTip(LMgr.TN(PAY), ransom, ItemTipType.ITEM_TIP_TYPE_0, () => {
        // The message carries no amount, and the window closes without waiting for an answer.
        MapMgr.it().sendCaptureTurnInMoney();
        this.hiddenSelf();
      });
    else tell(CANT_PAY);
  }

  private showTime(): void {
    // Unlike syncDisplay, this also runs without a captor, with 0 as his time.
    const left = CGame.time.getLastSec(this.captor?.Time ?? 0);
    this.view.txtLastTime.text = LMgr.Targs(FREE_IN, CGame.time.formatSec(left));
  }
}

function actionsFor({ Obj }: CaptureObj, pay: () => void): Action[] {
  const id = Obj.UId;
  // Read anew at each redraw, so the first button switches between adding and removing a friend,
  // and the third between blocking and unblocking. FriendData wants the id as a string, the other
  // calls take it as it is.
  const isFriend = FriendData.it().isFriend(String(id));
  const isBlocked = FriendData.it().isBlackFriend(String(id));
  return [
    isFriend
      ? [RED, 30078, () => FriendsMgr.it().askToUnfriend(id)]
      : [YELLOW, 30077, () => CGame.ui.showPanel('FriendsApplyWnd', id)],
    [BLUE, 30084, () => CGame.ui.showPanel('FriendPrivateChatWnd', id, Obj.UName)],
    [RED, isBlocked ? 51103 : 20405, () => FriendsMgr.it().C2SBlackList(id, isBlocked ? 1 : 0)],
    [RED, 21336, () => CGame.ui.showPanel('CaptureArmyInfoPanel', id)],
    [YELLOW, 21337, pay],
    [BLUE, 21338, askForHelp],
  ];
}

/**
 * Covers all pairs, while the window's money line shows just the first. Missing Money becomes an
 * empty list, which payRansom refuses.
 */
const ransomOf = ({ Money = [] }: CaptureObj): AwardData[] =>
  Money.map(([item, amount]) => new AwardData(item, amount));

/** Shows the alliance where he is, and who holds him. */
function askForHelp({ Obj }: CaptureObj): void {
  const { xTile, yTile } = CMapData.it().selfInfo;
  callForHelp('captive', [xTile, yTile], Obj.GCode, Obj.UName);
}
