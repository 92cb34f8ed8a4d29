// A red packet before the player opens it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { inItsDirection, playerText } from '#core/language/playerText';
import { getPlayerHeadUrl } from '#data/items/names';
import { RedPacketData } from '#data/redPackets/RedPacketData';
import { UnionBuyRedBagMgr } from '#data/redPackets/UnionBuyRedBagMgr';
import { tell } from '#data/tell';
import type { Time } from '#protocol/index';
import { e } from '#types/events';
import { UI_UnionOpenRedBagWnd } from '#ui/bindings/UnionRedBagRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow, type WindowArgs } from '#ui/framework/UIWindow';
import { From, nameOf, packetOf, pictureOf } from './packetParts';

const OPEN = 54129;
const NAME = 52912;
const WISHES = 52924;
const A_DAY = 52714;
const COUNT = 30046;
const TIME_LEFT = 54197;
const ALL_GONE = 52715;
const DAY_IS_OVER = 52713;

export class UnionOpenRedBagWnd extends UIWindow<UI_UnionOpenRedBagWnd> {
  static {
    this.register(UI_UnionOpenRedBagWnd, { closedBy: ['bgMask', 'closeBtn'], layer: 'TweenLayer' });
  }

  private packetId = 0;
  private from = From.Alliance;
  private closes: Time = 0;

  private head!: ComPlayerHeadIcon;

  override onInit(packetId: string | number, from = From.Alliance): void {
    const { loadBg, openBtn, headIcon } = this.view;
    loadBg.url = 'unionRedBagBg_2_png';
    openBtn.title = LMgr.TN(OPEN);
    this.head = this.own(ComPlayerHeadIcon.on(headIcon));
    this.show(packetId, from);
  }

  /** Another one has been tapped while it falls. */
  protected override onOpenedAgain(...args: WindowArgs<'UnionOpenRedBagWnd'>): void {
    this.show(...args);
  }

  private show(packetId: string | number, from = From.Alliance): void {
    const { view } = this;
    this.packetId = Number(packetId);
    this.from = from;
    const packet = packetOf(packetId, from);
    if (!packet) {
      tell(ALL_GONE);
      this.hiddenSelf();
      return;
    }
    this.head.setIcon(getPlayerHeadUrl(packet.SendHead ?? ''));
    view.playerNameStr.text = packet.SendName ?? '';
    view.loadIcon.url = pictureOf(packet, from);
    const wish = inItsDirection(LMgr.TC(packet.Txt ?? ''));
    const isOfGame = from === From.Game;
    // Nobody signs those of the game itself.
    const words = packet.SendName ? LMgr.Targs(WISHES, playerText(packet.SendName), wish) : wish;
    view.desStr.text = isOfGame ? words : LMgr.Targs(NAME, nameOf(packet, from));
    const most = RedPacketData.it().mostOfGame;
    view.desStr_2.text = isOfGame
      ? `${LMgr.Targs(A_DAY, most)}\n${LMgr.Targs(COUNT, App.P.getRedBagRNum(), most)}`
      : wish;
    this.closes = isOfGame ? (packet.CloseTime ?? 0) : 0;
    this.tick();
  }

  protected override regEvent(): void {
    const { openBtn } = this.view;
    this.listen(e.e99999, this.tick);
    openBtn.onClick(this.take, this);
  }

  private tick(): void {
    const left = CGame.time.getLastSec(this.closes);
    this.view.timeStr.text = this.closes > 0 ? LMgr.TN(TIME_LEFT) + CGame.time.formatSec(left) : '';
    if (this.closes > 0 && left <= 0) this.hiddenSelf();
  }

  private take(): void {
    const manager = UnionBuyRedBagMgr.it();
    if (this.from === From.Alliance) manager.C2SGRRedBag(App.F.getFamilyName(), this.packetId);
    else if (RedPacketData.it().canTakeOfGame) manager.C2SRRedBag(this.packetId);
    else tell(DAY_IS_OVER);
    this.hiddenSelf();
  }
}
