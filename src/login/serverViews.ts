// How the login screen shows one server: on the current-server button and in the list.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { Server_Online, type ServerInfo } from '#protocol/index';
import type { UI_ChooseServerListCell } from '#ui/bindings/ChooseServerListRes';
import type { UI_CurrentServer, UI_ServerCell } from '#ui/bindings/LoginRes';
import { UIComponent } from '#ui/framework/UIComponent';

/** Page of a server's state: 1 new, 2 ordinary. */
const pageOf = ({ Online }: ServerInfo): number => (Online === Server_Online.New ? 1 : 2);

/** By page: nothing yet, new, ordinary. */
const STATE_TEXTS = [54651, 54650, 54649] as const;

export class LoginCurrentServer extends UIComponent<UI_CurrentServer> {
  static {
    register('LoginCurrentServer', this);
  }

  setData(server: ServerInfo | null): void {
    this.view.txtCurrentServer.text = server?.Name ?? '';
    if (server) this.view.state.selectedIndex = pageOf(server);
  }
}

export class LoginServerListCell extends UIComponent<UI_ServerCell | UI_ChooseServerListCell> {
  static {
    register('LoginServerListCell', this);
  }

  setData(server: ServerInfo, index: number, isCurrent: boolean): void {
    const { txtCurrentServer, state, DoubleLine, IsSelected } = this.view;
    const status = 'txtStatue' in this.view ? this.view.txtStatue : this.view.desStr;
    txtCurrentServer.text = server.Name;
    state.selectedIndex = pageOf(server);
    status.text = LMgr.TN(STATE_TEXTS[state.selectedIndex]);
    DoubleLine.selectedIndex = index % 2 === 0 ? 1 : 0;
    IsSelected.selectedIndex = isCurrent ? 1 : 0;
  }
}
