// Binds a phone number or an e-mail address, or changes to the account that has it.
import { ButtonSmall, CommonWindow } from '../CommonRes';
import { column, component, dialog, FILL, field, input, mask, pages, stack, text } from '../form';
import { entry } from './entry';

/**
 * Asks for a phone number and then its code, or for an e-mail address and a password, in one
 * window. The three forms lie on the same spot, and two controllers decide which is seen: type
 * picks phone or e-mail, and phone picks the step within the first. The e-mail form ignores the
 * step, so phone may keep any page meanwhile.
 */
export const AccountBindWnd = component(
  'hir4fh',
  {
    type: pages('phone', 'email'),
    phone: pages('number', 'code'),
    maskBg: mask,
    comPanel: CommonWindow,
    txtInfo: text,
    phoneBtn: ButtonSmall,
    nameCom1: field,
    nameCom2: field,
    nameCom3: field,
    nameCom4: field,
    codePrompt: text,
    txtInputCode: input,
    phonePrompt: text,
    txtInputPhone: input,
    sendTxt: text,
    sendCode: ButtonSmall,
    cdTime: text,
    emailPrompt: text,
    txtInputEmail: input,
    passPrompt: text,
    txtInputPass: input,
    emailBtn: ButtonSmall,
  },
  (m) => {
    // The button, its label and the countdown share this box at the right end of the entry, so the
    // texts lie over the button and must move with it.
    const send = { right: 0, w: 188, h: 66 } as const;
    // Both conditions must hold; with the type alone, the number and the code would show together.
    const toNumber = [m.type('phone'), m.phone('number')];
    // The fixed height keeps the window the same size when the form changes.
    return dialog(
      { h: 510, frame: m.comPanel, behind: m.maskBg, gap: 22 },
      m.txtInfo({ lines: 2, at: 'center', middle: true }),
      stack(
        { grow: true },
        column(
          { ...FILL, gap: 22, show: toNumber },
          entry(
            m.nameCom1,
            m.phonePrompt,
            m.txtInputPhone,
            m.sendCode(send),
            m.sendTxt({ ...send, style: 'button', size: 24, at: 'center' }),
            m.cdTime({ ...send, style: 'heading', at: 'center' }),
          ),
        ),
        column(
          { ...FILL, gap: 22, show: [m.type('phone'), m.phone('code')] },
          entry(m.nameCom2, m.codePrompt, m.txtInputCode),
          m.phoneBtn({ align: 'center', w: 220, h: 76, purpose: 'yes' }),
        ),
        column(
          { ...FILL, gap: 22, show: m.type('email') },
          entry(m.nameCom3, m.emailPrompt, m.txtInputEmail),
          entry(m.nameCom4, m.passPrompt, m.txtInputPass),
          m.emailBtn({ align: 'center', w: 220, h: 76, purpose: 'yes' }),
        ),
      ),
    );
  },
);
