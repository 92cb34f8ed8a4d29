// WorldMapNewWnd and the parts that only it uses.
import { ButtonSmall, CloseButton } from '../CommonRes';
import { button, component, list, loader, mask, pages, place, text } from '../form';

export const BtnSelect = button('qd80d', { ViewType: pages(2) });

export const BtnSelectBlack = button('90agv', { ViewType: pages(2) });

export const GotoPos = button('ku101t', { txtPos: text });

export const WorldMapNewWnd = component('7kta15', {
  ShowList: pages(2),
  sprMask: mask,
  comView: place,
  bgTopTitle: loader,
  closeBtn: CloseButton,
  btnRes: ButtonSmall,
  btnTown: ButtonSmall,
  btnGoto: GotoPos,
  maskSelected: mask,
  btnSelected: BtnSelect,
  lstMenu: list(BtnSelectBlack),
  title: text,
});
