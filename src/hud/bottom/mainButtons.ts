// The buttons of the bottom board: what they open, what must be open for them, and when they have news.
import { App } from '#core/hub/App';
import { FriendData } from '#data/friends/FriendData';
import { HeroTJData } from '#data/heroes/HeroTJData';
import { isOpen } from '#data/progress/FunOpen';
import { FunOpenType } from '#types/features';
import type { TextKey } from '#ui/bindings/texts';
import type { WindowName } from '#ui/framework/UIWindow';
import { allianceCalls } from './allianceCalls';

export type MainButton = 'btnRole' | 'btnBag' | 'btnGuild' | 'btnMail' | 'btnMore';

export interface MainButtonRule {
  title: TextKey;
  window: () => WindowName;
  args?: readonly unknown[];
  feature?: FunOpenType;
  /** Closed while one fights in a war between servers. */
  isClosedInWar?: true;
  /** Asked every second, once the feature is open. */
  news: () => boolean;
}

export const isInWar = (): boolean => App.CS?.InCSMap ?? false;
const isInAlliance = (): boolean => App.P.getGangId() > 0;

/** A red point leads somewhere. */
export const hasNews = ({ feature, isClosedInWar, news }: MainButtonRule): boolean =>
  !(isClosedInWar && isInWar()) && (feature === undefined || isOpen(feature)) && news();

export const mainButtons: Record<MainButton, MainButtonRule> = {
  btnRole: {
    title: 23490,
    window: () => 'HeroMainWnd',
    feature: FunOpenType.TYPE_1003,
    news: () => !isInWar() && (App.P.getHeroData().getHeroRedHotFlag() || HeroTJData.it().heroTJMainRP),
  },
  btnBag: {
    title: 23491,
    window: () => 'BagWnd',
    feature: FunOpenType.TYPE_1022,
    news: () => App.B.hasNewItems() || App.B.getBagArmPartIsMerget(),
  },
  btnGuild: {
    title: 23492,
    window: () => (isInAlliance() ? 'UnionMainWnd' : 'CreateAndJoinUnionWnd'),
    args: [0],
    feature: FunOpenType.TYPE_1004,
    isClosedInWar: true,
    news: allianceCalls,
  },
  btnMail: {
    title: 23493,
    window: () => 'MailMainWnd',
    feature: FunOpenType.TYPE_1023,
    news: () => App.P.getMailData().getMailRedFlag(),
  },
  btnMore: {
    title: 23494,
    window: () => 'HUDMorePanel',
    news: () => !isInWar() && FriendData.it().IsFriendRedFlag(),
  },
};
