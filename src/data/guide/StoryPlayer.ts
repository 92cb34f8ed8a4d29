// Plays the stories of the tutorial, step by step. The map on which one plays shows what happens.
import { GameConfig } from '#core/config/GameConfig';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { delay } from '#engine/index';
import {
  type AppEventKey,
  type GuideTalkData,
  StoryActType,
  type StoryMovie,
  type StoryStep,
  type ViewMove,
} from '#types/guide';

export interface StoryStage {
  showTalk(lines: GuideTalkData[], done: () => void): void;
  /** The world map only talks: what else a story asks for is passed over there. */
  readonly city?: {
    /** Without `ms` at once. `overlay` 1 dims the big map. */
    moveView(x: number, y: number, ms: number | undefined, overlay: number, done: () => void): void;
    playMovie(movie: StoryMovie): void;
    runAppEvent(key: AppEventKey, done: () => void): void;
  };
}

/** A line as the story file has it; `name` and `info` are texts. */
export interface TalkLine {
  arrow: number;
  icon: string;
  name: number | string;
  info: number | string;
  sound: string;
  delay: number;
}

type StoryFile = { [Story in `story_${number}`]?: { actStep?: StoryStep[] } } & {
  [Talk in `talk_${number}`]?: TalkLine[];
} & { [Movie in `mov_${number}`]?: StoryMovie };

export class StoryPlayer {
  private steps: readonly StoryStep[] = [];
  private at = 0;
  /** Counts the stories: what ends late can't lead another one on. */
  private stories = 0;
  private isShowing = false;

  constructor(
    private readonly stage: StoryStage,
    private readonly onEnd: () => void,
  ) {}

  /** Ignored while a step of another story shows. */
  play(story: number): void {
    const file = readFile();
    if (this.isShowing || !file) return;
    this.stories++;
    this.steps = file[`story_${story}`]?.actStep ?? [];
    this.playStep(0);
  }

  stop(): void {
    this.stories++;
    this.isShowing = false;
  }

  private playStep(index: number): void {
    this.at = index;
    this.isShowing = false;
    const step = this.steps[index];
    if (!step) this.onEnd();
    else if (this.stage.city || step.actType === StoryActType.SHOW_TALK) this.show(step);
    else this.playStep(index + 1);
  }

  private show(step: StoryStep): void {
    this.isShowing = step.actType !== StoryActType.PLAY_APP_EVENT || step.blockModel === 1;
    const next = this.leadOn();
    const hasEnd = this.begin(step, next);
    if (!hasEnd || step.blockModel === 0) next();
  }

  /** A step leads on only once, though one that isn't waited for may end later. */
  private leadOn(): () => void {
    const { at, stories } = this;
    return () => {
      if (at === this.at && stories === this.stories) this.playStep(at + 1);
    };
  }

  /** False when there is nothing to wait for. */
  private begin(step: StoryStep, next: () => void): boolean {
    switch (step.actType) {
      case StoryActType.MOVE_SCREEN:
        return this.moveView(step.actData, next);
      case StoryActType.SHOW_TALK:
        return this.talk(step.actData[0], next);
      case StoryActType.PLAY_MOVIE:
        return this.playMovie(step.actData, next);
      default:
        this.stage.city?.runAppEvent(step.actData[0], next);
        return true;
    }
  }

  private moveView([x, y, ms, overlay = 0]: ViewMove, next: () => void): boolean {
    this.stage.city?.moveView(x, y, ms, overlay, next);
    return ms !== undefined;
  }

  private talk(talk: number, next: () => void): boolean {
    const lines = talkLines(talk);
    if (lines) this.stage.showTalk(lines, next);
    return lines !== null;
  }

  private playMovie([number, wait]: [number, number], next: () => void): boolean {
    const movie = readFile()?.[`mov_${number}`];
    if (!movie) return false;
    this.stage.city?.playMovie(movie);
    delay(wait, next);
    return true;
  }
}

const readFile = () => csvMgr.getJsonData(GameConfig.CONFIG_STORY) as StoryFile | undefined;

/** Null when the file has no such talk. */
export const talkLines = (talk: number): GuideTalkData[] | null =>
  readFile()?.[`talk_${talk}`]?.map(talkLine) ?? null;

export const talkLine = ({ arrow, icon, name, info, sound, delay: ms }: TalkLine): GuideTalkData => ({
  arrow,
  faceUrl: icon,
  name: LMgr.byNumber(name),
  info: LMgr.byNumber(info),
  soundUrl: sound,
  autoPlayDelayTime: ms,
});
