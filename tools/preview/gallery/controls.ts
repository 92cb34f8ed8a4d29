// Tabs, buttons with prices, sliders and bars.
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { ItemId } from '#protocol/samples/items';
import {
  UI_BottomBtn,
  UI_BtnCostIcon_2,
  UI_BtnCostIcon_3,
  UI_CItemButton,
  UI_CommGreenBar,
  UI_CommProgressBar,
  UI_DialogTabButton,
  UI_GreenGroupSlider,
  UI_GroupSlider,
  UI_SecondTabButton,
  UI_SubPageLightButton,
  UI_SwithBtn,
  UI_TabButton,
} from '#ui/bindings/CommonRes';
import { CommonGroupSlider, GreenGroupSlider, SliderTitle } from '#ui/common/controls/CommonGroupSlider';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { BottomBtn } from '#ui/common/controls/pictureButtons';
import { BtnCostIcon_2, BtnCostIcon_3, CItemButton } from '#ui/common/controls/priceButtons';
import { SwithBtn } from '#ui/common/controls/SwithBtn';
import {
  DialogTabButton,
  SecondTabButton,
  SubPageLightButton,
  TabButton,
} from '#ui/common/controls/TabButton';
import { Board } from './Board';
import { make } from './make';

/**
 * Builds one gallery page that shows tabs, price buttons, sliders and bars in several states each.
 * The helpers work alike: `make` gives a bare view, the control class's `on` wraps it, the setters
 * run on the wrapper, and the wrapped view goes back, since a Board hangs views and not wrappers.
 * Controls that appear once are set up inside the page function in the same way. Nothing is built
 * on import: the record holds functions, so the tables are read only when the page is asked for.
 */
const cash = (): Row<'Item'> => csvMgr.getDataById('Item', ItemId.Jade) as Row<'Item'>;

/**
 * `change` runs on the wrapper after the name is set and before the view is handed out, so a
 * caller can still reach setters that the view alone doesn't offer here, such as those for the red
 * mark.
 */
function tab(name: string, change: (tab: SecondTabButton) => void = () => {}): UI_SecondTabButton {
  const made = SecondTabButton.on(make(UI_SecondTabButton));
  made.setTabName(name);
  change(made);
  return made.view;
}

/**
 * The amount picks the caption: 1500 reads "Buy", 0 reads "Free". An amount of 0 still goes to
 * setData along with its item.
 */
function priced(itemId: number, amount: number, colour = 0): UI_CItemButton {
  const made = CItemButton.on(make(UI_CItemButton));
  made.setText(amount > 0 ? 'Buy' : 'Free');
  made.setData(itemId, amount);
  made.buttonColor = colour;
  return made.view;
}

/**
 * The numbers go on unchecked, so the page can also hand over an empty range: slider(1, 0, 0) has
 * a maximum below its minimum.
 */
function slider(min: number, max: number, value: number, title = SliderTitle.Value): UI_GroupSlider {
  const made = CommonGroupSlider.on(make(UI_GroupSlider));
  made.setRange(min, max, value);
  made.titleType = title;
  return made.view;
}

/**
 * The caption isn't worked out from the numbers, so both must be kept in step by hand. A value may
 * exceed the maximum: bar(30, 12, 'full') passes on 30 of 12 as it is.
 */
function bar(value: number, max: number, caption: string): UI_CommGreenBar {
  const made = ComProgressbar.on(make(UI_CommGreenBar));
  made.max = max;
  made.value = value;
  made.label = caption;
  return made.view;
}

/**
 * The key names the page. index.ts spreads all these records into one, where a later equal key
 * replaces an earlier one, so a new key must differ from those of the other files.
 */
export const controls: Record<string, () => Board> = {
  controls() {
    const chosen = tab('Chosen');
    chosen.selected = true;
    const oldPrice = BtnCostIcon_2.on(make(UI_BtnCostIcon_2));
    oldPrice.setDisCountBtn('1200', '2000', cash());
    const bid = BtnCostIcon_3.on(make(UI_BtnCostIcon_3));
    bid.setBtnName('Buy out');
    bid.setNoDisCountBtn('12.5K', cash());
    const off = SwithBtn.on(make(UI_SwithBtn));
    off.setSwithAc(false);
    const all = GreenGroupSlider.on(make(UI_GreenGroupSlider));
    all.setRange(1, 40, 12);
    const chat = BottomBtn.on(make(UI_BottomBtn));
    chat.setNameStr('Members');
    chat.setLoadIconImg('item_contribution');
    chat.setHideRed(true);
    const narrow = TabButton.on(make(UI_TabButton));
    narrow.setTabName('A name that is far too long', false);
    const dialog = DialogTabButton.on(make(UI_DialogTabButton));
    dialog.setTabName('In dialogs');
    const sub = SubPageLightButton.on(make(UI_SubPageLightButton));
    sub.setTabName('Sub page');
    const levels = ComProgressbar.on(make(UI_CommProgressBar));
    levels.max = 10;
    levels.value = 7;
    levels.label = '7/10';
    // Board.add reads a view's width and height at once to place it and to break the line, so
    // whatever changes a control's size has to be done before this chain.
    return new Board('paper')
      .heading('Tabs')
      .add(chosen)
      .add(tab('Other'))
      .add(
        tab('With news', (one) => {
          one.setHideRed(true);
          one.setRedType(1);
          one.setNumStr(120);
        }),
      )
      .add(narrow.view)
      .add(dialog.view)
      .add(sub.view)
      .heading('Prices')
      .add(priced(ItemId.Jade, 1500), 'CItemButton')
      .add(priced(ItemId.Gold, 999_999_999_999, 1), '12 digits')
      .add(priced(ItemId.Gold, 0, 3), 'free')
      .add(oldPrice.view, 'discount')
      .add(bid.view, 'auction')
      .add(chat.view)
      .heading('Amounts')
      .add(slider(1, 99, 42))
      .add(slider(1, 9, 3, SliderTitle.ValueAndMax))
      .add(slider(1, 0, 0), 'nothing to choose')
      .add(all.view, 'green')
      .add(make(UI_SwithBtn), 'on')
      .add(off.view, 'off')
      .heading('Bars')
      .add(bar(5, 12, '5/12'))
      .add(bar(0, 12, '0/12'))
      .add(bar(30, 12, 'full'))
      .add(levels.view);
  },
};
