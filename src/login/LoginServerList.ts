// The list of servers: played ones first, then groups of twenty, the newest on top.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { Button, List } from '#kit/index';
import type { ServerInfo } from '#protocol/index';
import type { UI_ChooseServerCell, UI_ChooseServerListCell } from '#ui/bindings/ChooseServerListRes';
import type { UI_ServerCell, UI_ServerList } from '#ui/bindings/LoginRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { LoginServerListCell } from './serverViews';

/**
 * Sorts servers into labelled groups and shows them in two linked lists, one of the groups and one
 * of the servers in the open group. groupServers builds the groups; setData takes them and opens
 * the first one that holds a server. Both lists are drawn by index from `groups` and `group`, so
 * opening another group only changes the index and sets the counts anew. A tapped server goes to
 * the callback given to onInit, and the mark of the current server moves only when
 * setCurrentServerID is called.
 */
export interface ServerGroup {
  label: string;
  servers: ServerInfo[];
}

const GROUP_SIZE = 20;
const PLAYED = 10017;
const RANGE = 10016;

/** `servers` by rising id. Labels count places, not ids. */
export function groupServers(servers: readonly ServerInfo[], playedIds: readonly number[]): ServerGroup[] {
  // An id without a server gives an empty array, which flatMap drops. The order is that of
  // `playedIds`.
  const played = playedIds.flatMap((id) => servers.find((server) => server.Id === id) ?? []);
  // 45 servers give the labels 1-20, 21-40 and 41-60, the last with five servers in it. slice
  // copies, so reverse leaves `servers` in its order.
  const groups = Array.from({ length: Math.ceil(servers.length / GROUP_SIZE) }, (_, i) => ({
    label: `${i * GROUP_SIZE + 1}-${(i + 1) * GROUP_SIZE}${LMgr.TN(RANGE)}`,
    servers: servers.slice(i * GROUP_SIZE, (i + 1) * GROUP_SIZE).reverse(),
  }));
  // The played group stays at index 0 even when it's empty; with 45 servers 41-60 follows it.
  return [{ label: LMgr.TN(PLAYED), servers: played }, ...groups.reverse()];
}

/** The same list stands on the login screen and in the game. */
export class ServerPicker<V extends UI_ServerList | UI_ChooseServerCell> extends UIComponent<V> {
  private groups: ServerGroup[] = [];
  private group = 0;
  private currentId = 0;
  private onSelect!: (server: ServerInfo) => void;
  private onBack!: () => void;

  override onInit(onSelect: (server: ServerInfo) => void, onBack: () => void): void {
    this.onSelect = onSelect;
    this.onBack = onBack;
    this.view.chooseNameStr.text = LMgr.TN(10055);
    this.view.lstGroup.renderer = (index, row) => this.drawGroup(index, row);
    // The two kinds of view type their rows differently; the cast gives both one row type.
    const rows = this.view.lstServer as List<UI_ServerCell | UI_ChooseServerListCell>;
    this.list(rows, LoginServerListCell, this.drawServer);
  }

  protected override regEvent(): void {
    const { lstGroup, lstServer, bgMask, btnClose } = this.view;
    lstGroup.onRowClick((_, index) => this.openGroup(index), this);
    lstServer.onRowClick((_, index) => this.choose(index), this);
    bgMask.onClick(() => this.onBack(), this);
    btnClose.onClick(() => this.onBack(), this);
  }

  setData(groups: ServerGroup[]): void {
    this.groups = groups;
    this.resetPage();
  }

  setCurrentServerID(id: number): void {
    this.currentId = id;
    // The mark is decided while a row is drawn, so a new id needs the rows drawn again.
    this.view.lstServer.refresh();
  }

  /** Players who have never played begin with the newest servers. */
  resetPage(): void {
    const first = this.groups.findIndex((group) => group.servers.length > 0);
    // When no group has a server findIndex gives -1, and index 0 is opened instead.
    this.openGroup(Math.max(0, first));
  }

  private openGroup(index: number): void {
    // Must come before the counts, as `shown` reads it.
    this.group = index;
    this.view.lstGroup.itemCount = this.groups.length;
    this.view.lstServer.itemCount = this.shown.length;
  }

  private get shown(): ServerInfo[] {
    return this.groups[this.group]?.servers ?? [];
  }

  private drawGroup(index: number, row: Button): void {
    row.title = this.groups[index]?.label ?? '';
    row.selected = index === this.group;
  }

  private drawServer(cell: LoginServerListCell, index: number): void {
    const server = this.shown[index];
    if (server) cell.setData(server, index, server.Id === this.currentId);
  }

  private choose(index: number): void {
    const server = this.shown[index];
    if (server) this.onSelect(server);
  }
}

export class LoginServerList extends ServerPicker<UI_ServerList> {
  static {
    register('LoginServerList', this);
  }

  override onInit(onSelect: (server: ServerInfo) => void, onBack: () => void): void {
    super.onInit(onSelect, onBack);
    this.captions({ txtInfo_1: 23463, txtInfo_2: 23464, txtInfo_3: 23465 });
  }
}
