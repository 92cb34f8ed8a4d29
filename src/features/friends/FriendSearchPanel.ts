// Finds players by name, and recommends some.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { FriendsMgr } from '#data/friends/FriendsMgr';
import { tell } from '#data/tell';
import type { ById, FriendBaseInfo } from '#protocol/index';
import { e } from '#types/events';
import { type UI_FriendSearchCell, UI_FriendSearchPanel } from '#ui/bindings/FriendsRes';
import { placeholder } from '#ui/common/controls/placeholder';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { showHead, showPerson } from './showPerson';

/**
 * One request serves both searching and recommending: a name looks for that name, and an empty
 * string asks for recommendations. Answers come back through e56001 together with the name they
 * belong to, and onFound sets the heading and the list by it. After e56004 the list on show is
 * asked for again, so that its rows carry fresh flags.
 */
const FOUND = 54739;
const RECOMMENDED = 54741;
const NO_NAME = 50139;

export class FriendSearchPanel extends UIWindow<UI_FriendSearchPanel> {
  static {
    this.register(UI_FriendSearchPanel, { title: 51114, closedBy: ['bgMask'] });
  }

  private searched = '';
  private showPeople!: ShowRows<FriendBaseInfo>;

  override onInit(): void {
    const { lstSearch, txtInput, ShowPrompt, searchType } = this.view;
    this.captions({ desStr_1: 54740, btnSearch: 20415, batchBtn: 52604 });
    placeholder(txtInput, ShowPrompt);
    lstSearch.setVirtual();
    this.showPeople = this.rowsOf(lstSearch, FriendSearchCell);
    // Recommendations are what the window starts with, so the switch is set before their answer
    // arrives.
    searchType.isOn = true;
    FriendsMgr.it().C2SFriendFind('');
  }

  protected override regEvent(): void {
    const { btnSearch, batchBtn } = this.view;
    btnSearch.onClick(this.search, this);
    batchBtn.onClick(() => FriendsMgr.it().C2SFriendFind(''), this);
    this.listen(e.e56001, this.onFound);
    this.listen(e.e56004, this.searchAgain);
  }

  private search(): void {
    const name = this.view.txtInput.text;
    if (name) FriendsMgr.it().C2SFriendFind(name);
    else tell(NO_NAME);
  }

  private onFound(found: ById<FriendBaseInfo>, name: string): void {
    // Recommendations come with an empty name and leave the last searched one in place.
    if (name) this.searched = name;
    this.view.searchType.isOn = name === '';
    this.view.desStr.text = LMgr.TN(name ? FOUND : RECOMMENDED);
    // Object.values makes a new array, so sorting leaves the received record as it was. The
    // strongest come first: powers 300, 900 and 500 are listed as 900, 500, 300.
    this.showPeople(Object.values(found).sort((a, b) => b.Power - a.Power));
  }

  /** Somebody was asked to be a friend, and shows it now. */
  private searchAgain(): void {
    // Goes by the answer on show, not by what is in the input field, which may have been edited
    // since the search.
    if (this.view.searchType.isOn) FriendsMgr.it().C2SFriendFind('');
    else if (this.searched) FriendsMgr.it().C2SFriendFind(this.searched);
  }
}

const POWER = 20529;
const ADD = 30077;
const ASKED = 50115;
const IS_FRIEND = 51109;

/** `Flag` of who was found. */
const enum Relation {
  /**
   * Must stay 0: the click on btnAdd tests `!person.Flag` to tell strangers from the rest.
   */
  None = 0,
  Asked = 1,
  Friend = 2,
}

class FriendSearchCell extends UIComponent<UI_FriendSearchCell> {
  private head!: ComPlayerHeadIcon;
  private person: FriendBaseInfo | null = null;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.userIcon));
  }

  protected override regEvent(): void {
    this.view.btnAdd.onClick(() => {
      const { person } = this;
      // Asked (1) and Friend (2) both stop here, as does the player's own row, so the check
      // doesn't depend on how the button looks.
      if (person && !person.Flag && !isSelf(person)) CGame.ui.showPanel('FriendsApplyWnd', person.FriendId);
    }, this);
  }

  setData(person: FriendBaseInfo): void {
    const { view } = this;
    this.person = person;
    showHead(this.head, person.HeadId, person.Vip);
    this.head.setPlayerLv(person.Identity);
    showPerson(person, { name: view.txtName, region: view.txtLocal, regionIcon: view.areaIcon });
    view.powerStr.text = LMgr.Targs(POWER, CMath.numToString(person.Power));
    // The player himself can turn up in the list; he gets the same state as a friend, and the next
    // line empties the caption that would call him one.
    view.BtnType.isOn = person.Flag === Relation.Friend || isSelf(person);
    view.hasFriendNameStr.text = isSelf(person) ? '' : LMgr.TN(IS_FRIEND);
    view.btnAdd.title = LMgr.TN(person.Flag === Relation.Asked ? ASKED : ADD);
    view.btnAdd.grayed = person.Flag === Relation.Asked;
  }
}

const isSelf = ({ FriendId }: FriendBaseInfo): boolean => FriendId === App.P.getUserId();
