// A chapter of the road: four steps, what each brings, and the treasure that can be bought at the end.
import { ButtonBig, ComAwardIcon, CommGreenBar, CommonWindow, ComRedDot } from '../CommonRes';
import {
  button,
  component,
  dialog,
  drawing,
  FILL,
  list,
  loader,
  mask,
  movie,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

export const ChapterStepCell = button(
  'gsnfv',
  {
    Model: pages('step', 'last'),
    IsSelected: pages('no', 'yes'),
    IsCurrent: pages('no', 'yes'),
    IsComplete: pages('no', 'yes'),
    ShowRedDot: pages('off', 'on'),
    redDot: ComRedDot,
    t0: movie,
  },
  (m) => {
    const shine = picture('CommonRes/glow')({ w: 124, h: 124, centred: true, show: m.IsCurrent('yes') });
    return stack(
      { w: 100, h: 100 },
      shine,
      picture('ExperienceRoadRes/step')({ show: m.Model('step') }),
      picture('ExperienceRoadRes/lastStep')({ show: m.Model('last') }),
      picture('CommonRes/checkOn')({ w: 44, h: 44, right: 0, bottom: 0, show: m.IsComplete('yes') }),
      picture('CommonRes/selected')({ ...FILL, show: m.IsSelected('yes') }),
      m.redDot({ right: 0, top: 0, show: m.ShowRedDot('on') }),
      m.t0({ box: shine, property: 'alpha', at: 0, lasts: 700, from: 0.3, to: 1 }),
    );
  },
);

const shelf = (icons: ReturnType<typeof list>) =>
  stack(
    { grow: true, h: 128 },
    picture('CommonRes/dark')(FILL),
    icons({ ...FILL, left: 14, right: 14, top: 12, layout: 'row', gap: 12, selection: 'none' }),
  );

export const ExperienceChapterInfoPanel = component(
  'lc5h3',
  {
    ViewModel: pages('ahead', 'open', 'done'),
    StepComplete: pages('no', 'yes'),
    ChapterComplete: pages('no', 'yes'),
    StepIdx: pages(4),
    bgMask: mask,
    comWindow: CommonWindow,
    imgTopTitle: loader,
    btnStep1: ChapterStepCell,
    btnStep2: ChapterStepCell,
    btnStep3: ChapterStepCell,
    btnStep4: ChapterStepCell,
    barTask: CommGreenBar,
    btnJump: ButtonBig,
    btnGetStepAward: ButtonBig,
    btnBuyChapterAward: ButtonBig,
    lstAwardStep: list(ComAwardIcon),
    lstAwardChapter: list(ComAwardIcon),
    txtTaskTitle: text,
    txtStepTitle: text,
    txtChapterTitle: text,
    txtTitle: text,
    txtCost: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      stack(
        { h: 190 },
        m.imgTopTitle({ ...FILL, fill: 'width' }),
        picture('CommonRes/ribbon')({ left: 80, right: 80, bottom: 8, h: 48 }),
        m.txtTitle({ style: 'number', size: 26, at: 'center', left: 130, right: 130, bottom: 10, h: 44 }),
      ),
      stack(
        { h: 108 },
        // How far the player is.
        drawing({ left: 60, right: 60, h: 8, fill: 0x8a6a44, radius: 4 }),
        ...[1, 2, 3].map((step) =>
          drawing({ left: 60, w: step * 160, h: 8, fill: 0xe2a02c, radius: 4, show: m.StepIdx(step) }),
        ),
        row({ ...FILL, justify: 'between' }, m.btnStep1, m.btnStep2, m.btnStep3, m.btnStep4),
      ),
      m.txtTaskTitle({ style: 'heading', size: 26, at: 'center', lines: 2, middle: true }),
      m.barTask({ h: 34 }),
      m.txtStepTitle({ style: 'heading', size: 24 }),
      row(
        { h: 128, gap: 12 },
        shelf(m.lstAwardStep),
        stack(
          { w: 180, h: 128 },
          m.btnJump({ w: 180, purpose: 'other', show: m.ViewModel('open') }),
          m.btnGetStepAward({ w: 180, purpose: 'claim', show: [m.ViewModel('done'), m.StepComplete('no')] }),
          picture('CommonRes/checkOn')({ w: 72, h: 72, show: m.StepComplete('yes') }),
        ),
      ),
      m.txtChapterTitle({ style: 'heading', size: 24 }),
      row(
        { h: 128, gap: 12 },
        shelf(m.lstAwardChapter),
        stack(
          { w: 180, h: 128 },
          m.txtCost({
            style: 'heading',
            size: 24,
            at: 'center',
            w: 180,
            top: 8,
            show: m.ChapterComplete('no'),
          }),
          m.btnBuyChapterAward({ w: 180, bottom: 8, purpose: 'pay', show: m.ChapterComplete('no') }),
          picture('CommonRes/checkOn')({ w: 72, h: 72, show: m.ChapterComplete('yes') }),
        ),
      ),
    ),
);
