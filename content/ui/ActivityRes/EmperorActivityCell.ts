// The war for the throne as a page of the activities: when it comes, and who reigns until then.
import { ButtonSmall, ComPlayerHeadIcon } from '../CommonRes';
import {
  actions,
  button,
  column,
  component,
  FILL,
  GAP,
  group,
  loader,
  pages,
  picture,
  row,
  sheetPage,
  stack,
  text,
} from '../form';

export const EmperorCityCell = button(
  'rjwyr3',
  {
    showHead: pages('nobody', 'emperor'),
    loadBg: loader,
    loadIcon: loader,
    loadName: loader,
    iconPlayer: ComPlayerHeadIcon,
    jobName: text,
    playerName: text,
    showGroup: group,
    desStr: text,
  },
  (m) =>
    stack(
      { w: 694, h: 640 },
      m.loadBg({ ...FILL, fill: 'width' }),
      m.loadIcon({ w: 520, h: 420, top: 40 }),
      stack(
        { w: 320, h: 52, top: 470 },
        picture('CommonRes/ribbon')(FILL),
        m.desStr({ style: 'number', size: 28, at: 'center', ...FILL, left: 50, right: 50 }),
      ),
      m.showGroup(
        stack(
          { w: 420, h: 110, bottom: 4, show: m.showHead('emperor') },
          picture('CommonRes/dark')(FILL),
          row(
            { ...FILL, left: 14, right: 14, gap: GAP.near },
            m.iconPlayer({ w: 90, h: 90 }),
            column(
              { grow: true, justify: 'center' },
              row(
                { gap: GAP.tight },
                m.loadName({ w: 90, h: 24 }),
                m.jobName({ style: 'light', grow: true }),
              ),
              m.playerName({ style: 'number', size: 26 }),
            ),
          ),
        ),
      ),
    ),
);

export const EmperorActivityCell = component(
  'rjwyr2',
  {
    ActState: pages('peace', 'war'),
    checkRuleBtn: ButtonSmall,
    checkAwardBtn: ButtonSmall,
    cityCell: EmperorCityCell,
    baoMingBtn: ButtonSmall,
    timeLoader: loader,
    loadTimeTxt: loader,
    txtLastTime: text,
  },
  (m) =>
    sheetPage(
      stack(
        { h: 110 },
        m.timeLoader({ ...FILL, fill: 'width' }),
        row(
          { ...FILL, gap: GAP.near, justify: 'center' },
          m.loadTimeTxt({ w: 64, h: 64 }),
          m.txtLastTime({ style: 'title', size: 40, w: 230 }),
        ),
      ),
      stack({ grow: true, h: 640 }, m.cityCell),
      actions(
        m.checkRuleBtn({ w: 190 }),
        m.baoMingBtn({ w: 220, h: 76, purpose: 'main' }),
        m.checkAwardBtn({ w: 190 }),
      ),
    ),
);
