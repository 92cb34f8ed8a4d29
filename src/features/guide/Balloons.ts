// What the overlay says: in a talk at the foot of the screen, or in a balloon beside what the hand points at.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import type { GuideStep } from '#data/guide/GuideStep';
import type { Component } from '#kit/index';
import type { UI_GuideWnd } from '#ui/bindings/GuideRes';

interface Spot {
  readonly x: number;
  readonly y: number;
}

/** Values of `ShowTip`, which are pages. */
const enum Tip {
  None = 0,
  Talk = 1,
  /** Above or below the place. */
  Near = 2,
  Above = 3,
  Aside = 5,
}

/** Pixels between a place and the middle of its balloon; what lies below this share of the screen has it above. */
const AWAY = 160;
/** What belongs to the foot of the main screen is told above all that stands there, and between the icons at its edges. */
const MAIN_SCREEN = { foot: 525, edge: 110 };
const LOW = 0.7;
/** Shares of the screen down which words stand that belong to no place: at its head, or below what is said there in passing. */
const HEAD = { free: 0.25, below: 0.42 };
/** Signs of areas have their buttons above what is pointed at. */
const ABOVE = { x: 0, y: -AWAY - 20 };
const ASIDE = { x: -70, y: -AWAY };
const MARGIN = 12;

const ADVISER = 'talk_101_png';
/** Who else talks, by the text of his name. */
const OTHERS: Readonly<Record<string, string>> = {
  'guide.captain': 'talk_102_png',
  'guide.bandit': 'talk_103_png',
};

/** Whole, wherever the place is. */
function put(balloon: Component, x: number, y: number, margin = MARGIN): void {
  const within = (middle: number, size: number, room: number): number =>
    Math.max(margin, Math.min(room - size - margin, middle - size / 2));
  balloon.setXY(within(x, balloon.width, CGame.stageWidth), within(y, balloon.height, CGame.stageHeight));
}

export class Balloons {
  constructor(private readonly view: UI_GuideWnd) {}

  hide(): void {
    this.view.TipType.selectedIndex = Tip.None;
  }

  tell(name: string, words: string): void {
    const { TipType, txtName, txtInfo, imgTalk } = this.view;
    imgTalk.url = OTHERS[name] ?? ADVISER;
    txtName.text = LMgr.TC(name);
    txtInfo.text = LMgr.TC(words);
    TipType.selectedIndex = Tip.Talk;
  }

  /** `words`: by default those of the step. */
  show({ ShowTip, TipText, RoleName, PanelName }: GuideStep, place: Spot | null, words = TipText): void {
    const { TipType, tipUp, tipDown } = this.view;
    const tip = ShowTip;
    if (tip === Tip.Talk) {
      this.tell(RoleName, words);
      return;
    }
    TipType.selectedIndex = tip === Tip.Aside ? Tip.Above : tip;
    const balloon = tip === Tip.Near ? tipUp : tipDown;
    if (tip === Tip.None) return;
    balloon.txtInfo.text = LMgr.TC(words);
    const head = CGame.ui.getPanel('GuideTipPanel') ? HEAD.below : HEAD.free;
    const { x, y } = place ?? { x: CGame.stageWidth / 2, y: CGame.stageHeight * head };
    if (tip === Tip.Near) {
      const isLow = y > LOW * CGame.stageHeight;
      tipUp.Arrow.selectedIndex = isLow ? 1 : 0;
      if (isLow && PanelName === 'HudWnd')
        put(tipUp, x, this.view.height - MAIN_SCREEN.foot, MAIN_SCREEN.edge);
      else put(tipUp, x, place ? y + (isLow ? -AWAY : AWAY) : y);
      return;
    }
    const away = tip === Tip.Aside ? ASIDE : ABOVE;
    tipDown.Arrow.selectedIndex = x > LOW * CGame.stageWidth ? 1 : 0;
    put(tipDown, x + away.x, place ? y + away.y : y);
  }
}
