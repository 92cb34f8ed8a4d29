// The road of experience: seven chapters on the way to a city of one's own.
import { chapters, WAY } from '../../journey/roads';
import { CommonFullScreenWnd, ComRedDot, RuleButton } from '../CommonRes';
import { button, component, FILL, loader, onSilk, pages, picture, SCREEN, stack, text } from '../form';

const CELL = { w: 250, h: 200 } as const;

export const ChapterCell = button(
  'gsnfu',
  {
    IsCurrent: pages('no', 'yes'),
    ItemModel: pages('locked', 'reached', 'claimable'),
    IsComplete: pages('no', 'yes'),
    ShowRedDot: pages('off', 'on'),
    imgCity: loader,
    imgIcon: loader,
    redDot: ComRedDot,
    txtPlotName: text,
    txtNum: text,
  },
  (m) =>
    stack(
      CELL,
      picture('CommonRes/glow')({ w: 240, h: 190, top: -14, show: m.IsCurrent('yes') }),
      m.imgCity({ w: 200, h: 170, top: -26, by: m.ItemModel.changes({ alpha: { 0: 0.75 } }) }),
      picture('CommonRes/ribbonBlue')({ left: 0, right: 0, bottom: 4, h: 68, show: m.IsCurrent('no') }),
      picture('CommonRes/ribbon')({ left: 0, right: 0, bottom: 4, h: 68, show: m.IsCurrent('yes') }),
      m.txtPlotName({
        style: 'number',
        size: 22,
        at: 'center',
        lines: 2,
        middle: true,
        left: 44,
        right: 44,
        bottom: 4,
        h: 68,
      }),
      picture('CommonRes/lock')({ w: 34, h: 34, left: 8, bottom: 20, show: m.ItemModel('locked') }),
      picture('CommonRes/checkOn')({ w: 40, h: 40, left: 4, bottom: 18, show: m.IsComplete('yes') }),
      stack(
        { w: 76, h: 76, right: -4, top: 34, show: m.ItemModel('reached', 'claimable') },
        picture('CommonRes/dark')(FILL),
        m.imgIcon({ w: 56, h: 56, top: 4 }),
        m.txtNum({ style: 'number', size: 22, at: 'right', left: 2, right: 6, bottom: 2, h: 28 }),
      ),
      m.redDot({ right: 6, bottom: 46, show: m.ShowRedDot('on') }),
    ),
);

/** The way is painted on the ground; what has been walked shines. */
const walked = (from: number): { left: number; top: number; w: number; rotation: number } => {
  const [[ax, ay], [bx, by]] = [chapters[from - 1] ?? [0, 0], chapters[from] ?? [0, 0]];
  const long = Math.hypot(bx - ax, by - ay) - 150;
  const [x, y] = [(ax + bx) / 2, (ay + by) / 2];
  return {
    left: Math.round(x - long / 2),
    top: Math.round(y - 3),
    w: Math.round(long),
    rotation: (Math.atan2(by - ay, bx - ax) * 180) / Math.PI,
  };
};

export const ExperienceRoadWnd = component(
  'lc5h0',
  {
    PlotIndex: pages(8),
    comWindow: CommonFullScreenWnd,
    imgTitle: loader,
    txtInfo: text,
    btnRule: RuleButton,
    line_1: loader,
    line_2: loader,
    line_3: loader,
    line_4: loader,
    line_5: loader,
    line_6: loader,
    chapter_1: ChapterCell,
    chapter_2: ChapterCell,
    chapter_3: ChapterCell,
    chapter_4: ChapterCell,
    chapter_5: ChapterCell,
    chapter_6: ChapterCell,
    chapter_7: ChapterCell,
  },
  (m) =>
    stack(
      SCREEN,
      onSilk(m.comWindow)(FILL),
      stack(
        { left: 0, right: 0, top: 96, bottom: 0 },
        // In the middle of the ground, as its picture is.
        stack(
          { w: WAY.w, h: WAY.h },
          ...[1, 2, 3, 4, 5, 6].map((line) =>
            m[`line_${line}` as 'line_1']({
              ...walked(line),
              h: 6,
              url: 'ui://CommonRes/barGold',
              fill: 'none',
              show: m.PlotIndex(...[2, 3, 4, 5, 6, 7].filter((chapter) => chapter > line)),
            }),
          ),
          ...chapters.map(([x, y], i) =>
            m[`chapter_${i + 1}` as 'chapter_1']({ left: x - CELL.w / 2, top: y - CELL.h + 60 }),
          ),
        ),
      ),
      stack(
        { left: 20, right: 20, top: 112, h: 96 },
        picture('CommonRes/dark')(FILL),
        m.imgTitle({ w: 110, h: 88, left: 8 }),
        m.txtInfo({ style: 'light', size: 24, lines: 2, middle: true, ...FILL, left: 126, right: 20 }),
      ),
      m.btnRule({ left: 12, top: 12 }),
    ),
);
