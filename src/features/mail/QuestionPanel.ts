// What the makers of the game ask the player. He gets something for his answers.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { MailMgr } from '#data/mail/MailMgr';
import { tell } from '#data/tell';
import type { QuestionnaireText } from '#protocol/index';
import { type UI_QuestionAskCell, type UI_QuestionCell, UI_QuestionPanel } from '#ui/bindings/MailRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { showWhole } from '#ui/utils/wholeList';

/**
 * One entry of the optional `Arr` in the message.
 */
type Question = NonNullable<QuestionnaireText['Arr']>[number];

const ANSWER_ALL = 21041;
/** `Type` of a question with one answer. */
const ONE = 0;

/**
 * Shows the first questionnaire in the store and sends the answers in one go. The panel owns the
 * sets of chosen options and the cells write into them, so `send` finds every choice without
 * asking a cell.
 */
export class QuestionPanel extends UIWindow<UI_QuestionPanel> {
  static {
    this.register(UI_QuestionPanel, { closedBy: ['btnClose'] });
  }

  private questionsId = '';
  /** By question: the options that the player has chosen. */
  private answers: Set<number>[] = [];

  override onInit(): void {
    const { lstQuestion, lstAward } = this.view;
    const { Arr = [], Items = [] } = App.P.getMailData().getFirstQuestionInfo() ?? {};
    this.questionsId = App.P.getMailData().getFirstQuestionID();
    // One empty set for each question, at the same index as in `Arr`.
    this.answers = Arr.map(() => new Set());
    this.captions({ btnSend: 23378, txtTitle: 23379, titleCell: 23380 });
    const drawQuestion = (cell: QuestionCell, question: Question, i: number): void =>
      cell.setData(question, this.answers[i] ?? new Set());
    this.rowsOf(lstQuestion, QuestionCell, drawQuestion)(Arr);
    // Entries with fewer than two values are left out.
    const awards = Items.filter((pair) => pair.length >= 2);
    this.rowsOf(lstAward, CAwardIcon, null, { amount: true })(awards);
  }

  protected override regEvent(): void {
    const { btnSend } = this.view;
    btnSend.onClick(this.send, this);
  }

  private send(): void {
    if (!this.questionsId) return;
    // The first question without a choice, or -1 if all have one. With sets of sizes 1, 0, 2 it is
    // 1, and nothing is sent.
    const open = this.answers.findIndex((chosen) => chosen.size === 0);
    if (open < 0) {
      MailMgr.it().sendSubmitQuestion(
        this.questionsId,
        this.answers.map((chosen) => [...chosen].sort((a, b) => a - b)),
      );
      return;
    }
    tell(ANSWER_ALL);
    // Brings the first unanswered question into sight, so the player sees what is missing.
    this.view.lstQuestion.showRow(open, true);
  }
}

class QuestionCell extends UIComponent<UI_QuestionCell> {
  private isSingle = true;
  private options: readonly string[] = [];
  private chosen = new Set<number>();
  private showOptions!: ShowRows<string>;

  override onInit(): void {
    const { lstQuestion } = this.view;
    // Reads `this.chosen` while drawing, so a changed choice shows as soon as the same options are
    // drawn again.
    this.showOptions = this.rowsOf(lstQuestion, QuestionAskCell, (cell, text, i) =>
      cell.show(text, this.chosen.has(i)),
    );
    lstQuestion.onRowClick((_, index) => this.choose(index), this);
  }

  /** `chosen` is written into. */
  setData({ Title, Texts, Type }: Question, chosen: Set<number>): void {
    this.isSingle = Type === ONE;
    this.options = Texts;
    // Has to be set before `showOptions`, or the rows would be marked by the previous question's
    // choice.
    this.chosen = chosen;
    this.view.txtQuestion.text = LMgr.TC(Title);
    this.showOptions(Texts);
    showWhole(this.view.lstQuestion);
  }

  private choose(index: number): void {
    // With one answer allowed, a tap replaces the choice, and tapping the chosen option again
    // keeps it. With several allowed, a tap switches: 0 and 2 chosen, a tap on 2 leaves 0.
    const isOff = !this.isSingle && this.chosen.has(index);
    if (this.isSingle) this.chosen.clear();
    if (isOff) this.chosen.delete(index);
    else this.chosen.add(index);
    this.showOptions(this.options);
  }
}

class QuestionAskCell extends UIComponent<UI_QuestionAskCell> {
  show(text: string, isSelected: boolean): void {
    this.view.txtInfo.text = LMgr.TC(text);
    this.view.btnAsk.selected = isSelected;
  }
}
