// Names the tests that passed only at a further try, and what stopped them: they fail by chance, and should be mended.
import type { Reporter, TestModule } from 'vitest/node';

export default class TriedAgain implements Reporter {
  onTestRunEnd(modules: readonly TestModule[]): void {
    const lucky = modules
      .flatMap((module) => [...module.children.allTests('passed')])
      .filter((test) => test.diagnostic()?.flaky);
    if (lucky.length > 0) console.log('Passed only at a further try:');
    for (const test of lucky) {
      console.log(`  ${test.module.relativeModuleId}: ${test.fullName}`);
      for (const { message, stack = '' } of test.result().errors ?? [])
        console.log(`    ${message}\n    ${stack.match(/\S+\.test\.ts:\d+/)?.[0] ?? ''}`);
    }
  }
}
