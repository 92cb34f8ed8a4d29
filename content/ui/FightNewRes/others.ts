// Parts of FightNewRes that no window names.
import { component, drawing, movie, pages } from '../form';

export const ArmyFlag = component('ddu1s', {
  ArmyType: pages(2),
  selfBar: drawing,
  enemyBar: drawing,
  movLight: movie,
});

export const ComSelfHPBar = component('twqz28', { bar: drawing });

export const ComEnemyHPBar = component('twqz29', { bar: drawing });
