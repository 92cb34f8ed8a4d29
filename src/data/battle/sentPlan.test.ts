// An army's answer closes the plan from which it went, whatever else is still being asked.
import { expect, test, vi } from 'vitest';
import { CGame } from '#core/hub/CGame';
import { awaitSendOff, closeSentPlan } from './sentPlan';

test('of two armies that wait for their answers, each closes its own plan', () => {
  let open: object | null = null;
  vi.spyOn(CGame, 'ui', 'get').mockReturnValue({
    getPanelByName: () => open,
    hidePanelByName: () => {
      open = null;
    },
  } as never);
  const [ruins, fortress] = [{ to: 'ruins' }, { to: 'fortress' }];
  open = ruins;
  awaitSendOff('C2S_WMRuins', true);
  open = fortress;
  awaitSendOff('C2S_WMDarkFortress', true);
  closeSentPlan('C2S_WMRuins');
  expect(open).toBe(fortress);
  closeSentPlan('C2S_WMDarkFortress');
  expect(open).toBe(null);
});
