// What the player writes to others. Words that the server refuses come back to the field.
import { Global } from '#core/config/Global';
import type { Controller, InputText } from '#kit/index';
import { placeholder } from '#ui/common/controls/placeholder';

export class Writing {
  /** What he has said last. */
  private sent = '';
  private readonly showPrompt: () => void;

  constructor(
    private readonly field: InputText,
    prompt: Controller,
  ) {
    field.maxChars = Global.it().getChatTextLength();
    this.showPrompt = placeholder(field, prompt);
  }

  get text(): string {
    return this.field.text;
  }
  set text(text: string) {
    this.field.text = text;
    this.showPrompt();
  }

  /** While the host checked his words, he may have gone on writing. */
  onSent(text: string): void {
    this.sent = text;
    if (this.text === text) this.text = '';
  }

  /** Unless he's writing others. */
  takeBack(): void {
    if (!this.text) this.text = this.sent;
    this.sent = '';
  }

  /** To somebody else. */
  beginAnew(): void {
    this.text = this.sent = '';
  }
}
