// The buttons of the bottom board: what they open, what must be open for them, and when they have news.
import { App } from '#core/hub/App';
import { FriendData } from '#data/friends/FriendData';
import { HeroTJData } from '#data/heroes/HeroTJData';
import { FunOpenType } from '#types/features';
import type { TextKey } from '#ui/bindings/texts';

export type MainButton = 'btnRole' | 'btnBag' | 'btnGuild' | 'btnMail' | 'btnMore';

export interface MainButtonRule {
  title: TextKey;
  window: () => string;
  args?: readonly unknown[];
  feature?: FunOpenType;
  /** Closed while one fights in a war between servers. */
  isClosedInWar?: true;
  /** Asked every second. */
  news?: () => boolean;
}

export const isInWar = (): boolean => App.CS?.InCSMap ?? false;
const isInAlliance = (): boolean => App.P.getGangId() > 0;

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
