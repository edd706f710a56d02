/** Letters cast in metal instead of plain ones. Widths are shares of the size. */
export interface Lettering {
  /** The face, from top to bottom. */
  readonly face: readonly string[];
  /** Around the letters, the widest first. */
  readonly rims: readonly { readonly colour: string; readonly width: number }[];
  readonly shadow: string;
}

/** The art fonts that layouts name, beside the fonts of the system. */
const letterings: Readonly<Record<string, Lettering>> = {
  font_title: {
    face: ["#fffbe0", "#ffd45e", "#ffd45e", "#d98324"],
    rims: [
      { colour: "#4a1d08", width: 0.24 },
      { colour: "#7c4112", width: 0.1 },
    ],
    shadow: "rgba(20,8,2,0.7)",
  },
  font_fail: {
    face: ["#ffffff", "#cdd8e2", "#cdd8e2", "#7f93a6"],
    rims: [
      { colour: "#17212b", width: 0.24 },
      { colour: "#3d4d5c", width: 0.1 },
    ],
    shadow: "rgba(6,10,14,0.7)",
  },
};

export const letteringOf = (font: string): Lettering | null =>
  Object.hasOwn(letterings, font) ? (letterings[font] ?? null) : null;
