// An object of the world, and what somebody there says.
import { component, FILL, loader, movie, type Part, pages, place, type Step, stack, text } from '../form';
import { ArmyMovieSpace, TilePosInfo } from './shared';

/** What somebody on the map says; the tip of the bubble is at the middle of its lower edge. */
export const UnitTalkInfo = component('gjrfhd', { bgInfo: loader, txtInfo: text }, (m) =>
  stack(
    { w: 230, h: 62 },
    m.bgInfo({ ...FILL, url: 'ui://SceneRes/bubble' }),
    m.txtInfo({ style: 'small', at: 'center', left: 12, right: 12, top: 8, h: 32 }),
  ),
);

/** Grows out of who speaks, stays a while and fades. */
const speaks = (said: Part, lasts: number): Step[] => [
  { at: 0, lasts: 160, box: said, property: 'alpha', from: 0, to: 1, ease: 'sineOut' },
  { at: lasts, lasts: 300, box: said, property: 'alpha', from: 1, to: 0 },
];

export const UnitTalkObject = component(
  'qo94j7',
  { ShowInfo: pages('silent', 'speaks', 'other'), talkInfo: UnitTalkInfo, movLong: movie, movShort: movie },
  ({ ShowInfo, talkInfo, movLong, movShort }) => {
    const said = talkInfo({ left: 0, top: 0, show: ShowInfo('speaks') });
    return stack({ w: 230, h: 62 }, said, movShort(...speaks(said, 2600)), movLong(...speaks(said, 5200)));
  },
);

export const SceneWorldTileObj = component('uwuifu', {
  TileSize: pages(6),
  ShowShadow: pages(2),
  ShowLevel: pages(2),
  ShowTalkInfo: pages(2),
  GangBuildType: pages(5),
  tile_1: TilePosInfo,
  tile_2: TilePosInfo,
  tile_3: TilePosInfo,
  tile_4: TilePosInfo,
  effEnd: place,
  imgLoader: loader,
  comSpace: ArmyMovieSpace,
  topMovie: place,
  comTalk: UnitTalkObject,
  imgLevel: loader,
  unionIconBg: loader,
  unionIconTop: loader,
});
