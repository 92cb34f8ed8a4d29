// Chooses a ruler: whom to crown, to appoint, to give something, or at whom a decree is aimed.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { EmperorData } from '#data/emperor/EmperorData';
import { EmperorMgr } from '#data/emperor/EmperorMgr';
import { FriendsMgr } from '#data/friends/FriendsMgr';
import { tell } from '#data/tell';
import { e } from '#types/events';
import { type UI_EmperorPlayerIcon_1, UI_EmperorUserSelectWnd } from '#ui/bindings/EmperorCityRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { placeholder } from '#ui/common/controls/placeholder';
import { Tappable } from '#ui/common/controls/Tappable';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { allies, type Candidate, emperorOffice, found, type Purpose } from './candidates';

/** What the ruler is chosen for; all but the first two need to know which gift, office or decree. */
export const enum Choice {
  Crown = 1,
  HandOut = 2,
  Gift = 3,
  Appoint = 4,
  Decree = 5,
}

const TITLES: Partial<Record<Choice, TextKey>> = {
  [Choice.Crown]: 54903,
  [Choice.HandOut]: 54904,
  [Choice.Gift]: 52917,
  [Choice.Appoint]: 54905,
};
const POWER = 20537;
const HELP = 54906;
const SEARCH = 20415;
const NO_NAME = 50139;
const CHOOSE_FIRST = 54947;
const CROWN = 54907;
const HAS_GIFT = 54908;
const EMPEROR_SERVES_NOBODY = 54946;
const AIMED = 2;

class EmperorPlayerIcon_1 extends Tappable<UI_EmperorPlayerIcon_1> {
  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.headIR));
    this.captions({ powerDes: POWER });
  }

  show({ headStr, nameStr, powerStr }: Candidate, isChosen: boolean): void {
    const { view } = this;
    this.head.setIcon(headStr);
    view.playerName.text = nameStr;
    view.powerValue.text = CMath.numToString(powerStr);
    view.IsSelected.isOn = isChosen;
  }
}

export class EmperorUserSelectWnd extends UIWindow<UI_EmperorUserSelectWnd> {
  static {
    this.register(UI_EmperorUserSelectWnd);
  }

  private choice = Choice.Crown;
  /**
   * Depends on the choice: the id of a gift, an office or a decree. It stays 0 where none is
   * needed.
   */
  private subject = 0;
  private listData: readonly Candidate[] = [];
  /**
   * A position in listData, not a player id, so it means nothing once the list is replaced.
   */
  private chooseIndex = -1;
  private showCandidates!: ShowRows<Candidate>;

  /**
   * The order matters: title and purpose are worked out from choice and subject, so both are set
   * first, and offer() ends in a call of showCandidates, which has to exist by then.
   */
  override onInit(choice: Choice, subject = 0): void {
    const { view } = this;
    this.choice = choice;
    // The office is compared with === later, so the value has to be a real number, whatever the
    // caller passed.
    this.subject = Number(subject);
    const title = this.title;
    this.frame.setTitle(title);
    this.captions({ desStr: HELP, searchBtn: SEARCH });
    view.btn.title = title;
    placeholder(view.editTxt, view.ShowPromptInfo);
    view.list.setVirtual();
    // The callback reads chooseIndex whenever a row is drawn, so moving the mark takes no more
    // than drawing the list again.
    this.showCandidates = this.rowsOf(view.list, EmperorPlayerIcon_1, (icon, one, index) => {
      icon.show(one, index === this.chooseIndex);
      icon.setCB(this.mark, this, index);
    });
    this.offer(allies(this.purpose));
  }

  protected override regEvent(): void {
    const { searchBtn, btn } = this.view;
    // The result of a search comes as an event and goes through the same ordering as the first
    // list, for the same purpose.
    this.listen(e.e56001, (players) => this.offer(found(players, this.purpose)));
    searchBtn.onClick(this.search, this);
    btn.onClick(this.confirm, this);
  }

