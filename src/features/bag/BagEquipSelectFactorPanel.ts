// Chooses which moulds and pieces of equipment the bag shows.
import { CGame } from '#core/hub/CGame';
import { type EquipSelectInfo, EquipView, showAllEquipment } from '#data/bag/equipFilter';
import { e } from '#types/events';
import { UI_BagSelectFactorPanel } from '#ui/bindings/BagRes';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Edits a filter for equipment and hands it to the bag. The controls themselves hold the choice:
 * `show` writes a filter into them, and `confirm` reads them back and sends the result as event
 * e23009. Until then nothing outside changes, so closing the panel by its mask drops the edits.
 * `show` and `confirm` both go through `toggles`, which ties each button to its place in the
 * filter's lists.
 */
const CAPTIONS = {
  btnAll: 21586,
  btnMould: 21587,
  btnEquip: 21588,
  btnQuilty1: 21513,
  btnQuilty2: 21514,
  btnQuilty3: 21515,
  btnQuilty4: 21516,
  btnArmyType1: 21517,
  btnArmyType2: 21518,
  btnArmyType3: 21519,
  btnSlot1: 21589,
  btnSlot2: 21590,
  btnSlot3: 21591,
  btnBind0: 21592,
  btnBind1: 21594,
  btnBind2: 21593,
  btnSkill0: 21592,
  btnSkill1: 21595,
  btnSkill2: 21596,
  txtTitle1: 21582,
  txtTitle2: 21583,
  txtTitle3: 21584,
  txtTitle4: 21585,
  txtBindTitle: 21597,
  txtSkillTitle: 21598,
  btnClear: 21520,
  btnOK: 21521,
} as const;

type Choice = EquipSelectInfo['bindModel'];
/**
 * Lets 1 and 2 through and turns every other number into 0, so that 3 or -1 can't select a page
 * outside the three choices.
 */
const choiceOf = (value: number): Choice => (value === 1 || value === 2 ? value : 0);

export class BagEquipSelectFactorPanel extends UIWindow<UI_BagSelectFactorPanel> {
  static {
    this.register(UI_BagSelectFactorPanel, {
      name: 'BagEquipSelectFactorPanel',
      title: 21509,
      closedBy: ['bgMask'],
    });
  }

  override onInit(filter: EquipSelectInfo | null = null): void {
    this.captions(CAPTIONS);
    // The bag passes null while no filter is set; the panel then starts with everything shown.
    this.show(filter ?? showAllEquipment());
  }

  /**
   * The keys must be named like the lists of the filter, since `show` looks them up by name. The
   * order of the buttons is the order of the flags: btnQuilty3 belongs to lstQuality[2].
   */
  private get toggles() {
    const { view } = this;
    return {
      lstQuality: [view.btnQuilty1, view.btnQuilty2, view.btnQuilty3, view.btnQuilty4],
      lstArmy: [view.btnArmyType1, view.btnArmyType2, view.btnArmyType3],
      lstSlot: [view.btnSlot1, view.btnSlot2, view.btnSlot3],
    };
  }

  private show(filter: EquipSelectInfo): void {
    const { Type, IsBind, HasSkill } = this.view;
    Type.selectedIndex = choiceOf(filter.viewModel);
    IsBind.selectedIndex = choiceOf(filter.bindModel);
    HasSkill.selectedIndex = choiceOf(filter.skillModel);
    // A flag missing from a list counts as ticked. The cast to one key merely satisfies the types;
    // the loop goes through all three lists.
    for (const [name, buttons] of Object.entries(this.toggles))
      for (const [i, button] of buttons.entries()) button.selected = filter[name as 'lstQuality'][i] ?? true;
  }

  protected override regEvent(): void {
    const { btnAll, btnMould, btnEquip, btnClear, btnOK } = this.view;
    const views = [
      [btnAll, EquipView.All],
      [btnMould, EquipView.Moulds],
      [btnEquip, EquipView.Equipment],
    ] as const;
    // Choosing a view starts afresh: all other conditions go back to those of showAllEquipment.
    for (const [button, viewModel] of views)
      button.onClick(() => this.show({ ...showAllEquipment(), viewModel }), this);
    btnClear.onClick(this.clear, this);
    btnOK.onClick(this.confirm, this);
  }

  /** Slots are chosen only among equipment: elsewhere none may be missing. */
  private clear(): void {
    // The view survives clearing, while binding and skill return to 0 and the ticks for quality
    // and army go.
    const viewModel: EquipView = this.view.Type.selectedIndex;
    const lstSlot = viewModel === EquipView.All ? showAllEquipment().lstSlot : [false, false, false];
    this.show({
      viewModel,
      lstSlot,
      bindModel: 0,
      skillModel: 0,
      lstQuality: [false, false, false, false],
      lstArmy: [false, false, false],
    });
  }

  private confirm(): void {
    const { Type, IsBind, HasSkill } = this.view;
    const { lstQuality, lstArmy, lstSlot } = this.toggles;
    const flags = (buttons: typeof lstQuality): boolean[] => buttons.map(({ selected }) => selected);
    // The lists are built anew from the buttons, so the receiver gets its own arrays and not the
    // ones that the panel was opened with.
    CGame.dispatchEvent(e.e23009, {
      viewModel: Type.selectedIndex,
      bindModel: choiceOf(IsBind.selectedIndex),
      skillModel: choiceOf(HasSkill.selectedIndex),
      lstQuality: flags(lstQuality),
      lstArmy: flags(lstArmy),
      lstSlot: flags(lstSlot),
    });
    this.hiddenSelf();
  }
}
