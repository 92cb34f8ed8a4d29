// Explains the war between servers: four lines of signs, and what they mean.
import { component, FILL, loader, mask, SCREEN, stack, text } from '../form';

/** As the picture has them. */
const [FIRST, STEP] = [34, 168];
const WORDS = ['@war.help.1', '@war.help.2', '@war.help.3', '@war.help.4'] as const;

export const CSScuffleHelpPanel = component(
  'jxebj',
  { bgMask: mask, imgLoader: loader, txtStep_0: text, txtStep_1: text, txtStep_2: text, txtStep_3: text },
  (m) =>
    stack(
      SCREEN,
      m.bgMask(FILL),
      stack(
        { w: 620, h: 732 },
        m.imgLoader({ ...FILL, untouchable: true, turns: true }),
        ...[m.txtStep_0, m.txtStep_1, m.txtStep_2, m.txtStep_3].map((step, i) =>
          step({
            style: 'light',
            at: 'center',
            untouchable: true,
            text: WORDS[i],
            left: 50,
            right: 50,
            top: FIRST + i * STEP + 106,
            h: 36,
          }),
        ),
      ),
    ),
);
