// Lets a player who is in the game move to another server.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { tell } from '#data/tell';
import { LoginMgr } from '#login/LoginMgr';
import { groupServers, ServerPicker } from '#login/LoginServerList';
import type { ServerInfo } from '#protocol/index';
import { type UI_ChooseServerCell, UI_ChooseServerListWnd } from '#ui/bindings/ChooseServerListRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { UIWindow } from '#ui/framework/UIWindow';

const SURE = 51624;
const HERE_ALREADY = 51625;

/**
 * The picking itself is inherited; this adds the name it is registered under and its three
 * captions.
 */
class ChooseServerCell extends ServerPicker<UI_ChooseServerCell> {
  static {
    register('ChooseServerCell', this);
  }

  override onInit(onSelect: (server: ServerInfo) => void, onBack: () => void): void {
    super.onInit(onSelect, onBack);
    this.captions({ desStr_0: 54649, desStr_1: 54650, desStr_2: 54651 });
  }
}

export class ChooseServerListWnd extends UIWindow<UI_ChooseServerListWnd> {
  static {
    this.register(UI_ChooseServerListWnd);
  }

  /** As they were at the last login. */
  override onInit(): void {
    // Lists missing from the login data count as empty. List is copied before sorting by Id,
    // because sort works in place and would reorder the login data itself.
    const { List = [], LoginList = [] } = LoginMgr.it().getLoginAllData();
    const picker = this.own(
      ChooseServerCell.on(this.view.chooseServerCell, this.choose, () => this.hiddenSelf()),
    );
    // With no server known yet, 0 is passed as the current one.
    picker.setCurrentServerID(LoginMgr.it().getServerInfo()?.Id ?? 0);
    picker.setData(
      groupServers(
        [...List].sort((a, b) => a.Id - b.Id),
        LoginList,
      ),
    );
  }

  /**
   * An arrow function, so that this is still the window when the picker calls it. The server he is
   * on gets only a message, and the window stays open for another choice.
   */
  private readonly choose = (server: ServerInfo): void => {
    if (server.Id === LoginMgr.it().getServerInfo()?.Id) {
      tell(HERE_ALREADY);
      return;
    }
    // Runs after the player agrees. The new server is stored before the logout.
    const onOk = (): void => {
      LoginMgr.it().chooseServer(server);
      this.hiddenSelf();
      ChannelMgr.it().logoutAc();
    };
    CommonTip.showTip({ text: LMgr.TN(SURE), type: TipType.TIP_TYPE_2, onOk });
  };
}
