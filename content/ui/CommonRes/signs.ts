// Signs to tap: close, help, plus, arrows, share.
import { button, FILL, pages, picture, stack, title } from '../form';
import { carved } from './carved';
import { ComCostIcon } from './labels';

/**
 * Three makers, round, next and share, each take an id and return a button, so signs that look
 * alike share one layout and differ in id, picture or inset. What a sign shows follows the pages
 * given to button: a part whose show names a page is seen on that page. Round signs have no pages
 * and thus one look.
 */
const round = (id: string, name: string, edge = 0) =>
  button(id, {}, () =>
    stack(
      { w: 68, h: 68 },
      picture(`CommonRes/${name}`)({ left: edge, right: edge, top: edge, bottom: edge }),
    ),
  );

export const CloseButton = round('gqjcb2', 'close');
export const RuleButton = round('s8u9bw', 'help');
/**
 * An inset of 6 on each side leaves 56 by 56 for the picture, while the sign itself stays 68 by 68
 * like the others.
 */
export const BtnAdd = round('se7krt', 'plus', 6);
export const RoundButton = round('z4ect0', 'minus', 6);

/**
 * One arrow picture serves four directions. Its place in the array is the page number, so page 2,
 * 'left', shows the arrow turned by 180 degrees. The angles must stay in the order of the page
 * names, or arrows point the wrong way.
 */
const next = (id: string) =>
  button(id, { Arrow: pages('right', 'down', 'left', 'up') }, ({ Arrow }) =>
    stack(
      { w: 64, h: 64 },
      picture('CommonRes/dark')({ ...FILL, left: 4, right: 4, top: 4, bottom: 4 }),
      ...[0, 90, 180, 270].map((rotation, page) =>
        picture('CommonRes/arrow')({ rotation, show: Arrow(page) }),
      ),
    ),
  );

export const BtnNext_2 = next('bevv4s');
export const BtnNext_3 = next('lgzbqo');
export const BtnNext_4 = next('y36f8f');

/** With a sign of the kind of share, or the item that pays for it. */
const share = (id: string) =>
  button(
    id,
    { btnType: pages('friends', 'video'), hideCost: pages('yes', 'no'), costIcon: ComCostIcon },
    ({ btnType, hideCost, costIcon }) =>
      carved(
        164,
        66,
        3,
        stack(
          { left: 12, w: 32, h: 32, show: hideCost('yes') },
          picture('CommonRes/share0')({ ...FILL, show: btnType('friends') }),
          picture('CommonRes/share1')({ ...FILL, show: btnType('video') }),
        ),
        costIcon({ left: 12, w: 32, h: 32, show: hideCost('no') }),
        title({ style: 'button', size: 24, at: 'center', ...FILL, left: 50, right: 12 }),
      ),
  );

/**
 * On hideCost 'yes' the sign picked by btnType is seen, on 'no' costIcon in the same place, from
 * 12 to 44. The title starts at 50 and so clears both.
 */
export const BtnShare = share('z93pub');
export const BtnShare_2 = share('qdnd8l');
export const BtnGiftShare = share('edaa3r');
