// Parts of FightNewRes that no window names.
import { component, movie, pages, picture } from '../form';

export const ArmyFlag = component('ddu1s', {
  ArmyType: pages(2),
  selfBar: picture('CommonRes/barGreen'),
  enemyBar: picture('CommonRes/barRed'),
  movLight: movie,
});

export const ComSelfHPBar = component('twqz28', { bar: picture('CommonRes/barGreen') });

export const ComEnemyHPBar = component('twqz29', { bar: picture('CommonRes/barGreen') });
