// The city that a new player is shown.
import { register } from '#core/registry';
import { storeOf } from '#data/stores';
import { CityLayout } from './CityLayout';

export class NewUserCityMapData extends CityLayout {
  static {
    register('NewUserCityMapData', this);
  }

  static it(): NewUserCityMapData {
    return storeOf(NewUserCityMapData);
  }
}
