// Shared buttons.
import { button, loader, pages, text } from '../form';
import { ComCostIcon, ComRedDot } from './labels';

export const TipsRedBagBtn = button('s65q14yjn', { loadIcon: loader });

export const WxBtn = button('e4qf1', { loadIcon: loader });

export const BottomBtn = button('sj5w6g', {
  ShowRedDot: pages(2),
  buttonImgType: pages(5),
  desStr: text,
  iconStr: loader,
  redDot: ComRedDot,
});

export const BtnCostIcon = button('koghl7', { costIcon: ComCostIcon });

export const BtnCostIcon_2 = button('by4znc', {
  discount: pages(2),
  bgImage: loader,
  costIcon: ComCostIcon,
  title_1: text,
});

export const BtnCostIcon_3 = button('tb93lv', {
  bgImage: loader,
  costIcon: ComCostIcon,
  redDot: ComRedDot,
  title_1: text,
});

export const BtnNext_2 = button('bevv4s', { Arrow: pages(4) });

export const BtnTalentActive = button('il9tw4', {
  IsFreeModel: pages(2),
  iconCost: ComCostIcon,
  txtCost: text,
});

export const ButtonBig = button('kqaxcy', { ButtonColor: pages(4), ShowRedDot: pages(2), bgImage: loader });

export const ButtonSmall = button('kli7ic', { ButtonColor: pages(4) });

export const CItemButton = button('nnylcn', {
  IsFree: pages(2),
  ShowRedDot: pages(2),
  Type: pages(4),
  costIcon: ComCostIcon,
  redDot: ComRedDot,
  txtCost: text,
});

export const DialogTabButton = button('lf3cr5', { ShowRedDot: pages(2), redDot: ComRedDot });

export const EMoneyButton = button('pn4onv', { costCom: ComCostIcon, imgLoader: loader, txtCost: text });

export const FunctionBtn = button('or1xmz', {
  btnImg: pages(2),
  bgImg: loader,
  iconNameStr: loader,
  nameStr: text,
  redDot: ComRedDot,
  timeStr: text,
});

export const SecondTabButton = button('r4qr9f', { ShowRedDot: pages(2), redDot: ComRedDot });

export const SwithBtn = button('vgkrpm', { openState: pages(2) });

export const TabButton = button('lx7ede', { ShowRedDot: pages(2) });

export const ThreeTabButton = button('dphw7r', { ShowRedDot: pages(2), redDot: ComRedDot });

export const BtnAdd = button('se7krt');

export const BtnGiftShare = button('edaa3r');

export const BtnNext_3 = button('lgzbqo');

export const BtnNext_4 = button('y36f8f');

export const BtnShare = button('z93pub');

export const BtnShare_2 = button('qdnd8l');

export const BtnTap = button('r7f15z');

export const BtnTime = button('tpxnel');

export const ButtonBg = button('bdzsjr');

export const ButtonBgSmall = button('f2ei9t');

export const ButtonBigExtend = button('p8zp9s', { ButtonColor: pages(4), ShowRedDot: pages(2) });

export const ButtonRightOrErroy = button('osms7s', { type: pages(2) });

export const CheckButton = button('vixhr0');

export const CheckButton_2 = button('prnjj8');

export const ExTabLabel_2 = button('m0ao7b', { ShowRedDot: pages(2), redDot: ComRedDot });

export const ItemCostButton = button('cnzlpw', { costIcon: ComCostIcon, txtCost: text });

export const SubPageLightButton = button('pa1uiu', { ShowRedDot: pages(2), redDot: ComRedDot });

export const CloseButton = button.private('gqjcb2');

export const RoundButton = button.private('z4ect0');

export const RuleButton = button.private('s8u9bw');
