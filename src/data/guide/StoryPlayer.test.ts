// A story goes on when it should: once for each step.
import { beforeEach, expect, test } from 'vitest';
import { csvMgr } from '#core/tables/csvMgr';
import { stepFrame, stopClock } from '#engine/index';
import { StoryActType } from '#types/guide';
import { StoryPlayer, type StoryStage } from './StoryPlayer';

/**
 * Runs stories on a stage that only writes down what it is asked for, in told, and keeps the
 * callback of the latest talk, movement or event in end. A test calls end to finish that step by
 * hand; a movie has no callback there and goes on by the clock.
 */
const told: unknown[] = [];
/** Ends the talk or the movement that shows. */
let end: () => void;

const showTalk: StoryStage['showTalk'] = (lines, done) => {
  told.push(lines[0]?.faceUrl);
  end = done;
};

const player = new StoryPlayer(
  {
    showTalk,
    city: {
      moveView: (x, _y, ms, _overlay, done) => {
        told.push([x, ms]);
        end = done;
      },
      playMovie: (movie) => told.push(movie),
      runAppEvent: (key, done) => {
        told.push(key);
        end = done;
      },
    },
  },
  () => told.push('end'),
);

type Step = [type: StoryActType, data: unknown[], waits: 0 | 1];

const play = (...steps: Step[]): void => tell(player, ...steps);

/**
 * Writes story 1 with the given steps beside one talk and one movie, so that number 9 of either is
 * missing, and plays it at once.
 */
function tell(to: StoryPlayer, ...steps: Step[]): void {
  const actStep = steps.map(([actType, actData, blockModel]) => ({ actType, actData, blockModel }));
  csvMgr.json.guidestory_json = {
    story_1: { actStep },
    talk_5: [{ arrow: 1, icon: 'face', name: 1, info: 2, sound: '', delay: 0 }],
    mov_3: { deleteArmy: [['a']] },
  };
  to.play(1);
}

beforeEach(() => {
  stopClock();
  // The player is shared, and a test may leave a step showing, which would make the next play be
  // ignored.
  player.stop();
  told.length = 0;
});

test('a talk that is waited for leads on at its end, another one at once and not again', () => {
  play(
    [StoryActType.SHOW_TALK, [5], 1],
    [StoryActType.SHOW_TALK, [5], 0],
    [StoryActType.MOVE_SCREEN, [1, 2, 300], 1],
  );
  expect(told).toEqual(['face']);
  end();
  const endOfSecondTalk = end;
  // The second talk has 0 for waits, so the movement starts within the same call.
  expect(told).toEqual(['face', 'face', [1, 300]]);
  end();
  expect(told).toEqual(['face', 'face', [1, 300], 'end']);
  endOfSecondTalk();
  expect(told).toHaveLength(4);
});

test('an event that is waited for leads on when it has been seen', () => {
  play([StoryActType.PLAY_APP_EVENT, ['march'], 1], [StoryActType.SHOW_TALK, [5], 1]);
  // Ignored, as the event that is waited for still shows: march is told once.
  player.play(1);
  expect(told).toEqual(['march']);
  end();
  expect(told).toEqual(['march', 'face']);
});

test('what is missing is skipped, and a jump of the view is never waited for', () => {
  play(
    [StoryActType.SHOW_TALK, [9], 1],
    [StoryActType.PLAY_MOVIE, [9, 500], 1],
    [StoryActType.MOVE_SCREEN, [1, 2], 1],
  );
  // Without ms there is nothing to wait for, so the end follows though nobody calls the movement's
  // callback.
  expect(told).toEqual([[1, undefined], 'end']);
});

test('a story that was stopped is not led on by what ends late', () => {
  play([StoryActType.PLAY_MOVIE, [3, 500], 1]);
  player.play(1);
  expect(told).toEqual([{ deleteArmy: [['a']] }]);
  player.stop();
  // The movie's 500 ms run out here, but stop has raised the count of stories, so its callback no
  // longer matches and does nothing.
  stepFrame(600);
  expect(told).toHaveLength(1);
});

test('where only talks can be shown, a story goes on with the next one', () => {
  const inWorld = new StoryPlayer({ showTalk }, () => told.push('end'));
  tell(
    inWorld,
    [StoryActType.MOVE_SCREEN, [1, 2, 300], 1],
    [StoryActType.SHOW_TALK, [5], 1],
    [StoryActType.PLAY_MOVIE, [3, 500], 1],
  );
  expect(told).toEqual(['face']);
  end();
  expect(told).toEqual(['face', 'end']);
});
