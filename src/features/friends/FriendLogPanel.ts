// Who has visited the player's city, and how he helped.
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { Utils } from '#core/runtime/Utils';
import { MapMgr } from '#map/messages/MapMgr';
import { type VisitRecord, VisitType } from '#protocol/index';
import { e } from '#types/events';
import { type UI_FriendLogCell, UI_FriendLogPanel } from '#ui/bindings/FriendsRes';
import type { TextKey } from '#ui/bindings/texts';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * The window asks for the visits in onInit and fills its list when e20072 delivers them. Each row
 * then picks a text by the kind of visit and puts the time and the visitor's name into it.
 */
const TEXTS: { readonly [Type in VisitType]?: TextKey } = {
  [VisitType._1]: 21093,
  [VisitType._2]: 21094,
  [VisitType._3]: 21095,
  [VisitType._4]: 21096,
};

export class FriendLogPanel extends UIWindow<UI_FriendLogPanel> {
  static {
    this.register(UI_FriendLogPanel, { title: 21097, closedBy: ['bgMask'] });
  }

  private showVisits!: ShowRows<VisitRecord>;

  override onInit(): void {
    const { lstLog } = this.view;
    this.captions({ desStr: 54737 });
    lstLog.setVirtual();
    this.showVisits = this.rowsOf(lstLog, FriendLogCell, (cell, visit, index) => cell.show(visit, index));
    MapMgr.it().sendQueryVisitRecords();
  }

  protected override regEvent(): void {
    this.listen(e.e20072, this.show);
  }

  private show(visits: VisitRecord[]): void {
    this.showVisits(visits);
    // The caption doubles as the notice for an empty list, and a later answer with visits in it
    // brings the usual words back.
    this.captions({ desStr: visits.length > 0 ? 54737 : 'friends.noVisits' });
  }
}

class FriendLogCell extends UIComponent<UI_FriendLogCell> {
  show({ Time, Type, Name }: VisitRecord, index: number): void {
    // Time counts seconds while the formatter is given milliseconds: 90 goes in as 90000.
    const time = Utils.formatDataString(Time * 1000, 'mm-dd HH:MM:SS');
    this.view.txtInfo.text = LMgr.Targs(TEXTS[Type], time, playerText(Name));
    // Set on every draw, because a virtual list reuses its cells: index 0 is off, 1 on, 2 off.
    this.view.IsDoubleLine.isOn = index % 2 === 1;
  }
}
