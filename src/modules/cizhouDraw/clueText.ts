/** "第0位是1" with both places filled at once: a position isn't taken for the digit's place. */
export function clueText(template: string, position: number, digit: number): string {
  const at = { 0: template.indexOf("0"), 1: template.indexOf("1") };
  return [...template].map((letter, i) => (i === at[0] ? position : i === at[1] ? digit : letter)).join("");
}
