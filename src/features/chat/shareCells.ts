// Shared places, reports and calls for help.

import { onOneLine } from '#core/language/playerText';
import { type SharedSide, shareOf } from '#data/chat/shares';
import { getPlayerHeadUrl } from '#data/items/names';
import { MailMgr } from '#data/mail/MailMgr';
import { targetOf } from '#data/mail/targets';
import type { TextView } from '#kit/index';
import { type ChatInfo, MapObjType } from '#protocol/index';
import type {
  UI_MailFightChatCell,
  UI_MailViewChatCell,
  UI_TreasureChatCell,
  UI_UnionWishChatCell,
} from '#ui/bindings/ChatRes';
import { ComAnimotionAndImgCell } from '#ui/common/icons/ComAnimotionAndImgCell';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { goToTile } from '#ui/utils/links';
import { KindCell } from './KindCell';

// ---- places ----------------------------------------------------------------------------------------------------------

export class TreasureChatCell extends KindCell<UI_TreasureChatCell> {
  protected draw(message: ChatInfo, text: string): void {
    const { ownDesStr_0, otherDesStr_0, lbOwn, lbOthers } = this.view;
    this.side(ownDesStr_0, otherDesStr_0).text = shareOf(message, 'treasure')?.name ?? '';
    this.side(lbOwn, lbOthers).text = text;
  }

  protected override onBgAc(): void {
    const treasure = this.m_chatInfo && shareOf(this.m_chatInfo, 'treasure');
    if (treasure) goToTile(treasure.x, treasure.y);
  }
}

const GO_THERE = 21345;

/** Somebody is attacked or held captive, or shows a place. */
export class HelpJumpChatCell extends KindCell<UI_UnionWishChatCell> {
  override onInit(): void {
    super.onInit();
    this.captions({ otherWishBtn: GO_THERE, ownWishBtn: GO_THERE });
  }

  protected override regEvent(): void {
    super.regEvent();
    for (const button of [this.view.ownWishBtn, this.view.otherWishBtn]) button.onClick(this.onBtnAc, this);
  }

  protected draw(_: ChatInfo, text: string): void {
    this.side(this.view.lbOwn, this.view.lbOthers).text = text;
  }

  private onBtnAc(): void {
    const [x, y] = this.m_chatInfo?.SysMsgArgs ?? [];
    goToTile(Number(x), Number(y));
  }
}

// ---- reports ---------------------------------------------------------------------------------------------------------

const SCOUTING = 20586;

export class MailViewChatCell extends KindCell<UI_MailViewChatCell> {
  override onInit(): void {
    super.onInit();
    this.captions({ ownDesStr_0: SCOUTING, otherDesStr_0: SCOUTING });
  }

  protected draw(_: ChatInfo, text: string): void {
    this.side(this.view.ownPlayerName_0, this.view.oherPlayerName_0).text = text;
  }

  protected override onBgAc(): void {
    const report = this.m_chatInfo && shareOf(this.m_chatInfo, 'scouting');
    if (report) MailMgr.it().sendC2SMailDetail(report.mailId);
  }
}

const CITY_SIZE = 0.5;
const BEAST_SIZE = 0.7;

interface Fighter {
  head: ComPlayerHeadIcon;
  alliance: TextView;
  name: TextView;
  /** Of what isn't a player. */
  figure?: ComAnimotionAndImgCell;
}

/** Who has fought whom. */
export class MailFightChatCell extends KindCell<UI_MailFightChatCell> {
  private mine!: readonly [Fighter, Fighter];
  private others!: readonly [Fighter, Fighter];

  override onInit(): void {
    super.onInit();
    const { view } = this;
    const headOn = (icon: typeof view.ownPlayerIcon_0) => this.own(ComPlayerHeadIcon.on(icon));
    this.mine = [
      { head: headOn(view.ownPlayerIcon_0), alliance: view.ownGangName_0, name: view.ownPlayerName_0 },
      {
        head: headOn(view.ownPlayerIcon_1),
        alliance: view.ownGangName_1,
        name: view.ownPlayerName_1,
        figure: this.own(ComAnimotionAndImgCell.on(view.ownAnimotinCell)),
      },
    ];
    this.others = [
      { head: headOn(view.otherPlayerIcon_0), alliance: view.oherGangName_0, name: view.oherPlayerName_0 },
      {
        head: headOn(view.otherPlayerIcon_1),
        alliance: view.oherGangName_1,
        name: view.oherPlayerName_1,
        figure: this.own(ComAnimotionAndImgCell.on(view.otherAnimotinCell)),
      },
    ];
    for (const { head, figure } of [...this.mine, ...this.others]) {
      head.touchEnabled = false;
      if (figure) figure.touchEnabled = false;
    }
  }

  protected draw(message: ChatInfo, text: string): void {
    const report = shareOf(message, 'battle');
    const [first, second] = this.side(this.mine, this.others);
    this.side(this.view.ownDesStr_0, this.view.otherDesStr_0).text = text;
    showFighter(first, report?.left ?? null);
    showFighter(second, report?.right ?? null);
  }

  protected override onBgAc(): void {
    const report = this.m_chatInfo && shareOf(this.m_chatInfo, 'battle');
    if (report) MailMgr.it().sendC2SMailDetail(report.mailId);
  }
}

function showFighter(fighter: Fighter, side: SharedSide | null): void {
  const { head, figure } = fighter;
  const isPlayer = side !== null && side.CId <= 0;
  const target = side && targetOf(side.Type, side.CId);
  fighter.alliance.text = isPlayer ? onOneLine(side.Code) : (target?.title ?? '');
  fighter.name.text = isPlayer ? onOneLine(side.Name) : (target?.name ?? '');
  head.isVisible = isPlayer || Boolean(target?.picture);
  head.setIcon(isPlayer ? getPlayerHeadUrl(side.Head) : (target?.picture ?? ''));
  head.setPlayerLv(isPlayer ? side.Lv : '');
  if (figure) showFigure(figure, target?.picture ? null : side);
}

/** Of what stands on the map, at the place of its head. */
function showFigure(figure: ComAnimotionAndImgCell, side: SharedSide | null): void {
  figure.isVisible = side !== null && side.CId > 0;
  if (!side || side.CId <= 0) return;
  if (side.Type === MapObjType.FamousCity) figure.setData(side.Type, side.CId, 0, CITY_SIZE);
  else figure.setData(MapObjType.Monster, side.CId, 0, BEAST_SIZE);
}
