// Ten thousand messages that came while the page was busy: read from the wire and handed to their handlers.
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { FarEnd, frameOf } from '#core/net/testing';
import { stepFrame, utf8Decode } from '#engine/index';
import { openEnvelope, scramble } from '#protocol/frame';
import { quickest, ROUNDS } from './measure';
import type { BenchRow } from './row';

const COUNT = 10_000;
const owner = {};

const tokens = (): ArrayBuffer[] =>
  Array.from({ length: COUNT }, (_, N) =>
    frameOf('S2C_Token', { T: N % 30, N, Reason: 'harvest', Time: 1_700_000_000 }),
  );

function time(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}

async function run(): Promise<BenchRow[]> {
  Object.assign(globalThis, { WebSocket: FarEnd });
  Net.getConnection().connect('localhost', 1);
  stepFrame();
  FarEnd.latest.open();

  let expected = 0;
  const take = ({ N }: { N?: number }): void => {
    if (N !== expected++) throw new Error(`message ${N} came out of order`);
  };
  CGame.msg.on('S2C_Token', take, owner);
  const receive = (frames: ArrayBuffer[]): void => {
    expected = 0;
    for (const data of frames) FarEnd.latest.onmessage({ data });
  };

  const ours: number[] = [];
  const bare: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const [forUs, forBare] = [tokens(), tokens()];
    ours.push(
      time(() => {
        receive(forUs);
        stepFrame(200);
      }),
    );
    if (expected !== COUNT) throw new Error(`only ${expected} messages were handled`);
    expected = 0;
    bare.push(
      time(() => {
        for (const data of forBare) {
          const bytes = new Uint8Array(data);
          scramble(bytes);
          take(openEnvelope(utf8Decode(bytes))?.[1] as { N?: number });
        }
      }),
    );
  }

  return [
    { label: '10,000 messages read and handled', ours: quickest(ours), bare: quickest(bare), limit: 1.5 },
  ];
}

export default { run };
