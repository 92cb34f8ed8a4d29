// Puts a text on the clipboard. Browsers only allow it in answer to a tap.

export function copyText(text: string): void {
  if (navigator.clipboard) navigator.clipboard.writeText(text).catch(() => copyByField(text));
  else copyByField(text);
}

/** The way of pages without https. */
function copyByField(text: string): void {
  const field = document.createElement('textarea');
  field.value = text;
  field.readOnly = true;
  field.style.cssText = 'position:fixed;opacity:0';
  document.body.append(field);
  field.select();
  document.execCommand('copy');
  field.remove();
}
