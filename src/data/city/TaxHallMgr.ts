// Levies taxes.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { SoundControl } from '#core/sound/SoundControl';
import { e } from '#types/events';
import { manager } from '../manager';
import { tell } from '../tell';
import { TaxHallData } from './TaxHallData';

const FAILED = 20325;

export const TaxHallMgr = manager(
  'TaxHallMgr',
  {
    S2C_NTax({ TaxLHit = 0, TaxTHit = 0 }) {
      App.P.setTaxLHit(TaxLHit);
      App.P.setTaxTHit(TaxTHit);
      CGame.dispatchEvent(e.e18001);
    },
    S2C_TaxOpen({ Ret, TaxLHit = 0, TaxTHit = 0, AddF }) {
      if (Ret !== 1) return tell(FAILED);
      TaxHallData.it().setAddF(AddF);
      App.P.setTaxLHit(TaxLHit);
      App.P.setTaxTHit(TaxTHit);
      CGame.dispatchEvent(e.e18001);
    },
    S2C_Tax({ Ret, Bei = 0, AddF, Gold = 0 }) {
      if (Ret !== 1) return tell(FAILED);
      SoundControl.playSoundE(SoundControl.sound_clickGold);
      const levy = TaxHallData.it();
      levy.setBei(Bei);
      levy.setAddF(AddF);
      levy.setGold(Gold);
      CGame.dispatchEvent(e.e18002);
    },
  },
  {
    sendTaxOpen: () => Net.ask('C2S_TaxOpen', {}),
    sendTaxHall: () => Net.ask('C2S_Tax', {}),
  },
);
