// Keeps the player's values up to date: balances, levels, power, energies, flags.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { registerManager } from '#core/net/managers';
import { Net } from '#core/net/Net';
import { backToLogin } from '#core/start/backToLogin';
import type { GameReplies, Received } from '#protocol/index';
import { e } from '#types/events';
import { FunOpen } from '../progress/FunOpen';
import { beginDay } from './beginDay';
import { takeWarRecord } from './newRecord';
import { OneFlagData } from './OneFlagData';

type Message<Name extends keyof GameReplies> = Received<GameReplies[Name]>;

/** Up to this level a new level isn't celebrated. */
const QUIET_LEVEL = 2;

export class PlayerMgr {
  static {
    registerManager('PlayerMgr', this);
  }

  private static readonly instance = new PlayerMgr();
  /** A rise of power that the planning of a battle has hidden. */
  private hiddenRise: { from: number; to: number } | null = null;

  static it(): PlayerMgr {
    return PlayerMgr.instance;
  }

  registerMsg(): void {
    const { msg } = CGame;
    msg.on('S2C_Token', this.S2CToken, this);
    msg.on('S2C_Reset', this.S2CReset, this);
    msg.on('S2C_Exp', this.S2CExp, this);
    msg.on('S2C_MainLv', this.S2CMainLv, this);
    msg.on('S2C_Power', this.S2CPower, this);
    msg.on('S2C_Strength', this.S2CStrength, this);
    msg.on('S2C_Sweep', this.S2CSweep, this);
    msg.on('S2C_EquipEnergy', this.S2CEquipEnergy, this);
    msg.on('S2C_NotiyTime', this.S2CNotiyTime, this);
    msg.on('S2C_Attr', this.S2CAttr, this);
    msg.on('S2C_OneFlag', this.S2COneFlag, this);
    msg.on('S2C_VersionRepair', this.S2CVersionRepair, this);
    msg.on('S2C_CrossWarJoin', this.S2CWarRecord, this);
    msg.on('S2C_CrossWarExit', this.S2CWarRecord, this);
  }

  C2SOneFlag(key: string | number, val: string | number): void {
    Net.ask('C2S_OneFlag', { Key: String(key), Val: String(val) });
  }

  sendVersionRepair(): void {
    Net.ask('C2S_VersionRepair', {});
  }

  private S2CToken({ T = 0, N = 0 }: Message<'S2C_Token'>): void {
    App.P.getTokenData().setToken(T, N);
    CGame.dispatchEvent(e.e11000, T);
  }

  private S2CReset({ Type = 0, Reset = { Num: 0, Unum: 0, Bnum: 0 } }: Message<'S2C_Reset'>): void {
    App.P.getResetData().setData(Type, Reset);
  }

  // ---- levels -------------------------------------------------------------------------------------------------------

  private S2CExp({ IdentityLv = 0, Exp = 0 }: Message<'S2C_Exp'>): void {
    const before = App.P.getRoleLev();
    App.P.setRoleLev(IdentityLv);
    App.P.setRoleExp(Exp);
    CGame.dispatchEvent(e.e11001);
    if (IdentityLv !== before) this.onLevelUp(before, IdentityLv);
  }

  private onLevelUp(before: number, level: number): void {
    ChannelMgr.it().RoleLevelUp();
    OneFlagData.it().requirePlayerLv();
    App.P.getPlayerSkillData().updateTotalTalentPoint();
    CGame.dispatchEvent(e.e63007);
    CGame.dispatchEvent(e.e10019);
    FunOpen.it().setPlayerLvState(true);
    if (level > QUIET_LEVEL) CGame.ui.showPanel('PlayerUpgradePanel', before, level);
    else FunOpen.it().requireFunOpenAc();
  }

  private S2CMainLv({ MainLv = 0 }: Message<'S2C_MainLv'>): void {
    const before = App.P.getMainCityLev();
    App.P.setMainCityLev(MainLv);
    App.P.getRoadTaskData().syncCurrentTask(true);
    CGame.dispatchEvent(e.e10019);
    CGame.dispatchEvent(e.e11009);
    if (MainLv === before) return;
    ChannelMgr.it().cityLevelUp();
    FunOpen.it().requireFunOpenAc();
    OneFlagData.it().requireMainLv();
  }

  // ---- power --------------------------------------------------------------------------------------------------------

  private S2CPower({ Power }: Message<'S2C_Power'>): void {
    if (!Power) return;
    const store = App.P.getPowerData();
    const before = store.getPower()?.Sum ?? 0;
    store.setPower(Power);
    if (Power.Sum > before) this.onPowerRise(before, Power.Sum);
    CGame.dispatchEvent(e.e63005);
  }

  private onPowerRise(from: number, to: number): void {
    if (CGame.ui.getPanelByName('FightNewPlanWnd'))
      this.hiddenRise = { from: this.hiddenRise?.from ?? from, to };
    else service('CommonTip')?.showPowerTip(from, to);
    CGame.dispatchEvent(e.e10019);
  }

  /** Shows the rise that a battle has hidden, once it's over. */
  hasFightOverTipAc(): void {
    if (this.hiddenRise) service('CommonTip')?.showPowerTip(this.hiddenRise.from, this.hiddenRise.to);
    this.hiddenRise = null;
  }

  // ---- energies, attributes, flags ------------------------------------------------------------------------------------

  private S2CStrength({ Strength }: Message<'S2C_Strength'>): void {
    App.P.updateStrength(Strength);
    CGame.dispatchEvent(e.e63006);
  }

  private S2CSweep({ Sweep }: Message<'S2C_Sweep'>): void {
    App.P.updateSweep(Sweep);
    CGame.dispatchEvent(e.e63006);
  }

  private S2CEquipEnergy({ EquipEnergy }: Message<'S2C_EquipEnergy'>): void {
    App.P.updateEP(EquipEnergy);
    CGame.dispatchEvent(e.e63006);
  }

  /** More soldiers may go on a march, or more marches at once. */
  private S2CAttr({ Attr = {} }: Message<'S2C_Attr'>): void {
    const attributes = App.P.getAttrib();
    const [soldiers, marches] = [attributes.getAttr('MarchNum'), attributes.getAttr('MarchQueue')];
    attributes.formatFromData(Attr);
    if (attributes.getAttr('MarchNum') !== soldiers) CGame.dispatchEvent(e.e11011);
    if (attributes.getAttr('MarchQueue') !== marches) CGame.dispatchEvent(e.e10000);
  }

  private S2COneFlag({ Key = '', Val = '' }: Message<'S2C_OneFlag'>): void {
    App.P.setOneFlag(Key, Val);
    CGame.dispatchEvent(e.e10037);
  }

  /** The repair begins with a fresh login. */
  private S2CVersionRepair({ Ret = 0, VersionRepairFlag = 0 }: Message<'S2C_VersionRepair'>): void {
    if (Ret !== 1) return;
    App.P.updateClientRepairFlag(VersionRepairFlag);
    backToLogin();
  }

  /** The player enters or leaves a war on another server: where he goes then is the war's own business. */
  private S2CWarRecord({ Ret, User }: Message<'S2C_CrossWarJoin'>): void {
    if (Ret !== 1 || !User) return;
    service('CMapData')?.cleanData();
    takeWarRecord(User);
  }

  private S2CNotiyTime({ Time = 0 }: Message<'S2C_NotiyTime'>): void {
    service('GlobalMgr')?.C2SOpenDay();
    CGame.time.setServerTime(Time);
    beginDay();
  }
}
