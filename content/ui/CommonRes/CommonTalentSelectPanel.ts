// Which plan of talents holds: seven tabs, and the button that makes the shown one hold.
import { component, dialog, FILL, group, mask, pages, picture, row, stack, text } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComPlayerTalentIcon } from './heroIcons';
import { CMTitleLabel } from './labels';
import { BtnTalentActive } from './priceButtons';

/**
 * Lets the player look through seven plans and make one hold. PageIdx is the plan being shown;
 * ActType says whether that plan holds already, and btnActive appears at other. The two aren't
 * linked here, so ActType has to be set anew whenever PageIdx changes.
 */
export const CommonTalentSelectPanel = component(
  'etwryil',
  {
    PageIdx: pages(7),
    ActType: pages('holds', 'other'),
    bgMask: mask,
    comPanel: CommonWindow,
    titleCell: CMTitleLabel,
    btnActive: BtnTalentActive,
    btnOK: ButtonBig,
    btnModel_7: ComPlayerTalentIcon,
    btnModel_6: ComPlayerTalentIcon,
    btnModel_5: ComPlayerTalentIcon,
    btnModel_4: ComPlayerTalentIcon,
    btnModel_3: ComPlayerTalentIcon,
    btnModel_2: ComPlayerTalentIcon,
    btnModel_1: ComPlayerTalentIcon,
    pageGroup: group,
    txtTitle: text,
  },
  (m) => {
    const { btnModel_1, btnModel_2, btnModel_3, btnModel_4, btnModel_5, btnModel_6, btnModel_7 } = m;
    // This order, not that of the declarations, gives the pages: btnModel_1 is page 0, btnModel_7
    // page 6. The same page drives both the frame and the tab, so the frame always marks the
    // chosen plan.
    const plans = [btnModel_1, btnModel_2, btnModel_3, btnModel_4, btnModel_5, btnModel_6, btnModel_7].map(
      (plan, page) =>
        stack(
          { w: 136, h: 150 },
          picture('CommonRes/selected')({ ...FILL, show: m.PageIdx(page) }),
          plan({ tab: m.PageIdx(page) }),
        ),
    );
    // Four plans go above and three below. Two rows of 150 in a box of 320 leave 20 between them.
    return dialog(
      { frame: m.comPanel, behind: m.bgMask },
      m.txtTitle({ style: 'heading', at: 'center' }),
      m.titleCell({ align: 'center' }),
      m.pageGroup(
        stack(
          { h: 320 },
          row({ left: 0, right: 0, top: 0, h: 150, gap: 14, justify: 'center' }, ...plans.slice(0, 4)),
          row({ left: 0, right: 0, bottom: 0, h: 150, gap: 14, justify: 'center' }, ...plans.slice(4)),
        ),
      ),
      m.btnActive({ align: 'center', show: m.ActType('other') }),
      m.btnOK({ align: 'center' }),
    );
  },
);
