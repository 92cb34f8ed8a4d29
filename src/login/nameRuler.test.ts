import { expect, test, vi } from 'vitest';
import '#data/index';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { useTables } from '#data/testing';
import { S2C_Create } from '#protocol/index';
import { e } from '#types/events';
import { nameRuler } from './nameRuler';

test('a taken name that was proposed is replaced; the player’s own idea stays for him to change', () => {
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  useTables({ RandomName: [{ Surname: 'Ash', Name: 'Ada', LanguageType: 0 }] } as never);
  const offered = vi.fn();
  CGame.event.on(e.e67002, offered, offered);
  const isRefused = (name: string): void => {
    nameRuler.createNameRequire(name);
    nameRuler.S2CCreate({ Err: S2C_Create.Have });
  };
  isRefused(nameRuler.getRandomUserName());
  expect(offered).toHaveBeenCalledOnce();
  isRefused('Mei');
  expect(offered).toHaveBeenCalledOnce();
});
