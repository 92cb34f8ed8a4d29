// What the emperor writes: the name of his realm, and a notice to his people.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { LMgr } from '#core/language/LMgr';
import { EmperorData } from '#data/emperor/EmperorData';
import { EmperorMgr } from '#data/emperor/EmperorMgr';
import { tell } from '#data/tell';
import { LONGEST, SHORTEST_EDICT } from '#protocol/index';
import { UI_EmperorChangeNameWnd, UI_EmperorChangeNoticWnd } from '#ui/bindings/EmperorCityRes';
import { placeholder } from '#ui/common/controls/placeholder';
import { UIWindow } from '#ui/framework/UIWindow';

const EDICT = 54959;

const NAME_PROMPT = 'court.realm';
const NAME_RULE = 54960;
const NO_NAME = 54924;
const NAME_TOO_SHORT = 54925;

const NOTICE_PROMPT = 54961;
const NOTICE_RULE = 54962;
const DEFAULT_NOTICE = 54958;

export class EmperorChangeNameWnd extends UIWindow<UI_EmperorChangeNameWnd> {
  static {
    this.register(UI_EmperorChangeNameWnd, { title: EDICT });
  }

  override onInit(): void {
    const { editDes, ShowPromptInfo, clearBtn, changeBtn } = this.view;
    this.captions({ contentPrompt: NAME_PROMPT, desStr: NAME_RULE });
    editDes.maxChars = LONGEST.realm;
    editDes.text = EmperorData.it().getEmperorStateName();
    const sync = placeholder(editDes, ShowPromptInfo);
    clearBtn.onClick(() => {
      editDes.text = '';
      sync();
    }, this);
    changeBtn.onClick(this.send, this);
  }

  private send(): void {
    const name = this.view.editDes.text;
    if (!name) tell(NO_NAME);
    else if (name.length < SHORTEST_EDICT) tell(NAME_TOO_SHORT);
    else ChannelMgr.it().checkText(name, () => EmperorMgr.it().C2SEmperorCityName(name));
  }
}

/** An empty one is the usual greeting. */
export class EmperorChangeNoticWnd extends UIWindow<UI_EmperorChangeNoticWnd> {
  static {
    this.register(UI_EmperorChangeNoticWnd, { title: EDICT });
  }

  override onInit(): void {
    const { editDes, ShowPromptInfo, changeBtn } = this.view;
    this.captions({ contentPrompt: NOTICE_PROMPT, desStr: NOTICE_RULE });
    editDes.maxChars = LONGEST.realmNotice;
    editDes.text = EmperorData.it().getEmperorCityData()?.OwnerCur?.Notice ?? '';
    placeholder(editDes, ShowPromptInfo);
    changeBtn.onClick(this.send, this);
  }

  private send(): void {
    const notice = this.view.editDes.text;
    const send = (text: string) => EmperorMgr.it().C2SEmperorCityNotice(text);
    if (!notice) send(LMgr.TN(DEFAULT_NOTICE));
    else if (notice.length < SHORTEST_EDICT) tell(NOTICE_RULE);
    else ChannelMgr.it().checkText(notice, () => send(notice));
  }
}
