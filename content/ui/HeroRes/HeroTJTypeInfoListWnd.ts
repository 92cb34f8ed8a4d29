// The heroes of a page whom the player has met.
import { ComHeroIcon, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, list, mask, picture, row, stack, text } from '../form';

/**
 * Shows a dialog with two counts at the top and a scrollable body below them. The list in the body
 * repeats HeroTJListLine, so its unit is a line of four heroes and not a single hero.
 */
export const HeroTJListLine = component(
  'kt8f2mk',
  { heroIcon1: ComHeroIcon, heroIcon2: ComHeroIcon, heroIcon3: ComHeroIcon, heroIcon4: ComHeroIcon },
  (m) => {
    // Four icons of 134 and three gaps of 12 make 536 + 36 = 572, exactly the width of the row.
    // Change an icon, the gap or the width, and the others must follow.
    const size = { w: 134, h: 182 } as const;
    return row(
      { w: 572, gap: 12 },
      m.heroIcon1(size),
      m.heroIcon2(size),
      m.heroIcon3(size),
      m.heroIcon4(size),
    );
  },
);

/**
 * noDateStr shares a stack with the list and has no show condition, so this layout alone does not
 * hide it when the list has lines.
 */
export const HeroTJTypeInfoListWnd = component(
  'wmfpgm',
  {
    bgMask: mask,
    comPanel: CommonWindow,
    list: list(HeroTJListLine),
    hasHeroNumStr: text,
    hasStarNumStr: text,
    noDateStr: text,
  },
  (m) =>
    dialog(
      { h: 980, frame: m.comPanel, behind: m.bgMask },
      m.hasHeroNumStr({ style: 'heading', size: 24, at: 'center' }),
      m.hasStarNumStr({ style: 'heading', size: 24, at: 'center' }),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        m.list({ left: 14, right: 14, top: 16, bottom: 16, gap: 12, selection: 'none' }),
        m.noDateStr({ style: 'light', size: 26, at: 'center', left: 30, right: 30 }),
      ),
    ),
);
