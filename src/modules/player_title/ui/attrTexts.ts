/**
 * Generates paired name and value text entries for a grid, both starting at the same point.
 */
const ROWS = [1, 2, 3, 4, 5, 6, 7, 8] as const;
const text = { type: "Text", fontSize: 22, mouseEnabled: false } as const;

/** Eight attributes, two on a line. */
export const attrTexts = (x: number, width: number, y: number, step: number) =>
  ROWS.flatMap((i) => {
    // With x 40, width 310 and step 46, attribute 4 lands at x 350, y 46.
    const at = { x: x + ((i - 1) % 2) * width, y: y + Math.floor((i - 1) / 2) * step };
    return [
      { ...text, var: `nameText${i}`, ...at, color: "#b8bfc9" },
      { ...text, var: `valueText${i}`, ...at, color: "#2be45c" },
    ] as const;
  });
