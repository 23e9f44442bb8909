/** Makes room for an action, which stands between two asterisks. */
export function insertAsterisks(field: HTMLTextAreaElement) {
  field.focus();
  const { selectionStart: caret, textLength, maxLength } = field;
  if (maxLength >= 0 && textLength + 2 > maxLength) return;
  field.setRangeText('**', caret, caret);
  field.setSelectionRange(caret + 1, caret + 1);
  field.dispatchEvent(new Event('input', { bubbles: true }));
}
