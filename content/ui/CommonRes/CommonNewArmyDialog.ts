// Presents new troops in the light, with those of the level below at their sides.
import { column, component, group, loader, mask, movie, pages, place, stack, text } from '../form';
import { NewArmyAttribInfo } from './attributeRows';
import { ButtonBig } from './buttons';
import { NewArmyTipInfo } from './notes';
import { BtnShare } from './signs';

/**
 * Builds the scene of a new kind of troops and the movie movLight that reveals it step by step.
 * The boxes are made first, since both the stack and the movie need the same ones.
 */
export const CommonNewArmyDialog = component(
  'gbotgk',
  {
    IsCanShare: pages('no', 'yes'),
    ShowMovie: pages('no', 'yes'),
    sprMask: mask,
    effButton: place,
    effTop: place,
    imgTitleText: loader,
    imgArmyIcon: loader,
    imgArmyLeft: loader,
    imgArmyRight: loader,
    comInfo: NewArmyAttribInfo,
    armyTip: NewArmyTipInfo,
    btnOK: ButtonBig,
    shareBtn: BtnShare,
    txtArmyName: text,
    infoGroup: group,
    movLight: movie,
  },
  (m) => {
    // Starts unseen with alpha 0, as the two side pictures do, and stays so until the movie fades
    // it in.
    const troops = m.imgArmyIcon({ w: 320, h: 320, top: 380, centred: true, alpha: 0 });
    const left = m.imgArmyLeft({ w: 200, h: 200, left: 30, top: 460, alpha: 0 });
    const right = m.imgArmyRight({ w: 200, h: 200, right: 30, top: 460, alpha: 0 });
    const info = column(
      { left: 60, right: 60, top: 720, h: 380, gap: 14 },
      m.txtArmyName({ style: 'title', at: 'center' }),
      m.infoGroup(m.comInfo({ align: 'center' })),
      m.armyTip({ align: 'center' }),
    );
    const buttons = stack(
      { left: 0, right: 0, bottom: 90, h: 170 },
      m.shareBtn({ top: 0, show: m.IsCanShare('yes') }),
      m.btnOK({ bottom: 0 }),
    );
    // Holds a box at alpha 0 from the first moment. Info and buttons are built without an alpha of
    // their own, so without this step they would be seen before their turn.
    const hidden = (box: typeof info) =>
      ({ box, property: 'alpha', at: 0, lasts: 1, from: 0, to: 0 }) as const;
    // Takes 260 from nothing to full: the troops begin at 700 and are fully there at 960, before
    // the info starts at 1000.
    const fadesIn = (box: typeof troops, at: number) =>
      ({ box, property: 'alpha', at, lasts: 260, from: 0, to: 1 }) as const;
    // In the movie the side pictures are in by 260, wait, and fade out from 700 to 1000 while the
    // troops grow in the middle. The label movAttrib comes at 1200, 60 before the info is fully
    // in, and the buttons are there at 1960, ahead of the end at 2000.
    return stack(
      { w: 750, h: 1334 },
      m.sprMask({ fillAlpha: 0.85 }),
      m.effButton({ w: 2, h: 2, top: 640 }),
      m.imgTitleText({ w: 260, h: 150, top: 190 }),
      left,
      right,
      troops,
      m.effTop({ w: 2, h: 2, top: 640 }),
      info,
      buttons,
      m.movLight(
        hidden(info),
        hidden(buttons),
        fadesIn(left, 0),
        fadesIn(right, 0),
        { box: left, property: 'alpha', at: 700, lasts: 300, from: 1, to: 0 },
        { box: right, property: 'alpha', at: 700, lasts: 300, from: 1, to: 0 },
        fadesIn(troops, 700),
        { box: troops, property: 'scaleX', at: 700, lasts: 320, from: 0.4, to: 1, ease: 'cubicOut' },
        { box: troops, property: 'scaleY', at: 700, lasts: 320, from: 0.4, to: 1, ease: 'cubicOut' },
        fadesIn(info, 1000),
        { label: 'movAttrib', at: 1200 },
        fadesIn(buttons, 1700),
        { at: 2000 },
      ),
    );
  },
);
