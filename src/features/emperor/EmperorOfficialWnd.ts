// The court: who reigns, who holds which office, and what the emperor does for all.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { EmperorData } from '#data/emperor/EmperorData';
import { worldObjects } from '#map/data/worldObjects';
import { e } from '#types/events';
import {
  type UI_EmperorOfficalInfoCom,
  type UI_EmperorOfficeCell,
  type UI_EmperorOfficeGroupCell,
  UI_EmperorOfficialWnd,
} from '#ui/bindings/EmperorCityRes';
import type { TextKey } from '#ui/bindings/texts';
import { inLines } from '#ui/framework/inLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { emperorOffice } from './candidates';
import { EmperorEnactCell } from './EmperorEnactCell';
import { Choice, chooseRuler } from './EmperorUserSelectWnd';
import { EmperorOfficalIcon, EmperorUserIcon, type Office, officeOf } from './portraits';

/**
 * Texts are named by number: LMgr.TN takes the bare key, while LMgr.Targs also fills in arguments,
 * as REALM is given the name of the state.
 */
const REALM = 54917;
const CROWN = 54922;
const GIFTS = 54923;
const HELP = 54933;
const HALL = 'emperorBg_3_png';

/** Ranks of offices below the emperor's, with their headings. */
const RANKS = [
  [1, 54934],
  [2, 54935],
] as const;
/**
 * The heading of the second rank, taken up again as a switch: EmperorOfficeCell compares a row's
 * jobStr with it to choose the page of bgType. If the key in RANKS changes, this one has to change
 * with it.
 */
const IN_DISGRACE = 54935;
/**
 * Has to agree with the slots of EmperorOfficeGroupCell, which shows offices[0] to offices[3] and
 * would drop a fifth in the same line.
 */
const PER_LINE = 4;

/** Pages of a row, which are as high as this. */
const enum Kind {
  Title = 0,
  Offices = 1,
  Bonus = 2,
}
/**
 * Keyed by Kind, so a new kind of row doesn't compile in EmperorOfficeCell.upData until it has a
 * height here.
 */
const HEIGHTS = { [Kind.Title]: 52, [Kind.Offices]: 202, [Kind.Bonus]: 356 } as const;

/**
 * What a row carries depends on its type: a title needs jobStr, a line of offices needs jobData,
 * and the bonus needs neither.
 */
interface Row {
  type: Kind;
  jobStr?: TextKey;
  jobData?: readonly Office[];
}

/**
 * One line of offices in fixed slots. A line of two offices fills slots 0 and 1 and hides 2 and 3.
 */
class EmperorOfficeGroupCell extends UIComponent<UI_EmperorOfficeGroupCell> {
  private icons!: EmperorOfficalIcon[];

  override onInit(): void {
    const { job_0, job_1, job_2, job_3 } = this.view;
    this.icons = [job_0, job_1, job_2, job_3].map((icon) => this.own(EmperorOfficalIcon.on(icon)));
  }

  upData(offices: readonly Office[]): void {
    for (const [i, icon] of this.icons.entries()) {
      const office = offices[i];
      icon.isVisible = office !== undefined;
      // A hidden slot keeps its last office and callback; both are replaced before it is shown
      // with another office.
      if (!office) continue;
      icon.upData(office);
      // Set anew at each update, because the callback holds the office of this call and the slot
      // may show another one next time.
      icon.setCB(() => CGame.ui.showPanel('EmperorOfficeInfoWnd', office.cfgId), this);
    }
  }
}

/**
 * Draws a row of whichever kind it is given. The same cell can be a title now and a line of
 * offices later, so page and height are set at each update, before the part that belongs to the
 * kind.
 */
class EmperorOfficeCell extends UIComponent<UI_EmperorOfficeCell> {
  private offices!: EmperorOfficeGroupCell;
  private bonus: EmperorEnactCell | null = null;

  override onInit(): void {
    this.offices = this.own(EmperorOfficeGroupCell.on(this.view.jobGroupCell));
  }

  upData({ type, jobStr, jobData = [] }: Row): void {
    const { view } = this;
    // The number of the kind is the index of the page, so the order of Kind has to follow the
    // pages of the view.
    view.type.selectedIndex = type;
    view.height = HEIGHTS[type];
    if (type === Kind.Title) {
      view.jobStr.title = LMgr.TN(jobStr);
      view.jobStr.bgType.selectedIndex = jobStr === IN_DISGRACE ? 0 : 1;
    } else if (type === Kind.Offices) this.offices.upData(jobData);
    else {
      // Built when a bonus row first lands in this cell, then kept, so that cells which never show
      // one don't own it.
      this.bonus ??= this.own(EmperorEnactCell.on(view.enactCell));
      this.bonus.upData();
    }
  }
}

