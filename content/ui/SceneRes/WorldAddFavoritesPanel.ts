// Keeps a place of the world map under one of three kinds, or tells the alliance of it.
import { ButtonSmall, CommonWindow } from '../CommonRes';
import { button, component, dialog, FILL, mask, pages, picture, row, selected, stack, text } from '../form';

/**
 * Lets the player pick one of three kinds for a place and then keep it or share it. Each kind is a
 * radio button that swaps its picture when selected, and FavoriteType holds the choice. In its
 * text the left and right of 12 must follow FILL, or FILL would overwrite them.
 */
export const WorldFavoritesType = button(
  'txu9za',
  { txtType: text },
  ({ txtType }) =>
    stack(
      { w: 190, h: 90 },
      picture('CommonRes/tabOff')({ ...FILL, show: selected('no') }),
      picture('CommonRes/tabOn')({ ...FILL, show: selected('yes') }),
      txtType({ style: 'button', size: 24, at: 'center', ...FILL, left: 12, right: 12 }),
    ),
  { button: { mode: 'radio' } },
);

/**
 * A button's position in the array is its page: btnType1 sets page 0, btnType3 page 2. A fourth
 * kind would need a fourth page too.
 */
export const WorldAddFavoritesPanel = component(
  'qu5fng',
  {
    FavoriteType: pages(3),
    bgMask: mask,
    comPanel: CommonWindow,
    txtPosInfo: text,
    btnType1: WorldFavoritesType,
    btnType2: WorldFavoritesType,
    btnType3: WorldFavoritesType,
    btnAddFavorites: ButtonSmall,
    shareBtn: ButtonSmall,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 20 },
      m.txtPosInfo({ style: 'heading', at: 'center', h: 44 }),
      row(
        { gap: 12, justify: 'center', h: 90 },
        ...[m.btnType1, m.btnType2, m.btnType3].map((type, kind) => type({ tab: m.FavoriteType(kind) })),
      ),
      row(
        { gap: 24, justify: 'center', h: 84 },
        m.shareBtn({ w: 220, h: 76, title: '@54819' }),
        m.btnAddFavorites({ w: 220, h: 76, purpose: 'main' }),
      ),
    ),
);
