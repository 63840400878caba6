/** The zeros of Arabic, Persian and Hindi keypads. */
const zeros = ['٠', '۰', '०'].map((zero) => zero.charCodeAt(0));

/** Writes the digits of every keypad as 0 to 9. */
export const latinDigits = (text: string) =>
  text.replace(/[٠-٩۰-۹०-९]/g, (digit) => {
    const code = digit.charCodeAt(0);
    return String(code - zeros.findLast((zero) => zero <= code)!);
  });
