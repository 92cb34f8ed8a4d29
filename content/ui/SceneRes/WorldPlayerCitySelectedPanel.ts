// WorldPlayerCitySelectedPanel.
import { ButtonBig } from '../CommonRes';
import { component, text } from '../form';

export const WorldPlayerCitySelectedPanel = component('mgkoko', { txtTip: text, btnCancel: ButtonBig });
