// The plate under an object of the world.
import { component, loader, pages, text } from '../form';

/**
 * Names the parts of a small job badge and of the plate that holds it, with no layout for either.
 * NameModel has twelve pages, 0 to 11, and the capture, icon, background and job switches are
 * separate, so they combine freely.
 */
export const EmperorJobCell = component('uxij17', { LongModel: pages(2), loadJob: loader, jobName: text });

export const SceneWorldTileNameMenu = component('lmjh1mh', {
  MenuType: pages(4),
  NameModel: pages(12),
  ShowCityMaster: pages(2),
  IsCapture: pages(2),
  ShowLoadBg_2: pages(2),
  ShowLoadBg: pages(2),
  ShowLoadName: pages(2),
  ShowGangIcon: pages(2),
  ShowEmperorJob: pages(2),
  loadNameBg: loader,
  loadNameBg_2: loader,
  loadName: loader,
  unionIconBg: loader,
  unionIconTop: loader,
  emperorJobCell: EmperorJobCell,
  txtPlayerName: text,
  txtCityMaskName: text,
  txtInfo1: text,
  txtInfo2: text,
  txtMasterName: text,
});
