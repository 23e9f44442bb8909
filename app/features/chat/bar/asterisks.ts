/** Marks the selected words as an action, or makes room for one between two asterisks. */
export function insertAsterisks(field: HTMLTextAreaElement) {
  const { selectionStart: start, selectionEnd: end, value, maxLength } = field;
  if (maxLength >= 0 && value.length + 2 > maxLength) return;
  field.setRangeText(`*${value.slice(start, end)}*`);
  field.setSelectionRange(start + 1, end + 1);
  field.dispatchEvent(new Event('input', { bubbles: true }));
}
