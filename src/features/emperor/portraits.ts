// The emperor's portrait, and the seals of those who hold an office.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { EmperorCityOwner, EmperorCityPos } from '#protocol/index';
import type {
  UI_EmperorHeadCell,
  UI_EmperorOfficalIcon,
  UI_EmperorUserIcon,
} from '#ui/bindings/EmperorCityRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';

const NOBODY_REIGNS = 52007;
const WITH_TAG = 20812;
const PLATE = 'emperorName_0_png';

/** Page of the head icon for a vacant place. */
const VACANT = 1;

type Tap<Args extends unknown[]> = (...args: Args) => unknown;

/** A head over the plate of an emperor. */
export class EmperorHeadCell extends UIComponent<UI_EmperorHeadCell> {
  static {
    register('EmperorHeadCell', this);
  }

  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.playerIcon));
  }

  upData({ headStr }: { headStr: string }, plate = ''): void {
    this.head.setIcon(headStr);
    this.view.loadName.url = plate;
  }

  setCB<Args extends unknown[]>(call: Tap<Args>, owner: object, ...args: Args): void {
    this.head.setCB(call, owner, ...args);
  }
}

/** Who reigns, or that nobody does. */
export class EmperorUserIcon extends UIComponent<UI_EmperorUserIcon> {
  static {
    register('EmperorUserIcon', this);
  }

  private head!: EmperorHeadCell;

  override onInit(): void {
    this.head = this.own(EmperorHeadCell.on(this.view.headCell));
    this.captions({ desStr: NOBODY_REIGNS });
  }

  upData(owner: EmperorCityOwner | null): void {
    const { view } = this;
    view.IsNone.isOn = owner !== null;
    if (!owner) return;
    view.txtEmperorName.text = owner.UName;
    view.txtCurGangName.text = owner.GCode ? LMgr.Targs(WITH_TAG, playerText(owner.GCode)) : '';
    this.head.upData({ headStr: owner.UHead }, PLATE);
  }

  setCB<Args extends unknown[]>(call: Tap<Args>, owner: object, ...args: Args): void {
    this.head.setCB(call, owner, ...args);
  }
}

/** An office and its holder. */
export class EmperorOfficalIcon extends UIComponent<UI_EmperorOfficalIcon> {
  static {
    register('EmperorOfficalIcon', this);
  }

  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.playerIcon));
  }

  upData({ cfgId, headStr, playerName }: Office): void {
    const { view } = this;
    const row = csvMgr.getDataById('EmperorCityPos', cfgId);
    this.head.setIcon(headStr);
    this.head.setIsAddModelIndex(headStr ? 0 : VACANT);
    view.jobName.text = row ? LMgr.TC(row.Name) : '';
    view.loadJob.url = row?.Desc ?? '';
    view.playerName.text = playerName;
  }

  setCB<Args extends unknown[]>(call: Tap<Args>, owner: object, ...args: Args): void {
    this.head.setCB(call, owner, ...args);
  }
}

export interface Office {
  cfgId: number;
  /** Empty while it's vacant. */
  headStr: string;
  playerName: string;
}

export const officeOf = (cfgId: number, holder: EmperorCityPos | null | undefined): Office => ({
  cfgId,
  headStr: holder ? getPlayerHeadUrl(holder.UHead) : '',
  playerName: holder?.UName ?? '',
});

export const isMe = (user: { UId: number } | null | undefined): boolean => user?.UId === App.P.getUserId();
