// Tells what an item is; stands beside it.
import { column, component, FILL, group, loader, mask, pages, picture, row, stack, text } from '../form';
import { ComAwardIcon } from './itemIcons';
import { CloseButton } from './signs';

export const TipItemInfoPanel = component(
  'k6ep4n',
  {
    addType: pages(2),
    sprMask: mask,
    bgDesc: loader,
    closeBtn: CloseButton,
    awardIcon: ComAwardIcon,
    txtName: text,
    txtDesc: text,
    groupInfo: group,
  },

  (m) =>
    stack(
      { w: 750, h: 1334 },
      m.sprMask({ fillAlpha: 0 }),
      m.groupInfo(
        stack(
          { w: 520, h: 230 },
          m.bgDesc(FILL),
          picture('CommonRes/panel')(FILL),
          row(
            { left: 36, right: 36, top: 32, bottom: 32, gap: 20 },
            m.awardIcon({ align: 'start' }),
            column(
              { grow: true, w: 100, align: 'fill', gap: 8 },
              m.txtName({ style: 'heading' }),
              m.txtDesc({ lines: 4, grow: true, markup: true }),
            ),
          ),
          m.closeBtn({ right: -10, top: -10 }),
        ),
      ),
    ),
);
