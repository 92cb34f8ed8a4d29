// A mail to all members, from the leader or a deputy.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { ONLY_OFFICERS } from '#core/language/commonTexts';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { tell } from '#data/tell';
import { UI_UnionMailWnd } from '#ui/bindings/UnionRes';
import { placeholder } from '#ui/common/controls/placeholder';
import { UIWindow } from '#ui/framework/UIWindow';

const NO_TITLE = 54109;
const NO_TEXT = 54110;

export class UnionMailWnd extends UIWindow<UI_UnionMailWnd> {
  static {
    this.register(UI_UnionMailWnd, { title: 20594, is: ['membersOnly'] });
  }

  override onInit(): void {
    const { view } = this;
    this.captions({ desStr_0: 54105, desStr_1: 54106, desStr_2: 54107, sendBtn: 54108 });
    this.captions({ titlePrompt: 23067, contentPrompt: 23068 });
    placeholder(view.editTitle, view.ShowPromptTitle);
    placeholder(view.editContent, view.ShowPromptInfo);
    view.sendBtn.onClick(this.send, this);
    // Requested on opening; nothing in this window waits for the member list.
    UnionMgr.it().C2SGangMemberList(App.P.getGangId());
  }

  /**
   * Tests title, text and post in that order, and tells just the first that fails. The mail goes
   * out from the callback of checkText, with the title and text read at the tap, so typing on
   * meanwhile does not change it.
   */
  private send(): void {
    const { editTitle, editContent } = this.view;
    // Blanks alone count as empty, and the mail is sent without those at its ends.
    const [title, text] = [editTitle.text.trim(), editContent.text.trim()];
    if (title === '') tell(NO_TITLE);
    else if (text === '') tell(NO_TEXT);
    else if (App.F.IsUnionManageUser())
      ChannelMgr.it().checkText(text, () => UnionMgr.it().C2SGangMail(title, text));
    else {
      // Without the post there is nothing to do here, so the window goes before the reason is
      // told.
      this.hiddenSelf();
      tell(ONLY_OFFICERS);
    }
  }
}
