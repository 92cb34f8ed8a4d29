// Who is logged in, and his accounts elsewhere, which he can bind or change to. Only the store's build has them.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { LoginMgr } from '#login/LoginMgr';
import { AccData_State } from '#protocol/index';
import { UI_AccountSetWnd, type UI_ChannelCell } from '#ui/bindings/RoleInfoRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { BindAction, BindKind } from './binding';

/**
 * Asked before both ways of leaving the current account: changing to another and going back to the
 * visitor.
 */
const LEAVE = 51620;
/**
 * By position: entry i is the text of txtTitle_i, so the order and the seven entries must match
 * the labels in onInit.
 */
const CAPTIONS = [23350, 23351, 23352, 23353, 23354, 23355, 23356] as const;

/** Each kind's text, its buttons, and how the app calls it; the others have a form of their own. */
const KINDS = [
  { text: 23342, bind: 'fbBindBtn', change: 'fbSwithchBtn', inApp: 'fb' },
  { text: 23343, bind: 'googleBindBtn', change: 'googleSwitchBtn', inApp: 'google' },
  { text: 23344, bind: 'telBindBtn', change: 'telSwitchBtn', form: BindKind.Phone },
  { text: 23345, bind: 'emailBindBtn', change: 'emailSwitchBtn', form: BindKind.Email },
] as const;

/**
 * Either inApp or form is present, never both; bind and change tell them apart by looking for
 * form.
 */
type Kind = (typeof KINDS)[number];

export class AccountSetWnd extends UIWindow<UI_AccountSetWnd> {
  static {
    this.register(UI_AccountSetWnd, { title: 'account.title' });
  }

  /**
   * Fills the window once, from the player's data and the login as they are on opening.
   */
  override onInit(): void {
    const { view } = this;
    this.own(ComPlayerHeadIcon.on(view.btnHead)).setIcon(App.P.getHeadUrl());
    view.nameLabel.text = App.P.getName();
    // Without user data or a server id the label stays empty instead of reading undefined.
    view.serverLabel.text = String(App.P.getUserData()?.ServerId ?? '');
    view.levelLabel.text = String(App.P.getRoleLev());
    const { txtTitle_0, txtTitle_1, txtTitle_2, txtTitle_3, txtTitle_4, txtTitle_5, txtTitle_6 } = view;
    const captions = [txtTitle_0, txtTitle_1, txtTitle_2, txtTitle_3, txtTitle_4, txtTitle_5, txtTitle_6];
    for (const [i, caption] of captions.entries()) caption.text = LMgr.TN(CAPTIONS[i]);
    view.btnVisitor.title = LMgr.TN('account.visitor');
    // Hidden when there is no former visitor to go back to; goBackToVisitor looks again when
    // tapped.
    view.btnVisitor.visible = LoginMgr.it().getFormerVisitor() !== null;
    for (const kind of KINDS) {
      for (const button of [view[kind.bind], view[kind.change]] as UI_ChannelCell[])
        button.iconLabel.text = LMgr.TN(kind.text);
    }
  }

  protected override regEvent(): void {
    this.view.btnVisitor.onClick(goBackToVisitor, this);
    // The handlers are made from KINDS, so a new kind needs only an entry there and its two
    // buttons in the view.
    for (const kind of KINDS) {
      this.view[kind.bind].onClick(() => bind(kind), this);
      this.view[kind.change].onClick(() => change(kind), this);
    }
  }
}

/**
 * The account state is read at the tap, not on opening. A registered or bound account gets a tip
 * and nothing else. Otherwise a kind with a form opens AccountBindWnd, whose onInit takes the
 * action first and then the kind, and the others go straight to the host.
 */
function bind(kind: Kind): void {
  const state = LoginMgr.it().getAccountState();
  const isBound = state === AccData_State.Register || state === AccData_State.Bind;
  if (isBound) CommonTip.showTip({ text: LMgr.TN('account.bound') });
  else if ('form' in kind) CGame.ui.showPanel('AccountBindWnd', BindAction.Bind, kind.form);
  else ChannelMgr.it().host.c2nBind(kind.inApp);
}

/** To the city that was played here without an account. */
function goBackToVisitor(): void {
  const visitor = LoginMgr.it().getFormerVisitor();
  if (!visitor) return;
  // Runs only once the player has agreed. The account is changed before loginInit is called, with
  // the visitor read at the tap.
  const onOk = (): void => {
    LoginMgr.it().changeAccount(visitor.name, visitor.password, AccData_State.YK);
    ChannelMgr.it().loginInit();
  };
  CommonTip.showTip({ text: LMgr.TN(LEAVE), type: TipType.TIP_TYPE_2, onOk });
}

/**
 * Unlike bind it doesn't look at the account state, but asks first; the form or the host call
 * comes only after the player agrees.
 */
function change(kind: Kind): void {
  const onOk = (): void => {
    if ('form' in kind) CGame.ui.showPanel('AccountBindWnd', BindAction.Switch, kind.form);
    else ChannelMgr.it().host.c2nSwitch(kind.inApp);
  };
  CommonTip.showTip({ text: LMgr.TN(LEAVE), type: TipType.TIP_TYPE_2, onOk });
}
