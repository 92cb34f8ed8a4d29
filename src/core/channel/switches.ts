// What channels show, hide and remember. Each line makes a reader and a writer: `ChannelMgr.it().getIsShowArea()`.

const SWITCHES = {
  // ---- buttons and pages that a channel offers

  /** Customer service; odd as it sounds, true shows it. */
  HideKeFuBtn: false,
  IsShowSendToDesktop: false,
  IsShowBinDingAccount: false,
  /** Channels with languages of their own turn it off. */
  IsShowSwitchLanguage: true,
  /** The channel's own settings. */
  IsShowSDKSet: false,
  IsShowOtherPay: false,
  /** Where players come from. */
  IsShowArea: true,
  IsShowNotic: true,
  /** Joining the players' group. */
  OneKeyJoinQun: false,
  SubscribeState: false,
  /** Following the official account. */
  AttentionGZHState: false,
  /** Adding the game to the favourites. */
  WeiDuanState: false,

  // ---- what is known of this launch and this player

  /** Opened from the official account: its follow reward is asked for. */
  AttentionRequire: false,
  /** Opened from the favourites. */
  WxCollectGoGame: false,
  IsIOSOpen: false,
  /** The login chooses server and name by itself. */
  NewPlayerAuthLogin: false,
  /** The player's named record has arrived: start buttons then do nothing. */
  PlayerInfoState: false,
  /** Of the reservation service; 0: the game is open. */
  ServerYuYue: 0,
  /** Server time (s) until which players may reserve. */
  YuYueEndTime: 0,
  /** The reservation service knows the player by it. */
  PostTokey: '',
  /** The payment service knows the player by it. */
  Ticket: '',
  /** Time and money of minors are limited. */
  IsNeedFangChenMi: false,
  FangChenMiAga: 0,
  /** Server time (s) at which the player last left the city for the background. */
  QuitBackGroupTime: 0,
  /** Off: the player logs in with an account of the game's own after the channel's login. */
  Login_Sdk: true,
};

type Switches = { -readonly [Name in keyof typeof SWITCHES]: (typeof SWITCHES)[Name] };
type Readers = { [Name in keyof Switches as `get${Name}`]: () => Switches[Name] };
type Writers = { [Name in keyof Switches as `set${Name}`]: (value: Switches[Name]) => void };

class Holder {
  protected readonly switches: Switches = { ...SWITCHES };
}

const methods = Holder.prototype as unknown as Record<
  string,
  (this: { switches: Record<string, unknown> }, value?: unknown) => unknown
>;
for (const name of Object.keys(SWITCHES)) {
  methods[`get${name}`] = function () {
    return this.switches[name];
  };
  methods[`set${name}`] = function (value) {
    this.switches[name] = value;
  };
}

export const ChannelSwitches = Holder as new () => Holder & Readers & Writers;
