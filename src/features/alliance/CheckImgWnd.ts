// The picture of the alliance's group outside the game: its leader uploads it, members look at it or ask for one.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { PictureChoice } from '#core/channel/choosePicture';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { ChatMgr } from '#data/chat/ChatMgr';
import { ChatShare } from '#data/chat/shares';
import { inform, tell } from '#data/tell';
import { SysMsgId, type Time } from '#protocol/index';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { UI_CheckImgWnd } from '#ui/bindings/UnionRes';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows one picture, kept as base64 text, which comes from the local store, from an event or from
 * the leader's own choice. `show` takes a new picture and `refresh` draws from that field, so both
 * the event and the upload go through them. The one button does different work by rank: the leader
 * picks and uploads, and others post a reminder in the alliance's chat. The time of the last
 * reminder is shared by all instances of the window, so closing it doesn't shorten the pause.
 */
const TITLE = 56301;
const NONE_YET = 56302;
const REMIND = 56303;
const UPLOAD = 56304;
const REMINDED = 56306;

/** By how the choice went. */
const REFUSALS: { readonly [Why in PictureChoice]?: TextKey } = {
  [PictureChoice.None]: 56307,
  [PictureChoice.FileTooLarge]: 56308,
  [PictureChoice.Unreadable]: 56309,
  [PictureChoice.TooManyPixels]: 56310,
  [PictureChoice.TextTooLong]: 56311,
  [PictureChoice.NotDrawn]: 56312,
  [PictureChoice.WrongType]: 56313,
};

/** Seconds between two reminders. */
const PAUSE = 300;

export class CheckImgWnd extends UIWindow<UI_CheckImgWnd> {
  static {
    this.register(UI_CheckImgWnd, { closedBy: ['bgMask'], is: ['membersOnly'] });
  }

  /** Whichever alliance it was. */
  private static lastReminder: Time = 0;
  /**
   * Bare base64 without the `data:` prefix, which `refresh` adds; empty means that there's no
   * picture.
   */
  private picture = '';

  override onInit(): void {
    this.captions({ desStr: TITLE, desStr_2: NONE_YET, btn: App.F.IsUnionMaster() ? UPLOAD : REMIND });
    const id = App.F.getGangDataBase()?.ImageId;
    this.picture = (id && App.F.getGangQQunImgStrData()[id]) || '';
    // Asked for only if there's an id whose picture isn't stored yet. Until `e.e33048` brings one,
    // the window stands as if there were none.
    if (id && !this.picture) UnionMgr.it().C2SGangDownloadImage(id);
    this.refresh();
  }

  protected override regEvent(): void {
    const { btn } = this.view;
    this.listen(e.e33048, ({ Image = '' }) => this.show(Image));
    // The event brings an id but no picture, so what this window holds at that moment is stored
    // under it. That's why `choose` shows the picture before sending it.
    this.listen(e.e33049, ({ Id }) => App.F.setGangQQunImgStrData(Id, this.picture));
    btn.onClick(() => (App.F.IsUnionMaster() ? this.choose() : remind()), this);
  }

  private show(picture: string): void {
    this.picture = picture;
    this.refresh();
  }

  private refresh(): void {
    const { view, picture } = this;
    view.hasPicture.isOn = picture !== '';
    view.loadIcon.url = picture && `data:image/jpeg;base64,${picture}`;
    // Off just for a member who has a picture to look at.
    view.isShow.isOn = App.F.IsUnionMaster() || !picture;
  }

  private choose(): void {
    const upload = (picture: string): void => {
      // The choice ends at some later time, when this window may be closed already; its view
      // mustn't be touched then.
      if (!picture || !this.isInited) return;
      this.show(picture);
      UnionMgr.it().C2SGangUploadImage(picture);
    };
    const refuse = (why: PictureChoice): void => {
      const refusal = REFUSALS[why];
      if (refusal) inform(refusal);
    };
    ChannelMgr.it().choosePicture(upload, refuse);
  }

  /** In the alliance's chat, where the leader may read it. */
  static remind(): void {
    const now = CGame.time.serverTime;
    // With a last reminder at 1000, a try at 1100 leaves 1000 + 300 - 1100 = 200 seconds to wait;
    // at 1300 nothing is left and it goes out.
    const left = CheckImgWnd.lastReminder + PAUSE - now;
    if (now > 0 && left > 0) {
      tell(REMINDED, left);
      return;
    }
    // Noted before sending, so a second click right after it already runs into the pause.
    CheckImgWnd.lastReminder = now;
    const share = { shareType: ChatShare.Picture, otherData: {} };
    ChatMgr.it().C2SChatShare(SysMsgId.GangComm, [JSON.stringify(share)]);
  }
}

const remind = (): void => CheckImgWnd.remind();
