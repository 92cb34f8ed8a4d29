// What a stand-in host asks the player, over the game.

/** Shows a question with its answers; tells which one was tapped. */
export function ask<Answer extends string>(question: string, ...answers: Answer[]): Promise<Answer> {
  const dialog = document.createElement('dialog');
  dialog.style.cssText =
    'font: 18px sans-serif; padding: 24px; border-radius: 12px; border: 0; max-width: 80%';
  const text = document.createElement('p');
  text.textContent = question;
  dialog.append(text);
  return new Promise((done) => {
    for (const answer of answers) {
      const button = document.createElement('button');
      button.textContent = answer;
      button.style.cssText = 'font: inherit; margin-right: 12px; padding: 8px 20px';
      button.onclick = () => {
        dialog.remove();
        done(answer);
      };
      dialog.append(button);
    }
    document.body.append(dialog);
    dialog.showModal();
  });
}
