// WorldBossListPanel and the parts that only it uses.
import { ButtonSmall, CommonWindow } from '../CommonRes';
import { bar, button, component, list, pages, place, text } from '../form';

export const HPSlider = bar('xrqjix', { txtTitle: text });

export const WorldBossBossInfo = component('hv4r4h', {
  Model: pages(3),
  comSpace: place,
  txtTitle: text,
  txtBossName: text,
  txtDistance: text,
  txtTime: text,
  hpBar: HPSlider,
  btnJump: ButtonSmall,
});

export const WorldBossMonsterCell = button('vt0nx1', {
  IsDead: pages(2),
  comSpace: place,
  txtInfo_1: text,
  txtDistance: text,
  hpBar: HPSlider,
});

export const WorldBossMonsterList = component('gp88tj', {
  txtTitle: text,
  lstMonster: list(WorldBossMonsterCell),
});

export const WorldBossListPanel = component('m4m9js', {
  StepModel: pages(3),
  ShowLastTime: pages(2),
  comWindow: CommonWindow,
  txtStep: text,
  txtLastCount: text,
  txtLastTime: text,
  txtRefrechTime: text,
  bossInfo: WorldBossBossInfo,
  monstList: WorldBossMonsterList,
});
