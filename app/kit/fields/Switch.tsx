/**
 * Draws an on/off switch that keeps no state: a tap reports the opposite of `on`, and the knob
 * moves once the parent passes that back.
 */
export function Switch({
  on,
  onChange,
  label,
  disabled,
}: {
  on: boolean;
  onChange: (on: boolean) => void;
  /**
   * The button has no text of its own for screen readers.
   */
  label?: string;
  disabled?: boolean;
}) {
  return (
    <button
      type="button"
      role="switch"
      aria-checked={on}
      aria-label={label}
      disabled={disabled}
      className={`pressable h-26 w-46 shrink-0 rounded-100 p-2 ${on ? 'bg-main' : 'bg-line'}`}
      onClick={() => onChange(!on)}
    >
      <span
        className={`block size-22 rounded-100 bg-white shadow-[0_1px_3px_#0005] transition-transform duration-200 ${on ? 'translate-x-20 rtl:-translate-x-20' : ''}`}
      />
    </button>
  );
}
