// What the client asks of the distribution channel. On a plain page every question has a harmless answer.

export class ChannelMgr {
  private static readonly instance = new ChannelMgr();
  /** Name of the channel. */
  agent = '';
  private playerInfo = false;
  private autoEntry = false;

  static it(): ChannelMgr {
    return ChannelMgr.instance;
  }

  isWxGameAc(): boolean {
    return false;
  }

  isYuYueAc(): boolean {
    return false;
  }

  isMirtashen(): boolean {
    return false;
  }

  /** A message on the host's own loading screen. */
  showHostMessage(_text: string, _onOk: () => void): void {}

  /** Whether the login screen offers languages and notices. */
  getIsShowSwitchLanguage(): boolean {
    return true;
  }

  getIsShowNotic(): boolean {
    return true;
  }

  /** True from the named player record on: start buttons then do nothing. */
  getPlayerInfoState(): boolean {
    return this.playerInfo;
  }

  setPlayerInfoState(state: boolean): void {
    this.playerInfo = state;
  }

  getNewPlayerAuthLogin(): boolean {
    return this.autoEntry;
  }

  setNewPlayerAuthLogin(state: boolean): void {
    this.autoEntry = state;
  }
}
