import type { Text } from "../../engine/text/Text";

const ROWS = [1, 2, 3, 4, 5, 6, 7, 8];
const CHARACTER = 28;

/** Fills the eight names and values of a view from texts that alternate; each value stands behind its name. */
export function showAttrTexts(view: object, texts: readonly string[], gap: number): void {
  const texted = view as Readonly<Record<string, Text>>;
  for (const i of ROWS) {
    const [nameText, valueText] = [texted[`nameText${i}`], texted[`valueText${i}`]];
    const [name, value] = texts.slice(2 * (i - 1), 2 * i);
    if (!nameText || !valueText) continue;
    nameText.visible = valueText.visible = name !== undefined;
    nameText.text = name ?? "";
    valueText.text = value ?? "";
    valueText.x = nameText.x + gap + CHARACTER * (name?.length ?? 0);
  }
}