/**
 * Flattens ranks, lines of offices and the bonus into one list of rows, so that a single virtual
 * list can scroll through all of them.
 */
class EmperorOfficalInfoCom extends UIComponent<UI_EmperorOfficalInfoCom> {
  private showRows!: ShowRows<Row>;

  override onInit(): void {
    this.captions({ desStr: HELP });
    this.view.list.setVirtual();
    this.showRows = this.rowsOf(this.view.list, EmperorOfficeCell);
  }

  upData(): void {
    const data = EmperorData.it();
    const holders = data.getHasJobData();
    // A rank with 5 offices becomes three rows: its title, a line of 4 and a line of 1. A rank
    // without offices still has its title.
    const rows = RANKS.flatMap(([rank, jobStr]): Row[] => {
      // The holders are looked up by the Id of the office, so their order plays no part; the order
      // on screen is that of getJobMaxTypeData.
      const offices = data.getJobMaxTypeData(rank).map(({ Id }) => officeOf(Id, holders[Id]));
      const lines = inLines(offices, PER_LINE).map((jobData): Row => ({ type: Kind.Offices, jobData }));
      return [{ type: Kind.Title, jobStr }, ...lines];
    });
    this.showRows([...rows, { type: Kind.Bonus }]);
  }
}

/**
 * Everything shown is read again from EmperorData in upData, at opening and whenever e71005 fires;
 * the window itself remembers only the unitID of the city. The taps test the rights once more,
 * because the state may have changed since the last drawing.
 */
export class EmperorOfficialWnd extends UIWindow<UI_EmperorOfficialWnd> {
  static {
    this.register(UI_EmperorOfficialWnd, { title: 54913, coversMap: true });
  }

  private unitID = '';
  private emperor!: EmperorUserIcon;
  private offices!: EmperorOfficalInfoCom;

  /** `unitID`: the emperor's city on the map. */
  override onInit(unitID: string): void {
    const { view } = this;
    // Has to come before upData, which looks the city up by this id and hides the window if it
    // finds none.
    this.unitID = unitID;
    view.loadBg.url = HALL;
    this.emperor = this.own(EmperorUserIcon.on(view.headIcon));
    this.emperor.setCB(() => CGame.ui.showPanel('EmperorOfficeInfoWnd', emperorOffice()), this);
    this.offices = this.own(EmperorOfficalInfoCom.on(view.jobInfoCell));
    this.upData();
  }

  protected override regEvent(): void {
    const { btnEdit, btnJump, btnJoin } = this.view;
    this.listen(e.e71005, this.upData);
    btnEdit.onClick(() => {
      if (EmperorData.it().isMyEmperorState()) CGame.ui.showPanel('EmperorChangeNameWnd');
    }, this);
    btnJump.onClick(() => CGame.ui.showPanel('EmperorMainWnd'), this);
    btnJoin.onClick(this.crownOrGive, this);
  }

  /** The court is closed while there is war for the throne. */
  private upData(): void {
    const data = EmperorData.it();
    // This also holds at opening, since onInit ends here, and again when the city's unit is no
    // longer among the world objects. Nothing is drawn in either case.
    if (data.emperorOpenActivity.isOpen || !worldObjects.getWorldUnitByID(this.unitID)) {
      this.hiddenSelf();
      return;
    }
    const { txtCName, btnEdit, btnJoin } = this.view;
    const emperor = data.isEmperorData();
    txtCName.text = LMgr.Targs(REALM, playerText(data.getEmperorStateName()));
    btnEdit.visible = data.isMyEmperorState();
    // The one button has two uses. With an emperor on the throne it stands for gifts and is lit
    // for him alone; with an empty throne it stands for crowning and is lit for whoever passes
    // mayCrown.
    btnJoin.title = LMgr.TN(emperor ? GIFTS : CROWN);
    btnJoin.grayed = !(emperor ? data.isMyEmperorState() : this.mayCrown);
    this.emperor.upData(emperor);
    this.offices.upData();
  }

  /** The leader of the alliance that has won the city. */
  private get mayCrown(): boolean {
    // The test for more than 0 matters: a player without an alliance would otherwise match a city
    // whose occupyGangId is 0.
    const own = App.P.getGangId();
    return (
      own > 0 && worldObjects.getWorldUnitByID(this.unitID)?.occupyGangId === own && App.F.IsUnionMaster()
    );
  }

  /**
   * Goes through the same cases as the button's grey state in upData, so the two have to be
   * changed together. A tap without the right does nothing.
   */
  private crownOrGive(): void {
    const data = EmperorData.it();
    if (data.isEmperorData()) {
      if (data.isMyEmperorState()) CGame.ui.showPanel('EmperorGiftWnd', 2);
    } else if (this.mayCrown) chooseRuler(Choice.Crown);
  }
}