  /**
   * A decree has no entry in TITLES and is titled with its own name from the table; without a row
   * there the title is empty.
   */
  private get title(): string {
    const text = TITLES[this.choice];
    if (text) return LMgr.TN(text);
    const decree = csvMgr.getDataById('EmperorCityGCZL', this.subject);
    return decree ? LMgr.TC(decree.Name) : '';
  }

  /**
   * The office is present only for an appointment, because its mere presence switches the list to
   * the order for offices. Gift 3 gives no office and allowsSelf true, while appointing to office
   * 3 gives office 3 and allowsSelf false.
   */
  private get purpose(): Purpose {
    const { choice, subject } = this;
    return {
      ...(choice === Choice.Appoint && { office: subject }),
      showsOffices: choice === Choice.Decree,
      allowsSelf: choice !== Choice.Crown && choice !== Choice.Appoint,
    };
  }

  /** Who finds nobody keeps what he sees. */
  private offer(candidates: readonly Candidate[]): void {
    // An empty list still passes while nothing is shown yet, so the window opens even for a ruler
    // with nobody to offer.
    if (candidates.length === 0 && this.listData.length > 0) return;
    this.listData = candidates;
    // The old index would point at somebody else in the new list, so the mark returns to the first
    // row. Confirming without a tap therefore takes whoever is listed first.
    this.mark(0);
  }

  private mark(index: number): void {
    this.chooseIndex = index;
    this.showCandidates(this.listData);
  }

  private search(): void {
    const name = this.view.editTxt.text;
    if (name) FriendsMgr.it().C2SFriendFind(name, 1);
    else tell(NO_NAME);
  }

  // ---- what becomes of him -----------------------------------------------------------------------------------------

  private confirm(): void {
    // With an empty list the index is 0 and finds nothing, which ends in the request to choose
    // somebody.
    const chosen = this.listData[this.chooseIndex];
    if (!chosen) {
      tell(CHOOSE_FIRST);
      return;
    }
    const { playerId } = chosen;
    switch (this.choice) {
      case Choice.Crown:
        this.crown(chosen);
        break;
      case Choice.HandOut:
        // Nothing is sent yet: what he gets is settled in the next window, which receives the
        // whole candidate.
        CGame.ui.showPanel('EmperorResDistributionWnd', chosen);
        break;
      case Choice.Gift:
        this.give(chosen);
        break;
      case Choice.Appoint:
        this.appoint(chosen);
        break;
      case Choice.Decree:
        EmperorData.it().requireGCZL(this.subject, 1, AIMED, playerId);
    }
  }

  /**
   * The request leaves only after the confirmation, with the player who was marked when the
   * question was asked.
   */
  private crown({ nameStr, playerId }: Candidate): void {
    CommonTip.showTip({
      text: LMgr.Targs(CROWN, playerText(nameStr)),
      onOk: () => EmperorMgr.it().C2SEmperorCitySetCur(emperorOffice(), playerId),
      type: TipType.TIP_TYPE_2,
    });
  }

  private give({ nameStr, playerId }: Candidate): void {
    const logs = EmperorData.it().getGiftLog();
    // The log is grouped by gift, then by player, so each gift is searched for him. If logs[1] has
    // an entry for player 12, had is '1', and he gets no second gift, even of another kind.
    const had = Object.keys(logs).find((gift) => logs[Number(gift)]?.[playerId]);
    const gift = had && csvMgr.getDataById('EmperorCityGift', had);
    if (gift) tell(HAS_GIFT, playerText(nameStr), LMgr.TC(gift.Name));
    else EmperorMgr.it().C2SEmperorCityGift(this.subject, playerId);
  }

  private appoint({ playerId, emperorJob }: Candidate): void {
    // He already holds this office, as the first row of the list usually does when it's filled, so
    // there is nothing to send and the window just closes.
    if (emperorJob === this.subject) this.hiddenSelf();
    else if (emperorJob === emperorOffice()) tell(EMPEROR_SERVES_NOBODY);
    else EmperorMgr.it().C2SEmperorCityPos(this.subject, playerId, 1);
  }
}

/** Opens for whoever isn't a window himself. */
export const chooseRuler = (choice: Choice, subject = 0): void =>
  void CGame.ui.showPanel('EmperorUserSelectWnd', choice, subject);
